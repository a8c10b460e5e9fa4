using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Puzzles;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>
/// What keys can reach. On the paper they choose the cell that they come to; a press leads down to the digits. From there the only way
/// up is back to that cell, and a right digit takes it by itself.
/// </summary>
public sealed class SudokuPointer : Component
{
    private Goal goal;
    private bool hadHole;

    public required SudokuController Game { get; init; }
    public required PointerKeys Keys { get; init; }

    /// <summary>The cell at a place of the world.</summary>
    public required Func<Vector2, Cell?> Find { get; init; }

    public required Bottone[] Digits { get; init; }
    public required Bottone[] Tools { get; init; }

    private enum Goal { Paper, Digits, Pad, Cell }

    private bool HasHole => Game.selectedCell?.HasCorrectValue() == false;

    public void Offer(List<Vector2> choices)
    {
        if (goal == Goal.Pad && hadHole && !HasHole) goal = Goal.Cell;
        if (goal == Goal.Paper && HasHole && IsPressing()) goal = Goal.Digits;
        hadHole = HasHole;
        Keys.Buttons = goal switch { Goal.Digits => Digits, Goal.Cell => [], _ => Tools };
        if (!Game.CanPlay || goal == Goal.Digits) return;
        if (goal != Goal.Paper && Game.selectedCell is { } chosen) choices.Add(Game.ViewOf(chosen).Transform.Position2);
        else
            foreach (Cell cell in Game.board.cells) choices.Add(Game.ViewOf(cell).Transform.Position2);
    }

    public void Point(Vector2 place)
    {
        Keys.Pointer.HidesPointer = false;
        if (Game.gameOver.GameObject.IsActive) return;
        Cell? cell = Find(place);
        if (cell is null)
        {
            if (goal != Goal.Cell) goal = Goal.Pad;
        }
        // On its way it passes over other cells.
        else if (goal == Goal.Paper || (goal != Goal.Digits && (Game.selectedCell ?? cell) == cell))
        {
            goal = Goal.Paper;
            Keys.Pointer.HidesPointer = true;
            if (cell != Game.selectedCell) Game.SelectCell(cell);
        }
    }

    private bool IsPressing()
    {
        foreach (Finger finger in World.Input.Fingers)
            if (finger is { Phase: FingerPhase.Began, Source: FingerSource.Key }) return true;
        return false;
    }
}
