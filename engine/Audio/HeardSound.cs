namespace Doravix.Engine;

/// <summary>One playing of a sound, as it was heard.</summary>
public sealed record HeardSound(double At, Sound Sound, float Pitch, bool Loops, bool IsMusic)
{
    private double sum;
    private int frames;

    /// <summary>The sound card had too many, or the same one just before.</summary>
    public bool IsRefused { get; internal set; }
    public float Loudest { get; internal set; }

    /// <summary>Over all the time in which it was heard, by power.</summary>
    public float Volume => frames == 0 ? Loudest : (float)Math.Sqrt(sum / frames);

    internal void Follow(float volume)
    {
        const float heard = .02f;
        if (volume < heard) return;
        Loudest = Math.Max(Loudest, volume);
        sum += volume * volume;
        frames++;
    }
}
