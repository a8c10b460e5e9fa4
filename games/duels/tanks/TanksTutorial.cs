/*
 * Draws the card and the steps with the shapes of TanksArt, so a change to hull, turret or shell
 * shows here as well. Each step is an action that draws on the ArtKit it is given.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class TanksTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The aim of -60 takes back the figure's turn of 60, so the turret points straight up
            // while the hull drives aside.
            k.Figure(-40, -4, 62, () => k.ToyTank(Giocatore.ROSSO, -60), 60);
            k.Steer(22, 8);
        },
        k =>
        {
            k.Figure(-46, 10, 66, () => k.ToyTank(Giocatore.ROSSO, 0), 74);
            foreach (int x in new[] { 4, 30 }) k.Figure(x, -5 - x * .25f, 20, () => k.Shell(Giocatore.ROSSO), 74);
            k.Figure(64, -16, 56, () => k.ToyTank(Giocatore.BLU, 0, Mood.Shocked), -60);
        },
        k =>
        {
            k.Figure(-44, 8, 64, () => k.ToyTank(Giocatore.ROSSO, 0, Mood.Joy), 90);
            k.Figure(24, 2, 74, () => k.Body(Shape.Box(0, 0, 46, 96, 14), Palette.Tan, 8));
            k.Figure(62, -22, 22, () => k.Shell(Giocatore.BLU), -100);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-48, 4, 108, () => k.ToyTank(Giocatore.ROSSO, 20), 50);
        k.Figure(52, 2, 100, () => k.ToyTank(Giocatore.BLU, -10), -64);
        k.Figure(2, -28, 26, () => k.Shell(Giocatore.ROSSO), 78);
    }
}
