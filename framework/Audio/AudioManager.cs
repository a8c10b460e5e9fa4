using Doravix.Engine;

/// <summary>Plays the effects of the whole program on a fixed number of channels, so that a crowd of sounds never turns into noise.</summary>
public sealed partial class AudioManager : Singleton<AudioManager>
{
    // Its own, so that a match goes the same way whether or not it is heard.
    private readonly Random random = new(0);
    private AudioSource[] canali = [];

    public int numeroCanali { get; init; } = 16;

    /// <summary>Drops a sound when <see cref="maxSuoniContemporanei"/> play already. Otherwise it replaces one.</summary>
    public bool limitaSuoniContemporanei { get; set; } = true;
    public int maxSuoniContemporanei { get; set; } = 16;

    /// <summary>Plays a sound at a pitch, which is a factor, that may wander to both sides.</summary>
    /// <param name="randomPitch">How far it wanders; without it by the sound's own <see cref="Sound.Jitter"/>.</param>
    /// <param name="waitForComplete">Plays nothing while the channel is busy.</param>
    /// <param name="playOnEmptyChannel">Prefers the first idle channel to the given one.</param>
    public void Play(Sound clip, float pitch = 1, float? randomPitch = null, float volume = 1, int channel = 0, bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        AudioSource chosen = canali[Math.Min(channel, canali.Length - 1)];
        if (waitForComplete && chosen.IsPlaying) return;
        int playing = 0;
        AudioSource? idle = null;
        foreach (AudioSource voice in canali)
            if (voice.IsPlaying) playing++;
            else idle ??= voice;
        if (limitaSuoniContemporanei && playing >= maxSuoniContemporanei) return;
        if (playOnEmptyChannel && idle is not null) chosen = idle;
        (chosen.Sound, chosen.Volume, chosen.Pitch) = (clip, volume, pitch + random.Between(-1f, 1f) * (randomPitch ?? clip.Jitter));
        chosen.Play();
    }

    /// <summary>Plays one of several sounds.</summary>
    public void Play(ReadOnlySpan<Sound> arrayClip, float pitch = 1, float? randomPitch = null, float volume = 1, int channel = 0, bool waitForComplete = false,
        bool playOnEmptyChannel = true)
    {
        if (!arrayClip.IsEmpty) Play(arrayClip[random.Next(arrayClip.Length)], pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
    }

    /// <summary>For what is heard often and has no musical pitch.</summary>
    public void PlayWithRandomPitch(Sound suono) => Play(suono, randomPitch: .1f);

    public bool IsChannelPlaying(int canaleDaControllare)
    {
        if (canaleDaControllare >= 0 && canaleDaControllare < canali.Length) return canali[canaleDaControllare].IsPlaying;
        EngineLog.Warning(FormattableString.Invariant($"AUDIO MANAGER: Non esiste il canale numero {canaleDaControllare}"));
        return false;
    }

    protected override void Created()
    {
        base.Created();
        canali = new AudioSource[numeroCanali];
        for (int i = 0; i < canali.Length; i++) canali[i] = GameObject.Add(new AudioSource());
    }
}
