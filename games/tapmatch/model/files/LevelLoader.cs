using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using Harrowmint.Doravix.TapMatch.Game.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>Reads the level index and turns level files into levels.</summary>
public static partial class LevelLoader
{
    public const string LEVELS_FOLDER = "64_TAPMATCH/Levels/";

    /// <summary>What a level error names as its file when the level came from no file.</summary>
    private const string NO_FILE = "level without file";

    private const int DEFAULT_INITIALIZE_STACK_SIZE = 5;

    /// <summary>A null where the format wants text or a list is reported as damage, with its place.</summary>
    private static readonly JsonSerializerOptions JsonOptions = new() { RespectNullableAnnotations = true };

    private static LevelConfigs? loadedLevelConfigs;

    public static event Action<Level> OnLevelLoaded = delegate { };

    /// <summary>Gives the text of a resource by its name, or none when there is no such resource.</summary>
    public static Func<string, string?> LoadTextFile { get; set; } = LoadFromProgramFolder;

    /// <summary>The game's level index, read at the first request.</summary>
    public static LevelConfigs levelConfigs
    {
        get => loadedLevelConfigs ??= LoadLevelConfigs();
        set => loadedLevelConfigs = value;
    }

    public static int GetChapterNumber(string? path) => levelConfigs.GetChapterNumber(path);

    public static int GetLevelNumber(string? path) => levelConfigs.GetLevelNumber(path);

    public static string GetTrackingName(string? path) => levelConfigs.GetTrackingName(path);

    public static Level LoadLevel(string path, LevelInitializer? levelInitializer) =>
        Build(LoadLevelJson(path), path, levelInitializer);

    public static Level LoadLevel(int levelNumber, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.GetLevelPath(levelNumber), levelInitializer);

    public static Level LoadLevel(int chapterNumber, int position, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.FindOrInitialize(chapterNumber, position).path ?? "", levelInitializer);

    public static Level LoadLevel(LevelJson levelJson, LevelInitializer? levelInitializer) =>
        Build(levelJson, null, levelInitializer);

    public static LevelJson LoadLevelJson(string path)
    {
        var file = LEVELS_FOLDER + path;
        return Parse<LevelJson>(LoadTextFile(file) ?? throw new LevelFileException(file, null, "Missing level file"), file);
    }

    public static LevelJson LoadLevelJsonString(string text) => Parse<LevelJson>(text, NO_FILE);

    /// <summary>Places a row's tiles. <paramref name="y"/> counts whole tiles from the bottom.</summary>
    public static void SetRow(Layer layer, int y, string rowString)
    {
        var pieces = Whitespace().Split(rowString);
        for (var column = 0; column < pieces.Length; column++)
        {
            if (TilePiece().Match(pieces[column]) is not { Success: true } piece)
                throw new FormatException("Wrong tile format: " + pieces[column]);
            if (piece.Groups["type"].ValueSpan is not "_")
                PlaceTile(layer, column * Level.TILE_SIZE, y * Level.TILE_SIZE, piece);
        }
    }

    private static LevelConfigs LoadLevelConfigs()
    {
        const string file = LEVELS_FOLDER + LevelConfigs.LEVELS_JSON_FILENAME;
        var text = LoadTextFile(file);
        try
        {
            return new(text == null ? null : Parse<LevelsJson>(text, file));
        }
        catch (FormatException e)
        {
            throw new LevelFileException(file, null, e.Message, e);
        }
    }

    private static Level Build(LevelJson levelJson, string? path, LevelInitializer? levelInitializer)
    {
        Level level = new() { path = path, levelJson = levelJson, levelInitializer = levelInitializer };
        if (levelJson.iconsCount == 0)
            levelJson.iconsCount = Level.ICON_NUMBERS_COUNT;
        if (levelJson.initializeStackSize == 0)
            levelJson.initializeStackSize = DEFAULT_INITIALIZE_STACK_SIZE;

        var place = "layers";
        try
        {
            for (var i = 0; i < levelJson.layers.Length; i++)
            {
                var layer = level.GetFirstEmptyLayer();
                for (var j = 0; j < levelJson.layers[i].rows.Length; j++)
                {
                    place = string.Create(CultureInfo.InvariantCulture, $"layers[{i}].rows[{j}]");
                    SetRow(layer, Level.HEIGHT - 1 - j, levelJson.layers[i].rows[j]);
                }
            }

            place = "icons";
            level.Initialize();
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException)
        {
            throw new LevelFileException(path == null ? NO_FILE : LEVELS_FOLDER + path, place, e.Message, e);
        }

        level.Validate(false);
        OnLevelLoaded(level);
        return level;
    }

    private static void PlaceTile(Layer layer, int x, int y, Match piece)
    {
        var tile = TileFactory.NewInstanceByShortType(piece.Groups["type"].Value, layer.level);
        if (piece.Groups["shift"] is { Success: true, ValueSpan: var shift })
        {
            x += shift[0] - '0';
            y += shift[1] - '0';
        }

        tile.x = x;
        tile.y = y;
        tile.name = string.Create(CultureInfo.InvariantCulture, $"Tile_L{layer.index}_Y{y}_X{x}");
        if (piece.Groups["icon"].ValueSpan is { Length: > 0 } icon)
            tile.iconNumber = int.Parse(icon, NumberStyles.None, CultureInfo.InvariantCulture);
        tile.layer = layer;
        layer.level.allTiles.Add(tile);
    }

    private static T Parse<T>(string text, string file)
        where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, JsonOptions)
                ?? throw new LevelFileException(file, null, "Empty file");
        }
        catch (JsonException e)
        {
            var place = string.Create(CultureInfo.InvariantCulture, $"{e.Path}, line {e.LineNumber + 1}");
            throw new LevelFileException(file, place, "Invalid JSON", e);
        }
    }

    private static string? LoadFromProgramFolder(string name)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "resources", name);
        return File.Exists(file) ? File.ReadAllText(file).Trim() : null;
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Whitespace();

    /// <summary>Two digits that shift the tile inside its cell, the type letter, the icon.</summary>
    [GeneratedRegex(@"^(?<shift>[0-9]{2})?(?<type>\w)(?<icon>.*)\z")]
    private static partial Regex TilePiece();
}
