/*
 * Draws the pictures of the beetle game with an ArtKit, in art units whose y grows downwards.
 * Static fields hold the pictures that both sides share, while Shell, Head and Heap make one for a
 * side and carry the side in its name. A beetle's parts are separate pictures so that they can
 * move; DrawBeetle puts a whole one together from the same shell and head. Later shapes cover
 * earlier ones, so the order of the calls is part of a drawing.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Stercorari.DungBeetlesField;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Dry earth between two burrows, two beetles, ladybirds that want to sleep, and the ball.</summary>
internal static class DungBeetlesArt
{
    /// <summary>Art units in one world unit: the ground is drawn for a screen 1080 wide.</summary>
    public const float Unit = 96;
    private static readonly SKColor earth = Palette.Clay, dung = Palette.Brown.Shade(.12f), chitin = Palette.Coal;

    public static readonly Picture Ground = new("dungbeetles/ground", View.X * Unit, View.Y * Unit, DrawGround);
    public static readonly Picture Skin = new("dungbeetles/skin", 400, 200, DrawSkin);
    public static readonly Picture Shadow = new("dungbeetles/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 42), 6, .45f), overhang: 20);
    public static readonly Picture Crumb = Picture.Figure("dungbeetles/crumb", k => k.Body(Shape.Blob(-30, -20, 8, -38, 38, -6, 20, 32, -24, 28), dung, 6), spins: true);

    /// <summary>From its root on the left body side outwards; the right ones are mirrored.</summary>
    public static readonly Picture Leg = Picture.Figure("dungbeetles/leg", k => k.Body(Shape.Limb(15, 46, 8, 4, -14, -42, 22), chitin, 3), spins: true);

    public static Picture Shell(Giocatore side) => Picture.Figure($"dungbeetles/shell-{side}", k => DrawShell(k, side), spins: true);
    public static Picture Head(Giocatore side) => Picture.Figure($"dungbeetles/head-{side}", k => DrawHead(k, side), spins: true);

    public static Picture Heap(Giocatore side) => Picture.Figure($"dungbeetles/heap-{side}", k =>
    {
        // The horn comes first, so the dung covers its root at -30 and the tip stands out; red's
        // ends at -60.
        DrawHorn(k, side, -30);
        k.Body(Shape.Blob(-44, 30, -40, 4, -22, -8, -12, -26, 14, -24, 24, -6, 42, 6, 46, 30, 20, 42, -20, 42), dung, 7);
        foreach ((float x, float y) in ((float, float)[])[(-24, 20), (10, 30), (30, 16)]) k.Fill(Shape.Limb(4, x, y, x + 9, y - 5), Palette.Tan);
    });

    public static readonly Picture LadybirdBody = Picture.Figure("dungbeetles/ladybird", k =>
    {
        // Legs before the body, which hides their inner ends.
        foreach (int s in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) k.Body(Shape.Limb(6, s * 24, -10 + i * 17, s * 46, -16 + i * 22), chitin, 1);
        k.Body(Shape.Oval(0, 8, 34, 38), chitin, 5);
        k.Body(Shape.Oval(0, -28, 22, 17), chitin, 4);
    }, spins: true);

    /// <summary>The left wing; it opens around the neck, where its middle line ends.</summary>
    public static readonly Picture Wing = Picture.Figure("dungbeetles/wing", k =>
    {
        SKPath wing = Shape.Svg("M0 -30 C-26 -30 -40 -10 -40 12 C-40 34 -20 46 0 48Z");
        k.Body(wing, Palette.Orange, 6);
        // Clipped to the wing, so that a dot moved to the rim can't stick out.
        k.Fill(Shape.Circle(-22, -6, 7).Plus(Shape.Circle(-25, 16, 6)).Plus(Shape.Circle(-9, 30, 6)).Within(wing), chitin);
        k.Fill(Shape.Oval(-26, -18, 6, 3).Turn(-40, -26, -18), Palette.White.Alpha(.7f));
    }, spins: true);

    /// <summary>What sticks to the ball on its way.</summary>
    public static readonly Picture[] Finds =
    [
        Find("straw", k => k.Body(Shape.Limb(12, -40, 14, 0, -8, 40, 4).Plus(Shape.Limb(10, -20, 30, 24, -26)), Palette.Sun.Shade(.1f), 3)),
        Find("leaf", k =>
        {
            k.Body(Shape.Blob(-42, 20, -20, -24, 24, -34, 44, -24, 30, 16, -4, 34), Palette.Green, 4);
            k.Stroke(Shape.Svg("M-36 18 Q0 4 32 -20"), Palette.Green.Shade(.35f), 4);
        }),
        Find("button", k =>
        {
            k.Body(Shape.Circle(0, 0, 36), Palette.Grape, 6);
            foreach ((int x, int y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) }) k.Fill(Shape.Circle(x * 10, y * 10, 5.5f), Palette.Grape.Shade(.5f));
        }),
        Find("sock", k =>
        {
            k.Body(Shape.Limb(30, -12, -32, -10, 12, 26, 22), Palette.Aqua, 5);
            k.Body(Shape.Box(-12, -36, 40, 16, 6), Palette.Cream, 2);
            k.Fill(Shape.Circle(27, 23, 12), Palette.Cream);
        }),
    ];

    public static void DrawBeetle(ArtKit k, Giocatore side)
    {
        foreach (int s in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) k.Body(Shape.Limb(7, s * 20, 0 + i * 13, s * 40, -6 + i * 18, s * 44, 4 + i * 20), chitin, 1);
        k.At(0, 10, 78, () => DrawShell(k, side));
        k.At(0, -22, 62, () => DrawHead(k, side));
        k.Eyes(0, -18, 19, Mood.Angry, lid: chitin);
    }

    public static void DrawBall(ArtKit k)
    {
        k.Ball(0, 0, 46, dung, .15f);
        foreach ((float x, float y, float r) in ((float, float, float)[])[(-20, 14, 9), (22, -16, 7), (8, 26, 6), (-28, -14, 6)]) k.Fill(Shape.Circle(x, y, r), dung.Shade(.25f));
        // Finds[1] is the leaf; putting another find before it changes this picture.
        k.At(-12, -18, 34, () => Finds[1].Draw(k));
        k.Stroke(Shape.Svg("M6 6 l20 -8 M-8 30 l14 6"), Palette.Tan, 4);
    }

    private static void DrawShell(ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        SKPath shell = Shape.Twin(0, -42, 30, -36, 41, -4, 32, 32, 0, 46);
        k.Body(shell, team, 8);
        k.Fill(Shape.Twin(0, -42, 30, -36, 36, -24, 0, -20).Within(shell), team.Shade(.3f));
        k.Stroke(Shape.Svg("M0 -20 V44"), team.Shade(.5f), 4);
        // Stripes for red and three pairs of dots for blue, so that the sides differ by more than
        // their colour.
        if (side == Giocatore.ROSSO)
            foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Svg("M14 -14 Q22 8 12 34").Scale(s, 1), team.Shade(.28f), 4);
        else
            foreach ((float x, float y) in ((float, float)[])[(18, -4), (17, 18), (10, 33)])
                foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * x, y, 4.5f), team.Tint(.45f));
        k.Fill(Shape.Oval(-20, -6, 5, 12).Turn(12, -20, -6), Palette.White.Alpha(.55f));
    }

    private static void DrawHead(ArtKit k, Giocatore side)
    {
        // The head then covers the horn's root at -20, as its front edge lies further out, at -28.
        DrawHorn(k, side, -20);
        k.Body(Shape.Twin(0, -28, 24, -22, 38, 6, 26, 28, 0, 32), chitin, 6);
    }

    /// <summary>One stout horn for red, a fork for blue.</summary>
    private static void DrawHorn(ArtKit k, Giocatore side, float y)
    {
        // y is the root, and the tips lie about 30 above it: from -20 in a head, the red horn ends
        // at -50.
        SKPath horn = side == Giocatore.ROSSO
            ? Shape.Poly(5, -11, y, 11, y, 5, y - 28, -2, y - 30)
            : Shape.Limb(9, 0, y, 0, y - 10, -15, y - 27).Plus(Shape.Limb(9, 0, y, 0, y - 10, 15, y - 27));
        k.Body(horn, side.ToColor().Tint(.25f), 3);
    }

    private static Picture Find(string name, Action<ArtKit> draw) => Picture.Figure($"dungbeetles/find-{name}", draw, spins: true);

    private static void DrawGround(ArtKit k)
    {
        var all = new SKRect(-View.X * Unit / 2, -View.Y * Unit / 2, View.X * Unit / 2, View.Y * Unit / 2);
        k.Fill(Shape.Box(all, 0), earth);
        // A fixed seed gives the same ground at each drawing. Cracks and pebbles take their
        // numbers from this one source in turn, so another count of cracks also changes the
        // pebbles.
        var random = new Random(11);
        for (int i = 0; i < 34; i++) DrawCrack(k, random, all);
        DrawBurrow(k, Palette.Red);
        // DrawBurrow knows the lower end alone; Opposite puts the same drawing at the upper end
        // for blue.
        k.Opposite(0, 0, () => DrawBurrow(k, Palette.Blue));
        DrawPebbles(k, random);
    }

    private static void DrawCrack(ArtKit k, Random random, SKRect all)
    {
        float x = all.Left + random.NextSingle() * all.Width, y = all.Top + random.NextSingle() * all.Height, turn = random.Next(360);
        // Three branches about a third of a turn apart, with gaps of 118, 118 and 124 degrees.
        foreach (int branch in new[] { 0, 118, 236 })
        {
            float length = 60 + random.Next(90), bend = random.Next(-22, 22);
            // It bends out and comes back to its line: length 100 and bend 20 give (40, 20) and
            // then (100, 0), before the turn and the move.
            SKPath crack = Shape.Svg($"M0 0 l{length * .4f} {bend} l{length * .6f} {-bend}").Turn(turn + branch).Move(x, y);
            k.Stroke(crack.Move(0, 4), earth.Tint(.3f), 6);
            k.Stroke(crack, earth.Shade(.26f), 6);
        }
    }

    /// <summary>Dug earth behind the lower line, and the hole that all of this is for.</summary>
    private static void DrawBurrow(ArtKit k, SKColor team)
    {
        float line = FinishLine * Unit, edge = View.Y * Unit / 2, side = View.X * Unit / 2;
        // The control point lies 44 below the line, so the curve sags by half of that, 22, in the
        // middle. The row of stones further down uses the same 22, and both have to change
        // together.
        SKPath home = Shape.Svg($"M{-side} {line} Q0 {line + 44} {side} {line} V{edge} H{-side}Z");
        k.Fill(home, earth.Mix(team, .72f).Shade(.08f));
        float wall = HalfHeight * Unit;
        k.Fill(Shape.Box(new SKRect(-side, wall, side, edge), 0), dung.Tint(.08f));
        // The middle lies 20 past the picture's edge, so less than the upper half of the hole is
        // seen.
        k.Fill(Shape.Oval(0, edge + 20, 240, 128), dung.Shade(.45f));
        k.Stroke(Shape.Oval(0, edge + 20, 240, 128), earth.Mix(team, .4f).Tint(.25f), 20);
        for (float x = -side; x <= side; x += 74)
        {
            k.Fill(Shape.Oval(x, wall + 25, 38, 26), dung.Shade(.3f));
            k.Fill(Shape.Oval(x, wall + 18, 38, 26), Palette.Tan.Shade(.18f));
        }
        for (int i = 0; i < 13; i++)
        {
            // Runs from -1 to 1: stone 0 lies at the left end, 6 in the middle, 12 at the right
            // end.
            float t = (i - 6) / 6f;
            // 1 - t * t is 0 at both ends and 1 in the middle, which follows the sag of the curve.
            // This darker copy, 5 units lower, is the stone's shadow.
            k.Fill(Shape.Oval(t * (side - 30), line + 22 * (1 - t * t) + 5, 31, 20), earth.Shade(.4f));
            k.Fill(Shape.Oval(t * (side - 30), line + 22 * (1 - t * t), 31, 19), i % 2 == 0 ? team : Palette.Cream);
        }
    }

    private static void DrawPebbles(ArtKit k, Random random)
    {
        // Eight units past HalfWidth, so a stone of radius 30 still reaches 22 units into the
        // field.
        float side = HalfWidth * Unit + 8;
        foreach (int s in new[] { -1, 1 })
            for (float y = -FinishLine * Unit + 60; y < FinishLine * Unit - 40; y += 74)
            {
                float r = 30 + random.Next(14);
                k.Fill(Shape.Oval(s * side, y + 7, r, r * .86f), earth.Shade(.5f));
                k.Fill(Shape.Oval(s * side, y, r, r * .86f), Palette.Tan.Shade(.1f + random.NextSingle() * .2f));
            }
    }

    private static void DrawSkin(ArtKit k)
    {
        // One unit over each edge of the 400 by 200 picture, so that no rim stays bare.
        k.Fill(Shape.Box(0, 0, 402, 202, 0), dung);
        var random = new Random(5);
        for (int i = 0; i < 150; i++)
        {
            float x = random.Next(-200, 200), y = random.Next(-92, 92), r = 4 + random.Next(9);
            SKColor c = i % 3 == 0 ? dung.Tint(.16f) : dung.Shade(.22f);
            // Copies one picture width to either side continue a spot that crosses the left or
            // right edge, so the skin closes without a seam. Spots widen towards top and bottom,
            // to make up for the squeeze near the poles of a ball: at y = 0 not at all, at y = 60
            // by 1.7, and the floor of .3 stops it at 3.3.
            foreach (int turn in new[] { -400, 0, 400 }) k.Fill(Shape.Oval(x + turn, y, r / MathF.Max(MathF.Cos(y / 200 * MathF.PI), .3f), r), c);
        }
    }
}
