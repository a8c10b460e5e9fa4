/*
 * Plays six games bot against bot to check that matches end at every level and that stronger
 * levels win more. Both tests run once per arena and use fixed seeds.
 */
using Doravix.Bots;
using Doravix.Bots.Arenas;

namespace Doravix.Games.Grid.Tests;

/// <summary>Whole matches; the games throw at an illegal move.</summary>
public class BotMatchTests
{
    public static TheoryData<IArena> Arenas =>
        [new SeaBattleArena(), new FiveDiceArena(), new LudoArena(), new MancalaArena(), new FourInARowArena(), new DotsAndBoxesArena()];

    [Theory]
    [MemberData(nameof(Arenas))]
    public void Every_level_plays_itself_to_the_end(IArena arena)
    {
        foreach (var level in Enum.GetValues<Difficulty>())
        {
            Assert.True(Tournament.Play(arena, level, level, matches: 10, seed: 100).AverageMoves > 5);
        }
    }

    [Theory]
    [MemberData(nameof(Arenas))]
    public void A_harder_bot_wins_more_often(IArena arena)
    {
        var shares = new[] { Difficulty.Easy, Difficulty.Medium, Difficulty.Hard }
            .Select(level => Tournament.Play(arena, Contestant.SimplePlayer, level, matches: 150, seed: 1).BlueShare)
            .ToArray();

        // Equal neighbours pass, since the shares only have to be in ascending order. Hard must
        // still beat easy by over 0.1: 0.5, 0.5, 0.65 passes, 0.5, 0.55, 0.58 does not.
        Assert.Equal(shares.Order(), shares);
        Assert.True(shares[2] > shares[0] + 0.1, string.Join(" ", shares));
    }
}
