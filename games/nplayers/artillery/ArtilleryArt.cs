/*
 * Draws the snails, guns, shells, scenery and signs of the artillery game in code. Pictures
 * without variants are static fields; those that depend on a player, mood or shell type come from
 * methods that build a Picture per call and put the variant in its name. The Draw methods keep the
 * strokes apart from the pictures, so that other drawings, such as the tutorial's, can place the
 * same figures at any size. Except in Hills, coordinates lie around 0. y grows downwards, and
 * later strokes cover earlier ones.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Turret;

/// <summary>Snails in a desert of cake. Red wears a bandage, blue a flower.</summary>
internal static class ArtilleryArt
{
    /// <summary>Width of the contour that runs along the hills, and of art that has a size of its own.</summary>
    public const float Crust = .17f;

    private const float LayerHeight = 74, Jam = 16, Wave = 7;
    private static readonly SKColor skin = Palette.Tan;

    public static readonly Picture Barrel = Picture.Figure("artillery/barrel", DrawBarrel, spins: true);
    public static readonly Picture Clod = Picture.Figure(
        "artillery/clod", k => k.Body(Shape.Blob(-36, -8, -4, -34, 34, -14, 28, 26, -16, 34), Palette.Clay.Shade(.2f), 6), spins: true);
    public static readonly Picture Cloud = new("artillery/cloud", 200, 100, k =>
        k.Fill(Shape.Oval(0, 22, 88, 22).Plus(Shape.Circle(-32, 2, 32)).Plus(Shape.Circle(18, -8, 38)).Plus(Shape.Circle(56, 10, 24)), Palette.White), 10);
    public static readonly Picture Dune = new("artillery/dune", 400, 400, k => k.Fill(Shape.Svg("M-200 -100 Q-90 -220 10 -140 Q80 -190 200 -100 V200 H-200Z"), Palette.Clay), 4);
    public static readonly Picture Cactus = new("artillery/cactus", 100, 100, k =>
        k.Fill(Shape.Limb(20, 0, 60, 0, -36).Plus(Shape.Limb(14, 0, 18, -30, 12, -32, -14)).Plus(Shape.Limb(14, 0, 2, 28, -4, 30, -28)), Palette.Clay), 20);

    /// <summary>A biscuit for the points.</summary>
    public static readonly Picture Plate = Picture.Figure("artillery/plate", k =>
    {
        k.Body(Shape.Star(0, 0, 48, .9f, 16, 5), Palette.Tan);
        k.Fill(Shape.Circle(0, 0, 36), Palette.Cream);
    });

    public static readonly Picture Bar = new("artillery/bar", 100, 20, k => k.Fill(Shape.Box(0, 0, 100, 20, 10), Palette.White), 2);
    /// <summary>
    /// Drawn 4 units larger on each side than the 100 by 20 of Bar, so a dark rim shows around a
    /// bar that has the same middle.
    /// </summary>
    public static readonly Picture BarWell = new("artillery/well", 100, 20, k => k.Fill(Shape.Box(0, 0, 108, 28, 14), Palette.Ink), 8);
    /// <summary>
    /// Points right, with its tip at x = 44. Wind to the left uses the same picture mirrored.
    /// </summary>
    public static readonly Picture WindArrow = Picture.Figure(
        "artillery/wind", k => k.Body(Shape.Poly(5, -40, -18, 4, -18, 4, -42, 44, 0, 4, 42, 4, 18, -40, 18), Palette.Lagoon.Tint(.25f)));
    public static readonly Picture Calm = Picture.Figure("artillery/calm", k =>
    {
        k.Body(Shape.Limb(9, -2, 44, -2, -40), Palette.Tan, 2);
        k.Body(Shape.Svg("M2 -38 Q26 -30 20 6 Q16 20 4 14Z"), Palette.Lagoon.Tint(.25f));
    });

    /// <summary>Has seen many such fights. Without a contour, since shells fly in front of it.</summary>
    public static Picture Sun(Mood mood) => new($"artillery/sun-{mood}", 100, 100, k =>
    {
        SKColor light = Palette.Sun.Tint(.3f);
        k.Fill(Shape.Star(0, 0, 49, .76f, 14, 4), light.Alpha(.6f));
        k.Fill(Shape.Circle(0, 0, 34), light);
        k.Face(0, -3, 25, mood, -.3f, .8f, lid: light);
    }, 4);

    public static Picture Snail(Player player, Mood mood) => Picture.Figure($"artillery/snail-{player}-{mood}", k => DrawSnail(k, player, mood));
    public static Picture Pants(Player player) => Picture.Figure($"artillery/pants-{player}", k => DrawPants(k, player));

    /// <summary>Its middle is that of the shell.</summary>
    public static Picture Shell(Player player) => Picture.Figure($"artillery/shell-{player}", k =>
    {
        SKColor team = player.ToColor();
        k.Body(Shape.Circle(0, 0, 33), team);
        // Arcs with radii of 26, 20, 14 and 7 join end to end into one spiral that winds inwards.
        k.Stroke(Shape.Svg("M26 11 A26 26 0 1 1 16 -20 A20 20 0 1 1 -8 16 A14 14 0 1 1 6 -7 A7 7 0 0 1 -2 2"), team.Shade(.34f), 5);
        k.Fill(Shape.Oval(17, 20, 12, 8), Palette.Ink);
        k.Eye(13, 19, 4);
        k.Eye(22, 19, 4);
    }, spins: true);

    public static Picture Shell(BulletTypes type) => Picture.Figure($"artillery/{type}", k => DrawShell(k, type), spins: true);
    public static Picture Blast(Player player) => new($"artillery/blast-{player}", 100, 100, k => k.Burst(0, 0, 56, player.ToColor(), 14), 45);

    /// <summary>Points up at a shell that is too high to be seen.</summary>
    public static Picture Above(Player player) => Picture.Figure($"artillery/above-{player}", k => k.Body(Shape.Poly(8, 0, -40, 42, 30, -42, 30), player.ToColor()));

    /// <summary>How the match's shells behave.</summary>
    public static Picture Info(BulletTypes type) => new($"artillery/info-{type}", 300, 190, k =>
    {
        k.Panel(new(-150, -95, 150, 95), Palette.Cream, 30);
        k.Stroke(Shape.Svg(type == BulletTypes.bouncy ? "M-110 -50 Q-70 -30 -52 44 Q-26 -36 4 44 Q22 0 48 34" : "M-110 10 Q-40 -100 36 26"), Palette.Clay, 7);
        if (type == BulletTypes.bouncy) k.Burst(74, 26, 38, Palette.Sun);
        else k.Burst(60, 26, type == BulletTypes.sizeChange ? 70 : 36, Palette.Sun);
        (float x, float y) = type == BulletTypes.bouncy ? (-96, -42) : (-84, -24);
        k.Figure(x, y, 84, () => DrawShell(k, type), spins: true);
    }, 20);

    public static void DrawSnail(ArtKit k, Player player, Mood mood)
    {
        k.Snail(player.ToColor(), mood);
        if (player == Player.RED)
        {
            k.Body(Shape.Box(0, 0, 34, 13, 6).Turn(-38).Move(-24, -10), Palette.Cream, 1, line: 1);
            // Has the same turn and move as the strip beneath, which keeps the pad in the strip's
            // middle.
            k.Fill(Shape.Box(0, 0, 12, 13, 1).Turn(-38).Move(-24, -10), Palette.Tan);
            // Red ends here; the flower below belongs to the other player.
            return;
        }
        // Each petal is turned about the origin before it is moved, at 0, 72, 144, 216 and 288
        // degrees. Moving first would swing the petals around the snail instead of around the
        // flower's middle.
        for (int i = 0; i < 5; i++) k.Body(Shape.Oval(0, -7, 5, 7).Turn(i * 72).Move(-24, -14), Palette.White, 1, line: 1);
        k.Fill(Shape.Circle(-24, -14, 4), Palette.Sun);
    }

    public static void DrawPants(ArtKit k, Player player)
    {
        // The eye stalks come first, so that the body covers their lower ends.
        k.Body(Shape.Limb(5, 22, -10, 18, -32).Plus(Shape.Limb(5, 30, -10, 34, -30)), skin, 1);
        k.Body(Shape.Blob(-48, 40, -26, 22, -4, 12, 14, -8, 26, -16, 38, -4, 34, 24, 26, 42), skin);
        k.Body(Shape.Blob(-34, 36, -24, 18, -2, 10, 10, 22, 8, 42, -12, 42), Palette.White, 3);
        foreach ((int x, int y) in new[] { (-22, 28), (-8, 20), (-8, 35), (3, 28) }) k.Fill(Shape.Heart(x, y, 5), player.ToColor());
        k.Eye(17, -34, 8, Mood.Shocked, side: -1);
        k.Eye(34, -32, 8, Mood.Shocked);
        k.Fill(Shape.Oval(28, 4, 4, 5), Palette.Ink);
    }

    /// <summary>Stands on the middle of the box and points up.</summary>
    public static void DrawBarrel(ArtKit k)
    {
        k.Body(Shape.Poly(4, -13, 0, -10, -70, 10, -70, 13, 0), Palette.Slate);
        k.Body(Shape.Box(0, -70, 32, 17, 6), Palette.Slate.Tint(.2f));
        k.Fill(Shape.Box(0, -50, 21, 6, 0), Palette.Sun);
    }

    public static void DrawShell(ArtKit k, BulletTypes type)
    {
        // The normal shell has no case of its own: it and any type added later are drawn by the
        // default branch as a plain rocket.
        switch (type)
        {
            case BulletTypes.bouncy:
                k.Ball(0, 0, 40, Palette.Lime);
                k.Stroke(Shape.Svg("M-36 -14 Q0 8 36 -14 M-36 16 Q0 34 36 16"), Palette.Green.Shade(.3f), 6);
                break;
            case BulletTypes.sizeChange:
                k.Body(Shape.Twin(0, -44, 22, -30, 34, 4, 26, 30, 0, 36), Palette.Orange);
                k.Body(Shape.Poly(4, -30, 22, 30, 22, 38, 46, -38, 46), Palette.Grape);
                k.Eyes(0, -4, 36, Mood.Angry, 0, -.5f, Palette.Orange);
                break;
            default:
                k.Body(Shape.Twin(0, -46, 20, -22, 26, 10, 18, 34, 0, 36), Palette.Sun);
                k.Body(Shape.Box(0, 32, 46, 18, 6), Palette.Slate);
                break;
        }
    }

    public static void Gauge(ArtKit k, float part)
    {
        k.Body(Shape.Box(0, 0, 96, 26, 13), Palette.Ink);
        // The middle moves by half of what the width gains, so the left end stays at -42. A part
        // of .7 gives a middle of -12.6 and a width of 58.8, which ends at 16.8; a part of 1 ends
        // at 42. The part has to lie between 0 and 1 to stay inside the well.
        k.Fill(Shape.Box(-42 + 42 * part, 0, 84 * part, 16, 8), Palette.Sun);
    }

    /// <summary>Layers of sponge and jam that follow the hills.</summary>
    /// <param name="top">The hills' surface over each pixel, from above.</param>
    public static void Hills(ArtKit k, SKColor sponge, float width, float height, Func<float, float> top)
    {
        using SKPath hills = From(0, 0);
        // The whole hill is filled in a pale tint first. The first layer starts 30 lower, so this
        // tint remains visible as a band along the surface.
        k.Fill(hills, sponge.Tint(.55f));
        // Layers go on until they would begin below the bottom, counted from the top of the
        // drawing and not from the hills. A height of 200 gives three, as 16, 90 and 164 are below
        // 200 and 238 is not.
        for (int i = 0; Jam + i * LayerHeight < height; i++)
        {
            // Each path reaches down to the bottom, so the next one covers all but a strip of it.
            // Layer 0 starts at a depth of 30 and its jam at 88; layer 1 starts at 104 and leaves
            // about 16 of jam to be seen. The half step in phase gives the jam a wave of its own.
            float depth = 30 + i * LayerHeight;
            using SKPath cake = From(depth, i), jam = From(depth + LayerHeight - Jam, i + .5f);
            k.Fill(cake, i % 2 == 0 ? sponge : sponge.Shade(.13f));
            k.Fill(jam, sponge.Tint(.4f));
        }

        // Returns a new path on each call, which the caller has to dispose.
        SKPath From(float depth, float phase)
        {
            const int Step = 10;
            var points = new List<float>();
            // At depth 0 the wave is left out, so the outline follows the given surface exactly.
            // Deeper edges swing by up to 7 around it. The surface is sampled every 10 pixels, so
            // finer detail in top is lost.
            for (float x = 0; x <= width; x += Step) points.AddRange([x, top(x) + depth + (depth == 0 ? 0 : Wave * MathF.Sin(x / 42 + phase * 2))]);
            // The two bottom corners close the outline, right one first, since the samples end at
            // the right.
            return Shape.Poly(1, [.. points, width, height, 0, height]);
        }
    }
}
