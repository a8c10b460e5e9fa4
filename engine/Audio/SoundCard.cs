using Microsoft.Xna.Framework.Audio;

namespace Doravix.Engine;

/// <summary>Makes audible what the world's clock says is playing.</summary>
internal sealed class SoundCard(ISoundBank bank) : IDisposable
{
    private const int MostSpeakers = 48, MostOfOneKind = 4;
    private const double MostLate = .1, ShortestGap = .04;
    private const float LowestPitch = .5f, HighestPitch = 2, Detune = .013f;

    // The sum of all sounds stays below the ceiling; the music is never pressed down for the others' sake.
    private const float Ceiling = .97f, LeastForEffects = .3f, Recovery = .12f;

    private readonly Dictionary<Sound, Kind> kinds = [];
    private readonly List<Playing> audible = [];
    private double now;
    private float pressure = 1;
    private bool isSuspended;

    public ISoundBank Bank => bank;

    /// <summary>Told of each sound that was refused, for whoever measures.</summary>
    public Action<Playing>? Refused { get; init; }

    /// <summary>Null, and one line in the log, on a machine that cannot play sounds.</summary>
    public static SoundCard? Open()
    {
        try
        {
            SoundEffect.Initialize();
            using var trial = new SoundEffect(new byte[4], Pcm.Rate, AudioChannels.Stereo);
            return new(new SoundBank());
        }
        catch (Exception fault) when (fault is NoAudioHardwareException or DllNotFoundException or TypeInitializationException)
        {
            EngineLog.Warning("No sound card was found: the program goes on silently.");
            return null;
        }
    }

    /// <summary>Starts, changes and pauses speakers once a frame.</summary>
    public void Follow(List<Playing> playing, AudioOutput output)
    {
        now += Clock.FrameLength;
        foreach (Playing one in playing)
            if (one.SpeakerStart != one.Start && one.Position >= 0) Begin(one);

        (float music, float effects) = (0, 0);
        foreach (Playing one in audible)
        {
            one.SpeakerVolume = one.Mute ? 0 : Math.Clamp(one.Volume * output.Volume * (one.IsMusic ? output.MusicVolume : 1), 0, 1);
            float peak = one.Speaker!.Peak * one.SpeakerVolume;
            if (one.IsMusic) music += peak;
            else effects += peak;
        }
        pressure = Math.Min(pressure + (1 - pressure) * Recovery, Math.Max(LeastForEffects, Ceiling - music) / Math.Max(effects, 1e-6f));

        // What rolls, hums or walks in a game waits with it while a page is open.
        bool stands = output.World.Clock.TimeScale == 0;
        foreach (Playing one in audible)
            one.Speaker!.Follow(one, one.IsMusic ? one.SpeakerVolume : one.SpeakerVolume * pressure, Math.Clamp(one.Pitch * one.SpeakerTune, LowestPitch, HighestPitch),
                one.IsPaused || output.Paused || isSuspended || (stands && one is { Loop: true, IsMusic: false }));
    }

    /// <summary>Holds everything while the world stands still behind a minimised window.</summary>
    public void Suspend(bool suspend)
    {
        isSuspended = suspend;
        if (!suspend) return;
        foreach (Playing one in audible) one.Speaker!.Hold();
    }

    public void Release(Playing one)
    {
        if (one.Speaker is not { } speaker) return;
        speaker.Stop();
        Sound sound = one.SpeakerSound!;
        Kind kind = KindOf(sound);
        kind.Idle.Push(speaker);
        one.Speaker = null;
        audible.Remove(one);
        // A track may be loaded again for its next time. What has to begin on the beat stays ready.
        if (one.Loop && kind.IsLong && CountOf(sound) == 0) Forget(sound, kind);
    }

    public void Dispose()
    {
        foreach (Playing one in audible.ToArray()) Release(one);
        foreach (Kind kind in kinds.Values)
            foreach (Speaker speaker in kind.Idle) speaker.Dispose();
        Bank.Dispose();
    }

    private void Forget(Sound sound, Kind kind)
    {
        foreach (Speaker speaker in kind.Idle) speaker.Dispose();
        kinds.Remove(sound);
        bank.Forget(sound);
    }

    private void Begin(Playing one)
    {
        Sound sound = one.Sound!;
        // Too soon after itself: what has just begun goes on instead.
        if (one.Speaker is not null && one.SpeakerSound == sound && IsTooSoon(one))
        {
            one.SpeakerStart = one.Start;
            Refused?.Invoke(one);
            return;
        }
        Release(one);
        bool mayStillStart = one.Loop || one.Position <= MostLate * one.Pitch;
        Task<LoadedSound?> loading = Bank.Prepare(sound);
        if (!loading.IsCompleted && mayStillStart) return;
        one.SpeakerStart = one.Start;
        if (!mayStillStart || loading.Result is not { } loaded) return;
        if (!IsWelcome(one))
        {
            Refused?.Invoke(one);
            return;
        }

        // Two engines that are exactly equal would be heard as one loud one.
        one.SpeakerTune = one.Loop ? 1 + Detune * CountOf(sound) : 1;
        Kind kind = KindOf(sound);
        if (!kind.Idle.TryPop(out Speaker? speaker)) speaker = loaded.NewSpeaker();
        kind.LastStart = now;
        kind.IsLong = loaded.IsLong;
        speaker.Load(one);
        (one.Speaker, one.SpeakerSound) = (speaker, sound);
        audible.Add(one);
    }

    /// <summary>Many equal hits at once are one loud crack, and speakers are few. Loops are meant to sound together, like the engines of a race.</summary>
    private bool IsWelcome(Playing one)
    {
        if (IsTooSoon(one)) return false;
        // What begins is worth more than what has almost rung out.
        if (!one.Loop && CountOf(one.Sound!) >= MostOfOneKind)
        {
            if (audible.Find(other => !other.Loop && other.SpeakerSound == one.Sound) is not { } oldest) return false;
            Release(oldest);
        }
        if (audible.Count < MostSpeakers) return true;
        // Only what ends by itself gives way: nobody would ever begin a loop again, the music least of all.
        Playing? least = null;
        foreach (Playing other in audible)
            if (!other.Loop && (least is null || other.Priority < least.Priority)) least = other;
        if (least is null || least.Priority > one.Priority) return false;
        Release(least);
        return true;
    }

    private bool IsTooSoon(Playing one) => !one.Loop && now - KindOf(one.Sound!).LastStart < ShortestGap;

    private int CountOf(Sound sound)
    {
        int count = 0;
        foreach (Playing one in audible)
            if (one.SpeakerSound == sound) count++;
        return count;
    }

    private Kind KindOf(Sound sound)
    {
        if (!kinds.TryGetValue(sound, out Kind? kind)) kinds[sound] = kind = new();
        return kind;
    }

    private sealed class Kind
    {
        public double LastStart = double.NegativeInfinity;
        public bool IsLong { get; set; }
        public Stack<Speaker> Idle { get; } = new();
    }
}
