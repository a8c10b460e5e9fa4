namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>An entry of the level index, which tells which file belongs to which level.</summary>
public sealed class LevelConfig(string levelGroup, int levelNumber, string path, bool hard, Level.Mode mode)
{
    public const string INDEX_FILE = "101_MAHJONG/Config/Levels.json";

    public string levelGroup { get; } = levelGroup;

    /// <summary>1-based number within the group.</summary>
    public int levelNumber { get; } = levelNumber;

    /// <summary>The level file's path below the folder of the levels.</summary>
    public string path { get; } = path;

    public bool hard { get; } = hard;

    public Level.Mode mode { get; } = mode;

    private static Index Loaded => ModelHost.Current.Shared<Index>();

    /// <summary>Reads the index unless it is loaded. A failed read leaves nothing behind, so the next call tries again.</summary>
    public static void Load()
    {
        if (Loaded.Groups is null)
            Loaded.Groups = Read(DataNode.Parse(INDEX_FILE, FileUtil.LoadTextFile(INDEX_FILE)));
    }

    /// <summary>Forgets the index; the next use reads the file again.</summary>
    public static void Reset() => Loaded.Groups = null;

    public static LevelConfig? FindByLevelGroupAndLevelNumber(string levelGroup, int levelNumber)
    {
        List<LevelConfig?> configs = GetLevelConfigsByLevelGroup(levelGroup);
        if (levelNumber >= 0 && levelNumber < configs.Count)
            return configs[levelNumber];
        ModelLog.Warning(FormattableString.Invariant($"Cannot find level {levelGroup}/{levelNumber}"));
        return null;
    }

    /// <summary>The group's entries, level n at position n; position 0 is empty.</summary>
    public static List<LevelConfig?> GetLevelConfigsByLevelGroup(string levelGroup)
    {
        Load();
        return GetOrAddGroup(Loaded.Groups!, levelGroup);
    }

    public static IEnumerable<string> FindAllLevelGroups()
    {
        Load();
        return Loaded.Groups!.Keys;
    }

    public static bool LevelGroupExists(string levelGroup) => FindAllLevelGroups().Contains(levelGroup);

    private static Dictionary<string, List<LevelConfig?>> Read(DataNode root)
    {
        var groups = new Dictionary<string, List<LevelConfig?>>();
        foreach (DataNode entry in root["levels"].Items())
        {
            string path = entry["path"].AsString();
            string group = path.Split('/')[0];
            List<LevelConfig?> configs = GetOrAddGroup(groups, group);
            Level.Mode mode = entry["mode"].Read(node => EnumUtil.Parse<Level.Mode>(node.AsString()));
            configs.Add(new(group, configs.Count, path, entry["hard"].AsBool(), mode));
        }
        return groups;
    }

    private static List<LevelConfig?> GetOrAddGroup(Dictionary<string, List<LevelConfig?>> groups, string name)
    {
        if (!groups.TryGetValue(name, out List<LevelConfig?>? configs))
            groups.Add(name, configs = [null]);
        return configs;
    }

    private sealed class Index
    {
        public Dictionary<string, List<LevelConfig?>>? Groups;
    }
}
