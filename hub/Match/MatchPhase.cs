namespace Harrowmint.Doravix;

/// <summary>Where the hub is on the road of a match.</summary>
public enum MatchPhase
{
    /// <summary>No game is there.</summary>
    None,
    Loading,

    /// <summary>From the countdown to the last point.</summary>
    Playing,

    /// <summary>The result is on screen.</summary>
    Ending,
    Closing,
}
