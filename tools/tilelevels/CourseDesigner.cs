using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Map.Model;

namespace Doravix.TileLevels;

/// <summary>
/// Lays out the course of the map: for every level it looks for a board and settings whose measured difficulty
/// comes closest to what the course asks for there.
/// </summary>
internal sealed class CourseDesigner(int levelsCount, int seed)
{
    /// <summary>No silhouette comes back sooner.</summary>
    public const int SILHOUETTE_PAUSE = 10;

    public const int MIN_TILES = 12;
    public const int MAX_TILES = 140;

    private const int LayoutsPerLevel = 8;
    private const int LayoutsPerSilhouette = 2;
    private const int MaxAttempts = 10;

    /// <summary>How far a level may miss its difficulty, as a share of it. Each attempt allows as much again.</summary>
    private const double MaxError = 0.1;
    private const double Unfair = 10;

    /// <summary>Games played to compare boards, and to be sure of the chosen one.</summary>
    private const int TrialGames = 16;
    private const int FinalGames = 100;

    /// <summary>Boards of a single layer are for learning to match.</summary>
    private const int LastFlatLevel = 8;
    private const int LastLearningLevel = 30;
    private const int ViralPercent = 3;

    /// <summary>Difficulty rises within a wave, and from wave to wave through a land; the next one starts with a breather.</summary>
    private const int WaveLength = 5;

    private const string Flat = "";

    /// <summary>What can be built on a silhouette; <see cref="Relief"/> knows the letters.</summary>
    private static readonly string[] recipes =
    [
        Flat, "=", "h", "n", "r", "c", "=h", "=n", "=r", "hh", "nh", "hn", "r=", "h=", "n=", "=c", "=hh", "=nh", "=hn", "=h=", "=n=", "hnh",
        "h=h", "r=r", "==", "==h", "==n", "==r", "==hh", "=hnh", "=h=h", "=n=h", "n=h=", "h=n=", "===", "===h", "===c", "==h=", "==hnh", "=h=n=",
    ];

    private static readonly int[] iconCounts = [6, 8, 10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 30, 33, 36, 40];

    private readonly Random random = new(seed);
    private readonly List<Silhouette> silhouettes = Silhouette.LoadAll();
    private readonly List<LevelDesign> course = [];

    public IReadOnlyList<LevelDesign> Design()
    {
        while (course.Count < levelsCount)
        {
            course.Add(DesignLevel(course.Count + 1));
            Console.Write($"\rdesigned {course.Count}/{levelsCount}");
        }
        Console.WriteLine();
        // Different recipes may end in the same board.
        while (course.FindIndex(design => course.Find(design.HasBoardOf) != design) is >= 0 and var twin)
            course[twin] = DesignLevel(twin + 1);
        return course;
    }

    /// <summary>The peak of each wave, once the player knows the game.</summary>
    public static bool IsHard(int number) => number > LastLearningLevel && number % WaveLength == 0;

    /// <summary>Where the level lies on its wave, from 0 (breather) to 1 (peak).</summary>
    private static double PlaceOnWave(int number) => (number - 1) % WaveLength / (WaveLength - 1.0);

    /// <summary>Where the level lies in its land, from 0 (arrival) to 1 (last peak).</summary>
    private static double PlaceInLand(int number) => Land.PlaceOf(number) / (MapModel.LEVELS_PER_LAND - 1.0);

    /// <summary>The wanted difficulty, from a dozen looks to about 340 on the last peak.</summary>
    private double TargetLooks(int number) => (16 + 270 * Progress(number)) * (0.72 + 0.32 * PlaceOnWave(number) + 0.16 * PlaceInLand(number));

    /// <summary>Boards grow from 14 tiles to about 130, quickly at first.</summary>
    private double TargetTiles(int number) => 14 + 105 * Math.Pow(Progress(number), 0.75) * (0.9 + 0.2 * PlaceOnWave(number));

    /// <summary>How much of the course lies behind, 0 to 1.</summary>
    private double Progress(int number) => (number - 1.0) / (levelsCount - 1);

    private LevelDesign DesignLevel(int number)
    {
        for (int attempt = 0; attempt < MaxAttempts; attempt++)
        {
            LevelDesign[] layouts = ChooseLayouts(number, attempt);
            var trials = new (LevelDesign Design, double Error)[layouts.Length];
            Parallel.For(0, layouts.Length, i => trials[i] = Tune(layouts[i], number));
            foreach ((LevelDesign design, _) in trials.Where(trial => trial.Error < MaxError * (attempt + 1)).OrderBy(trial => trial.Error))
            {
                if (Measure(design, number, FinalGames).IsFairFor(number))
                    return design;
            }
        }
        throw new InvalidOperationException($"Level {number}: no fair board comes close to the wanted difficulty");
    }

    /// <summary>Layouts of about the right size, from the silhouettes that were used least.</summary>
    private LevelDesign[] ChooseLayouts(int number, int attempt)
    {
        IEnumerable<Silhouette> near = course
            .Where((_, index) => Math.Abs(index + 1 - number) is > 0 and < SILHOUETTE_PAUSE).Select(design => design.Silhouette);
        return [.. silhouettes
            .Except(near)
            .Where(Land.Of(number).Shows)
            .OrderBy(silhouette => course.Count(design => design.Silhouette == silhouette))
            .ThenBy(_ => random.Next())
            .SelectMany(silhouette => ChooseRecipes(silhouette, number, attempt))
            .Take(LayoutsPerLevel)];
    }

    private IEnumerable<LevelDesign> ChooseRecipes(Silhouette silhouette, int number, int attempt)
    {
        double tiles = TargetTiles(number);
        LevelSettings settings = SettingsFor(number);
        return recipes
            .Where(recipe => recipe != Flat || number <= LastFlatLevel)
            .Where(recipe => !course.Exists(design => design.Silhouette == silhouette && design.Recipe == recipe))
            .Select(recipe => LevelDesign.Create(silhouette, recipe, settings))
            .OfType<LevelDesign>()
            .Where(design => design.TilesCount is >= MIN_TILES and <= MAX_TILES && Math.Abs(design.TilesCount - tiles) <= Math.Max(4, tiles * 0.12) * (1 + attempt * 0.2))
            .OrderByDescending(design => design.Recipe.Contains(Land.Of(number).Step))
            .ThenBy(_ => random.Next())
            .Take(LayoutsPerSilhouette);
    }

    private static LevelSettings SettingsFor(int number) => new(
        Icons: 0,
        ShuffleInterval: number switch { < 10 => 0, < 60 => 6, < 120 => 5, _ => 4 },
        BottomShuffles: number switch { < 60 => 0, < 120 => 1, _ => 2 },
        ViralPercent: Land.HasSlimes(number) ? ViralPercent : 0);

    /// <summary>More icons make a board harder, so the right number is found by halving.</summary>
    private (LevelDesign Design, double Error) Tune(LevelDesign layout, int number)
    {
        (LevelDesign, double Error) best = (layout, double.PositiveInfinity);
        int low = 0;
        int high = iconCounts.Length - 1;
        while (low <= high)
        {
            int middle = (low + high) / 2;
            LevelDesign design = layout with { Settings = layout.Settings with { Icons = iconCounts[middle] } };
            Measurement measurement = Measure(design, number, TrialGames);
            double deviation = Math.Log(measurement.Looks / TargetLooks(number));
            double error = Math.Abs(deviation) + (measurement.IsFairFor(number) ? 0 : Unfair);
            if (error < best.Error)
                best = (design, error);
            if (deviation > 0 || !measurement.IsFairFor(number))
                high = middle - 1;
            else
                low = middle + 1;
        }
        return best;
    }

    private static Measurement Measure(LevelDesign design, int number, int games) => LevelMeter.Measure(design.ToJson(BoosterName.None, false), number, games);
}
