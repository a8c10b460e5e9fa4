using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Pieces come, are dropped, clear what they fill, and at last find no more room.</summary>
public sealed class BlockPuzzleController : LevelController
{
    private readonly List<PieceView> alivePieces = [];
    private BlockBoard board = null!;
    private PieceDealer dealer = null!;
    private Drop? preview;
    private Slot? previewSlot;

    public required BoardView boardView { get; init; }
    public required ScoreController scoreController { get; init; }
    public required StreakLabel streakLabel { get; init; }
    public required GameOverView gameOver { get; init; }

    /// <summary>Where the pieces wait below the board, in the world.</summary>
    public required IReadOnlyList<Vector2> spawnPlaces { get; init; }

    /// <summary>Makes a piece that waits at a place.</summary>
    public required Func<Piece, Vector2, PieceView> piecePrefab { get; init; }

    /// <summary>Share of easy shapes, and the limit of medium ones.</summary>
    public required Vector2 difficulty { get; init; }

    /// <summary>Seconds that filled lines wobble before they melt, and between two rings of that.</summary>
    public float delayBeforeAnimation { get; init; } = .2f;
    public float delayBetweenPops { get; init; } = .055f;

    public BlockBoard Board => board;
    public IReadOnlyList<PieceView> AlivePieces => alivePieces;

    /// <summary>The piece in somebody's hand.</summary>
    public PieceView? Dragged => alivePieces.Find(piece => piece.IsHeld);

    /// <summary>Shows what a piece would cover and clear with its pivot at a place of the world.</summary>
    public void CheckPiece(PieceView piece)
    {
        Slot? slot = boardView.GetClosestSlot(piece.PivotPosition) is var (x, y) ? board[x, y] : null;
        if (slot == previewSlot) return;
        TotalClear();
        previewSlot = slot;
        preview = slot is null ? null : board.CheckPiece(slot, piece.Piece);
        if (preview is null) return;
        boardView.Highlight(preview, piece.Flavour);
        piece.SetHighlight(preview);
        if (preview.cleared.Count > 0) Sounds.Tick.Play(volume: .8f);
    }

    /// <summary>Drops a piece where it hovers. False if it does not fit there.</summary>
    public bool Place(PieceView piece)
    {
        CheckPiece(piece);
        if (previewSlot is not { } slot || board.Place(slot, piece.Piece) is not { } drop)
        {
            TotalClear();
            return false;
        }
        TotalClear();
        boardView.Fill(drop, piece.Flavour);
        alivePieces.Remove(piece);
        bool willSpawn = difficultySetting != Difficulty.Easy && alivePieces.Count == 0;
        int streak = scoreController.AddScore(drop);
        if (drop.cleared.Count == 0) BlockPuzzleSounds.Plump.Play();
        else
        {
            canTap = false;
            Run(ScoreAnimationRoutine(drop, streak, willSpawn));
            streakLabel.Streak(piece.Transform.Position2, streak, drop.isCombo);
        }
        if (willSpawn) CreatePieces();
        if (difficultySetting == Difficulty.Easy) Add(dealer.CreatePiece(), piece.Origin);
        if (drop.cleared.Count == 0) UpdatePiecesAvailability(willSpawn);
        return true;
    }

    /// <summary>Nothing hovers over the board any more.</summary>
    public void Release() => TotalClear();

    /// <summary>Leaves the result: only a record that holds for more than a day is a win.</summary>
    public void ReturnToMenu() =>
        GameFinishedSingle(scoreController.HasNewRecord()?.scoreType is >= ScoreType.WEEKLY ? GameFinishedState.SINGLE_WIN : GameFinishedState.SINGLE_GAME_OVER, 0);

    protected override void Started()
    {
        base.Started();
        canTap = false;
        if (gameView is not { } view) return;
        OldHighscores.Migrate(World.Preferences);
        view.PlaceUIExitAtTop();
        view.PlaceUIScoreAtTop();
        view.ShowBannerAd();
        board = new(difficultySetting == Difficulty.Hard ? StartLayouts.all[World.Random.Next(StartLayouts.all.Count)] : null);
        boardView.Setup(board);
        dealer = new(difficulty.X, difficulty.Y, World.Random);
        CreatePieces();
    }

    protected override void Initialize()
    {
        base.Initialize();
        scoreController.Initialize(difficultySetting);
    }

    private void CreatePieces()
    {
        foreach ((int i, Piece piece) in dealer.CreatePieces().Index()) Add(piece, spawnPlaces[i]);
    }

    private void Add(Piece shape, Vector2 place)
    {
        PieceView piece = piecePrefab(shape, place);
        alivePieces.Add(piece);
        piece.SetAvailable(board.Fits(shape));
    }

    private void TotalClear()
    {
        if (preview is not null)
        {
            boardView.ClearHighlight(preview);
            Dragged?.SetHighlight(null);
        }
        (preview, previewSlot) = (null, null);
    }

    /// <summary>The filled lines wobble, and then melt outwards from the piece.</summary>
    private IEnumerator ScoreAnimationRoutine(Drop drop, int streak, bool willSpawn)
    {
        boardView.Wobble(drop.cleared, delayBeforeAnimation);
        yield return Wait.Seconds(delayBeforeAnimation);
        foreach ((int ring, IGrouping<int, Slot> wave) in drop.GetWaves().Index())
        {
            foreach (Slot slot in wave) boardView.Pop(slot);
            BlockPuzzleSounds.PlayPop(ring + streak - 1);
            yield return Wait.Seconds(delayBetweenPops);
        }
        BlockBoard.Clear(drop.cleared);
        UpdatePiecesAvailability(willSpawn);
        canTap = true;
    }

    private void UpdatePiecesAvailability(bool needsToWaitPieceSpawn)
    {
        foreach (PieceView piece in alivePieces) piece.SetAvailable(board.Fits(piece.Piece));
        if (!gameOver.IsOpen) Run(TryGameOverRoutine(needsToWaitPieceSpawn ? 2 * PieceView.SpawnSeconds : 0));
    }

    private IEnumerator TryGameOverRoutine(float delay)
    {
        yield return Wait.Seconds(delay);
        // Lines that still melt make room; they ask again when they are gone.
        if (gameOver.IsOpen || !canTap || alivePieces.Exists(piece => piece.IsAvailable)) yield break;
        canTap = false;
        scoreController.SaveScore();
        gameOver.Open(this);
    }
}
