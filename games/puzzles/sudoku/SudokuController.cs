using System.Collections;
using System.Diagnostics;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>One puzzle, three lives: choosing cells, entering digits and notes, and taking them back.</summary>
public sealed class SudokuController : LevelController
{
    private const int Lives = 3;
    private static readonly SudokuList sudokuList = SudokuList.Load();
    private readonly Stack<Move> moves = [];
    private readonly bool[] availableNumbers = new bool[SudokuPuzzle.Size];
    private readonly CellView[,] views = new CellView[SudokuPuzzle.Size, SudokuPuzzle.Size];
    private (Cell Cell, int Digit, double At)? lastEntry;

    public required SudokuNumbers numbers { get; init; }
    public required SudokuButtons buttons { get; init; }
    public required SudokuLives livesObject { get; init; }
    public required SudokuGameOver gameOver { get; init; }
    public required WinAnimation winAnimation { get; init; }
    public required ParticleEmitter particles { get; init; }

    /// <summary>Makes the view of a cell at its place on the board.</summary>
    public required Func<Cell, CellView> cellPrefab { get; init; }

    /// <summary>How many holes are filled before the game begins, least and most.</summary>
    public required (int Least, int Greatest) extraGivenEasy { get; init; }
    public required (int Least, int Greatest) extraGivenMedium { get; init; }
    public required (int Least, int Greatest) extraGivenHard { get; init; }

    public float delayHint { get; init; } = .35f;

    /// <summary>Seconds between two rings of the wave through a finished line.</summary>
    public float delayBetweenLayers { get; init; } = .06f;

    public SudokuBoard board { get; private set; } = null!;
    public Cell? selectedCell { get; private set; }
    public bool isInNotesMode { get; private set; }

    /// <summary>Mistakes that may still be made; below 0 the game is over.</summary>
    public int lives { get; private set; } = Lives - 1;

    /// <summary>Somebody may act: nothing is being shown, and nothing lies over the board.</summary>
    public bool CanPlay => canTap && !gameOver.GameObject.IsActive;

    public CellView ViewOf(Cell cell) => views[cell.x, cell.y];

    public void SelectCell(Cell cell, bool doEvenIfCantTap = false)
    {
        if (!CanPlay && !doEvenIfCantTap) return;
        if (!cell.cellState.isSelected) SetNotesMode(false);
        selectedCell = cell;
        Refresh();
        FocusNotes(cell.value);
    }

    /// <summary>Enters a digit, or notes it.</summary>
    public void SetValue(int digit)
    {
        if (!CanPlay || selectedCell is not { } cell || cell.HasCorrectValue()) return;
        // The same digit again so soon is only a trembling finger.
        double now = World.Clock.UnscaledTime;
        if (lastEntry is { } last && (last.Cell, last.Digit) == (cell, digit) && now < last.At + Finger.DoubleTapSeconds) return;
        lastEntry = (cell, digit, now);
        moves.Push(new(board.GetSudokuState()));
        if (isInNotesMode)
        {
            cell.SetNote(digit);
            SudokuSounds.Pencil.Play();
            ViewOf(cell).Write();
            Refresh();
            return;
        }
        bool isRight = cell.SetValue(digit, true);
        UpdateScore();
        ViewOf(cell).Write();
        if (isRight) Complete(cell);
        else
        {
            Sounds.PointLost.Play();
            ViewOf(cell).Shake();
            lives--;
            UpdateLives(true);
            Refresh();
        }
        FocusNotes(digit);
    }

    /// <summary>Switches between digits and notes.</summary>
    public void SetNotes()
    {
        if (!CanPlay) return;
        SetNotesMode(!isInNotesMode);
        Refresh();
    }

    public void Erase()
    {
        if (!CanPlay || selectedCell is not { } cell || cell.HasCorrectValue() || (cell.value == 0 && !cell.hasActiveNotes)) return;
        moves.Push(new(board.GetSudokuState()));
        cell.Erase();
        SudokuSounds.Rub.Play();
        Refresh();
    }

    /// <summary>Takes back the last entry. A lost life stays lost.</summary>
    public void Undo()
    {
        if (!CanPlay || !moves.TryPop(out Move move)) return;
        board.Restore(move.sudokuState);
        UpdateScore();
        Refresh();
        FocusNotes(selectedCell?.value ?? 0);
    }

    /// <summary>Shows the selected cell's digit for a look at a card.</summary>
    public void Hint()
    {
        if (!CanPlay || selectedCell is not { } cell || cell.HasCorrectValue() || !gameView!.IsRewardedAdReady()) return;
        gameView.ShowRewardedAd((success, _) =>
        {
            if (success && IsAlive && CanPlay && !cell.HasCorrectValue()) Run(HintRoutine(cell));
        });
    }

    /// <summary>One more life after the last one.</summary>
    public void GetLife()
    {
        lives++;
        UpdateLives(true);
        gameOver.GameObject.SetActive(false);
    }

    /// <summary>A short burst over a cell.</summary>
    public void CreateParticle(Cell cell)
    {
        particles.Transform.Position = ViewOf(cell).Transform.Position;
        particles.Play();
    }

    public void EndGame() => GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0);

    protected override void Started()
    {
        base.Started();
        canTap = false;
        if (gameView is not { } view) return;
        view.PlaceUIScoreAtTop();
        view.PlaceUIExitAtTop();
        view.ShowBannerAd();
        Setup();
    }

    protected override void Frame()
    {
        if (gameView is { } view) buttons.SetHint(selectedCell?.HasCorrectValue() != false, view.IsRewardedAdReady());
        // What is typed at a card is not meant for the paper under it.
        if (!CanPlay || World.Input.IsLent) return;
        foreach (char typed in World.Input.TypedOnce)
            if (typed is >= '1' and <= '9' && numbers.IsAvailable(typed - '0')) SetValue(typed - '0');
        if (World.Input.KeyDown(Key.Backspace) || World.Input.KeyDown(Key.Delete)) Erase();
    }

    private void Setup()
    {
        long begin = Stopwatch.GetTimestamp();
        board = new(sudokuList.GetRandomPuzzle(World.Random));
        (int least, int greatest) = difficultySetting.Choose(extraGivenEasy, extraGivenMedium, extraGivenHard);
        board.AddGivens(least, greatest, World.Random);
        foreach (Cell cell in board.cells) views[cell.x, cell.y] = cellPrefab(cell);
        UpdateAvailability(false);
        buttons.DisableAll();
        numbers.DisableAll();
        UpdateScore();
        TimeSpan taken = Stopwatch.GetElapsedTime(begin);
        Log.Info(FormattableString.Invariant($"Sudoku generation took {(long)taken.TotalMilliseconds} ms"));
        if (taken.TotalSeconds > 1) Log.Error(FormattableString.Invariant($"Sudoku generation took more than {(long)taken.TotalSeconds} seconds!"));
    }

    /// <summary>A cell has got its right digit.</summary>
    private void Complete(Cell cell)
    {
        cell.RemoveNotesOfValue(cell.value);
        if (board.IsFinished())
        {
            canTap = false;
            gameView!.UpdateScoreSingle(0);
            Sounds.Star.Play();
            Refresh();
            winAnimation.Animate(this);
            return;
        }
        Refresh(tryAnimate: true);
        TryAnimate(cell);
    }

    /// <summary>A wave runs through all lines that the cell has finished.</summary>
    private void TryAnimate(Cell cell)
    {
        List<Cell> finished = cell.GetFinishedLines();
        if (finished.Count > 0) Run(AnimateRoutine(cell, finished));
        else
        {
            Sounds.WoodPlace.Play(1.3f, volume: .5f);
            CreateParticle(cell);
        }
    }

    private IEnumerator AnimateRoutine(Cell begin, List<Cell> cells)
    {
        SudokuSounds.Ripple.Play();
        foreach (IGrouping<int, Cell> layer in cells.GroupBy(cell => Math.Abs(cell.x - begin.x) + Math.Abs(cell.y - begin.y)).OrderBy(layer => layer.Key))
        {
            foreach (Cell cell in layer)
            {
                ViewOf(cell).Ripple();
                CreateParticle(cell);
            }
            yield return Wait.Seconds(delayBetweenLayers);
        }
    }

    private IEnumerator HintRoutine(Cell cell)
    {
        canTap = false;
        CreateParticle(cell);
        yield return Wait.Seconds(delayHint);
        moves.Push(new(board.GetSudokuState()));
        cell.Reveal();
        ViewOf(cell).Write();
        UpdateScore();
        canTap = true;
        Complete(cell);
        FocusNotes(selectedCell!.value);
    }

    private void SetNotesMode(bool value)
    {
        isInNotesMode = value;
        buttons.ActivateNotes(value);
    }

    private void Refresh(bool tryAnimate = false)
    {
        if (selectedCell is { } selected) board.UpdateCells(selected);
        foreach (CellView view in views) view.Show();
        UpdateAvailability(tryAnimate);
        buttons.UpdateButtons(selectedCell, moves.Count > 0);
    }

    /// <param name="tryAnimate">The selected cell's digit may have been the last of its kind.</param>
    private void UpdateAvailability(bool tryAnimate)
    {
        for (int i = 0; i < availableNumbers.Length; i++) availableNumbers[i] = board.Count(i + 1) < SudokuPuzzle.Size;
        numbers.UpdateNumbers(isInNotesMode, selectedCell, availableNumbers, selectedCell is { cellState.isGiven: false } cell ? cell.GetAvailableNotesValues() : []);
        if (tryAnimate && selectedCell is { value: > 0 and var value } && !availableNumbers[value - 1]) numbers.PlayCompleteParticle(value - 1);
    }

    /// <summary>Notes of one digit stand out; none with 0.</summary>
    private void FocusNotes(int digit)
    {
        foreach (CellView view in views) view.FocusNote(digit);
    }

    private void UpdateLives(bool animateLostLives)
    {
        livesObject.Show(lives + 1, animateLostLives);
        if (lives >= 0) return;
        gameOver.Open();
        Sounds.Defeat.Play();
    }

    private void UpdateScore() => gameView!.UpdateScoreSingle(board.GetIncorrectCellCount());

    /// <summary>The whole board as it was before a change.</summary>
    public readonly record struct Move(Cell.Information[,] sudokuState);
}
