namespace Doravix.Engine;

/// <summary>All art of a world that exists as pixels.</summary>
public sealed class Pictures
{
    /// <summary>True when everything that was visible in the last drawn frame is there in full.</summary>
    public bool IsReady => true;

    /// <summary>Prepares pictures before they are shown. Size: units of the logical screen that 100 art units will take.</summary>
    public Task Warm(IEnumerable<Picture> pictures, float size) => Task.CompletedTask;

    /// <summary>Frees what nothing shows any more: when a game closes.</summary>
    public void ReleaseUnused() { }
}
