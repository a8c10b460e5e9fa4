/*
 * Checks how level text turns into tiles and how damaged files are reported. The first tests feed
 * single layers or tokens to the loader; the later ones pass whole JSON texts and compare the
 * complete message, which names the file and the place in it. Texts go in directly, so no broken
 * file has to lie on the disk.
 */
using Harrowmint.Doravix.TapMatch.Game.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.Games.TapMatch.Tests;

public class LevelLoaderTests
{
    /// <summary>
    /// A token takes two columns and a row two lines, counted down from Y 20. Two digits before the
    /// letter shift the tile right and up, and a number behind it fixes the icon. So `11t7` in the
    /// second row after two blanks sits at X 4 + 1 = 5 and Y 18 + 1 = 19.
    /// </summary>
    [Theory]
    [InlineData("t _ t", "Tile_L0_Y20_X0:Tile(0) Tile_L0_Y20_X4:Tile(0)")]
    [InlineData("_/_ _ 11t7", "Tile_L0_Y19_X5:Tile(7)")]
    [InlineData("s 10t12", "Tile_L0_Y20_X0:Tile(0) Tile_L0_Y20_X3:Tile(12)")]
    public void Tokens_become_tiles(string layer, string tiles) =>
        Assert.Equal(tiles, string.Join(' ', TestLevels.Load(layer).allTiles));

    [Theory]
    [InlineData("t", null)]
    [InlineData("s(a note)", null)]
    [InlineData("x", "Unknown shortType: x")]
    [InlineData("t(", "Cannot parse tile: t(")]
    public void A_single_tile_may_carry_a_note(string text, string? error)
    {
        Level level = new();

        // The inner assertion runs inside `Record.Exception`, so a wrong short type shows up as an
        // unexpected message. Both `s` and `t` give the short type "t", and a note in brackets is
        // dropped.
        var exception = Record.Exception(() => Assert.Equal("t", TileFactory.GetShortType(LevelLoader.InstantiateTile(level, text))));

        Assert.Equal(error, exception?.Message);
    }

    [Fact]
    public void A_layer_without_tiles_is_reused()
    {
        var level = TestLevels.Load("t", "_ _", "t");

        // The blank middle layer gets no number of its own; the third takes its place. The next
        // line checks the values used when the JSON leaves them out.
        Assert.Equal(2, level.layers.Count);
        Assert.Equal((20, 5), (level.levelJson.iconsCount, level.levelJson.initializeStackSize));
    }

    /// <summary>
    /// Places in `layers` and `rows` count from 0, lines of the JSON from 1. In `10t t` the first
    /// tile is shifted to columns 1 and 2, while the second wants 2 and 3, so they collide at 2/20.
    /// A null text stands for a missing file, whereas an empty one is invalid JSON.
    /// </summary>
    [Theory]
    [InlineData("""{"layers":[{"rows":["t","t ?"]}]}""", "Wrong tile format: ? (bad.json, layers[0].rows[1])")]
    [InlineData("""{"layers":[{"rows":["t "]}]}""", "Wrong tile format:  (bad.json, layers[0].rows[0])")]
    [InlineData("""{"layers":[{"rows":["5t"]}]}""", "Unknown shortType: 5 (bad.json, layers[0].rows[0])")]
    [InlineData("""{"layers":[{"rows":["10t t"]}]}""", "Layer 0 already has a tile at 2/20: Tile_L0_Y20_X1 (Tile_L0_Y20_X2 wants to go there) (bad.json, layers[0].rows[0])")]
    [InlineData("""{"layers":[{"rows":["t t"]}]}""", "All tiles are blocked: 0 (bad.json, icons)")]
    [InlineData("""{"layers":[{"rows":["t t t t7"]}]}""", "Icon 7 is fixed on 1 tiles, which make no triples (bad.json, icons)")]
    [InlineData("""{"layers":[{"rows":["t99 t99 t99"]}]}""", "No icon 99 in tile set (bad.json, icons)")]
    [InlineData("{\"layers\":[\n{\"rows\":[7]}]}", "Invalid JSON (bad.json, $.layers[0].rows[0], line 2)")]
    [InlineData("""{"layers":null}""", "Invalid JSON (bad.json, $.layers, line 1)")]
    [InlineData("", "Invalid JSON (bad.json, $, line 1)")]
    [InlineData("""{"layers":[{"rows":[null]}]}""", "Wrong tile format:  (bad.json, layers[0].rows[0])")]
    [InlineData("""{"layers":[null]}""", "Missing layer (bad.json, layers[0])")]
    [InlineData("{}", "No tiles (bad.json, layers)")]
    [InlineData(null, "Missing level file (bad.json)")]
    public void A_damaged_file_gives_one_error_with_its_place(string? text, string error)
    {
        var exception = Assert.Throws<LevelFileException>(() => LevelLoader.ReadLevel(text, "bad.json", TestLevels.Dealer(1)));

        Assert.Equal(error.Replace("bad.json", "64_TAPMATCH/Levels/bad.json"), exception.Message);
        // A failed read must not spoil the loader for the next level.
        Assert.NotEmpty(LevelLoader.LoadLevel(2, TestLevels.Dealer(1)).accessibleTiles);
    }

    /// <summary>
    /// Positions begin at 1, so 0 is refused. A null path is caught while the JSON is read, a null
    /// entry only afterwards, hence the different messages.
    /// </summary>
    [Theory]
    [InlineData("""{"levels":[{"chapter":"Chapter01","position":0,"path":"a"}]}""", "Invalid position 0 in levels[0] (Levels.json)")]
    [InlineData("""{"levels":[{"chapter":"Chapter01","position":1,"path":null}]}""", "Invalid JSON (Levels.json, $.levels[0].path, line 1)")]
    [InlineData("""{"levels":[null]}""", "Missing entry levels[0] (Levels.json)")]
    [InlineData("{\n\"levels\"", "Invalid JSON (Levels.json, $, line 2)")]
    public void A_damaged_index_gives_one_error_with_its_place(string text, string error)
    {
        var exception = Assert.Throws<LevelFileException>(() => LevelLoader.ReadLevelConfigs(text));

        Assert.Equal(error.Replace("Levels.json", "64_TAPMATCH/Levels/Levels.json"), exception.Message);
    }

    [Fact]
    public void A_missing_index_is_empty() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => LevelLoader.ReadLevelConfigs(null).GetLevelPath(1));
}
