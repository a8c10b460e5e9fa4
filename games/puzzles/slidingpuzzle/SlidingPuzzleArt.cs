/*
 * Draws the tray, paper, tape and spark of the sliding puzzle as named pictures, and small filled
 * trays through Tiles, which Header uses too. Parts are painted from back to front, so the order
 * of the calls decides what covers what.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>A moulded tray with a notch for a finger, and a print of the picture.</summary>
internal static class SlidingPuzzleArt
{
    public const float PrintSide = 470;
    private const float Edge = 34, NotchReach = 62;
    private static readonly SKColor plastic = Palette.Hex(0xFFF1D8), well = Palette.Hex(0x8A5A86);

    public static Picture Tray(float side) => new(FormattableString.Invariant($"slidingpuzzle/tray {side}"), side + 2 * Edge, side + 2 * Edge, k =>
    {
        // The rim adds 34 on each side. The notch's centre lies 14 below the tray's edge, so 48 of
        // its radius of 62 cut into the tray; the well, filled later, covers what reaches past the
        // rim.
        float half = side / 2, outer = side + 2 * Edge;
        // Where the last tile is missing, a finger finds its way under the others.
        SKPath notch = Shape.Circle(half - 96, half + Edge + 14, NotchReach), tray = Shape.Box(0, 0, outer, outer, 74).Minus(notch);
        k.Shadow(tray.Move(0, 16), 26);
        k.Stroke(tray, Palette.Ink, 14);
        k.Stroke(tray.Move(0, 16), Palette.Ink, 14);
        // The same outline, 16 lower and darker, is left showing as the tray's thickness once the
        // body covers the rest.
        k.Fill(tray.Move(0, 16), plastic.Shade(.5f));
        k.Body(tray, plastic, 10, line: 0);
        SKPath hole = Shape.Box(0, 0, side + 12, side + 12, 24);
        k.Stroke(hole, plastic.Shade(.45f), 9);
        k.Fill(hole, well);
        k.Inside(hole, () => k.Stroke(hole.Move(0, 8), Palette.Ink.Alpha(.35f), 22));
    }, 50);

    /// <summary>White paper with a strip of tape.</summary>
    public static readonly Picture Paper = new("slidingpuzzle/paper", PrintSide + 40, PrintSide + 76, k =>
    {
        SKPath sheet = Shape.Box(0, 0, PrintSide + 40, PrintSide + 76, 12);
        k.Shadow(sheet, 14);
        k.Fill(sheet.Move(0, 5), Palette.Cream.Shade(.3f));
        k.Fill(sheet, Palette.White);
    }, 30);

    public static readonly Picture Tape = new("slidingpuzzle/tape", 130, 44, k => k.Fill(Shape.Box(0, 0, 130, 44, 4), Palette.Sun.Alpha(.75f)), 4);

    public static readonly Picture Spark = new("slidingpuzzle/spark", 100, 100, k => k.Fill(Shape.Star(0, 0, 48, .45f, 4, 8), Palette.White), 4);

    /// <summary>
    /// Tile 8, the gap, lies on cell 7 and tile 7 on cell 8, so the header shows a puzzle one slide
    /// from its solution.
    /// </summary>
    public static void Header(ArtKit k) => k.At(0, 3, 100, () => Tiles(k, SlidingScenes.Easy[0], 3, [0, 1, 2, 3, 4, 5, 6, 8, 7], 106), -4);

    /// <summary>A small tray.</summary>
    /// <param name="cells">The tile on each cell; the last tile is the gap.</param>
    public static void Tiles(ArtKit k, SlidingScene scene, int size, int[] cells, float side, Mood mood = Mood.Happy)
    {
        float pitch = side / size;
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, side + 8, side + 8, 9), plastic, 4));
        k.Fill(Shape.Box(0, 0, side, side, 4), well);
        for (int cell = 0; cell < cells.Length; cell++)
        {
            int tile = cells[cell];
            if (tile == cells.Length - 1) continue;
            k.At(Place(cell % size), Place(cell / size), 100, () =>
            {
                SKPath slab = Shape.Box(0, 0, pitch - 1.4f, pitch - 1.4f, 3);
                k.Inside(slab, () =>
                {
                    // Moves the whole scene back by the tile's home, so that its piece falls on
                    // the slab, which clips the rest. For tile 5 of a 3 by 3 tray with side 106
                    // the shift is about -35.3 across and 0 down.
                    k.At(-Place(tile % size), -Place(tile / size), 100, () => scene.DrawIn(k, side, mood));
                    k.Stroke(slab, Palette.White.Alpha(.45f), 1.6f);
                });
            });
        }

        // Cell centres are counted from the middle of the tray: three columns give -1, 0 and 1
        // pitch, four give -1.5 to 1.5.
        float Place(int step) => (step - (size - 1) / 2f) * pitch;
    }
}
