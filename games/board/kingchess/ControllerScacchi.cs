using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>The chess that is won by taking the king. Nobody is kept from walking into danger.</summary>
public sealed class ControllerScacchi : ControllerLivello
{
    private readonly KingHunt caccia = new();

    public required ChessTable tavolo { get; init; }
    public required Shout grido { get; init; }

    /// <summary>Seconds between the last arrival and the next turn, and until the victory screen.</summary>
    public float tempoTurno { get; init; } = .25f;
    public float tempoVittoria { get; init; } = 1.6f;

    public KingChessPosition Position { get; private set; } = new();
    public Giocatore turno => tavolo.Turns.Current.ToGiocatore();

    protected override void Started()
    {
        base.Started();
        tavolo.FindGoals = cell => Mosse(cell).Select(mossa => new ChessGoal(mossa.Destinazione, mossa.Catturato is not null));
        tavolo.Chosen += (from, to) => MuoviPezzo(Mosse(from).First(mossa => mossa.Destinazione == to));
        foreach (Giocatore giocatore in Enum.GetValues<Giocatore>())
        {
            foreach (KingChessPiece pezzo in Position.PrendiPezziViviGiocatore(giocatore)) tavolo.Place(pezzo.Casella, giocatore.ToPlayer(), pezzo.TipoPezzo);
            MostraPezzi(giocatore, lampeggia: false);
        }
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        IniziaTurno(CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer());
    }

    private IEnumerable<KingChessMove> Mosse(Cell cell) => Position.PezzoSopra(cell) is { } pezzo ? Position.TrovaCaselleDovePossoMuovermi(pezzo) : [];

    private void IniziaTurno(Giocatore giocatore)
    {
        tavolo.Turns.Give(giocatore.ToPlayer());
        tavolo.Face(giocatore.ToPlayer());
        if (tavolo.Turns.IsBots) MossaCPU();
        else tavolo.Open(Position.PrendiPezziViviGiocatore(giocatore).Select(pezzo => pezzo.Casella));
    }

    private void MossaCPU()
    {
        float forza = difficoltaCalcolata;
        tavolo.Turns.Think((random, _) => new KingChessBot(forza, random, caccia).ScegliMossa(Position, Giocatore.BLU), mossa =>
        {
            if (mossa is null) IniziaTurno(Giocatore.ROSSO);
            else MuoviPezzo(mossa);
        });
    }

    private void MuoviPezzo(KingChessMove mossa)
    {
        tavolo.Calm();
        (Cell from, Giocatore mover) = (mossa.Pezzo.Casella, turno);
        Piece? preda = mossa.Catturato is { } catturato ? tavolo.Remove(catturato.Casella) : null;
        Cell? torre = mossa.TorreArrocco?.Casella;
        bool isPromossa = Position.Muovi(mossa);
        int inMoto = torre is null ? 1 : 2;
        tavolo.Move(from, mossa.Destinazione, mossa.Pezzo.TipoPezzo == TipoPezzo.Cavallo, Arriva);
        if (torre is { } angolo)
        {
            ChessSounds.Castling.Play();
            tavolo.Move(angolo, mossa.DestinazioneTorre, true, Arriva);
        }

        void Arriva()
        {
            ChessSounds.Velvet.Play(mover == Giocatore.ROSSO ? 1 : 1.12f, .05f, .7f);
            if (--inMoto > 0) return;
            if (preda is not null) Cattura(mossa, preda, mover);
            if (isPromossa) tavolo.Promote(mossa.Destinazione, mover.ToPlayer());
            if (Position.IsReVivo(mover.Inverso())) ControlliDopoLaMossa(mover);
            else Vittoria(mover, tempoVittoria);
        }
    }

    private void Cattura(KingChessMove mossa, Piece preda, Giocatore mover)
    {
        if (mossa.Catturato!.TipoPezzo == TipoPezzo.Re)
        {
            tavolo.StealCrown(preda, mover.Inverso().ToPlayer(), mossa.Destinazione);
            grido.Say(KingChessGame.Gioco.Testo("caught"));
        }
        tavolo.Capture(preda, mover.ToPlayer());
        MostraPezzi(mover.Inverso());
    }

    private void ControlliDopoLaMossa(Giocatore mover)
    {
        Giocatore prossimo = mover.Inverso();
        Cell re = Position.PrendiCasellaRe(prossimo)!.Value;
        if (Position.IsCasellaSottoAttacco(re, mover)) tavolo.Alarm(prossimo.ToPlayer(), re);
        tavolo.Turns.After(tempoTurno, () => IniziaTurno(prossimo));
    }

    private void MostraPezzi(Giocatore giocatore, bool lampeggia = true) =>
        controller.Punto(giocatore, Position.PrendiPezziViviGiocatore(giocatore).Count, lampeggia);
}
