using Doravix.Engine;

/// <summary>Sounds that play themselves. Without an <see cref="AudioManager"/> in the world they stay silent.</summary>
public static class AudioManagerExtensionMethod
{
    public static void Play(this Sound clip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0, bool waitForComplete = false, bool playOnEmptyChannel = true)
    {
        if (AudioManager.IsCreato) AudioManager.Instance!.Play(clip, pitch, randomPitch, volume, channel, waitForComplete, playOnEmptyChannel);
    }

    /// <summary>Plays one of them.</summary>
    public static void Play(this Sound[] arrayClip, float pitch = 1, float randomPitch = 0, float volume = 1, int channel = 0, bool waitForComplete = false, bool playOnEmptyChannel = true)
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
