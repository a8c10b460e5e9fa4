/*
 * Turns the booster JSON into Booster objects. Read walks the members of the root object,
 * ReadBooster builds one booster from each, and ReadLevels and ReadLevel build its level list. A
 * failure at any step ends the whole read.
 */
namespace Quillster.Mahjong.Game.Model.Boosters;

/// <summary>Reads the booster file.</summary>
internal static class BoostersConfig
{
    private const string FILE = "101_MAHJONG/Config/Boosters";

    /// <summary>All boosters in the order of the file. They only become known when the whole file is sound.</summary>
    public static List<Booster> Read() =>
        [.. DataNode.Parse(FILE, FileUtil.LoadTextResource(FILE)).Members().Select(member => ReadBooster(member.Name, member.Value))];

    /// <summary>
    /// Parsing the name inside node.Read turns an unknown name into a DataFileException that gives
    /// file and place.
    /// </summary>
    private static Booster ReadBooster(string name, DataNode node)
    {
        var booster = new Booster(node.Read(_ => EnumUtil.Parse<BoosterName>(name)))
        {
            // The null fills index 0, so the file's first level sits at levels[1].
            levels = [null, .. node["levels"].Read(ReadLevels)],
            description = node["description"].AsString(),
            unlockText = node["unlockText"].AsString(),
            reelIndex = node["reelIndex"].AsInt(),
            position = node["position"].AsInt(),
            friendlyName = node["friendlyName"].AsString(),
            friendlyBombName = node["friendlyBombName"].AsString(),
            unlockLevel = node["unlockLevel"].AsInt(),
        };
        // Runs after the initializer, so the configured values are already set.
        booster.Load();
        return booster;
    }

    private static List<BoosterLevel> ReadLevels(DataNode node)
    {
        List<BoosterLevel> levels = [.. node.Items().Select(ReadLevel)];
        // An empty list fails this pattern too.
        return levels is [{ cards: <= 0 }, ..] ? levels : throw new FormatException("The first level must come without cards");
    }

    private static BoosterLevel ReadLevel(DataNode node) =>
        new(node.Find("movesSavedCount")?.AsInt() ?? 0, node.Find("timeSaved")?.AsInt() ?? 0, node["cards"].AsInt());
}
