/*
 * Draws the game's card and its tutorial steps from the same figures, with coordinates around the
 * middle of the picture. Steps holds functions that draw only when they are given a kit. Within a
 * picture the fishing line comes first, so that the hook drawn after it covers its end.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class FishingTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Line(k, -30, 46, -30, 2);
            k.Figure(-30, -10, 36, () => k.Hook(Giocatore.ROSSO));
            k.Arrow(18, 36, 18, -30);
            k.Tap(32, 24, 40);
        },
        k =>
        {
            Line(k, 0, 50, 0, 20);
            k.Figure(0, 8, 36, () => k.Hook(Giocatore.ROSSO));
            k.Figure(-2, -28, 42, () => k.FishAbove(0, Mood.Shocked), 180);
            k.Arrow(40, -26, 40, 34);
        },
        k =>
        {
            Line(k, -34, 48, -24, 12);
            k.Figure(-24, 0, 34, () => k.Hook(Giocatore.BLU));
            k.Figure(20, -6, 70, k.Jellyfish, 10);
            k.Burst(-8, -8, 11, Palette.Sun);
        },
    ];

    /// <summary>
    /// Red stands on the left and looks right, blue the other way round, so both watch the hook
    /// that hangs between them.
    /// </summary>
    public static void Header(ArtKit k)
    {
        Line(k, -24, 16, 6, -18);
        k.Figure(-46, 6, 112, () => Cat(k, Giocatore.ROSSO, .8f, -.3f));
        k.Figure(54, 18, 84, () => Cat(k, Giocatore.BLU, -.8f, -.3f));
        k.Figure(8, -24, 34, () => k.Hook(Giocatore.ROSSO), 30);
    }

    /// <summary>
    /// The hat comes last because it has to lie over the head.
    /// </summary>
    private static void Cat(ArtKit k, Giocatore side, float lookX, float lookY)
    {
        k.Angler(side);
        k.Eyes(0, -9, 26, Mood.Happy, lookX, lookY);
        k.At(0, -34, 72, () => k.StrawHat(side));
    }

    private static void Line(ArtKit k, float x, float y, float toX, float toY) => k.Stroke(Shape.Limb(1, x, y, toX, toY), Palette.White, 2);
}
