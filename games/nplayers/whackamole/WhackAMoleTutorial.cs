/*
 * Draws the game's card and its three tutorial steps from the same art as the game itself. Steps
 * holds functions that draw only when they are called with an ArtKit. Mole dresses a mole and
 * passes it to Hole, which puts any drawing into a molehill.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.WhackAMole;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class WhackAMoleTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Mole(k, -18, 8, 74, Player.RED, Mood.Happy);
            k.Tap(14, 0, 44);
        },
        k =>
        {
            Mole(k, -40, 8, 66, Player.RED, Mood.Dizzy);
            k.At(-14, -26, 44, () => WhackAMoleArt.Hammer(Player.RED).Draw(k), -30);
            Mole(k, 44, 8, 66, Player.BLUE, Mood.Cheeky);
        },
        k =>
        {
            Hole(k, 0, 8, 78, () => WhackAMoleArt.Salute(Player.BLUE).Draw(k));
            k.Figure(58, -18, 34, () => k.Body(Shape.Star(0, 0, 46), Palette.Sun));
        },
    ];

    public static void Header(ArtKit k)
    {
        Mole(k, 52, 12, 86, Player.BLUE, Mood.Cheeky);
        Mole(k, -42, 4, 100, Player.RED, Mood.Shocked);
        k.At(2, -34, 62, () => WhackAMoleArt.Hammer(Player.BLUE).Draw(k), -38);
    }

    private static void Mole(ArtKit k, float x, float y, float size, Player player, Mood mood) => Hole(k, x, y, size, () => k.Figure(0, 0, 100, () =>
    {
        WhackAMoleArt.DrawMole(k, mood);
        WhackAMoleArt.DrawBandana(k, player);
    }));

    /// <summary>
    /// The order makes the depth: back of the hill, then the mole, then the rim over its feet. The
    /// box spans Y -150 to 50, so that nothing of the mole shows below the hill.
    /// </summary>
    private static void Hole(ArtKit k, float x, float y, float size, Action mole) => k.At(x, y, size, () =>
    {
        k.At(0, 40, 100, () => WhackAMoleArt.Back.Draw(k));
        k.Inside(Shape.Box(0, -50, 240, 200, 0), mole);
        k.At(0, 40, 100, () => WhackAMoleArt.Front.Draw(k));
    });
}
