namespace Doravix.Engine;

/// <summary>Somebody in the band: the sound of one note by frequency and seconds, loudness, place on the stage, and the lowest key of chords.</summary>
public sealed record Musician(Func<float, float, float[]> Sound, float Level, float Pan = 0, int Lowest = 55)
{
    /// <summary>Drums have one note, whatever the chord.</summary>
    public bool IsDrum { get; init; }

    /// <summary>A note that returns is copied, not rendered again.</summary>
    internal Dictionary<(int Key, int Length), float[]> Notes { get; } = [];
}
