/*
 * Holds the drawings for the molehill, the mole, its bandana, the hammer and the pot. Back and
 * Front are two pictures, so that a mole can stand between them and seem to come out of the earth.
 * Mole and bandana share one set of coordinates, which lets BucaTalpa lay one over the other and
 * change the bandana alone. What is drawn later covers what came before, so the order of calls
 * matters throughout.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>Moles stand in a box of 100 units. Red's wear their bandana on the head, blue's round the neck.</summary>
internal static class WhackAMoleArt
{
    private static readonly SKColor fur = Palette.Hex(0x75598A), earth = Palette.Hex(0xA9714B);

    /// <summary>
    /// The grass reaches 62 to each side, while a width of 100 ends at 50; the overhang leaves room
    /// for it.
    /// </summary>
    public static readonly Picture Back = new("whackamole/back", 100, 60, k =>
    {
        k.Fill(Shape.Oval(0, 8, 62, 27), Palette.Felt.Shade(.3f));
        k.Fill(Shape.Blob(-56, 10, -42, -14, -16, -22, 14, -21, 42, -14, 57, 10, 40, 25, 0, 30, -40, 25), earth);
        k.Fill(Shape.Oval(0, 0, 41, 15), Palette.Ink);
    }, overhang: 24);

    /// <summary>The rim before the mole.</summary>
    public static readonly Picture Front = new("whackamole/front", 100, 60, k =>
    {
        // The inner edge runs through (-41, 0), (0, 15) and (41, 0), just like the lower half of
        // the dark hole in Back. Change both together, or a gap shows.
        SKPath rim = Shape.Svg("M-57 8 Q-50 -4 -41 0 Q-38 14 0 15 Q38 14 41 0 Q50 -4 57 8 Q50 30 0 31 Q-50 30 -57 8Z");
        k.Fill(rim, earth.Tint(.1f));
        k.Inside(rim, () => k.Fill(Shape.Oval(0, 34, 62, 13), earth.Shade(.12f)));
        foreach ((float x, float y) in new[] { (-34f, 17f), (6f, 23f), (37f, 14f) }) k.Fill(Shape.Oval(x, y, 5, 3.4f), earth.Shade(.24f));
    }, overhang: 14);

    public static readonly Picture Clod = Picture.Figure("whackamole/clod", k => k.Body(Shape.Blob(-34, -8, -4, -32, 34, -12, 26, 26, -16, 32), earth, 6), spins: true);

    /// <summary>Lies on its handle's end and strikes to the left.</summary>
    public static Picture Hammer(Player player) => Picture.Figure($"whackamole/hammer-{player}", k =>
    {
        k.Body(Shape.Box(4, 10, 13, 76, 6), Palette.Tan);
        k.Body(Shape.Box(2, -30, 66, 36, 8), player.ToColor());
        // Caps at both ends of the head, which is 66 wide around 2: they sit at -31 and 35.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(2 + s * 33, -30, 11, 42, 5), Palette.Sun);
    }, spins: true);

    public static readonly Picture Pot = Picture.Figure("whackamole/pot", k =>
    {
        k.Body(Shape.Poly(6, -37, -32, 37, -32, 29, 36, -29, 36), Palette.Orange.Shade(.08f));
        k.Body(Shape.Box(0, -37, 88, 18, 7), Palette.Orange);
        k.Fill(Shape.Oval(0, 1, 27, 24), Palette.Cream);
    });

    public static Picture Mole(Mood mood) => Picture.Figure($"whackamole/mole-{mood}", k => DrawMole(k, mood));
    public static Picture Bandana(Player player) => Picture.Figure($"whackamole/bandana-{player}", k => DrawBandana(k, player));

    /// <summary>Thanks for the point.</summary>
    public static Picture Salute(Player player) => Picture.Figure($"whackamole/salute-{player}", k =>
    {
        // BucaTalpa makes its separate bandana clear when the mole is hit, so this picture has to
        // bring its own.
        DrawMole(k, Mood.Joy);
        DrawBandana(k, player);
        k.Body(Shape.Limb(14, 30, 26, 50, 6, 24, -27), fur.Tint(.12f));
    });

    public static void DrawMole(ArtKit k, Mood mood)
    {
        // Ears come before the body, which covers their inner part.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Circle(s * 27, -30, 9), fur);
        k.Body(Shape.Twin(0, -46, 22, -42, 34, -16, 37, 20, 38, 60, 0, 60), fur);
        k.Fill(Shape.Twin(0, 14, 20, 18, 25, 40, 24, 60, 0, 60), fur.Tint(.3f));
        k.Eyes(0, -20, 32, mood, 0, .2f, fur);
        k.Body(Shape.Twin(0, -11, 15, -8, 19, 3, 10, 12, 0, 13), Palette.Cream, 2);
        k.Body(Shape.Oval(0, -8, 9, 7), Palette.Pink, 2, gloss: .6f);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * 3.4f, 14, 6, 8, 1.5f), Palette.White);
        // Each paw turns about its own centre, by 20 degrees in opposite directions, so the two
        // mirror each other.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 31, 34, 12, 9).Turn(s * 20, s * 31, 34), Palette.Pink, 2);
    }

    public static void DrawBandana(ArtKit k, Player player)
    {
        SKColor c = player.ToColor();
        // The knot is drawn before the band in both cases, so that the band hides where it is
        // tied.
        if (player == Player.RED)
        {
            k.Body(Shape.Poly(4, 30, -38, 54, -52, 50, -34).Plus(Shape.Poly(4, 30, -36, 56, -30, 44, -18)), c.Shade(.08f), 2);
            k.Body(Shape.Svg("M-33 -25 Q-29 -51 0 -51 Q29 -51 33 -25 Q0 -40 -33 -25Z"), c, 4);
            foreach ((float x, float y) in new[] { (-15f, -39f), (0f, -45f), (15f, -39f) }) k.Fill(Shape.Circle(x, y, 3.2f), Palette.White);
            return;
        }
        k.Body(Shape.Poly(4, 12, 24, 30, 24, 33, 54, 20, 49, 11, 55), c.Shade(.1f), 2);
        k.Body(Shape.Svg("M-38 11 Q0 25 38 11 Q44 18 40 28 Q0 42 -40 28 Q-44 18 -38 11Z"), c, 4);
        // Five stripes that follow the bend of the cloth: the middle one sits at 26.5, those at 14
        // to either side at about 25.3, the outer ones at about 21.8, tilted by up to 11.2
        // degrees.
        for (int x = -28; x <= 28; x += 14) k.Fill(Shape.Box(x, 26.5f - x * x * .006f, 5, 15, 2).Turn(-x * .4f, x, 26), Palette.White.Alpha(.85f));
    }
}
