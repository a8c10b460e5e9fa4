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
    public KingChessMove? ScegliMossa(KingChessPosition position, Giocatore giocatore)
    {
        Giocatore nemico = giocatore.Inverso();
        Cell reNemico = position.PrendiCasellaRe(nemico)!.Value;
        return TakeAt(position, reNemico, giocatore)
            ?? hunt?.Find(position, giocatore)
            ?? SaveKing(position, giocatore)
            ?? (random.NextSingle() <= strength ? TakeFirst(position, giocatore) ?? SaveFirst(position, giocatore) : null)
            ?? Approach(position, giocatore, reNemico);
    }

    private static KingChessMove? TakeAt(KingChessPosition position, Cell casella, Giocatore giocatore) =>
        position.TrovaAttaccante(casella, giocatore) is { } attaccante
            ? position.TrovaCaselleDovePossoMuovermi(attaccante, attacco: true).Find(mossa => mossa.Destinazione == casella)
            : null;

    private static KingChessMove? SaveKing(KingChessPosition position, Giocatore giocatore)
    {
        Cell re = position.PrendiCasellaRe(giocatore)!.Value;
        return position.IsCasellaSottoAttacco(re, giocatore.Inverso())
            ? SafeMoves(position, position.PezzoSopra(re)!).FirstOrDefault()
            : null;
    }

    private static KingChessMove? TakeFirst(KingChessPosition position, Giocatore giocatore) =>
        position.PrendiPezziViviGiocatore(giocatore.Inverso())
            .Select(pezzo => TakeAt(position, pezzo.Casella, giocatore))
            .FirstOrDefault(mossa => mossa is not null);

    private static IEnumerable<KingChessMove> SafeMoves(KingChessPosition position, KingChessPiece pezzo) =>
        position.TrovaCaselleDovePossoMuovermi(pezzo)
            .Where(mossa => !position.IsCasellaSottoAttacco(mossa.Destinazione, pezzo.Giocatore.Inverso()));

    private KingChessMove? SaveFirst(KingChessPosition position, Giocatore giocatore) =>
        position.PrendiPezziViviGiocatore(giocatore)
            .Where(pezzo => position.IsCasellaSottoAttacco(pezzo.Casella, giocatore.Inverso()))
            .Select(pezzo => SafeMoves(position, pezzo).ToArray())
            .Where(mosse => mosse.Length > 0)
            .Select(mosse => mosse[random.Next(mosse.Length)])
            .FirstOrDefault();

    private KingChessMove? Approach(KingChessPosition position, Giocatore giocatore, Cell reNemico)
    {
        List<KingChessPiece> pezzi = position.PrendiPezziViviGiocatore(giocatore);
        for (int i = 0; i < MaxTries; i++)
        {
            KingChessPiece pezzo = pezzi[random.Next(pezzi.Count)];
            List<KingChessMove> mosse = position.TrovaCaselleDovePossoMuovermi(pezzo);
            if (mosse.Count > 0)
                return SafeMoves(position, pezzo).MinBy(mossa => mossa.Destinazione.SquaredDistanceTo(reNemico)) ?? mosse[random.Next(mosse.Count)];
        }

        return null;
    }
}
