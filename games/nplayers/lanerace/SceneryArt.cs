/*
 * Draws the land behind the road and the things beside it, each picture made by a callback that
 * paints on an ArtKit. The static members pair such a callback with a picture key and a canvas
 * size, and a RoadProp adds the size for what stands at the road. Coordinates start in the middle
 * of the canvas with y growing downwards. Later shapes cover earlier ones, so the order of calls
 * inside a drawing matters. Props repeats entries instead of storing weights: three of its nine
 * places hold the cactus.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The desert in the evening: what stands at the road, and the land behind it. Scenery has no ink contour.</summary>
internal static class SceneryArt
{
    /// <summary>
    /// Static fields are set in the order of the text, so these colours stand before the pictures
    /// whose callbacks use them.
    /// </summary>
    private static readonly SKColor cactus = Palette.Felt.Tint(.12f), rock = Palette.Clay.Shade(.22f), far = Palette.Hex(0xD98FA6), near = Palette.Hex(0xC07A94);

    public static readonly Picture Sun = new("lanerace/sun", 260, 260, k =>
    {
        k.Glow(0, 0, 130, Palette.Cream, .7f);
        k.Fill(Shape.Circle(0, 0, 92), Palette.Hex(0xFFE9AE));
    });

    public static readonly Picture Mesas = new("lanerace/mesas", 1800, 240, k =>
    {
        // Middle, width and height of each mesa. The top is 76% as wide as the foot: the first one
        // spans -785 to -595 at y 50 and -815 to -565 at y 140.
        foreach ((int x, int width, int height) in new[] { (-690, 250, 70), (-460, 120, 50), (-120, 330, 90), (150, 130, 60), (480, 190, 96), (640, 230, 62) })
            k.Fill(Shape.Poly(14, x - width * .38f, 120 - height, x + width * .38f, 120 - height, x + width * .5f, 140, x - width * .5f, 140), far);
        // Two units wider than the canvas, so that the ground reaches past both side edges.
        k.Fill(Shape.Box(0, 118, 1802, 24, 0), far);
    });

    public static readonly Picture Dunes = new("lanerace/dunes", 1800, 160, k =>
    {
        // The ovals are centred at y 90, below the canvas edge at 80, so just their upper parts
        // show: the first peaks at 90 - 66 = 24.
        foreach ((int x, int width, int height) in new[] { (-640, 460, 66), (-240, 520, 48), (190, 420, 74), (600, 560, 56) })
            k.Fill(Shape.Oval(x, 90, width / 2f, height), near);
        k.Fill(Shape.Box(0, 74, 1802, 20, 0), near);
    });

    /// <summary>What the roadside is made of, chosen at random; some of it more often.</summary>
    public static IReadOnlyList<RoadProp> Props { get; } = Repeat(
        (3, Prop("cactus", 2.9f, Cactus)), (2, Prop("barrel", 1.7f, BarrelCactus)), (2, Prop("rocks", 2, Rocks)), (1, Prop("palm", 3.9f, Palm)), (1, Prop("skull", 1.2f, Bush)));

    public static RoadProp Start { get; } = new(new("lanerace/start", 420, 320, Gate, overhang: 10), 2);

    public static RoadProp Finish { get; } = new(new("lanerace/finish", 980, 400, FinishArch, overhang: 10), 1.82f);

    /// <summary>A sign for each number from one on.</summary>
    public static IReadOnlyList<RoadProp> Milestones(int count) =>
        [.. Enumerable.Range(1, count).Select(number => new RoadProp(new($"lanerace/milestone/{number}", 100, 130, k => Sign(k, number), overhang: 20), 1.9f))];

    public static void Cactus(ArtKit k)
    {
        // The arms are joined to the trunk before painting, so that Body gets the plant as one
        // shape.
        SKPath arms = Shape.Limb(13, -1, 12, -26, 12, -27, -12).Plus(Shape.Limb(12, 0, -2, 25, -2, 26, -24));
        k.Body(Shape.Limb(21, 0, 60, 0, -34).Plus(arms), cactus, 5);
        foreach (int x in new[] { -4, 4 }) k.Stroke(Shape.Svg($"M{x} -34 V44"), cactus.Shade(.2f), 2);
        k.Fill(Shape.Circle(0, -45, 6), Palette.Pink);
    }

    private static void BarrelCactus(ArtKit k)
    {
        k.Body(Shape.Oval(0, 26, 34, 34), cactus, 6);
        // Ribs bend outwards with their offset: the one for 18 starts at x 9 and is pulled towards
        // 27, while the one for 0 stays straight.
        foreach (int x in new[] { -18, 0, 18 }) k.Stroke(Shape.Svg($"M{x * .5f} -6 Q{x * 1.5f} 26 {x * .7f} 56"), cactus.Shade(.2f), 3);
        k.Fill(Shape.Star(0, -9, 13, .5f, 7), Palette.Pink);
    }

    private static void Rocks(ArtKit k)
    {
        k.Body(Shape.Poly(10, -44, 54, -30, 8, 2, -4, 22, 54), rock, 8);
        k.Body(Shape.Poly(8, 4, 54, 14, 24, 36, 22, 46, 54), rock.Tint(.1f), 6);
    }

    private static void Palm(ArtKit k)
    {
        k.Body(Shape.Limb(9, -4, 56, 6, 10, 0, -20), Palette.Brown.Tint(.1f), 3);
        // The middle point of a frond lies 14 above its tip, so it arches before it falls: the tip
        // (-42, -12) gets its bend at about (-25, -26).
        foreach ((int x, int y) in new[] { (-42, -12), (-34, -36), (34, -38), (44, -14), (22, 4), (-22, 4) })
            k.Body(Shape.Limb(9, 0, -22, x * .6f, y - 14, x, y), cactus.Tint(.08f), 3);
    }

    private static void Bush(ArtKit k)
    {
        k.Body(Shape.Circle(0, 22, 30), Palette.Tan.Shade(.2f), 4);
        // From loop to loop the oval gets narrower and taller, from 27 by 12 to 7 by 24, and turns
        // by 37 more, which tangles the lines but keeps them inside the circle of 30.
        for (int i = 0; i < 5; i++) k.Stroke(Shape.Oval(0, 22, 27 - i * 5, 12 + i * 3).Turn(i * 37, 0, 22), Palette.Brown.Tint(.15f), 2);
    }

    private static void Sign(ArtKit k, int number) => k.Figure(0, 15, 100, () =>
    {
        // The post ends at y 0, behind the board, whose lower edge is at 7; painted after the
        // board it would show in front.
        k.Body(Shape.Limb(8, 0, 49, 0, 0), Palette.Coal, 2);
        k.Body(Shape.Box(0, -22, 70, 58, 12), Palette.Sun, 5);
        k.Text(FormattableString.Invariant($"{number}"), 0, -21, 56, Palette.Ink, bold: true);
    });

    private static void Gate(ArtKit k)
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(9, s * 192, 157, s * 192, -120), Palette.Coal, 2);
        // Comes after the posts to hide their upper ends, which reach y -120 while the board spans
        // -146 to -102.
        Chequers(k, 0, -124, 392, 44, 14);
    }

    private static void FinishArch(ArtKit k)
    {
        // The crowd stands outside the posts, from x 252 on, where the posts end at 244. Board and
        // star come last, over the tops of the posts.
        foreach (int s in new[] { -1, 1 }) Crowd(k, s);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 222, 20, 44, 360, 10), Palette.Sun, 8);
        Chequers(k, 0, -148, 500, 84, 12);
        k.Body(Shape.Star(0, -150, 62), Palette.Sun, 8);
    }

    /// <summary>Three rows of people who have waited for this all day.</summary>
    private static void Crowd(ArtKit k, int side)
    {
        SKColor[] shirts = [Palette.Pink, Palette.Lime, Palette.Cream, Palette.Aqua, Palette.Grape, Palette.Orange];
        for (int row = 0; row < 3; row++)
        {
            // Rows go from the back to the front, each 44 lower, so that a nearer row covers the
            // lower part of the one behind it.
            float ground = 92 + row * 44;
            k.Body(Shape.Box(side * 366, ground + 46, 228, 52, 6), Palette.Plum.Tint(.1f + row * .12f), 4);
            for (int i = 0; i < 6; i++)
            {
                // Odd rows shift by 12 to stand in the gaps. The remainder spreads the leaps over
                // 0, 6, 12 and 18: the first row gets 0, 6, 12, 18, 0, 6.
                float x = side * (278 + i * 36 + row % 2 * 12), jump = (i * 5 + row * 3) % 4 * 6;
                SKColor shirt = shirts[(i + row * 2) % shirts.Length];
                foreach (int arm in new[] { -1, 1 }) k.Body(Shape.Limb(8, x + arm * 9, ground + 14 - jump, x + arm * 17, ground - 20 - jump), shirt, 1);
                k.Body(Shape.Box(x, ground + 18 - jump, 25, 30, 10), shirt, 3);
                k.Body(Shape.Circle(x, ground - 7 - jump, 12), Palette.Tan.Shade(i % 3 * .18f), 3);
            }
        }
    }

    private static void Chequers(ArtKit k, float x, float y, float width, float height, int columns)
    {
        SKPath board = Shape.Box(x, y, width, height, 10);
        k.Body(board, Palette.Cream, 4);
        (float wide, float high) = (width / columns, height / 2);
        // Goes down each column in turn: i / 2 is the column and i % 2 the row. Fields 0, 3 and 4
        // are dark, 1 and 2 keep the cream of the board, and Within cuts the corner fields to its
        // rounded shape.
        for (int i = 0; i < columns * 2; i++)
            if ((i / 2 + i) % 2 == 0)
                k.Fill(Shape.Box(x - width / 2 + wide * (i / 2 + .5f), y - high / 2 + high * (i % 2), wide, high, 0).Within(board), Palette.Ink);
    }

    private static RoadProp Prop(string name, float size, Action<ArtKit> draw) => new(new($"lanerace/{name}", 100, 120, draw, overhang: 10), size);
    private static IReadOnlyList<RoadProp> Repeat(params (int Times, RoadProp Prop)[] all) => [.. all.SelectMany(one => Enumerable.Repeat(one.Prop, one.Times))];
}
