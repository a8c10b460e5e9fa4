/*
 * Plays draughts by keeping the pieces on the screen in step with Position, which holds the rules.
 * BeginTurn opens the eligible cells or lets the bot think; a tap selects a piece or, on one of
 * its goals, calls Move, and the bot's choice ends in Move too. Move changes Position at once and
 * starts the animation. Its Arrive then clears away a captured piece and either goes on with the
 * chain through GoOn or ends the turn, which leads back to BeginTurn or finishes the match.
 */
using Doravix.Games.Board;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Model;

namespace Harrowmint.Doravix.Dama;

/// <summary>A match of draughts on the screen: the rules' position, and a piece for each of its men.</summary>
public sealed class ControllerDama : LevelController
{
    private const int Channel = 3;
    /// <summary>
    /// Keyed by the cell on which each piece stands. A captured piece stays in here until the
    /// jumper lands, although Position has already dropped it.
    /// </summary>
    private readonly Dictionary<Cell, Piece> pieces = [];
    private readonly HashSet<DraughtsBoard> seen = [];
    private Cell? chosen;
    /// <summary>
    /// Captures in the running chain; the count sets the tone in Take and returns to 0 in EndTurn.
    /// </summary>
    private int chainCaptures;

    /// <summary>Seconds until the next side may play, and until the bot jumps on.</summary>
    public float turnTime { get; init; } = .6f;
    public float botChainTime { get; init; } = .6f;

    public required Turns turns { get; init; }
    public required Places<Cell> squares { get; init; }
    public required Lights lights { get; init; }

    /// <summary>Where each side lays what it has taken.</summary>
    public required IReadOnlyDictionary<Player, Tray> trays { get; init; }

    public DraughtsPosition Position { get; private set; } = new(Player.RED);
    public Cell? ChosenCell => chosen;

    /// <summary>Every board of this match so far.</summary>
    public IReadOnlySet<DraughtsBoard> Seen => seen;

    protected override void Started()
    {
        base.Started();
        squares.Pressed += Tap;
        foreach (Player player in trays.Keys) ShowPieces(player);
        foreach (Cell cell in Cell.All)
        {
            if (Position[cell] is not { } piece) continue;
            pieces[cell] = Piece.Add(squares.GameObject, DraughtsArt.Piece(piece), DraughtsTemplate.PieceSize, squares[cell]);
            // Staggers the pieces outwards from each side's own corner: red with X + Y = 2 and
            // blue with X + Y = 12 both get .3 + .04 * 2 = .38.
            pieces[cell].Arrive(.3f + .04f * (piece.Player == Player.RED ? cell.X + cell.Y : 14 - cell.X - cell.Y));
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        // The pieces laid out in Started stay, so the new position must have the same layout
        // whichever side begins.
        Position = new(isVsComputer ? Player.RED : gameView!.GetNextStartingPlayer());
        BeginTurn();
    }

    private void BeginTurn()
    {
        turns.Give(Position.Turno);
        List<Cell> eligible = Position.GetEligiblePieces();
        foreach (Cell cell in eligible)
            if (Jumps(cell)) lights.Show(Light.Must, squares[cell]);
        if (turns.IsBots) Think();
        else Open(eligible);
    }

    private void Open(IEnumerable<Cell> choices)
    {
        squares.Offer(choices);
        turns.Open();
    }

    private void Tap(Cell cell)
    {
        if (!turns.IsOpen) return;
        // During a chain only a goal of the chosen piece has an effect; any other tap falls
        // through both tests.
        if (chosen is { } from && Position.PrendiCaselleInCuiPuoMuoversi(from).Contains(cell)) Move(from, cell);
        else if (Position.Board.Chaining == 0 && chosen != cell) Select(cell);
    }

    /// <summary>Takes up a piece that may move; any other cell puts down what was chosen.</summary>
    private void Select(Cell cell)
    {
        if (chosen is { } before) pieces[before].PutDown();
        lights.Hide(Light.Goal, Light.Prize);
        List<Cell> eligible = Position.GetEligiblePieces();
        chosen = eligible.Contains(cell) ? cell : null;
        // The eligible cells stay on offer so that another piece can be taken up instead.
        // ShowTargets also lights the goals, so it may run only with a piece chosen.
        squares.Offer(chosen is null ? eligible : [.. eligible, .. ShowTargets(cell)]);
        if (chosen is null)
        {
            if (Position[cell]?.Player == Position.Turno) Refuse(cell, eligible);
            return;
        }
        Sounds.Tap.Play();
        pieces[cell].Lift();
    }

    /// <summary>Those that have to jump instead come forward.</summary>
    private void Refuse(Cell cell, List<Cell> eligible)
    {
        pieces[cell].Refuse();
        foreach (Cell other in eligible)
            if (Jumps(other)) pieces[other].Swell(1.2f);
    }

    private List<Cell> ShowTargets(Cell from)
    {
        List<Cell> goals = Position.PrendiCaselleInCuiPuoMuoversi(from);
        foreach (Cell to in goals) lights.Show(Jumps(from) ? Light.Prize : Light.Goal, squares[to]);
        return goals;
    }

    private void Move(Cell from, Cell to)
    {
        turns.Close();
        lights.Hide(Light.Goal, Light.Prize, Light.Must);
        // Asked before MuoviPezzo changes the board: within a chain the trail of the earlier jumps
        // stays lit.
        if (Position.Board.Chaining == 0) lights.Hide(Light.Last);
        lights.Show(Light.Last, squares[from]);

        // Kept now, because MuoviPezzo may pass the turn and Arrive still needs the side that
        // moved.
        Player mover = Position.Turno;
        DraughtsStep step = Position.MuoviPezzo(from, to);
        seen.Add(Position.Board);
        pieces.Remove(from, out Piece? piece);
        pieces[to] = piece!;
        chosen = step.ChainContinues ? to : null;
        chainCaptures = step.Captured is null ? 0 : chainCaptures + 1;
        if (step.Captured is { } captured) piece!.Hop(squares[to], Arrive);
        else piece!.Slide(squares[to], Arrive);

        void Arrive()
        {
            lights.Show(Light.Last, squares[to]);
            if (step.Captured is { } taken) Take(taken, mover);
            else Sounds.WoodPlace.Play(mover == Player.RED ? 1 : 1.15f, volume: .6f, channel: Channel);
            if (step.IsCrowned) Crown(piece, mover);
            else if (step.Captured is not null) piece.Squash();
            if (step.ChainContinues) GoOn(to);
            else EndTurn(mover, piece);
        }
    }

    /// <summary>Each one of a chain sounds a tone higher.</summary>
    private void Take(Cell cell, Player mover)
    {
        pieces.Remove(cell, out Piece? taken);
        Moment.Point(squares.InWorld(cell), mover.ToGiocatore(), Sounds.WoodPlace);
        // The first capture of a chain gives step 0, the third gives step 2.
        Sounds.Point.PlayStep(chainCaptures - 1);
        trays[mover].Take(taken!, () => Sounds.WoodPlace.Play(1.35f, .05f, .5f));
        ShowPieces(mover.Invert());
    }

    private static void Crown(Piece piece, Player player)
    {
        Moment.Round(piece.Transform.Position2, player.ToGiocatore(), Sounds.Crown);
        piece.Picture = DraughtsArt.Piece(new(player, IsKing: true));
        piece.Swell();
    }

    private void GoOn(Cell cell)
    {
        // Move has already set the chosen piece to this one, so a person only has to tap a goal.
        if (turns.IsBots) Think(botChainTime);
        else Open(ShowTargets(cell));
    }

    private void EndTurn(Player mover, Piece piece)
    {
        chainCaptures = 0;
        piece.PutDown();
        if (Position.Winner is not { } winner) turns.After(turnTime, BeginTurn);
        else
        {
            // The winner's pieces cheer one after another: the first gets .2, the fourth .2 + .05
            // * 3 = .35.
            foreach ((int i, Cell cell) in Position.PrendiPezziGiocatore(winner).Index()) pieces[cell].Cheer(.2f + .05f * i);
            GameFinished(winner, 1.6f);
        }
    }

    private void Think(float? pause = null)
    {
        CalculateDifficulty(DifficultyCalculationType.Variable);
        (DraughtsPosition position, float strength) = (Position, difficultyCalculated);
        turns.Think((random, _) => new DraughtsBot(strength, random, seen).ChooseMove(position), move =>
        {
            pieces[move.From].Lift();
            turns.After(.15f, () => Move(move.From, move.To));
        }, pause);
    }

    /// <summary>
    /// Needs a cell with at least one target, or the index throws. Looking at the first is enough,
    /// because the moves of a board are either all captures or all simple ones.
    /// </summary>
    private bool Jumps(Cell from) => new DraughtsMove(from, Position.PrendiCaselleInCuiPuoMuoversi(from)[0]).Over is not null;
    private void ShowPieces(Player player) => gameView!.UpdateScore(player, Position.PrendiPezziGiocatore(player).Count);
}
