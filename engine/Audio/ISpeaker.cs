namespace Doravix.Engine;

/// <summary>Plays one sound at a time, always the same one. The sound card has some for each sound, and so has a tape.</summary>
internal interface ISpeaker : IDisposable
{
    bool IsHeld { get; set; }

    /// <summary>Begins at the first moment of the sound.</summary>
    void Start(Playing one, float volume, float pitch);
    void Change(float volume, float pitch);
    void Stop();
}
