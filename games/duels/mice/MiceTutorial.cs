/*
 * Draws the game's card and its three explaining steps, each as a callback that paints onto the
 * ArtKit it is given. Header and the last step share Paw, which places the picture by the paw's
 * middle.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Topolini;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class MiceTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-34, 4, 62, () => k.Mouse(Giocatore.ROSSO, Mood.Happy, 1), 90);
            k.Arrow(4, 4, 30, 4);
            k.Figure(52, 4, 40, k.DrawCheese);
            k.Tap(-34, 30, 36);
        },
        k =>
        {
            // The two arrows run opposite ways on either side of the mouse, which together reads
            // as turning on the spot.
            k.Figure(0, 4, 62, () => k.Mouse(Giocatore.BLU, Mood.Happy), -30);
            k.Arrow(-20, -38, 24, -38);
            k.Arrow(20, 44, -24, 44);
        },
        k =>
        {
            k.Figure(22, 18, 64, () => k.Mouse(Giocatore.ROSSO, Mood.Shocked, spread: true), -20);
            // Paw shifts the picture back by the distance between its centre and the paw's middle,
            // scaled with size, so 0 and -16 are where the paw itself lands.
            Paw(k, 0, -16, 50);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(0, 24, 44, k.DrawCheese);
        k.Figure(-50, 8, 84, () => k.Mouse(Giocatore.ROSSO, Mood.Happy, 1), 62);
        k.Figure(52, 14, 80, () => k.Mouse(Giocatore.BLU, Mood.Shocked, -1), -66);
        Paw(k, 0, -33, 40);
    }

    /// <summary>It reaches in from the left.</summary>
    private static void Paw(ArtKit k, float x, float y, float size) =>
        k.At(x - (MiceArt.PawMiddle - .5f) * MiceArt.PawWidth * size / 200, y, size / 2, () => MiceArt.Paw(0, true).Draw(k));
}
