/*
 * Draws all pictures of the fishing duel in code, each under a name of its own. Fixed things are
 * static fields; what differs by side, kind or mood comes from a method that puts the difference
 * into the name. The extension methods on ArtKit hold the drawings of the creatures, so that
 * several pictures can share one, as the calm and the shocked cat do. Shapes lie around 0, 0 with
 * y growing downwards, and later shapes cover earlier ones, so the order of the calls matters.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Fishing;

/// <summary>A lake from above, with two jetties. Fish and jellyfish swim up the screen; cats look at whoever reads them.</summary>
internal static class FishingArt
{
    public const int Kinds = 2;
    /// <summary>
    /// Indexed by kind, so it needs one colour for each of Kinds; a kind other than 0 or 1 throws.
    /// </summary>
    private static readonly SKColor[] scales = [Palette.Orange, Palette.Lime.Mix(Palette.Green, .3f)];
    private static readonly SKColor fur = Palette.Tan;

    public static readonly Picture Jelly = Picture.Figure("fishing/jelly", k => k.Jellyfish(), spins: true);
    public static readonly Picture Spark = Picture.Figure("fishing/spark", k =>
        k.Body(Shape.Poly(3, -8, -46, 22, -46, 6, -10, 26, -10, -14, 46, -4, 4, -24, 4), Palette.Sun, 4), spins: true);
    public static readonly Picture Bubble = new("fishing/bubble", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 44), Palette.White.Alpha(.35f));
        k.Stroke(Shape.Circle(0, 0, 42), Palette.White, 7);
    });

    public static readonly Picture Jetty = new("fishing/jetty", 1400, 560, k =>
    {
        k.Fill(Shape.Box(0, 26, 1400, 560, 0), Palette.Lagoon.Shade(.35f).Alpha(.5f));
        // Thirteen planks, 104 wide and 110 apart, leave gaps of 6 through which the dark ground
        // shows. The outer ones reach 712, past the half width of 700, which the overhang allows
        // for.
        for (int x = -660; x <= 660; x += 110)
        {
            // The remainder keeps the sign of x, so it runs from -2 to 2 and the share of brown
            // from .18 to .46: x = 110 gives 770 % 3 = 2 and .46, x = -110 gives .18.
            SKColor wood = Palette.Tan.Mix(Palette.Brown, .32f + x * 7 % 3 * .07f);
            k.Body(Shape.Box(x, 0, 104, 560, 8), wood, 8, line: 0);
            foreach (int y in new[] { -240, 200 }) k.Fill(Shape.Circle(x, y, 6), wood.Shade(.4f));
        }
    }, overhang: 30);

    /// <summary>White water along a jetty, whose upper edge moves.</summary>
    public static readonly Picture Foam = new("fishing/foam", 1400, 60, k =>
    {
        SKPath foam = Shape.Box(0, 14, 1400, 32, 0);
        // The heights repeat 14, 24, 19, since i * 5 % 3 goes 0, 2, 1. The last oval is at -690 +
        // 23 * 60 = 690, so the row is even about the middle.
        for (int i = 0; i < 24; i++) foam = foam.Plus(Shape.Oval(-690 + i * 60, 0, 38, 14 + i * 5 % 3 * 5));
        k.Fill(foam, Palette.White.Alpha(.75f));
    });

    /// <summary>A tin bucket for the catch, with its number.</summary>
    public static readonly Picture Bucket = new("fishing/bucket", 100, 100, k =>
    {
        k.Shadow(Shape.Circle(0, 0, 46), 4, .3f);
        k.Body(Shape.Circle(0, 0, 47), Palette.Steel, 5);
        k.Body(Shape.Circle(0, 0, 38), Palette.Steel.Tint(.5f), 2, line: 0);
        // The white disc comes last and leaves a light ground for the number.
        k.Fill(Shape.Circle(0, 0, 34), Palette.White);
    }, overhang: 12);

    /// <summary>A landing net between floats in the side's colour.</summary>
    public static Picture Net(Giocatore side) => new($"fishing/net-{side}", 1000, 120, k =>
    {
        SKPath net = Shape.Box(0, 0, 1000, 92, 30);
        k.Fill(net, Palette.Cream.Alpha(.28f));
        k.Inside(net, () =>
        {
            // The strands start beyond the net's half width of 500 because they slant by 46 to
            // either side; the mesh then reaches the ends, and Inside cuts off the rest.
            for (int x = -560; x <= 560; x += 34)
            {
                k.Stroke(Shape.Limb(1, x - 46, -50, x + 46, 50), Palette.Cream, 3.4f);
                k.Stroke(Shape.Limb(1, x + 46, -50, x - 46, 50), Palette.Cream, 3.4f);
            }
        });
        k.Stroke(net, Palette.Cream, 8);
        // Eleven floats, 92 apart, sit on the upper edge: the net is 92 high around 0, so that
        // edge is at -46. They come after the outline to lie on top of it.
        for (int x = -460; x <= 460; x += 92) k.Figure(x, -46, 44, () => k.Body(Shape.Circle(0, 0, 46), side.ToColor(), 8, gloss: .6f));
    }, overhang: 30);

    public static Picture Hook(Giocatore side) => Picture.Figure($"fishing/hook-{side}", k => k.Hook(side), spins: true);
    public static Picture Cat(Giocatore side) => Picture.Figure($"fishing/cat-{side}", k => k.Angler(side));
    /// <summary>
    /// Bright is shock 2 and the other flicker shock 1; 0 would be the calm cat.
    /// </summary>
    public static Picture Shocked(Giocatore side, bool isBright) => Picture.Figure($"fishing/shock-{side}-{isBright}", k => k.Angler(side, isBright ? 2 : 1));
    public static Picture Hat(Giocatore side) => Picture.Figure($"fishing/hat-{side}", k => k.StrawHat(side));

    /// <param name="isLured">It has seen something wonderful.</param>
    public static Picture Fish(int kind, bool isLured) =>
        Picture.Figure($"fishing/fish-{kind}-{isLured}", k => k.FishAbove(kind, isLured ? Mood.Shocked : Mood.Happy, tail: false), spins: true);
    /// <summary>
    /// Fish leaves its tail out, so this picture supplies it, in the colour that FishAbove uses for
    /// the same kind.
    /// </summary>
    public static Picture Tail(int kind) => Picture.Figure($"fishing/tail-{kind}", k => DrawTail(k, scales[kind]), spins: true);

    public static void FishAbove(this ArtKit k, int kind, Mood mood, bool tail = true)
    {
        SKColor c = scales[kind];
        // Drawn before the body, which then covers the root of the tail at its lower end.
        if (tail) k.At(0, 42, 100, () => DrawTail(k, c));
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 14, -8, s * 36, 4, s * 34, 16, s * 14, 10), c.Shade(.1f), 2);
        SKPath body = Shape.Twin(0, -48, 14, -42, 23, -20, 20, 6, 9, 32, 0, 42);
        k.Body(body, c);
        // The stripes run from -30 to 30, wider than the body, and are cut to its outline.
        foreach (int y in new[] { -2, 16 }) k.Fill(Shape.Limb(6, -30, y + 5, 0, y, 30, y + 5).Within(body), Palette.White.Alpha(.85f));
        k.Eyes(0, -27, 25, mood, 0, -.7f, c);
    }

    public static void Jellyfish(this ArtKit k)
    {
        // The middle tentacle ends at 28 and the outermost at 22, as each step aside takes off 3.
        // The bell comes after them and hides their upper ends.
        for (int i = -2; i <= 2; i++) k.Body(Shape.Limb(8, i * 13, 12, i * 14, 28 - Math.Abs(i) * 3), Palette.Pink.Shade(.1f), 2);
        k.Body(Shape.Twin(0, -46, 26, -38, 42, -10, 40, 14, 24, 10, 12, 17, 0, 11), Palette.Pink, gloss: .5f);
        foreach ((float x, float y, float r) in new[] { (-20f, -22f, 5f), (18f, -28f, 6f), (2f, -36f, 4f) }) k.Fill(Shape.Circle(x, y, r), Palette.White.Alpha(.55f));
        k.Face(0, -8, 26, Mood.Sleepy, lid: Palette.Pink);
    }

    /// <summary>A float, and below it a worm that has not volunteered. The line comes from below.</summary>
    public static void Hook(this ArtKit k, Giocatore side)
    {
        k.Stroke(Shape.Svg("M0 8 V-18 Q0 -34 -14 -34 Q-28 -34 -26 -18"), Palette.Steel.Shade(.2f), 6);
        k.Body(Shape.Limb(13, -10, -44, 6, -34, 2, -18, 14, -8), Palette.Pink, 3);
        k.Eyes(-8, -46, 13, Mood.Shocked, 0, -.4f, Palette.Pink);
        // The float hides the lower end of the shank, which starts at 8 while the float's top is
        // at 4.
        k.Body(Shape.Circle(0, 24, 20), side.ToColor(), 5);
        // At 39 wide the band just fits: 4 above or below the middle, a circle of radius 20 is
        // about 39.2 across.
        k.Fill(Shape.Box(0, 24, 39, 8, 0), Palette.White);
    }

    /// <param name="shock">1 and 2 are the two flickers of a shock.</param>
    public static void Angler(this ArtKit k, Giocatore side, int shock = 0)
    {
        // The bright flicker overrides the side, so both cats flash in the same colour; in the
        // darker one each keeps its own fur.
        SKColor c = shock == 2 ? Palette.Sun.Tint(.4f) : side == Giocatore.ROSSO ? fur : Palette.Steel;
        k.Body(Shape.Limb(shock > 0 ? 16 : 9, 18, 40, 40, 38, 46, 20, 38, 12), c.Shade(.1f), 3);
        k.Body(Shape.Twin(0, 6, 20, 10, 28, 32, 24, 48, 0, 50), c);
        k.Body(Shape.Twin(0, 14, 18, 16, 25, 32, 20, 44, 0, 46), side.ToColor());
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 12, 30, 8), c.Tint(.15f), 2);
        // The burst of fur lies over the body but under ears and head, so only its spikes show
        // around the face.
        if (shock > 0) k.Body(Shape.Star(0, -10, 48, .7f, 17, 2), c, 4);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Poly(4, s * 8, -26, s * 30, -44, s * 34, -10), c);
            k.Fill(Shape.Poly(3, s * 17, -28, s * 27, -36, s * 28, -18), Palette.Pink);
        }
        k.Body(Shape.Twin(0, -32, 22, -28, 35, -6, 30, 12, 14, 20, 0, 21), c);
        // The outer two stripes end at -23, the middle one at -20, and the factor .8 leans them
        // inwards.
        foreach (int x in new[] { -8, 0, 8 }) k.Fill(Shape.Limb(4, x, -30, x * .8f, x == 0 ? -20 : -23), c.Shade(.3f));
        k.Fill(Shape.Oval(-7, 8, 10, 8).Plus(Shape.Oval(7, 8, 10, 8)), Palette.Cream);
        k.Fill(Shape.Poly(2, -4, 0, 4, 0, 0, 5), Palette.Pink.Mix(Palette.Red, .35f));
        if (shock > 0) k.Mouth(0, 12, 14, Mood.Shocked);
        else k.Stroke(Shape.Svg("M-7 7 Q-3 12 0 6 Q3 12 7 7"), Palette.Ink, 2.4f);
        k.Stroke(Shape.Svg("M-22 6 L-36 3 M-22 11 L-35 13 M22 6 L36 3 M22 11 L35 13"), c.Shade(.55f), 1.8f);
    }

    public static void StrawHat(this ArtKit k, Giocatore side)
    {
        SKColor straw = side.ToColor().Mix(Palette.Sun, .12f);
        // Brim, then crown, then band: each covers the edge of the one before.
        k.Body(Shape.Oval(0, 14, 48, 14), straw, 4);
        k.Body(Shape.Twin(0, -24, 18, -21, 25, 0, 24, 12, 0, 15), straw);
        k.Fill(Shape.Svg("M-25 4 Q0 14 25 4 L25 11 Q0 21 -25 11Z"), Palette.Cream);
        foreach (int x in new[] { -14, 0, 14 }) k.Stroke(Shape.Limb(1, x, -16, x * 1.2f, 2), straw.Shade(.25f), 2);
    }

    /// <summary>
    /// The root reaches up to -12, above the point where the tail is placed, so that it overlaps
    /// the body.
    /// </summary>
    private static void DrawTail(ArtKit k, SKColor c) => k.Body(Shape.Blob(0, -12, 9, 4, 20, 26, 8, 24, 0, 17, -8, 24, -20, 26, -9, 4), c.Shade(.1f), 3);
}
