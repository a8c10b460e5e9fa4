namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>One way to aim a bomb, and what it would hit.</summary>
public sealed class BombTarget(BombTile bombTile, int tileX, int tileY, int anchorX, int anchorY, BombArea area)
{
    public BombTile bombTile { get; } = bombTile;

    /// <summary>Cell of the tile that is aimed at.</summary>
    public int tileX { get; } = tileX;

    public int tileY { get; } = tileY;

    /// <summary>Cell that the area is measured from: the aimed tile's, or one beside it.</summary>
    public int anchorX { get; } = anchorX;

    public int anchorY { get; } = anchorY;

    public List<Tile> affectedTiles { get; set; } = [];

    /// <summary>Stand-ins for the part of the area that holds no tile.</summary>
    public List<Tile> ghostTiles { get; set; } = [];

    /// <summary>Solves for each affected tile; only the Breaker gives more than one.</summary>
    public List<int> affectedCounts { get; set; } = [];

    public BombArea area { get; } = area;

    public int rating { get; set; }

    public bool isAffecting { get; set; }

    // The area in cells. The far edges are exclusive and, like the near ones, relative to the anchor.
    public int areaX => (int)(Level.TILE_SIZE * area.rect.X);

    public int areaY => (int)(Level.TILE_SIZE * area.rect.Y);

    public int areaWidth => (int)(Level.TILE_SIZE * area.rect.Right);

    public int areaHeight => (int)(Level.TILE_SIZE * area.rect.Bottom);

    public int missingAffectedTilesCount => area.count - affectedTiles.Count;
}
