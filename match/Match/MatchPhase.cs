namespace Harrowmint.Doravix;

/// <summary>How far a match is on its road.</summary>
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
