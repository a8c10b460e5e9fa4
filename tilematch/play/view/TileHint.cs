/*
 * Marks one tile with a pulsing frame that LevelView makes once and points at different tiles.
 */
namespace Quillster.Mahjong.Game.View;

/// <summary>A frame that breathes around a tile worth a look.</summary>
public sealed class TileHint : Component
{
    private const float Breath = .05f;
    private TileView? tile;

    public static TileHint Create(GameObject board)
    {
        GameObject thing = board.Child("TileTip", active: false);
        thing.Add(new SpriteRenderer { Picture = TileArt.Hint, Size = 100, Order = SortingLayers.LEVEL_ELEVATED });
        return thing.Add(new TileHint());
    }

    public void PointTo(TileView? tile)
    {
        this.tile = tile;
        GameObject.SetActive(tile is not null);
        // Placed at once, so the frame does not appear where the last tile was.
        Follow();
        tile?.Play(Clip.StandardTileHint);
    }

    /// <summary>
    /// Runs late in the frame to catch up with a tile that has moved.
    /// </summary>
    protected override void LateFrame() => Follow();

    private void Follow()
    {
        if (!tile.Exists()) return;
        Transform.LocalPosition = tile.Transform.LocalPosition;
        // The sine runs from -1 to 1, so the scale swings between 1 and 1.1.
        Transform.LocalScale = new(1 + Breath * (1 + MathF.Sin((float)World.Clock.Time * 5)));
    }
}
