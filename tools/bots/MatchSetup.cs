
/*
 * Hands an arena what one match needs; the indexer finds a side's contestant.
 */
namespace Doravix.Bots;

public sealed record MatchSetup(Contestant Red, Contestant Blue, Player Opening, Random Random, MoveClock Clock)
{
    public Contestant this[Player player] => player == Player.RED ? Red : Blue;
}
