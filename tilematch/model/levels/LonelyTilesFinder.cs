namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Finds free pair tiles that have no free partner.</summary>
internal static class LonelyTilesFinder
{
    /// <summary>The free tiles whose pair id no other free tile has. Key tiles neither search nor count.</summary>
    public static List<PairTile> FindLonelyTiles(Level level) =>
        [.. level.accessiblePairTiles.Where(IsPairTileSearchingPartner).GroupBy(tile => tile.pairId).Where(group => group.Count() == 1).Select(group => group.Single())];

    public static bool IsPairTileSearchingPartner(Tile? tile) => tile is PairTile and not KeyTile;

    public static bool IsReplaceablePairTile(PairTile tile) => tile is not BoosterTile && tile.requiredSolveCount == 1;
}
