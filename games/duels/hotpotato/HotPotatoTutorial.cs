/*
 * Draws the game's card and its three explaining steps from the same art as the game. Steps holds
 * drawing actions that run only when given an ArtKit, and both they and Header place their mitts
 * through the private Mitt helper. What is drawn later lies on top, so mitts come before the
 * potato.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class HotPotatoTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Mitt(k, -40, 8, 66, Giocatore.ROSSO, 62, Mood.Shocked, true);
            k.Trail(22, -22, -10, 0, 16, Palette.Sun);
            k.Figure(26, -24, 34, () => k.Potato());
            k.Tap(50, 26, 36);
        },
        k =>
        {
            Mitt(k, -42, 18, 56, Giocatore.ROSSO, 40, Mood.Joy, false);
            Mitt(k, 0, -18, 62, Giocatore.BLU, 180, Mood.Angry, true);
            Mitt(k, 46, 18, 56, Giocatore.ROSSO, -40, Mood.Happy, false);
        },
        k => k.Figure(0, 6, 84, k.DrawMash),
    ];

    public static void Header(ArtKit k)
    {
        Mitt(k, -52, 4, 96, Giocatore.ROSSO, 58, Mood.Joy, true);
        Mitt(k, 54, 4, 96, Giocatore.BLU, -58, Mood.Shocked, true);
        k.Glow(0, -18, 40, Palette.White, .5f);
        k.Figure(0, -16, 54, () => k.Potato());
    }

    private static void Mitt(ArtKit k, float x, float y, float size, Giocatore side, float turn, Mood mood, bool isReady)
    {
        // Only the mitt is turned. The face is drawn afterwards at the same place without the
        // angle, so it stays upright.
        k.Figure(x, y, size, () => k.OvenMitt(side.ToColor(), isReady), turn);
        k.At(x, y, size, () => k.Face(0, -5, 36, mood, lid: side.ToColor()));
    }
}
