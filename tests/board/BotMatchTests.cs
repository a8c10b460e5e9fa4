/*
 * Lets bots of different strength play series in several arenas and judges them by the share that
 * Blue wins. The number beside each arena is how many matches it plays, and the fixed seed makes
 * the series repeatable.
 */
using Doravix.Bots;
using Doravix.Bots.Arenas;

namespace Doravix.Games.Board.Tests;

/// <summary>The matches throw at an illegal move, so playing them is half of the test.</summary>
public class BotMatchTests
{
    public static TheoryData<IArena, int> Arenas => new()
    {
        { new ChessArena(), 6 },
        { new KingChessArena(), 200 },
        { new DraughtsArena(), 100 },
        { new BackgammonArena(), 200 },
        { new MillArena(), 24 },
    };

    [Theory]
    [MemberData(nameof(Arenas))]
    public void Harder_bots_win_more(IArena arena, int matches)
    {
        double Share(Contestant red, Difficulty level) => Tournament.Play(arena, red, level, matches, seed: 1).BlueShare;

        Assert.True(Share(Difficulty.Easy, Difficulty.Hard) > .5);
        // Between equals Blue only has to win something, so a share stuck at zero is noticed.
        Assert.True(Share(Difficulty.Medium, Difficulty.Medium) > 0);
    }
}
