namespace Doravix.Engine;

/// <summary>A sound from which speakers can be made.</summary>
internal abstract class LoadedSound(Pcm pcm) : IDisposable
{
    private const float Long = 30;
    private readonly float[] peaks = pcm.Peaks((int)(Pcm.Rate * Clock.FrameLength + .5f));

    /// <summary>Music takes as much memory as all effects together.</summary>
    public bool IsLong { get; } = pcm.Seconds > Long;

    /// <summary>The highest sample, up to 1, of one frame of the sound.</summary>
    public float PeakOf(int frame, bool loops)
    {
        if (loops) frame = (frame + peaks.Length) % peaks.Length;
        return frame >= 0 && frame < peaks.Length ? peaks[frame] : 0;
    }

    public abstract Speaker NewSpeaker();
    public virtual void Dispose() { }
}
