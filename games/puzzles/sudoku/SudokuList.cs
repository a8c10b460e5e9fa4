using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>The puzzles that come with the game.</summary>
public sealed class SudokuList
{
    public const string FILE = "77_SUDOKU/Puzzles.txt";

    private const int WORDS = SudokuPuzzle.SOLUTION_WORDS + SudokuPuzzle.GIVEN_WORDS;
    private const int WORD_LENGTH = 8;
    private const int LINE_LENGTH = (WORDS * (WORD_LENGTH + 1)) - 1;

    public SudokuPuzzle[] puzzles { get; private init; } = [];

    public static SudokuList Load() =>
        Parse(Resources.Text(FILE) ?? throw new InvalidDataException($"Missing puzzle list {FILE}"));

    /// <summary>Each line is a puzzle: the words of the solution, then those of the givens, in hexadecimal.</summary>
    public static SudokuList Parse(string text)
    {
        List<SudokuPuzzle> puzzles = [];
        foreach (var line in text.AsSpan().TrimEnd().EnumerateLines())
        {
            puzzles.Add(ParseLine(line)
                ?? throw new InvalidDataException($"{FILE}, line {puzzles.Count + 1}: not a puzzle"));
        }

        return new() { puzzles = [.. puzzles] };
    }

    public static string ToLine(SudokuPuzzle puzzle) => string.Join(' ', puzzle.solution.Concat(puzzle.given)
        .Select(word => word.ToString("x8", CultureInfo.InvariantCulture)));

    public SudokuPuzzle GetRandomPuzzle(Random random) => puzzles[random.Next(puzzles.Length)];

    private static SudokuPuzzle? ParseLine(ReadOnlySpan<char> line)
    {
        if (line.Length != LINE_LENGTH)
            return null;
        var words = new int[WORDS];
        for (var i = 0; i < WORDS; i++)
        {
            var word = line.Slice(i * (WORD_LENGTH + 1), WORD_LENGTH);
            if (!int.TryParse(word, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out words[i]))
                return null;
        }

        SudokuPuzzle puzzle = new(words[..SudokuPuzzle.SOLUTION_WORDS], words[SudokuPuzzle.SOLUTION_WORDS..]);
        return puzzle.isSound ? puzzle : null;
    }
}
