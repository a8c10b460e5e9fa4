namespace Doravix.Engine;

/// <summary>Turns the uneven seconds between two looks at the clock into game frames: always sixty a second, whatever the monitor does.</summary>
public sealed class FramePacer
{
    private const double Frame = Clock.FrameLength, Rounding = 1e-7;

    // A monitor of about 60 Hz shows every frame exactly once: game time follows its beat, which nobody notices, instead of now and then
    // showing one frame twice, which everybody does.
    private const double Tolerance = Frame * .12;

    // After a hitch the game goes on where it was, instead of racing to catch up.
    private const int MostAtOnce = 4;

    // Monitors of 60 Hz may call themselves 59: leaving out one picture a second would only stutter.
    private const float SlowestWithoutLimit = 58;
    private double owed, owedPictures;
    private bool wasDue = true;

    /// <summary>Seconds until the next frame is due.</summary>
    public double Remaining => Math.Max(0, Frame - owed);

    /// <summary>Whether to draw after so many frames, if at most so many pictures a second are wanted. 0 sets no limit.</summary>
    public bool TakePicture(int frames, float most)
    {
        if (most is <= 0 or >= SlowestWithoutLimit) return true;
        owedPictures += frames * Frame * most;
        if (owedPictures + Rounding < 1) return false;
        owedPictures = Math.Min(owedPictures - 1, 1);
        return true;
    }

    /// <summary>How many frames are due after so many more seconds.</summary>
    public int Advance(double seconds)
    {
        if (wasDue && Math.Abs(seconds - Frame) < Tolerance) seconds = Frame;
        owed += seconds;
        int due = (int)((owed + Rounding) / Frame);
        if (due > MostAtOnce) (due, owed) = (MostAtOnce, MostAtOnce * Frame);
        owed -= due * Frame;
        wasDue = due > 0;
        return due;
    }
}
