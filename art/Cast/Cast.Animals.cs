/*
 * Paints animals as extension methods on ArtKit, by stacking shapes at fixed coordinates round
 * 0,0, with y growing downwards. Order is depth: a later shape covers an earlier one, so limbs,
 * ears and wings tend to go first and the body hides their roots. Loops over s = -1 and 1 multiply
 * x by it, so one set of numbers serves both sides. An optional colour left null falls back to the
 * animal's own, and the mood is handed on to the face, eyes or mouth.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

/// <summary>
/// Ready actors and props. Each is drawn in a box of 100 units: call them inside <see cref="ArtKit.Figure"/>. Team is the colour of the player
/// they belong to.
/// </summary>
public static partial class Cast
{
    /// <summary>
    /// Team colours only the two bands at the neck; coat, belly, beak and feet keep fixed colours.
    /// </summary>
    public static void Penguin(this ArtKit k, SKColor team, Mood mood = Mood.Happy, bool cheers = false)
    {
        SKColor coat = Hex(0x454A7E);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Oval(s * 15, 43, 13, 6), Orange);
            // For s = 1 the cheering wing has its highest point at 50,-36, while the resting one
            // hangs down to 43,24. Both start near x 26, which the coat drawn later covers.
            SKPath wing = cheers
                ? Shape.Blob(s * 26, -4, s * 40, -16, s * 50, -36, s * 54, -18, s * 46, 6, s * 32, 16)
                : Shape.Blob(s * 26, -8, s * 40, 6, s * 43, 24, s * 32, 20);
            k.Body(wing, coat.Shade(.1f));
        }
        k.Body(Shape.Twin(0, -47, 24, -40, 32, -14, 36, 18, 25, 40, 0, 44), coat);
        k.Fill(Shape.Twin(0, -22, 12, -32, 25, -22, 23, -2, 28, 20, 19, 37, 0, 40), Cream);
        // Face leaves out the mouth because the beak drawn next takes its place. The lid is cream
        // like the patch under the eyes; change the two together.
        k.Face(0, -17, 22, mood, mouth: false, lid: Cream);
        k.Body(Shape.Poly(3, -10, -9, 10, -9, 0, 3), Orange);
        // The hanging end goes before the band round the neck, so that the band covers its start.
        k.Body(Shape.Limb(10, 13, 12, 22, 20, 17, 32), team.Shade(.1f));
        k.Body(Shape.Limb(11, -32, 2, 0, 20, 32, 2), team);
    }

    public static void Crab(this ArtKit k, SKColor team, Mood mood = Mood.Happy)
    {
        foreach (int s in new[] { -1, 1 })
        {
            // Each step of i moves a leg down and pulls its foot inwards: on the right the foot is
            // at 45,30 for i = 0 and at 31,42 for i = 2.
            for (int i = 0; i < 3; i++) k.Body(Shape.Limb(6, s * 22, 18 + i * 5, s * (42 - i * 5), 16 + i * 8, s * (45 - i * 7), 30 + i * 6), team.Shade(.12f), 1);
            k.Body(Shape.Limb(8, s * 26, 8, s * 42, 4, s * 38, -14), team.Shade(.08f), 2);
            // The wedge cut out of the circle makes the pincers. It reaches up to y -48, past the
            // circle's top at -40, so the gap is open at the rim and not a hole.
            k.Body(Shape.Circle(s * 35, -25, 15).Minus(Shape.Poly(0, s * 33, -22, s * 20, -48, s * 38, -48)), team);
        }
        k.Body(Shape.Twin(0, -12, 22, -9, 36, 8, 26, 28, 0, 34), team);
        k.Fill(Shape.Oval(-17, -1, 7, 3).Turn(-25, -17, -1), White.Alpha(.5f));
        k.Eyes(0, -18, 23, mood, lid: team);
        k.Mouth(0, 11, 18, mood);
    }

    public static void Frog(this ArtKit k, SKColor? skin = null, Mood mood = Mood.Happy)
    {
        SKColor c = skin ?? Green;
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Blob(s * 22, 12, s * 44, 14, s * 46, 36, s * 24, 42), c.Shade(.08f));
            k.Body(Shape.Blob(s * 14, 38, s * 30, 36, s * 38, 44, s * 12, 46), c.Tint(.1f));
        }
        k.Body(Shape.Twin(0, -20, 20, -24, 38, -6, 34, 14, 28, 36, 0, 42), c);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 19, -27, 15), c, line: 0);
        k.Fill(Shape.Twin(0, 14, 20, 16, 22, 30, 0, 39), Cream.Mix(Lime, .3f));
        // The eyes must stay on the two bumps drawn above: same y of -27, and a spread of 38,
        // twice the bumps' x of 19.
        k.Eyes(0, -27, 38, mood, .1f, .1f, c);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Oval(s * 29, 2, 5.5f, 3.5f), Pink.Alpha(.75f));
        k.Stroke(Shape.Svg("M-23 -4 Q0 14 23 -4"), Ink, 3.2f);
        k.Fill(Shape.Circle(-4, -9, 1.3f).Plus(Shape.Circle(4, -9, 1.3f)), c.Shade(.6f));
    }

    public static void Hippo(this ArtKit k, SKColor? skin = null, bool open = false, Mood mood = Mood.Happy)
    {
        SKColor c = skin ?? Hex(0xA48FD8);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Circle(s * 27, -35, 9), c);
            k.Fill(Shape.Circle(s * 27, -34, 4.5f), Pink);
        }
        k.Body(Shape.Twin(0, -42, 24, -36, 32, -12, 30, 12, 0, 20), c);
        // Jaw, throat, tongue and teeth go in before the muzzle, which then covers their upper
        // edge. With the mouth closed there are only two teeth, from y 31 to 45, and the muzzle
        // hides their tops.
        if (open)
        {
            k.Body(Shape.Twin(0, 12, 30, 12, 40, 26, 28, 44, 0, 47), c.Shade(.06f));
            k.Fill(Shape.Twin(0, 8, 28, 10, 32, 26, 20, 39, 0, 41), Hex(0x8E1F45));
            k.Fill(Shape.Oval(0, 34, 17, 8), Hex(0xFF7B8A));
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 19, 33, 9, 12, 3), Cream, 2, line: 1);
        }
        else foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 12, 38, 10, 14, 3), Cream, 2);
        // An open mouth lifts the muzzle by 6 and also flattens it, since its lower points take m
        // more than once: the bottom goes from 37 to 37 - 14.4 = 22.6, which uncovers the throat.
        // The nostrils move by m as well and so stay on it.
        float m = open ? -6 : 0;
        k.Body(Shape.Twin(0, -4 + m, 26, -4 + m, 43, 14 + m, 36, 34 + m * 2, 0, 37 + m * 2.4f), c.Tint(.1f));
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Oval(s * 15, 8 + m, 4, 5.5f).Turn(s * 20, s * 15, 8 + m), c.Shade(.55f));
        if (!open) k.Stroke(Shape.Svg("M-20 23 Q0 31 20 23"), Ink, 3);
        k.Eyes(0, -20, 24, mood, 0, .3f, c);
    }

    public static void Chick(this ArtKit k, SKColor? down = null, Mood mood = Mood.Happy)
    {
        SKColor c = down ?? Sun;
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(5, s * 10, 36, s * 12, 46), Orange, 1);
        // Both feathers start at 0,-34, below the body's top at -38, so the body hides the place
        // where they meet.
        k.Body(Shape.Limb(7, 0, -34, -2, -42, -8, -45).Plus(Shape.Limb(7, 0, -34, 4, -42, 9, -43)), c, 2);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 32, -4, s * 46, 2, s * 44, 14, s * 30, 18), c.Shade(.08f));
        k.Body(Shape.Twin(0, -38, 26, -30, 38, 4, 27, 34, 0, 40), c);
        k.Fill(Shape.Oval(0, 26, 19, 11), c.Tint(.5f));
        k.Face(0, -8, 28, mood, mouth: false, lid: c);
        k.Body(Shape.Poly(3, -9, -1, 9, -1, 0, 10), Orange);
    }

    public static void Fish(this ArtKit k, SKColor? scales = null, Mood mood = Mood.Happy)
    {
        SKColor c = scales ?? Orange;
        k.Body(Shape.Blob(-24, 0, -38, -25, -48, -24, -43, 0, -48, 24, -38, 25), c.Shade(.1f));
        k.Body(Shape.Blob(-10, -20, 2, -40, 20, -32, 16, -14), c.Shade(.1f));
        k.Body(Shape.Blob(-8, 18, -4, 36, 10, 32, 10, 16), c.Shade(.1f));
        // The outline is kept because the stripes below are cut to it. The fish looks to the
        // right, with its tail fin at x -48.
        SKPath body = Shape.Blob(46, 2, 32, -20, 6, -27, -18, -15, -31, 0, -18, 15, 6, 26, 32, 20);
        k.Body(body, c);
        // Each stripe runs from y -32 to 32, further than the body on both sides, and Within cuts
        // it off at the edge. A shorter stripe would end inside the body.
        foreach (float x in new[] { -16f, 3f }) k.Fill(Shape.Limb(7, x, -32, x + 9, 0, x, 32).Within(body), White.Alpha(.85f));
        // This fin comes after the stripes so that it lies on top of them, unlike the other fins,
        // which stick out from behind the body.
        k.Body(Shape.Blob(-3, 2, -14, 12, -8, 18, 6, 9), c.Tint(.12f), 2);
        k.Eye(26, -5, 9, mood, .3f, 0, -1, c);
        k.Stroke(Shape.Svg("M33 11 Q38 12 42 8"), Ink, 2.8f);
    }

    /// <param name="reaches">Its upper arms go for whatever flies by.</param>
    public static void Octopus(this ArtKit k, SKColor team, Mood mood = Mood.Cheeky, bool reaches = false)
    {
        foreach (int s in new[] { -1, 1 })
        {
            // The numbers are x, y pairs from the root to the tip. Reaching takes the right upper
            // tip from 46,24 to 34,-40; the middle arms rise too, and the lowest pair is the same
            // either way.
            float[] upper = reaches ? [s * 20, 8, s * 36, 0, s * 41, -20, s * 34, -40] : [s * 20, 12, s * 40, 10, s * 42, 26, s * 46, 24];
            float[] middle = reaches ? [s * 15, 16, s * 34, 16, s * 45, 4, s * 47, -10] : [s * 15, 16, s * 30, 28, s * 28, 42, s * 36, 42];
            k.Body(Shape.Limb(11, upper), team.Shade(.12f), 2);
            k.Body(Shape.Limb(12, middle), team.Shade(.06f), 2);
            k.Body(Shape.Limb(12, s * 6, 18, s * 10, 32, s * 9, 43), team, 2);
        }
        // The head comes after the arms and goes down to y 22, so it covers their roots, which lie
        // between y 8 and 18.
        k.Body(Shape.Twin(0, -46, 28, -38, 36, -12, 24, 16, 0, 22), team);
        k.Fill(Shape.Oval(-16, -33, 8, 4.5f).Turn(-30, -16, -33), White.Alpha(.55f));
        k.Fill(Shape.Circle(22, -27, 4).Plus(Shape.Circle(14, -36, 2.6f)), team.Shade(.22f));
        k.Face(0, -10, 27, mood, lid: team);
    }

    public static void Cat(this ArtKit k, SKColor? fur = null, Mood mood = Mood.Cheeky)
    {
        SKColor c = fur ?? Hex(0xF7A14B);
        foreach (int s in new[] { -1, 1 })
        {
            // The head drawn later covers the base of the ears; only what stands out beyond it is
            // seen.
            k.Body(Shape.Poly(5, s * 8, -24, s * 38, -48, s * 41, -4), c);
            k.Fill(Shape.Poly(3, s * 20, -26, s * 34, -37, s * 35, -16), Pink);
        }
        SKPath head = Shape.Twin(0, -32, 26, -27, 44, 2, 38, 28, 18, 39, 0, 40);
        k.Body(head, c);
        // The stripes start above the head at y -40 and are cut to it. They lean inwards, since x
        // is multiplied by .8, and the middle one is longer: it ends at 0,-17, the right one at
        // 8,-21.
        foreach (float x in new[] { -10f, 0, 10 }) k.Fill(Shape.Limb(5, x, -40, x * .8f, x == 0 ? -17 : -21).Within(head), c.Shade(.3f));
        k.Fill(Shape.Oval(-9, 21, 13, 11).Plus(Shape.Oval(9, 21, 13, 11)), Cream);
        k.Eyes(0, -2, 32, mood, 0, 0, c);
        k.Fill(Shape.Poly(2, -5, 11, 5, 11, 0, 17), Hex(0xE5587A));
        k.Stroke(Shape.Svg("M-9 20 Q-4 26 0 18 Q4 26 9 20"), Ink, 2.6f);
        k.Stroke(Shape.Svg("M-26 17 L-40 14 M-26 23 L-39 25 M26 17 L40 14 M26 23 L39 25"), c.Shade(.55f), 2);
    }

    public static void Bee(this ArtKit k, Mood mood = Mood.Happy)
    {
        // Wings and sting go before the body, which hides where they are attached.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 17, -28, 12, 19).Turn(s * 24, s * 17, -28), Frost, gloss: .9f);
        SKPath body = Shape.Blob(46, 4, 36, -17, 8, -22, -22, -15, -42, 6, -22, 26, 8, 31, 36, 24);
        k.Body(Shape.Poly(2, -36, 0, -50, 7, -36, 13), Coal);
        k.Body(body, Sun);
        foreach (float x in new[] { -24f, -3f }) k.Fill(Shape.Limb(11, x, -30, x + 8, 4, x, 38).Within(body), Coal);
        k.Stroke(Shape.Svg("M34 -14 Q36 -26 43 -28 M24 -18 Q23 -32 28 -37"), Ink, 3);
        // The balls sit on the ends of the feelers stroked before, at 43,-28 and 28,-37. Move a
        // ball and its stroke together.
        k.Ball(44, -29, 4, Orange); k.Ball(28.5f, -38, 4, Orange);
        k.Eyes(28, -1, 18, mood, .3f, 0, Sun);
        k.Mouth(30, 12, 12, mood);
    }

    public static void Snail(this ArtKit k, SKColor team, Mood mood = Mood.Happy)
    {
        k.Body(Shape.Limb(5, 32, 6, 29, -22).Plus(Shape.Limb(5, 38, 6, 43, -19)), Tan, 1);
        k.Body(Shape.Blob(-48, 40, -20, 26, 18, 26, 26, 2, 38, -5, 47, 8, 44, 32, 30, 42), Tan);
        // Only the shell shows the team; stalks and body are tan.
        k.Body(Shape.Circle(-8, 2, 33), team);
        // The arcs shrink from a radius of 26 over 20 and 14 to 7, which winds the line inwards.
        k.Stroke(Shape.Svg("M18 13 A26 26 0 1 1 8 -18 A20 20 0 1 1 -16 18 A14 14 0 1 1 -2 -5 A7 7 0 0 1 -10 4"), team.Shade(.34f), 5);
        // Each eye covers the tip of a stalk, at 29,-22 and 43,-19, so moving a stalk means moving
        // its eye.
        k.Eye(28, -24, 8, mood, .3f, side: -1);
        k.Eye(44, -21, 8, mood, .3f);
        k.Stroke(Shape.Svg("M35 16 Q40 19 44 14"), Ink, 2.6f);
    }

    public static void Ghost(this ArtKit k, SKColor? sheet = null, Mood mood = Mood.Joy)
    {
        SKColor c = sheet ?? White;
        // The arms go first, so that the sheet covers their shoulders at x 24.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(12, s * 24, 4, s * 38, 2, s * 43, -10), c);
        k.Body(Shape.Svg("M-30 -12 C-30 -58 30 -58 30 -12 L34 38 Q26 48 17 38 Q9 50 0 39 Q-9 50 -17 38 Q-26 48 -34 38Z"), c);
        k.Face(0, -13, 26, mood, lid: c);
    }
}
