using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>The solved board is walked through, cell by cell, and every third digit sings its own note.</summary>
public sealed class WinAnimation : Component
{
    private const int Middle = SudokuPuzzle.Size / 2, CellsPerNote = 3;
    private bool animated;

    /// <summary>Seconds between two cells.</summary>
    public float delay { get; init; } = .045f;

    /// <summary>Seconds to look at the finished sheet.</summary>
    public float rest { get; init; } = .6f;

    /// <summary>Walks once, and then ends the game.</summary>
    public void Animate(SudokuController game)
    {
        if (animated) return;
        animated = true;
        Run(WalkCo(game, World.Random.NextSingle() < .5f ? Spiral() : Snake()));
    }

    /// <summary>From the middle outwards, counter-clockwise.</summary>
    public static IEnumerable<(int x, int y)> Spiral()
    {
        (int x, int y) = (Middle, Middle);
        Vector2 way = Vector2.UnitY;
        for (int leg = 0; leg <= 2 * (SudokuPuzzle.Size - 1); leg++)
        {
            // Two legs of each length, and a last one that ends in the corner.
            int steps = leg / 2 + 1;
            for (int i = 0; i < steps; i++)
            {
                yield return (x, y);
                (x, y) = (x + (int)way.X, y + (int)way.Y);
            }
            way = new(-way.Y, way.X);
        }
    }

    /// <summary>Up one column and down the next.</summary>
    public static IEnumerable<(int x, int y)> Snake()
    {
        for (int x = 0; x < SudokuPuzzle.Size; x++)
            for (int y = 0; y < SudokuPuzzle.Size; y++) yield return (x, x % 2 == 0 ? y : SudokuPuzzle.Size - 1 - y);
    }

    private IEnumerator WalkCo(SudokuController game, IEnumerable<(int x, int y)> way)
    {
        int walked = 0;
        foreach ((int x, int y) in way)
        {
            Cell cell = game.board[x, y];
            game.CreateParticle(cell);
            cell.UpdateFinishState();
            game.ViewOf(cell).Finish();
            if (walked++ % CellsPerNote == 0) SudokuSounds.PlayDigit(cell.value);
            yield return Wait.Seconds(delay);
        }
        yield return Wait.Seconds(rest);
        game.EndGame();
    }
}
