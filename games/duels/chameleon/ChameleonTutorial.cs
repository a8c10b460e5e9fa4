/*
 * Draws the game's card and its tutorial with the ArtKit that the caller passes in. Steps keeps a
 * list of drawing functions, shown in list order as shooting, steering and swapping roles, and
 * nothing is drawn until one is called. Header and the first step share Tongue.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class ChameleonTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The tongue ends at (26, -26), close to the tap at (28, -24), so that it seems to
            // answer the finger.
            Tongue(k, -30, 0, 26, -26);
            k.Figure(-34, 14, 84, () => k.Chameleon(Giocatore.ROSSO, Mouth.Open, .8f, -.6f), 40);
            k.Tap(28, -24, 40);
        },
        k =>
        {
            k.Figure(-36, -4, 62, () => k.Dragonfly(Palette.Sun, Palette.Blue), 60);
            k.Steer(24, 8);
        },
        k =>
        {
            k.Figure(-38, 6, 84, () => k.Chameleon(Giocatore.ROSSO, Mouth.Closed, 1, -.4f));
            k.Figure(38, 6, 84, () => k.Chameleon(Giocatore.BLU, Mouth.Full, -1, -.4f));
            k.Arrow(-10, -34, 10, -34);
            k.Arrow(10, 40, -10, 40);
        },
    ];

    public static void Header(ArtKit k)
    {
        Tongue(k, -26, -4, 34, -24);
        k.Figure(-40, 12, 122, () => k.Chameleon(Giocatore.ROSSO, Mouth.Open, .9f, -.5f), 62);
        k.Figure(52, -24, 76, () => k.Dragonfly(Palette.Sun, Palette.Blue, 1, Mood.Shocked), 70);
    }

    /// <summary>
    /// Limb and circle share (toX, toY), so the round tip follows wherever the tongue ends.
    /// </summary>
    private static void Tongue(ArtKit k, float x, float y, float toX, float toY) =>
        k.Figure(0, 0, 100, () =>
        {
            k.Body(Shape.Limb(8, x, y, toX, toY), ChameleonArt.Tongue, 2);
            k.Body(Shape.Circle(toX, toY, 8), ChameleonArt.Tongue, 2);
        });
}
