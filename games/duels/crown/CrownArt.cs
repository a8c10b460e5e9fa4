/*
 * Draws the garden's own pictures from shapes, each as a Picture with a name and a drawing
 * routine. Fixed ones are static fields, while gnome, tree and hedge are methods that write their
 * variant into the name, so that two variants never share one. Lawn, fence and hedge are measured
 * in world units times Unit, and CrownTemplate shows them at 100 / Unit to get back to world size.
 * Mower and can are extension methods on ArtKit, which lets CrownTutorial draw the same shapes.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.KingYard;

internal static class CrownArt
{
    /// <summary>Art units in one world unit, of what is measured in the world.</summary>
    public const float Unit = 96;

    /// <summary>World units that a piece of lawn is wide.</summary>
    public const float Lawn = 6;
    /// <summary>
    /// These stand above the pictures because static fields are set in the order they are written.
    /// </summary>
    private static readonly SKColor leaf = Palette.Felt, orange = Palette.Orange;

    public static readonly Picture Crown = Picture.Figure("crown/crown", k => k.Crown());
    public static readonly Picture Shadow = new("crown/shadow", 100, 100, k => k.Fill(Shape.Circle(0, 0, 47), Palette.Ink));
    public static readonly Picture Mower = Picture.Figure("crown/mower", DrawMower, spins: true);
    public static readonly Picture Can = Picture.Figure("crown/can", DrawCan);
    public static readonly Picture Mud = new("crown/mud", 240, 240, k =>
    {
        SKColor mud = Palette.Brown.Mix(Palette.Meadow, .15f);
        SKPath puddle = Shape.Blob(-100, 0, -78, -70, -10, -98, 66, -84, 104, -20, 88, 56, 30, 96, -50, 88, -94, 50);
        k.Fill(puddle, mud.Shade(.12f));
        // The same blob at 86 %, moved 5 down, leaves a darker rim that is wider at the top.
        k.Fill(puddle.Scale(.86f).Move(0, 5), mud);
        // Ripples are rings flattened to 70 %: a radius of 22 becomes 22 by 15.4.
        foreach ((float x, float y, float r) in new[] { (-40f, -30f, 16f), (34f, 18f, 22f), (-20f, 44f, 10f) }) k.Stroke(Shape.Oval(x, y, r, r * .7f), mud.Tint(.2f), 5);
    });
    /// <summary>
    /// The tip is at y = -44 and y grows downwards, so the arrow is drawn pointing up; Compass
    /// turns it from there towards the crown.
    /// </summary>
    public static readonly Picture Arrow = Picture.Figure("crown/arrow", k => k.Body(Shape.Poly(7, 0, -44, 38, 26, 0, 10, -38, 26), Palette.Sun, 5), spins: true);
    public static readonly Picture Step = new("crown/step", 100, 100, k => k.Fill(Shape.Oval(0, 0, 26, 44), Palette.Brown.Shade(.1f)));
    public static readonly Picture Grass = Picture.Figure("crown/grass", k => k.Body(Shape.Limb(14, -30, 26, 0, -10, 28, -34), Palette.Lime, 3), spins: true);
    public static readonly Picture Sweat = Picture.Figure("crown/sweat", k => k.Body(Shape.Twin(0, -40, 14, -10, 20, 14, 0, 34), Palette.Frost, 6), spins: true);

    /// <summary>A board on a stake.</summary>
    public static readonly Picture Sign = Picture.Figure("crown/sign", k =>
    {
        // The stake goes first, since the board has to cover its upper end.
        k.Body(Shape.Box(0, 34, 12, 34, 4), Palette.Brown, 2);
        k.Body(Shape.Poly(7, -46, -24, 46, -28, 44, 25, -44, 23), Palette.Brown.Tint(.1f), 4);
        k.Fill(Shape.Poly(5, -38, -18, 38, -21, 37, 18, -37, 17), Palette.Cream);
    });

    /// <summary>
    /// One tile is 6 * 96 = 576 units wide. Its two dark stripes of 144 are centred at -216 and 72,
    /// so they cover -288 to -144 and 0 to 144, and dark and light go on alternating across the
    /// next tile.
    /// </summary>
    public static readonly Picture Meadow = new("crown/meadow", Lawn * Unit, Lawn * Unit, k =>
    {
        // One unit too large on each side, so that no gap shows between neighbouring tiles.
        k.Fill(Shape.Box(0, 0, Lawn * Unit + 2, Lawn * Unit + 2, 0), Palette.Meadow);
        // Somebody mows in stripes.
        foreach (float x in new[] { -.375f, .125f }) k.Fill(Shape.Box(x * Lawn * Unit, 0, Lawn * Unit / 4, Lawn * Unit + 2, 0), Palette.Meadow.Shade(.07f));
        for (int i = 0; i < 9; i++)
        {
            // Scatters the flowers by remainder instead of chance, the same on each tile. Flower 0
            // lands at (-200, -230), flower 3 at (-107, 241). Centres stay within 270 of the
            // middle and petals reach 18 further, which just fits the tile's half width of 288.
            float x = (i * 211 + 70) % 540 - 270, y = (i * 157 + 40) % 540 - 270;
            // Five petals at 72 degrees make a full ring, and i * 20 turns each flower a little
            // differently.
            for (int petal = 0; petal < 5; petal++) k.Fill(Shape.Circle(0, -11, 7).Turn(petal * 72 + i * 20).Move(x, y), Palette.Meadow.Tint(.32f));
            k.Fill(Shape.Circle(x, y, 6), Palette.Meadow.Mix(Palette.Sun, .4f));
        }
    });

    /// <summary>Where the crown waits.</summary>
    public static readonly Picture Terrace = new("crown/terrace", 100, 100, k =>
    {
        SKColor stone = Palette.Sand.Mix(Palette.Meadow, .25f);
        // Lies 1.5 lower than the stones and shows through their joints and along the lower edge.
        k.Fill(Shape.Circle(0, 1.5f, 49), Palette.Meadow.Shade(.25f));
        // Twelve wedges at 30 degrees close the circle. The tints repeat as 0, .12, .24, and
        // because 12 divides by 3 no two neighbours match, not even the last and the first.
        for (int i = 0; i < 12; i++) k.Fill(Shape.Poly(2, -9, -47, 9, -47, 6, -29, -6, -29).Turn(i * 30), stone.Tint(i % 3 * .12f));
        k.Fill(Shape.Circle(0, 0, 27), stone.Tint(.2f));
        k.Stroke(Shape.Circle(0, 0, 20), stone.Shade(.12f), 2);
    });

    /// <summary>A garden gnome who minds everything.</summary>
    public static Picture Gnome(bool isGreen, Mood mood) => Picture.Figure($"crown/gnome-{isGreen}-{mood}", k =>
    {
        // True gives the grape hat, false the orange one; the coat takes the same colour, a
        // quarter darker.
        SKColor hat = isGreen ? Palette.Grape : Palette.Orange;
        // Painted from back to front: coat, beard, face, eyes, nose, and last the hat, which
        // covers the top of the face.
        k.Body(Shape.Twin(0, 0, 26, 4, 30, 34, 22, 46, 0, 47), hat.Shade(.25f));
        k.Body(Shape.Twin(0, -12, 27, -10, 30, 6, 20, 30, 0, 42), Palette.White, 5);
        k.Body(Shape.Twin(0, -18, 22, -16, 25, -2, 18, 8, 0, 9), Palette.Tan.Tint(.25f), 2);
        k.Eyes(0, -6, 22, mood, 0, 0, Palette.Tan.Tint(.25f));
        k.Body(Shape.Oval(0, 5, 8, 6), Palette.Pink, 2);
        k.Body(Shape.Blob(-30, -13, -16, -28, -4, -46, 8, -49, 15, -30, 30, -13, 0, -18), hat);
    });

    public static readonly Picture Fence = new("crown/fence", 2.2f * Unit, .9f * Unit, k => k.Figure(0, 0, 100, () =>
    {
        // The rails are 8 longer than the piece, so they run into those of the next one; the
        // overhang leaves room for that.
        foreach (float y in new[] { -8f, 20 }) k.Body(Shape.Box(0, y, 2.2f * Unit + 8, 11, 2), Palette.Cream.Shade(.1f), 2);
        for (int i = 0; i < 4; i++)
        {
            // Puts the four pales at -79.2, -26.4, 26.4 and 79.2. Their step of .55 world units is
            // a quarter of the piece, so the spacing carries on into the next piece.
            float x = (i - 1.5f) * .55f * Unit;
            k.Body(Shape.Poly(3, x - 13, 38, x - 13, -24, x, -40, x + 13, -24, x + 13, 38), Palette.Cream, 3);
        }
    }, line: 4, reach: 130), overhang: 20);

    public static Picture Tree(bool isFlowering) => Picture.Figure($"crown/tree-{isFlowering}", k =>
    {
        SKPath crown = Shape.Circle(0, 0, 33);
        // Joins eight lobes to the middle as one path, so that the outline runs round the whole
        // crown and not round each lobe.
        for (int i = 0; i < 8; i++) crown = crown.Plus(Shape.Circle(0, -31, 16).Turn(i * 45 + 12));
        k.Body(crown, leaf, 6);
        foreach ((float x, float y) in new[] { (-14f, -16f), (14f, -8f), (-6f, 12f), (20f, 16f), (-24f, 6f) })
        {
            // The same five spots carry either blossoms or leaf marks.
            if (isFlowering) k.Body(Shape.Circle(x, y, 6), Palette.Pink, 2);
            else k.Stroke(Shape.Svg("M-7 0 Q0 -8 7 0").Move(x, y), leaf.Tint(.22f), 3.4f);
        }
    });

    /// <summary>A clipped hedge, in world units.</summary>
    public static Picture Hedge(float width, float height) =>
        new(FormattableString.Invariant($"crown/hedge-{width}-{height}"), width * Unit, height * Unit, k => k.Figure(0, 0, 100, () =>
    {
        // World size to art units: a hedge of 1.3 by 5.2 becomes 124.8 by 499.2.
        float w = width * Unit, h = height * Unit;
        k.Body(Shape.Box(0, 0, w, h, 34), leaf.Shade(.12f), 12);
        k.Fill(Shape.Box(0, -6, w - 28, h - 32, 24), leaf.Tint(.06f));
        // Fills the hedge with leaf marks, starting at a margin and stopping 20 before the far
        // edge. At 1.3 by 5.2 that makes one column of eight, at 5.4 by 1.3 eight columns of two.
        for (float x = -w / 2 + 44; x < w / 2 - 20; x += 62)
            for (float y = -h / 2 + 40; y < h / 2 - 20; y += 58) k.Stroke(Shape.Svg("M-11 0 Q0 -12 11 0").Move(x, y), leaf.Tint(.25f), 5);
    }, line: 5, reach: MathF.Max(width, height) * Unit * .6f), overhang: 30);

    /// <summary>Drives upwards, and means it.</summary>
    public static void DrawMower(this ArtKit k)
    {
        // Handle and wheels are drawn once per side, mirrored by the sign of s.
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(5, s * 16, 22, s * 20, 47), Palette.Steel, 1);
            foreach (float y in new[] { -22f, 20 }) k.Body(Shape.Box(s * 35, y, 13, 22, 5), Palette.Coal, 2);
        }
        k.Body(Shape.Box(0, 46, 50, 8, 4), Palette.Coal, 2);
        // Five teeth with tips at x = -24, -12, 0, 12 and 24. Their roots at y = -34 disappear
        // under the body, whose top edge is at -35.
        for (int i = -2; i <= 2; i++) k.Body(Shape.Poly(2, i * 12 - 6, -34, i * 12 + 6, -34, i * 12, -48), Palette.White, 2);
        // Comes after handle, wheels and teeth, because it has to hide their inner ends.
        k.Body(Shape.Box(0, -2, 64, 66, 16), orange, 6);
        k.Body(Shape.Circle(0, 16, 14), Palette.Coal, 3);
        k.Eyes(0, -13, 26, Mood.Angry, 0, -.5f, orange);
    }

    public static void DrawCan(this ArtKit k)
    {
        k.Body(Shape.Box(0, 2, 46, 82, 9), Palette.Grape, 5);
        // Sits across the can's top edge at y = -39, so it has to be drawn after the can.
        k.Body(Shape.Box(0, -39, 38, 9, 4), Palette.Steel, 2);
        k.Body(Shape.Poly(2, 6, -26, -14, 6, -1, 6, -7, 30, 15, -5, 2, -5), Palette.Sun, 2);
    }
}
