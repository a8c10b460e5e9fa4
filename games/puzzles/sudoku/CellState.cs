namespace Harrowmint.Doravix.Sudoku;

/// <summary>What decides the colours of a cell.</summary>
/// <param name="isGiven">Shown at the start; cannot be changed.</param>
/// <param name="isSelected">The selected cell itself.</param>
/// <param name="isHighlighted">Shares a row, column or box with the selected cell.</param>
/// <param name="isFocused">Holds the same digit as the selected cell.</param>
/// <param name="isWrong">Holds a digit that is not its solution.</param>
public readonly record struct CellState(
    bool isGiven = false,
    bool isSelected = false,
    bool isHighlighted = false,
    bool isFocused = false,
    bool isWrong = false);
