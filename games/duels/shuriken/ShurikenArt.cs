/*
 * Draws the pictures of the star duel in art units, with y growing downwards. Fixed things are
 * static Picture fields whose lambdas paint on an ArtKit, while pictures that depend on a side, a
 * mood or a part of a cane come from methods that build a name from those values. DrawStar and
 * Cane extend ArtKit, so the tutorial paints the same shapes as the field of play. The star and
 * its shadow take one outline from Points, and a cane's halves take their cut from one Slant,
 * which keeps them fitting together.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Shuriken;

internal static class ShurikenArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 96;

    /// <summary>Width and height of a cane, in world units, and how far its cut rises from its middle to the left.</summary>
    public const float CaneWidth = .62f, CaneHeight = 2.9f;
    private const float Slant = 14;
    private static readonly SKColor bamboo = Palette.Lime.Mix(Palette.Green, .35f);

    public static readonly Picture Star = Picture.Figure("shuriken/star", DrawStar, spins: true);

    /// <summary>The same while it spins too fast for the eye.</summary>
    public static readonly Picture Blur = Picture.Figure("shuriken/blur", k =>
    {
        k.Body(Shape.Ring(0, 0, 47, 8), Palette.Steel, 4);
        k.Stroke(Shape.Svg("M-34 0 A34 34 0 0 1 0 -34 M34 0 A34 34 0 0 1 0 34"), Palette.White, 5);
        k.Stroke(Shape.Svg("M0 -22 A22 22 0 0 1 22 0 M0 22 A22 22 0 0 1 -22 0"), Palette.Steel.Shade(.25f), 5);
    }, spins: true);
    public static readonly Picture StarShadow = new("shuriken/star-shadow", 100, 100, k => k.Fill(Points(), Palette.Ink));
    /// <summary>
    /// The radius of 47 is that of the ring in Blur, so the shadow must change with it.
    /// </summary>
    public static readonly Picture BlurShadow = new("shuriken/blur-shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 47), Palette.Ink));
    public static readonly Picture Leaf = Picture.Figure("shuriken/leaf", k => k.Body(Shape.Blob(-46, 0, 0, -17, 46, 0, 0, 17), bamboo, 4), spins: true);
    public static readonly Picture Flash = new("shuriken/flash", 260, 40, k => k.Fill(Shape.Blob(-130, 0, 0, -9, 130, 0, 0, 9), Palette.White));
    public static readonly Picture Wall = new("shuriken/wall", 40, 2400, k =>
    {
        k.Body(Shape.Box(0, 0, 40, 2400, 16), Palette.Brown, 6, line: 6);
        // Puts eleven rings at y -1150 to 1150. They are 50 wide on a wall of 40 and stick out 5
        // on either side, which the overhang leaves room for.
        for (int y = -1150; y < 1200; y += 230) k.Body(Shape.Box(0, y, 50, 34, 8), Palette.Brown.Shade(.3f), 4, line: 5);
    }, overhang: 20);

    /// <summary>A stone in a garden.</summary>
    public static readonly Picture Sign = Picture.Figure("shuriken/sign", k =>
    {
        k.Body(Shape.Blob(-46, 2, -30, -32, 12, -38, 44, -16, 46, 18, 14, 36, -34, 30), Palette.Frost.Mix(Palette.White, .4f), 6);
        k.Fill(Shape.Circle(-34, 20, 5).Plus(Shape.Circle(-27, 26, 3)), Palette.Meadow);
    });

    /// <summary>Hills in the mist, and raked gravel that nobody steps over.</summary>
    public static readonly Picture Garden = new("shuriken/garden", 1300, 420, k =>
    {
        // Seven furrows, 20 apart from y -60 to 60. Q bends the first stretch up and each T
        // mirrors the bend before it, so crests and hollows alternate.
        for (int i = -3; i <= 3; i++) k.Stroke(Shape.Svg($"M-650 {i * 20} Q-490 {i * 20 - 26} -325 {i * 20} T0 {i * 20} T325 {i * 20} T650 {i * 20}"),
            Palette.White.Alpha(.42f), 7);
        foreach ((float x, float y, float r) in new[] { (-330f, 6f, 44f), (40f, -4f, 32f), (330f, 10f, 50f) })
        {
            // The darker oval is slightly larger and lies 8 lower, so it shows as a rim beneath
            // the stone painted over it.
            k.Fill(Shape.Oval(x, y + 8, r * 1.25f, r * .8f), Palette.Mint.Shade(.2f));
            k.Fill(Shape.Oval(x, y, r * 1.2f, r * .76f), Palette.Frost);
        }
    });

    /// <summary>
    /// Side and mood are both in the name, so two different drawings never share one.
    /// </summary>
    public static Picture Ninja(Giocatore side, Mood mood) => Picture.Figure($"shuriken/ninja-{side}-{mood}", k => k.Ninja(side.ToColor(), mood));

    /// <summary>Nothing left to hide behind but a leaf.</summary>
    public static Picture Exposed(Giocatore side) => Picture.Figure($"shuriken/exposed-{side}", k =>
    {
        // Order matters here: the leaf covers the ninja's body, and the hands come last to lie on
        // the leaf's edges at x -24 and 24.
        k.Ninja(side.ToColor(), Mood.Shocked);
        k.Body(Shape.Blob(0, 8, 24, 22, 20, 44, 0, 50, -20, 44, -24, 22), Palette.Green, 4);
        k.Stroke(Shape.Svg("M0 14 V44 M0 26 L10 20 M0 26 L-10 20 M0 36 L11 30 M0 36 L-11 30"), Palette.Green.Shade(.35f), 2.4f);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 24, 28, 8), Palette.Coal, 2);
    });
    /// <summary>
    /// The leaves reach past the cane's own width: the left one ends near x -14 - 44 * cos 32° =
    /// -51, while half the width is about 30. The overhang keeps them from being cut off.
    /// </summary>
    public static Picture Cane(Giocatore side, CanePart part) =>
        new($"shuriken/cane-{side}-{part}", CaneWidth * Unit, CaneHeight * Unit, k => k.Cane(side.ToColor(), part), overhang: 60);

    public static void DrawStar(this ArtKit k)
    {
        k.Body(Points(), Palette.Steel, 5);
        for (int i = 0; i < 4; i++) k.Stroke(Shape.Svg("M0 -13 V-39").Turn(i * 90), Palette.White, 3);
        k.Body(Shape.Circle(0, 0, 12), Palette.Sun, 2);
        k.Fill(Shape.Circle(0, 0, 5), Palette.Ink);
    }

    /// <summary>A whole cane, or what lies above or below a slanting cut.</summary>
    public static void Cane(this ArtKit k, SKColor team, CanePart part)
    {
        float half = CaneHeight * Unit / 2, wide = CaneWidth * Unit * .36f;
        // The middle of the cane is y 0. With half = 139.2 an upper part runs from -139.2 to 0, a
        // lower one from 0 to 139.2, and a whole one over both.
        float top = part == CanePart.Lower ? 0 : -half, bottom = part == CanePart.Upper ? 0 : half;
        // Only the cut end slants. The upper part ends at y -14 on the left and 14 on the right,
        // and the lower part begins at the same two points, so the halves meet without a gap.
        float slantTop = part == CanePart.Lower ? Slant : 0, slantBottom = part == CanePart.Upper ? Slant : 0;
        SKPath stem = Shape.Poly(3, -wide, top - slantTop, wide, top + slantTop, wide, bottom + slantBottom, -wide, bottom - slantBottom);
        k.Figure(0, 0, 100, () =>
        {
            // Leaves are painted before the stem, which hides where they begin.
            if (part != CanePart.Lower)
                foreach ((float x, float y, float turn) in new[] { (12f, -122f, -34f), (-14f, -118f, 212f) })
                    k.Body(Shape.Blob(0, 0, 20, -9, 44, 0, 20, 9).Turn(turn).Move(x, y), Palette.Green, 3);
            k.Body(stem, bamboo, 4);
            // A joint belongs to the part that holds its y: -98 and -54 to the upper, 44 and 88 to
            // the lower.
            foreach (float y in new[] { -98f, -54, 44, 88 })
                if (y > top && y < bottom) k.Body(Shape.Box(0, y, wide * 2 + 8, 9, 4), bamboo.Tint(.25f), 2);
            if (part != CanePart.Lower) k.Body(Shape.Box(0, -34, wide * 2 + 10, 25, 6), team, 3);
            // What follows sits below the cut, so the upper part is finished here.
            if (part == CanePart.Upper) return;
            // One tail of the knot is mirrored by its scale of -1 or 1. The band painted next
            // covers the tops of both.
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(0, 0, 10, 12, 14, 36, 2, 32, -4, 14).Scale(s, 1).Move(s * 6, 72), team, 3);
            k.Body(Shape.Box(0, 66, wide * 2 + 10, 25, 6), team, 3);
        }, line: 4, reach: half + 30);
    }

    private static SKPath Points() => Shape.Star(0, 0, 49, .38f, 4, 2.5f);
}
