namespace Doravix.Engine;

/// <summary>A place in the scene that one sound at a time comes from. It falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    private readonly Playing playing = new() { IsOwned = true };

    /// <summary>What <see cref="Play"/> starts. A change does not touch what sounds already.</summary>
    public Sound? Sound { get; set; }

    /// <summary>From 0 to 1; more counts as 1.</summary>
    public float Volume { get => playing.Volume; set => playing.Volume = value; }

    /// <summary>A factor: 2 is an octave higher and twice as fast. The sound card follows from 0.5 to 2.</summary>
    public float Pitch { get => playing.Pitch; set => playing.Pitch = value; }
    public bool Loop { get => playing.Loop; set => playing.Loop = value; }
    public bool Mute { get => playing.Mute; set => playing.Mute = value; }

    /// <summary>Follows the world's music volume too.</summary>
    public bool IsMusic { get => playing.IsMusic; set => playing.IsMusic = value; }

    /// <summary>When too much sounds at once, what has a higher number stays audible.</summary>
    public int Priority { get => playing.Priority; set => playing.Priority = value; }

    public bool PlaysAtOnce { get; init; }

    /// <summary>False also while paused and after the end.</summary>
    public bool IsPlaying => playing.IsPlaying;

    /// <summary>Seconds since the beginning of the sound, or of its present round.</summary>
    public float Time => playing.Sound is not { } sound || playing.Position <= 0 ? 0
        : (float)(Loop ? playing.Position % sound.Seconds : Math.Min(playing.Position, sound.Seconds));

    /// <summary>Starts from the beginning, also while it plays.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        if (Sound is null || !IsRunning) return;
        playing.Begin(Sound, seconds);
        World.Audio.Add(playing);
    }

    public void Stop() => playing.End();
    public void Pause() => playing.IsPaused = true;

    /// <summary>Goes on where <see cref="Pause"/> stopped it.</summary>
    public void Resume() => playing.IsPaused = false;

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisabled() => Stop();
}
