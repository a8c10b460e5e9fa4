namespace Doravix.Engine;

/// <summary>Sounds that lie ready to be heard.</summary>
internal interface ISoundBank : IDisposable
{
    /// <summary>Loads a sound if nobody did yet. The result is null if that fails.</summary>
    Task<LoadedSound?> Prepare(Sound sound);

    /// <summary>Begins to load what will surely be needed.</summary>
    void WarmUp(Func<IEnumerable<Sound>> sounds);

    /// <summary>Gives back the memory of a sound that nobody plays any more. It can be loaded again.</summary>
    void Forget(Sound sound);
}
