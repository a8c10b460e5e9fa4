using Doravix.Engine;
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Dama;

/// <summary>A match of draughts on the screen: the rules' position, and a piece for each of its men.</summary>
public sealed class ControllerDama : LevelController
{
    private const int Channel = 3;
    private readonly Dictionary<Cell, Piece> pezzi = [];
    private readonly HashSet<DraughtsBoard> visti = [];
    private Cell? scelto;
    private int presiInCatena;

    /// <summary>Seconds until the next side may play, and until the bot jumps on.</summary>
    public float tempoTurno { get; init; } = .6f;
    public float tempoCatenaBot { get; init; } = .6f;

    public required Turns turni { get; init; }
    public required Places<Cell> caselle { get; init; }
    public required Lights luci { get; init; }

    /// <summary>Where each side lays what it has taken.</summary>
    public required IReadOnlyDictionary<Player, Tray> prese { get; init; }

    public DraughtsPosition Position { get; private set; } = new(Player.RED);
    public Cell? Scelto => scelto;

    /// <summary>Every board of this match so far.</summary>
    public IReadOnlySet<DraughtsBoard> Visti => visti;

    protected override void Started()
    {
        base.Started();
        caselle.Pressed += Tocca;
        foreach (Player player in prese.Keys) MostraPezzi(player);
        foreach (Cell cell in Cell.All)
        {
            if (Position[cell] is not { } piece) continue;
            pezzi[cell] = Piece.Add(caselle.GameObject, DraughtsArt.Piece(piece), DraughtsTemplate.PieceSize, caselle[cell]);
            pezzi[cell].Arrive(.3f + .04f * (piece.Player == Player.RED ? cell.X + cell.Y : 14 - cell.X - cell.Y));
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        Position = new(isVsComputer ? Player.RED : gameView!.GetNextStartingPlayer());
        IniziaTurno();
    }

    private void IniziaTurno()
    {
        turni.Give(Position.Turno);
        List<Cell> eligible = Position.PrendiPezziEligible();
        foreach (Cell cell in eligible)
            if (Salta(cell)) luci.Show(Light.Must, caselle[cell]);
        if (turni.IsBots) Pensa();
        else Apri(eligible);
    }

    private void Apri(IEnumerable<Cell> choices)
    {
        caselle.Offer(choices);
        turni.Open();
    }

    private void Tocca(Cell cell)
    {
        if (!turni.IsOpen) return;
        if (scelto is { } from && Position.PrendiCaselleInCuiPuoMuoversi(from).Contains(cell)) Muovi(from, cell);
        else if (Position.Board.Chaining == 0 && scelto != cell) Seleziona(cell);
    }

    /// <summary>Takes up a piece that may move; any other cell puts down what was chosen.</summary>
    private void Seleziona(Cell cell)
    {
        if (scelto is { } before) pezzi[before].PutDown();
        luci.Hide(Light.Goal, Light.Prize);
        List<Cell> eligible = Position.PrendiPezziEligible();
        scelto = eligible.Contains(cell) ? cell : null;
        caselle.Offer(scelto is null ? eligible : [.. eligible, .. MostraMete(cell)]);
        if (scelto is null)
        {
            if (Position[cell]?.Player == Position.Turno) Rifiuta(cell, eligible);
            return;
        }
        Sounds.Tap.Play();
        pezzi[cell].Lift();
    }

    /// <summary>Those that have to jump instead come forward.</summary>
    private void Rifiuta(Cell cell, List<Cell> eligible)
    {
        pezzi[cell].Refuse();
        foreach (Cell other in eligible)
            if (Salta(other)) pezzi[other].Swell(1.2f);
    }

    private List<Cell> MostraMete(Cell from)
    {
        List<Cell> goals = Position.PrendiCaselleInCuiPuoMuoversi(from);
        foreach (Cell to in goals) luci.Show(Salta(from) ? Light.Prize : Light.Goal, caselle[to]);
        return goals;
    }

    private void Muovi(Cell from, Cell to)
    {
        turni.Close();
        luci.Hide(Light.Goal, Light.Prize, Light.Must);
        if (Position.Board.Chaining == 0) luci.Hide(Light.Last);
        luci.Show(Light.Last, caselle[from]);

        Player mover = Position.Turno;
        DraughtsStep step = Position.MuoviPezzo(from, to);
        visti.Add(Position.Board);
        pezzi.Remove(from, out Piece? pezzo);
        pezzi[to] = pezzo!;
        scelto = step.ChainContinues ? to : null;
        presiInCatena = step.Captured is null ? 0 : presiInCatena + 1;
        if (step.Captured is { } captured) pezzo!.Hop(caselle[to], Arriva);
        else pezzo!.Slide(caselle[to], Arriva);

        void Arriva()
        {
            luci.Show(Light.Last, caselle[to]);
            if (step.Captured is { } taken) Prendi(taken, mover);
            else Sounds.WoodPlace.Play(mover == Player.RED ? 1 : 1.15f, 0, .6f, Channel);
            if (step.IsCrowned) Promuovi(pezzo, mover);
            else if (step.Captured is not null) pezzo.Squash();
            if (step.ChainContinues) Continua(to);
            else FineTurno(mover, pezzo);
        }
    }

    /// <summary>Each one of a chain sounds a tone higher.</summary>
    private void Prendi(Cell cell, Player mover)
    {
        pezzi.Remove(cell, out Piece? taken);
        Moment.Point(caselle.InWorld(cell), mover.ToGiocatore(), Sounds.WoodPlace);
        Sounds.Point.PlayStep(presiInCatena - 1);
        prese[mover].Take(taken!, () => Sounds.WoodPlace.Play(1.35f, .05f, .5f));
        MostraPezzi(mover.Invert());
    }

    private static void Promuovi(Piece pezzo, Player player)
    {
        Moment.Round(pezzo.Transform.Position2, player.ToGiocatore(), Sounds.Crown);
        pezzo.Picture = DraughtsArt.Piece(new(player, IsKing: true));
        pezzo.Swell();
    }

    private void Continua(Cell cell)
    {
        if (turni.IsBots) Pensa(tempoCatenaBot);
        else Apri(MostraMete(cell));
    }

    private void FineTurno(Player mover, Piece pezzo)
    {
        presiInCatena = 0;
        pezzo.PutDown();
        if (Position.Winner is not { } winner) turni.After(tempoTurno, IniziaTurno);
        else
        {
            foreach ((int i, Cell cell) in Position.PrendiPezziGiocatore(winner).Index()) pezzi[cell].Cheer(.2f + .05f * i);
            GameFinished(winner, 1.6f);
        }
    }

    private void Pensa(float? pause = null)
    {
        CalculateDifficulty(DifficultyCalculationType.Variable);
        (DraughtsPosition position, float strength) = (Position, difficultyCalculated);
        turni.Think((random, _) => new DraughtsBot(strength, random, visti).ScegliMossa(position), move =>
        {
            pezzi[move.From].Lift();
            turni.After(.15f, () => Muovi(move.From, move.To));
        }, pause);
    }

    private bool Salta(Cell from) => new DraughtsMove(from, Position.PrendiCaselleInCuiPuoMuoversi(from)[0]).Over is not null;
    private void MostraPezzi(Player player) => gameView!.UpdateScore(player, Position.PrendiPezziGiocatore(player).Count);
}
