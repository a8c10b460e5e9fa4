/*
 * Lights the four keys and shows the marks beside them from values the caller passes in; it keeps
 * no game state. UpdateButtons sets notes, undo and the rubber, while SetHint alone sets the hint,
 * so a change of cell needs both.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Hint, notes, undo and the rubber.</summary>
public sealed class SudokuButtons : Component
{
    public required SudokuKey hint { get; init; }
    public required SudokuKey notes { get; init; }
    public required SudokuKey undo { get; init; }
    public required SudokuKey clear { get; init; }

    /// <summary>Shown while digits are noted.</summary>
    public required GameObject notesActive { get; init; }

    /// <summary>A hint would help, but there is no card yet; or there is one.</summary>
    public required GameObject hintLoading { get; init; }
    public required GameObject hintLoaded { get; init; }

    public void UpdateButtons(Cell? selectedCell, bool hasMoves)
    {
        // Without a selected cell every key keeps its light, undo included.
        if (selectedCell is not { } cell) return;
        bool isOpen = !cell.HasCorrectValue();
        notes.IsLit = isOpen;
        undo.IsLit = hasMoves;
        // A wrong digit or notes can be rubbed out; a right digit cannot, nor can an empty cell.
        clear.IsLit = isOpen && (cell.value != 0 || cell.hasActiveNotes);
    }

    public void SetHint(bool hasCorrectValue, bool rewardReady)
    {
        // For an unsolved cell exactly one of the two marks shows, and for a solved one neither.
        hint.IsLit = !hasCorrectValue && rewardReady;
        hintLoading.SetActive(!hasCorrectValue && !rewardReady);
        hintLoaded.SetActive(!hasCorrectValue && rewardReady);
    }

    public void ActivateNotes(bool state) => notesActive.SetActive(state);

    public void DisableAll()
    {
        // Passing a correct value puts out the hint key and both its marks.
        SetHint(true, false);
        notes.IsLit = undo.IsLit = clear.IsLit = false;
    }
}
