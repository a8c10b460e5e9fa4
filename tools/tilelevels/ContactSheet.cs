using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;
using Quillster.Mahjong.Map.Model;
using SkiaSharp;

namespace Doravix.TileLevels;

/// <summary>Draws many boards side by side, for looking at them.</summary>
internal static class ContactSheet
{
    private const int PAGE = 36;
    private const int COLUMNS = 6;
    private const int CELL_WIDTH = 300;
    private const int CELL_HEIGHT = 390;
    private const float TILE_WIDTH = 38;
    private const float TILE_HEIGHT = 45;
    private const float LAYER_SHIFT = 4;
    private const float MARGIN = 20;

    private static readonly SKColor BACKGROUND = new(0x24, 0x4A, 0x4C);
    private static readonly SKColor FACE_BOTTOM = new(0xB9, 0x8F, 0x5A);
    private static readonly SKColor FACE_TOP = new(0xFF, 0xF6, 0xDC);
    private static readonly SKColor SIDE = new(0x6E, 0x4B, 0x2A);

    /// <summary>Draws the levels of the map in rows of six. Each picture is named after its first level.</summary>
    public static void SaveLevels(string resources, string folder)
    {
        using var host = SilentServices.CreateHost(0, resources);
        Directory.CreateDirectory(folder);
        for (int first = 1; first <= MapModel.LEVELS_COUNT; first += PAGE)
        {
            Level[] levels = [.. Enumerable.Range(first, PAGE).Select(number => new Level(Level.MAP_GROUP, number))];
            Save(Path.Combine(folder, $"levels-{first:000}.png"), levels);
        }
    }

    private static void Save(string path, Level[] levels)
    {
        int rows = (levels.Length + COLUMNS - 1) / COLUMNS;
        using var surface = SKSurface.Create(new SKImageInfo(COLUMNS * CELL_WIDTH, rows * CELL_HEIGHT));
        SKCanvas canvas = surface.Canvas;
        canvas.Clear(BACKGROUND);
        for (int i = 0; i < levels.Length; i++)
        {
            canvas.Save();
            canvas.Translate(i % COLUMNS * CELL_WIDTH, i / COLUMNS * CELL_HEIGHT);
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
        foreach (Layer layer in level.layers.Skip(1))
        {
            SKColor face = Mix(FACE_BOTTOM, FACE_TOP, top == 1 ? 1 : (layer.index - 1f) / (top - 1));
            float shift = MARGIN - (layer.index - 1) * LAYER_SHIFT;
            foreach (Tile tile in layer.allTiles)
                DrawTile(canvas, shift + tile.x * TILE_WIDTH / Level.TILE_SIZE, shift + tile.y * TILE_HEIGHT / Level.TILE_SIZE, face);
        }
    }

    private static void DrawTile(SKCanvas canvas, float x, float y, SKColor face)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SIDE };
        canvas.DrawRoundRect(x + LAYER_SHIFT, y + LAYER_SHIFT, TILE_WIDTH - 1, TILE_HEIGHT - 1, 5, 5, paint);
        paint.Color = face;
        canvas.DrawRoundRect(x, y, TILE_WIDTH - 1, TILE_HEIGHT - 1, 5, 5, paint);
        paint.Color = SIDE.WithAlpha(110);
        paint.IsStroke = true;
        canvas.DrawRoundRect(x, y, TILE_WIDTH - 1, TILE_HEIGHT - 1, 5, 5, paint);
    }

    private static SKColor Mix(SKColor a, SKColor b, float t) =>
        new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));
}
