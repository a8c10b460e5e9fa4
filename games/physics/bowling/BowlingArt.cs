/*
 * Supplies the meshes and painted pictures of the bowling game. Shared pictures are static fields,
 * each with a size and a callback that paints it; lane parts and lit lamps are built on request.
 * Sizes come from BowlingLane, multiplied by Unit, so a change of measure there reaches meshes and
 * pictures alike. Lane pictures use the lane's x, and its z negated, because y grows downwards
 * here.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Bowling.BowlingLane;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Ten pins with faces on a wooden lane, and the golden ball that they fear.</summary>
internal static class BowlingArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;

    private static readonly SKColor maple = Palette.Hex(0xF3C98B), gutter = Palette.Plum.Shade(.25f);
    /// <summary>
    /// As wide as the pin's girth, about 182 units for a radius of .29, so a face wrapped once
    /// around is not stretched. Must stay above pinSkins, which reads it while the static fields
    /// are set up in order.
    /// </summary>
    private static readonly SKSize skin = new(MathF.Tau * PinRadius * Unit, 200);

    public static readonly Mesh Ball = Mesh.Sphere(BallRadius), Curtain = Mesh.Sheet(new(Channel * 2, CurtainHeight));

    /// <summary>Two white rings, to be painted.</summary>
    public static readonly Picture StripesSkin = new("bowling/stripes", 100, 22, k =>
    {
        k.Fill(Shape.Box(0, -5, 101, 6.4f, 0), Palette.White);
        k.Fill(Shape.Box(0, 4.5f, 101, 3.6f, 0), Palette.White);
    });
    private static readonly Dictionary<Mood, Picture> pinSkins = new[] { Mood.Happy, Mood.Cheeky, Mood.Joy, Mood.Shocked, Mood.Dizzy }
        .ToDictionary(mood => mood, mood => new Picture($"bowling/pin-{mood}", skin.Width, skin.Height, k => DrawPin(k, mood)));
    private static readonly Picture darkLamp = Picture.Figure("bowling/lamp", k => k.Body(Shape.Circle(0, 0, 40), Palette.Plum, 6));

    public static readonly Picture BallSkin = new("bowling/ball", 200, 100, DrawBall);
    /// <summary>
    /// The class name is needed: plain Gutter means this picture here, not the measure.
    /// </summary>
    public static readonly Picture Gutter = new("bowling/gutter", BowlingLane.Gutter * Unit, 400, DrawGutter);
    public static readonly Picture Floor = new("bowling/floor", 2400, 3000, k => k.Veil(new(-1200, -1500, 1200, 1500), Pattern.Shapes, 190, .12f));
    /// <summary>
    /// Has the measures of Curtain, 5.9 by 2.3 world units, so the two keep the same proportions.
    /// </summary>
    public static readonly Picture Mouth = new("bowling/mouth", Channel * 2 * Unit, CurtainHeight * Unit, DrawMouth);

    /// <summary>White, to be painted in the colour of whoever bowls.</summary>
    public static readonly Picture Line = new("bowling/line", HalfWidth * 2 * Unit, 17, k => k.Fill(Shape.Box(0, 0, HalfWidth * 2 * Unit, 17, 0), Palette.White.Alpha(.75f)));
    public static readonly Picture Pit = new("bowling/pit", 100, 100, k => k.Fill(Shape.Box(0, 0, 100, 100, 0), Palette.Night.Shade(.3f)));

    /// <summary>The lane in parts, each of which is drawn as sharp as its distance asks for.</summary>
    public static Picture Lane(int part, float from, float to) => new($"bowling/lane{part}", HalfWidth * 2 * Unit, (to - from) * Unit, k =>
    {
        // The picture's origin is its middle, while DrawLane paints in lane coordinates. A part
        // from 0 to 4 is moved by 200, which brings its middle, z = 2 at y -200, to 0.
        k.Canvas.Translate(0, (from + to) / 2 * Unit);
        DrawLane(k);
    });

    public static IEnumerable<Picture> PinSkins => pinSkins.Values;
    /// <summary>
    /// Throws for a mood that is missing from the list behind pinSkins, so a mood given to a pin as
    /// its calm face has to be in that list.
    /// </summary>
    public static Picture PinSkin(Mood mood) => pinSkins[mood];

    /// <summary>A lamp in a side's colour, or one that is still dark.</summary>
    public static Picture Lamp(Giocatore? side) => side is not { } lit ? darkLamp : Picture.Figure($"bowling/lamp-{lit}", k =>
    {
        k.Glow(0, 0, 80, lit.ToColor(), .7f);
        k.Ball(0, 0, 42, lit.ToColor().Tint(.1f));
    });

    public static void Header(ArtKit k)
    {
        k.Burst(6, -6, 34, Palette.Sun, 13);
        k.Figure(54, -8, 104, () => k.PinFigure(Palette.Blue, Mood.Shocked), 20);
        k.Figure(-50, -6, 112, () => k.PinFigure(Palette.Red, Mood.Dizzy), -20);
        k.Figure(2, 22, 74, k.BowlingBall);
    }

    /// <summary>A pin as the pictures around the game show it, in a box of 100 units.</summary>
    public static void PinFigure(this ArtKit k, SKColor team, Mood mood)
    {
        k.Pin(team);
        k.Face(0, 15, 17, mood, lid: Palette.White);
    }

    public static void BowlingBall(this ArtKit k)
    {
        k.Ball(0, 0, 46, Palette.Sun);
        foreach ((float x, float y) in new[] { (-9f, -3f), (9f, -3f), (0f, 17f) }) k.Fill(Shape.Oval(x, y, 6, 7), Palette.Ink);
    }

    private static void DrawPin(ArtKit k, Mood mood)
    {
        k.Fill(Shape.Box(0, 0, skin.Width, skin.Height, 0), Palette.White);
        k.Face(0, 16, 26, mood, 0, .4f, lid: Palette.White);
    }

    /// <summary>
    /// Paints the finger holes around both side edges, so that they join up once the skin is
    /// wrapped. The holes centred on -91 and 91 are whole, the one on the seam is half at each end,
    /// and the star at 0 lies half a turn away.
    /// </summary>
    private static void DrawBall(ArtKit k)
    {
        k.Fill(Shape.Box(0, 0, 200, 100, 0), Palette.Sun);
        // The front lies where the picture's ends meet, and is seen from above.
        foreach (int end in new[] { -100, 100 })
            foreach ((float x, float y) in new[] { (-9f, -21f), (9f, -21f), (0f, -3f) }) k.Fill(Shape.Circle(end + x, y, 6), Palette.Ink);
        k.Fill(Shape.Star(0, 8, 26, .5f, 5, 1), Palette.Orange);
    }

    /// <summary>A hollow: deep shadow under the edge of the lane, light on the far side.</summary>
    private static void DrawGutter(ArtKit k)
    {
        const int Steps = 24;
        float w = BowlingLane.Gutter * Unit, step = w / Steps;
        for (int i = 0; i < Steps; i++)
        {
            // Samples the middle of the strip, so neither end of the slope is hit exactly: .02 for
            // the first strip, .98 for the last.
            float across = (i + .5f) / Steps;
            // Shade fades from nearly .45 to nothing at .6 of the width, then tint grows towards
            // .22. Both are zero at .6, so the two halves meet without a step.
            SKColor c = across < .6f ? gutter.Shade(.45f * (1 - across / .6f)) : gutter.Tint(.22f * (across - .6f) / .4f);
            // One unit wider than its step, so no gap shows between neighbours; the next strip
            // covers the surplus.
            k.Fill(Shape.Box(new SKRect(-w / 2 + i * step, -200, -w / 2 + (i + 1) * step + 1, 200), 0), c);
        }
    }

    /// <summary>The house has teeth above, and a tongue on which the pins end.</summary>
    private static void DrawMouth(ArtKit k)
    {
        const int Teeth = 9;
        const float Gum = 114;
        // 590 by 230 units, which gives each tooth a slot of about 65.6, less 7 for the gap. An
        // odd count puts a long tooth at both ends.
        float width = Channel * 2 * Unit, height = CurtainHeight * Unit, tooth = width / Teeth;
        SKColor throat = Palette.Grape.Mix(Palette.Night, .8f);
        k.Fill(Shape.Box(0, 0, width, height, 0), throat);
        k.Fill(Shape.Oval(0, height / 2, width * .4f, height * .34f), Palette.Pink.Mix(Palette.Grape, .35f));
        for (int i = 0; i < Teeth; i++)
            k.Fill(Shape.Box((i + .5f) * tooth - width / 2, -height / 2 + Gum, tooth - 7, i % 2 == 0 ? 62 : 46, 16), Palette.Cream.Shade(.06f));
    }

    /// <summary>Boards, the marks that help to aim, and the line.</summary>
    private static void DrawLane(ArtKit k)
    {
        const int Boards = 13;
        // Far end at y -1060, near end at 320; a board is about 31.5 wide.
        float width = HalfWidth * 2 * Unit, board = width / Boards, top = -End * Unit, bottom = -Front * Unit;
        // The fixed seed keeps the lane parts alike: each one draws the whole lane and shows its
        // own stretch, so shades and grain have to come out equal in all of them. An added or
        // moved draw changes what follows it.
        var random = new Random(5);
        for (int i = 0; i < Boards; i++)
        {
            float x = -width / 2 + (i + .5f) * board;
            k.Fill(Shape.Box(new SKRect(x - board / 2 - .5f, top, x + board / 2 + .5f, bottom), 0), maple.Shade(random.NextSingle() * .1f));
        }
        for (int i = 0; i < Boards * 9; i++)
        {
            // i % Boards deals the streaks out, nine to a board, and the .1 to .9 range keeps
            // their middles off the seams.
            float x = -width / 2 + (random.NextSingle() * .8f + .1f + i % Boards) * board, y = top + random.NextSingle() * (bottom - top), length = 60 + random.NextSingle() * 160;
            k.Fill(Shape.Oval(x, y, 1.6f, length), maple.Shade(.16f).Alpha(.5f));
        }
        for (int i = 1; i < Boards; i++) k.Fill(Shape.Box(-width / 2 + i * board, (top + bottom) / 2, 1.6f, bottom - top, 0), maple.Shade(.25f).Alpha(.6f));
        for (int i = -3; i <= 3; i++)
        {
            // The middle arrow lies farthest, at z = 5; the outer ones, at i = -3 and 3, come .78
            // nearer.
            float y = -(LaunchLine + 2.5f - MathF.Abs(i) * .26f) * Unit;
            k.Fill(Shape.Poly(4, 0, -34, 12, 16, -12, 16).Move(i * board * 1.7f, y), Palette.Brown.Alpha(.75f));
        }
        // Reads the same spots as the pins' layout, so the marks follow when that changes.
        foreach ((float x, float z) in PinSpots) k.Fill(Shape.Circle(x * Unit, -z * Unit, 13), Palette.Brown.Alpha(.55f));
        for (int i = -2; i <= 2; i++) k.Fill(Shape.Circle(i * board * 2, -.95f * Unit, 6), Palette.Brown.Alpha(.6f));
    }
}
