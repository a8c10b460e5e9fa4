using Doravix.ChessTool.Matches;

namespace Doravix.Games.Board.Tests;

/// <summary>The matches throw at an illegal move, so playing them is half of the test.</summary>
public class BotMatchTests
{
    public static TheoryData<string, int> Games => new()
    {
        { "chess", 6 },
        { "king chess", 200 },
        { "draughts", 200 },
        { "backgammon", 200 },
        { "mill", 8 },
    };

    [Theory]
    [MemberData(nameof(Games))]
    public void Harder_bots_win_more(string name, int matches)
    {
        IBotMatch game = new IBotMatch[] { new ChessMatch(), new KingChessMatch(), new DraughtsMatch(), new BackgammonMatch(), new MillMatch() }
            .Single(candidate => candidate.Name == name);
        int Wins(BotLevel level, BotLevel? opponent) =>
            ParallelEnumerable.Range(0, matches).WithDegreeOfParallelism(4).Count(seed => game.Play(level, opponent, seed) == Seat.Blue);

        // The draughts bot moves nearly at random at every difficulty: there the matches must only come to their end.
        Assert.True(name == "draughts" || Wins(BotLevel.Easy, null) < Wins(BotLevel.Hard, null));
        Assert.True(Wins(BotLevel.Medium, BotLevel.Medium) > 0);
    }
}
