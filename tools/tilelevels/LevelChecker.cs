/*
 * Loads and plays each level of the map, prints a table of the results and lists the faults. Run
 * first fills one report per level in parallel; Examine builds it from the board and from the
 * games LevelMeter plays. FindCourseFaults compares reports with one another, so it can start only
 * when the parallel loop is done. Faults are gathered as text, so that one run shows them
 * together.
 */
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Map.Model;
using Quillster.Mahjong.Shared.Model;

namespace Doravix.TileLevels;

/// <summary>Judges the level files as they are: every level by itself, and the course that they make.</summary>
internal sealed class LevelChecker(string resources)
{
    /// <summary>
    /// With 100 games a win rate moves in steps of 0.01, so the 0.97 asked for beginners' levels
    /// allows three lost games.
    /// </summary>
    private const int Games = 100;

    /// <summary>Within so many levels one has to be a breather: clearly easier than the one before.</summary>
    private const int BreatherInterval = 8;
    private const double Breather = 0.85;

    private readonly LevelReport[] reports = new LevelReport[MapModel.LEVELS_COUNT];

    /// <summary>Prints the table of levels and what is wrong with them; true when nothing is.</summary>
    public bool Run()
    {
        // Slot i holds level i + 1. Each task writes just its own slot, so the array needs no lock
        // and stays in level order.
        Parallel.For(0, reports.Length, i => reports[i] = Examine(i + 1));
        Console.WriteLine("level  silhouette    tiles layers icons  booster       won  reshuffles  looks");
        foreach (LevelReport report in reports)
            Console.WriteLine(report);

        string[] faults = [.. reports.SelectMany(report => report.Faults.Select(fault => $"Level {report.Number}: {fault}")), .. FindCourseFaults()];
        foreach (string fault in faults)
            Console.Error.WriteLine(fault);
        Console.WriteLine(faults.Length == 0 ? "All levels are fine." : $"{faults.Length} faults");
        return faults.Length == 0;
    }

    private LevelReport Examine(int number)
    {
        using var host = SilentServices.CreateHost(0, resources);
        try
        {
            var level = new Level(Level.MAP_GROUP, number);
            string file = LevelLoader.LEVELS_FOLDER + LevelConfig.FindByLevelGroupAndLevelNumber(Level.MAP_GROUP, number)!.path;
            string text = FileUtil.LoadTextFile(file);
            // The board's tile names are sorted, so that equal boards give equal strings whatever
            // the order of the tiles. The layer count leaves out layer 0, the floor that holds
            // stars and sleepers.
            var report = new LevelReport(number)
            {
                Silhouette = level.name,
                Board = string.Join(' ', level.remainingTiles.Select(tile => tile.name).Order(StringComparer.Ordinal)),
                Tiles = level.remainingTiles.Count,
                Layers = level.layers.Count - 1,
                Icons = level.iconsCount,
                Booster = level.boosterName,
            };
            report.Faults.AddRange(FindBoardFaults(level));
            report.Measurement = LevelMeter.Measure(text, number, Games, resources);
            if (!report.Measurement.IsFairFor(number))
                report.Faults.Add("not fair: won too rarely or reshuffled too often");
            return report;
        }
        catch (Exception e) when (e is DataFileException or InvalidOperationException or IOException)
        {
            // A level that cannot be loaded or played still gets its row, with the message as its
            // fault, and the other levels are examined as usual.
            var report = new LevelReport(number);
            report.Faults.Add(e.Message);
            return report;
        }
    }

    private static IEnumerable<string> FindBoardFaults(Level level)
    {
        int tiles = level.remainingTiles.Count;
        if (tiles % 2 != 0)
            yield return "odd number of tiles";
        if (tiles is < CourseDesigner.MIN_TILES or > CourseDesigner.MAX_TILES)
            yield return "too few or too many tiles";
        // Skips the floor and the lowest tile layer, which has no tiles to rest on. Above them,
        // the whole area of a tile must be filled in the layer below.
        if (level.layers.Skip(2).Any(layer => layer.allTiles.Any(tile => !layer.GetPrevious()!.IsAreaFull(tile.x, tile.y, Level.TILE_SIZE, Level.TILE_SIZE))))
            yield return "a tile does not rest on others";
        if (level.supportsBoosters && (level.booster is not { } booster || booster.unlockLevel > level.number))
            yield return "its booster is missing or still locked";
    }

    private IEnumerable<string> FindCourseFaults()
    {
        for (int i = 0; i < reports.Length; i++)
        {
            string silhouette = reports[i].Silhouette;
            // Looks one level less far than the pause: were it 5, level 1 would be compared with
            // levels 2 to 5, and level 6 could show the same silhouette again.
            if (reports.Skip(i + 1).Take(CourseDesigner.SILHOUETTE_PAUSE - 1).Any(report => report.Silhouette == silhouette))
                yield return $"Level {i + 1}: {silhouette} comes back within {CourseDesigner.SILHOUETTE_PAUSE} levels";
        }
        foreach (IGrouping<string, LevelReport> twins in reports.GroupBy(report => report.Board).Where(twins => twins.Count() > 1))
            yield return $"Levels {string.Join(" and ", twins.Select(report => report.Number))} have the same board";
        // One average per land, in map order. It has to rise strictly, so a land that merely
        // equals the one before is a fault.
        double[] lands = [.. reports.Chunk(MapModel.LEVELS_PER_LAND).Select(land => land.Average(report => report.Measurement.Looks))];
        for (int i = 1; i < lands.Length; i++)
        {
            if (lands[i] <= lands[i - 1])
                yield return $"Land {i + 1} is no harder than the one before";
        }
        // The window at i = 0 compares levels 1 to 8 each with its successor, so it reads up to
        // level 9; the loop ends while that successor still exists.
        for (int i = 0; i + BreatherInterval < reports.Length; i++)
        {
            if (!Enumerable.Range(i, BreatherInterval).Any(IsFollowedByBreather))
                yield return $"No breather after level {i + 1}";
        }
    }

    /// <summary>
    /// After a level of 200 looks, the next is a breather only below 170.
    /// </summary>
    private bool IsFollowedByBreather(int index) => reports[index + 1].Measurement.Looks < Breather * reports[index].Measurement.Looks;

    private sealed record LevelReport(int Number)
    {
        public string Silhouette { get; init; } = "?";

        /// <summary>Where its tiles stand.</summary>
        public string Board { get; init; } = "";

        public int Tiles { get; init; }

        public int Layers { get; init; }

        public int Icons { get; init; }

        public BoosterName Booster { get; init; }

        public Measurement Measurement { get; set; }

        public List<string> Faults { get; } = [];

        public override string ToString() => FormattableString.Invariant(
            $"{Number,5}  {Silhouette,-13}{Tiles,6}{Layers,7}{Icons,6}  {Booster,-12}{Measurement.WinRate,5:0%}{Measurement.Reshuffles,12:0.00}{Measurement.Looks,7:0}");
    }
}
