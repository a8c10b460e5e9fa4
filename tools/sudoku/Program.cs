/*
 * Command line tool that writes the list of sudoku puzzles, checks it, and times the code behind
 * it. The first argument picks the mode, and the exit code is 0 for success, 1 for a failed check
 * or a missed speed limit and 2 for arguments that fit no mode. Making goes through PuzzleMaker
 * and SudokuList, while checking loads the list and counts solutions with ExactCoverSolver.
 */
using System.Diagnostics;
using System.Globalization;
using Harrowmint.Doravix.Sudoku;

const string usage = """
    sudoku make <resources> [count] [seed]   write a new puzzle list
    sudoku check                             solve every puzzle of the list a second way
    sudoku bench                             time the maker and the unpacking
    """;
const int holes = 55;
const int triesPerPuzzle = 3;

switch (args)
{
    // Count and seed may be left out: a missing element is null, which ParseOr turns into 3600 or
    // 1. Text that is not a whole number makes int.Parse throw.
    case ["make", var resources, .. var rest]:
        Make(resources, ParseOr(rest.ElementAtOrDefault(0), 3600), ParseOr(rest.ElementAtOrDefault(1), 1));
        return 0;
    case ["check"]:
        return Check() ? 0 : 1;
    case ["bench"]:
        return Benchmark() ? 0 : 1;
    default:
        Console.Error.WriteLine(usage);
        return 2;
}

static int ParseOr(string? text, int fallback) => text == null ? fallback : int.Parse(text, CultureInfo.InvariantCulture);

static void Make(string resources, int count, int seed)
{
    // One maker serves the whole list, because it remembers the patterns it has used and so keeps
    // equal puzzles out.
    PuzzleMaker maker = new(holes, triesPerPuzzle, new(seed));
    var file = Path.Combine(resources, SudokuList.File);
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, string.Concat(Enumerable.Range(0, count).Select(_ => SudokuList.ToLine(maker.Make()) + "\n")));
    Console.WriteLine($"{count} puzzles in {file}");
}

static bool Check()
{
    var puzzles = SudokuList.Load().puzzles;
    var unsound = 0;
    HashSet<string> patterns = [];
    for (var i = 0; i < puzzles.Length; i++)
    {
        var grid = SudokuPuzzle.BitsToGrid(puzzles[i].solution);
        // The pattern must be taken while the grid still holds the whole solution, since
        // ApplyGivens then changes that same grid. A repeated pattern is not solved at all and is
        // reported only as a repeat.
        var isNew = patterns.Add(PuzzleMaker.GetPattern(grid));
        SudokuPuzzle.ApplyGivens(grid, puzzles[i].given);
        if (isNew && ExactCoverSolver.CountSolutions(grid) == 1)
            continue;
        unsound++;
        Console.Error.WriteLine($"line {i + 1}: {(isNew ? "not exactly one solution" : "equals an earlier puzzle")}");
    }

    Console.WriteLine($"{puzzles.Length} puzzles, {unsound} unsound");
    return unsound == 0;
}

// The best of several runs counts: other programs only ever slow it down.
static bool Benchmark()
{
    const int runs = 10;
    const int puzzlesPerRun = 40;
    const int unpacksPerRun = 100_000;
    const double minPuzzlesPerSecond = 20;
    const double maxMicroseconds = 10;

    PuzzleMaker maker = new(holes, triesPerPuzzle, new(1));
    var making = Best(() =>
    {
        for (var i = 0; i < puzzlesPerRun; i++)
            maker.Make();
    });
    var puzzle = maker.Make();
    var unpacking = Best(() =>
    {
        for (var i = 0; i < unpacksPerRun; i++)
            SudokuPuzzle.ApplyGivens(SudokuPuzzle.BitsToGrid(puzzle.solution), puzzle.given);
    });

    // With 40 puzzles a run, a best run of 2 seconds gives 20 a second and just meets the limit.
    var puzzlesPerSecond = puzzlesPerRun / making.TotalSeconds;
    // A best run of 200 ms is 200,000 microseconds for 100,000 unpackings, so 2 each.
    var microseconds = unpacking.TotalMicroseconds / unpacksPerRun;
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"maker: {puzzlesPerSecond:0} puzzles a second, at least {minPuzzlesPerSecond}"));
    Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"unpacking: {microseconds:0.00} microseconds, at most {maxMicroseconds}"));
    return puzzlesPerSecond >= minPuzzlesPerSecond && microseconds <= maxMicroseconds;

    static TimeSpan Best(Action action) => Enumerable.Range(0, runs).Min(_ =>
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start);
    });
}
