namespace Doravix.Engine;

/// <summary>All that sounds in a world. Without a sound card everything begins and ends at the same moments, only silently.</summary>
public sealed class AudioOutput
{
    private readonly List<Playing> playing = [];
    private readonly Stack<Playing> spare = new();

    internal AudioOutput(World world) => World = world;

    public World World { get; }

    /// <summary>From 0 to 1, for everything.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>From 0 to 1, on top of <see cref="Volume"/>, for sources that play music.</summary>
    public float MusicVolume { get; set; } = 1;

    /// <summary>Holds all sounds where they are.</summary>
    public bool Paused { get; set; }

    internal SoundCard? Card { get; set; }

    /// <summary>Plays a sound once, without an object. Pitch is a factor.</summary>
    public SoundHandle Play(Sound sound, float volume = 1, float pitch = 1)
    {
        if (!spare.TryPop(out Playing? one)) one = new();
        (one.Volume, one.Pitch) = (volume, pitch);
        one.Begin(sound);
        playing.Add(one);
        return new(one);
    }

    /// <summary>Loads a sound ahead, so that it can start without delay. At once where nothing can be heard anyway.</summary>
    public Task Prepare(Sound sound) => Card?.Bank.Prepare(sound) ?? Task.CompletedTask;

    internal void Add(Playing one)
    {
        if (!playing.Contains(one)) playing.Add(one);
    }

    internal void EndFrame()
    {
        Card?.Follow(playing, this);
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            Playing one = playing[i];
            if (!Paused) one.Advance(Clock.FrameLength);
            if (!one.IsOver) continue;
            Card?.Release(one);
            playing.RemoveAt(i);
            if (!one.IsOwned) spare.Push(one);
        }
    }

    internal void Reset() => Paused = false;
}
