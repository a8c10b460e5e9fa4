/*
 * Draws the crab game as vector shapes. Scenery is kept in fields, while pictures that differ by
 * team or mood come from methods, under a key that includes those values. DrawCourts and DrawNet
 * turn the measures of Beach from world units into art units through Unit, so the painted ropes
 * follow the court when it changes. Within a drawing later shapes cover earlier ones, so the order
 * of calls is the layering.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.CrabVolley.Beach;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>A raked beach with a net of seaweed, and crabs whose parts move.</summary>
internal static class CrabVolleyArt
{
    /// <summary>Art units in one world unit: the beach is drawn for a screen 1080 wide.</summary>
    public const float Unit = 1080 / ViewWidth;
    /// <summary>
    /// Wider than the screen's 1080, so the surf runs on past both sides.
    /// </summary>
    private const float Sea = 1500;
    /// <summary>
    /// Stands before the pictures because static fields are set in text order and DrawNet reads it.
    /// </summary>
    private static readonly SKColor weed = Palette.Felt;

    public static readonly Picture Courts = new("crabvolley/courts", Sea, ViewHeight * Unit + 600, DrawCourts);
    public static readonly Picture Net = new("crabvolley/net", ViewWidth * Unit, 90, DrawNet, overhang: 40);
    public static readonly Picture Ball = Picture.Figure("crabvolley/ball", k => k.BeachBall(), spins: true);
    public static readonly Picture Shadow = new("crabvolley/shadow", 100, 100, k => k.Shadow(Shape.Oval(0, 0, 42, 36), 4, .5f), overhang: 20);
    public static readonly Picture Crater = new("crabvolley/crater", 100, 100, k =>
    {
        k.Fill(Shape.Star(0, 0, 49, .78f, 11, 5), Palette.Sand.Tint(.45f));
        k.Fill(Shape.Oval(0, 2, 34, 30), Palette.Sand.Shade(.4f));
        k.Fill(Shape.Oval(0, 8, 28, 22), Palette.Sand.Shade(.22f));
    });
    public static readonly Picture Heap = Picture.Figure("crabvolley/heap", k =>
    {
        k.Body(Shape.Blob(-48, 34, -40, 8, -22, -4, -4, 2, 14, -6, 34, 2, 48, 30, 40, 44, -40, 44), Palette.Sand.Tint(.1f), 4);
        k.Fill(Shape.Oval(-18, 16, 7, 3).Plus(Shape.Oval(16, 22, 8, 3)).Plus(Shape.Oval(-2, 32, 6, 3)), Palette.Sand.Shade(.2f));
    });
    public static readonly Picture Umbrella = Picture.Figure("crabvolley/umbrella", DrawUmbrella);
    public static readonly Picture Palms = Picture.Figure("crabvolley/palms", DrawPalm);
    public static readonly Picture Wave = new("crabvolley/wave", 900, ViewHeight * Unit + 100, DrawWave);

    /// <summary>Somebody who came out of the sea for this.</summary>
    public static Picture Guest(bool isPink, Mood mood) => Picture.Figure($"crabvolley/guest-{isPink}-{mood}", k => k.Octopus(isPink ? Palette.Pink : Palette.Grape, mood));

    /// <summary>Legs of the right side; the left ones are mirrored.</summary>
    public static Picture Legs(Giocatore side) => Picture.Figure($"crabvolley/legs-{side}", k =>
    {
        // Each further leg is set lower and reaches less far: the feet are at (47, 28), (40, 34)
        // and (33, 40).
        for (int i = 0; i < 3; i++) k.Body(Shape.Limb(6, 18, 14 + i * 5, 42 - i * 5, 14 + i * 8, 47 - i * 7, 28 + i * 6), side.ToColor().Shade(.12f), 1);
    });

    public static Picture Claw(Giocatore side) => Picture.Figure($"crabvolley/claw-{side}", k =>
    {
        SKColor c = side.ToColor();
        k.Body(Shape.Limb(8, 0, 0, 16, -4, 12, -22), c.Shade(.08f), 2);
        k.Body(Shape.Circle(10, -33, 15).Minus(Shape.Poly(0, 8, -30, -5, -56, 13, -56)), c);
    });

    public static Picture Body(Giocatore side) => Picture.Figure($"crabvolley/body-{side}", k =>
    {
        SKColor c = side.ToColor();
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 11.5f, -16, 12), c, 2);
        k.Body(Shape.Twin(0, -12, 22, -9, 36, 8, 26, 28, 0, 34), c);
        k.Fill(Shape.Oval(-17, -1, 7, 3).Turn(-25, -17, -1), Palette.White.Alpha(.5f));
        k.Mouth(0, 13, 18, Mood.Happy);
        if (side == Giocatore.BLU) return;
        // One of them burns easily.
        k.Body(Shape.Oval(0, -29, 27, 6), Palette.Tan, 2);
        k.Body(Shape.Twin(0, -46, 11, -44, 15, -32, 0, -30), Palette.Tan, 2);
        k.Fill(Shape.Box(0, -34, 29, 5, 1), Palette.Green);
    });

    public static void Header(ArtKit k)
    {
        k.Trail(2, -26, -40, 6, 30, Palette.Orange, .5f);
        k.Figure(-50, 10, 90, () => k.Crab(Palette.Red, Mood.Cheeky));
        k.Figure(52, 8, 90, () => k.Crab(Palette.Blue, Mood.Shocked));
        k.Figure(4, -26, 52, () => k.BeachBall());
    }

    private static void DrawCourts(ArtKit k)
    {
        // DrawCourt paints just the half with positive y, from the net down, which is red's;
        // Opposite repeats it beyond the net for blue.
        DrawCourt(k, Palette.Red);
        k.Opposite(0, 0, () => DrawCourt(k, Palette.Blue));
    }

    /// <summary>A raked field inside ropes.</summary>
    private static void DrawCourt(ArtKit k, SKColor team)
    {
        // With a Unit of about 63.9, half is 8 * 63.9 = 511 and far 12.8 * 63.9 = 818, so the side
        // ropes stay within the 540 on either side of the screen's middle.
        float half = (HalfWidth + Margin) * Unit, far = (Length + Margin) * Unit;
        SKPath field = Shape.Box(new SKRect(-half, 0, half, far), 20);
        k.Fill(field, Palette.Sand.Tint(.3f));
        k.Inside(field, () =>
        {
            // A furrow is four arcs of half / 2, from -half to half; t mirrors the bend before it,
            // so they swing up and down by turns.
            for (float y = 40; y < far; y += 46) k.Stroke(Shape.Svg($"M{-half} {y} q{half / 4} 22 {half / 2} 0 t{half / 2} 0 t{half / 2} 0 t{half / 2} 0"),
                Palette.Sand.Shade(.1f).Alpha(.55f), 7);
            DrawFinds(k);
        });
        // Laid over the last 150 units or so of the field, but before the rope, which has to stay
        // visible on the water.
        DrawSurf(k, far);
        k.Stroke(Shape.Svg($"M{-half} 0 V{far} H{half} V0"), team.Mix(Palette.Cream, .2f), 15);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * half, far, 17), team.Shade(.15f));
    }

    /// <summary>What the tide left, tone on tone.</summary>
    private static void DrawFinds(ArtKit k)
    {
        SKColor pale = Palette.Sand.Shade(.09f);
        k.Fill(Shape.Star(-250, 420, 58, .5f, 5, 9).Turn(14, -250, 420), pale);
        k.Fill(Shape.Star(330, 640, 44, .5f, 5, 7), pale);
        foreach ((float x, float y) in new[] { (130f, 250f), (-390f, 690f) })
            for (int i = -2; i <= 2; i++) k.Fill(Shape.Oval(x, y - 20, 9, 26).Turn(i * 24, x, y + 8), pale);
    }

    /// <summary>Each side's baseline lies in the shallows.</summary>
    private static void DrawSurf(ArtKit k, float far)
    {
        // From the widest band to the narrowest, as each covers the rest of the one before: 28
        // units of wet sand stay in view, then 18 of white and 64 of pale water.
        foreach ((float back, SKColor color) in new[] { (150f, Palette.Sand.Shade(.16f)), (122, Palette.White), (104, Palette.Lagoon.Tint(.4f)), (40, Palette.Lagoon.Tint(.12f)) })
        {
            string edge = "";
            // Ten arcs of 150 make up the 1500 of Sea. The invariant culture keeps the decimal
            // point that a path needs, where a local one might write a comma.
            for (int i = 0; i < 10; i++) edge += FormattableString.Invariant($" q{Sea / 20} {(i % 2 == 0 ? 46 : -34)} {Sea / 10} 0");
            k.Fill(Shape.Svg($"M{-Sea / 2} {far - back}{edge} V{far + 600} H{-Sea / 2}Z"), color);
        }
    }

    private static void DrawNet(ArtKit k)
    {
        float half = (HalfWidth + Margin + .15f) * Unit;
        k.Fill(Shape.Box(0, 30, half * 2, 26, 13), Palette.Ink.Alpha(.2f));
        // The fixed seed gives the same net at each drawing. Three draws shape a strand and one
        // tints it, so another draw in the loop would change the strands after it.
        var random = new Random(8);
        for (float x = -half + 10; x < half; x += 21)
            k.Stroke(Shape.Svg($"M{x} -12 q{random.Next(-16, 16)} 20 {random.Next(-8, 8)} {random.Next(34, 52)}"), weed.Tint(random.NextSingle() * .3f), 10);
        k.Stroke(Shape.Svg($"M{-half} -12 q{half / 2} 14 {half} 0 t{half} 0"), weed.Shade(.25f), 16);
        k.Stroke(Shape.Svg($"M{-half} -15 q{half / 2} 14 {half} 0 t{half} 0"), weed.Tint(.25f), 5);
        foreach (int s in new[] { -1, 1 }) k.Figure(s * half, -4, 62, () => k.Body(Shape.Star(0, 0, 46, .5f, 5, 6), Palette.Orange, 4));
    }

    private static void DrawUmbrella(ArtKit k)
    {
        SKPath cloth = Shape.Circle(0, 0, 46), slice = Shape.Svg("M0 0 L-18 -50 L18 -50Z");
        k.Body(cloth, Palette.Cream, 4);
        // The slices reach 50 units out, beyond the cloth's radius of 46, so they are clipped to
        // it. They turn to 22, 112, 202 and 292 degrees.
        for (int i = 0; i < 4; i++) k.Fill(slice.Turn(i * 90 + 22).Within(cloth), Palette.Green);
        k.Body(Shape.Circle(0, 0, 6), Palette.Orange, 1);
    }

    private static void DrawPalm(ArtKit k)
    {
        // 360f keeps the fraction, so seven leaves stand 51.4 degrees apart. As seven is odd, the
        // first and the last are neighbours of the same green.
        for (int i = 0; i < 7; i++) k.Body(Shape.Svg("M0 0 Q-15 -22 -4 -47 Q14 -28 0 0Z").Turn(i * 360f / 7), i % 2 == 0 ? Palette.Green : Palette.Green.Shade(.15f), 2);
        foreach ((int x, int y) in new[] { (-5, -3), (6, -2), (0, 6) }) k.Body(Shape.Circle(x, y, 6), Palette.Brown, 1);
    }

    private static void DrawWave(ArtKit k)
    {
        const float Half = 380;
        float high = ViewHeight * Unit / 2 + 50;
        Band(Half, Palette.White);
        Band(Half - 40, Palette.Lagoon.Tint(.45f));
        Band(Half - 110, Palette.Lagoon.Tint(.15f));

        // Goes down the right side in ten arcs of high / 5, crosses over and comes back up the
        // left in ten more. An arc swings out by half its control value, 70 making 35, so an edge
        // that starts at half - 40 stays inside half.
        void Band(float half, SKColor color)
        {
            string edge = "", back = "";
            for (int i = 0; i < 10; i++)
            {
                edge += FormattableString.Invariant($" q{(i % 2 == 0 ? 70 : -40)} {high / 10} 0 {high / 5}");
                back += FormattableString.Invariant($" q{(i % 2 == 0 ? -60 : 40)} {-high / 10} 0 {-high / 5}");
            }
            k.Fill(Shape.Svg($"M{half - 40} {-high}{edge} L{40 - half} {high}{back}Z"), color);
        }
    }
}
