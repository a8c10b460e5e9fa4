/*
 * Reads the embedded drawings into tile positions measured in half tiles, and finds the symmetry
 * of each. The constructor reads the rows, centers them and then picks the reflection that maps
 * the shape onto itself. IsOnAxis uses that reflection later, when LevelDesign looks for a single
 * tile to remove without spoiling the symmetry.
 */
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>A hand-drawn shape: the lowest layer of the levels made from it.</summary>
internal sealed class Silhouette
{
    private const string Drawings = "silhouettes.txt";
    private const string Tile = "[]";
    private const char HalfRow = '-';

    private readonly int top;
    private readonly int bottom;
    private readonly Func<TileSpot, TileSpot> reflect;

    private Silhouette(string title, IEnumerable<string> rows)
    {
        Name = title;
        Tiles = Center([.. ReadTiles(rows)]);
        // Flip needs both bounds, so they are set before the reflections are tried.
        top = Tiles.Min(tile => tile.Y);
        bottom = Tiles.Max(tile => tile.Y);
        // The first reflection that fits wins, so a shape with several symmetries counts as
        // mirrored left to right.
        reflect = new Func<TileSpot, TileSpot>[] { Mirror, Turn, Flip }.FirstOrDefault(reflection => Tiles.ToHashSet().SetEquals(Tiles.Select(reflection)))
            ?? throw new FormatException($"{Drawings}: {Name} is not symmetric");
    }

    public string Name { get; }

    public IReadOnlyList<TileSpot> Tiles { get; }

    public static List<Silhouette> LoadAll()
    {
        using var reader = new StreamReader(typeof(Silhouette).Assembly.GetManifestResourceStream(Drawings)!);
        // Each drawing is a title line followed by its rows; what stands before the first one is a remark.
        return [.. reader.ReadToEnd().Split("\n= ")[1..]
            .Select(drawing => drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries))
            .Select(lines => new Silhouette(lines[0], lines[1..]))];
    }

    /// <summary>Whether the drawing's symmetry maps this spot to itself.</summary>
    public bool IsOnAxis(TileSpot spot) => reflect(spot) == spot;

    /// <summary>
    /// A tile is two characters wide, so the column in the text is already its x in half tiles. A
    /// half row moves down by 1 instead of a whole tile: a row, a half row and a row put tiles at y
    /// 0 and 3.
    /// </summary>
    private static IEnumerable<TileSpot> ReadTiles(IEnumerable<string> rows)
    {
        int y = 0;
        foreach (string row in rows)
        {
            if (row[0] == HalfRow)
            {
                y++;
                continue;
            }
            for (int x = row.IndexOf(Tile, StringComparison.Ordinal); x >= 0; x = row.IndexOf(Tile, x + Tile.Length, StringComparison.Ordinal))
                yield return new(x, y);
            y += Level.TILE_SIZE;
        }
    }

    /// <summary>
    /// Moves the shape vertically only; its columns stay as drawn. An odd half tile of free space
    /// ends up below it.
    /// </summary>
    private static List<TileSpot> Center(List<TileSpot> tiles)
    {
        int height = tiles.Max(tile => tile.Y) + Level.TILE_SIZE;
        int shift = (Level.HEIGHT * Level.TILE_SIZE - height) / 2;
        return tiles.ConvertAll(tile => tile with { Y = tile.Y + shift });
    }

    private static TileSpot Mirror(TileSpot spot) => spot with { X = (Level.WIDTH - 1) * Level.TILE_SIZE - spot.X };

    /// <summary>
    /// Reflects about the middle of the shape, not of the board: with top 4 and bottom 10, y 4
    /// becomes 10 and 7 stays.
    /// </summary>
    private TileSpot Flip(TileSpot spot) => spot with { Y = top + bottom - spot.Y };

    private TileSpot Turn(TileSpot spot) => Flip(Mirror(spot));
}
