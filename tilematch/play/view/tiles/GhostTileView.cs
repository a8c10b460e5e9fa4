namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Marks the part of a bomb's reach that holds no tile. Beyond the edge of the picture there is nothing to mark.</summary>
public sealed class GhostTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    public override void UpdatePosition()
    {
        base.UpdatePosition();
        Vector2 half = levelView.Transform.LocalScale.AsVector2() * new Vector2(levelView.tileWidth, levelView.tileHeight) / 2, place = Transform.Position2;
        Bounds area = Camera.Main(World)!.VisibleArea;
        if (tileSet is not null) tileSet.Enabled = area.Contains(place - half) && area.Contains(place + half);
    }

    protected override void PerformUpdate() { }
}
