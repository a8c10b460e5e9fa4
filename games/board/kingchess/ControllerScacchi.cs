/*
 * Runs a king-taking chess match between the table, which shows the pieces and reports chosen
 * moves, and the KingChessPosition, which holds the rules. BeginTurn hands the turn to a side,
 * then either lets a KingChessBot think or opens that side's pieces to the player. Both ways lead
 * to Move, which changes the position at once and lets the table show it. When the last piece has
 * arrived, the match is won if the other king is gone, else PassTurn starts the next turn after a
 * pause.
 */
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>The chess that is won by taking the king. Nobody is kept from walking into danger.</summary>
public sealed class ControllerScacchi : ControllerLivello
{
    /// <summary>
    /// Kept for the whole match and handed to each new bot.
    /// </summary>
    private readonly KingHunt hunt = new();

    public required ChessTable table { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Seconds between the last arrival and the next turn, and until the victory screen.</summary>
    public float turnTime { get; init; } = .25f;
    public float victoryTime { get; init; } = 1.6f;

    public KingChessPosition Position { get; private set; } = new();
    public Giocatore turno => table.Turns.Current.ToGiocatore();

    protected override void Started()
    {
        base.Started();
        table.FindGoals = cell => Moves(cell).Select(move => new ChessGoal(move.Destination, move.Captured is not null));
        table.Chosen += (from, to) => Move(Moves(from).First(move => move.Destination == to));
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            foreach (KingChessPiece piece in Position.PrendiPezziViviGiocatore(side)) table.Place(piece.Casella, side.ToPlayer(), piece.TipoPezzo);
            ShowPieces(side, pulses: false);
        }
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        BeginTurn(CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer());
    }

    private IEnumerable<KingChessMove> Moves(Cell cell) => Position.PieceOn(cell) is { } piece ? Position.TrovaCaselleDovePossoMuovermi(piece) : [];

    private void BeginTurn(Giocatore side)
    {
        table.Turns.Give(side.ToPlayer());
        table.Face(side.ToPlayer());
        if (table.Turns.IsBots) Think();
        else table.Open(Position.PrendiPezziViviGiocatore(side).Select(piece => piece.Casella));
    }

    private void Think()
    {
        float force = difficoltaCalcolata;
        table.Turns.Think((random, _) => new KingChessBot(force, random, hunt).ChooseMove(Position, Giocatore.BLU), move =>
        {
            // The bot passes with null when it finds no move; red then plays again.
            if (move is null) BeginTurn(Giocatore.ROSSO);
            else Move(move);
        });
    }

    private void Move(KingChessMove move)
    {
        // The cells must be read before Muovi, which overwrites Casella on the moving piece and on
        // the rook. The prey is taken from its own cell, which in en passant is not the
        // destination.
        table.Calm();
        (Cell from, Giocatore mover) = (move.Piece.Casella, turno);
        Piece? prey = move.Captured is { } captured ? table.Remove(captured.Casella) : null;
        Cell? rook = move.CastlingRook?.Casella;
        bool isPromoted = Position.Muovi(move);
        // A castling moves two pieces, so Arrive runs twice and only the second call goes on to
        // the outcome.
        int moving = rook is null ? 1 : 2;
        table.Move(from, move.Destination, move.Piece.TipoPezzo == TipoPezzo.Cavallo, Arrive);
        if (rook is { } corner)
        {
            ChessSounds.Castling.Play();
            table.Move(corner, move.RookDestination, true, Arrive);
        }

        void Arrive()
        {
            ChessSounds.Velvet.Play(mover == Giocatore.ROSSO ? 1 : 1.12f, .05f, .7f);
            if (--moving > 0) return;
            if (prey is not null) Capture(move, prey, mover);
            if (isPromoted) table.Promote(move.Destination, mover.ToPlayer());
            if (Position.IsReVivo(mover.Inverso())) PassTurn(mover);
            else Vittoria(mover, victoryTime);
        }
    }

    private void Capture(KingChessMove move, Piece prey, Giocatore mover)
    {
        if (move.Captured!.TipoPezzo == TipoPezzo.Re)
        {
            table.StealCrown(prey, mover.Inverso().ToPlayer(), move.Destination);
            shout.Say(KingChessGame.Gioco.TextOf("caught"));
        }
        table.Capture(prey, mover.ToPlayer());
        ShowPieces(mover.Inverso());
    }

    private void PassTurn(Giocatore mover)
    {
        Giocatore next = mover.Inverso();
        // The king is there: Arrive passes the turn only while it is alive.
        Cell king = Position.PrendiCasellaRe(next)!.Value;
        if (Position.IsCasellaSottoAttacco(king, mover)) table.Alarm(next.ToPlayer(), king);
        table.Turns.After(turnTime, () => BeginTurn(next));
    }

    /// <summary>
    /// Points are the pieces a side has left, so a capture lowers the count of the side that lost
    /// one.
    /// </summary>
    private void ShowPieces(Giocatore side, bool pulses = true) =>
        controller.Punto(side, Position.PrendiPezziViviGiocatore(side).Count, pulses);
}
