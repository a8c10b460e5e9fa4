using Microsoft.Xna.Framework.Audio;

namespace Doravix.Engine;

/// <summary>The sounds that lie ready for the sound card. They are rendered in the background and kept on disk for the next start.</summary>
internal sealed class SoundBank : IDisposable
{
    private readonly Dictionary<Sound, Task<SoundEffect?>> loading = [];
    private readonly CacheFolder cache = new("sounds");
    private volatile bool isClosing;

    /// <summary>Loads everything, what is needed first at first, and leaves the processor to others.</summary>
    public void WarmUp() => new Thread(() =>
    {
        foreach (Sound sound in Sounds.All.Prepend(Music.MainMenu))
            if (!isClosing && Enlist(sound, out Task<SoundEffect?> task)) task.RunSynchronously(TaskScheduler.Default);
    })
    { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Sounds" }.Start();

    /// <summary>Loads a sound if nobody did yet. The result is null if that fails.</summary>
    public Task<SoundEffect?> Prepare(Sound sound)
    {
        if (Enlist(sound, out Task<SoundEffect?> task)) task.Start(TaskScheduler.Default);
        return task;
    }

    public void Dispose()
    {
        isClosing = true;
        lock (loading)
            foreach (Task<SoundEffect?> task in loading.Values)
                if (task.IsCompleted) task.Result?.Dispose();
    }

    /// <summary>True for whoever asks first, and so has to run the task.</summary>
    private bool Enlist(Sound sound, out Task<SoundEffect?> task)
    {
        lock (loading)
        {
            if (loading.TryGetValue(sound, out task!)) return false;
            loading[sound] = task = new(() => Load(sound));
            return true;
        }
    }

    private SoundEffect? Load(Sound sound)
    {
        try
        {
            Pcm? pcm = cache.Read(sound.Key) is { } stored ? Pcm.From(stored) : null;
            if (pcm is not null) sound.Measured(pcm);
            else cache.Write(sound.Key, (pcm = sound.Render()).Bytes);
            return new(pcm.Bytes.ToArray(), Pcm.Rate, AudioChannels.Stereo);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"sound {sound}");
            return null;
        }
    }
}
