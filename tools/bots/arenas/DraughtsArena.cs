/*
 * Plays draughts between two sides that are each a bot or, where CreateBot gives null, the simple
 * player. The position names the side to move and the winner, so the loop only asks for a move and
 * carries it out. The simple player looks one move ahead with the same move generator.
 */
using Harrowmint.Doravix.Dama;

namespace Doravix.Bots.Arenas;

/// <summary>The simple player moves at random, but not where it would be captured if it can help it.</summary>
public sealed class DraughtsArena : IArena
{
    private const int MaxMoves = 1000;

    public string Name => "draughts";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        DraughtsPosition position = new(setup.Opening);
        var red = CreateBot(setup, Player.RED);
        var blue = CreateBot(setup, Player.BLUE);
        var moves = 0;
        // At the limit Winner is still null, which counts as a draw.
        for (; moves < MaxMoves && position.Winner is null; moves++)
        {
            var move = (position.Turno == Player.RED ? red : blue) is { } bot
                ? setup.Clock.Measure(() => bot.ChooseMove(position))
                : ChooseSimply(position.Board, setup.Random);
            position.MuoviPezzo(move.From, move.To);
        }

        return new(position.Winner, moves);
    }

    /// <summary>
    /// A bot is made once for a match, so its strength stays the same however the match goes.
    /// </summary>
    private static DraughtsBot? CreateBot(MatchSetup setup, Player player) => setup[player].Level is { } level
        ? new(new LevelStrength(level, DraughtsBot.StrengthInterval(level), setup.Random).Get(0), setup.Random)
        : null;

    private static DraughtsMove ChooseSimply(DraughtsBoard board, Random random)
    {
        var moves = new DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        // The generator fills the buffer first and returns the count; the slice drops the unused
        // entries, which must not be drawn.
        moves = moves[..board.GenerateMoves(moves, out _)];
        // When no move is safe, the choice falls back to all of them.
        DraughtsMove[] safe = [.. moves.Where(move => !IsCaptured(board.After(move)))];
        return random.Element(safe.Length > 0 ? safe : moves);
    }

    private static bool IsCaptured(DraughtsBoard next)
    {
        // The moves themselves are thrown away; only the flag for captures matters. A board with a
        // chain under way is not counted as a danger.
        next.GenerateMoves(new DraughtsMove[DraughtsBoard.MaxNumberOfMoves], out var areCaptures);
        return areCaptures && next.Chaining == 0;
    }
}
