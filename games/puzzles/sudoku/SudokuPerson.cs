/*
 * Plays the sudoku by tapping the same keys and cells as a human player. Each Act makes at most
 * one tap, chosen from the present state: answer the game-over card, wait while tapping is off,
 * fill the selected cell, or select a random hole. No plan is kept between turns, so each tap
 * relies on what the controller did with the last one.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Fills hole after hole, notes something now and then, and sometimes slips.</summary>
internal sealed class SudokuPerson : ScriptedPerson
{
    private const float Slips = .025f, Notes = .08f;
    private SudokuController game = null!;

    protected override (float Low, float High) Pace => (.3f, .8f);

    protected override void Created() => game = GameObject.Need<SudokuController>();

    protected override void Act()
    {
        // Asks for another life in six cases of ten, otherwise leaves.
        if (game.gameOver.GameObject.IsActive) Tap(game.gameOver.Buttons[Random.NextSingle() < .6f ? 0 : 1].Get<UiBox>()!);
        else if (!game.canTap) return;
        else if (game.selectedCell is { } cell && !cell.HasCorrectValue()) Enter(cell);
        else if (Holes() is { Length: > 0 } holes) Tap(game.ViewOf(holes[Random.Next(holes.Length)]).Get<UiBox>()!);
    }

    private void Enter(Cell cell)
    {
        bool notes = Random.NextSingle() < Notes;
        // Changing the mode uses up the turn, and the next turn draws again. A note therefore
        // needs two low draws in a row, and a digit after a note first needs a switch back.
        if (notes != game.isInNotesMode) Tap(game.buttons.notes);
        else if (notes && cell.GetAvailableNotesValues() is [var first, ..]) Tap(game.numbers.Keys[first - 1]);
        else Tap(game.numbers.Keys[Random.NextSingle() < Slips ? Random.Next(SudokuPuzzle.Size) : cell.correctValue - 1]);
    }

    private Cell[] Holes() => [.. game.board.cells.Where(cell => !cell.HasCorrectValue())];

    private void Tap(SudokuKey key) => Tap(key.Get<UiBox>()!);
    private void Tap(UiBox box) => Tap(Camera.Main(World)!.ToWorld(box.ToScreen(Vector2.Zero)).AsVector2());
}
