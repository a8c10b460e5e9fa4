using System.Collections;
using Doravix.Engine;

/// <summary>
/// Plays the background music, one track at a time. A new call ends what runs, whose callback then never comes. Fades take real time, so
/// they go on while the game stands still.
/// </summary>
public sealed class MusicManager : SingletonIstanziabile<MusicManager>
{
    // Seconds.
    private const float LoadAhead = 8, Handover = .5f;

    // What fades out beside what just began.
    private AudioSource audioSource = null!, leaving = null!;
    private Routine? coroutineMultimedia, coroutineVolume;
    private Tween? fade, farewell;
    private bool hasPlayed;

    // What follows the present track, and how long that one has been heard.
    private Sound? next;
    private Task? loading;
    private float heard;

    /// <summary>What the music plays at, and fades in to.</summary>
    public float volumeMassimo { get; private set; } = 1;
    public bool isPlaying { get; private set; }

    /// <summary>Paused, or stopped.</summary>
    public bool isPaused { get; private set; }
    public bool isAzioneInCorso { get; private set; }

    /// <summary>Starts a track by its name, such as "Musiche/MainMenu".</summary>
    public void Play(string nomeTraccia, float durataFadeIn = 0, Action? callbackCompletata = null) => Begin(PlayCo(nomeTraccia, durataFadeIn), callbackCompletata);

    public void Stop(float durataFadeOut = 0, bool chiamaGarbageCollector = false, Action? callbackCompletata = null) =>
        Begin(StopCo(durataFadeOut, chiamaGarbageCollector), callbackCompletata);

    public void Pausa(float durataFade = 0, Action? callbackCompletata = null) => Begin(PauseCo(durataFade), callbackCompletata);

    /// <summary>Goes on where the music was. Without a fade it keeps its volume, which a faded pause has left at 0.</summary>
    public void Riprendi(float durataFade = 0, Action? callbackCompletata = null) => Begin(ResumeCo(durataFade), callbackCompletata);

    public void TogglePausa(float durataFade = 0, Action? callbackCompletata = null)
    {
        if (isPaused) Riprendi(durataFade, callbackCompletata);
        else Pausa(durataFade, callbackCompletata);
    }

    public void CambiaTraccia(string nomeTraccia, float durataFadeOut = 0, float durataFadeIn = 0, bool chiamaGarbageCollector = false, Action? callbackCompletata = null) =>
        Begin(ChangeCo(nomeTraccia, durataFadeOut, durataFadeIn, chiamaGarbageCollector), callbackCompletata);

    /// <summary>Takes effect at once where the music just plays; while something else runs, from the next fade on.</summary>
    public void ImpostaVolumeMassimo(float volume, float durataTransizione = 0, Action? callbackCompletata = null)
    {
        coroutineVolume?.Stop();
        volumeMassimo = volume;
        Routine begun = Run(VolumeCo(durataTransizione, callbackCompletata));
        if (!begun.IsDone) coroutineVolume = begun;
    }

    protected override void Created()
    {
        base.Created();
        audioSource = GameObject.Get<AudioSource>() ?? GameObject.Add(new AudioSource());
        leaving = GameObject.Add(new AudioSource());
        foreach (AudioSource source in (ReadOnlySpan<AudioSource>)[audioSource, leaving]) (source.Loop, source.IsMusic, source.Volume) = (true, true, 0);
    }

    protected override void Frame() => GoOn();

    private void Begin(IEnumerator action, Action? callback)
    {
        coroutineMultimedia?.Stop();
        fade?.Cancella();
        Routine begun = Run(ActionCo(action, callback));
        // One that ends at once may have begun the next in its callback.
        if (!begun.IsDone) coroutineMultimedia = begun;
    }

    private IEnumerator ActionCo(IEnumerator action, Action? callback)
    {
        isAzioneInCorso = true;
        yield return action;
        isAzioneInCorso = false;
        callback?.Invoke();
    }

    private IEnumerator PlayCo(string nomeTraccia, float durataFadeIn)
    {
        if (Music.Find(nomeTraccia) is not { } track)
        {
            EngineLog.Warning($"MUSIC MANAGER: Traccia non trovata: {nomeTraccia}");
            yield break;
        }
        // The program opens with its first verse, which lies ready. After that, who plays the same game again hears another one first.
        track = track.From(hasPlayed ? Random.Shared.Next(track.Entrances.Count) : 0);
        hasPlayed = true;
        yield return World.Audio.Prepare(track);
        SetIsPlaying(true);
        if (audioSource.IsPlaying && audioSource.Volume > 0) FadeOutOld(durataFadeIn);
        audioSource.Volume = 0;
        Start(track);
        yield return VolumeTowards(volumeMassimo, durataFadeIn);
    }

    private void Start(Sound track)
    {
        (audioSource.Sound, next, loading, heard) = (track, Music.After(track), null, 0);
        audioSource.Play();
    }

    /// <summary>At the end of a track its next movement takes over, on the beat. It is loaded just before, so that no memory is held for long.</summary>
    private void GoOn()
    {
        if (isAzioneInCorso || !isPlaying || audioSource.Sound is not { } track || next is null || next.Name == track.Name) return;
        float time = audioSource.Time;
        bool hasEnded = time < heard;
        heard = time;
        if (track.Seconds - time < LoadAhead) loading ??= World.Audio.Prepare(next);
        if (!hasEnded || loading is not { IsCompleted: true }) return;
        float volume = audioSource.Volume;
        FadeOutOld(Handover);
        audioSource.Volume = volume;
        Start(next);
    }

    /// <summary>Lets the track that still sounds go out while the next one comes in.</summary>
    private void FadeOutOld(float seconds)
    {
        farewell?.Cancella();
        leaving.Stop();
        (audioSource, leaving) = (leaving, audioSource);
        audioSource.Volume = 0;
        AudioSource old = leaving;
        if (seconds > 0) farewell = VelmaroTween.Audio(old, 0, seconds).SetIgnoreTimeScale(true).SetOnComplete(old.Stop);
        else old.Stop();
    }

    private IEnumerator StopCo(float durataFadeOut, bool chiamaGarbageCollector)
    {
        if (durataFadeOut > 0) yield return VolumeTowards(0, durataFadeOut);
        else leaving.Stop();
        audioSource.Stop();
        audioSource.Sound = null;
        if (chiamaGarbageCollector) GC.Collect();
        SetIsPlaying(false);
    }

    private IEnumerator PauseCo(float durataFade)
    {
        if (durataFade > 0) yield return VolumeTowards(0, durataFade);
        audioSource.Pause();
        SetIsPlaying(false);
    }

    private IEnumerator ResumeCo(float durataFade)
    {
        audioSource.Resume();
        SetIsPlaying(true);
        if (durataFade > 0) yield return VolumeTowards(volumeMassimo, durataFade);
    }

    private IEnumerator ChangeCo(string nomeTraccia, float durataFadeOut, float durataFadeIn, bool chiamaGarbageCollector)
    {
        if (audioSource.Sound is not null) yield return StopCo(durataFadeOut, chiamaGarbageCollector);
        yield return PlayCo(nomeTraccia, durataFadeIn);
    }

    private IEnumerator VolumeCo(float durata, Action? callback)
    {
        if (!isAzioneInCorso && isPlaying) yield return VolumeTowards(volumeMassimo, durata);
        callback?.Invoke();
    }

    private IEnumerator VolumeTowards(float volume, float durata)
    {
        fade?.Cancella();
        if (durata > 0)
        {
            fade = VelmaroTween.Audio(audioSource, volume, durata).SetIgnoreTimeScale(true);
            yield return Wait.RealSeconds(durata);
        }
        else audioSource.Volume = volume;
    }

    private void SetIsPlaying(bool valore) => (isPlaying, isPaused) = (valore, !valore);
}
