/*
 * Maps type letters to tiles and back; an unknown letter throws FormatException, which LevelLoader
 * reports with its place.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.Doravix.TapMatch.Game.Model;

/// <summary>Creates the tile that a level file's type letter stands for.</summary>
public static class TileFactory
{
    public static Tile NewInstanceByShortType(string shortType, Level level) => shortType switch
    {
        "t" or "s" => new(level),
        _ => throw new FormatException("Unknown shortType: " + shortType),
    };

    /// <summary>
    /// The exact type is compared, so a subclass of Tile is refused, not written as "t".
    /// </summary>
    public static string GetShortType(Tile tile) =>
        tile.GetType() == typeof(Tile) ? "t" : throw new ArgumentException("Unknown short type: " + tile.GetType().Name);
}
