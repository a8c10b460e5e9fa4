namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Adds tiles around the aimed spot instead of hitting any.</summary>
public sealed class RainBombTile : BombTile
{
    private static readonly BombArea NO_AREA = new(0, 0, 0, 0, 0);

    /// <summary>In tiles around the anchor: the four sides, then the corners.</summary>
    private static readonly (int X, int Y)[] TILE_POSITIONS = [(-1, 0), (1, 0), (0, -1), (0, 1), (-1, -1), (1, -1), (-1, 1), (1, 1)];

    public override BombArea GetArea() => NO_AREA;

    public override void InitializeBombTarget(BombTarget bombTarget) => bombTarget.isAffecting = true;

    /// <summary>
    /// Drops up to <paramref name="count"/> tiles onto the board, always an even number: an odd one could
    /// never be paired.
    /// </summary>
    public List<Tile> GenerateTiles(int anchorX, int anchorY, int count, bool preview)
    {
        List<(int X, int Y)> cells =
        [
            .. TILE_POSITIONS
                .Select(position => (X: anchorX + Level.TILE_SIZE * position.X, Y: anchorY + Level.TILE_SIZE * position.Y))
                .Where(cell => CheckPosition(cell.X, cell.Y))
                .Take(count),
        ];

        Layer layer = level.GetFirstEmptyLayer();
        List<Tile> tiles = [.. cells.Take(cells.Count / 2 * 2).Select(cell => AddTileAtPosition(layer, cell.X, cell.Y, preview))];
        level.FallDown();
        return tiles;
    }

    /// <summary>Whether tiles lie beneath all four cells.</summary>
    private bool CheckPosition(int x, int y) =>
        TileExistedAt(x, y) && TileExistedAt(x + 1, y) && TileExistedAt(x, y + 1) && TileExistedAt(x + 1, y + 1);

    private bool TileExistedAt(int x, int y) => level.GetTileAtPosition(x, y) is not null;

    private Tile AddTileAtPosition(Layer layer, int x, int y, bool preview)
    {
        int number = ModelHost.Current.NextNumber("TILE_RAIN");
        Tile tile = preview
            ? new PreviewTile { name = $"TILE_RAIN_PREVIEW_{number}" }
            : new StandardTile { name = $"TILE_RAIN_{number}", iconNumber = ModelHost.Current.Services.Random.Next(level.iconsCount) };
        tile.level = level;
        tile.x = x;
        tile.y = y;
        tile.layer = layer;
        level.allTiles.Add(tile);
        level.Validate();
        return tile;
    }
}
