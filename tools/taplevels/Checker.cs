/*
 * Tests the finished level files against rules on their size, place, difficulty and variety. Run
 * walks through the level numbers, and Check measures one level and states what it expects of it.
 * A broken expectation goes through Report, which writes to the error stream and raises the count
 * that Run returns; the later checks still follow, so one level can add several faults. The shapes
 * seen are kept in the object, so one checker serves one run.
 */
using System.Globalization;
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>Loads, deals and plays every level of the index, prints what it measured and counts the faults.</summary>
internal sealed class Checker
{
    /// <summary>
    /// With the 4 games that Measure plays on each deal this makes 100 games a level, so a lesson
    /// may lose at most 10 of them.
    /// </summary>
    private const int Deals = 25;
    private const int Triple = 3;

    /// <summary>Stacked tiles are drawn at depth 11, so that many layers would reach in front of them.</summary>
    private const int MaxLayers = 9;

    private const double MaxLessonLoss = 0.1;

    private readonly HashSet<string> shapes = [];
    private int faults;

    public int Run()
    {
        var index = LevelLoader.levelConfigs;
        Console.WriteLine("level  slot   tiles layers icons loss  file");
        foreach (var number in Enumerable.Range(1, Chapter.totalLevelsCount))
        {
            // A level that cannot be loaded counts as one fault and the rest are still checked.
            // Other exceptions end the run.
            try
            {
                Check(number, index.GetLevelPath(number));
            }
            catch (Exception e) when (e is LevelFileException or ArgumentOutOfRangeException)
            {
                Report(number, e.Message);
            }
        }

        Console.WriteLine(faults == 0 ? "All levels are sound." : $"{faults} faults");
        return faults;
    }

    private void Check(int number, string path)
    {
        var json = LevelLoader.LoadLevelJson(path);
        // Loaded without a dealer, so that the only icons on the tiles are those fixed in the
        // file, which CheckFixedIcons relies on.
        var level = LevelLoader.LoadLevel(path, null);
        var loss = Measure.LossRate(json, Deals);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{number,5}  {level.trackingName}  {level.allTiles.Count,5} {level.layers.Count,6} {json.iconsCount,5} {loss,4:0.00}  {path}"));

        Expect(level.allTiles.Count % Triple == 0, "tiles do not make whole triples");
        Expect(level.layers.Count <= MaxLayers, "too many layers");
        Expect(level.allTiles.All(IsInPlayfield), "a tile sticks out of the playfield");
        Expect(loss < 1, "was never won");
        Expect(!Wish.IsLesson(number) || loss <= MaxLessonLoss, "too hard for a lesson");
        // Add returns false for a shape already in the set. The rows hold places and fixed icons
        // but not the number of icons, so levels that differ only in that number count as equal.
        Expect(shapes.Add(string.Join('\n', json.layers.SelectMany(layer => layer.rows))), "equals an earlier level");
        CheckFixedIcons(number, level, Expect);

        void Expect(bool condition, string fault)
        {
            if (!condition)
                Report(number, fault);
        }
    }

    /// <summary>
    /// The coordinates name the lower left corner of a tile, so the upper bounds leave room for the
    /// tile itself.
    /// </summary>
    private static bool IsInPlayfield(Tile tile) =>
        tile is { x: >= 0 and <= (Level.WIDTH - 1) * Level.TILE_SIZE, y: >= 0 and <= (Level.HEIGHT - 1) * Level.TILE_SIZE };

    /// <summary>Only the first lesson needs fixed icons; the dealer cannot work around more than one triple.</summary>
    private static void CheckFixedIcons(int number, Level level, Action<bool, string> expect)
    {
        // Icon number 0 means that the file leaves the icon open.
        var fixedTiles = level.allTiles.Where(tile => tile.iconNumber != 0).ToList();
        if (number != 1)
        {
            expect(fixedTiles.Count == 0, "fixes icons");
            return;
        }

        expect(
            fixedTiles.Count == Triple && fixedTiles.TrueForAll(tile => tile is { iconNumber: Designer.LessonIcon, isAccessible: true }),
            "the first lesson needs three free tiles with icon 1");
    }

    private void Report(int number, string fault)
    {
        faults++;
        Console.Error.WriteLine($"level {number}: {fault}");
    }
}
