namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A tile with a golden key at its corner, which flies to a lock when the tile is solved.</summary>
public sealed class KeyTileView(Tile tile, TileBody body) : IconTileView(tile, body)
{
    private bool solving;

    /// <summary>Awake while a lock can take the key.</summary>
    public required SpriteRenderer keyIconChild { get; init; }

    private KeyTile keyTile => (KeyTile)tile;

    public void MakeKeyDisappear(bool animate)
    {
        if (keyTile.keyRemoved) return;
        keyTile.RemoveKey();
        if (animate && !tile.isFullyCovered) PlayAnimation(Effects.Sparkle, 1);
        tile.TriggerUpdated();
    }

    /// <summary>A key without any lock left is of no use.</summary>
    public void MakeKeyDisappearIfRequired(bool animate)
    {
        if (!tile.hasRemainingLockTiles) MakeKeyDisappear(animate);
    }

    protected override void PerformUpdate()
    {
        faces = keyTile.hasKey ? SpecialArt.KeyFaces : originalFaces;
        base.PerformUpdate();
        keyIconChild.Enabled = keyTile.hasKey && !solving && !tile.isFullyCovered;
        keyIconChild.Transform.LocalScale = new(tile.hasAccessibleLockTile ? 1.15f : 1);
    }

    protected override void PerformSolved(Tile causer)
    {
        base.PerformSolved(causer);
        ControllerSingletons.Instance<KeyTileController>().Solve(tile);
        solving = true;
        keyIconChild.Enabled = false;
    }
}
