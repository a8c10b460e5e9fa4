namespace Quillster.Mahjong.Game.Model.AddOns;

/// <summary>When its tile is solved, one pair of the board is turned into single tiles.</summary>
public sealed class FixerAddOn(Tile carrier) : AddOn(carrier)
{
    public override bool IsCompatibleWith(Tile? tile) => tile is StandardTile;

    /// <summary>
    /// The pair most in need: two tiles of one icon that both lost their partners, otherwise two partners.
    /// Each pair is chosen only once.
    /// </summary>
    public PairWithRating? GetPairToFix()
    {
        var partnerless = new List<PairWithRating>();
        var partners = new List<PairWithRating>();
        IEnumerable<IGrouping<int, IconTile>> iconGroups =
            tile.level.remainingTiles.OfType<IconTile>().Where(tile => tile.partnerId >= 0).GroupBy(tile => tile.iconNumber);
        foreach (IGrouping<int, IconTile> iconGroup in iconGroups)
        {
            List<IconTile[]> partnerGroups = [.. iconGroup.GroupBy(tile => tile.partnerId).Select(group => group.ToArray())];
            partners.AddRange(partnerGroups.Where(group => group.Length > 1).Select(group => PairWithRating.Rate(group[0], group[1])));
            partnerless.AddRange(partnerGroups.Where(group => group.Length == 1).Select(group => group[0])
                .Chunk(2).Where(pair => pair.Length == 2).Select(pair => PairWithRating.Rate(pair[0], pair[1])));
        }

        if (partnerless.Count == 0)
            ModelLog.Debug("using fallback fix list");
        PairWithRating? best = (partnerless.Count > 0 ? partnerless : partners).MaxBy(pair => pair.rating);
        if (best is null)
        {
            ModelLog.Debug("Found nothing to fix");
            return null;
        }
        MarkAsUsed(best.pairTile1);
        MarkAsUsed(best.pairTile2);
        return best;
    }

    /// <summary>Turns the partner id negative; the shift keeps 0 and -1 apart from it.</summary>
    private static void MarkAsUsed(PairTile tile) => tile.partnerId = -(tile.partnerId + 2);
}
