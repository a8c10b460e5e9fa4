/*
 * Plays the effects and fades between the music of map and board. PlayGameMusic and PlayMapMusic
 * both run PlayMusicCo, and they share playingAudioSource, which names the tune asked for last,
 * even before it is heard. The looping effect has a source of its own, while single effects are
 * only scaled by effectsVolume when they start.
 */
namespace Quillster.Mahjong.Shared.View;

/// <summary>The music of board and map, one at a time, and one effect that goes on until it is stopped.</summary>
public sealed class AudioManager : SingletonBaseView<AudioManager>
{
    private const float FadeSeconds = .8f;
    private AudioSource? playingAudioSource;
    private float effectsVolume = 1;

    public required AudioSource loopingEffectAudioSource { get; init; }
    public required AudioSource mapBackgroundAudioSource { get; init; }
    public required AudioSource gameBackgroundAudioSource { get; init; }

    public void SetMusicVolume(float volume) => (mapBackgroundAudioSource.Volume, gameBackgroundAudioSource.Volume) = (volume, volume);
    public void SetEffectsVolume(float volume) => effectsVolume = loopingEffectAudioSource.Volume = volume;

    public void PlayEffectSound(Sound effectSound, float volume) => effectSound.Play(volume: volume * effectsVolume);

    public void PlayLoopingEffectSound(Sound effectSound)
    {
        loopingEffectAudioSource.Sound = effectSound;
        loopingEffectAudioSource.Play();
    }

    public void StopLoopingEffectSound() => loopingEffectAudioSource.Stop();

    public void PlayGameMusic() => Run(PlayMusicCo(gameBackgroundAudioSource));
    public void PlayMapMusic() => Run(PlayMusicCo(mapBackgroundAudioSource));

    /// <summary>No move waits for its sound.</summary>
    protected override void Created()
    {
        base.Created();
        foreach (Sound sound in MahjongSounds.All) World.Audio.Prepare(sound);
    }

    private IEnumerator PlayMusicCo(AudioSource audioSourceToPlay)
    {
        // A repeated request ends here, even during the fade, because the field changes before the
        // first wait.
        if (playingAudioSource == audioSourceToPlay) yield break;
        (AudioSource? old, playingAudioSource) = (playingAudioSource, audioSourceToPlay);
        if (old is not null)
        {
            // The fade ends at 0, so the volume is put back after Stop. Otherwise this tune would
            // be silent the next time.
            float volume = old.Volume;
            VelmaroTween.Audio(old, 0, FadeSeconds).SetOnComplete(() =>
            {
                old.Stop();
                old.Volume = volume;
            });
            yield return Wait.Seconds(FadeSeconds);
        }
        yield return World.Audio.Prepare(audioSourceToPlay.Sound!);
        // Fading and preparing take time. If the other tune was asked for meanwhile, this one must
        // not start over it.
        if (playingAudioSource == audioSourceToPlay) audioSourceToPlay.Play();
    }
}
