/*
 * Teaches the rules in three pictures: choose the answer to a sum, win a point if it is right, and
 * give it to the rival if it is wrong.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

internal static class ArithmeticTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Text("6 + 5", 0, -28, 30, Palette.White, bold: true);
            Slates(k, 20, Giocatore.ROSSO, SlateLook.Blank);
            k.Tap(6, 30, 28);
        },
        k =>
        {
            Slates(k, 0, Giocatore.ROSSO, SlateLook.Right);
            k.Title("+1", 0, -34, 34, Palette.Sun);
        },
        k =>
        {
            ArithmeticArt.Number(k, -40, 0, 58, 0, Giocatore.ROSSO, "12", SlateLook.Wrong);
            k.Arrow(-4, 0, 16, 0, width: 5);
            k.Figure(48, 6, 56, () => k.Robot(Palette.Blue));
            k.Title("+1", 48, -32, 30, Palette.Sun);
        },
    ];

    private static void Slates(ArtKit k, float y, Giocatore side, SlateLook middle)
    {
        // The slates read 10, 11 and 12, so the middle one solves 6 + 5 and is the one that takes
        // the given look.
        for (int i = 0; i < 3; i++) ArithmeticArt.Number(k, (i - 1) * 46, y, 40, 0, side, $"{10 + i}", i == 1 ? middle : SlateLook.Blank);
    }
}
