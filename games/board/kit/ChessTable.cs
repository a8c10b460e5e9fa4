using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;
using Harrowmint.Shared;

namespace Doravix.Games.Board;

/// <summary>
/// The board of both chess games as people see and touch it. It knows where pieces stand and lets the side to move choose one and its goal;
/// the rules belong to the game.
/// </summary>
public sealed class ChessTable : Component
{
    private const float PieceSize = CellBoard.CellSide * 1.08f;
    private const float TremoloVolume = .8f, BackSeconds = .15f;
    private static readonly Picture crownPicture = Picture.Figure("chess/crown", k => k.Crown());
    private readonly Dictionary<Cell, Piece> pieces = [];
    private readonly Dictionary<Player, KingFace> kings = [];
    private readonly List<ChessGoal> goals = [];
    private List<Cell> movable = [];
    private AudioSource tremolo = null!;
    private bool isAlarmed, isCarried;
    private float angle;
    private Vector2 carriedTo;

    public required Turns Turns { get; init; }
    public required Places<Cell> Cells { get; init; }
    public required Lights Lights { get; init; }

    /// <summary>Where each side lays what it has taken.</summary>
    public required IReadOnlyDictionary<Player, Tray> Taken { get; init; }

    public bool HasFatKings { get; init; }

    /// <summary>Where the piece on a cell could go.</summary>
    public Func<Cell, IEnumerable<ChessGoal>> FindGoals { get; set; } = _ => [];

    /// <summary>Somebody put a piece where it may go.</summary>
    public event Action<Cell, Cell>? Chosen;

    public Cell? Selected { get; private set; }
    public Piece this[Cell cell] => pieces[cell];

    /// <param name="board">See <see cref="CellBoard.Add"/>.</param>
    public static ChessTable Add(GameObject game, Picture board, Turns turns, bool hasFatKings = false)
    {
        (Places<Cell> cells, Lights lights) = CellBoard.Add(game, board);
        cells.GameObject.Add(new BoardDrag());
        return cells.GameObject.Add(new ChessTable
        {
            Turns = turns,
            Cells = cells,
            Lights = lights,
            HasFatKings = hasFatKings,
            Taken = CellBoard.MakeTrays(),
        });
    }

    /// <summary>Sets up a piece that pops up a little later than those before it.</summary>
    public void Place(Cell cell, Player player, TipoPezzo kind)
    {
        Picture picture = kind == TipoPezzo.Re ? ChessSet.King(player, Mood.Happy, null, HasFatKings) : ChessSet.Piece(player, kind);
        Piece piece = pieces[cell] = Piece.Add(Cells.GameObject, picture, PieceSize, Cells[cell]);
        if (kind == TipoPezzo.Re) kings[player] = KingFace.Add(piece, player, HasFatKings);
        piece.Layer = LayerOf(cell);
        piece.Arrive(.3f + .04f * (player == Player.RED ? cell.X + cell.Y : 14 - cell.X - cell.Y));
    }

    /// <summary>Lets the person choose whose turn it is.</summary>
    /// <param name="mine">The cells of that side's pieces.</param>
    public void Open(IEnumerable<Cell> mine)
    {
        movable = [.. mine];
        Cells.Offer(movable.Where(cell => FindGoals(cell).Any(goal => goal.IsAllowed)));
        Turns.Open();
    }

    /// <summary>Turns all pieces towards the reader whose turn it is.</summary>
    public void Face(Player player)
    {
        float wanted = player.ToGiocatore().ToReadingAngle();
        if (wanted == angle) return;
        angle = wanted;
        foreach (Piece piece in pieces.Values) piece.Turn(angle);
    }

    /// <summary>Takes a piece off its cell; it stays in sight until it is <see cref="Capture">captured</see>.</summary>
    public Piece Remove(Cell cell)
    {
        pieces.Remove(cell, out Piece? piece);
        return piece!;
    }

    /// <summary>Moves a piece to an empty cell.</summary>
    public void Move(Cell from, Cell to, bool jumps, Action arrived)
    {
        Piece piece = pieces[to] = Remove(from);
        piece.PutDown();
        piece.Layer = LayerOf(to);
        Lights.Show(Light.Last, Cells[from]);
        if (jumps) piece.Hop(Cells[to], Arrive);
        else piece.Slide(Cells[to], Arrive);

        void Arrive()
        {
            Lights.Show(Light.Last, Cells[to]);
            foreach (KingFace king in kings.Values) king.LookAt(Cells[to], angle);
            piece.Squash();
            arrived();
        }
    }

    /// <summary>A piece that was removed flies to the side of the one who took it.</summary>
    public void Capture(Piece piece, Player taker)
    {
        Moment.Point(piece.Transform.Position2, taker.ToGiocatore(), Sounds.Chop);
        Taken[taker].Take(piece, () => Sounds.StonePlace.Play(1.2f, .05f, .4f));
    }

    /// <summary>The crown flies off a king's head, spins, and lands on whoever took him.</summary>
    public void StealCrown(Piece king, Player loser, Cell captor)
    {
        const float Seconds = .8f, Height = 3;
        Log.Debug($"The crown of {loser} is gone");
        kings[loser].IsCrowned = false;
        kings[loser].Mood = Mood.Dizzy;
        Piece crown = Piece.Add(Cells.GameObject, crownPicture, PieceSize * .62f, king.Transform.LocalPosition);
        crown.Layer = Cell.BoardSize;
        crown.Turn(720, Seconds);
        crown.Hop(Cells[captor] + new Vector3(0, PieceSize * .56f, 0), () =>
        {
            crown.Squash();
            pieces[captor].Squash();
            Sounds.Crown.Play();
        }, Seconds, Height);
    }

    public void Promote(Cell cell, Player player)
    {
        pieces[cell].Picture = ChessSet.Piece(player, TipoPezzo.Regina);
        pieces[cell].Swell();
        Moment.Round(Cells.InWorld(cell), player.ToGiocatore(), Sounds.Crown);
    }

    /// <summary>A king is attacked: he hops and sweats until it is over.</summary>
    public void Alarm(Player player, Cell cell)
    {
        Log.Debug($"{player} is in check");
        isAlarmed = true;
        if (!tremolo.IsPlaying) tremolo.Play();
        kings[player].Mood = Mood.Shocked;
        Lights.Show(Light.Danger, Cells[cell]);
        pieces[cell].Cheer();
    }

    /// <summary>A new move begins: what the last one left behind is over.</summary>
    public void Calm()
    {
        isAlarmed = false;
        Lights.Hide(Light.Danger, Light.Last);
        foreach (KingFace king in kings.Values) king.Mood = Mood.Happy;
    }

    /// <summary>A king gives up: he tips over, rolls and lies still.</summary>
    public void Topple(Player player, Cell cell)
    {
        isAlarmed = false;
        kings[player].Mood = Mood.Sad;
        Piece king = pieces[cell];
        king.Turn(angle + 97, .45f);
        king.Slide(Cells[cell] + new Vector3(-.12f, -.08f, 0), () =>
        {
            king.Turn(angle + 84, .25f);
            Sounds.WoodPlace.Play(.8f);
        }, .55f);
    }

    protected override void Created()
    {
        tremolo = GameObject.Add(new AudioSource { Sound = ChessSounds.Tremolo, Loop = true, Volume = 0 });
        Cells.Pressed += Touch;
        BoardDrag drag = GameObject.Need<BoardDrag>();
        drag.Began += Grab;
        drag.Moved += place =>
        {
            if (isCarried) pieces[Selected!.Value].Carry(new(place, 0));
            carriedTo = place;
        };
        drag.Ended += isLifted =>
        {
            if (isCarried) Drop(isLifted);
        };
    }

    /// <summary>The strings swell and fade within a second.</summary>
    protected override void Frame()
    {
        if (!tremolo.IsPlaying) return;
        tremolo.Volume = Math.Clamp(tremolo.Volume + (isAlarmed ? 1 : -1) * TremoloVolume * World.Clock.DeltaTime, 0, TremoloVolume);
        if (tremolo.Volume == 0 && !isAlarmed) tremolo.Stop();
    }

    /// <summary>What stands further below hides the feet of what stands above.</summary>
    private static int LayerOf(Cell cell) => Cell.BoardSize - 1 - cell.Y;

    private void Touch(Cell cell)
    {
        if (!Turns.IsOpen) return;
        int goal = goals.FindIndex(one => one.To == cell);
        if (Selected is { } from && goal >= 0)
        {
            if (goals[goal].IsAllowed) Choose(from, cell);
            else pieces[from].Refuse();
        }
        else if (Selected != cell && (movable.Contains(cell) || !pieces.ContainsKey(cell))) Select(cell);
    }

    /// <summary>Whoever has waited for the turn with a finger on a piece need not press again.</summary>
    private bool Grab(Vector2 place)
    {
        if (!Turns.IsOpen || !Cells.TryFind(place, out Cell cell)) return false;
        if (Selected is null && movable.Contains(cell) && FindGoals(cell).Any()) Select(cell);
        return isCarried = cell == Selected;
    }

    /// <summary>A dragged piece goes on to the cell under it, or back to its own, where it stays chosen.</summary>
    private void Drop(bool isLifted)
    {
        isCarried = false;
        Cell from = Selected!.Value;
        if (isLifted && Turns.IsOpen && Cells.TryFind(carriedTo, out Cell to) && goals.Exists(goal => goal.To == to && goal.IsAllowed)) Choose(from, to);
        else pieces[from].Slide(Cells[from], seconds: BackSeconds);
    }

    private void Choose(Cell from, Cell to)
    {
        Turns.Close();
        Deselect();
        Chosen?.Invoke(from, to);
    }

    /// <summary>Takes up a piece; an empty cell only puts down what was chosen.</summary>
    private void Select(Cell cell)
    {
        Deselect();
        if (!movable.Contains(cell)) return;
        goals.AddRange(FindGoals(cell));
        if (goals.Count == 0)
        {
            pieces[cell].Refuse();
            return;
        }
        Sounds.Tap.Play();
        Selected = cell;
        pieces[cell].Lift();
        foreach (ChessGoal goal in goals) Lights.Show(!goal.IsAllowed ? Light.Barred : goal.Takes ? Light.Prize : Light.Goal, Cells[goal.To]);
        Cells.Offer(movable.Concat(goals.Where(goal => goal.IsAllowed).Select(goal => goal.To)));
    }

    private void Deselect()
    {
        if (Selected is { } before) pieces[before].PutDown();
        Selected = null;
        goals.Clear();
        Lights.Hide(Light.Goal, Light.Prize, Light.Barred);
    }
}
