/*
 * Draws the duel's title card and its three explaining pictures; Steps is a list of functions made
 * once, and each draws only when it is called with an ArtKit.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class SabersTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Fruit(k, 8, -4, 56, FruitType.Orange, Mood.Happy);
            k.Figure(-34, 18, 110, () => k.Saber(Giocatore.ROSSO), 66, spins: true);
            k.Tap(52, 26, 40);
        },
        k =>
        {
            // Both halves are the same drawing; turned to 24 and 196 degrees, 172 apart, they read
            // as one fruit cut in two.
            k.Figure(20, -20, 62, () => k.FruitHalf(FruitType.Watermelon), 24, spins: true);
            k.Figure(8, 24, 62, () => k.FruitHalf(FruitType.Watermelon), 196, spins: true);
            k.Figure(-34, 2, 110, () => k.Saber(Giocatore.ROSSO), 42, spins: true);
        },
        k =>
        {
            k.Figure(-34, 2, 58, () => k.DrawAnvil());
            k.Figure(34, 0, 58, () => k.Bomb(Mood.Cheeky));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-44, 4, 130, () => k.Saber(Giocatore.ROSSO), 34, spins: true);
        k.Figure(44, 4, 130, () => k.Saber(Giocatore.BLU), -34, spins: true, flip: false);
        Fruit(k, 0, 2, 84, FruitType.Watermelon, Mood.Shocked);
    }

    private static void Fruit(ArtKit k, float x, float y, float size, FruitType fruit, Mood mood) => k.Figure(x, y, size, () =>
    {
        // The fruit goes first, as it would otherwise cover the face.
        k.Fruit(fruit);
        k.Face(0, 0, 34, mood, lid: SabersArt.Skin(fruit));
    });
}
