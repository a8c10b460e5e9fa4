using System.Collections;
using System.Runtime.InteropServices;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>A set of tiles that keeps the order in which they were added; a replacement takes the old tile's place.</summary>
public sealed class TileSet : IReadOnlyCollection<Tile>
{
    private readonly List<Tile> tiles = [];

    public int Count => tiles.Count;

    /// <summary>The tiles for a quick walk during which the set does not change.</summary>
    internal ReadOnlySpan<Tile> Span => CollectionsMarshal.AsSpan(tiles);

    public bool Add(Tile tile)
    {
        if (tiles.Contains(tile))
            return false;
        tiles.Add(tile);
        return true;
    }

    public bool Remove(Tile tile) => tiles.Remove(tile);

    /// <summary>Puts the new tile at the old one's place, or at the end when the old one is not here.</summary>
    public void Replace(Tile oldTile, Tile newTile)
    {
        int index = tiles.IndexOf(oldTile);
        if (index < 0)
            Add(newTile);
        else
            tiles[index] = newTile;
    }

    public IEnumerator<Tile> GetEnumerator() => tiles.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
