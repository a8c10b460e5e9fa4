/*
 * Draws the pinball table, ball, posts, lamps, arms and heads, and the header scene. Coordinates
 * are art units around 0, 0 with y growing downwards, so red's half has positive y. The static
 * pictures take their drawing functions from here, while Arm and Head build one for the side they
 * are given. DrawBall and DrawTeam are extensions of the kit, so that other scenes can reuse them.
 * PinballTemplate depends on the proportions drawn here when it sizes its sprites.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Pinball.PinballTable;

namespace Harrowmint.Doravix.Pinball;

/// <summary>A table at night, full of lamps, and somebody at each end who bats with stubby arms.</summary>
internal static class PinballArt
{
    /// <summary>Art units in one world unit: the table is drawn for a screen 1080 wide.</summary>
    public const float Unit = 1080 / ViewWidth;
    public const float HeadSize = 2.2f;
    private static readonly SKColor felt = Palette.Night.Tint(.1f), rail = Palette.Grape;

    /// <summary>Colours of the lamps: neither player's.</summary>
    public static readonly SKColor[] Lights = [Palette.Aqua, Palette.Sun, Palette.Pink, Palette.Lime, Palette.Orange];

    public static readonly Picture Table = new("pinball/table", ViewWidth * Unit, ViewHeight * Unit, DrawTable);
    public static readonly Picture Ball = Picture.Figure("pinball/ball", DrawBall);
    public static readonly Picture Shadow = new("pinball/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 44), 4, .6f), overhang: 20);
    public static readonly Picture Post = Picture.Figure("pinball/post", k =>
    {
        k.Body(Shape.Circle(0, 0, 46), Palette.Cream, 4);
        k.Ball(0, -2, 28, Palette.Aqua);
    });
    /// <summary>
    /// Drawn in white, so that the lamp's hue can come from the sprite colour, which
    /// PinballTemplate sets and Lamp fades.
    /// </summary>
    public static readonly Picture Glow = new("pinball/glow", 100, 100, k =>
    {
        k.Glow(0, 0, 50, Palette.White, .7f);
        k.Fill(Shape.Circle(0, 0, 20), Palette.White);
    }, overhang: 10);

    /// <summary>An arm from its shoulder to the right. 100 units are twice its length.</summary>
    public static Picture Arm(Giocatore side) => Picture.Figure($"pinball/arm-{side}", k => DrawArm(k, side.ToColor()), spins: true);
    public static Picture Head(Giocatore side) => Picture.Figure($"pinball/head-{side}", k => DrawHead(k, side.ToColor()), spins: true);

    public static void Header(ArtKit k)
    {
        k.DrawTeam(-46, 24, Palette.Red, Mood.Cheeky, 20);
        k.DrawTeam(50, 16, Palette.Blue, Mood.Shocked, -10);
        k.Figure(46, -34, 44, () => k.Ghost(mood: Mood.Cheeky));
        k.Burst(-4, -20, 26, Palette.Sun);
        k.Figure(-2, -22, 38, k.DrawBall);
    }

    /// <summary>
    /// A radius of 46 in a picture 100 wide is why the template divides the ball's radius by .46 to
    /// get the sprite's size.
    /// </summary>
    public static void DrawBall(this ArtKit k) => k.Ball(0, 0, 46, Palette.Sun, 1);

    /// <summary>Head and arms, for scenes.</summary>
    /// <param name="lift">Degrees above the horizontal at which the arms are.</param>
    public static void DrawTeam(this ArtKit k, float x, float y, SKColor team, Mood mood, float lift)
    {
        // With y downwards a negative turn lifts the right arm; the left one is flipped and takes
        // the opposite sign. A lift of 20 gives turns of -34 and 34.
        k.Figure(x + 24, y - 4, 62, () => DrawArm(k, team), turn: -lift - 14);
        k.Figure(x - 24, y - 4, 62, () => DrawArm(k, team), turn: lift + 14, flip: true);
        k.Figure(x, y, 56, () =>
        {
            DrawHead(k, team);
            k.Eyes(0, -12, 36, mood, 0, -.6f, team);
        });
    }

    /// <summary>
    /// The shoulder lies at 0, 0 and the hand ends at x = 50, the edge of a 100 wide picture. That
    /// keeps the shoulder in the middle, so the sprite turns around it.
    /// </summary>
    private static void DrawArm(ArtKit k, SKColor team)
    {
        k.Body(Shape.Limb(15, 0, 0, 32, 0), team, 3);
        k.Body(Shape.Circle(0, 0, 9), team.Shade(.12f), 2);
        k.Fill(Shape.Circle(0, 0, 4), Palette.Cream);
        k.Body(Shape.Box(26, 0, 5, 16, 2), Palette.Cream, 1);
        k.Body(Shape.Blob(29, -7, 40, -10, 49, -5, 50, 4, 42, 9, 30, 7), team.Tint(.2f), 2);
        k.Stroke(Shape.Svg("M40 -4 L46 -3 M40 1 L47 2"), team.Shade(.3f), 1.6f);
    }

    private static void DrawHead(ArtKit k, SKColor team)
    {
        k.Body(Shape.Circle(0, 0, 46), team, 5);
        k.Fill(Shape.Oval(0, -36, 16, 5), team.Tint(.35f));
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Oval(s * 30, 6, 8, 5), team.Shade(.2f));
    }

    private static void DrawTable(ArtKit k)
    {
        var all = new SKRect(-ViewWidth * Unit / 2, -ViewHeight * Unit / 2, ViewWidth * Unit / 2, ViewHeight * Unit / 2);
        k.Fill(Shape.Box(all, 0), Palette.Night.Shade(.2f));
        SKPath field = Outline();
        // From wide to narrow, and the felt last: each layer covers the inner part of the one
        // before, and the rail remains as rings around the field. In another order the widest band
        // would hide the rest.
        k.Fill(field.Thick(52), Palette.Ink);
        k.Fill(field.Thick(38), rail);
        k.Fill(field.Thick(14), rail.Tint(.35f));
        k.Fill(field, felt);
        k.Inside(field, () =>
        {
            DrawHalf(k, Palette.Red);
            // Blue's half is the same drawing given half a turn, so a change in DrawHalf shows at
            // both ends.
            k.Opposite(0, 0, () => DrawHalf(k, Palette.Blue));
            // A moon in the middle of the night.
            k.Glow(0, 0, 300, Palette.Grape, .5f);
            k.Stroke(Shape.Circle(0, 0, 130), Palette.Lilac.Alpha(.55f), 10);
            k.Fill(Shape.Star(0, 0, 92), Palette.Lilac.Alpha(.35f));
        });
    }

    private static void DrawHalf(ArtKit k, SKColor team)
    {
        k.Glow(0, 900, 620, team, .55f);
        // Three nested V shapes point to red's end. The first runs from (-330, 330) through (0,
        // 530), the last from (-250, 470) through (0, 670), narrower and less transparent.
        for (int i = 0; i < 3; i++) k.Stroke(Shape.Svg($"M{-330 + i * 40} {330 + i * 70} L0 {530 + i * 70} L{330 - i * 40} {330 + i * 70}"), team.Alpha(.3f + i * .1f), 14);
        // The fixed seed gives the same stars whenever the table is drawn, and in both halves.
        var random = new Random(3);
        for (int i = 0; i < 16; i++) k.Fill(Shape.Star(random.Next(-440, 440), random.Next(40, 560), 6 + random.Next(8), .4f, 4), Palette.Cream.Alpha(.28f));
    }

    private static SKPath Outline()
    {
        // The four quarters have to follow each other around the table: bottom right outwards,
        // bottom left back, top left outwards, top right back. Reversing each second one keeps the
        // line from crossing itself.
        var corners = new List<float>();
        Add(1, 1, false);
        Add(-1, 1, true);
        Add(-1, -1, false);
        Add(1, -1, true);
        return Shape.Poly(10, [.. corners]);

        // Red's end is at the bottom, where y grows in drawings.
        void Add(int x, int y, bool isBack)
        {
            // The first point of Side lies on the middle line, where two quarters meet in a
            // straight wall, so it is left out.
            IEnumerable<Vector2> side = isBack ? Side.Skip(1).Reverse() : Side.Skip(1);
            // World to art units, with y turned over: (3.05, -2.9) becomes about (480, 457) in
            // red's right quarter.
            foreach (Vector2 p in side) corners.AddRange([p.X * x * Unit, -p.Y * y * Unit]);
        }
    }
}
