/*
 * Turns level text into a finished board and keeps the level index that says which file is played
 * where. Every LoadLevel overload ends in Build, which places tiles row by row through SetRow and
 * PlaceTile, has the level deal the missing icons, validates it and then tells the listeners of
 * the current world. Format, overflow and dealing errors on that way become a LevelFileException
 * that names the file and the place reached. The index is shared static state, read on first use
 * and kept until another is set.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Game.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>Reads the level index and turns level files into levels.</summary>
public static partial class LevelLoader
{
    public const string LEVELS_FOLDER = "64_TAPMATCH/Levels/";

    private const string INDEX_FILE = LEVELS_FOLDER + LevelConfigs.LEVELS_JSON_FILENAME;

    private const int DEFAULT_INITIALIZE_STACK_SIZE = 5;

    /// <summary>A null where the format wants text or a list is reported as damage, with its place.</summary>
    private static readonly JsonSerializerOptions jsonOptions = new() { RespectNullableAnnotations = true };

    /// <summary>A damaged index is reported to everybody who asks for it, until it can be read.</summary>
    private static LevelConfigs? index;

    /// <summary>A level was built in the present world.</summary>
    public static event Action<Level> OnLevelLoaded
    {
        // Handlers are kept by the world that is current when they are added, so removal must
        // happen while that same world is current.
        add => World.Current.Service<Listeners>().OnLevelLoaded += value;
        remove => World.Current.Service<Listeners>().OnLevelLoaded -= value;
    }

    /// <summary>The game's level index, read when it is first needed. Whoever edits levels may put another in its place.</summary>
    public static LevelConfigs levelConfigs
    {
        // The result is stored only if reading succeeds, so after an exception the next caller
        // reads the file again.
        get => index ??= ReadLevelConfigs(Resources.Text(INDEX_FILE));
        set => index = value;
    }

    public static int GetChapterNumber(string? path) => levelConfigs.GetChapterNumber(path);

    public static int GetLevelNumber(string? path) => levelConfigs.GetLevelNumber(path);

    public static string GetTrackingName(string? path) => levelConfigs.GetTrackingName(path);

    public static Level LoadLevel(string path, LevelInitializer? levelInitializer) =>
        ReadLevel(Resources.Text(LEVELS_FOLDER + path), path, levelInitializer);

    /// <summary>
    /// The number is not capped here: outside the range of played levels GetLevelPath throws, so an
    /// ever-growing number must first go through GetCappedLevelNumber.
    /// </summary>
    public static Level LoadLevel(int levelNumber, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.GetLevelPath(levelNumber), levelInitializer);

    /// <summary>
    /// The lookup can grow the index: asking for position 4 in a chapter with 2 slots adds empty
    /// slots 3 and 4.
    /// </summary>
    public static Level LoadLevel(int chapterNumber, int position, LevelInitializer? levelInitializer) =>
        LoadLevel(levelConfigs.FindOrInitialize(chapterNumber, position).path ?? "", levelInitializer);

    /// <summary>
    /// Build writes its defaults into the object passed in, so the caller's zero counts are changed
    /// too.
    /// </summary>
    public static Level LoadLevel(LevelJson levelJson, LevelInitializer? levelInitializer) =>
        Build(levelJson, null, levelInitializer);

    /// <summary>
    /// Only the JSON is parsed: zeros are not replaced by defaults, and the tile tokens in the rows
    /// are not checked.
    /// </summary>
    public static LevelJson LoadLevelJson(string path) => ReadLevelJson(Resources.Text(LEVELS_FOLDER + path), path);

    public static LevelJson LoadLevelJsonString(string text) => ReadLevelJson(text, null);

    internal static Level ReadLevel(string? text, string path, LevelInitializer? levelInitializer) =>
        Build(ReadLevelJson(text, path), path, levelInitializer);

    internal static LevelConfigs ReadLevelConfigs(string? text)
    {
        try
        {
            // A missing index gives an empty one with a logged warning, whereas a missing level
            // file is an error.
            return new(text == null ? null : Parse<LevelsJson>(text, INDEX_FILE));
        }
        catch (FormatException e)
        {
            throw new LevelFileException(INDEX_FILE, null, e.Message, e);
        }
    }

    /// <summary>Places a row's tiles. <paramref name="y"/> counts whole tiles from the bottom.</summary>
    public static void SetRow(Layer layer, int y, string rowString)
    {
        // An empty row or leading whitespace yields an empty piece, which fails the match below; a
        // cell without a tile must be written as "_".
        var pieces = Whitespace().Split(rowString);
        for (var column = 0; column < pieces.Length; column++)
        {
            if (TilePiece().Match(pieces[column]) is not { Success: true } piece)
                throw new FormatException("Wrong tile format: " + pieces[column]);
            if (piece.Groups["type"].ValueSpan is not "_")
                PlaceTile(layer, column * Level.TILE_SIZE, y * Level.TILE_SIZE, piece);
        }
    }

    /// <summary>Makes a tile from its type letter alone. What may follow in brackets is a note for people.</summary>
    public static Tile InstantiateTile(Level level, string tileString) => NotedTile().Match(tileString) is { Success: true } match
        ? TileFactory.NewInstanceByShortType(match.Groups["type"].Value, level)
        : throw new FormatException("Cannot parse tile: " + tileString);

    /// <summary>The path only serves the error of a damaged text.</summary>
    private static LevelJson ReadLevelJson(string? text, string? path) =>
        Parse<LevelJson>(text ?? throw new LevelFileException(GetFile(path), null, "Missing level file"), GetFile(path));

    private static Level Build(LevelJson levelJson, string? path, LevelInitializer? levelInitializer)
    {
        Level level = new() { path = path, levelJson = levelJson, levelInitializer = levelInitializer };
        // Zero means that the file left the field out, so this has to be settled before the dealer
        // reads it.
        if (levelJson.iconsCount == 0)
            levelJson.iconsCount = Level.ICON_NUMBERS_COUNT;
        if (levelJson.initializeStackSize == 0)
            levelJson.initializeStackSize = DEFAULT_INITIALIZE_STACK_SIZE;

        // Moved along with the work, so that the catch block can tell which layer, row or step
        // failed.
        var place = "layers";
        try
        {
            for (var i = 0; i < levelJson.layers.Length; i++)
            {
                var layer = level.GetFirstEmptyLayer();
                place = string.Create(CultureInfo.InvariantCulture, $"layers[{i}]");
                var rows = levelJson.layers[i]?.rows ?? throw new FormatException("Missing layer");
                for (var j = 0; j < rows.Length; j++)
                {
                    place = string.Create(CultureInfo.InvariantCulture, $"layers[{i}].rows[{j}]");
                    // Rows come top first but y counts from the bottom, so row 0 lands at HEIGHT -
                    // 1.
                    SetRow(layer, Level.HEIGHT - 1 - j, rows[j] ?? "");
                }
            }

            place = "layers";
            if (level.allTiles.Count == 0)
                throw new FormatException("No tiles");
            place = "icons";
            level.Initialize();
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidOperationException)
        {
            // The dealer reports unsolvable or unknown fixed icons as InvalidOperationException,
            // which is why that type is converted as well.
            throw new LevelFileException(GetFile(path), place, e.Message, e);
        }

        // Runs outside the try block, so an exception from here would reach the caller without
        // file or place.
        level.Validate(false);
        // Tools read levels without a world.
        if (World.Exists)
            World.Current.Service<Listeners>().OnLevelLoaded?.Invoke(level);
        return level;
    }

    private static string GetFile(string? path) => path == null ? "level without file" : LEVELS_FOLDER + path;

    private static void PlaceTile(Layer layer, int x, int y, Match piece)
    {
        var tile = TileFactory.NewInstanceByShortType(piece.Groups["type"].Value, layer.level);
        if (piece.Groups["shift"] is { Success: true, ValueSpan: var shift })
        {
            // The shift is in the fine units of x and y, not in whole tiles: "12t7" in column 3
            // gets x = 3 * TILE_SIZE + 1, y raised by 2, and icon 7.
            x += shift[0] - '0';
            y += shift[1] - '0';
        }

        tile.x = x;
        tile.y = y;
        tile.name = string.Create(CultureInfo.InvariantCulture, $"Tile_L{layer.index}_Y{y}_X{x}");
        // A tile without icon text is left for the dealer, which fills the tiles whose number is
        // 0. Text that is not all digits throws and is reported with its row.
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
            // Deserialize returns null for the JSON literal null; text with no content at all
            // throws JsonException instead.
            return JsonSerializer.Deserialize<T>(text, jsonOptions)
                ?? throw new LevelFileException(file, null, "Empty file");
        }
        catch (JsonException e)
        {
            // LineNumber counts from 0, editors count from 1.
            var place = string.Create(CultureInfo.InvariantCulture, $"{e.Path}, line {e.LineNumber + 1}");
            throw new LevelFileException(file, place, "Invalid JSON", e);
        }
    }

    private sealed class Listeners
    {
        public Action<Level>? OnLevelLoaded { get; set; }
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Whitespace();

    /// <summary>Two digits that shift the tile inside its cell, the type letter, the icon.</summary>
    [GeneratedRegex(@"^(?<shift>[0-9]{2})?(?<type>\w)(?<icon>.*)\z")]
    private static partial Regex TilePiece();

    [GeneratedRegex(@"^(?<type>\w+)(\(.*\))?\z")]
    private static partial Regex NotedTile();
}
