using System.Diagnostics;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;

namespace Doravix.TileLevels;

/// <summary>
/// Measures the three steps that a player would feel, on one core and on the largest level. Every step is
/// repeated exactly and its best time counts, so that a busy machine does not blur the result.
/// </summary>
internal sealed class Benchmark(string resources)
{
    private const int Boards = 1000;
    private const int Repeats = 5;

    /// <summary>Boards played before the clock counts, until the runtime has compiled its best code.</summary>
    private const int WarmUp = 500;

    private const double MaxAssignmentMs = 5;
    private const double MaxReshuffleMs = 30;
    private const double MaxSolveMs = 0.2;

    /// <summary>Prints the worst times; true when all are short enough.</summary>
    public bool Run()
    {
        int number = FindLargestLevel();
        return Measure("giving the icons", MaxAssignmentMs, number, (_, _) => { }, game => game.Level.Initialize())
            // Boards of all fill levels; a player is stuck on any of them.
            & Measure("a reshuffle", MaxReshuffleMs, number, (game, board) => game.Start(board % 60), game => new LevelReshuffler(game.Level).Reshuffle())
            & Measure("one solve", MaxSolveMs, number, (game, board) => game.Start(board % 60), game => game.SolveNext());
    }

    private bool Measure(string name, double limit, int number, Action<Game, int> prepare, Action<Game> step)
    {
        double[] times = [.. Enumerable.Range(-WarmUp, WarmUp + Boards)
            .Select(board => BestOf(board, number, game => prepare(game, Math.Abs(board)), step)).Skip(WarmUp)];
        Console.WriteLine(FormattableString.Invariant(
            $"{name,-17}{times.Average(),7:0.000} ms on average,{times.Max(),7:0.000} ms at worst of {Boards} boards, {limit} ms allowed"));
        return times.Max() <= limit;
    }

    private int FindLargestLevel()
    {
        using var host = SilentServices.CreateHost(0, resources);
        Level largest = LevelConfig.GetLevelConfigsByLevelGroup(Level.MAP_GROUP).OfType<LevelConfig>()
            .Select(config => new Level(config.levelGroup, config.levelNumber)).MaxBy(level => level.remainingTiles.Count)!;
        Console.WriteLine($"Level {largest.number}, {largest.remainingTiles.Count} tiles");
        return largest.number;
    }

    private double BestOf(int seed, int number, Action<Game> prepare, Action<Game> step)
    {
        double best = double.PositiveInfinity;
        for (int repeat = 0; repeat < Repeats; repeat++)
        {
            using var host = SilentServices.CreateHost(seed, resources);
            var game = new Game(new Level(Level.MAP_GROUP, number), seed);
            prepare(game);
            long start = Stopwatch.GetTimestamp();
            step(game);
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }

    private sealed class Game(Level level, int seed)
    {
        private readonly SimplePlayer player = new(level, new Random(seed));
        private (Tile First, Tile Second) next;

        public Level Level => level;

        public void Start(int moves)
        {
            level.Initialize();
            for (int move = 0; move < moves && level.remainingTiles.Count > 2; move++)
                player.PlayMove();
            next = player.FindPairs().FirstOrDefault();
        }

        public void SolveNext()
        {
            if (next.First is not null)
                player.Solve(next.First, next.Second);
        }
    }
}
