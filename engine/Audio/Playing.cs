namespace Doravix.Engine;

/// <summary>One sound on its way from its first to its last moment. All of this follows the world's clock, with or without a sound card.</summary>
internal sealed class Playing
{
    // A sound of unknown length that nobody asks about is given up after this time.
    private const double LongestUnmeasured = 30;
    private bool isActive;

    public Sound? Sound { get; private set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Mute { get; set; }
    public bool IsMusic { get; set; }
    public bool IsPaused { get; set; }
    public int Priority { get; set; }

    /// <summary>Belongs to an <see cref="AudioSource"/>, which will use it again itself.</summary>
    public bool IsOwned { get; init; }

    /// <summary>Seconds of the sound that have passed; negative while its start is delayed.</summary>
    public double Position { get; private set; }

    /// <summary>Counts the starts, so that handles and the sound card can tell one from the next.</summary>
    public int Start { get; private set; }

    /// <summary>What the sound card does for this: its own business.</summary>
    public Speaker? Speaker { get; set; }
    public int SpeakerStart { get; set; }
    public float SpeakerVolume { get; set; }
    public float SpeakerTune { get; set; }
    public Sound? SpeakerSound { get; set; }

    public bool IsPlaying => isActive && !IsPaused && !HasPassed(Sound!.Seconds);

    /// <summary>Like the opposite of playing, but never worth the rendering of a sound.</summary>
    public bool IsOver => !isActive || HasPassed(Sound!.IsMeasured ? Sound.Seconds : LongestUnmeasured);

    public void Begin(Sound sound, double delay = 0)
    {
        (Sound, Position, IsPaused, isActive) = (sound, -delay, false, true);
        Start++;
    }

    public void End() => (isActive, Position) = (false, 0);

    public void Advance(double seconds)
    {
        if (IsPaused) return;
        Position += Position < 0 ? seconds : seconds * Pitch;
    }

    private bool HasPassed(double length) => !Loop && Position >= length;
}
