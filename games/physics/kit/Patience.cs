namespace Harrowmint.Doravix.Shots;

/// <summary>
/// Tells when a ball has been in one half for too long: somebody has gone away, or keeps it to win by the clock of the other one's nerves.
/// </summary>
/// <param name="most">Seconds that it may stay.</param>
public sealed class Patience(float most)
{
    private float seconds;
    private int half;

    /// <summary>From now on it has to leave, until it is over the line.</summary>
    public bool IsOver => seconds >= most;

    /// <param name="place">How far from the middle line the ball is, to either side.</param>
    /// <param name="passed">Seconds since the last call.</param>
    public void Watch(float place, float passed)
    {
        int now = MathF.Sign(place);
        seconds = now == half ? seconds + passed : 0;
        half = now;
    }

    public void Restart() => seconds = 0;
}
