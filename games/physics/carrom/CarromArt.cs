/*
 * Paints the carrom board, the bar, the discs and their effects around the origin, later strokes
 * over earlier ones. Board and bar take their measures from CarromBoard in world units and
 * multiply them by Unit, while discs are drawn to a fixed radius of 46, whatever the board's size.
 * The fields and factory methods pair a name with a drawing function, and those functions keep no
 * state, so Header can call DrawPuck directly.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Carrom.CarromBoard;

namespace Harrowmint.Doravix.Carrom;

/// <summary>A pale board on a tablecloth. Pucks are rings, strikers are buttons, and only the queen wears a crown.</summary>
internal static class CarromArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 40;

    /// <summary>Part of a figure's size that half a disc takes.</summary>
    public const float Radius = .46f;
    /// <summary>
    /// World units: Bars is half the bar's height, so 1.1 gives a picture 88 art units high.
    /// </summary>
    private const float Bars = 1.1f, MiddleRadius = 5.6f;

    public static readonly Picture Board = new("carrom/board", (HalfWidth + Frame) * 2 * Unit, (HalfWidth + Frame) * 2 * Unit, DrawBoard, overhang: 60);
    /// <summary>
    /// A striker centred at BarLimit reaches StrikerRadius further, and the .5 leaves 20 art units
    /// beyond it at either end.
    /// </summary>
    public static readonly Picture Bar = new("carrom/bar", (BarLimit + StrikerRadius + .5f) * 2 * Unit, Bars * 2 * Unit, DrawBar, overhang: 20);
    public static readonly Picture Shadow = new("carrom/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 6, .45f), overhang: 20);
    /// <summary>
    /// A stroke of 9 along radius 44 covers 39.5 to 48.5, and so straddles a disc's rim at 46.
    /// </summary>
    public static readonly Picture Ring = new("carrom/ring", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.White, 9), overhang: 6);
    public static readonly Picture Glow = new("carrom/glow", 100, 100, k => k.Glow(0, 0, 50, Palette.Sun, .9f));
    public static readonly Picture Crown = Picture.Figure("carrom/crown", k => k.Crown());

    public static Picture Puck(PuckType type) => Picture.Figure($"carrom/{type}", k => DrawPuck(k, type), spins: true);
    public static Picture Striker(Giocatore side) => Picture.Figure($"carrom/striker-{side}", k => DrawStriker(k, side), spins: true);

    public static void Header(ArtKit k)
    {
        k.Figure(-50, 14, 60, () => DrawPuck(k, PuckType.RED_PUCK));
        k.Figure(52, 12, 60, () => DrawPuck(k, PuckType.BLUE_PUCK));
        // Comes after the two pucks because it overlaps their inner rims; the crown follows last
        // to lie on top.
        k.Figure(0, -2, 84, () =>
        {
            DrawPuck(k, PuckType.QUEEN_PUCK);
            k.Face(0, 8, 46, Mood.Happy, lid: Palette.Pink);
        });
        k.Figure(0, -42, 46, k.Crown);
    }

    /// <summary>Red's rings are plain, blue's have notches.</summary>
    public static void DrawPuck(ArtKit k, PuckType type)
    {
        SKColor color = type switch { PuckType.RED_PUCK => Palette.Red, PuckType.BLUE_PUCK => Palette.Blue, _ => Palette.Pink };
        if (type == PuckType.QUEEN_PUCK)
        {
            k.Body(Shape.Circle(0, 0, 46), color, 7);
            k.Stroke(Shape.Circle(0, 0, 35), color.Tint(.5f), 4);
            return;
        }
        k.Body(Shape.Ring(0, 0, 46, 17), color, 7);
        if (type == PuckType.RED_PUCK) k.Stroke(Shape.Circle(0, 0, 32), color.Tint(.45f), 4);
        else
        {
            // One notch every 60 degrees, centred 32 from the middle and 14 long: it spans 25 to
            // 39 and stays within the ring.
            for (int i = 0; i < 6; i++) k.Fill(Shape.Box(0, -32, 7, 14, 3).Turn(i * 60), Palette.White.Alpha(.85f));
        }
    }

    /// <summary>A thick button: red's with two holes, blue's with four.</summary>
    public static void DrawStriker(ArtKit k, Giocatore side)
    {
        SKColor color = side.ToColor();
        k.Body(Shape.Circle(0, 0, 46), color, 9);
        k.Body(Shape.Circle(0, 0, 32), color.Tint(.14f), 5);
        int holes = side == Giocatore.ROSSO ? 2 : 4;
        // The half step turns the pattern: two holes lie at 90 and 270 degrees, four at 45, 135,
        // 225 and 315.
        for (int i = 0; i < holes; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / holes);
            k.Fill(Shape.Circle(cos * 13, sin * 13, 6.5f), Palette.Ink.Alpha(.85f));
        }
    }

    private static void DrawBoard(ArtKit k)
    {
        // Half the side of the Board picture; both must grow together, or the drawing no longer
        // fills it.
        const float all = (HalfWidth + Frame) * Unit, h = HalfWidth * Unit;
        k.Board(new(-all, -all, all, all), Material.Wood, hole =>
        {
            k.Fill(hole, Palette.Cream);
            k.Glow(0, 0, h * 1.3f, Palette.White, .5f);
        }, Frame * Unit, 70);
        SKColor ink = Palette.Brown.Alpha(.55f), soft = Palette.Pink.Alpha(.35f);
        // WithAlpha replaces the .35 with 40 of 255, so this wide disc stays fainter than the
        // small spot in the middle.
        k.Fill(Shape.Circle(0, 0, MiddleRadius * Unit), soft.WithAlpha(40));
        k.Stroke(Shape.Circle(0, 0, MiddleRadius * Unit), ink, 5);
        k.Fill(Shape.Circle(0, 0, PuckRadius * Unit), soft);
        for (int i = 0; i < 4; i++)
        {
            // Each pass draws one side and one corner. Without the restore at its end the turns
            // would add up: 0, 90, 270, 540 degrees.
            k.Canvas.Save();
            k.Canvas.RotateDegrees(i * 90);
            float y = Baseline * Unit, x = BarLimit * Unit, r = StrikerRadius * Unit;
            // Passes 0 and 2 are the players' opposite sides; the odd ones belong to nobody and
            // are drawn fainter.
            SKColor team = i switch { 0 => Palette.Red, 2 => Palette.Blue, _ => Palette.Brown };
            k.Stroke(Shape.Box(0, y, (x + r) * 2, r * 2, r), team.Alpha(i % 2 == 0 ? .6f : .3f), 5);
            foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * x, y, r * .72f), team.Alpha(i % 2 == 0 ? .45f : .2f));
            // Towards the pocket.
            k.Stroke(Shape.Svg($"M{4.4f * Unit} {4.4f * Unit} L{8 * Unit} {8 * Unit}"), ink, 4);
            float p = PocketPlace * Unit, hole = PocketRadius * Unit;
            k.Fill(Shape.Circle(p, p, hole + 6), Palette.Brown.Shade(.25f));
            k.Fill(Shape.Circle(p, p, hole), Palette.Ink);
            k.Canvas.Restore();
        }
    }

    private static void DrawBar(ArtKit k)
    {
        // Repeats the size given to Bar, so a change to one has to be made in both.
        const float w = (BarLimit + StrikerRadius + .5f) * 2 * Unit, h = Bars * 2 * Unit;
        k.Well(SKRect.Create(-w / 2, -h / 2, w, h), Palette.Plum.Alpha(.55f), h / 2);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Poly(4, s * (w / 2 - 14), 0, s * (w / 2 - 36), -16, s * (w / 2 - 36), 16), Palette.White.Alpha(.7f));
    }
}
