/*
 * Paints what the hippo pool shows: the pool, towels, bubbles, balls and both hippos in their
 * moods and poses. Pool, Bubble and Towel are static pictures, while the others are made per side
 * by small methods that give each a name and a drawing delegate. All hippo looks go through
 * HippoAbove and differ only in its arguments, so a change there reaches every pose.
 * HipposTemplate sizes the pool by WaterRadius, which ties the painted rim to the physical wall.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>Seen from above: hippos that look up the screen. Red wears a bathing cap, blue a pair of goggles.</summary>
internal static class HipposArt
{
    /// <summary>Art units from the pool's middle to the water's edge.</summary>
    public const float WaterRadius = 470;
    private static readonly SKColor water = Palette.Lagoon.Tint(.38f), sick = Palette.Lime.Mix(Palette.Green, .45f), mouth = Palette.Hex(0x8E1F45);

    /// <summary>
    /// The tube ends at 470 + 70 = 540 and half its outline adds 7, so the rim just fits into the
    /// half width of 550. The shadow reaches further and needs the overhang.
    /// </summary>
    public static readonly Picture Pool = new("hippos/pool", 1100, 1100, DrawPool, overhang: 40);
    public static readonly Picture Bubble = Picture.Figure("hippos/bubble", k => k.Body(Shape.Circle(0, 0, 44), sick.Tint(.45f), 5, gloss: .9f), spins: true);

    /// <summary>A beach towel that a side's points lie on.</summary>
    public static readonly Picture Towel = new("hippos/towel", 100, 120, k =>
    {
        SKPath cloth = Shape.Box(0, 0, 88, 104, 5);
        k.Shadow(cloth, 3, .25f);
        k.Body(cloth, Palette.White, 3);
        // The stripes are 90 wide on a cloth of 88, so they run right to its edges.
        k.Inside(cloth, () => { foreach (int y in new[] { -44, -34, 34, 44 }) k.Fill(Shape.Box(0, y, 90, 5, 0), Palette.Orange.Tint(.2f)); });
        for (int x = -38; x <= 38; x += 12)
            foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Limb(4, x, s * 51, x, s * 57), Palette.Paper);
    }, overhang: 12);

    /// <summary>
    /// The mood is part of the name, which keeps the looks of one side apart: red's joyful one is
    /// hippos/ROSSO-Joy.
    /// </summary>
    public static Picture Look(Giocatore side, Mood mood) => Hippo(side, $"{mood}", k => k.HippoAbove(side, mood));
    public static Picture Open(Giocatore side) => Hippo(side, "open", k => k.HippoAbove(side, Mood.Angry, isOpen: true));
    public static Picture Chew(Giocatore side) => Hippo(side, "chew", k => k.HippoAbove(side, Mood.Joy, cheeks: 1));
    public static Picture Sick(Giocatore side) => Hippo(side, "sick", k => k.HippoAbove(side, Mood.Dizzy, cheeks: .6f, face: sick));
    public static Picture Lump(Giocatore side) => Picture.Figure($"hippos/lump-{side}", k =>
        k.Body(Shape.Circle(0, 0, 46), side.ToColor().Tint(.12f), 8, gloss: .5f, line: 3), spins: true);

    /// <summary>Red's has a star, blue's stripes.</summary>
    public static Picture Ball(Giocatore side) => Picture.Figure($"hippos/ball-{side}", k => k.PoolBall(side), spins: true);

    public static void PoolBall(this ArtKit k, Giocatore side)
    {
        SKPath ball = Shape.Circle(0, 0, 46);
        k.Body(ball, side.ToColor(), 7);
        if (side == Giocatore.ROSSO) k.Fill(Shape.Star(0, 0, 25), Palette.White);
        else foreach (int y in new[] { -15, 15 }) k.Fill(Shape.Box(0, y, 100, 12, 0).Within(ball), Palette.White);
        k.Fill(Shape.Oval(-17, -26, 10, 6).Turn(-30, -17, -26), Palette.White.Alpha(.7f));
    }

    /// <param name="face">Its colour, if not the side's like the rest of the hippo.</param>
    public static void HippoAbove(this ArtKit k, Giocatore side, Mood mood, bool isOpen = false, float cheeks = 0, SKColor? face = null)
    {
        // Painted from back to front: tail, legs and trunk, then jaw, head, headgear and eyes.
        // Changing the order hides parts.
        SKColor c = side.ToColor();
        k.Body(Shape.Limb(7, 0, 66, 6, 76), c.Shade(.15f), 1);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Oval(s * 27, 12, 9, 13), c.Shade(.1f), 3);
            k.Body(Shape.Oval(s * 28, 56, 10, 13), c.Shade(.1f), 3);
        }
        k.Body(Shape.Twin(0, -8, 24, -2, 34, 28, 28, 60, 0, 70), c);
        k.Fill(Shape.Oval(0, 34, 17, 24), c.Tint(.16f));
        if (isOpen)
        {
            // The lower jaw reaches forward to -70 and is painted before the snout, which then
            // covers its rear part.
            k.Body(Shape.Twin(0, -70, 26, -66, 33, -46, 27, -22, 0, -14), c.Shade(.08f), 4);
            k.Fill(Shape.Twin(0, -64, 21, -60, 27, -44, 22, -24, 0, -20), mouth);
            k.Fill(Shape.Oval(0, -46, 14, 13), Palette.Pink.Mix(Palette.Red, .3f));
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 17, -60, 8, 12, 3), Palette.Cream, 2, line: 1);
        }
        // From here on c is the face's colour, so a sick hippo turns green only in the face while
        // its trunk keeps the side's colour.
        c = face ?? c;
        // An open mouth pushes the snout back by 18, its front edge going from -51 to -33, which
        // bares the mouth. The rest of the head follows by .35 of that, about 6. Full cheeks widen
        // the snout by 8 on each side.
        float snout = isOpen ? 18 : 0, wide = cheeks * 8;
        k.Body(Shape.Twin(0, -28, 16, -26, 23, -8, 19, 10, 0, 16).Move(0, snout * .35f), c);
        k.Body(Shape.Twin(0, -51, 20, -49, 31 + wide, -34, 27 + wide, -19, 14, -14, 0, -13).Move(0, snout), c.Tint(.1f));
        foreach (int s in new[] { -1, 1 })
        {
            k.Fill(Shape.Oval(s * 11, -42 + snout, 3.6f, 5).Turn(s * 22, s * 11, -42 + snout), c.Shade(.55f));
            if (cheeks > 0) k.Fill(Shape.Oval(s * 28, -29, 6, 4.5f), Palette.Pink.Alpha(.7f));
            k.Body(Shape.Circle(s * 20, 6 + snout * .35f, 7), c, 2);
            k.Fill(Shape.Circle(s * 20, 6 + snout * .35f, 3.6f), Palette.Pink);
        }
        if (side == Giocatore.ROSSO)
        {
            k.Body(Shape.Twin(0, -3, 13, 0, 16, 10, 9, 19, 0, 20).Move(0, snout * .35f), Palette.Cream, 3);
            k.Fill(Shape.Limb(4, 0, 2, 0, 16).Move(0, snout * .35f), Palette.Orange);
        }
        else k.Body(Shape.Limb(5, -20, -3, 0, 1, 20, -3).Move(0, snout * .35f), Palette.Coal, 1);
        if (side == Giocatore.BLU)
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 11, -8 + snout * .35f, 11), Palette.Sun, 2);
        // The eyes come last, or blue's goggles would cover them.
        k.Eyes(0, -9 + snout * .35f, 22, mood, 0, -.5f, c);
    }

    private static void DrawPool(ArtKit k)
    {
        const float Tube = 70;
        k.Shadow(Shape.Circle(0, 0, WaterRadius + Tube), 16, .3f);
        // The water runs 20 under the tube, so no gap shows at the inner rim.
        k.Fill(Shape.Circle(0, 0, WaterRadius + 20), water);
        // Moved down by 24, the lighter water leaves a darker band at the top, 44 wide at its
        // broadest, and passes under the tube at the bottom.
        k.Fill(Shape.Circle(0, 24, WaterRadius - 20), water.Tint(.2f));
        foreach ((float x, float y, float size) in new[] { (-230f, -180f, 1f), (170f, -300f, .8f), (250f, 120f, 1.1f), (-120f, 250f, .9f), (-310f, 90f, .7f), (40f, -60f, 1f) })
            k.Stroke(Shape.Svg("M-70 0 Q-35 -22 0 0 T70 0").Scale(size).Move(x, y), Palette.White.Alpha(.5f), 9);
        SKPath tube = Shape.Ring(0, 0, WaterRadius + Tube, WaterRadius);
        // Twice as wide as it looks: the tube's body covers the inner half of this stroke.
        k.Stroke(tube, Palette.Ink, 14);
        k.Body(tube, Palette.Grape, 16);
        // Two air chambers, welded at every few hand's breadths.
        k.Stroke(Shape.Circle(0, 0, WaterRadius + Tube / 2), Palette.Grape.Shade(.28f), 7);
        // Sixteen seams at steps of 22.5 degrees, the first at 11. Each stops 12 short of both
        // rims.
        for (int i = 0; i < 16; i++) k.Stroke(Shape.Limb(1, 0, -WaterRadius - 12, 0, -WaterRadius - Tube + 12).Turn(i * 22.5f + 11), Palette.Grape.Shade(.2f), 5);
        k.Stroke(Shape.Circle(0, 0, WaterRadius + Tube * .78f), Palette.White.Alpha(.35f), 8);
    }

    private static Picture Hippo(Giocatore side, string name, Action<ArtKit> draw) => Picture.Figure($"hippos/{side}-{name}", draw, spins: true);
}
