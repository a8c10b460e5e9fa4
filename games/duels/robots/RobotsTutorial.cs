/*
 * Draws the pictures that introduce the robots game: one small scene for each step, and another
 * for its card. Each entry of Steps is a lambda that draws only when an ArtKit is passed in, so
 * building the list draws nothing.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class RobotsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-42, -6, 60, () => k.ToyRobot(Giocatore.ROSSO, 55));
            k.Steer(20, 8);
        },
        k =>
        {
            k.Figure(-46, 2, 52, () => k.ToyRobot(Giocatore.ROSSO, 90, Mood.Cheeky));
            k.Figure(6, 0, 52, () => k.ToyRobot(Giocatore.BLU, -90, Mood.Shocked));
            k.Figure(54, 0, 46, () => k.SawBlade());
        },
        k =>
        {
            k.Figure(-38, 4, 56, () => k.ToyRobot(Giocatore.BLU, 0, Mood.Shocked));
            // Both bars share centre and tilt, and the white one comes second, leaving 4 units of
            // lime on either side.
            k.Fill(Shape.Box(12, 0, 14, 104, 6).Turn(24, 12, 0), Palette.Lime);
            k.Fill(Shape.Box(12, 0, 6, 104, 3).Turn(24, 12, 0), Palette.White);
            k.Figure(50, 6, 26, () => k.Ball(0, 0, 44, Palette.Coal));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(64, 14, 70, () => k.SawBlade());
        k.Figure(-44, 0, 88, () => k.ToyRobot(Giocatore.ROSSO, 70));
        k.Figure(30, -8, 78, () => k.ToyRobot(Giocatore.BLU, -60, Mood.Shocked));
    }
}
