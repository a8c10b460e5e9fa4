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
    public KingChessMove? ChooseMove(KingChessPosition position, Giocatore giocatore)
    {
        Giocatore nemico = giocatore.Inverso();
        Cell enemyKing = position.PrendiCasellaRe(nemico)!.Value;
        return TakeAt(position, enemyKing, giocatore)
            ?? hunt?.Find(position, giocatore)
            ?? SaveKing(position, giocatore)
            ?? (random.NextSingle() <= strength ? TakeFirst(position, giocatore) ?? SaveFirst(position, giocatore) : null)
            ?? Approach(position, giocatore, enemyKing);
    }

    private static KingChessMove? TakeAt(KingChessPosition position, Cell casella, Giocatore giocatore) =>
        position.FindAttacker(casella, giocatore) is { } attacker
            ? position.TrovaCaselleDovePossoMuovermi(attacker, attacco: true).Find(move => move.Destination == casella)
            : null;

    private static KingChessMove? SaveKing(KingChessPosition position, Giocatore giocatore)
    {
        Cell re = position.PrendiCasellaRe(giocatore)!.Value;
        return position.IsCasellaSottoAttacco(re, giocatore.Inverso())
            ? SafeMoves(position, position.PieceOn(re)!).FirstOrDefault()
            : null;
    }

    private static KingChessMove? TakeFirst(KingChessPosition position, Giocatore giocatore) =>
        position.PrendiPezziViviGiocatore(giocatore.Inverso())
            .Select(pezzo => TakeAt(position, pezzo.Casella, giocatore))
            .FirstOrDefault(move => move is not null);

    private static IEnumerable<KingChessMove> SafeMoves(KingChessPosition position, KingChessPiece pezzo) =>
        position.TrovaCaselleDovePossoMuovermi(pezzo)
            .Where(move => !position.IsCasellaSottoAttacco(move.Destination, pezzo.Giocatore.Inverso()));

    private KingChessMove? SaveFirst(KingChessPosition position, Giocatore giocatore) =>
        position.PrendiPezziViviGiocatore(giocatore)
            .Where(pezzo => position.IsCasellaSottoAttacco(pezzo.Casella, giocatore.Inverso()))
            .Select(pezzo => SafeMoves(position, pezzo).ToArray())
            .Where(moves => moves.Length > 0)
            .Select(moves => moves[random.Next(moves.Length)])
            .FirstOrDefault();

    private KingChessMove? Approach(KingChessPosition position, Giocatore giocatore, Cell enemyKing)
    {
        List<KingChessPiece> pieces = position.PrendiPezziViviGiocatore(giocatore);
        for (int i = 0; i < MaxTries; i++)
        {
            KingChessPiece pezzo = pieces[random.Next(pieces.Count)];
            List<KingChessMove> moves = position.TrovaCaselleDovePossoMuovermi(pezzo);
            if (moves.Count > 0)
                return SafeMoves(position, pezzo).MinBy(move => move.Destination.SquaredDistanceTo(enemyKing)) ?? moves[random.Next(moves.Count)];
        }

        return null;
    }
}
