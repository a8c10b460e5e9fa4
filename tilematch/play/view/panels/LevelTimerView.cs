/*
 * Shows the time left as a clock and as a filling picture. Frame polls the level but touches the
 * display only when the whole second has changed. Refresh sets both counts back to 0, which makes
 * the next frame with time left start afresh.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>The clock of a level against time.</summary>
public sealed class LevelTimerView : LevelTopPanelModeView
{
    private const int LastSeconds = 10, SecondsPerBonus = 4;
    private int remainingSeconds, totalSeconds;

    public required Image filledContent { get; init; }
    public required GameObject timerEndInfo { get; init; }
    public required Label timeAdded { get; init; }

    public override Level.Mode mode => Level.Mode.Time;

    public override void Refresh() => (remainingSeconds, totalSeconds) = (0, 0);

    public void PlayTimeAddedAnimation() => Rise.Play(timeAdded, FormattableString.Invariant($"+{SecondsPerBonus}"));

    protected override void Frame()
    {
        int now = level?.remainingSeconds ?? 0;
        if (level is null || now == remainingSeconds) return;
        // 0 marks a fresh start, so the first value seen becomes the whole. With 120 at first and
        // 90 now, the picture is filled by 30 / 120 = .25.
        if (remainingSeconds == 0) totalSeconds = now;
        remainingSeconds = now;
        text.Text = DateTimeUtil.UntilString(now, false);
        filledContent.Fill = totalSeconds > 0 ? (float)(totalSeconds - now) / totalSeconds : 0;
        timerEndInfo.SetActive(now <= LastSeconds);
    }
}
