/*
 * Draws pictures of the dealt levels, one sheet for each chapter, for looking them over by eye.
 * DrawAll makes a sheet, deals and adds the levels in order, and saves it as a PNG. Each Add takes
 * the next frame, counted by a field, so the order of calls decides the place and the number given
 * to the constructor must cover them all. One paint object is shared by all drawing, so its colour
 * has to be set before each shape.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.TileMatch;
using SkiaSharp;

namespace Doravix.TapLevels;

/// <summary>Draws dealt levels side by side, as the game shows them: blocked tiles dark, free tiles bright.</summary>
internal sealed class ContactSheet : IDisposable
{
    private const int Columns = 10;
    /// <summary>
    /// In pixels; all other sizes of tiles and frames follow from it.
    /// </summary>
    private const int HalfCell = 10;
    private const int TileSide = Level.TILE_SIZE * HalfCell;
    private const int Margin = 16;
    private const int FrameWidth = (Level.WIDTH * TileSide) + (2 * Margin);
    private const int FrameHeight = (Level.HEIGHT * TileSide) + (2 * Margin);

    /// <summary>Neighbouring numbers get colours far apart on the wheel.</summary>
    private const float HueStep = 137.5f;

    private static readonly SKColor tableColor = new(0x3F, 0x5B, 0x6B);
    private static readonly SKColor lineColor = new(0x4F, 0x6E, 0x7F);
    private static readonly SKColor inkColor = new(0x3A, 0x2C, 0x3E);
    private static readonly SKColor freeTile = new(0xFF, 0xF6, 0xE3);
    private static readonly SKColor blockedTile = new(0xAB, 0xA5, 0x98);

    private readonly SKSurface surface;
    private readonly SKPaint paint = new() { IsAntialias = true };
    private int count;

    public ContactSheet(int levelsCount)
    {
        // Rounds up, so that a last row that is not full still gets its space: 23 levels need 32 /
        // 10 = 3 rows.
        var rows = (levelsCount + Columns - 1) / Columns;
        surface = SKSurface.Create(new SKImageInfo(Columns * FrameWidth, rows * FrameHeight));
        // This colour stays visible between the frames, as the grid of lines.
        surface.Canvas.Clear(lineColor);
    }

    /// <summary>One picture for each chapter, ten levels in a row.</summary>
    public static void DrawAll(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (var chapter in Enumerable.Range(1, Chapter.CHAPTERS_COUNT).Select(Chapter.FindByNumber))
        {
            using ContactSheet sheet = new(chapter.levelsCount);
            for (var position = 1; position <= chapter.levelsCount; position++)
            {
                // The position is the seed, so the random numbers are the same whenever the sheet
                // is drawn.
                GameLevelInitializer dealer = new(Measure.TileSet, new(position));
                sheet.Add(LevelLoader.LoadLevel(chapter.number, position, dealer));
            }

            sheet.Save(Path.Combine(folder, $"chapter{chapter.number:00}.png"));
        }
    }

    public void Add(Level level)
    {
        var canvas = surface.Canvas;
        canvas.Save();
        // The thirteenth level has count 12 and lands in column 2 of row 1, both counted from 0.
        // The saved state is restored at the end, or the shifts would add up from level to level.
        canvas.Translate(count % Columns * FrameWidth, count / Columns * FrameHeight);
        count++;

        paint.Color = tableColor;
        // One pixel stays free on each side, which makes a line of two pixels between neighbours.
        canvas.DrawRect(1, 1, FrameWidth - 2, FrameHeight - 2, paint);
        canvas.Translate(Margin, Margin);
        // Lower layers come first, so that upper tiles cover them. Within a layer the order runs
        // from the upper left to the lower right, so a tile covers the dark edge that hangs down
        // from the one above it.
        foreach (var tile in level.allTiles.OrderBy(tile => tile.layer!.index).ThenBy(tile => tile.x - tile.y))
            Draw(canvas, tile);
        canvas.Restore();
    }

    public void Save(string file)
    {
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        surface.Dispose();
        paint.Dispose();
    }

    private void Draw(SKCanvas canvas, Tile tile)
    {
        var left = tile.x * HalfCell;
        // Level coordinates grow upwards and those of the canvas downwards, so y = 0 belongs in
        // the bottom row.
        var top = ((Level.HEIGHT - 1) * TileSide) - (tile.y * HalfCell);

        // The dark shape is drawn first and slightly larger than the face, which leaves an outline
        // of one pixel and a thicker edge of three at the bottom.
        paint.Color = inkColor;
        canvas.DrawRoundRect(left, top, TileSide, TileSide + 2, 4, 4, paint);
        paint.Color = tile.isAccessible ? freeTile : blockedTile;
        canvas.DrawRoundRect(left + 1, top + 1, TileSide - 2, TileSide - 2, 3, 3, paint);

        // Icon 3 gets 412.5 - 360 = 52.5 degrees. Blocked tiles keep the hue of their icon and are
        // only darker.
        paint.Color = SKColor.FromHsl(tile.iconNumber * HueStep % 360, 75, tile.isAccessible ? 45 : 33);
        var (middleX, middleY) = (left + (TileSide / 2), top + (TileSide / 2));
        // Icons three apart share a sign, circle, square or cross, and differ by their hue.
        switch (tile.iconNumber % 3)
        {
            case 0:
                canvas.DrawCircle(middleX, middleY, 7, paint);
                break;
            case 1:
                canvas.DrawRect(middleX - 6, middleY - 6, 12, 12, paint);
                break;
            default:
                canvas.DrawRect(middleX - 2, middleY - 7, 4, 14, paint);
                canvas.DrawRect(middleX - 7, middleY - 2, 14, 4, paint);
                break;
        }
    }
}
