/*
 * Paints the ping-pong table, net, ball, shadows, paddles, floor and spectators, and offers them
 * as named pictures. Fixed pictures are static fields, while Guest and Paddle make theirs on
 * request under a name that holds the guest's number or the side. Header builds its scene from
 * DrawBall and DrawPaddle, which add eyes or a face to the bare shapes. Within a painter the order
 * of calls matters, because later shapes cover earlier ones.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.NPlayers.PingPong.PingPongTable;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>A slate table in a green hall, and two paddles of opposite temper.</summary>
internal static class PingPongArt
{
    /// <summary>Art units in one world unit: the table is drawn for a screen 1080 wide.</summary>
    public const float Unit = 1080 / ViewWidth;
    private static readonly SKColor[] guests = [Palette.Orange, Palette.Cream.Shade(.08f), Palette.Grape, Palette.Pink, Palette.Tan.Shade(.2f), Palette.Lime];
    /// <summary>
    /// Half the table's sides in art units, measured from its centre, hence the doubling wherever a
    /// full side is needed.
    /// </summary>
    private const float Width = HalfWidth * Unit, Length = HalfLength * Unit;

    public static readonly Picture Table = new("pingpong/table", Width * 2, Length * 2, DrawTable, overhang: 90);
    /// <summary>
    /// The posts end 43 units beyond Width (30 to their centre, 13 for half their own width), so
    /// the extra 90, 45 on each side, just holds them.
    /// </summary>
    public static readonly Picture Net = new("pingpong/net", Width * 2 + 90, 60, DrawNet, overhang: 20);
    /// <summary>
    /// Has no eyes, but shares its radius and colour with DrawBall: change both together.
    /// </summary>
    public static readonly Picture Ball = Picture.Figure("pingpong/ball", k => k.Ball(0, 0, 46, Palette.Sun, .5f), spins: true);
    public static readonly Picture Shadow = new("pingpong/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 42), 4, .55f), overhang: 20);
    public static readonly Picture PaddleShadow = new("pingpong/paddleshadow", 100, 100, k => k.Shadow(Shape.Circle(0, -12, 37), 6, .35f), overhang: 20);

    /// <summary>The hall's floor, with the lines of its other sports.</summary>
    public static readonly Picture Mat = new("pingpong/mat", 1080, 2400, k =>
    {
        SKColor floor = Palette.Mint.Shade(.13f);
        k.Fill(Shape.Box(0, 0, 800, 1720, 60), floor);
        k.Stroke(Shape.Box(0, 0, 756, 1676, 44), floor.Tint(.3f), 9);
        // The centres lie on the end lines, as 838 is half of 1676, so clipping to the field
        // leaves a half circle at each end.
        foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Circle(0, s * 838, 210).Within(Shape.Box(0, 0, 756, 1676, 0)), floor.Tint(.3f), 9);
    });

    /// <summary>
    /// Wraps round the six colours, so guest 7 gets the fur of guest 1. The number must not be
    /// negative: -1 % 6 stays -1 and the lookup throws.
    /// </summary>
    public static SKColor Fur(int guest) => guests[guest % guests.Length];

    /// <summary>Somebody whose head goes to and fro with the ball; the eyes come later.</summary>
    public static Picture Guest(int guest) => Picture.Figure($"pingpong/guest-{guest}", k =>
    {
        SKColor fur = Fur(guest);
        foreach (int s in new[] { -1, 1 })
        {
            // Ears repeat every three guests and fur every six, so guest 6 looks like guest 0.
            // They come before the body, which covers their lower ends.
            if (guest % 3 == 0) k.Body(Shape.Limb(13, s * 13, -20, s * 17, -43), fur, 3);
            else if (guest % 3 == 1) k.Body(Shape.Circle(s * 26, -26, 11), fur, 3);
            else k.Body(Shape.Poly(4, s * 6, -22, s * 33, -44, s * 35, -4), fur, 3);
        }
        k.Body(Shape.Twin(0, -30, 26, -26, 39, 4, 30, 32, 0, 36), fur);
        k.Fill(Shape.Oval(0, 16, 17, 12), fur.Tint(.55f));
        k.Body(Shape.Oval(0, 9, 5.5f, 4), Palette.Coal, 1);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 24, 36, 10, 8), fur.Tint(.15f), 2);
    });

    /// <summary>Handles point to whoever holds them.</summary>
    public static Picture Paddle(Giocatore side) => Picture.Figure($"pingpong/paddle-{side}", k => k.Paddle(side.ToColor()), turn: side == Giocatore.BLU ? 180 : 0);

    public static void Header(ArtKit k)
    {
        k.Trail(2, -18, -46, -2, 26, Palette.Sun);
        k.Figure(-52, 4, 94, () => k.DrawPaddle(Palette.Red, Mood.Sleepy), turn: -14);
        k.Figure(54, -4, 94, () => k.DrawPaddle(Palette.Blue, Mood.Angry), turn: 14);
        k.Figure(2, -20, 38, k.DrawBall);
    }

    public static void DrawBall(this ArtKit k)
    {
        k.Ball(0, 0, 46, Palette.Sun, .5f);
        k.Eyes(0, -4, 36, Mood.Shocked, lid: Palette.Sun);
    }

    public static void DrawPaddle(this ArtKit k, SKColor team, Mood mood)
    {
        k.Paddle(team);
        k.Face(0, -20, 28, mood, lid: team);
    }

    private static void DrawTable(ArtKit k)
    {
        SKPath top = Shape.Box(0, 0, Width * 2, Length * 2, 26);
        k.Shadow(top, 34, .4f);
        foreach (int x in new[] { -1, 1 }) k.Fill(Shape.Box(x * (Width - 70), Length + 14, 46, 60, 10), Palette.Coal);
        k.Fill(top.Thick(30), Palette.Ink);
        k.Fill(top.Move(0, 12).Thick(12), Palette.Slate.Shade(.5f));
        k.Fill(top, Palette.Slate);
        // Clipped to the top, so that the glow and the straight colour bands don't spill over the
        // rounded corners.
        k.Inside(top, () =>
        {
            DrawHalf(k, Palette.Red);
            k.Opposite(0, 0, () => DrawHalf(k, Palette.Blue));
            k.Fill(Shape.Box(0, 0, 8, Length * 2, 0), Palette.White.Alpha(.6f));
        });
        // The box lies 6 inside each edge, and half of the 12 wide stroke reaches back out to the
        // table's edge.
        k.Stroke(Shape.Box(0, 0, Width * 2 - 12, Length * 2 - 12, 20), Palette.White, 12);
    }

    private static void DrawHalf(ArtKit k, SKColor team)
    {
        k.Glow(0, Length, 460, team, .5f);
        // Of these 34 units the white border painted later covers the outer 12, which leaves 22 in
        // the team's colour.
        k.Fill(Shape.Box(new SKRect(-Width, Length - 34, Width, Length), 0), team);
    }

    private static void DrawNet(ArtKit k)
    {
        float half = Width + 30;
        k.Fill(Shape.Box(0, 22, half * 2, 16, 8), Palette.Ink.Alpha(.3f));
        k.Fill(Shape.Box(0, 0, half * 2, 34, 6), Palette.Ink.Alpha(.35f));
        // Each cross is 14 wide and the step is 20, which leaves gaps of 6.
        for (float x = -half; x < half; x += 20) k.Stroke(Shape.Svg($"M{x} -14 l14 28 M{x + 14} -14 l-14 28"), Palette.White.Alpha(.6f), 3);
        k.Fill(Shape.Box(0, -15, half * 2, 10, 5), Palette.White);
        foreach (int s in new[] { -1, 1 })
        {
            k.Fill(Shape.Box(s * half, 0, 26, 50, 10), Palette.Ink);
            k.Fill(Shape.Box(s * half, 0, 14, 38, 6), Palette.Orange);
        }
    }
}
