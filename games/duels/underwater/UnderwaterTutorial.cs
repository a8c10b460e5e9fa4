/*
 * Draws the card and the three tutorial steps with the game's own art, so a change to Diver,
 * Piranha or Coral shows up here as well. The entries of Steps are drawing actions, shown in the
 * order of the list.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class UnderwaterTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // x is used both as the place and as the coral's turn, which keeps the two from
            // looking the same.
            foreach (int x in new[] { -68, -8 }) k.Figure(x, 24, 36, () => k.Coral(Palette.Pink, x));
            k.Figure(-38, -8, 56, () => k.Diver(Giocatore.ROSSO), 180);
            k.Steer(26, -18, 50, 90);
        },
        k =>
        {
            k.Figure(-34, 2, 78, k.Piranha);
            k.Figure(42, 0, 66, () => k.Diver(Giocatore.ROSSO, Mood.Shocked, plaster: true), 70);
        },
        k =>
        {
            k.Figure(-42, 4, 64, () => k.Diver(Giocatore.ROSSO, Mood.Joy), 150);
            k.Figure(38, -8, 64, () => k.Diver(Giocatore.BLU, Mood.Dizzy, plaster: true), 20);
        },
    ];

    public static void Header(ArtKit k)
    {
        // The piranha is drawn first, so that the divers on both sides overlap it.
        k.Figure(0, -8, 104, k.Piranha);
        k.Figure(-60, 8, 96, () => k.Diver(Giocatore.ROSSO, Mood.Shocked), -34);
        k.Figure(62, 8, 96, () => k.Diver(Giocatore.BLU, Mood.Shocked), 34);
    }
}
