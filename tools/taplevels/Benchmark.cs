using System.Diagnostics;
using System.Globalization;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.TileMatch;

namespace Doravix.TapLevels;

/// <summary>Times the dealing of every level. The best of several runs counts: other programs only ever slow it down.</summary>
internal static class Benchmark
{
    private const int Runs = 20;
    private const int WarmUpRuns = 1000;
    private const double LimitMilliseconds = 2;

    public static bool Run()
    {
        // The compiler improves the code while the first levels are dealt.
        Time(Chapter.totalLevelsCount, WarmUpRuns);
        var slowest = Enumerable.Range(1, Chapter.totalLevelsCount)
            .Select(number => Time(number, Runs)).MaxBy(result => result.Milliseconds);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"slowest deal: {slowest.Milliseconds:0.00} ms, {slowest.Path}, limit {LimitMilliseconds} ms"));
        return slowest.Milliseconds <= LimitMilliseconds;
    }

    private static (double Milliseconds, string Path) Time(int levelNumber, int runs)
    {
        var path = LevelLoader.levelConfigs.GetLevelPath(levelNumber);
        var best = double.MaxValue;
        for (var run = 0; run < runs; run++)
        {
            var level = LevelLoader.LoadLevel(path, null);
            GameLevelInitializer dealer = new(Measure.TileSet, new(run));
            var start = Stopwatch.GetTimestamp();
            dealer.Initialize(level);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        return (best, path);
    }
}
