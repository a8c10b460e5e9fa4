/*
 * Plays draughts from red's first move until the position names a winner or the step limit is
 * reached. Before each step the position is asked whose turn it is, so a side may move several
 * times running. Blue is the measured bot.
 */
using Doravix.Games.Board;
using Harrowmint.Doravix.Dama;

namespace Doravix.ChessTool.Matches;

/// <summary>Draughts against someone who moves at random.</summary>
public sealed class DraughtsMatch : IBotMatch
{
    private const int MaxSteps = 5000;

    public string Name => "draughts";

    public Seat Play(BotLevel level, BotLevel? opponent, int seed)
    {
        Random random = new(seed);
        DraughtsPosition position = new(Seat.Red);
        for (int step = 0; step < MaxSteps && position.Winner == Seat.None; step++)
        {
            (Cell from, Cell to) = (position.Turno == Seat.Blue ? level : opponent) is { } bot
                ? new DraughtsBot(DraughtsBot.Tuning[bot].Draw(random), random).ScegliMossa(position)
                : ChooseSimply(position, random);
            position.MuoviPezzo(from, to);
        }

        // Still nobody if the steps ran out, which counts as broken off.
        return position.Winner;
    }

    /// <summary>
    /// Draws evenly from all pairs of start and target, so a piece with more targets is chosen more
    /// often.
    /// </summary>
    private static (Cell From, Cell To) ChooseSimply(DraughtsPosition position, Random random)
    {
        (Cell, Cell)[] moves = [.. position.PrendiPezziEligible().SelectMany(from => position.PrendiCaselleInCuiPuoMuoversi(from).Select(to => (from, to)))];
        return moves[random.Next(moves.Length)];
    }
}
