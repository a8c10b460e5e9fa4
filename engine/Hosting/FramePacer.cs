namespace Doravix.Engine;

/// <summary>Turns the uneven seconds between two looks at the clock into game frames: always sixty a second, whatever the monitor does.</summary>
public sealed class FramePacer
{
    private const double Frame = Clock.FrameLength;

    // A monitor of about 60 Hz shows every frame once. Without this tolerance it would now and then show one twice and skip the next.
    private const double Tolerance = Frame * .12;

    // After a hitch the game goes on where it was, instead of racing to catch up.
    private const int MostAtOnce = 4;
    private double owed;

    /// <summary>Seconds until the next frame is due.</summary>
    public double Remaining => Math.Max(0, Frame - Tolerance - owed);

    /// <summary>How many frames are due after so many more seconds.</summary>
    public int Advance(double seconds)
    {
        owed += seconds;
        int due = (int)((owed + Tolerance) / Frame);
        if (due > MostAtOnce) (due, owed) = (MostAtOnce, MostAtOnce * Frame);
        owed -= due * Frame;
        return due;
    }
}
