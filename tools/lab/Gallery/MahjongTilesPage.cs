/*
 * Starts level 3 through MahjongStage, gives it up and starts a level built here in its place.
 * CreateLevel parses the board text, swaps the first three rows of layer 1 for the special tiles
 * in rows, and then puts add-ons on chosen tiles. At and Replace do the lookup and the swap by
 * column and row.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.NPlayers.Mahjong;
using Quillster.Mahjong.Game.Model.AddOns;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;
using Quillster.Mahjong.Game.View;

namespace Doravix.Lab.Gallery;

/// <summary>A level of the tile game with every kind of tile and every marker, to play with.</summary>
internal sealed class MahjongTilesPage : IGalleryPage
{
    /// <summary>
    /// The middle layer must stay filled in all 7 columns and 6 rows, because At expects to find a
    /// tile at every place that rows and the add-ons use.
    /// </summary>
    private const string Board = """
        {
          "name": "Menagerie", "boosterName": "Horizontal", "iconsCount": 8, "iconShuffleIntervalStart": 0, "iconShuffleIntervalEnd": 0,
          "layers": [
            { "rows": ["_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "F F _ _ _ g F"] },
            { "rows": ["s s s s s s s", "s s s s s s s", "s s s s s s s", "s s s s s s s", "s s s s s s s", "s s s s s s s"] },
            { "rows": ["_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ _ _ _ _ _ _", "_ s s _ s s _", "_ _ s _ s _ _"] }
          ],
          "goals": [{ "name": "clear", "number": 1, "requiredCount": 1 }, { "name": "tiles", "requiredCount": -1 }]
        }
        """;

    /// <summary>
    /// The outer index is the row and the inner one the column. Factories are kept rather than
    /// tiles, so each level built gets new objects of its own.
    /// </summary>
    private static readonly Func<Tile>[][] rows =
    [
        [() => new KeyTile(), () => new IceTile(), () => new StandardTile(), () => new IceTile(), () => new MultiTile(), () => new Multi3Tile(), () => new KeyTile()],
        [() => new LockTile(), () => new ViralSpawnTile(), () => new SingleTile(), () => new MultiBlockingTile(), () => new WildcardTile(),
            () => new ViralSpawnTile(), () => new MovesChangerTile()],
        [() => new HorizontalBoosterTile(), () => new VerticalBoosterTile(), () => new MagnetBoosterTile(), () => new SwitchBoosterTile(),
            () => new RainBoosterTile(), () => new BreakerBoosterTile(), () => new FixerBoosterTile()],
    ];

    public string Name => "mahjongtiles";

    public void Build(World world) => MahjongStage.Build(world, level: 3, PlayCo);

    private static IEnumerator PlayCo()
    {
        LevelView.instance!.GiveUp();
        // One frame passes between giving up the old level and starting the new one.
        yield return null;
        MahjongController.instance!.StartLevel(CreateLevel());
    }

    /// <summary>The level as it comes from its text, with other tiles in place of the plain ones.</summary>
    private static Level CreateLevel()
    {
        var level = new Level("Lab", 1, Board) { totalMovesCount = 60 };
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < rows[row].Length; column++) Replace(level, column, row, rows[row][column]());
        // Add-ons come after the replacement, since one added earlier would sit on the tile that
        // is taken away. Column 2 of row 0 is the StandardTile by now; row 5 lies beyond the three
        // replaced rows and still has the tiles from the text.
        At(level, 2, 0).AddAddOn<EnclosedAddOn>();
        At(level, 1, 5).AddAddOn<FixerAddOn>();
        At(level, 2, 5).AddAddOn<MoveAddOn>();
        At(level, 3, 5).AddAddOn<TimeAddOn>();
        At(level, 4, 5).AddAddOn<ViralAddOn>();
        At(level, 5, 5).AddAddOn<FogAddOn>();
        return level;
    }

    /// <summary>
    /// Tile positions are in units of TILE_SIZE, so column 4 of row 5 is looked up at 4 and 5 times
    /// that size.
    /// </summary>
    private static Tile At(Level level, int column, int row) => level.layers[1].GetTileAtPosition(column * Level.TILE_SIZE, row * Level.TILE_SIZE)!;

    private static void Replace(Level level, int column, int row, Tile tile)
    {
        // The new tile learns its level before it takes the place of the old one, which At must
        // still be able to find at that moment.
        tile.level = level;
        tile.ReplaceAtPosition(At(level, column, row), false);
    }
}
