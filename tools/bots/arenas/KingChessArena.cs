/*
 * Plays a chess in which a side wins as soon as the other's king is no longer alive. The arena
 * keeps track of the turns itself and asks ChooseMove for the bot or the simple player. Sides are
 * turned from Player into Giocatore where the position needs them.
 */
using Doravix.Games.Board;
using Harrowmint.Doravix.Model;
using Harrowmint.Doravix.Scacchi;

namespace Doravix.Bots.Arenas;

/// <summary>The simple player takes the most valuable piece in reach and else moves at random.</summary>
public sealed class KingChessArena : IArena
{
    private const int MaxPlies = 600;

    /// <summary>
    /// The index is the value of a piece, from 0 for Pedone to 5 for Re, so the order matters.
    /// </summary>
    private static readonly TipoPezzo[] byValue =
        [TipoPezzo.Pedone, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Torre, TipoPezzo.Regina, TipoPezzo.Re];

    public string Name => "kingchess";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        KingChessPosition position = new();
        var mover = setup.Opening;
        for (var ply = 1; ply <= MaxPlies; ply++)
        {
            // Without a move the side stands still, but the ply counts and the turn passes.
            if (ChooseMove(setup, position, mover) is { } move) position.Muovi(move);
            if (!position.IsReVivo(mover.Invert().ToGiocatore())) return new(mover, ply);

            mover = mover.Invert();
        }

        return new(null, MaxPlies);
    }

    private static KingChessMove? ChooseMove(MatchSetup setup, KingChessPosition position, Player mover)
    {
        if (setup[mover].Level is not { } level) return ChooseSimply(position, mover.ToGiocatore(), setup.Random);

        // The bot is made anew for each move, with a strength for a lead of 0, and outside the
        // measured time.
        var bot = new KingChessBot(new LevelStrength(level, setup.Random).Get(0), setup.Random);
        return setup.Clock.Measure(() => bot.ChooseMove(position, mover.ToGiocatore()));
    }

    private static KingChessMove? ChooseSimply(KingChessPosition position, Giocatore mover, Random random)
    {
        KingChessMove[] moves =
            [.. position.PrendiPezziViviGiocatore(mover).SelectMany(piece => position.TrovaCaselleDovePossoMuovermi(piece))];
        random.Shuffle(moves);
        // A quiet move gets -1 and so ranks below taking a Pedone at 0. Among equals MaxBy keeps
        // the first, which the shuffle has made random.
        return moves.MaxBy(move => move.Captured is { } victim ? Array.IndexOf(byValue, victim.TipoPezzo) : -1);
    }
}
