/*
 * Draws the puzzle's pictures with vector shapes, most of them around the origin on a square of
 * 100 units. DrawJelly is the shared core: Jelly wraps it in a named picture, while the header
 * here and the tutorial call it straight on their own canvas. Tray and Dish take their measures
 * from the caller, so that the drawing follows the layout in BlockPuzzleTemplate. Medal serves the
 * result page, and colours come from Palette or from the Flavours array, which is indexed by
 * flavour number.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Jelly cubes in six flavours, and the wooden tray they are served on.</summary>
internal static class BlockPuzzleArt
{
    /// <summary>The look of what fits nowhere, after the flavours.</summary>
    public const int Stale = 6;
    /// <summary>
    /// Indexed by flavour: 0 to 5 are dealt to pieces, since the template draws its number below
    /// Stale, and the darkened steel at index 6 is what Stale points to. A new flavour has to go
    /// before the steel, and Stale has to grow with it.
    /// </summary>
    public static readonly SKColor[] Flavours = [Palette.Pink, Palette.Orange, Palette.Lime, Palette.Aqua, Palette.Grape, Palette.Sun, Palette.Steel.Shade(.15f)];
    private static readonly SKColor wood = ArtKit.ColorOf(Material.DarkWood);

    /// <summary>Something that is screwed to the tray.</summary>
    public static readonly Picture Peg = new("blockpuzzle/peg", 100, 100, k =>
    {
        // The dark slab ends at 50 and the lighter body, drawn over it, at 41, so a strip of 9
        // units stays visible below and gives the peg its thickness.
        k.Fill(Shape.Box(0, 4, 92, 92, 16), wood.Shade(.65f));
        k.Body(Shape.Box(0, -3, 92, 88, 16), wood.Shade(.08f), 6, line: 0);
        k.Body(Shape.Circle(0, -4, 21), Palette.Steel, 4);
        k.Stroke(Shape.Svg("M-10 -14 L10 6 M10 -14 L-10 6"), Palette.Coal, 6);
    }, 4);

    /// <summary>Black, to be tinted and faded.</summary>
    public static readonly Picture Shade = new("blockpuzzle/shade", 100, 100, k => k.Fill(Shape.Box(0, 0, 98, 98, 22), Palette.White), 4);

    /// <summary>
    /// White, because BoardView.Pop gives the emitter the colour of the melting jelly before each
    /// burst. A coloured picture would mix with that tint.
    /// </summary>
    public static readonly Picture Drop = new("blockpuzzle/drop", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 46), Palette.White);
        k.Fill(Shape.Circle(0, 6, 38), Palette.White.Shade(.12f));
        k.Fill(Shape.Oval(-13, -16, 13, 8), Palette.White);
    }, 4);

    /// <summary>
    /// The name holds all three inputs, so two looks that differ do not share a name. Anything new
    /// that changes the drawing belongs in the name too.
    /// </summary>
    public static Picture Jelly(int flavour, bool isLit = false, Mood? mood = null) =>
        new($"blockpuzzle/jelly {flavour} {isLit} {mood}", 100, 100, k => DrawJelly(k, flavour, isLit, mood), 6);

    /// <summary>A cube of jelly: light falls through it, and gathers at its foot.</summary>
    public static void DrawJelly(ArtKit k, int flavour, bool isLit = false, Mood? mood = null)
    {
        SKColor color = Flavours[flavour];
        // Lightened before anything is drawn, so the body, the glow and the eyelids all follow the
        // lit colour.
        if (isLit) color = color.Tint(.45f);
        SKPath cube = Shape.Box(0, 0, 94, 94, 23);
        // Four units wider than the cube on each side, so what is left showing after the body
        // covers it is a rim: dark as a rule, white when lit.
        k.Fill(Shape.Box(0, 0, 102, 102, 26), isLit ? Palette.White : color.Shade(.72f));
        k.Body(cube, color, 9, line: 0);
        k.Inside(cube, () =>
        {
            k.Glow(0, 40, 52, color.Tint(.75f), .75f);
            k.Fill(Shape.Limb(9, -30, 10, -30, -20, -20, -31, 4, -32), Palette.White.Alpha(.62f));
            k.Fill(Shape.Circle(20, -32, 4.5f), Palette.White.Alpha(.62f));
        });
        if (mood is { } feels) k.Face(0, -3, 34, feels, lid: color);
    }

    /// <summary>The tray's frame and its cells; every other box has a lighter bottom.</summary>
    public static Picture Tray(float pitch, float cell, float edge) =>
        new(FormattableString.Invariant($"blockpuzzle/tray {pitch}/{cell}/{edge}"), pitch * 9 + 2 * edge, pitch * 9 + 2 * edge, k =>
    {
        // Half the picture's width, as the origin is in the middle. With a pitch of 106 and an
        // edge of 44 this is 477 + 44 = 521, half of the 1042 given as size above.
        float half = pitch * 4.5f + edge;
        k.Board(new(-half, -half, half, half), Material.Wood, hole =>
        {
            k.Fill(hole, Palette.Night.Mix(Palette.Slate, .25f));
            // Subtracting 4 puts cell 4 of 0 to 8 in the middle. The integer divisions turn cells
            // into boxes of three: x = 4, y = 1 gives 1 + 0, which is odd and takes the lighter
            // mix of .36, while x = 4, y = 4 gives 2 and the darker .66.
            for (int x = 0; x < BlockBoard.Size; x++)
                for (int y = 0; y < BlockBoard.Size; y++)
                    k.Fill(Shape.Box((x - 4) * pitch, (y - 4) * pitch, cell, cell, 15), Palette.Slate.Mix(Palette.Night, (x / 3 + y / 3) % 2 == 0 ? .66f : .36f));
        }, edge - 6, 62);
    }, 50);

    /// <summary>A dent in the table where a piece waits.</summary>
    public static Picture Dish(float size) => new(FormattableString.Invariant($"blockpuzzle/dish {size}"), size, size, k =>
        k.Well(SKRect.Create(-size / 2, -size / 2, size, size), Palette.Slate.Shade(.12f), 70), 8);

    public static Picture Medal(SKColor color) => Picture.Figure($"blockpuzzle/medal {color}", k =>
    {
        k.Body(Shape.Star(0, 0, 50, .86f, 12, 5), color, 5);
        k.Fill(Shape.Circle(0, 0, 35), color.Tint(.35f));
        k.Body(Shape.Star(0, 1, 27), Palette.Sun, 4, gloss: .4f);
    });

    public static void Header(ArtKit k)
    {
        (int x, int y, int flavour)[] wall = [(-2, 1, 3), (-1, 1, 3), (1, 1, 0), (2, 1, 0), (-2, 0, 4), (2, 0, 1), (-3, 1, 2), (3, 1, 5), (-3, 0, 4), (3, 0, 1)];
        // Steps of 27 with cubes of 26.5 leave a thin gap. The wall is drawn first, so that the
        // piece below lies over it.
        foreach ((int x, int y, int flavour) in wall) k.At(x * 27, 9 + y * 27, 26.5f, () => DrawJelly(k, flavour));
        k.At(0, -22, 100, () =>
        {
            k.At(0, 15, 29, () => DrawJelly(k, 2));
            k.At(-29.5f, -14.5f, 29, () => DrawJelly(k, 2));
            k.At(29.5f, -14.5f, 29, () => DrawJelly(k, 2));
            k.At(0, -14.5f, 29, () => DrawJelly(k, 2, mood: Mood.Cheeky));
        }, 5);
    }
}
