using Doravix.Engine;

/// <summary>Sounds that play themselves. Without an <see cref="AudioManager"/> in the world they stay silent.</summary>
public static class AudioManagerExtensionMethod
{
    /// <summary>The scale of the music, in semitones.</summary>
    private static readonly int[] scale = [0, 2, 4, 7, 9, 12];

    public static void Play(
        this Sound clip, float pitch = 1, float? randomPitch = null, float volume = 1, int channel = 0, bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        if (AudioManager.IsCreato) AudioManager.Instance!.Play(clip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
    }

    /// <summary>A row of successes climbs the scale of the music, and then stays on top.</summary>
    /// <param name="step">From 0, the sound as it is.</param>
    public static void PlayStep(this Sound clip, int step, float volume = .7f) =>
        clip.Play(MathF.Pow(2, scale[Math.Clamp(step, 0, scale.Length - 1)] / 12f), 0, volume);

    /// <summary>Plays one of them.</summary>
    public static void Play(
        this Sound[] arrayClip, float pitch = 1, float? randomPitch = null, float volume = 1, int channel = 0, bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        if (AudioManager.IsCreato) AudioManager.Instance!.Play(arrayClip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
    }

    /// <inheritdoc cref="AudioManager.Knock(Sound, float, float)"/>
    public static void Knock(this Sound clip, float force, float pitch = 1)
    {
        if (AudioManager.IsCreato) AudioManager.Instance!.Knock(clip, force, pitch);
    }

    /// <summary>One of several sounds of a contact.</summary>
    /// <inheritdoc cref="AudioManager.Knock(Sound, float, float)"/>
    public static void Knock(this Sound[] clips, float force)
    {
        if (AudioManager.IsCreato) AudioManager.Instance!.Knock(clips, force);
    }
}
