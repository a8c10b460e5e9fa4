/*
 * Draws the game's card and three tutorial steps from the same figures that the game uses:
 * steering, painting over the other's colour, and the power-ups. Each step is a function that gets
 * an ArtKit, and limbs in the team colours stand for trails of paint.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class PaintTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Fill(Shape.Limb(38, -100, 30, -40, -6), Palette.Red);
            k.Figure(-38, -6, 62, () => k.ToyRoller(Giocatore.ROSSO, 60));
            k.Steer(24, 10);
        },
        k =>
        {
            k.Fill(Shape.Limb(38, -80, 0, 80, 0), Palette.Red);
            // Drawn after the red trail, so blue covers red where they cross.
            k.Fill(Shape.Limb(38, 8, 60, 8, 6), Palette.Blue);
            k.Figure(8, 0, 64, () => k.ToyRoller(Giocatore.BLU, 0));
        },
        k =>
        {
            for (int i = 0; i < 3; i++)
            {
                // A for loop has one i for all its rounds, so the lambda gets its own copy and
                // shows the right kind even if it runs later.
                int which = i;
                k.Figure(-44 + i * 44, i % 2 * 6 - 4, 38, () => k.DrawPowerUp((TipoPowerUp)which));
            }
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Fill(Shape.Limb(54, -120, 26, -44, 14), Palette.Red);
        k.Fill(Shape.Limb(54, 120, 10, 48, -2), Palette.Blue);
        k.Figure(-40, 6, 92, () => k.ToyRoller(Giocatore.ROSSO, 74, Mood.Angry));
        k.Figure(46, -6, 84, () => k.ToyRoller(Giocatore.BLU, -76));
        k.Figure(4, -30, 32, () => k.Bomb(Mood.Cheeky));
    }
}
