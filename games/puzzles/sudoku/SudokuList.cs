/*
 * Reads the bundled puzzle text into memory and hands out puzzles at random. Load fetches the
 * resource, Parse goes through it line by line, and ParseLine checks length, hexadecimal words and
 * the solution before a puzzle is accepted. One bad line makes the whole load fail; ToLine writes
 * the same format back.
 */
using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>The puzzles that come with the game.</summary>
public sealed class SudokuList
{
    public const string File = "77_SUDOKU/Puzzles.txt";
    /// <summary>
    /// 11 solution words and 3 given words make 14; with 8 digits each and 13 spaces between them a
    /// line has 14 * 9 - 1 = 125 characters.
    /// </summary>
    private const int Words = SudokuPuzzle.SolutionWords + SudokuPuzzle.GivenWords, WordLength = 8, LineLength = Words * (WordLength + 1) - 1;

    public SudokuPuzzle[] puzzles { get; private init; } = [];

    public static SudokuList Load() => Parse(Resources.Text(File) ?? throw new InvalidDataException($"Missing puzzle list {File}"));

    /// <summary>Each line is a puzzle: the words of the solution, then those of the givens, in hexadecimal.</summary>
    public static SudokuList Parse(string text)
    {
        List<SudokuPuzzle> puzzles = [];
        // Trimming keeps a final line break from counting as an empty puzzle. An empty line
        // elsewhere, or an empty text, is refused.
        foreach (ReadOnlySpan<char> line in text.AsSpan().TrimEnd().EnumerateLines())
            puzzles.Add(ParseLine(line) ?? throw new InvalidDataException($"{File}, line {puzzles.Count + 1}: not a puzzle"));
        return new() { puzzles = [.. puzzles] };
    }

    /// <summary>
    /// Eight digits keep the words aligned for ParseLine; a negative word is written as its bit
    /// pattern, so -1 becomes ffffffff and is read back as -1.
    /// </summary>
    public static string ToLine(SudokuPuzzle puzzle) => string.Join(' ', puzzle.solution.Concat(puzzle.given)
        .Select(word => word.ToString("x8", CultureInfo.InvariantCulture)));

    public SudokuPuzzle GetRandomPuzzle(Random random) => puzzles[random.Next(puzzles.Length)];

    private static SudokuPuzzle? ParseLine(ReadOnlySpan<char> line)
    {
        if (line.Length != LineLength) return null;
        int[] words = new int[Words];
        for (int i = 0; i < Words; i++)
        {
            ReadOnlySpan<char> word = line.Slice(i * (WordLength + 1), WordLength);
            if (!int.TryParse(word, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out words[i])) return null;
        }
        SudokuPuzzle puzzle = new(words[..SudokuPuzzle.SolutionWords], words[SudokuPuzzle.SolutionWords..]);
        return puzzle.isSound ? puzzle : null;
    }
}
