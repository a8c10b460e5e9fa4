/*
 * Draws the pond's pictures in code: frogs, lily pads, insects and the flower behind the points.
 * Picture factories give each variant a name of its own and a drawing function. The extension
 * methods LilyPad and FrogAbove hold the drawing itself, so other pictures can use them too.
 * Coordinates start in the middle, negative y is up the screen, and later shapes cover earlier
 * ones.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Rane;

/// <summary>A pond from above. Frogs look up the screen: red has spots, blue wears a bow tie.</summary>
internal static class FrogsArt
{
    /// <summary>
    /// The kinds that LilyPad tells apart are 0, 1 and 2.
    /// </summary>
    public const int Pads = 3;
    public static readonly Picture FlyDown = Fly(0), FlyUp = Fly(1), DragonflyDown = Dragonfly(0), DragonflyUp = Dragonfly(1);

    /// <summary>A water lily, in which a side's points stand.</summary>
    public static readonly Picture Lily = new("frogs/lily", 100, 100, k =>
    {
        k.Shadow(Shape.Circle(0, 0, 44), 4, .25f);
        // Ten petals stand 36 degrees apart. This ring is turned by half a step, 18, so its tips
        // show between those of the ring above it.
        for (int i = 0; i < 10; i++) k.Body(Shape.Oval(0, -34, 12, 19).Turn(i * 36 + 18), Palette.Pink.Tint(.35f), 3, line: .8f);
        for (int i = 0; i < 10; i++) k.Body(Shape.Oval(0, -30, 10, 15).Turn(i * 36), Palette.Cream, 2, line: .8f);
        k.Fill(Shape.Circle(0, 0, 31), Palette.White);
    }, overhang: 14);

    /// <summary>
    /// The mood becomes part of the name, which keeps a frog's looks apart.
    /// </summary>
    public static Picture Look(Giocatore side, Mood mood) => Frog(side, $"{mood}", k => k.FrogAbove(side, mood));
    public static Picture Jump(Giocatore side) => Frog(side, "jump", k => k.FrogAbove(side, Mood.Happy, stretch: 1));

    /// <summary>Met somebody in mid-air.</summary>
    public static Picture Splat(Giocatore side) => Frog(side, "splat", k => k.FrogAbove(side, Mood.Shocked, stretch: .5f, apart: 16));

    /// <summary>Its eyes look out of the water, offended.</summary>
    public static Picture Peek(Giocatore side) => new($"frogs/peek-{side}", 100, 100, k =>
    {
        k.Stroke(Shape.Oval(0, 12, 44, 20), Palette.White.Alpha(.7f), 4);
        // The box ends at y 12, the middle of the ring in the water. The eyes' bulges reach down
        // to 14, so their lowest part is cut off as if submerged.
        k.Inside(Shape.Box(0, -38, 160, 100, 0), () => k.Figure(0, 0, 100, () =>
        {
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 17, -2, 16), side.ToColor(), 3);
            k.Eyes(0, -4, 34, Mood.Sad, 0, .3f, side.ToColor());
        }));
    }, overhang: 10);

    public static Picture Pad(int kind) => Picture.Figure($"frogs/pad-{kind}", k => k.LilyPad(kind), spins: true);

    public static void LilyPad(this ArtKit k, int kind)
    {
        SKColor c = Palette.Green.Mix(kind == 1 ? Palette.Lime : Palette.Felt, .22f);
        // The wedge starts near the middle and ends beyond the rim of 47, which makes an open
        // notch at the top.
        SKPath leaf = Shape.Circle(0, 0, 47).Minus(Shape.Poly(3, 0, -4, -15, -60, 15, -60));
        k.Body(leaf, c, 5);
        // Starts at 1 because the vein at 0 degrees would lie in the notch.
        for (int i = 1; i < 8; i++) k.Stroke(Shape.Svg("M0 -7 V-38").Turn(i * 45), c.Shade(.16f), 2.4f);
        // Only the last kind carries a flower.
        if (kind != 2) return;
        for (int i = 0; i < 6; i++) k.Body(Shape.Oval(0, -8, 5, 8).Turn(i * 60).Move(22, 24), Palette.Pink.Tint(.2f), 1);
        k.Fill(Shape.Circle(22, 24, 5), Palette.Sun);
    }

    /// <param name="stretch">0 sits, 1 is in the middle of a jump.</param>
    /// <param name="apart">How far the limbs stand off to the sides.</param>
    public static void FrogAbove(this ArtKit k, Giocatore side, Mood mood, float stretch = 0, float apart = 0)
    {
        SKColor c = side.ToColor();
        // Limbs are worked out for the right side, and s mirrors x. As apart is added before that,
        // it pushes both sides outwards. A splat with stretch .5 and apart 16 has its knees at
        // 29.5 + 16 = 45.5.
        foreach (int s in new[] { -1, 1 })
        {
            // From the hip over the knee to a webbed foot.
            (float kneeX, float kneeY) = (float.Lerp(37, 22, stretch) + apart, float.Lerp(10, 38, stretch));
            (float footX, float footY) = (float.Lerp(32, 19, stretch) + apart, float.Lerp(34, 60, stretch));
            k.Body(Shape.Limb(13, s * 14, 24, s * kneeX, kneeY, s * footX, footY), c.Shade(.1f), 2);
            // At stretch 0 the toes point forwards and a little aside, at 1 straight back, like a
            // foot that has just pushed off.
            k.Body(Web(s * footX, footY, s * float.Lerp(-30, 180, stretch)), c.Tint(.1f), 2);
            (float handX, float handY) = (float.Lerp(31, 24, stretch) + apart, float.Lerp(-20, -50, stretch));
            k.Body(Shape.Limb(9, s * 16, -8, s * (handX + 2), handY + 12, s * handX, handY), c.Shade(.1f), 2);
            // Scaling also draws the web towards the middle, so the move adds the missing fifth: a
            // hand at 31, -20 goes to 24.8, -16 and back to 31, -20.
            k.Body(Web(s * handX, handY, s * 8).Scale(.8f).Move(s * handX * .2f, handY * .2f), c.Tint(.1f), 2);
        }
        // Drawn after the limbs to hide where they join, and before the markings and eyes that lie
        // on it.
        k.Body(Shape.Twin(0, -38, 17, -33, 26, -8, 21, 20, 11, 35, 0, 37), c);
        if (side == Giocatore.ROSSO)
            foreach ((float x, float y, float r) in new[] { (-10f, 4f, 5f), (9f, 12f, 6f), (-6f, 22f, 4f), (11f, -5f, 3.5f) })
                k.Fill(Shape.Circle(x, y, r), Palette.Sun.Mix(c, .3f));
        else
        {
            k.Fill(Shape.Limb(5, -9, 10, -7, 28).Plus(Shape.Limb(5, 9, 10, 7, 28)), c.Tint(.35f));
            foreach (int s in new[] { -1, 1 }) k.Body(Shape.Poly(3, 0, -4, s * 16, -12, s * 16, 6), Palette.Sun, 2);
            k.Body(Shape.Circle(0, -3, 4.5f), Palette.Sun.Shade(.15f), 1);
        }
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 14, -28, 12.5f), c, 2);
        k.Eyes(0, -29, 28, mood, 0, -.5f, c);
    }

    /// <summary>
    /// Three toes around a heel near the origin. The turn has to come before the move, or the web
    /// would swing around the frog's middle.
    /// </summary>
    private static SKPath Web(float x, float y, float turn) =>
        Shape.Poly(3, 0, 4, -10, -9, -3, -8, 0, -13, 3, -8, 10, -9).Turn(turn).Move(x, y);

    /// <summary>
    /// The side belongs in the name, since red and blue differ in markings as well as colour.
    /// </summary>
    private static Picture Frog(Giocatore side, string name, Action<ArtKit> draw) => Picture.Figure($"frogs/{side}-{name}", draw, spins: true);
    private static Picture Fly(float beat) => Picture.Figure($"frogs/fly-{beat}", k => k.Fly(beat), spins: true);
    private static Picture Dragonfly(float beat) => Picture.Figure($"frogs/dragonfly-{beat}", k => k.Dragonfly(null, Palette.Sun, beat), spins: true);
}
