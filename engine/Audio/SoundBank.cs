/*
 * Loads each sound once until it is forgotten, as a task that its askers share. Enlist decides
 * under a lock who asked first: WarmUp runs that task on its own low-priority thread, while
 * Prepare hands it to the default scheduler. Load takes the samples from the disk cache, or
 * renders and stores them, and wraps them in an Effect, whose speakers the SoundCard drives.
 */
using Microsoft.Xna.Framework.Audio;

namespace Doravix.Engine;

/// <summary>The sounds that lie ready for the sound card. They are rendered in the background and kept on disk for the next start.</summary>
internal sealed class SoundBank : ISoundBank
{
    private const long MostBytes = 400_000_000;
    private readonly Dictionary<Sound, Task<LoadedSound?>> loading = [];
    private readonly CacheFolder cache = CacheFolder.ForUser("sounds", MostBytes);
    /// <summary>
    /// Set by Dispose and read by the warm-up thread before each sound, hence volatile.
    /// </summary>
    private volatile bool isClosing;

    /// <summary>Loads sounds in their order, and leaves the processor to others.</summary>
    public void WarmUp(Func<IEnumerable<Sound>> sounds) => new Thread(() =>
    {
        foreach (Sound sound in sounds())
            if (!isClosing && Enlist(sound, out Task<LoadedSound?> task)) task.RunSynchronously(TaskScheduler.Default);
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Sounds" }.Start();

    public Task<LoadedSound?> Prepare(Sound sound)
    {
        if (Enlist(sound, out Task<LoadedSound?> task)) task.Start(TaskScheduler.Default);
        return task;
    }

    public void Forget(Sound sound)
    {
        // Once removed, the sound gets a fresh task from the next Prepare, even if its last load
        // failed.
        lock (loading)
            if (loading.Remove(sound, out Task<LoadedSound?>? task)) task.Result?.Dispose();
    }

    public void Dispose()
    {
        isClosing = true;
        lock (loading)
            foreach (Task<LoadedSound?> task in loading.Values)
                if (task.IsCompleted) task.Result?.Dispose();
    }

    /// <summary>True for whoever asks first, and so has to run the task.</summary>
    private bool Enlist(Sound sound, out Task<LoadedSound?> task)
    {
        lock (loading)
        {
            if (loading.TryGetValue(sound, out task!)) return false;
            loading[sound] = task = new(() => Load(sound));
            return true;
        }
    }

    private LoadedSound? Load(Sound sound)
    {
        try
        {
            Pcm? pcm = cache.Read(sound.Key) is { } stored ? Pcm.From(stored) : null;
            // The cache holds what Render gave. The entrance is applied only afterwards, so a
            // stored sound and a new one end in the same step.
            if (pcm is not null) sound.Measured(pcm);
            else cache.Write(sound.Key, (pcm = sound.Render()).Bytes);
            return new Effect(pcm.From(sound.Entrance));
        }
        catch (Exception fault)
        {
            // The null stays in the dictionary as the task's result, so a failed sound is silent
            // from then on and not tried again at each request.
            EngineLog.Exception(fault, $"sound {sound}");
            return null;
        }
    }

    private sealed class Effect(Pcm pcm) : LoadedSound(pcm)
    {
        private readonly SoundEffect effect = new(pcm.Bytes.ToArray(), Pcm.Rate, AudioChannels.Stereo);

        public override Speaker NewSpeaker() => new EffectSpeaker(this, effect.CreateInstance());
        public override void Dispose() => effect.Dispose();
    }

    private sealed class EffectSpeaker(Effect sound, SoundEffectInstance instance) : Speaker(sound)
    {
        protected override void Start(Playing one, float volume, float pitch)
        {
            instance.IsLooped = one.Loop;
            Change(volume, pitch);
            instance.Play();
        }

        /// <summary>
        /// SoundEffectInstance counts pitch in octaves from -1 to 1, but callers give a speed
        /// factor: 2 becomes 1, 1 becomes 0 and .5 becomes -1.
        /// </summary>
        protected override void Change(float volume, float pitch) => (instance.Volume, instance.Pitch) = (volume, Math.Clamp(MathF.Log2(pitch), -1, 1));

        protected override void Hold(bool hold)
        {
            if (hold) instance.Pause();
            else instance.Resume();
        }

        public override void Stop() => instance.Stop();
        public override void Dispose() => instance.Dispose();
    }
}
