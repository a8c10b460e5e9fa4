/*
 * Plays king chess with red moving first until a king is gone or the ply limit is reached. Each
 * ply asks a newly made bot or ChooseSimply for a move, carries it out and then looks at the other
 * side's king. A side with no move just passes.
 */
using Doravix.Games.Board;
using Harrowmint.Doravix.Scacchi;

namespace Doravix.ChessTool.Matches;

/// <summary>The chess won by taking the king, against someone who takes the most valuable piece in reach and else moves at random.</summary>
public sealed class KingChessMatch : IBotMatch
{
    private const int MaxPlies = 600;

    /// <summary>
    /// The order is the ranking, since ChooseSimply takes the index as the value: a pawn is 0 and
    /// the king 5.
    /// </summary>
    private static readonly TipoPezzo[] byValue = [TipoPezzo.Pedone, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Torre, TipoPezzo.Regina, TipoPezzo.Re];

    public string Name => "king chess";

    public Seat Play(BotLevel level, BotLevel? opponent, int seed)
    {
        Random random = new(seed);
        KingChessPosition position = new();
        Seat mover = Seat.Red;
        for (int ply = 0; ply < MaxPlies; ply++)
        {
            KingChessMove? move = (mover == Seat.Blue ? level : opponent) is { } bot
                ? new KingChessBot(KingChessBot.Tuning[bot].Draw(random), random).ScegliMossa(position, mover)
                : ChooseSimply(position, mover, random);
            if (move is not null)
                position.Muovi(move);
            if (!position.IsReVivo(mover.Opponent()))
                return mover;
            mover = mover.Opponent();
        }

        return Seat.None;
    }

    private static KingChessMove? ChooseSimply(KingChessPosition position, Seat mover, Random random)
    {
        KingChessMove[] moves = [.. position.PrendiPezziViviGiocatore(mover).SelectMany(piece => position.TrovaCaselleDovePossoMuovermi(piece))];
        random.Shuffle(moves);
        // A move without a capture gets -1, below even a pawn. Shuffling first makes ties random,
        // and with no moves at all MaxBy returns null.
        return moves.MaxBy(move => move.Catturato is { } victim ? Array.IndexOf(byValue, victim.TipoPezzo) : -1);
    }
}
