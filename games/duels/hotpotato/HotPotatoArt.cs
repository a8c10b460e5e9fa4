/*
 * Draws the pictures of the potato game out of shapes and palette colours. Those that do not vary
 * are static fields; those that depend on mood, side or readiness are methods that put these
 * values into the picture's name, so that variants do not share one. The potato, the mitt and the
 * mash are extensions of ArtKit, so another drawing can use them without a Picture. Coordinates
 * start from the middle, and negative y is up.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.HotPotato;

internal static class HotPotatoArt
{
    /// <summary>
    /// Static fields are set from top to bottom, so this has to stay above Mash, whose drawing uses
    /// it.
    /// </summary>
    private static readonly SKColor skin = Palette.Sun.Mix(Palette.Brown, .3f);

    public static readonly Picture Shadow = new("hotpotato/shadow", 100, 100, k => k.Fill(Shape.Oval(0, 0, 46, 38), Palette.Ink));
    public static readonly Picture Steam = new("hotpotato/steam", 100, 100, k => k.Glow(0, 0, 48, Palette.White, .8f));

    /// <summary>Where it would fly: upwards.</summary>
    public static readonly Picture Aim = new("hotpotato/aim", 100, 200, k =>
    {
        // Three dots, 45 apart, lead up to the arrowhead, whose tip is at -92.
        foreach (int y in new[] { 70, 25, -20 }) k.Body(Shape.Circle(0, y, 15), Palette.White, 0);
        k.Body(Shape.Poly(8, 0, -92, 36, -48, -36, -48), Palette.White, 0);
    });

    /// <summary>What becomes of it.</summary>
    public static readonly Picture Mash = Picture.Figure("hotpotato/mash", DrawMash);

    /// <summary>A plate for the points.</summary>
    public static readonly Picture Sign = Picture.Figure("hotpotato/sign", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.White, 5);
        k.Stroke(Shape.Circle(0, 0, 40), Palette.Aqua, 3);
        k.Body(Shape.Circle(0, 0, 31), Palette.Frost.Mix(Palette.White, .6f), 3);
    });

    /// <summary>A kitchen table laid for six, with a doily that somebody sleeps on.</summary>
    public static readonly Picture Table = new("hotpotato/table", 1060, 1560, k =>
    {
        SKPath top = Shape.Oval(0, 0, 500, 740);
        SKColor wood = Palette.Clay.Mix(Palette.Tan, .55f);
        // Lies 26 lower than the top and is drawn first, so that only its lower rim shows, as the
        // thickness of the table. It reaches down to 770, just inside the picture's half height of
        // 780.
        k.Fill(Shape.Oval(0, 26, 506, 744), Palette.Clay.Shade(.22f));
        k.Fill(top, wood);
        k.Inside(top, () =>
        {
            // Seven planks of 142 stand 150 apart, and the base wood shows in the gaps of 8. They
            // reach to 521 on either side, past the oval's 500, and Inside cuts off the rest.
            for (int i = -3; i <= 3; i++)
            {
                // Tints alternate between .06 and .18. Adding 3 keeps the remainder from going
                // negative, as -3 % 2 is -1 in C#.
                k.Fill(Shape.Box(i * 150, 0, 142, 1560, 0), wood.Tint((i + 3) % 2 * .12f + .06f));
                k.Stroke(Shape.Svg($"M{i * 150 - 30} {-600 + (i + 3) * 90} q30 80 0 190 M{i * 150 + 28} {120 + (i + 4) * 50} q-26 70 0 160"), wood.Shade(.08f), 5);
            }
        });
        k.Stroke(Shape.Oval(0, 0, 484, 724), wood.Tint(.4f), 8);
        SKPath doily = Shape.Oval(0, 0, 212, 212);
        // Sixteen circles at steps of 22.5 degrees go once round. Their middles are about 83 apart
        // and they are 88 wide, so neighbours overlap and the scalloped edge has no gaps.
        for (int i = 0; i < 16; i++) doily = doily.Plus(Shape.Circle(0, -212, 44).Turn(i * 22.5f));
        // The shadow comes before the doily, which covers all of it but a rim at the bottom.
        k.Fill(doily.Move(0, 7), wood.Shade(.2f));
        k.Fill(doily, Palette.Cream);
        for (int i = 0; i < 16; i++) k.Fill(Shape.Circle(0, -210, 16).Turn(i * 22.5f), wood.Tint(.2f));
        k.Stroke(Shape.Circle(0, 0, 168), wood.Tint(.4f), 7);
    });

    public static readonly SKColor Fur = Palette.Steel.Mix(Palette.Cream, .35f);

    /// <summary>It lies in the middle and follows every throw; its eyes are not in the picture.</summary>
    public static Picture Cat(Mood mood) => Picture.Figure("hotpotato/cat", k =>
    {
        k.Body(Shape.Limb(11, 20, 36, 46, 34, 47, 12), Fur.Shade(.12f), 3);
        k.Body(Shape.Oval(0, 26, 38, 21), Fur.Shade(.06f));
        // The factor s mirrors an ear to the other side. The ears come before the head, which
        // hides their lower ends.
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Poly(5, s * 8, -20, s * 31, -40, s * 35, -4), Fur, 3);
            k.Fill(Shape.Poly(3, s * 18, -21, s * 28, -31, s * 29, -14), Palette.Pink);
        }
        k.Body(Shape.Twin(0, -26, 22, -22, 37, 2, 30, 23, 0, 30), Fur);
        k.Fill(Shape.Oval(0, 17, 17, 10), Palette.Cream);
        k.Fill(Shape.Poly(2, -4, 9, 4, 9, 0, 14), Palette.Pink.Shade(.2f));
        k.Stroke(Shape.Svg("M-8 17 Q-4 22 0 15 Q4 22 8 17"), Palette.Ink, 2.4f);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 13, 38, 11, 7), Fur.Tint(.2f), 2);
    });

    public static Picture Potato(Mood mood) => Picture.Figure($"hotpotato/potato-{mood}", k => k.Potato(mood));
    public static Picture Mitt(Giocatore side, bool isReady) => Picture.Figure($"hotpotato/mitt-{side}-{isReady}", k => k.OvenMitt(side.ToColor(), isReady), spins: true);
    public static Picture Face(Giocatore side, Mood mood) => new($"hotpotato/face-{side}-{mood}", 100, 100, k => k.Face(0, -5, 36, mood, lid: side.ToColor()), overhang: 12);

    public static void Potato(this ArtKit k, Mood mood = Mood.Shocked)
    {
        k.Body(Shape.Blob(-40, -14, -18, -37, 16, -36, 42, -14, 43, 14, 20, 36, -14, 35, -42, 14), skin, 7);
        foreach ((float x, float y, float r) in new[] { (-29f, 12f, 4f), (27f, 18f, 5f), (24f, -22f, 3.4f), (-20f, -25f, 3f) })
            k.Fill(Shape.Oval(x, y, r * 1.3f, r), skin.Shade(.32f));
        k.Face(0, -4, 30, mood, lid: skin);
    }

    /// <summary>Quilted, with the fingers up. Ready, it spreads the thumb.</summary>
    public static void OvenMitt(this ArtKit k, SKColor team, bool isReady)
    {
        // Ready moves the tip of the thumb from -31, -8 out to -42, -20, and the next line lifts
        // the fingers by 8.
        SKPath thumb = isReady ? Shape.Limb(23, -16, 12, -37, -2, -42, -20) : Shape.Limb(23, -16, 14, -30, 2, -31, -8);
        SKPath fingers = isReady ? Shape.Twin(0, -48, 24, -42, 32, -14, 28, 24, 0, 30) : Shape.Twin(0, -40, 24, -34, 31, -12, 28, 24, 0, 30);
        k.Body(thumb, team.Shade(.08f), 5);
        k.Body(fingers, team, 6);
        // The quilting is cut to the fingers, so the thumb stays plain. Eleven lines each way, 20
        // apart, cross into diamonds, and the cuff is drawn later to lie over their lower ends.
        k.Inside(fingers, () =>
        {
            for (int i = -5; i <= 5; i++)
            {
                k.Stroke(Shape.Svg("M-60 -60 L60 60").Move(i * 20, 0), team.Shade(.16f), 2.2f);
                k.Stroke(Shape.Svg("M60 -60 L-60 60").Move(i * 20, 0), team.Shade(.16f), 2.2f);
            }
        });
        k.Body(Shape.Box(0, 34, 60, 18, 8), Palette.Cream, 4);
        k.Stroke(Shape.Svg("M20 44 Q34 50 30 38"), Palette.Cream, 4);
    }

    public static void DrawMash(this ArtKit k)
    {
        k.Body(Shape.Blob(-48, 20, -40, -2, -24, -6, -14, -24, 8, -26, 20, -8, 40, -6, 49, 16, 34, 30, 0, 34, -34, 32), Palette.Cream.Mix(Palette.Sun, .25f), 6);
        // Scraps of skin, each a blob 16 wide and 10 high around its point; the eyes come last so
        // that nothing covers them.
        foreach ((float x, float y) in new[] { (-36f, 16f), (38f, 12f), (4f, 26f) }) k.Body(Shape.Blob(x - 8, y, x, y - 5, x + 8, y, x, y + 5), skin, 2);
        k.Eyes(0, -2, 28, Mood.Angry, 0, 0, Palette.Cream);
    }
}
