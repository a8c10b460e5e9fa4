/*
 * Draws the pictures of the game by code: balls, wings, hoops, moon, clouds and rows of roofs.
 * Coordinates are in picture units with y growing downwards, and 100 of them make one world unit
 * at size 1. A hoop comes as two halves, so that the ball can be drawn between them, and clouds
 * and roofs are tiles that repeat side by side.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Winged balls over the roofs at dusk. Red wears goggles, blue a scarf.</summary>
internal static class DunkShotsArt
{
    /// <summary>
    /// DunkShotsTemplate works out the distance between tiles from this, so a tile must be drawn
    /// exactly this wide.
    /// </summary>
    public const float RowWidth = 600;

    public static readonly Picture Feather = Picture.Figure(
        "dunkshots/feather", k => k.Body(Shape.Blob(0, -44, 16, -14, 12, 24, 0, 44, -12, 24, -16, -14), Palette.Cream, 4), spins: true);

    /// <summary>Points stand in it.</summary>
    public static readonly Picture Moon = new("dunkshots/moon", 100, 100, k =>
    {
        // The glow's radius of 70 goes past the picture's half width of 50; the overhang of 30
        // makes room for it.
        k.Glow(0, 0, 70, Palette.Cream, .6f);
        k.Fill(Shape.Circle(0, 0, 46), Palette.Cream);
        foreach ((float x, float y, float r) in new[] { (-28f, -22f, 6f), (30f, 20f, 7f), (26f, -28f, 4f), (-26f, 28f, 4f) })
            k.Fill(Shape.Circle(x, y, r), Palette.Paper.Shade(.06f));
    }, overhang: 30);

    /// <summary>What the balls roll on.</summary>
    public static readonly Picture Roofs = Row("roofs", Palette.Plum, 1, true);
    /// <summary>
    /// Without an edge the roofs get gables and differ in height, and 1.5 stretches those
    /// differences.
    /// </summary>
    public static readonly Picture FarRoofs = Row("far roofs", Palette.Lilac.Shade(.2f), 1.5f, false);

    /// <summary>
    /// No cloud touches the sides: they reach from -240 to 252 in a tile that goes from -300 to
    /// 300, so no seam can cut one.
    /// </summary>
    public static readonly Picture Clouds = new("dunkshots/clouds", RowWidth, 300, k =>
    {
        foreach ((float x, float y, float size) in new[] { (-180f, 60f, 1f), (40f, -70f, 1.3f), (210f, 30f, .7f) })
            k.Fill(Shape.Box(x, y, 120 * size, 30 * size, 15 * size)
                .Plus(Shape.Circle(x - 18 * size, y - 14 * size, 24 * size)).Plus(Shape.Circle(x + 20 * size, y - 8 * size, 17 * size)), Palette.White);
    });

    public static Picture Ball(Player player) => Picture.Figure($"dunkshots/ball-{player}", k => DrawBall(k, player), spins: true);

    /// <summary>Grows to the right from its root at the left edge.</summary>
    public static Picture Wing(bool isFront) => Picture.Figure($"dunkshots/wing-{isFront}", k => DrawWing(k, isFront ? Palette.White : Palette.Cream.Shade(.1f)));

    /// <summary>The half of the ring behind the ball.</summary>
    public static Picture Back(Player player) =>
        new($"dunkshots/back-{player}", 240, 60, k => k.Figure(0, 0, 100, () => k.Body(Arc(-1), player.ToColor().Shade(.25f), 2), reach: 150), 20);

    /// <summary>
    /// The near half of the ring with the net. It is drawn over the ball, and Back under it.
    /// </summary>
    public static Picture Front(Player player) => new($"dunkshots/front-{player}", 240, 240, k =>
    {
        SKPath net = Shape.Svg("M-92 6 Q0 34 92 6 L58 104 Q0 118 -58 104Z");
        k.Fill(net, Palette.White.Alpha(.16f));
        k.Inside(net, () =>
        {
            // The strokes lean 70 units to either side on their way down, so they start well
            // outside the net's 92 to fill its corners too. The net's outline cuts off the rest.
            for (int x = -160; x <= 160; x += 32)
                foreach (int way in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M{x} 0 L{x + way * 70} 120"), Palette.White, 5);
        });
        // Comes after the net, so that the rim covers its upper edge.
        k.Figure(0, 0, 100, () => k.Body(Arc(1), player.ToColor(), 4), reach: 150);
    }, 20);

    public static void DrawBall(ArtKit k, Player player)
    {
        SKColor c = player.ToColor();
        k.Ball(0, 0, 46, c, .5f);
        // Kept within a radius of 45, just inside the ball's 46, so that no line sticks out at the
        // edge.
        k.Fill(Shape.Svg("M-45 6 Q0 34 45 6 M-30 -34 Q0 -14 30 -34").Thick(3.6f).Within(Shape.Circle(0, 0, 45)), c.Shade(.35f));
        if (player == Player.RED)
        {
            k.Body(Shape.Box(0, -6, 92, 12, 4), Palette.Brown, 2);
            // The glasses lie over the strap, and the eyes follow on top of them.
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 17, -6, 18), Palette.Sun, 3);
            k.Eyes(0, -6, 34, Mood.Happy, .5f, .1f, c);
            // Red is done here; all below is for blue.
            return;
        }
        k.Eyes(0, -12, 34, Mood.Cheeky, .5f, .1f, c);
        // The loose end goes first, so that the scarf's band covers where it begins.
        k.Body(Shape.Poly(4, -30, 26, -14, 30, -24, 62, -42, 54), Palette.Sun.Shade(.1f), 2);
        k.Body(Shape.Svg("M-43 14 Q0 38 43 14 L40 28 Q0 52 -38 28Z"), Palette.Sun, 3);
    }

    public static void DrawWing(ArtKit k, SKColor c)
    {
        k.Body(Shape.Blob(-46, 8, -30, -18, 0, -34, 42, -38, 44, -26, 30, -14, 36, -8, 22, 2, 26, 8, 4, 16, -24, 20), c, 4);
        k.Stroke(Shape.Svg("M-22 -2 Q0 -16 26 -18 M-20 8 Q0 2 16 0"), c.Shade(.2f), 3);
    }

    /// <summary>
    /// Half of a flat ring as a thick line. Side -1 bulges up and is the far half, 1 bulges down
    /// and is the near one; both end at -100 and 100, so they meet.
    /// </summary>
    private static SKPath Arc(int side) => Shape.Svg($"M-100 0 Q-96 {side * 24} 0 {side * 24} Q96 {side * 24} 100 0").Thick(13);

    /// <summary>
    /// The widths of the houses add up to 130 + 100 + 150 + 110 + 110 = 600, the whole tile, so the
    /// row goes on without a gap at each seam.
    /// </summary>
    private static Picture Row(string name, SKColor wall, float tall, bool hasEdge) => new($"dunkshots/{name}", RowWidth, 300, k =>
    {
        (float X, float Width, float Top)[] houses = [(-300, 130, 0), (-170, 100, -36), (-70, 150, 14), (80, 110, -24), (190, 110, 6)];
        foreach ((float x, float width, float top) in houses)
        {
            // With an edge all roofs lie at 0, as the balls roll there. Otherwise a top of -36
            // stretched by 1.5 gives -94, which is higher up.
            float roof = hasEdge ? 0 : top * tall - 40;
            // One unit wider than the house, to hide the joint with the next. The shade follows
            // from top, so houses differ even where their roofs are level.
            k.Fill(Shape.Box(x + width / 2, roof + 200, width + 1, 400, 0), wall.Shade(MathF.Abs(top) * .002f));
            if (!hasEdge) k.Fill(Shape.Poly(4, x - 6, roof + 2, x + width / 2, roof - 44, x + width + 6, roof + 2), wall.Shade(.12f));
            // Windows stand 34 apart; a house 130 wide gets three. Which are lit depends on the
            // place alone, so the picture comes out the same each time: 140 % 3 = 2 is dark, and
            // left of the middle the remainder is never positive, so those are lit.
            for (float at = x + 26; at < x + width - 14; at += 34)
                k.Fill(Shape.Box(at, roof + (hasEdge ? 38 : 56 + top * .3f), 15, 22, 4), at % 3 < 1.4f ? Palette.Sun.Alpha(.75f) : wall.Shade(.16f));
        }
        if (!hasEdge) return;
        foreach ((float x, float width, float height) in new[] { (-235f, 34f, 62f), (-196f, 22f, 40f), (20f, 40f, 50f), (226f, 30f, 74f) })
        {
            k.Fill(Shape.Box(x, -height / 2, width, height, 0), wall.Tint(.08f));
            k.Fill(Shape.Box(x, -height, width + 10, 12, 3), wall.Tint(.2f));
        }
        k.Stroke(Shape.Svg("M100 0 V-84 M78 -76 H122 M84 -60 H116"), wall.Tint(.08f), 6);
        // Drawn last and across the whole tile, so the ledge covers the feet of the chimneys and
        // the tops of the walls.
        k.Fill(Shape.Box(0, 4, RowWidth, 22, 0), wall.Tint(.2f));
    });
}
