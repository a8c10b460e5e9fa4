namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A place of the floor where somebody may sleep in a bubble: a star, or a bird.</summary>
public sealed class StarFloorTileView(Tile tile, TileBody body) : FloorTileView(tile, body)
{
    private const float AppearSeconds = .5f;

    /// <summary>The empty place.</summary>
    public required SpriteRenderer backgroundChild { get; init; }
    public required SpriteRenderer itemChild { get; init; }
    public required SpriteRenderer bubbleChild { get; init; }

    /// <summary>A star waits here: for a bomb, or for the goal that counts it.</summary>
    private bool HasItem => floorTile.blocked
        || ((!tile.solved || floorTile.solving) && tile.level.goals.Exists(goal => goal is ClearGoal clear && clear.number == floorTile.goalNumber));

    public void PlayAppearAnimation() => VelmaroTween.Punch(itemChild.GameObject, 1.4f, 1, AppearSeconds);

    public override void DestroyView()
    {
        base.DestroyView();
        GameObject.Destroy();
    }

    protected override void PerformUpdate()
    {
        base.PerformUpdate();
        bool covered = tile.isFullyCovered;
        backgroundChild.Enabled = !covered && !floorTile.dynamic;
        itemChild.Picture = SpecialArt.FloorItem(floorTile.goalNumber, isAwake: !floorTile.blocked);
        itemChild.Enabled = !covered && HasItem;
        bubbleChild.Enabled = !covered && floorTile.blocked;
        bubbleChild.Color = activated ? Palette.Lime : Color.White;
        if (tile is Floor2Tile && floorTile.blocked && tile.isFullyVisible) ControllerSingletons.Instance<GoalController>().OnSleeperMet(this);
    }
}
