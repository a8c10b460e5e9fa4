/*
 * Checks how level files and their index are read, and how faults in them are reported. A Level
 * given a text parses it directly; without one it looks up its path in the index through
 * LevelConfig and reads the text found there. Services.Texts stands for the files, with keys that
 * lack the .json ending, while error messages add it. A fault surfaces as a DataFileException that
 * carries the problem, the file and the place inside it.
 */
namespace Doravix.TileMatch.Tests;

public sealed class LevelFileTests : ModelTest
{
    private const string INDEX = "101_MAHJONG/Config/Levels";
    /// <summary>
    /// Layer 0 is the floor, left empty here. With no goals listed, the level makes a tiles goal of
    /// its own.
    /// </summary>
    private const string SOUND_LEVEL = """{ "layers": [{ "rows": [] }, { "rows": ["s s"] }], "goals": [] }""";

    [Fact]
    public void A_bare_level_gets_the_defaults_and_a_tiles_goal()
    {
        var level = new Level("Map", 7, SOUND_LEVEL);

        Assert.Equal(("Level 7", 25, 0, 41, BoosterName.None, 1, 5, 7),
            (level.name, level.iconsCount, level.minIconNumber, level.maxIconNumber, level.boosterName, level.boosterLevel, level.bombsPercent, level.floorTilesSpawnInterval));
        Assert.Equal((5, 5, 0, 0), (level.iconShuffleIntervalStart, level.iconShuffleIntervalEnd, level.bottomShuffleCount, level.viralSpawnTilesPercent));
        Assert.Equal(new DateTime(2016, 1, 1, 0, 0, 0, DateTimeKind.Utc), level.modifiedAt);
        // The goal's count comes from the two tiles in the rows.
        Assert.Equal(2, Assert.IsType<TilesGoal>(Assert.Single(level.goals)).remainingCount);
        Assert.Equal("level0007", level.levelTrackingName);
    }

    [Fact]
    public void Tokens_place_standard_tiles_whatever_their_letter()
    {
        // Repeated and outer spaces do not count as cells. The row index 2 gives y 4, and the
        // cells 1, 2 and 4 give x 2, 4 + 1 for the shift, and 8.
        var level = new Level("Map", 1, """{ "layers": [{ "rows": ["F"] }, { "rows": ["_", "_", " _ s  10s _ l8+e "] }], "goals": [] }""");

        Assert.Equal([("Tile_L1_Y4_X2", 2, 4), ("Tile_L1_Y4_X5", 5, 4), ("Tile_L1_Y4_X8", 8, 4)], level.remainingTiles.Select(tile => (tile.name!, tile.x, tile.y)));
        // Neither the number nor the add-on of "l8+e" survives, as the tile becomes a plain one
        // whose icon is still to be dealt.
        Assert.All(level.remainingTiles, tile => Assert.True(tile is StandardTile { iconNumber: -1, addOn: null }));
        Assert.True(Assert.Single(level.allFloorTiles).blocked);
    }

    [Theory]
    [InlineData("""{ "layers": [""", "No valid JSON", "line 1, byte 14")]
    [InlineData("""{ "goals": [] }""", "\"layers\" is missing", "the top")]
    [InlineData("""{ "iconsCount": "many", "layers": [], "goals": [] }""", "Expected number, found string", "iconsCount")]
    [InlineData("""{ "name": "\ud800", "layers": [], "goals": [] }""", "Cannot read incomplete UTF-16 JSON text as string with missing low surrogate.", "name")]
    [InlineData("""{ "maxIconNumber": 42, "layers": [], "goals": [] }""", "Icons are numbered 0 to 41", "maxIconNumber")]
    [InlineData("""{ "boosterName": "Cannon", "layers": [], "goals": [] }""", "Cannon is no BoosterName", "boosterName")]
    [InlineData("""{ "layers": [{ "rows": [] }, { "rows": ["s", "?"] }], "goals": [] }""", "Wrong tile format: ?", "layers[1].rows[1]")]
    [InlineData("""{ "layers": [{ "rows": [] }, { "rows": ["10s s"] }], "goals": [] }""",
        "Layer 1 already has a tile at 2/0: Tile_L1_Y0_X1 (Tile_L1_Y0_X2 wants to go there)", "layers[1].rows[0]")]
    [InlineData("""{ "layers": [{ "rows": ["F+f"] }], "goals": [] }""", "FogAddOn is not compatible with FloorTile", "layers[0].rows[0]")]
    [InlineData("""{ "layers": [{ "rows": ["F+f+e"] }], "goals": [] }""", "Found more than one addon! f, e", "layers[0].rows[0]")]
    [InlineData("""{ "layers": [], "goals": [{ "name": "run" }] }""", "Unknown goal: run", "goals[0]")]
    [InlineData("""{ "layers": [], "goals": [{ "name": "tiles" }] }""", "required count must be -1 (auto)", "goals")]
    public void A_damaged_level_names_the_fault_its_file_and_its_place(string text, string problem, string place)
    {
        Services.Texts[INDEX] = """{ "levels": [{ "path": "Map/broken.json", "hard": false, "mode": "Solve" }] }""";
        Services.Texts["101_MAHJONG/Config/Levels/Map/broken"] = text;

        var error = Assert.Throws<DataFileException>(() => new Level("Map", 1));

        Assert.Equal($"{problem} (101_MAHJONG/Config/Levels/Map/broken.json, at {place})", error.Message);
        // A failed load must not spoil the next one.
        Assert.Single(new Level("Map", 2, SOUND_LEVEL).goals);
    }

    [Fact]
    public void The_index_numbers_the_levels_of_each_group_from_one()
    {
        Services.Texts[INDEX] = """
            { "levels": [
                { "path": "Map/a.json", "hard": false, "mode": "Solve" },
                { "path": "Map/b.json", "hard": true, "mode": "Time" },
                { "path": "Extra/c.json", "hard": false, "mode": "Moves" }] }
            """;

        // Numbers follow the order within a group, so c.json is third in the index but level 1 of
        // Extra.
        Assert.Equal("Map/b.json", LevelConfig.FindByLevelGroupAndLevelNumber("Map", 2)?.path);
        Assert.Equal("Extra/c.json", LevelConfig.FindByLevelGroupAndLevelNumber("Extra", 1)?.path);
        Assert.Null(LevelConfig.FindByLevelGroupAndLevelNumber("Map", 0));
        // A lookup that finds nothing returns null quietly; it is the Level constructor that warns
        // and throws.
        Assert.Empty(Services.Warnings);
        Assert.Throws<DataFileException>(() => new Level("Map", 3));
        Assert.Equal(["Cannot find level Map/3"], Services.Warnings);
    }

    [Fact]
    public void A_damaged_index_can_be_mended_while_the_game_runs()
    {
        // Modes are case-sensitive, so "solve" is refused, and the second entry is named as
        // levels[1].
        Services.Texts[INDEX] = """{ "levels": [{ "path": "Map/a.json", "hard": false, "mode": "Solve" }, { "path": "Map/b.json", "hard": false, "mode": "solve" }] }""";
        var error = Assert.Throws<DataFileException>(LevelConfig.Load);
        Assert.Equal(("101_MAHJONG/Config/Levels.json", "levels[1].mode"), (error.File, error.Place));

        Services.Texts[INDEX] = """{ "levels": [{ "path": "Map/a.json", "hard": false, "mode": "Solve" }] }""";
        // No explicit Load is needed: the failed attempt is not kept, so the lookup reads the
        // mended text.
        Assert.Equal(1, LevelConfig.FindByLevelGroupAndLevelNumber("Map", 1)?.levelNumber);
    }
}
