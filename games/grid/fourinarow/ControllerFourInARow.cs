/*
 * Runs a match from the first turn to the result. BeginTurn shows the side's waiting coin and
 * either opens the columns to a finger or lets the search choose; both ways end in Release, which
 * enters the coin on the board and starts a falling pin. The pin's landing callback then decides
 * between EndGame and the next BeginTurn, so the turn stays closed while a coin is in the air. The
 * board holds the rules, while pins maps its cells to the coins on screen, and the two must agree
 * when EndGame looks up the winning cells.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>A match of four in a row: aiming, falling coins, and the line over the winner's.</summary>
public sealed class ControllerFourInARow : LevelController
{
    /// <summary>
    /// InFront is above the frame's front (30) and the line (40), so winning coins, which fall at
    /// order 10 behind the frame, come out before both.
    /// </summary>
    private const int Channel = 3, InFront = 50;
    private const float Thickness = .34f;
    private const float HighlightTime = .2f, Highlight = .4f, AimSeconds = .22f, WakeSeconds = .16f;
    private readonly FourInARowBoard board = new(FourInARowTemplate.Columns, FourInARowTemplate.Rows);
    /// <summary>
    /// Filled by Release as soon as a coin starts to fall, under the cell the board gave it, not
    /// the place it has reached on screen.
    /// </summary>
    private readonly Dictionary<(int Column, int Row), FourInARowPin> pins = [];
    private readonly Dictionary<Player, GameObject> floating = [];
    private FourInARowPin? last;
    /// <summary>
    /// Index of the lit column, or -1 for none.
    /// </summary>
    private int highlighted = -1;

    /// <summary>Seconds after a coin has landed until the turn passes.</summary>
    public float waitAfterPinHitsTheBottom { get; init; } = .35f;
    public required Turns turns { get; init; }
    public required Places<int> columnPlaces { get; init; }
    public required GameObject boardObject { get; init; }
    public required IReadOnlyList<SpriteRenderer> raggi { get; init; }
    public required SpriteRenderer linea { get; init; }

    /// <summary>Where the next coin waits, seen from the board.</summary>
    public required Vector3 hoverPlace { get; init; }

    public FourInARowBoard Board => board;

    /// <summary>
    /// Running out of time loses the match: the win goes to the side that was not to move.
    /// </summary>
    public override void TurnTimerCompleted()
    {
        ResetFloatingPiece();
        GameFinished(turns.Current.Invert(), 1);
    }

    protected override void Started()
    {
        base.Started();
        Camera.Main(World)!.Transform.LocalAngle = gameRotation;
        foreach (Player player in new[] { Player.RED, Player.BLUE })
        {
            floating[player] = boardObject.Child("Next coin", active: false);
            Figure.Add(floating[player], mood => FourInARowArt.Coin(player, mood), FourInARowTemplate.CoinSize, order: 35);
        }
        columnPlaces.Pointed += PointAt;
        columnPlaces.Strayed += ResetFloatingPiece;
        columnPlaces.Released += PinRelease;
        turns.TimeRanOut += TurnTimerCompleted;
    }

    /// <summary>
    /// Against the computer Red begins, because Think moves Blue's waiting coin and the bot must
    /// therefore be Blue.
    /// </summary>
    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(isVsComputer ? Player.RED : gameView!.GetNextStartingPlayer());
    }

    private void BeginTurn(Player player)
    {
        turns.Give(player);
        foreach ((Player side, GameObject coin) in floating) coin.SetActive(side == player);
        // The coin was hidden over the column of its last drop, so it goes back to the hover place
        // before it is seen again.
        ResetFloatingPiece();
        if (turns.IsBots) Think();
        else
        {
            // Full columns are not offered; PinRelease still checks again before a coin is
            // dropped.
            columnPlaces.Offer(columnPlaces.All.Where(board.ColumnFree));
            turns.Open();
        }
    }

    /// <summary>The next coin hovers over the column under the finger.</summary>
    private void PointAt(int column)
    {
        if (!turns.IsOpen) return;
        floating[turns.Current].Transform.LocalPosition = hoverPlace with { X = columnPlaces[column].X };
        // The coin has already been moved at this point; only the light and the tick are limited
        // to a change of column.
        if (highlighted == column) return;
        LightUp(column);
        Sounds.Tick.Play(volume: .8f, channel: Channel);
    }

    private void ResetFloatingPiece()
    {
        LightUp(-1);
        foreach (GameObject coin in floating.Values) coin.Transform.LocalPosition = hoverPlace;
    }

    /// <summary>
    /// A release over a full column costs nothing: the coin goes back and the turn stays open.
    /// </summary>
    private void PinRelease(int column)
    {
        if (turns.IsOpen && board.ColumnFree(column)) Release(column);
        else if (turns.IsOpen) ResetFloatingPiece();
    }

    /// <summary>
    /// The turn is closed first so that no second release can drop another coin. The board is
    /// changed before the pin exists, because the pin needs its final cell from it. The column must
    /// have room, since the result of DropCoin is not looked at.
    /// </summary>
    private void Release(int column)
    {
        Player player = turns.Current;
        turns.Close();
        LightUp(-1);
        floating[player].SetActive(false);
        board.DropCoin((int)player, column);
        // The first filled cell from the top is the coin just dropped: row 5 in an empty column of
        // six, row 4 on top of that one.
        int row = Enumerable.Range(0, board.Rows).First(r => board[column, r] is not null);
        // The callback looks itself up in pins, so it must not run before this assignment is done;
        // the pin calls it at its first contact.
        pins[(column, row)] = FourInARowPin.Crea(boardObject, player, hoverPlace, FourInARowTemplate.Middle(column, row), () =>
        {
            Sounds.WoodPlace.Play(player == Player.RED ? 1 : 1.2f, volume: .5f, channel: Channel);
            // Only the last one is awake.
            if (last is not null) last.Face.Mood = Mood.Sleepy;
            last = pins[(column, row)];
            // The winner is tested before a draw can be declared, so a last coin that fills the
            // board and completes a line still wins.
            if (board.Winner is not null || board.IsFull) EndGame();
            else turns.After(waitAfterPinHitsTheBottom, () => BeginTurn(player.Invert()));
        });
    }

    /// <summary>
    /// The search gets a copy and leaves the live board alone. It is only started while a column is
    /// free, as a full board goes to EndGame, and the chosen value is read without a null check.
    /// </summary>
    private void Think()
    {
        FourInARowBoard copy = board.Copy();
        Vector2 interval = GetDifficultyInterval();
        int depth = Ai.DepthFor(World.Random.Between(interval.X, interval.Y));
        turns.Think((random, _) => Ai.ChooseColumn(copy, depth, random)!.Value, column =>
        {
            LightUp(column);
            VelmaroTween.Muovi(floating[Player.BLUE], hoverPlace with { X = columnPlaces[column].X }, AimSeconds).SetLocalCoordinate(true)
                .SetCurvaAnimazione(CurvaAnimazione.Smooth());
            // Waits .1 s longer than the aiming movement, so the coin has arrived over its column
            // before it is swapped for a falling one.
            turns.After(AimSeconds + .1f, () => Release(column));
        });
    }

    /// <summary>
    /// A draw resets the scores and finishes at once. A win first wakes the coins of the line one
    /// after another, then draws the line and reports the winner.
    /// </summary>
    private void EndGame()
    {
        if (board.Winner is not { } winner)
        {
            scores.Reset();
            GameFinished(1);
            return;
        }
        IReadOnlyList<(int Column, int Row)> ends = board.ReturnWinnerPins();
        // Lists the coins from one end to the other, so a line of five or more wakes completely
        // and not just four of it.
        FourInARowPin[] four = [.. Line(ends[0], ends[1]).Select(cell => pins[cell])];
        for (int i = 0; i < four.Length; i++)
        {
            (int step, Figure face) = (i, four[i].Face);
            // With four coins these fire at .3, .46, .62 and .78 s, and the closing step below
            // follows at .94 s.
            turns.After(.3f + i * WakeSeconds, () =>
            {
                face.Sprite.Order = InFront;
                face.Cheer();
                Sounds.Point.PlayStep(step);
            });
        }
        turns.After(.3f + four.Length * WakeSeconds, () =>
        {
            Trace(four[0].Place, four[^1].Place);
            Moment.Round(linea.Transform.Position2, ((Player)winner).ToGiocatore());
            foreach (((int Column, int Row) cell, FourInARowPin pin) in pins)
                if (board[cell.Column, cell.Row] != winner) pin.Face.Sulk();
            GameFinished((Player)winner, 1.5f);
        });
    }

    /// <summary>
    /// Centres the line between the two end coins and lets its length grow from 0, so it spreads to
    /// both sides; four along a row give 3 × 1.3 = 3.9 units.
    /// </summary>
    private void Trace(Vector3 from, Vector3 to)
    {
        Vector3 way = to - from;
        GameObject line = linea.GameObject;
        line.SetActive(true);
        line.Transform.LocalPosition = (from + to) / 2;
        line.Transform.LocalAngle = Rotations.AngleOf(way.AsVector2()) + 90;
        VelmaroTween.Valore(line, 0, way.Length(), .25f).SetCurvaAnimazione(CurvaAnimazione.BackOut()).SetOnUpdate((float length) => linea.Area = new(length, Thickness));
    }

    /// <summary>
    /// Fades the beam of the given column in and the others out; -1 matches no beam and so puts
    /// them all out.
    /// </summary>
    private void LightUp(int column)
    {
        if (highlighted == column) return;
        highlighted = column;
        for (int i = 0; i < raggi.Count; i++) VelmaroTween.Alpha(raggi[i], i == column ? Highlight : 0, HighlightTime).SetCancellaTweenSimili(true);
    }

    /// <summary>
    /// Cells from one end to the other, both included: (0, 5) to (3, 2) has 3 steps of (1, -1) and
    /// gives (0, 5), (1, 4), (2, 3), (3, 2). The ends must differ, or the division by steps fails,
    /// and must lie on a row, column or diagonal for it to come out even.
    /// </summary>
    private static IEnumerable<(int Column, int Row)> Line((int Column, int Row) from, (int Column, int Row) to)
    {
        (int columns, int rows) = (to.Column - from.Column, to.Row - from.Row);
        int steps = Math.Max(Math.Abs(columns), Math.Abs(rows));
        return Enumerable.Range(0, steps + 1).Select(i => (from.Column + columns / steps * i, from.Row + rows / steps * i));
    }
}
