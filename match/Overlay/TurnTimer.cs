using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>A bar that empties while somebody thinks, and blinks ever faster shortly before it is too late.</summary>
public sealed class TurnTimer : Component
{
    /// <summary>Seconds. A rate of nothing would blink for ever within one frame.</summary>
    private const float ShortestTick = .05f;
    private static readonly Color idle = Palette.Steel, blink = Palette.Sun;
    private Action? whenOver, whenWarning;
    private Color color;
    private float passed, duration;
    private int ticks;
    private bool isRunning, isWarning;

    public required Image _turnTimerImage { get; init; }

    /// <summary>Shown during the last seconds.</summary>
    public required GameObject timerWarning { get; init; }
    public float _timeRemainingToStartWarning { get; init; } = 3;

    /// <summary>Seconds of a blink when the warning starts, and when the time is up.</summary>
    public float _tickRateAtWarningStart { get; init; } = .5f;
    public float _tickRateAtWarningFinished { get; init; } = .15f;

    public void StartTurnTimer(Player player, float turnDuration, Action? onCompleted, Action? onStartWarning = null)
    {
        StopTurnTimer();
        GameObject.SetActive(true);
        bool isRed = player.Normalize() == Player.RED;
        (passed, duration, whenOver, whenWarning, isRunning) = (0, turnDuration, onCompleted, onStartWarning, true);
        color = player.GetColor();
        (_turnTimerImage.Color, _turnTimerImage.Fill, _turnTimerImage.FillsBackwards) = (color, 1, !isRed);
    }

    public void StopTurnTimer()
    {
        isRunning = false;
        // The game that waits for them may be gone soon.
        (whenOver, whenWarning) = (null, null);
        StopWarning();
    }

    /// <summary>Shows a full bar that belongs to nobody yet.</summary>
    public void PrepareTurnTimer()
    {
        StopTurnTimer();
        GameObject.SetActive(true);
        (_turnTimerImage.Color, _turnTimerImage.Fill) = (idle, 1);
    }

    protected override void Frame()
    {
        if (!isRunning) return;
        if (passed >= duration)
        {
            Action? completed = whenOver;
            StopTurnTimer();
            completed?.Invoke();
            return;
        }
        passed += World.Clock.DeltaTime;
        _turnTimerImage.Fill = Math.Clamp(1 - passed / duration, 0, 1);
        if (isWarning || duration > passed + _timeRemainingToStartWarning) return;
        isWarning = true;
        timerWarning.Appari();
        whenWarning?.Invoke();
        StartWarning();
    }

    private void StartWarning()
    {
        float begin = duration - _timeRemainingToStartWarning;
        float progress = begin >= duration ? 0 : Math.Clamp((passed - begin) / (duration - begin), 0, 1);
        float seconds = MathF.Max(ShortestTick, float.Lerp(_tickRateAtWarningStart, _tickRateAtWarningFinished, progress));
        VelmaroTween.Colore(_turnTimerImage, ticks % 2 == 1 ? color : blink, seconds).SetOnComplete(StartWarning);
        ticks++;
        Sounds.TimeWarning.Play();
    }

    private void StopWarning()
    {
        (isWarning, ticks) = (false, 0);
        timerWarning.SetActive(false);
        VelmaroTween.Cancella(_turnTimerImage.GameObject);
    }
}
