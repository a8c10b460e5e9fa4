/*
 * Draws what the bird game shows: cactus walls and spikes, sky, clouds, nests, chicks, feathers
 * and toucans. Scenery and spikes are fixed Picture fields, while methods build those that depend
 * on a side or a mood. The drawing code for toucans and spikes consists of extensions of ArtKit,
 * so that BirdsTutorial can paint them straight into its own pictures. Shapes are laid from back
 * to front, and y grows downwards.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.HappyBirds;

internal static class BirdsArt
{
    /// <summary>Art units in one world unit, of what is as large as the screen.</summary>
    public const float Unit = 96;
    /// <summary>
    /// Stands above Spike and Wall because static fields are set in the order of the text, and the
    /// drawing code of both reads it.
    /// </summary>
    private static readonly SKColor cactus = Palette.Green.Mix(Palette.Felt, .35f);

    /// <summary>A cactus finger that points to the left.</summary>
    public static readonly Picture Spike = Picture.Figure("birds/spike", DrawSpike, spins: true);

    /// <summary>A standing stem, tall enough for every screen.</summary>
    public static readonly Picture Wall = new("birds/wall", 120, 2600, k =>
    {
        k.Body(Shape.Box(0, 0, 120, 2600, 30), cactus, 8);
        for (int x = -1; x <= 1; x++) k.Fill(Shape.Box(x * 34, 0, 6, 2560, 3), cactus.Shade(.2f));
        // The remainder puts the thorns on the three ribs in turn, at -34, 0 and 34. They run from
        // -1270 to -1270 + 49 * 52 = 1278, just inside the stem's ends at 1300.
        for (int i = 0; i < 50; i++) k.Stroke(Shape.Svg("M-8 -7 L0 0 L8 -7").Move((i % 3 - 1) * 34, -1270 + i * 52), Palette.Cream, 4);
    }, overhang: 20);
    /// <summary>
    /// Joined into one shape before the fill, so the see-through white is no denser where the
    /// circles overlap.
    /// </summary>
    public static readonly Picture Cloud = new("birds/cloud", 320, 190, k =>
        k.Fill(Shape.Circle(-80, 25, 62).Plus(Shape.Circle(0, -10, 84)).Plus(Shape.Circle(85, 22, 66)).Plus(Shape.Box(0, 55, 260, 64, 32)), Palette.White.Alpha(.75f)));

    /// <summary>A canyon at each end and a sun between them, the same whichever way one falls.</summary>
    public static readonly Picture Sky = new("birds/sky", 1080, 2600, k =>
    {
        SKColor far = Palette.Lagoon.Mix(Palette.Felt, .22f), near = Palette.Lagoon.Mix(Palette.Felt, .5f);
        k.Fill(Shape.Circle(0, 0, 250), Palette.Lagoon.Tint(.16f));
        k.Fill(Shape.Circle(0, 0, 190), Palette.Lagoon.Tint(.3f));
        DrawCanyon();
        // The second canyon is the same drawing at the other end, so a change to DrawCanyon shows
        // at both.
        k.Opposite(0, 0, DrawCanyon);

        void DrawCanyon()
        {
            // The outline goes to 560 at the sides, past the picture's edge at 540, so that its
            // rounded corners stay out of sight. The near rocks are drawn after it and cover its
            // lower part.
            k.Fill(Shape.Poly(22, -560, 1300, -560, 470, -400, 470, -370, 640, -250, 650, -220, 760, 60, 760, 90, 560, 290, 560, 330, 690, 560, 700, 560, 1300), far);
            k.Fill(Shape.Poly(22, -560, 1300, -560, 720, -330, 720, -300, 800, 150, 810, 190, 670, 400, 670, 430, 600, 560, 600, 560, 1300), near);
            foreach ((float x, float y) in new[] { (-490f, 770f), (250f, 730f), (480f, 690f) }) k.Fill(Shape.Limb(9, x, y, x + 70, y), near.Tint(.14f));
        }
    });

    /// <summary>Of straw, with room for three.</summary>
    public static readonly Picture Nest = Picture.Figure("birds/nest", k =>
    {
        SKPath bowl = Shape.Twin(0, -6, 30, -8, 47, -12, 40, 16, 20, 26, 0, 27);
        k.Body(bowl, Palette.Tan.Shade(.12f), 4);
        // The remainder of a negative odd number is -1, so the tint is 0 for odd straws on the
        // left, .4 for odd ones on the right and .2 for even ones.
        for (int i = -4; i <= 4; i++) k.Fill(Shape.Limb(3, i * 12 - 8, -8, i * 9 + 6, 26).Within(bowl), Palette.Brown.Tint(i % 2 * .2f + .2f));
    });

    /// <summary>
    /// Side and mood are both in the name, so chicks that look different are named differently.
    /// </summary>
    public static Picture Chick(Giocatore side, Mood mood) => Picture.Figure($"birds/chick-{side}-{mood}", k => k.Chick(side.ToColor().Tint(.25f), mood));
    public static Picture Look(Giocatore side, Mood mood) => Toucan(side, $"{mood}", mood, 0);
    /// <summary>
    /// Flap and Dead fix mood and wing. They are the extra poses that BirdsTemplate gives the
    /// figure and that Bird strikes, while Look follows the mood.
    /// </summary>
    public static Picture Flap(Giocatore side) => Toucan(side, "flap", Mood.Happy, 1);
    public static Picture Dead(Giocatore side) => Toucan(side, "dead", Mood.Dizzy, -1);
    public static Picture Feather(Giocatore side) => Picture.Figure($"birds/feather-{side}", k =>
    {
        k.Body(Shape.Blob(0, -46, 17, -20, 14, 22, 0, 40, -14, 22, -17, -20), side.ToColor(), 4);
        k.Stroke(Shape.Svg("M0 -34 V46"), Palette.Cream, 5);
    }, spins: true);

    /// <summary>Looks to the right. Red wears a crest, blue has the longer beak.</summary>
    /// <param name="wing">1 pressed down, -1 thrown up, 0 at rest.</param>
    public static void Toucan(this ArtKit k, Giocatore side, Mood mood, float wing)
    {
        SKColor team = side.ToColor();
        bool isRed = side == Giocatore.ROSSO;
        // Beak, dark tip and mouth line are all measured back from this x, so they stay together
        // when it changes.
        float tip = isRed ? 43 : 50;
        k.Body(Shape.Poly(6, -26, 2, -50, -4, -48, 12, -24, 20), team.Shade(.18f), 3);
        // Three feathers fan out around one point. The body comes after them and hides their
        // roots.
        if (isRed)
            foreach (float turn in new[] { -34f, -8, 18 }) k.Body(Shape.Limb(9, 2, -22, 2, -42).Turn(turn, 2, -10), team.Shade(.1f), 2);
        k.Body(Shape.Oval(-4, 6, 32, 29), team);
        k.Fill(Shape.Oval(8, 10, 17, 19), Palette.Cream);
        k.Body(Shape.Blob(14, -22, 30, -20, tip, -4, tip - 2, 11, 30, 7, 15, 6), Palette.Orange, 4);
        k.Fill(Shape.Blob(tip - 9, -7, tip - 1, -2, tip - 2, 9, tip - 10, 5), Palette.Ink);
        k.Stroke(Shape.Svg($"M17 -3 Q30 -6 {tip - 8} 3"), Palette.Orange.Shade(.5f), 2.4f);
        k.Eye(5, -11, 10, mood, .7f, lid: team);
        SKPath feathers = Shape.Blob(0, -8, 6, 6, -4, 24, -20, 32, -22, 12, -14, -4);
        // Only the sign of wing counts, so .5 draws the same as 1. Down is the shape as it stands,
        // up is its mirror image, and at rest it is flattened and turned.
        k.Body(wing switch { > 0 => feathers.Move(-6, 6), < 0 => feathers.Scale(1, -1).Move(-6, -4), _ => feathers.Scale(1, .7f).Turn(18).Move(-8, 3) }, team.Tint(.12f), 4);
    }

    public static void DrawSpike(this ArtKit k)
    {
        // Needles stand out over the edge, and one is the tip.
        foreach ((float x, float half) in new[] { (-26f, 13f), (-8f, 21f), (12f, 29f) })
            foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Limb(5, x, s * half * .7f, x - 9, s * (half + 5)), Palette.Cream);
        // The body starts at -41 and is drawn over this needle, so only the part from there to -48
        // stands out.
        k.Fill(Shape.Limb(5, -36, 0, -48, 0), Palette.Cream);
        k.Body(Shape.Blob(-41, 0, -26, -12, 8, -27, 60, -31, 60, 31, 8, 27, -26, 12), cactus, 6);
        foreach (int s in new[] { -1, 0, 1 }) k.Fill(Shape.Limb(3.5f, -16 + MathF.Abs(s) * 12, s * 9, 50, s * 17), cactus.Shade(.22f));
    }

    /// <summary>
    /// Makes a named Picture out of the drawing method of the same name. The name must tell the
    /// poses of one side apart.
    /// </summary>
    private static Picture Toucan(Giocatore side, string name, Mood mood, float wing) => Picture.Figure($"birds/{side}-{name}", k => k.Toucan(side, mood, wing), spins: true);
}
