/*
 * Turns a designed course into numbered level files and the index that lists them. Write chooses
 * the boosters first, then empties the folder, writes one file per design and saves the index
 * last, with its entries in level order.
 */
using System.Globalization;
using System.Text;
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>Writes the level files and their index into the resources.</summary>
internal static class LevelFiles
{
    public static void Write(string resources, IReadOnlyList<LevelDesign> course)
    {
        BoosterName[] boosters = ChooseBoosters(resources, course.Count);
        string folder = Path.Combine(resources, LevelLoader.LEVELS_FOLDER, Level.MAP_GROUP);
        Directory.CreateDirectory(folder);
        // Clears out files of an earlier course, which would otherwise stay behind when the new
        // one is shorter.
        foreach (string old in Directory.GetFiles(folder, "*.json"))
            File.Delete(old);

        var entries = new List<string>();
        for (int number = 1; number <= course.Count; number++)
        {
            string file = string.Create(CultureInfo.InvariantCulture, $"{number:000}.json");
            bool hard = CourseDesigner.IsHard(number);
            (LevelDesign design, BoosterName booster) = (course[number - 1], boosters[number - 1]);
            // Bubbles go in before ToJson runs, since they decide both the floor layer and the
            // goals of the file.
            if (booster == BoosterName.Breaker)
                design = Bubbles.AddTo(design, number, resources);
            File.WriteAllText(Path.Combine(folder, file), design.ToJson(booster, hard, Land.HasStars(number)));
            entries.Add($"    {{ \"path\": \"{Level.MAP_GROUP}/{file}\", \"hard\": {(hard ? "true" : "false")}, \"mode\": \"{Level.Mode.Solve}\" }}");
        }
        var index = new StringBuilder("{\n  \"levels\": [\n").AppendJoin(",\n", entries).Append("\n  ]\n}\n");
        File.WriteAllText(Path.Combine(resources, LevelConfig.INDEX_FILE), index.ToString());
    }

    private static BoosterName[] ChooseBoosters(string resources, int levelsCount)
    {
        using var host = SilentServices.CreateHost(0, resources);
        // The spread fills the array before the host is disposed; a lazy sequence would run
        // CourseBooster.Of too late.
        return [.. Enumerable.Range(1, levelsCount).Select(CourseBooster.Of)];
    }
}
