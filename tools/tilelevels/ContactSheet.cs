/*
 * Draws the map's levels as PNG pages of 36 boards. SaveLevels creates the levels while its host
 * is open and passes each page to Save, which gives every board a cell on one canvas. DrawBoard
 * then paints a board layer by layer and leaves each tile to DrawTile.
 */
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;
using Quillster.Mahjong.Map.Model;
using SkiaSharp;

namespace Doravix.TileLevels;

/// <summary>Draws many boards side by side, for looking at them.</summary>
internal static class ContactSheet
{
    private const int Page = 36;
    private const int Columns = 6;
    private const int CellWidth = 300;
    private const int CellHeight = 390;
    private const float TileWidth = 38;
    private const float TileHeight = 45;
    private const float LayerShift = 4;
    private const float Margin = 20;

    private static readonly SKColor background = new(0x24, 0x4A, 0x4C);
    private static readonly SKColor faceBottom = new(0xB9, 0x8F, 0x5A);
    private static readonly SKColor faceTop = new(0xFF, 0xF6, 0xDC);
    private static readonly SKColor tileSide = new(0x6E, 0x4B, 0x2A);

    /// <summary>Draws the levels of the map in rows of six. Each picture is named after its first level.</summary>
    public static void SaveLevels(string resources, string folder)
    {
        using var host = SilentServices.CreateHost(0, resources);
        Directory.CreateDirectory(folder);
        for (int first = 1; first <= MapModel.LEVELS_COUNT; first += Page)
        {
            Level[] levels = [.. Enumerable.Range(first, Page).Select(number => new Level(Level.MAP_GROUP, number))];
            Save(Path.Combine(folder, $"levels-{first:000}.png"), levels);
        }
    }

    private static void Save(string path, Level[] levels)
    {
        // Rounds up, so that a row that is only partly filled still gets its height: 36 boards
        // take 6 rows, 37 would take 7.
        int rows = (levels.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(Columns * CellWidth, rows * CellHeight));
        SKCanvas canvas = surface.Canvas;
        canvas.Clear(background);
        for (int i = 0; i < levels.Length; i++)
        {
            // Translations add up on a canvas, so each board starts again from the saved state.
            // Board 8 lands at 600, 390.
            canvas.Save();
            canvas.Translate(i % Columns * CellWidth, i / Columns * CellHeight);
            DrawBoard(canvas, levels[i]);
            canvas.Restore();
        }
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 90);
        using FileStream file = File.Create(path);
        data.SaveTo(file);
    }

    private static void DrawBoard(SKCanvas canvas, Level level)
    {
        int top = level.layers.Count - 1;
        // The first layer is not drawn. The others are painted in list order, so later ones cover
        // earlier ones.
        foreach (Layer layer in level.layers.Skip(1))
        {
            // Higher layers are lighter: with top at 3, layers 1, 2 and 3 get shares 0, 0.5 and 1.
            // A single drawn layer would divide zero by zero, so it takes the lightest colour
            // directly.
            SKColor face = Mix(faceBottom, faceTop, top == 1 ? 1 : (layer.index - 1f) / (top - 1));
            // Each layer moves 4 pixels left and up from the one below: layer 1 starts at 20,
            // layer 2 at 16.
            float shift = Margin - (layer.index - 1) * LayerShift;
            foreach (Tile tile in layer.allTiles)
                DrawTile(canvas, shift + tile.x * TileWidth / Level.TILE_SIZE, shift + tile.y * TileHeight / Level.TILE_SIZE, face);
        }
    }

    private static void DrawTile(SKCanvas canvas, float x, float y, SKColor face)
    {
        // One paint serves three passes, so their order matters: the shifted side, the face over
        // it, then a translucent outline. Stroking is switched on only after both fills.
        using var paint = new SKPaint { IsAntialias = true, Color = tileSide };
        canvas.DrawRoundRect(x + LayerShift, y + LayerShift, TileWidth - 1, TileHeight - 1, 5, 5, paint);
        paint.Color = face;
        canvas.DrawRoundRect(x, y, TileWidth - 1, TileHeight - 1, 5, 5, paint);
        paint.Color = tileSide.WithAlpha(110);
        paint.IsStroke = true;
        canvas.DrawRoundRect(x, y, TileWidth - 1, TileHeight - 1, 5, 5, paint);
    }

    /// <summary>
    /// Expects t from 0 to 1, and the result is opaque. Halfway, red 185 and 255 give 220.
    /// </summary>
    private static SKColor Mix(SKColor a, SKColor b, float t) =>
        new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));
}
