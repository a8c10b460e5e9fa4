namespace Doravix.Engine;

/// <summary>Sounds that lie ready to be heard.</summary>
internal interface ISoundBank : IDisposable
{
    /// <summary>Loads a sound if nobody did yet. The result is null if that fails.</summary>
    Task<LoadedSound?> Prepare(Sound sound);

    /// <summary>Begins to load what will surely be needed.</summary>
    void WarmUp();
}

/// <summary>A sound from which speakers can be made.</summary>
internal abstract class LoadedSound : IDisposable
{
    public abstract ISpeaker NewSpeaker();
    public virtual void Dispose() { }
}
