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
        using var host = SilentServices.CreateHost(0, resources);
        string folder = Path.Combine(resources, LevelLoader.LEVELS_FOLDER, Level.MAP_GROUP);
        Directory.CreateDirectory(folder);
        foreach (string old in Directory.GetFiles(folder, "*.json"))
            File.Delete(old);

        var entries = new List<string>();
        for (int number = 1; number <= course.Count; number++)
        {
            string file = string.Create(CultureInfo.InvariantCulture, $"{number:000}.json");
            bool hard = CourseDesigner.IsHard(number);
            File.WriteAllText(Path.Combine(folder, file), course[number - 1].ToJson(ChooseBooster(number), hard, Land.HasStars(number)));
            entries.Add($"    {{ \"path\": \"{Level.MAP_GROUP}/{file}\", \"hard\": {(hard ? "true" : "false")}, \"mode\": \"{Level.Mode.Solve}\" }}");
        }
        var index = new StringBuilder("{\n  \"levels\": [\n").AppendJoin(",\n", entries).Append("\n  ]\n}\n");
        File.WriteAllText(Path.Combine(resources, LevelConfig.INDEX_FILE), index.ToString());
    }

    /// <summary>A booster has its entrance at the level that unlocks it; afterwards those known take turns.</summary>
    private static BoosterName ChooseBooster(int number)
    {
        List<Booster> known = [.. Booster.FindAll().Where(booster => booster.reelIndex >= 0 && booster.unlockLevel <= number)];
        if (known.Count == 0)
            return BoosterName.None;
        return (known.Find(booster => booster.unlockLevel == number) ?? known[number % known.Count]).name;
    }
}
