/*
 * Chooses one move for a side in the king-taking chess, and leaves playing it to the caller.
 * ChooseMove tries its rules in order and takes the first that yields a move, so each rule returns
 * null when it does not apply. The rules here work by asking the position for moves and for
 * attacks on a cell. Both kings must be on the board.
 */
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>
/// Plays by rules of thumb: take the king, save the own one, and, when <paramref name="strength"/> (0 to 1) lets it
/// see them, take what hangs and save what is attacked. Otherwise a random piece comes closer to the king.
/// </summary>
/// <param name="hunt">Ends a match that is as good as won.</param>
public sealed class KingChessBot(float strength, Random random, KingHunt? hunt = null)
{
    private const int MaxTries = 500;

    /// <summary>The bot's move, or none when it passes.</summary>
    public KingChessMove? ChooseMove(KingChessPosition position, Giocatore side)
    {
        Giocatore enemy = side.Inverso();
        Cell enemyKing = position.PrendiCasellaRe(enemy)!.Value;
        // The chance is drawn only once the rules above it have failed; at strength 1 it always
        // succeeds, as NextSingle stays below 1.
        return TakeAt(position, enemyKing, side)
            ?? hunt?.Find(position, side)
            ?? SaveKing(position, side)
            ?? (random.NextSingle() <= strength ? TakeFirst(position, side) ?? SaveFirst(position, side) : null)
            ?? Approach(position, side, enemyKing);
    }

    private static KingChessMove? TakeAt(KingChessPosition position, Cell cell, Giocatore side) =>
        position.FindAttacker(cell, side) is { } attacker
            ? position.TrovaCaselleDovePossoMuovermi(attacker, isAttack: true).Find(move => move.Destination == cell)
            : null;

    private static KingChessMove? SaveKing(KingChessPosition position, Giocatore side)
    {
        Cell king = position.PrendiCasellaRe(side)!.Value;
        return position.IsCasellaSottoAttacco(king, side.Inverso())
            ? SafeMoves(position, position.PieceOn(king)!).FirstOrDefault()
            : null;
    }

    /// <summary>
    /// Takes the first piece that can be taken, in the order of the cells, whatever its worth: one
    /// on (0, 7) comes before one on (1, 0).
    /// </summary>
    private static KingChessMove? TakeFirst(KingChessPosition position, Giocatore side) =>
        position.PrendiPezziViviGiocatore(side.Inverso())
            .Select(piece => TakeAt(position, piece.Casella, side))
            .FirstOrDefault(move => move is not null);

    private static IEnumerable<KingChessMove> SafeMoves(KingChessPosition position, KingChessPiece piece) =>
        position.TrovaCaselleDovePossoMuovermi(piece)
            .Where(move => !position.IsCasellaSottoAttacco(move.Destination, piece.Giocatore.Inverso()));

    /// <summary>
    /// The query is lazy, so it stops at the first attacked piece with a safe move and draws one
    /// random number.
    /// </summary>
    private KingChessMove? SaveFirst(KingChessPosition position, Giocatore side) =>
        position.PrendiPezziViviGiocatore(side)
            .Where(piece => position.IsCasellaSottoAttacco(piece.Casella, side.Inverso()))
            .Select(piece => SafeMoves(position, piece).ToArray())
            .Where(moves => moves.Length > 0)
            .Select(moves => moves[random.Next(moves.Length)])
            .FirstOrDefault();

    private KingChessMove? Approach(KingChessPosition position, Giocatore side, Cell enemyKing)
    {
        List<KingChessPiece> pieces = position.PrendiPezziViviGiocatore(side);
        // A drawn piece may be blocked, so another is drawn, up to MaxTries times; null then means
        // a pass.
        for (int i = 0; i < MaxTries; i++)
        {
            KingChessPiece piece = pieces[random.Next(pieces.Count)];
            List<KingChessMove> moves = position.TrovaCaselleDovePossoMuovermi(piece);
            // MinBy gives null when no move is safe, and then any move of the piece will do.
            if (moves.Count > 0)
                return SafeMoves(position, piece).MinBy(move => move.Destination.SquaredDistanceTo(enemyKing)) ?? moves[random.Next(moves.Count)];
        }

        return null;
    }
}
