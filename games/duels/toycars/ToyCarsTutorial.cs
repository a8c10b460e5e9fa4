/*
 * Explains the race in drawings made with the game's own car and flag, so a change to ToyCarsArt
 * shows here too. Header is the card, and Steps holds the pages in the order of the list.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class ToyCarsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The road comes first, since the cars are painted over it.
            Bend(k);
            k.Figure(-44, -2, 62, () => k.ToyCar(Giocatore.ROSSO, Mood.Joy), 48);
            k.Steer(22, 8);
        },
        k =>
        {
            Bend(k);
            k.Figure(-34, -14, 56, () => k.ToyCar(Giocatore.ROSSO), 30);
            k.Figure(36, -2, 56, () => k.ToyCar(Giocatore.BLU, Mood.Shocked), 110);
        },
        k =>
        {
            k.Figure(-34, 2, 76, () => k.ToyCar(Giocatore.ROSSO, Mood.Joy), 12);
            k.Figure(36, -4, 74, k.Flag);
        },
    ];

    public static void Header(ArtKit k)
    {
        Bend(k);
        k.Figure(-44, 0, 104, () => k.ToyCar(Giocatore.ROSSO), 36);
        k.Figure(44, 12, 92, () => k.ToyCar(Giocatore.BLU), 62);
        k.Figure(8, -28, 44, k.Flag, 8);
    }

    private static void Bend(ArtKit k)
    {
        // Three strokes on one path, from wide to narrow, leave an ink rim of 2 and an orange one
        // of 6 on either side.
        var road = Shape.Svg("M-120 60 Q-50 -40 120 -6");
        k.Stroke(road, Palette.Ink, 76);
        k.Stroke(road, Palette.Orange, 72);
        k.Stroke(road, Palette.Orange.Tint(.68f), 60);
    }
}
