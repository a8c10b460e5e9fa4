using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>The chess that is won by taking the king. Nobody is kept from walking into danger.</summary>
public sealed class ControllerScacchi : ControllerLivello
{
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
        table.Chosen += (from, to) => MuoviPezzo(Moves(from).First(move => move.Destination == to));
        foreach (Giocatore giocatore in Enum.GetValues<Giocatore>())
        {
            foreach (KingChessPiece pezzo in Position.PrendiPezziViviGiocatore(giocatore)) table.Place(pezzo.Casella, giocatore.ToPlayer(), pezzo.TipoPezzo);
            ShowPieces(giocatore, lampeggia: false);
        }
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        IniziaTurno(CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer());
    }

    private IEnumerable<KingChessMove> Moves(Cell cell) => Position.PieceOn(cell) is { } pezzo ? Position.TrovaCaselleDovePossoMuovermi(pezzo) : [];

    private void IniziaTurno(Giocatore giocatore)
    {
        table.Turns.Give(giocatore.ToPlayer());
        table.Face(giocatore.ToPlayer());
        if (table.Turns.IsBots) MossaCPU();
        else table.Open(Position.PrendiPezziViviGiocatore(giocatore).Select(pezzo => pezzo.Casella));
    }

    private void MossaCPU()
    {
        float force = difficoltaCalcolata;
        table.Turns.Think((random, _) => new KingChessBot(force, random, hunt).ChooseMove(Position, Giocatore.BLU), move =>
        {
            if (move is null) IniziaTurno(Giocatore.ROSSO);
            else MuoviPezzo(move);
        });
    }

    private void MuoviPezzo(KingChessMove move)
    {
        table.Calm();
        (Cell from, Giocatore mover) = (move.Piece.Casella, turno);
        Piece? prey = move.Captured is { } captured ? table.Remove(captured.Casella) : null;
        Cell? rook = move.CastlingRook?.Casella;
        bool isPromoted = Position.Muovi(move);
        int moving = rook is null ? 1 : 2;
        table.Move(from, move.Destination, move.Piece.TipoPezzo == TipoPezzo.Cavallo, Arrive);
        if (rook is { } angolo)
        {
            ChessSounds.Castling.Play();
            table.Move(angolo, move.RookDestination, true, Arrive);
        }

        void Arrive()
        {
            ChessSounds.Velvet.Play(mover == Giocatore.ROSSO ? 1 : 1.12f, .05f, .7f);
            if (--moving > 0) return;
            if (prey is not null) Capture(move, prey, mover);
            if (isPromoted) table.Promote(move.Destination, mover.ToPlayer());
            if (Position.IsReVivo(mover.Inverso())) ControlliDopoLaMossa(mover);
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

    private void ControlliDopoLaMossa(Giocatore mover)
    {
        Giocatore next = mover.Inverso();
        Cell re = Position.PrendiCasellaRe(next)!.Value;
        if (Position.IsCasellaSottoAttacco(re, mover)) table.Alarm(next.ToPlayer(), re);
        table.Turns.After(turnTime, () => IniziaTurno(next));
    }

    private void ShowPieces(Giocatore giocatore, bool lampeggia = true) =>
        controller.Punto(giocatore, Position.PrendiPezziViviGiocatore(giocatore).Count, lampeggia);
}
