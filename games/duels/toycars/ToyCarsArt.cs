/*
 * Draws the pictures of the race in code. The track is stroked along PistaMacchinine.Middle, the
 * same line that the colliders are built from, so the picture and the physics agree as long as
 * both use its widths. World Y points up and art Y down, so places are negated in Y on their way
 * into a picture. ToyCar and Flag are extensions of ArtKit, so that the tutorial can draw the same
 * car and flag.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Macchinina;

internal static class ToyCarsArt
{
    /// <summary>
    /// The template shows the track at Size 1, so this must stay the art units of one world unit,
    /// or the road leaves its colliders.
    /// </summary>
    private const float Unit = 100;
    private const int Pieces = 18;

    /// <summary>The whole track, 100 art units for one of the world.</summary>
    public static readonly Picture Track = new("toycars/track", 1125, 2000, k =>
    {
        SKPath middle = Path(PistaMacchinine.Middle);
        float rails = PistaMacchinine.Rails * 2 * Unit;
        SKColor road = Palette.Orange.Tint(.6f);
        // Wide strokes come first, and each later one leaves only a rim of the one before. Here
        // rails is 276: ink at 318 under orange at 306 shows 6 on either side. The shadow, 310
        // wide, peeps out only because it is moved down by 12.
        k.Stroke(middle.Move(0, 12), Palette.Ink.Alpha(.22f), rails + 34);
        k.Stroke(middle, Palette.Ink, rails + 42);
        k.Stroke(middle, Palette.Orange, rails + 30);
        k.Stroke(middle, Palette.Orange.Tint(.35f), rails + 14);
        k.Stroke(middle, Palette.Orange.Shade(.35f), rails + 2);
        k.Stroke(middle, Palette.Lilac.Shade(.12f), rails - 6);
        k.Stroke(middle, road.Shade(.18f), PistaMacchinine.Surface * 2 * Unit);
        k.Stroke(middle, road, PistaMacchinine.Surface * 2 * Unit - 12);
        // The pieces that it is put together from, each with an arrow pressed into the plastic.
        float half = PistaMacchinine.Surface * Unit;
        for (int i = 0; i < Pieces; i++)
        {
            // Arrows lie at i / 18 and seams half a piece further on. The first arrow is left out,
            // since the finish is painted there.
            if (i > 0) Lay(Shape.Poly(8, -30, 20, 0, -18, 30, 20, 30, 40, 0, 6, -30, 40), (float)i / Pieces, Palette.Orange.Tint(.35f));
            Lay(Shape.Box(0, 0, half * 2 - 8, 5, 1).Plus(Shape.Box(0, -9, 40, 18, 6)), (i + .5f) / Pieces, road.Shade(.2f));
        }
        Finish(k, PistaMacchinine.At(0) * Unit);

        void Lay(SKPath shape, float part, SKColor color)
        {
            Vector2 place = PistaMacchinine.At(part) * Unit, way = PistaMacchinine.Heading(part);
            // Flipping Y also reverses the sense of a turn, so the angle is negated along with the
            // place.
            k.Fill(shape.Turn(-Rotations.AngleOf(way)).Move(place.X, -place.Y), color);
        }
    }, overhang: 20);

    public static readonly Picture Key = Picture.Figure("toycars/key", k =>
    {
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Ring(s * 27, 0, 21, 8), Palette.Sun, 4);
        k.Body(Shape.Circle(0, 0, 13), Palette.Sun.Shade(.15f), 2);
    }, spins: true);
    public static readonly Picture Shadow = new("toycars/shadow", 100, 100, k => k.Fill(Shape.Box(0, 0, 58, 96, 18), Palette.Ink));
    public static readonly Picture Smoke = new("toycars/smoke", 100, 100, k => k.Fill(Shape.Circle(0, 0, 46), Palette.White));
    public static readonly Picture Chequered = Picture.Figure("toycars/flag", k => k.Flag());

    /// <summary>Wooden building blocks stand in the middle, and say how many laps are done.</summary>
    public static readonly Picture Block = Picture.Figure("toycars/block", k =>
    {
        k.Body(Shape.Box(0, 0, 92, 92, 16), Palette.Tan, 9);
        k.Fill(Shape.Box(0, -3, 70, 70, 11), Palette.Cream);
    });

    public static Picture Car(Giocatore side, Mood mood) => Picture.Figure($"toycars/car {side} {mood}", k => k.ToyCar(side, mood), spins: true);

    /// <summary>It came to watch.</summary>
    public static Picture Chick(SKColor down, Mood mood) => Picture.Figure($"toycars/chick {down} {mood}", k => k.Chick(down, mood));

    /// <summary>A racing car that looks where it goes.</summary>
    public static void ToyCar(this ArtKit k, Giocatore side, Mood mood = Mood.Cheeky)
    {
        bool isRed = side == Giocatore.ROSSO;
        SKColor team = side.ToColor();
        // Wheels go first, so that the body hides their inner edge: they reach from 20.5 to 33.5,
        // and the blue body ends at 24.
        foreach (int s in new[] { -1, 1 })
            foreach (int y in new[] { -24, 27 }) k.Body(Shape.Box(s * 27, y, 13, 24, 5), Palette.Coal, 3);
        k.Body(isRed ? Shape.Twin(0, -49, 15, -46, 24, -24, 24, 8, 25, 36, 14, 46, 0, 47) : Shape.Box(0, 0, 48, 94, 16), team, 5);
        if (isRed) k.Fill(Shape.Box(0, 10, 9, 68, 4), Palette.White);
        else foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * 16, 12, 6, 60, 3), Palette.White);
        k.Body(isRed ? Shape.Box(0, 44, 54, 11, 5) : Shape.Box(0, 42, 44, 8, 4), team.Shade(.2f), 2);
        // The blue car's everyday face is angry instead of cheeky; other moods are drawn as asked.
        k.Eyes(0, -21, isRed ? 20 : 22, isRed ? mood : mood == Mood.Cheeky ? Mood.Angry : mood, 0, -.6f, team);
    }

    public static void Flag(this ArtKit k)
    {
        k.Body(Shape.Limb(7, -38, 46, -38, -44), Palette.Steel, 2);
        SKPath cloth = Shape.Svg("M-36 -42 Q-14 -52 8 -42 T46 -42 V6 Q26 14 4 4 T-36 6Z");
        k.Body(cloth, Palette.White, 3);
        // Four columns of 21 make 84, a little more than the cloth's 82, so the squares are kept
        // inside its wavy outline.
        k.Inside(cloth, () =>
        {
            for (int x = 0; x < 4; x++)
                for (int y = 0; y < 3; y++)
                    if ((x + y) % 2 == 0) k.Fill(Shape.Box(-26 + x * 21, -38 + y * 19, 21, 19, 0), Palette.Ink);
        });
    }

    private static void Finish(ArtKit k, Vector2 place)
    {
        const float Square = 27;
        // 108 / 27 gives 4 squares on either side of the middle, just the width of the surface.
        // They are not turned, which works because the track runs straight up at part 0.
        int across = (int)(PistaMacchinine.Surface * Unit / Square);
        for (int x = -across; x < across; x++)
            for (int y = -1; y < 1; y++)
                k.Fill(Shape.Box(place.X + (x + .5f) * Square, -place.Y + (y + .5f) * Square, Square, Square, 0), (x + y) % 2 == 0 ? Palette.White : Palette.Ink);
    }

    private static SKPath Path(IReadOnlyList<Vector2> line)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. line.Select(place => new SKPoint(place.X * Unit, -place.Y * Unit))], true);
        return builder.Detach();
    }
}
