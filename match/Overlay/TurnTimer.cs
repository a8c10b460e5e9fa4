using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>A bar that empties while somebody thinks, and blinks ever faster shortly before it is too late.</summary>
public sealed class TurnTimer : Component
{
    /// <summary>Seconds. A rate of nothing would blink for ever within one frame.</summary>
    private const float ShortestTick = .05f;
    private static readonly Color idle = Palette.Steel, blink = Palette.Sun;
    private Action? _onCompleted, _onStartWarning;
    private Color _turnTimerColor;
    private float _turnTimer, _turnDuration;
    private int _tickCount;
    private bool isRunning, _startedWarning;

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
        (_turnTimer, _turnDuration, _onCompleted, _onStartWarning, isRunning) = (0, turnDuration, onCompleted, onStartWarning, true);
        _turnTimerColor = player.GetColor();
        (_turnTimerImage.Color, _turnTimerImage.Fill, _turnTimerImage.FillsBackwards) = (_turnTimerColor, 1, !isRed);
    }

    public void StopTurnTimer()
    {
        isRunning = false;
        // The game that waits for them may be gone soon.
        (_onCompleted, _onStartWarning) = (null, null);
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
        if (_turnTimer >= _turnDuration)
        {
            Action? completed = _onCompleted;
            StopTurnTimer();
            completed?.Invoke();
            return;
        }
        _turnTimer += World.Clock.DeltaTime;
        _turnTimerImage.Fill = Math.Clamp(1 - _turnTimer / _turnDuration, 0, 1);
        if (_startedWarning || _turnDuration > _turnTimer + _timeRemainingToStartWarning) return;
        _startedWarning = true;
        timerWarning.Appari();
        _onStartWarning?.Invoke();
        StartWarning();
    }

    private void StartWarning()
    {
        float begin = _turnDuration - _timeRemainingToStartWarning;
        float progress = begin >= _turnDuration ? 0 : Math.Clamp((_turnTimer - begin) / (_turnDuration - begin), 0, 1);
        float seconds = MathF.Max(ShortestTick, float.Lerp(_tickRateAtWarningStart, _tickRateAtWarningFinished, progress));
        VelmaroTween.Colore(_turnTimerImage, _tickCount % 2 == 1 ? _turnTimerColor : blink, seconds).SetOnComplete(StartWarning);
        _tickCount++;
        Sounds.TimeWarning.Play();
    }

    private void StopWarning()
    {
        (_startedWarning, _tickCount) = (false, 0);
        timerWarning.SetActive(false);
        VelmaroTween.Cancella(_turnTimerImage.GameObject);
    }
}
