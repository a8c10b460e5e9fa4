/*
 * Draws the table, the balls and their parts as named pictures, and offers the same drawings to
 * cards and lessons through methods that take an ArtKit. In play a ball is stacked from separate
 * pictures, so that the eyes or the number can move over a body that stays still; Draw and
 * DrawBlack put those parts together in one go. The table takes its measures from PoolTable,
 * scaled by Unit, so the picture follows the physics. Later shapes cover earlier ones, which makes
 * the order of calls matter.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Pool.PoolTable;

namespace Harrowmint.Doravix.Pool;

/// <summary>A green table of dark wood, and balls with eyes.</summary>
internal static class PoolArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 44;

    /// <summary>Part of a figure's size that half a ball takes.</summary>
    public const float Radius = .46f;
    private const float Spot = 4.5f;

    /// <summary>
    /// Both sides are full widths: (9.6 + .75 + 1.3) * 2 * 44 is about 1025 across, and the height
    /// comes to about 1747.
    /// </summary>
    public static readonly Picture Table = new("pool/table", (HalfWidth + Cushion + Frame) * 2 * Unit, (HalfHeight + Cushion + Frame) * 2 * Unit, DrawTable, overhang: 60);
    public static readonly Picture Eight = Picture.Figure("pool/eight", DrawEight, spins: true);
    public static readonly Picture Grin = Picture.Figure("pool/grin", k =>
    {
        k.Ball(0, 0, 46, Black);
        k.Face(0, -4, 50, Mood.Joy, lid: Black);
    });
    public static readonly Picture Dark = new("pool/dark", 100, 100, k => k.Fill(Shape.Box(0, 0, 100, 100, 0), Palette.Ink));
    public static readonly Picture Shadow = new("pool/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 6, .45f), overhang: 20);
    public static readonly Picture Marker = new("pool/marker", 100, 100, k => k.Stroke(Shape.Circle(0, 0, 44), Palette.White, 9), overhang: 6);
    /// <summary>
    /// Static fields are set from top to bottom, so the pictures above may read this only inside
    /// their lambdas; read directly there, it would still be the default colour.
    /// </summary>
    private static readonly SKColor Black = Palette.Coal.Shade(.35f);

    public static Picture Ball(TipoPallaBiliardo kind) => Picture.Figure($"pool/ball-{kind}", k => DrawBall(k, kind));

    /// <summary>Painted on a ball: it rolls with it.</summary>
    public static Picture Eyes(TipoPallaBiliardo kind) => Picture.Figure($"pool/eyes-{kind}", k =>
    {
        // The black's eyes sit higher, to leave the number free below them.
        if (kind == TipoPallaBiliardo.NERA) k.Eyes(0, -14, 44, Mood.Angry, lid: Black);
        else k.Eyes(0, 0, 50, Mood.Shocked, lid: ColorOf(kind));
    });

    /// <summary>A ball with a face, for cards and lessons.</summary>
    public static void Draw(ArtKit k, TipoPallaBiliardo kind, Mood mood)
    {
        DrawBall(k, kind);
        k.Face(0, -2, 50, mood, lid: ColorOf(kind));
    }

    /// <summary>
    /// Number and eyes are separate pictures in play, where only the number turns; here they are
    /// drawn together.
    /// </summary>
    public static void DrawBlack(ArtKit k)
    {
        DrawBall(k, TipoPallaBiliardo.NERA);
        DrawEight(k);
        k.Eyes(0, -14, 44, Mood.Angry, lid: Black);
    }

    public static void Header(ArtKit k)
    {
        k.Burst(2, -12, 50, Palette.Sun, 13);
        k.Figure(-44, 14, 62, () => Draw(k, TipoPallaBiliardo.ROSSA, Mood.Cheeky));
        k.Figure(46, 12, 62, () => Draw(k, TipoPallaBiliardo.BLU, Mood.Shocked));
        k.Figure(2, -8, 70, () => DrawBlack(k), -10);
    }

    /// <summary>
    /// NESSUNA falls through to white together with BIANCA.
    /// </summary>
    private static SKColor ColorOf(TipoPallaBiliardo kind) => kind switch
    {
        TipoPallaBiliardo.ROSSA => Palette.Red,
        TipoPallaBiliardo.BLU => Palette.Blue,
        TipoPallaBiliardo.NERA => Black,
        _ => Palette.White,
    };

    /// <summary>Red's balls are plain and blue's wear a band, so that nobody has to tell them by colour.</summary>
    private static void DrawBall(ArtKit k, TipoPallaBiliardo kind)
    {
        k.Ball(0, 0, 46, ColorOf(kind));
        // The band is cut to a circle of 42, inside the ball's 46, so it stays clear of the edge.
        if (kind == TipoPallaBiliardo.BLU) k.Fill(Shape.Circle(0, 0, 42).Within(Shape.Box(0, 0, 100, 24, 0)), Palette.White.Alpha(.8f));
    }

    private static void DrawEight(ArtKit k)
    {
        k.Fill(Shape.Circle(0, 20, 17), Palette.White);
        // The figure 8 is two rings, the lower one larger, on the white disc drawn before.
        k.Stroke(Shape.Circle(0, 14.5f, 4), Palette.Ink, 3.8f);
        k.Stroke(Shape.Circle(0, 25, 5.2f), Palette.Ink, 4.2f);
    }

    private static void DrawTable(ArtKit k)
    {
        const float w = (HalfWidth + Cushion + Frame) * Unit, h = (HalfHeight + Cushion + Frame) * Unit;
        k.Board(new(-w, -h, w, h), Material.DarkWood, hole => k.Surface(hole, Material.Felt), Frame * Unit, 90);
        k.Glow(0, 0, 620, Palette.Mint, .22f);
        SKColor chalk = Palette.White.Alpha(.4f);
        // The two lines lie at half of HalfHeight, 8.9 units from the middle; the cue ball starts
        // on one of them.
        foreach (int s in new[] { -1, 1 })
        {
            k.Stroke(Shape.Svg($"M{-HalfWidth * Unit} {s * HalfHeight / 2 * Unit} H{HalfWidth * Unit}"), chalk, 5);
            k.Fill(Shape.Circle(0, s * HalfHeight / 2 * Unit, Spot * 2), chalk);
        }
        k.Stroke(Shape.Circle(0, 0, 120), chalk, 5);
        // The world's y points up and the picture's down, hence the minus; the cushions below need
        // it too.
        foreach (Vector2 pocket in Pockets)
        {
            (float x, float y, float r) = (pocket.X * Unit, -pocket.Y * Unit, PocketRadius * Unit);
            // Four discs from large to small, each leaving a ring of the one before: with r at
            // 70.4 their radii are 81.4, 75.4, 65.4 and 54.4.
            k.Fill(Shape.Circle(x, y, r + 11), Palette.Ink);
            k.Fill(Shape.Circle(x, y, r + 5), Palette.Sun.Shade(.1f));
            k.Fill(Shape.Circle(x, y, r - 5), Palette.Ink);
            k.Fill(Shape.Circle(x, y + 8, r - 16), Palette.Ink.Shade(.5f));
        }
        foreach (Vector2[] cushion in Cushions)
            k.Body(Shape.Poly(5, [.. cushion.SelectMany(p => new[] { p.X * Unit, -p.Y * Unit })]), Palette.Felt.Tint(.12f), 7, line: 3);
        // One groove on each long side, at diagonally opposite ends. PoolTemplate.AddPotted places
        // the potted balls by the same measures, so both must change together.
        foreach (int s in new[] { -1, 1 })
        {
            float x = -s * (HalfWidth + Cushion + Frame / 2) * Unit, y = s * HalfHeight / 2 * Unit, length = PoolTemplate.RackLength * Unit;
            k.Well(SKRect.Create(x - 23, y - length / 2, 46, length), Palette.Brown.Shade(.45f), 23);
        }
    }
}
