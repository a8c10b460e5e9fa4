/*
 * Plays mancala until the match is over and compares both stores' points. Each turn ChoosePit asks
 * either a new bot, timed by the setup's clock, or ChooseSimply for a pit. The bot is given a
 * board on which the mover is blue, so for red the board is turned before the search and the
 * answer is shifted back.
 */
using Harrowmint.NPlayers.Mancala;

namespace Doravix.Bots.Arenas;

public sealed class MancalaArena : IArena
{
    private const int BlueOffset = Board.Holes / 2;

    public string Name => "mancala";

    public bool RedAlwaysOpens => false;

    public MatchResult Play(MatchSetup setup)
    {
        var match = new MancalaMatch(MancalaTuning.BallsPerPit(setup.Blue.Level ?? Difficulty.Medium), setup.Opening);
        var moves = 0;
        while (!match.IsGameOver)
        {
            match.Play(ChoosePit(setup, match));
            moves++;
        }

        return MatchResult.ByPoints(match.ScoreOf(Player.RED), match.ScoreOf(Player.BLUE), moves);
    }

    private static int ChoosePit(MatchSetup setup, MancalaMatch match)
    {
        var player = match.CurrentPlayer;
        if (setup[player].Level is not { } level) return ChooseSimply(match, setup.Random);

        var board = player == Player.BLUE ? match.Board : Turn(match.Board);
        var pit = setup.Clock.Measure(() =>
            new Bot(MancalaTuning.MaxDepth).ChoosePit(board, MancalaTuning.StrengthCurve(level), setup.Random));
        // The bot answers with a pit of the turned board. With 14 holes the offset is 7, so its
        // pit 9 is red's pit 2.
        return player == Player.BLUE ? pit : pit - BlueOffset;
    }

    /// <summary>The board as blue would see it, since the bot always plays blue.</summary>
    private static Board Turn(Board board)
    {
        var turned = new Board();
        // The shift is half the board, so it exchanges the two sides, stores included, and keeps
        // the order of the holes.
        for (var i = 0; i < Board.Holes; i++) turned[(i + BlueOffset) % Board.Holes] = board[i];
        return turned;
    }

    /// <summary>Takes an extra turn, else the largest gain in sight.</summary>
    private static int ChooseSimply(MancalaMatch match, Random random)
    {
        var player = match.CurrentPlayer;
        var store = Board.StoreOf(player);
        // Descending order puts true before false, so any extra turn beats any gain. The random
        // last key decides between equal moves.
        return Enumerable.Range(0, Board.Holes).Where(match.CanPlay)
            .Select(pit => (Pit: pit, Result: Bot.Move(pit, player, match.Board)))
            .OrderByDescending(move => move.Result.Next == player)
            .ThenByDescending(move => move.Result.Board[store])
            .ThenBy(_ => random.Next())
            .First().Pit;
    }
}
