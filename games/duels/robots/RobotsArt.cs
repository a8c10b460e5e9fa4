/*
 * Draws the robots, turrets, blades, balls and floor of the duel as vector pictures. Fixed ones
 * are static fields, each pairing a name with a drawing routine, while Arena, Beam and Sight are
 * built to the measures RobotsTemplate passes in, at 100 picture units to one world unit.
 * SawBlade, Chassis, Head and ToyRobot extend ArtKit so that one drawing can serve inside another,
 * as Head does in Fan and ToyRobot. Picture coordinates start in the middle and y runs down, so
 * fronts and muzzles point to negative y.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Robot;

internal static class RobotsArt
{
    private const float Unit = 100, Rim = 26;
    /// <summary>
    /// Static fields are set in the order they are written, so these stay above the pictures whose
    /// drawing reads them.
    /// </summary>
    private static readonly SKColor floor = Palette.Steel.Mix(Palette.Lilac, .3f).Tint(.15f), beam = Palette.Lime;

    public static readonly Picture Blade = Picture.Figure("robots/blade", k => k.SawBlade(), spins: true);
    public static readonly Picture BladeShadow = new("robots/blade shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 45), Palette.Ink));
    public static readonly Picture Ball = Picture.Figure("robots/ball", k =>
    {
        k.Ball(0, 0, 44, Palette.Coal);
        k.Stroke(Shape.Svg("M-22 20 Q0 30 22 20"), Palette.Coal.Tint(.25f), 5);
    }, spins: true);
    public static readonly Picture Shadow = new("robots/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 44), Palette.Ink));

    public static readonly Picture Post = Picture.Figure("robots/post", k =>
    {
        k.Body(Shape.Circle(0, 0, 44), Palette.Tan, 6);
        for (int i = 0; i < 6; i++) k.Fill(Shape.Box(0, -36, 20, 12, 3).Turn(i * 60), Palette.Coal);
        k.Body(Shape.Circle(0, 0, 26), Palette.Steel, 4);
    }, spins: true);

    /// <summary>Closes around a place from which something will come.</summary>
    public static readonly Picture Warning = new("robots/warning", 100, 100, k =>
    {
        // Twelve boxes at steps of 30 degrees close the ring, and an even count keeps the two
        // colours alternating where the last meets the first. The boxes reach out to 54.5, past
        // the picture's half size of 50, hence the overhang.
        for (int i = 0; i < 12; i++) k.Fill(Shape.Box(0, -50, 15, 9, 3).Turn(i * 30), i % 2 == 0 ? Palette.Orange : Palette.Cream);
    }, overhang: 8);

    public static readonly Picture LaserHead = Picture.Figure("robots/laser", k =>
    {
        // The barrel goes first, so that the round housing covers its lower end.
        k.Body(Shape.Box(0, -32, 22, 40, 7), Palette.Steel, 3);
        k.Body(Shape.Circle(0, 4, 37), Palette.Grape, 6);
        k.Body(Shape.Circle(0, 4, 21), Palette.Coal, 2);
        k.Ball(0, 4, 15, beam);
        k.Fill(Shape.Box(0, -48, 14, 7, 3), beam);
    }, spins: true);

    public static readonly Picture CannonBase = Picture.Figure("robots/cannon base", k =>
    {
        k.Body(Shape.Circle(0, 4, 38), Palette.Orange, 6);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 25, 4, 6), Palette.Steel, 1);
    }, spins: true);
    public static readonly Picture CannonBarrel = Picture.Figure("robots/cannon barrel", k =>
    {
        k.Body(Shape.Box(0, 0, 42, 84, 15), Palette.Coal, 4);
        k.Body(Shape.Box(0, -38, 54, 18, 8), Palette.Coal.Tint(.12f), 3);
        k.Body(Shape.Box(0, 18, 46, 9, 3), Palette.Tan, 1);
    }, spins: true);
    public static readonly Picture Fuse = new("robots/fuse", 100, 100, k =>
    {
        k.Fill(Shape.Star(0, 0, 48, .55f, 9, 3), Palette.Orange);
        k.Fill(Shape.Star(0, 0, 28, .55f, 9, 2), Palette.Cream);
    });
    public static readonly Picture Spring = new("robots/spring", 40, 100, k =>
    {
        SKPath coil = Shape.Svg("M0 50 L-14 42 L14 28 L-14 14 L14 0 L-14 -14 L14 -28 L-14 -42 L0 -50");
        // The same path is stroked twice: 13 wide in ink, then 6 wide in steel, which leaves an
        // outline of 3.5 on either side.
        k.Stroke(coil, Palette.Ink, 13);
        k.Stroke(coil, Palette.Steel, 6);
    }, overhang: 8);

    /// <summary>What robots store their life in; the window shows the charge behind the number.</summary>
    public static readonly Picture Battery = new("robots/battery", 400, 100, k => k.Figure(0, 0, 100, () =>
    {
        k.Body(Shape.Box(192, 0, 22, 42, 7), Palette.Steel, 3);
        // Covers the inner edge of the terminal, which starts at 181 while this case ends at 184.
        k.Body(Shape.Box(-6, 0, 380, 92, 20), Palette.Coal, 7);
        k.Fill(Shape.Box(-6, -3, 352, 66, 11), Palette.Cream);
    }, reach: 230), overhang: 40);
    /// <summary>
    /// Has the size and corner radius of the cream window in Battery, so the two must change
    /// together. White leaves the colour to the renderer's tint.
    /// </summary>
    public static readonly Picture Charge = new("robots/charge", 352, 66, k => k.Fill(Shape.Box(0, 0, 352, 66, 11), Palette.White));

    /// <summary>
    /// Body and Head use the side's number as an index, so this array and the next one rely on the
    /// values of Giocatore running from 0 without gaps.
    /// </summary>
    private static readonly Picture[] bodies = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"robots/body {side}", k => k.Chassis(side), spins: true))];
    private static readonly Picture[] heads = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"robots/head {side}", k => k.Head(side)))];

    public static Picture Body(Giocatore side) => bodies[(int)side];
    public static Picture Head(Giocatore side) => heads[(int)side];
    public static Picture Fan(Giocatore side, Mood mood) => Picture.Figure($"robots/fan {side}-{mood}", k =>
    {
        k.Head(side);
        // A lit screen, on which closed eyes can be seen.
        k.Fill(Shape.Box(0, 1, 60, 38, 12), Palette.Frost);
        // The last colour repeats that of the face behind the eyes: Frost on this lit screen, Ink
        // in ToyRobot.
        k.Eyes(0, 1, 30, mood, 0, 0, Palette.Frost);
    });

    /// <summary>Steel plates with cut corners in a striped rim, and a lid over each blade.</summary>
    /// <param name="half">Half the size of the floor in world units.</param>
    public static Picture Arena(Vector2 half, float corner, IReadOnlyList<Vector2> blades, float bladeSize)
    {
        float w = half.X * Unit, h = half.Y * Unit, c = corner * Unit;
        // The size given is that of the plate alone, so that it matches the walls. The rim lies 26
        // units outside it and its dark edge further still, which the overhang makes room for.
        return new("robots/arena", 2 * w, 2 * h, k =>
        {
            // A slanted side moved outwards by d needs its corner cut to grow by (2 - √2)d, about
            // .59d. The factor .6 therefore keeps the rim nearly as wide at the corners as along
            // the straight sides.
            SKPath plate = Octagon(w, h, c), rim = Octagon(w + Rim, h + Rim, c + Rim * .6f);
            k.Fill(rim.Thick(22).Plus(rim), Palette.Plum.Shade(.55f));
            k.Inside(rim, () =>
            {
                k.Fill(rim, Palette.Tan);
                for (float at = -w - h - 200; at < w + h + 200; at += 72)
                    k.Fill(Shape.Poly(0, at, -h - 60, at + 36, -h - 60, at + 36 + 2 * h + 120, h + 60, at + 2 * h + 120, h + 60), Palette.Coal);
            });
            // Laid over the striped shape, so that only a band of 26 units stays visible around
            // it.
            k.Fill(plate, floor);
            k.Inside(plate, () =>
            {
                SKColor seam = floor.Shade(.12f);
                // At h = 855 the step is 213.75: seven seams part eight rows, and y < h leaves out
                // the lower edge.
                for (float y = -h + h / 4; y < h; y += h / 4) k.Stroke(Shape.Svg($"M{-w} {y} H{w}"), seam, 5);
                foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M{s * w / 3} {-h} V{h}"), seam, 5);
                // The centres lie on the plate's edges, so the clip leaves half rings. Positive y
                // is the lower edge, which makes the lower one red.
                foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Circle(0, s * h, 230), (s > 0 ? Palette.Red : Palette.Blue).Mix(floor, .45f), 14);
            });
            foreach (Vector2 blade in blades)
            {
                // World y runs up and picture y down, hence the sign: a blade at (2.85, 5.9) gets
                // its lid at (285, -590).
                float x = blade.X * Unit, y = -blade.Y * Unit, r = bladeSize * Unit / 2;
                k.Fill(Shape.Circle(x, y, r + 12), floor.Shade(.2f));
                k.Fill(Shape.Circle(x, y, r), floor.Shade(.38f));
                // Each slot is turned about the lid's own middle, not the picture's. The extra 22
                // degrees are about half a step of 45, so no slot points straight up.
                for (int i = 0; i < 8; i++) k.Fill(Shape.Box(x, y - r * .55f, 12, r * .6f, 5).Turn(i * 45 + 22, x, y), floor.Shade(.55f));
            }
        }, overhang: 60);
    }

    /// <summary>A light that is as long as its object is high.</summary>
    public static Picture Beam(float length) => new(FormattableString.Invariant($"robots/beam {length}"), 60, length * Unit, k =>
    {
        float h = length * Unit;
        k.Fill(Shape.Box(0, 0, 60, h, 26), beam.Alpha(.35f));
        k.Fill(Shape.Box(0, 0, 38, h, 18), beam);
        k.Fill(Shape.Box(0, 0, 16, h, 8), Palette.White);
    });

    /// <summary>
    /// The length is part of the name and written invariantly, so the name doesn't change with the
    /// decimal sign of the player's language.
    /// </summary>
    public static Picture Sight(float length) => new(FormattableString.Invariant($"robots/sight {length}"), 20, length * Unit, k =>
    {
        float h = length * Unit;
        // Dashes of 36 in steps of 62 leave gaps of 26; the first starts 6 below the top edge.
        for (float y = -h / 2 + 24; y < h / 2; y += 62) k.Fill(Shape.Box(0, y, 13, 36, 6), beam.Shade(.25f));
    });

    public static void SawBlade(this ArtKit k)
    {
        SKPath disc = Shape.Circle(0, 0, 36);
        // The two base points of a tooth lie about 31 and 30 from the middle, inside the disc of
        // 36, so the union has no gaps. The tip reaches about 48 and stays within the usual half
        // size of 50.
        for (int i = 0; i < 12; i++) disc = disc.Plus(Shape.Poly(1.5f, -9, -30, 10, -47, 11, -28).Turn(i * 30));
        k.Body(disc, Palette.Steel.Tint(.25f), 4);
        k.Stroke(Shape.Circle(0, 0, 25), Palette.Steel.Shade(.2f), 3);
        k.Body(Shape.Circle(0, 0, 13), Palette.Orange, 2);
        k.Fill(Shape.Box(0, 0, 15, 4, 2), Palette.Orange.Shade(.5f));
    }

    /// <summary>Red rolls on wheels, blue on tracks.</summary>
    public static void Chassis(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        // Wheels, tracks and arms come before the hull, which hides their inner edges. Each is
        // drawn once per side, mirrored by s.
        foreach (int s in new[] { -1, 1 })
        {
            if (side == Giocatore.ROSSO)
                foreach (int y in new[] { -25, 25 }) k.Body(Shape.Box(s * 37, y, 19, 32, 8), Palette.Coal, 3);
            else
            {
                k.Body(Shape.Box(s * 35, 0, 23, 90, 10), Palette.Coal, 3);
                for (int y = -36; y <= 36; y += 12) k.Fill(Shape.Box(s * 35, y, 18, 4, 1), Palette.Coal.Shade(.45f));
            }
            // The arms reach forward, to shove.
            k.Body(Shape.Limb(9, s * 20, -26, s * 23, -41), Palette.Steel, 1);
        }
        k.Body(Shape.Box(0, -43, 66, 12, 6), Palette.Steel, 3);
        k.Body(side == Giocatore.ROSSO ? Shape.Box(0, 4, 60, 68, 24) : Shape.Poly(6, -14, -32, 14, -32, 29, -16, 29, 24, 14, 40, -14, 40, -29, 24, -29, -16), team, 6);
        foreach (int x in new[] { -9, 0, 9 }) k.Fill(Shape.Box(x, 32, 5, 9, 2), team.Shade(.4f));
    }

    public static void Head(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        bool isRed = side == Giocatore.ROSSO;
        k.Body(Shape.Limb(5, 0, -30, isRed ? 7 : 0, -43), Palette.Steel, 1);
        k.Ball(isRed ? 8 : 0, -45, 7, Palette.Sun);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 41, 2, 12, 24, 5), Palette.Steel.Shade(.15f), 2);
        k.Body(isRed ? Shape.Box(0, 2, 78, 66, 25) : Shape.Box(0, 2, 80, 62, 12), team.Tint(.14f), 6);
        // The dark face on which the callers put the eyes; Fan covers it with a lit screen first.
        k.Fill(isRed ? Shape.Box(0, 1, 62, 42, 18) : Shape.Box(0, 1, 64, 38, 8), Palette.Ink);
    }

    /// <summary>A whole robot, for cards and steps.</summary>
    public static void ToyRobot(this ArtKit k, Giocatore side, float turn, Mood mood = Mood.Angry)
    {
        // Only the chassis takes the turn. The head is drawn apart at 74 percent, so the face
        // stays upright whichever way the robot heads.
        k.At(0, 0, 100, () => k.Chassis(side), turn);
        k.At(0, -6, 74, () =>
        {
            k.Head(side);
            k.Eyes(0, 0, 30, mood, 0, 0, Palette.Ink);
        });
    }

    /// <summary>
    /// Takes half sizes and goes clockwise from the upper left. The cut c has to stay below both w
    /// and h, or the corners would cross over.
    /// </summary>
    private static SKPath Octagon(float w, float h, float c) => Shape.Poly(14, -w + c, -h, w - c, -h, w, -h + c, w, h - c, w - c, h, -w + c, h, -w, h - c, -w, -h + c);
}
