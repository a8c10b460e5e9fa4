/*
 * Draws the pictures of the tank duel from shapes in code, for TanksTemplate to place in the
 * scene. Those with a fixed look are static fields made once, while Wall and Turret put a new one
 * together at each call. The extension methods on ArtKit hold the drawing of hull, turret and
 * shell, so that the game and TanksTutorial share it. The origin is the middle of a picture and y
 * grows downwards, so the front of a tank or shell lies at negative y.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Tank;

internal static class TanksArt
{
    /// <summary>
    /// Unit is the number of picture units in one world unit: a wall 2.2 wide is drawn 220 wide.
    /// </summary>
    private const float Unit = 100, Line = 6;
    private static readonly SKColor wetSand = Palette.Sand.Mix(Palette.Brown, .38f);

    public static readonly Picture Barrel = Picture.Figure("tanks/barrel", k =>
    {
        k.Body(Shape.Box(0, 0, 24, 84, 8), Palette.Steel, 4);
        k.Body(Shape.Box(0, -38, 36, 20, 7), Palette.Steel.Shade(.15f), 3);
    }, spins: true);
    public static readonly Picture Shadow = new("tanks/shadow", 100, 100, k => k.Fill(Shape.Box(0, 0, 88, 96, 16), Palette.Ink));
    public static readonly Picture Smoke = new("tanks/smoke", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));

    /// <summary>Lives are counted on wooden blocks.</summary>
    public static readonly Picture Block = Picture.Figure("tanks/score", k =>
    {
        k.Body(Shape.Box(0, 0, 94, 94, 14), Palette.Green, 8);
        k.Fill(Shape.Box(0, -3, 72, 72, 10), Palette.Cream);
    });

    /// <summary>A bucket that somebody left upside down, from above.</summary>
    public static readonly Picture Bucket = Picture.Figure("tanks/bucket", k =>
    {
        k.Body(Shape.Limb(8, -40, 6, -46, 38, 0, 49, 46, 38, 40, 6), Palette.Cream, 3);
        k.Body(Shape.Circle(0, 0, 43), Palette.Aqua, 7);
        k.Body(Shape.Circle(0, -4, 30), Palette.Aqua.Tint(.25f), 5);
        k.Fill(Shape.Star(0, -5, 17), Palette.Aqua.Shade(.15f));
    });

    /// <summary>What was dug, raked and lost in the sand, and the planks round it.</summary>
    public static readonly Picture Pit = new("tanks/pit", 1125, 2000, k =>
    {
        SKColor groove = Palette.Sand.Shade(.09f);
        // Each entry is a patch of five waves, 26 apart from -52 to 52. They are turned while
        // still round the origin and only then moved, or the turn would swing them away from their
        // place.
        foreach ((int x, int y, int turn) in new[] { (-330, -560, 20), (300, 160, -35), (-260, 420, 70), (330, -840, 100), (-60, -260, 5), (120, 800, -12) })
            for (int i = 0; i < 5; i++) k.Stroke(Shape.Svg("M-120 0 Q-60 -22 0 0 T120 0").Move(0, i * 26 - 52).Turn(turn).Move(x, y), groove, 8);
        foreach ((int x, int y, float turn) in new[] { (-470, -180, 30f), (430, -330, -20), (-180, 880, 80), (470, 560, 10) })
            k.Fill(Shape.Star(0, 0, 34, .45f).Turn(turn).Move(x, y), Palette.Sand.Tint(.35f));
        // 34 units, so the inner edge is drawn 528.5 from the middle, just where the EdgeCollider
        // of TanksTemplate stands at 5.285.
        const float plank = TanksTemplate.Plank * Unit;
        SKPath inside = Shape.Box(0, 0, 1125 - 2 * plank, 2000 - 2 * plank, 40);
        // What is left of the inside after taking away a copy 26 lower is a strip along the upper
        // plank, its shadow.
        k.Fill(inside.Minus(inside.Move(0, 26)), Palette.Sand.Shade(.22f));
        k.Fill(Shape.Box(0, 0, 1125, 2000, 0).Minus(inside), Palette.Brown.Tint(.16f));
        k.Stroke(inside, Palette.Ink, Line);
        foreach (int s in new[] { -1, 1 })
            for (int y = -750; y <= 750; y += 250) k.Stroke(Shape.Svg($"M{s * 562} {y}H{s * (562 - plank)}"), Palette.Brown.Shade(.3f), 5);
    });

    /// <summary>
    /// The side's number is the index, so these arrays only fit while the values of Giocatore run
    /// from 0 without gaps.
    /// </summary>
    private static readonly Picture[] hulls = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"tanks/hull {side}", k => k.Hull(side), spins: true))];
    private static readonly Picture[] shells = [.. Enum.GetValues<Giocatore>().Select(side => Picture.Figure($"tanks/shell {side}", k => k.Shell(side), spins: true))];

    public static Picture Hull(Giocatore side) => hulls[(int)side];
    public static Picture Round(Giocatore side) => shells[(int)side];
    public static Picture Turret(Giocatore side, Mood mood) => Picture.Figure($"tanks/turret {side} {mood}", k => k.Turret(side, mood), spins: true);

    /// <summary>A wall of wet sand, pressed from a bucket, or a wooden block; in world units.</summary>
    public static Picture Wall(Vector2 size, SKColor? paint)
    {
        (float w, float h) = (size.X * Unit, size.Y * Unit);
        // Size and paint are part of the name, so walls that look different get different names;
        // the invariant format keeps a name the same in each culture.
        return new(FormattableString.Invariant($"tanks/wall {w}x{h} {paint}"), w, h, k =>
        {
            SKPath box = Shape.Box(0, 0, w, h, paint is null ? 34 : 16);
            k.Fill(box.Thick(Line * 2).Plus(box).Move(0, 12), Palette.Ink.Alpha(.28f));
            k.Fill(box.Thick(Line * 2).Plus(box).Plus(box.Thick(Line * 2).Move(0, 4)), Palette.Ink);
            k.Body(box, paint ?? wetSand, 12);
            if (paint is { } colour)
            {
                k.Fill(Shape.Box(0, -4, w - 40, h - 44, 10), colour.Tint(.2f));
                k.Fill(Shape.Star(0, -4, MathF.Min(w, h) * .26f), colour.Shade(.12f));
                return;
            }
            // One bump for each full 92 units: sand of 220 by 115 gets 2 by 1, at x -50 and 50.
            // Below 92 the count is 0 and the loops draw nothing, so nothing is divided by it.
            int across = (int)(w / 92), down = (int)(h / 92);
            for (int x = 0; x < across; x++)
                for (int y = 0; y < down; y++)
                    k.Body(Shape.Circle((x + .5f - across / 2f) * (w - 20) / across, (y + .5f - down / 2f) * (h - 20) / down - 5, 34), wetSand.Tint(.16f), 6);
        }, overhang: 30);
    }

    public static void ToyTank(this ArtKit k, Giocatore side, float aim = 0, Mood mood = Mood.Angry)
    {
        k.Hull(side);
        // Turn and scale must not reach what the caller draws next. The scale comes after the
        // barrel, so it shrinks the turret alone.
        k.Canvas.Save();
        k.Canvas.RotateDegrees(aim);
        k.Body(Shape.Box(0, -36, 12, 42, 4), Palette.Steel, 3);
        k.Body(Shape.Box(0, -55, 18, 10, 4), Palette.Steel.Shade(.15f), 2);
        k.Canvas.Scale(.62f);
        k.Turret(side, mood);
        k.Canvas.Restore();
    }

    /// <summary>The band tells who fired it.</summary>
    public static void Shell(this ArtKit k, Giocatore side)
    {
        k.Body(Shape.Twin(0, -46, 25, -18, 27, 40, 0, 42), Palette.Sun, 6);
        k.Fill(Shape.Box(0, 20, 52, 22, 3), side.ToColor());
    }

    public static void Hull(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Box(s * 34, 0, 22, 96, 9), Palette.Coal, 4);
            for (int y = -36; y <= 36; y += 12) k.Fill(Shape.Box(s * 34, y, 17, 4, 1), Palette.Coal.Shade(.45f));
        }
        k.Body(Shape.Box(0, 0, 54, 88, 11), team, 6);
        foreach (int x in new[] { -14, 14 }) k.Fill(Shape.Box(x, 36, 14, 5, 2), team.Shade(.4f));
    }

    /// <summary>Red peeps out with two eyes, blue with one.</summary>
    public static void Turret(this ArtKit k, Giocatore side, Mood mood = Mood.Angry)
    {
        SKColor team = side.ToColor();
        bool isRed = side == Giocatore.ROSSO;
        // Round for red and square for blue, so the shape tells the sides apart as well as the
        // colour.
        k.Body(isRed ? Shape.Circle(0, 0, 42) : Shape.Box(0, 0, 78, 78, 22), team.Tint(.18f), 6);
        // Blue has Happy drawn where Angry is asked for; other moods go through as they are.
        if (isRed) k.Eyes(0, -8, 32, mood, 0, -.6f, team.Tint(.18f));
        else k.Eye(0, -8, 21, mood == Mood.Angry ? Mood.Happy : mood, 0, -.7f, 1, team.Tint(.18f));
        k.Fill(Shape.Box(0, 25, 30, 7, 3), team.Shade(.25f));
    }
}
