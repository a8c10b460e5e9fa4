namespace Quillster.Mahjong.Game.View;

/// <summary>The moves that are left, with a warning before the last ones.</summary>
public sealed class LevelMovesCounterView : LevelTopPanelModeView
{
    private const int FewMoves = 6, LongLevel = 10;

    public required GameObject movesEndInfo { get; init; }

    /// <summary>"+1" or "-1", which rises and fades.</summary>
    public required Label moveAdded { get; init; }

    public override Level.Mode mode => Level.Mode.Moves;

    public override void Refresh()
    {
        if (level is null) return;
        int left = level.remainingMovesCount;
        Show(FormattableString.Invariant($"{Math.Max(0, left)}"));
        movesEndInfo.SetActive(left < FewMoves && level.totalMovesCount > LongLevel);
    }

    /// <summary>A move that leaves the counter, for whoever wants to shoot it at something.</summary>
    public SpriteRenderer CloneMovesLeftShootingChild() => MovesBombTileController.CreateMovesIcon(LevelView.instance!.Transform.ToLocal(this.PlaceInWorld()));

    public void PlayMoveAddedAnimation(bool added) => Rise.Play(moveAdded, added ? "+1" : "-1");
}
