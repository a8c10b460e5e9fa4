namespace Doravix.Engine;

/// <summary>Holds on to a sound that was just started. Costs nothing, and does nothing once the sound has ended.</summary>
public readonly struct SoundHandle
{
    private readonly Playing? playing;
    private readonly int start;

    internal SoundHandle(Playing playing) => (this.playing, start) = (playing, playing.Start);

    public bool IsPlaying => Own is { IsPlaying: true };

    public void Stop() => Own?.End();

    private Playing? Own => playing?.Start == start ? playing : null;
}
