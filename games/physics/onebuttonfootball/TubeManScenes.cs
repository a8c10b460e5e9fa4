/*
 * Draws still pictures of the game: three steps in Steps and a Header, each a few figures placed
 * by hand. All men come from DrawMan, a simple copy of the figure that TubeManTemplate builds,
 * without physics or TubeLook; hair, balls and colours are shared with the real one. A man is
 * drawn looking right and flipped where he plays on the other side.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Tube men as they stand on cards and in the tutorial.</summary>
internal static class TubeManScenes
{
    private const float Thick = 21;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-34, 2, 104, () => DrawMan(k, Giocatore.ROSSO, Mood.Joy, 10, -78));
            k.Figure(38, 12, 62, () => k.Keycap(0, 0, 84, "", Palette.Red));
            k.Tap(44, 16, 44);
        },
        k =>
        {
            k.Trail(10, -24, -22, 20, 20, Palette.Sun, .8f);
            k.Figure(-42, 4, 104, () => DrawMan(k, Giocatore.ROSSO, Mood.Cheeky, -8, -84));
            k.Figure(14, -26, 34, () => k.Football());
            k.Figure(54, 12, 78, () => DrawMan(k, Giocatore.BLU, Mood.Shocked, -14, 0), flip: true);
        },
        k =>
        {
            for (int i = 0; i < 5; i++)
            {
                // The cast needs the enum's values to run from 0 to 4. The balls hang in an arch:
                // x from -58 to 58, y 14, 22, 30, 22, 14, lowest in the middle under the man.
                OneButtonFootballMode mode = (OneButtonFootballMode)i;
                k.Figure((i - 2) * 29, 30 - 8 * MathF.Abs(i - 2), 30, () => TubeManArt.DrawBall(k, mode));
            }
            k.Figure(0, -14, 74, () => DrawMan(k, Giocatore.ROSSO, Mood.Joy, 6, -40));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Burst(4, -10, 30, Palette.Sun, 12);
        k.Figure(-44, 2, 116, () => DrawMan(k, Giocatore.ROSSO, Mood.Joy, 14, -86));
        k.Figure(44, 2, 116, () => DrawMan(k, Giocatore.BLU, Mood.Shocked, -20, -30), flip: true);
        k.Figure(4, -10, 34, () => k.Football(), 12);
    }

    /// <summary>Looks to the right.</summary>
    /// <param name="lean">Units by which its head is aside.</param>
    /// <param name="kick">Degrees by which the leg is swung out.</param>
    private static void DrawMan(ArtKit k, Giocatore side, Mood mood, float lean, float kick)
    {
        SKColor team = side.ToColor();
        float top = -36, x = lean;
        // Hair first, so that the tube drawn later hides its roots.
        k.At(x, top - 12, 27, () => TubeManArt.DrawHair(k, side), lean);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(8, x * .55f, -6, x * .55f + s * 22, -12, x * .55f + s * 31, -30), team.Shade(.1f), 2);
        k.Body(Shape.Circle(-4, 34, 14), Palette.Coal, 3);
        k.Body(Shape.Limb(Thick, -4, 30, -4, 4, x, top), team, 4);
        // The bands follow the bend only a little, as they sit low on the tube: a lean of 10 moves
        // them by 1.2.
        foreach (float y in (float[])[4, 12]) k.Fill(Shape.Box(-3.5f + x * .12f, y, Thick - 2, 4.5f, 1), Palette.Cream);
        k.Face(x + 1, top + 7, 11, mood, .6f, lid: team);
        // The leg hangs from a hip at (-1, 16) and turns about it as a whole, boot included. It
        // comes last and so lies before the body.
        k.At(-1, 16, 100, () =>
        {
            k.Body(Shape.Limb(8, 0, 0, 0, 23), team.Shade(.15f), 2);
            k.At(4, 25, 29, () => k.Boot());
        }, kick);
    }
}
