/*
 * Draws a tile for each icon once, when the set is made, and hands them out by icon number; the
 * model's tile set is built from the same count, so its numbers all have a picture.
 */
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>How the tiles of one set look. Their icons count from 1.</summary>
public sealed class TileSetView(string name, IEnumerable<Picture> icons)
{
    private readonly Picture[] tiles = [.. icons.Select(TapMatchArt.Tile)];

    public TileSet tileSet => field ??= new([], [.. Enumerable.Range(1, tiles.Length)]);

    /// <summary>
    /// With 12 icons, 1 gives tiles[0] and 12 gives tiles[11]; 0 and 13 throw.
    /// </summary>
    public Picture GetTile(int iconNumber) => iconNumber >= 1 && iconNumber <= tiles.Length
        ? tiles[iconNumber - 1]
        : throw new InvalidOperationException(FormattableString.Invariant($"{name}: Cannot find TileView for icon {iconNumber}"));

    public override string ToString() => name;
}
