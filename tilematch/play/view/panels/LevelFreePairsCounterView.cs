namespace Quillster.Mahjong.Game.View;

/// <summary>The tiles that are left, and a tick when there are none.</summary>
public sealed class LevelFreePairsCounterView : LevelTopPanelModeView
{
    public required GameObject checkIcon { get; init; }

    public override Level.Mode mode => Level.Mode.Solve;

    public override void Refresh()
    {
        if (level is null) return;
        int count = level.remainingTiles.Count;
        text.GameObject.SetActive(count > 0);
        checkIcon.SetActive(count == 0);
        if (count > 0) Show(FormattableString.Invariant($"{count}"));
    }
}
