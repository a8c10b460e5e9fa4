namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The countdown. It runs only while every pause has been undone.</summary>
public sealed partial class Level
{
    private const float RUNNING = -1;

    /// <summary>Game time at which the time is up.</summary>
    private float timeOverAt;
    private int pausedCounter;

    /// <summary>Seconds left while the clock is paused, or -1.</summary>
    public float pausedRemaingSeconds { get; private set; } = RUNNING;

    /// <summary>Whole seconds left; -1 while a level without a time limit is running.</summary>
    public int remainingSeconds
    {
        get
        {
            if (pausedRemaingSeconds >= 0)
                return (int)pausedRemaingSeconds;
            if (totalSeconds <= 0)
                return -1;
            return timeOverAt != 0 ? Math.Max(0, (int)MathF.Round(timeOverAt - Now)) : levelProgress.totalSeconds;
        }
    }

    public bool timeOver => totalSeconds > 0 && remainingSeconds == 0;

    private static float Now => ModelHost.Current.Services.GameTime();

    /// <summary>Stops the clock. Pauses nest.</summary>
    public void PauseTimer()
    {
        if (pausedCounter == 0)
            pausedRemaingSeconds = remainingSeconds;
        pausedCounter++;
        ModelLog.Debug($"PauseTimer count: {pausedCounter}");
    }

    public void UnpauseTimer()
    {
        if (pausedCounter == 0)
            throw new InvalidOperationException("UnpauseTimer without PauseTimer");
        pausedCounter--;
        ModelLog.Debug($"UnpauseTimer count: {pausedCounter}");
        if (pausedCounter > 0)
            return;
        timeOverAt = Now + pausedRemaingSeconds;
        pausedRemaingSeconds = RUNNING;
    }

    /// <summary>Sets the time left while the clock is paused.</summary>
    public void InitPausedRemainingSeconds(float seconds)
    {
        if (seconds < 0)
            throw new InvalidOperationException(FormattableString.Invariant($"Cannot be negative: {seconds}"));
        if (pausedCounter == 0)
            throw new InvalidOperationException("Not paused!");
        pausedRemaingSeconds = seconds;
    }

    public void GiveTimeBonus(int seconds)
    {
        if (pausedRemaingSeconds >= 0)
            pausedRemaingSeconds += seconds;
        else
            timeOverAt += seconds;
    }
}
