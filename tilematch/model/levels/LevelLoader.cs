/*
 * Turns a level's JSON text into settings, layers of tiles and goals on the given Level. Load
 * finds the path in the level index and reads the file, while the public LoadFromString takes the
 * text directly. Both end in the private overload, which fixes the order: settings, layers from
 * the floor up, goals, validation, and only then the goals' own set-up on the validated board.
 * Playing tiles get no icons here; LevelInitializer deals them out according to these settings.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Fills a new level from its file: settings, board and goals.</summary>
public sealed partial class LevelLoader(Level level)
{
    public const string LEVELS_FOLDER = "101_MAHJONG/Config/Levels/";

    private const string DEFAULT_MODIFIED_AT = "2016-01-01 00:00:00Z";
    private const string EMPTY_SLOT = "_";

    /// <summary>Loads the file that the level index names for the level.</summary>
    public void Load()
    {
        LevelConfig config = LevelConfig.FindByLevelGroupAndLevelNumber(level.levelGroup, level.number)
            ?? throw new DataFileException("Cannot find level", LevelConfig.INDEX_FILE, Invariant($"{level.levelGroup}/{level.number}"));
        string file = LEVELS_FOLDER + config.path;
        LoadFromString(FileUtil.LoadTextFile(file), file);
    }

    public void LoadFromString(string levelJsonText) =>
        LoadFromString(levelJsonText, Invariant($"level {level.levelGroup}/{level.number}"));

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);

    private void LoadFromString(string levelJsonText, string file)
    {
        DataNode root = DataNode.Parse(file, levelJsonText);
        LoadSettings(root);
        foreach (DataNode layer in root["layers"].Items())
            LoadLayer(layer);

        foreach (DataNode goal in root["goals"].Items())
            level.goals.Add(goal.Read(LoadGoal));
        // Layer 0 is the floor, so more than one layer means that the level has room for playing
        // tiles; without goals of its own it then gets a tiles goal.
        if (level.goals.Count == 0 && level.layers.Count > 1)
            level.goals.Add(new TilesGoal { requiredCount = -1 });

        level.Validate();
        root["goals"].Read(_ => InitializeGoals());
    }

    /// <summary>
    /// An unknown name counts as no booster instead of stopping the load.
    /// </summary>
    private static BoosterName ReadBoosterName(DataNode node) =>
        EnumUtil.TryParse(node.AsString(), out BoosterName name) ? name : BoosterName.None;

    private void LoadSettings(DataNode root)
    {
        // Each setting is optional: Find yields null for a missing entry and the default steps in.
        // A date that is present but not in the "u" format still throws.
        level.modifiedAt = root.Find("modifiedAt")?.Read(node => ParseModifiedAt(node.AsString())) ?? ParseModifiedAt(DEFAULT_MODIFIED_AT);
        level.name = root.Find("name")?.AsString() ?? Invariant($"Level {level.number}");
        level.comment = root.Find("comment")?.AsString() ?? "";
        level.hard = root.Find("hard")?.AsBool() ?? false;
        level.boosterName = root.Find("boosterName")?.Read(ReadBoosterName) ?? BoosterName.None;
        level.boosterLevel = root.Find("boosterLevel")?.AsInt() ?? 1;
        level.iconsCount = root.Find("iconsCount")?.Read(ReadIconsCount) ?? 25;
        level.minIconNumber = root.Find("minIconNumber")?.Read(ReadIconNumber) ?? 0;
        // Together with minIconNumber this must span at least iconsCount icons, or
        // InitializeIconNumbers throws: 0 to 9 offers 10 icons, too few for the default of 25.
        level.maxIconNumber = root.Find("maxIconNumber")?.Read(ReadIconNumber) ?? Level.ICON_NUMBERS_COUNT - 1;
        level.keysCount = root.Find("keysCount")?.AsInt() ?? 0;
        level.bombsPercent = root.Find("bombsPercent")?.AsInt() ?? 5;
        level.viralSpawnTilesPercent = root.Find("viralSpawnTilesPercent")?.AsInt() ?? 0;
        level.iconShuffleIntervalStart = root.Find("iconShuffleIntervalStart")?.AsInt() ?? 5;
        // With both intervals at 5, ShuffleIconsRandomly works on every fifth candidate however
        // many tiles remain; 0 for both turns it off.
        level.iconShuffleIntervalEnd = root.Find("iconShuffleIntervalEnd")?.AsInt() ?? 5;
        level.bottomShuffleCount = root.Find("bottomShuffleCount")?.AsInt() ?? 0;
        level.floorTilesSpawnInterval = root.Find("floorTilesSpawnInterval")?.AsInt() ?? 7;
    }

    /// <summary>
    /// The Z in the "u" format is only a literal, so the styles are needed to make the result UTC.
    /// </summary>
    private static DateTime ParseModifiedAt(string text) =>
        DateTime.ParseExact(text, "u", CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal);

    /// <summary>
    /// The numbers index the initializer's icon counts, an array of ICON_NUMBERS_COUNT entries,
    /// hence the excluded upper end.
    /// </summary>
    private static int ReadIconNumber(DataNode node) => node.AsInt() is >= 0 and < Level.ICON_NUMBERS_COUNT and int number
        ? number
        : throw new FormatException(Invariant($"Icons are numbered 0 to {Level.ICON_NUMBERS_COUNT - 1}"));

    private static int ReadIconsCount(DataNode node) =>
        node.AsInt() is > 0 and int count ? count : throw new FormatException("A level needs at least one icon");

    private void LoadLayer(DataNode node)
    {
        Layer layer = level.AddLayer();
        int rowIndex = 0;
        foreach (DataNode row in node["rows"].Items())
        {
            int y = Level.TILE_SIZE * rowIndex++;
            row.Read(text => LoadRow(text.AsString(), y, layer));
        }
    }

    /// <summary>Puts a row's tiles on the layer; each token stands for one tile slot.</summary>
    private int LoadRow(string row, int y, Layer layer)
    {
        // Without Trim a leading blank would yield an empty first token, which LoadTile rejects.
        // An empty row yields one as well, so free slots must be written as "_".
        string[] tokens = Blanks().Split(row.Trim());
        for (int slot = 0; slot < tokens.Length; slot++)
            LoadTile(tokens[slot], Level.TILE_SIZE * slot, y, layer);
        return tokens.Length;
    }

    /// <summary>
    /// A token is an optional shift in cells (right, down), the tile's letter, its parameter and its add-ons.
    /// Only floor tiles come as the file says; every playing tile starts as a standard tile without an icon.
    /// </summary>
    private void LoadTile(string token, int x, int y, Layer layer)
    {
        Match match = Token().Match(token);
        if (!match.Success)
            throw new FormatException("Wrong tile format: " + token);
        string type = match.Groups["type"].Value;
        if (type == EMPTY_SLOT)
            return;

        bool isFloor = type is "F" or "g";
        // Layer 0 takes only the floor letters and the layers above only other ones; empty slots
        // have returned before this and may lie on either.
        if (isFloor != (layer.index == 0))
            throw new FormatException(isFloor ? "Floor tile above the floor: " + token : "Playing tile on the floor: " + token);

        string shift = match.Groups["shift"].Value;
        if (shift.Length > 0)
        {
            // Token guarantees two digits, so subtracting '0' gives 0 to 9: "10s" moves the tile
            // one cell to the right and none down.
            x += shift[0] - '0';
            y += shift[1] - '0';
        }
        Tile tile = TileFactory.NewInstanceByShortType(isFloor ? type : "s");
        tile.level = level;
        tile.x = x;
        tile.y = y;
        tile.name = Invariant($"Tile_L{layer.index}_Y{y}_X{x}");
        if (isFloor)
            LoadAddOn(tile, match.Groups["rest"].Value);
        tile.layer = layer;
        level.allTiles.Add(tile);
    }

    private static void LoadAddOn(Tile tile, string parameterAndAddOns)
    {
        // The part before the first plus is the parameter and is dropped. Without a plus Split
        // gives one element, and the range leaves an empty array.
        string[] addOns = parameterAndAddOns.Split('+')[1..];
        if (addOns.Length > 1)
            throw new FormatException("Found more than one addon! " + string.Join(", ", addOns));
        if (addOns.Length == 1)
            tile.AddAddOn(AddOnFactory.NewInstanceByShortType(addOns[0], tile));
    }

    private static Goal LoadGoal(DataNode node)
    {
        Goal goal = GoalFactory.NewInstance(node["name"].AsString());
        goal.requiredCount = node.Find("requiredCount")?.AsInt() ?? 0;
        if (goal is ClearGoal clearGoal)
            clearGoal.number = node.Find("number")?.AsInt() ?? 0;
        return goal;
    }

    private int InitializeGoals()
    {
        foreach (Goal goal in level.goals)
        {
            goal.Initialize(level);
            goal.Update(level);
        }
        return level.goals.Count;
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();

    /// <summary>
    /// "12s" gives shift 12 and type s, while a lone "s" has no shift. The underscore of an empty
    /// slot is matched by \w too.
    /// </summary>
    [GeneratedRegex(@"^(?<shift>[0-9]{2})?(?<type>\w)(?<rest>.*)$")]
    private static partial Regex Token();
}
