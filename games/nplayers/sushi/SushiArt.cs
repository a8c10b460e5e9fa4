/*
 * Draws the sushi game's pictures as vector art. Static fields hold the pictures that come in one
 * version; the factory methods take a piece number, a side or a mood and put it in the picture's
 * name, so that variants get different names. The ArtKit extension methods at the end do the
 * shared drawing: Piece, Stick and Cat wrap them for the scene, and SushiTutorial calls them
 * directly.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Sushi;

internal static class SushiArt
{
    private static readonly SKColor rice = Palette.Cream, seaweed = Palette.Felt.Shade(.5f);

    public static readonly Picture Onigiri = Picture.Figure("sushi/onigiri", k => k.RiceBall(), spins: true);
    public static readonly Picture Shadow = new("sushi/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 50), Palette.Ink.Alpha(.3f)));
    /// <summary>
    /// Radius 48 reaches just past the ring, whose stroke of 7 around radius 44 ends at 47.5, so at
    /// equal size the disc covers the ring.
    /// </summary>
    public static readonly Picture Disc = new("sushi/disc", 100, 100, k => k.Fill(Shape.Circle(0, 0, 48), Palette.White));

    /// <summary>The plate, 760 units across. Grain and knots let everybody see it turn.</summary>
    public static readonly Picture Plate = new("sushi/plate", 760, 760, k => k.Figure(0, 0, 760, () =>
    {
        k.Body(Shape.Circle(0, 0, 49), Palette.Brown, 2);
        SKPath top = Shape.Circle(0, 0, 45);
        k.Body(top, Palette.Tan, 1.5f);
        k.Inside(top, () =>
        {
            for (int i = -3; i <= 3; i++) k.Stroke(Shape.Svg($"M-50 {i * 13} Q{i * 4 - 10} {i * 13 + 7} 50 {i * 13 - 3}"), Palette.Brown.Alpha(.3f), 1.2f);
            k.Stroke(Shape.Oval(-19, 6, 5, 2.4f), Palette.Brown.Alpha(.45f), 1.1f);
            k.Stroke(Shape.Oval(16, -18, 4, 2), Palette.Brown.Alpha(.45f), 1.1f);
        });
        k.Body(Shape.Circle(0, 0, 9), Palette.Brown.Tint(.1f), 1);
        k.Fill(Shape.Star(0, 0, 6, .5f, 5, .6f), Palette.Tan);
    }, spins: true, line: 1), overhang: 20);

    public static readonly Picture Streaks = new("sushi/streaks", 760, 760, k =>
    {
        for (int i = 0; i < 12; i++)
        {
            // The radii 150, 228 and 306 take turns, and i % 3 * 13 staggers where their arcs
            // start. For i = 5 the radius is 306 and the arc runs from 176 to 198 degrees.
            float r = 150 + i % 3 * 78;
            using var builder = new SKPathBuilder();
            builder.AddArc(new SKRect(-r, -r, r, r), i * 30 + i % 3 * 13, 22);
            k.Stroke(builder.Detach(), Palette.White.Alpha(.4f), 9);
        }
    });

    public static Picture Piece(int number) => Picture.Figure($"sushi/piece {number}", k => k.SushiPiece(number), spins: true);
    public static Picture Stick(Giocatore side) =>
        new($"sushi/stick {side}", 100, 100, k => k.Figure(0, 0, 100, () => k.Chopstick(side.ToColor()), spins: true, line: 1.1f), overhang: 6);
    public static Picture Cat(Giocatore side, Mood mood) => Picture.Figure($"sushi/cat {side} {mood}", k => k.Eater(side, mood));
    public static Picture Ring(Giocatore side) => new($"sushi/ring {side}", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), side.ToColor().Alpha(.75f), 7), overhang: 4);

    /// <summary>A lacquered tray for the points.</summary>
    public static Picture Tray(Giocatore side) => new($"sushi/tray {side}", 220, 170, k => k.Figure(0, 0, 200, () =>
    {
        k.Body(Shape.Box(0, 0, 104, 76, 10), Palette.Coal, 4);
        k.Body(Shape.Box(0, -2, 90, 60, 6), Palette.Cream, 2);
        k.Fill(Shape.Box(0, 24, 90, 7, 2), side.ToColor());
    }), overhang: 30);

    public static void SushiPiece(this ArtKit k, int number)
    {
        // The remainder picks one of four designs, so 7 gives the same roll as 3. A number of -1
        // leaves -1, which takes the last topping below but no seaweed band.
        if (number % 4 == 3)
        {
            k.Body(Shape.Circle(0, 0, 38), seaweed);
            k.Fill(Shape.Circle(0, 0, 30), rice);
            k.Fill(Shape.Circle(0, -16, 8).Plus(Shape.Circle(0, 18, 6)), Palette.Lime);
        }
        else
        {
            SKColor top = (number % 4) switch { 0 => Palette.Orange, 1 => Palette.Pink, _ => Palette.Sun.Mix(Palette.Orange, .25f) };
            k.Body(Shape.Box(0, 0, 62, 84, 26), rice);
            SKPath fish = Shape.Box(0, 0, 50, 88, 20);
            k.Body(fish, top, 4);
            k.Inside(fish, () =>
            {
                foreach (int y in new[] { -34, 28 }) k.Stroke(Shape.Svg($"M-30 {y + 8} Q0 {y - 10} 30 {y + 8}"), top.Tint(.5f), 5);
            });
            if (number % 4 == 2) k.Fill(Shape.Box(0, 26, 58, 13, 3), seaweed);
        }
        k.Eyes(0, -2, 22, Mood.Happy, lid: rice);
    }

    public static void RiceBall(this ArtKit k)
    {
        k.Body(Shape.Poly(20, 0, -50, 48, 38, -48, 38), Palette.White, 6);
        k.Body(Shape.Box(0, 25, 34, 30, 5), seaweed, 2);
        k.Face(0, -5, 24, Mood.Happy, lid: rice);
    }

    public static void Chopstick(this ArtKit k, SKColor team)
    {
        // The thin end is up, 2.2 units wide against 6 below. The curved ends peak at y -50 and
        // 50, so the stick is 100 units long.
        k.Body(Shape.Svg("M-1.1 -49 Q0 -51 1.1 -49 L3 48 Q0 52 -3 48Z"), team, 0);
        k.Fill(Shape.Box(-.6f, 5, .9f, 74, .4f), Palette.White.Alpha(.5f));
        foreach (int y in new[] { 12, 17, 40 }) k.Fill(Shape.Box(0, y, 5, 1.6f, .5f), Palette.Sun);
    }

    /// <summary>Red is a ginger cat, blue a grey one. Both wear bibs.</summary>
    public static void Eater(this ArtKit k, Giocatore side, Mood mood)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Twin(0, 18, 26, 16, 37, 30, 30, 48, 0, 52), team);
        k.Fill(Shape.Heart(0, 43, 5), Palette.Cream);
        k.At(0, -9, 82, () =>
        {
            k.Cat(side == Giocatore.ROSSO ? null : Palette.Steel, mood);
            // Leaves only the head's drawing. The open mouth has to come after Cat, as it goes
            // over the face.
            if (mood != Mood.Shocked) return;
            k.Body(Shape.Oval(0, 25, 13, 12), Palette.Hex(0x8E1F45), 1);
            k.Fill(Shape.Oval(0, 31, 8, 5), Palette.Pink);
        });
    }
}
