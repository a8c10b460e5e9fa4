namespace Doravix.Engine;

/// <summary>Plays one sound at a time, always the same one. The sound card has some for each sound, and so has a tape.</summary>
internal abstract class Speaker(LoadedSound sound) : IDisposable
{
    // In frames, like the sound's peaks.
    private double place;
    private bool isOn, isHeld, loops;

    /// <summary>How high the sound reaches at full volume, about now: nobody knows exactly when a sound card will play the next moment.</summary>
    public float Peak
    {
        get
        {
            float peak = 0;
            for (int i = (int)place - 1; i <= (int)place + 3; i++) peak = Math.Max(peak, sound.PeakOf(i, loops));
            return peak;
        }
    }

    public void Load(Playing one) => (place, isOn, isHeld, loops) = (0, false, false, one.Loop);

    public void Follow(Playing one, float volume, float pitch, bool hold)
    {
        if (hold)
        {
            Hold();
            return;
        }
        if (!isOn) Start(one, volume, pitch);
        else Change(volume, pitch);
        isOn = true;
        if (isHeld) Hold(isHeld = false);
        place += pitch;
    }

    public void Hold()
    {
        if (isOn && !isHeld) Hold(isHeld = true);
    }

    public abstract void Stop();
    public abstract void Dispose();
    protected abstract void Start(Playing one, float volume, float pitch);
    protected abstract void Change(float volume, float pitch);
    protected abstract void Hold(bool hold);
}
