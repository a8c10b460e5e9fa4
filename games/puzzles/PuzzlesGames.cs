/*
 * Gathers eight puzzle and card games into one list, which is filled once, when the class is
 * initialised, from each game's static Gioco member; a further game needs its own entry here.
 */
using Harrowmint.Doravix.BlockPuzzle;
using Harrowmint.Doravix.MathGame;
using Harrowmint.Doravix.Memory;
using Harrowmint.Doravix.PopIt;
using Harrowmint.Doravix.SlidingPuzzle;
using Harrowmint.Doravix.Solitaire;
using Harrowmint.Doravix.Sudoku;
using Harrowmint.NPlayers.Collapse;

namespace Doravix.Games;

/// <summary>Puzzles and cards, many of them for one person.</summary>
public static class PuzzlesGames
{
    public static IReadOnlyList<Gioco> All { get; } =
    [
        SudokuGame.Gioco,
        BlockPuzzleGame.Gioco,
        SlidingPuzzleGame.Gioco,
        SolitaireGame.Gioco,
        PopItGame.Gioco,
        MemoryGame.Gioco,
        ChainReactionGame.Gioco,
        ArithmeticGame.Gioco,
    ];
}
