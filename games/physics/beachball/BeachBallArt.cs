/*
 * Draws the pool, ropes, ball, sponges, cannons and effects, which BeachBallTemplate hangs on
 * renderers and particle emitters. Fixed pieces are static fields, while Ring, Barrel and Sponge
 * build a picture for the player they are given. The ropes come from the measures in BeachBallPool
 * times Unit, so they lie where the template puts the rope colliders. World y runs up and art y
 * runs down, so a world y is negated on its way into a drawing. DrawRing and DrawBarrel also serve
 * Header, so a change to them shows there too.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using SkiaSharp;
using static Harrowmint.NPlayers.BallHit.BeachBallPool;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>A pool with ropes of floats, and two cannons in swim rings.</summary>
internal static class BeachBallArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 96;
    /// <summary>
    /// Wanted distance between the middles of two floats, in world units. A float's radius of 24
    /// art units is a quarter of a world unit, so neighbours nearly touch.
    /// </summary>
    private const float Float = .52f;

    public static readonly Picture Pool = new("beachball/pool", 1400, 2200, DrawWater);
    public static readonly Picture Ropes = new("beachball/ropes", (HalfWidth + 1) * 2 * Unit, (GoalLine + 1) * 2 * Unit, DrawRopes, overhang: 30);
    public static readonly Picture Ball = Picture.Figure("beachball/ball", k => k.BeachBall(), spins: true);
    public static readonly Picture Shadow = new("beachball/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 45), 10, .4f), overhang: 20);
    public static readonly Picture Drop = Picture.Figure("beachball/drop", k => k.Fill(Shape.Circle(0, 0, 44), Palette.White));
    public static readonly Picture Wave = new("beachball/wave", 100, 100, k =>
    {
        k.Stroke(Shape.Circle(0, 0, 47), Palette.White, 3);
        k.Stroke(Shape.Circle(0, 0, 39), Palette.White.Alpha(.6f), 2);
    }, overhang: 4);
    public static readonly Picture Ready = new("beachball/ready", 100, 100, k =>
    {
        k.Glow(0, 0, 50, Palette.Sun, .8f);
        k.Stroke(Shape.Circle(0, 0, 43), Palette.Sun, 4);
    }, overhang: 10);

    /// <summary>An air mattress for the points.</summary>
    public static readonly Picture Mattress = Picture.Figure("beachball/mattress", k =>
    {
        // Strips 21 wide stand 19 apart, so each overlaps the next by 2 and no gap shows.
        for (int i = 0; i < 5; i++) k.Body(Shape.Box((i - 2) * 19, 4, 21, 62, 9), i % 2 == 0 ? Palette.Cream : Palette.Orange.Tint(.35f), 5);
        k.Body(Shape.Box(0, -34, 88, 17, 8), Palette.Orange.Tint(.2f), 4);
    });

    public static Picture Ring(Player player) => Picture.Figure($"beachball/ring-{player}", k => DrawRing(k, player), spins: true);
    public static Picture Barrel(Player player) => Picture.Figure($"beachball/barrel-{player}", k => DrawBarrel(k, player), spins: true);
    public static Picture Sponge(Player player) => Picture.Figure($"beachball/sponge-{player}", k =>
    {
        k.Body(Shape.Box(0, 0, 84, 84, 22), Palette.Sun, 8);
        k.Body(Shape.Box(0, -26, 84, 32, 14), player.ToColor(), 4);
        // The pores keep below the coloured band, which ends at y -10.
        foreach ((float x, float y, float r) in new[] { (-20f, 14f, 7f), (8, 8, 5), (24, 24, 6), (-4, 30, 5) }) k.Fill(Shape.Circle(x, y, r), Palette.Sun.Shade(.3f));
    }, spins: true);

    public static void Header(ArtKit k)
    {
        k.Figure(0, -12, 84, () =>
        {
            k.BeachBall();
            k.Eyes(0, -2, 34, Mood.Shocked, -.7f, .6f);
        });
        k.Figure(-56, 20, 80, () =>
        {
            DrawRing(k, Player.RED);
            k.At(0, 0, 100, () => DrawBarrel(k, Player.RED), 56);
        });
        k.Figure(62, 16, 70, () =>
        {
            DrawRing(k, Player.BLUE);
            k.At(0, 0, 100, () => DrawBarrel(k, Player.BLUE), -62);
        });
    }

    /// <summary>Red's ring has broad stripes, blue's many narrow ones.</summary>
    public static void DrawRing(ArtKit k, Player player)
    {
        SKPath ring = Shape.Ring(0, 0, 46, 21);
        k.Body(ring, player.ToColor(), 8);
        int stripes = player == Player.RED ? 4 : 8;
        // Dividing the widths by the count keeps the white share equal: red's four stripes are 30
        // wide at the outer end, blue's eight are 15. They overshoot the ring on both sides, and
        // Within trims them to it.
        SKPath stripe = Shape.Poly(1, -60f / stripes, -52, 60f / stripes, -52, 26f / stripes, -18, -26f / stripes, -18);
        for (int i = 0; i < stripes; i++) k.Fill(stripe.Turn((i + .5f) * 360 / stripes).Within(ring), Palette.White.Alpha(.92f));
        k.Stroke(Shape.Circle(0, -1, 39), Palette.White.Alpha(.35f), 3);
    }

    /// <summary>Seen from above, pointing up out of the ring.</summary>
    public static void DrawBarrel(ArtKit k, Player player)
    {
        k.Body(Shape.Circle(0, 4, 22), Palette.Coal, 5);
        k.Body(Shape.Poly(5, -15, 12, -12, -46, 12, -46, 15, 12), Palette.Coal.Tint(.08f), 5, .2f);
        k.Body(Shape.Box(0, -45, 32, 11, 4), player.ToColor(), 3);
        k.Body(Shape.Box(0, -12, 31, 8, 3), player.ToColor(), 2);
        k.Body(Shape.Circle(0, 8, 9), Palette.Sun, 3);
    }

    private static void DrawWater(ArtKit k)
    {
        k.Glow(0, 0, 900, Palette.Frost, .35f);
        // Light that plays on the tiles.
        for (int i = 0; i < 26; i++)
        {
            (float x, float y) = ((i * 397 % 1200) - 600, (i * 619 % 2000) - 1000);
            // The remainders scatter the marks the same way at each drawing: i = 4 gives x 388 -
            // 600 = -212 and y 476 - 1000 = -524. Both are whole numbers, so no decimal comma can
            // get into the path text.
            k.Stroke(Shape.Svg($"M{x} {y} q40 -26 80 0 t80 0"), Palette.White.Alpha(.2f), 7);
        }
    }

    private static void DrawRopes(ArtKit k) => k.Toy((GoalLine + 1) * 2 * Unit, () =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            // Counts on across the corners, so that the two colours keep alternating there.
            int next = 0;
            for (int i = 1; i < RightRope.Length; i++)
            {
                Vector2 from = RightRope[i - 1], way = RightRope[i] - from;
                int count = (int)MathF.Round(way.Length() / Float);
                // The count is rounded and the floats spread evenly: a slanted part 2.34 long gets
                // 5, the straight one of 10.6 gets 20. A part leaves out its end, because the next
                // one starts there; only the last part adds a float to close the rope, which makes
                // 31 a side.
                for (int f = 0; f < count + (i == RightRope.Length - 1 ? 1 : 0); f++) DrawFloat(k, from + way * f / count, side, next++ % 2 == 0 ? Palette.Orange : Palette.Cream);
            }
        }
        // The goal lines: small floats in the colour of whoever minds them.
        foreach (int end in new[] { -1, 1 })
        {
            // Steps of an eighth of GoalHalfWidth leave out ±8, where the ropes' end floats
            // already lie.
            for (int i = -7; i <= 7; i++)
            {
                // An odd negative i leaves -1, not 1, so the test has to be against 0.
                SKColor color = i % 2 == 0 ? Palette.White : end < 0 ? Palette.Red : Palette.Blue;
                k.Body(Shape.Circle(i * GoalHalfWidth / 8 * Unit, -end * GoalLine * Unit, 13), color, 4);
            }
        }
    });

    private static void DrawFloat(ArtKit k, Vector2 place, int side, SKColor color) => k.Body(Shape.Circle(place.X * side * Unit, -place.Y * Unit, 24), color, 6);
}
