/*
 * Draws the card and the three tutorial steps with the same ArtKit methods that SushiArt uses for
 * the scene, so a change to a piece or a cat shows up here too. Within a step, later calls paint
 * over earlier ones.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class SushiTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Plate(k);
            k.Figure(-10, -2, 46, () => k.SushiPiece(0), spins: true);
            Sticks(k, -10, -8, 12);
            k.Tap(-56, 24, 38);
        },
        k =>
        {
            Plate(k);
            k.Figure(-20, 2, 64, k.RiceBall, spins: true);
            k.Title("+3", 36, 0, 34, Palette.Sun);
        },
        k =>
        {
            k.Figure(-8, 4, 84, () => k.Eater(Giocatore.ROSSO, Mood.Dizzy));
            Sticks(k, -6, 6, 3);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-46, -2, 96, () => k.Eater(Giocatore.ROSSO, Mood.Shocked));
        k.Figure(46, -2, 96, () => k.Eater(Giocatore.BLU, Mood.Cheeky));
        k.Figure(0, 22, 52, () => k.SushiPiece(0), spins: true);
    }

    private static void Plate(ArtKit k)
    {
        k.Fill(Shape.Circle(0, 24, 66), Palette.Brown);
        k.Fill(Shape.Circle(0, 24, 60), Palette.Tan);
    }

    private static void Sticks(ArtKit k, float x, float y, float gap)
    {
        // The offset of 40 and 42 is about half a stick's length along its slant, which brings the
        // tips near (x, y). In the first step, with a gap of 12, the sticks are centred at (18,
        // 46) and (42, 22).
        foreach (int side in new[] { -1, 1 }) k.Figure(x + 40 + side * gap, y + 42 - side * gap, 118, () => k.Chopstick(Palette.Red), -44, spins: true, line: 2.4f);
    }
}
