/*
 * Draws the court, ball, pots and effects as named pictures, and offers the same drawings to other
 * art through DrawBall, DrawMouth and Header. Sizes come from BasketballCourt, turned from world
 * units into art units by Unit, so court and play agree. Pots and net are drawn on a field of 100
 * units round their middle, which MouthSize fits to the world. DrawCourt paints one half and has
 * it repeated for the other side.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>A street court in chalk, and two pots that are all mouth.</summary>
internal static class BasketballArt
{
    /// <summary>Art units in one world unit: the court is drawn for a screen 1080 wide.</summary>
    public const float Unit = 1080 / ViewWidth;

    /// <summary>World units that 100 units of a mouth take: its lip has a radius of 38 there.</summary>
    public const float MouthSize = MouthRadius / .38f;
    private const float Width = HalfWidth * Unit, Length = HalfLength * Unit;
    private static readonly SKColor asphalt = Palette.Clay.Shade(.1f), chalk = Palette.Cream.Alpha(.75f);

    public static readonly Picture Court = new("basketball/court", ViewWidth * Unit, ViewLength * Unit, DrawCourt);
    public static readonly Picture Ball = Picture.Figure("basketball/ball", k => k.Basketball(), spins: true);
    public static readonly Picture Shadow = new("basketball/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 42), 5, .5f), overhang: 20);
    public static readonly Picture Aura = new("basketball/aura", 140, 140, k =>
    {
        k.Glow(0, 0, 70, Palette.White, .8f);
        k.Stroke(Shape.Circle(0, 0, 53), Palette.White, 7);
    });
    public static readonly Picture Net = new("basketball/net", 100, 100, DrawNet);

    /// <summary>
    /// The side is part of the name, so the two colours do not share one picture.
    /// </summary>
    public static Picture Pot(Giocatore side) => Picture.Figure($"basketball/pot-{side}", k => DrawPot(k, side.ToColor()), spins: true);

    public static void Header(ArtKit k)
    {
        k.Figure(-54, 8, 84, () => k.DrawMouth(Palette.Red, Mood.Angry));
        k.Figure(56, -6, 84, () => k.DrawMouth(Palette.Blue, Mood.Shocked));
        k.Trail(4, -24, -36, 0, 30, Palette.Sun);
        k.Figure(4, -22, 62, k.DrawBall);
    }

    public static void DrawBall(this ArtKit k)
    {
        k.Basketball();
        k.Face(0, -8, 36, Mood.Cheeky, .5f, -.2f, lid: Palette.Orange);
    }

    /// <summary>A pot with all that the game puts on it.</summary>
    public static void DrawMouth(this ArtKit k, SKColor team, Mood mood)
    {
        // The order matters: the net lies over the throat, and the eyes come last, onto the knobs
        // of the pot.
        DrawPot(k, team);
        DrawNet(k);
        k.Eyes(0, -40, 30, mood, 0, .6f, team);
    }

    /// <summary>Lips round a throat, with a knob for each eye on the side away from the field.</summary>
    private static void DrawPot(ArtKit k, SKColor team)
    {
        // The knobs come first, so the body hides their inner part. Their centres lie about 41
        // from the middle, so with a radius of 13 they reach 54, some 9 beyond the body.
        foreach (int side in new[] { -1, 1 }) k.Body(Shape.Circle(side * 15, -38, 13), team, 3);
        k.Body(Shape.Circle(0, 0, 45), team, 5);
        k.Fill(Shape.Circle(0, 0, 32), Palette.Hex(0x8E1F45).Shade(.45f));
        // Moved by 5 and cut to the throat, this leaves the first shade visible as a crescent at
        // one edge, which gives depth.
        k.Fill(Shape.Circle(0, 5, 32).Within(Shape.Circle(0, 0, 32)), Palette.Hex(0x8E1F45).Shade(.2f));
        k.Fill(Shape.Oval(0, 18, 18, 13).Within(Shape.Circle(0, 0, 31)), Palette.Hex(0xFF7B8A));
        k.Stroke(Shape.Circle(0, 0, 38), team.Tint(.35f), 3);
        // The outer teeth sit at -24 instead of -27 and lean 18 degrees, so the row follows the
        // round lip: on a circle of 27, x 13 lies at about -23.7.
        for (int i = -1; i <= 1; i++) k.Fill(Shape.Box(i * 13, -27 + Math.Abs(i) * 3, 11, 11, 3).Turn(i * 18, i * 13, -27), Palette.White);
    }

    /// <summary>Strings that run together in the throat.</summary>
    private static void DrawNet(ArtKit k)
    {
        // Twelve places 30 degrees apart, each with a string to either side, so that neighbours
        // cross and form a mesh.
        const int Strings = 12;
        for (int i = 0; i < Strings; i++)
            foreach (int slant in new[] { -1, 1 })
                k.Stroke(Shape.Svg($"M0 -33 Q{slant * 3} -22 {slant * 7} -13").Turn(i * 360f / Strings), Palette.White.Alpha(.85f), 2.2f);
        // The strings end about 14.8 from the middle, where this ring ties them together.
        k.Stroke(Shape.Circle(0, 0, 14), Palette.White.Alpha(.85f), 2.2f);
    }

    private static void DrawCourt(ArtKit k)
    {
        SKPath court = Shape.Box(0, 0, Width * 2, Length * 2, 70);
        k.Fill(court.Thick(26), asphalt.Shade(.4f));
        k.Fill(court, asphalt);
        // Spots, lanes and end lines reach past the edge on purpose; the clip cuts them along the
        // round corners.
        k.Inside(court, () =>
        {
            // Years of rain, and of balls.
            var random = new Random(5);
            // The fixed seed puts the spots in the same places at each drawing. Another call to
            // random in between would move all that follow.
            for (int i = 0; i < 26; i++)
                k.Fill(Shape.Oval(random.Next(-500, 500), random.Next(-850, 850), random.Next(30, 110), random.Next(16, 50)).Turn(random.Next(90)), asphalt.Tint(.1f).Alpha(.5f));
            DrawHalf(k, Palette.Red);
            k.Opposite(0, 0, () => DrawHalf(k, Palette.Blue));
            Chalk(k, Shape.Svg($"M{-Width} 0 H{Width}"), chalk, 12);
            Chalk(k, Shape.Circle(0, 0, 170), chalk, 11);
        });
    }

    private static void DrawHalf(ArtKit k, SKColor team)
    {
        float mouth = MouthPlace * Unit;
        // The lane starts 430 in front of the mouth and runs 20 past the end, so its far edge is
        // cut off and shows no line.
        k.Fill(Shape.Box(new SKRect(-210, mouth - 430, 210, Length + 20), 10), team.Alpha(.26f));
        Chalk(k, Shape.Box(new SKRect(-210, mouth - 430, 210, Length + 20), 10), chalk, 10);
        // The ends of the arc are 880 apart, twice its radius, so it is a half circle and comes as
        // far as 600 in front of the mouth.
        Chalk(k, Shape.Svg($"M-440 {Length} V{mouth - 160} A440 440 0 0 1 440 {mouth - 160} V{Length}"), chalk, 10);
        // Centred on the edge, so the clip leaves the inner 20 of the 40.
        k.Stroke(Shape.Svg($"M{-Width} {Length} H{Width}"), team, 40);
    }

    /// <summary>A line that a child has drawn twice.</summary>
    private static void Chalk(ArtKit k, SKPath line, SKColor color, float width)
    {
        k.Stroke(line, color, width);
        // The second stroke is 5 units off, slightly turned, thinner and fainter: a line of 10
        // gets one of 7 beside it.
        k.Stroke(line.Move(3, -4).Turn(.3f), color.Alpha(.3f), width * .7f);
    }
}
