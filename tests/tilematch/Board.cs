using System.Globalization;

namespace Doravix.TileMatch.Tests;

/// <summary>
/// Small boards drawn as text. A layer is written as rows separated by "/", a row as tile slots: "_" for none,
/// otherwise a tile's letter and its icon. Two digits before the letter shift the tile right and down by cells.
/// </summary>
internal static class Board
{
    private const string EMPTY = """{ "layers": [{ "rows": [] }], "goals": [] }""";

    /// <summary>A level with these playing layers, from the bottom up, and nothing but their tiles.</summary>
    public static Level Create(params string[] layers) => Create(5, layers);

    public static Level Create(int number, string[] layers)
    {
        var level = new Level("Map", number, EMPTY);
        foreach (string rows in layers)
            AddLayer(level, rows);
        level.Validate();
        level.goals.Add(new TilesGoal { requiredCount = -1 });
        return level;
    }

    /// <summary>The tile that covers the slot on a playing layer, counted from 1.</summary>
    public static Tile At(this Level level, int column, int row, int layer = 1) =>
        level.layers[layer].GetTileAtPosition(2 * column, 2 * row) ?? throw new InvalidOperationException($"No tile at {column}/{row} on layer {layer}");

    public static T At<T>(this Level level, int column, int row, int layer = 1) where T : Tile => (T)level.At(column, row, layer);

    /// <summary>Touches two tiles one after the other, as a player does.</summary>
    public static void Touch(this Level level, Tile first, Tile second)
    {
        Assert.True(first.isAccessible && second.isAccessible);
        first.FlipSelected();
        second.FlipSelected();
    }

    private static void AddLayer(Level level, string rows)
    {
        Layer layer = level.AddLayer();
        string[][] slots = [.. rows.Split('/').Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        for (int row = 0; row < slots.Length; row++)
        {
            for (int column = 0; column < slots[row].Length; column++)
            {
                if (slots[row][column] != "_")
                    AddTile(level, layer, 2 * column, 2 * row, slots[row][column]);
            }
        }
    }

    private static void AddTile(Level level, Layer layer, int x, int y, string token)
    {
        if (char.IsDigit(token[0]))
        {
            x += token[0] - '0';
            y += token[1] - '0';
            token = token[2..];
        }
        Tile tile = TileFactory.NewInstanceByShortType(token[..1]);
        if (tile is IconTile iconTile && token.Length > 1)
            iconTile.iconNumber = int.Parse(token[1..], CultureInfo.InvariantCulture);
        tile.level = level;
        tile.name = $"{token}_L{layer.index}_Y{y}_X{x}";
        tile.x = x;
        tile.y = y;
        tile.layer = layer;
        level.allTiles.Add(tile);
    }
}
