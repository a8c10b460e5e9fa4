/*
 * Runs a chess match as a loop around the engine. ChangeTurn hands over the turn and then ends the
 * match, lets the bot think or opens the table. The chosen move goes to the engine, which answers
 * through OnCapturedPiece, OnPromotion and OnMovePiece; these start the animations and note what
 * is pending. The last Arrive settles that and schedules the next ChangeTurn. Started has to run
 * before anything asks for a piece, since it creates the engine.
 */
using Doravix.Games.Board;
using Harrowmint.Doravix.Chess2.Engine;
using Harrowmint.Doravix.Trackings;
using Harrowmint.Shared;
using EnginePiece = Harrowmint.Doravix.Chess2.Engine.Piece;

namespace Harrowmint.Doravix.Chess2;

/// <summary>
/// A match of chess on the screen. The engine knows the position and tells what a move does to the pieces; whoever cannot move has lost.
/// </summary>
public sealed class ControllerChess2 : LevelController, Engine.EventHandler
{
    /// <summary>
    /// Indexed by the engine's piece kind less one, so the order must follow the engine's
    /// numbering: kind 1 is Re, kind 6 is Pedone.
    /// </summary>
    private static readonly TipoPezzo[] kinds = [TipoPezzo.Re, TipoPezzo.Regina, TipoPezzo.Torre, TipoPezzo.Alfiere, TipoPezzo.Cavallo, TipoPezzo.Pedone];
    private ChessEngine chessEngine = null!;
    /// <summary>
    /// Pieces still under way in the current move: 2 while both pieces of a castling travel, 0
    /// between moves.
    /// </summary>
    private int movingPieces;
    private global::Doravix.Games.Tabletop.Piece? captured;
    private Cell? promoted;
    private Player winner;

    public required ChessTable table { get; init; }
    public required GameOverSign gameOverPopup { get; init; }

    /// <summary>Seconds between the last arrival and the next turn, and between the end and its sign.</summary>
    public float turnTime { get; init; } = .25f;
    public float tempoFine { get; init; } = 1;

    /// <summary>Where the match begins, if not at its beginning.</summary>
    public BoardState? start { get; init; }

    public Player player => table.Turns.Current;
    public bool isInCheck => chessEngine.IsInCheck;

    /// <summary>What stands on a cell.</summary>
    public (Player Player, TipoPezzo Kind)? this[Cell cell] => chessEngine.PieceOn(Square(cell)) is var piece && piece != EnginePiece.None
        ? (piece.Number > 0 ? Player.RED : Player.BLUE, kinds[piece.Kind - 1])
        : null;

    public IEnumerable<Cell> GetPiecesOfPlayer(Player player) => Cell.All.Where(cell => this[cell]?.Player == player);

    /// <summary>Where the piece on a cell could go, forbidden cells included.</summary>
    public IEnumerable<ChessGoal> GetPossibleMoves(Cell cell) =>
        chessEngine.GetPossibleMoves(Square(cell)).Select(move => new ChessGoal(ToCell(move.Square), move.Takes, move.IsValid));

    /// <summary>A move for the side to move, at a handicap from 0 to 1.</summary>
    public (Cell From, Cell To) Suggest(float handicap)
    {
        ushort move = chessEngine.FindCPUMove(handicap).Move;
        return (ToCell((byte)MoveFormat.GetFromSquare(move)), ToCell((byte)MoveFormat.GetToSquare(move)));
    }

    protected override void Started()
    {
        base.Started();
        chessEngine = new(this, start: start);
        table.FindGoals = GetPossibleMoves;
        table.Chosen += (from, to) => chessEngine.MakeMove(Square(from), Square(to));
        gameOverPopup.Pressed += GameOverHomePressed;
        GeneratePieces();
    }

    protected override void Initialize()
    {
        base.Initialize();
        ChangeTurn(isVsComputer ? Player.RED : gameView!.GetNextStartingPlayer());
    }

    protected override void Destroyed()
    {
        if (chessEngine?.BotStats is { } stats) Tracking.instance.TrackChess2BotStats(stats.Milliseconds, stats.Depth);
        base.Destroyed();
    }

    /// <summary>
    /// Column 4 of row 1 becomes 4 + 8 * 1 = 12, and ToCell takes it back as 12 % 8 = 4 and 12 / 8
    /// = 1.
    /// </summary>
    private static byte Square(Cell cell) => (byte)(cell.X + Cell.BoardSize * cell.Y);
    private static Cell ToCell(byte square) => new(square % Cell.BoardSize, square / Cell.BoardSize);

    private void GeneratePieces()
    {
        foreach (Cell cell in Cell.All)
            if (this[cell] is { } piece) table.Place(cell, piece.Player, piece.Kind);
        foreach (Player side in new[] { Player.RED, Player.BLUE }) gameView!.UpdateScore(side, GetPiecesOfPlayer(side).Count());
    }

    private void ChangeTurn(Player next)
    {
        // The engine must know the side first, as the check test and the goals below are asked of
        // it.
        chessEngine.SetSideToMove(next == Player.RED ? Side.White : Side.Black);
        table.Turns.Give(next);
        table.Face(next);
        if (isInCheck) table.Alarm(next, GetPiecesOfPlayer(next).First(cell => this[cell]!.Value.Kind == TipoPezzo.Re));
        // Forbidden goals are listed too, so only allowed ones count. With none left the side
        // loses, in check or not.
        if (!GetPiecesOfPlayer(next).Any(cell => GetPossibleMoves(cell).Any(goal => goal.IsAllowed))) Finish(next);
        else if (table.Turns.IsBots) MakeCPUMove();
        else table.Open(GetPiecesOfPlayer(next));
    }

    private void MakeCPUMove()
    {
        CalculateDifficulty(DifficultyCalculationType.Random);
        float handicap = difficultyCalculatedInverse;
        table.Turns.Think((_, cancellation) => chessEngine.FindCPUMove(handicap, cancellation), choice => chessEngine.MakeCPUMove(choice));
    }

    /// <summary>
    /// The piece leaves its cell now but is kept until the last arrival, when Arrive hands it to
    /// the table as taken.
    /// </summary>
    void Engine.EventHandler.OnCapturedPiece(byte square) => captured = table.Remove(ToCell(square));
    void Engine.EventHandler.OnPromotion(byte square) => promoted = ToCell(square);

    /// <summary>A castling moves two pieces: the rook jumps over its king.</summary>
    void Engine.EventHandler.OnMovePiece(byte fromSquare, byte toSquare)
    {
        // With no piece under way a new move begins; a call while one still travels is taken for
        // the second half of a castling.
        if (movingPieces == 0) table.Calm();
        else
        {
            Log.Debug("Castling");
            ChessSounds.Castling.Play();
        }

        // The kind is read from the target square, so the engine must have put the piece there
        // before it raises this event.
        bool jumps = movingPieces > 0 || chessEngine.PieceOn(toSquare).Kind == EnginePiece.KnightNumber;
        movingPieces++;
        table.Move(ToCell(fromSquare), ToCell(toSquare), jumps, Arrive);
    }

    /// <summary>The turn passes when everything stands where it belongs.</summary>
    private void Arrive()
    {
        Sounds.StonePlace.Play(player == Player.RED ? 1 : 1.12f, .05f, .7f);
        if (--movingPieces > 0) return;
        if (captured is not null)
        {
            table.Capture(captured, player);
            // The turn has not passed yet, so player is still the mover and the other side's count
            // is the one that fell.
            gameView!.UpdateScore(player.Invert(), GetPiecesOfPlayer(player.Invert()).Count());
        }
        if (promoted is { } cell) table.Promote(cell, player);
        (captured, promoted) = (null, null);
        table.Turns.After(turnTime, () => ChangeTurn(player.Invert()));
    }

    private void Finish(Player loser)
    {
        winner = loser.Invert();
        Cell king = GetPiecesOfPlayer(loser).First(cell => this[cell]!.Value.Kind == TipoPezzo.Re);
        // Tells mate from stalemate for the log and the sign only; the loser is the same in both.
        bool isMate = isInCheck;
        Log.Debug(isMate ? "Mate" : "Stuck");
        table.Topple(loser, king);
        table.Turns.After(tempoFine, () =>
        {
            gameOverPopup.Show(isMate, loser, king);
            table.Cells.Offer([], gameOverPopup.Button);
            table.Cells.OpenToBoth();
        });
    }

    private void GameOverHomePressed()
    {
        // Hiding first stops the sign's own timer, which would otherwise raise Pressed again and
        // finish the match twice.
        gameOverPopup.Hide();
        GameFinished(winner, 0);
    }
}
