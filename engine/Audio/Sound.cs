namespace Doravix.Engine;

/// <summary>
/// A named sound, described by how it is made. Nothing is kept but its length: whoever plays it renders it once and holds the result.
/// </summary>
/// <param name="loudness">Target in dB: about -26 for touches, -20 for things that hit each other, -18 for what both players must notice.</param>
/// <param name="jitter">How far the pitch may wander from one playing to the next, as a share. Sounds with a musical pitch keep it.</param>
/// <param name="loopSeconds">Length of one seamless round, the same as its mix has, or 0 for a sound that ends.</param>
public sealed class Sound(string name, Func<Mix> compose, float loudness = -20, float jitter = 0, float loopSeconds = 0)
{
    private readonly Lock rendering = new();
    private float seconds = loopSeconds;
    private Sound?[]? others;

    public string Name => name;
    public float Jitter => jitter;
    public bool Loops { get; } = loopSeconds > 0;

    /// <summary>Seconds of silence with which it begins on purpose, since it answers another sound.</summary>
    public float Lead { get; init; }

    /// <summary>True once the length is known without rendering.</summary>
    internal bool IsMeasured => seconds > 0;

    /// <summary>The seconds at which a loop may begin: where a verse does.</summary>
    public IReadOnlyList<float> Entrances { get; init; } = [0];

    /// <summary>The second at which this one begins.</summary>
    internal float Entrance { get; private set; }

    /// <summary>The same loop, begun at one of its <see cref="Entrances"/>.</summary>
    public Sound From(int entrance)
    {
        if (Entrances[entrance] == Entrance) return this;
        lock (rendering)
        {
            others ??= new Sound?[Entrances.Count];
            if (others[entrance] is { } known) return known;
            var other = (Sound)MemberwiseClone();
            other.Entrance = Entrances[entrance];
            return others[entrance] = other;
        }
    }

    /// <summary>Names a stored copy, which is outdated as soon as the code changes.</summary>
    internal string Key => $"{CodeVersion.Of(compose)}|{name}";

    /// <summary>The length at normal pitch. If nobody has played the sound yet, asking renders it, which takes some milliseconds.</summary>
    public float Seconds
    {
        get
        {
            if (!IsMeasured) Render();
            return seconds;
        }
    }

    public Pcm Render()
    {
        lock (rendering)
        {
            Luck.Seed(name);
            return Measured(compose().Finish(loudness));
        }
    }

    /// <summary>Notes the length of a stored copy.</summary>
    internal Pcm Measured(Pcm pcm)
    {
        seconds = pcm.Seconds;
        return pcm;
    }

    public override string ToString() => name;
}
