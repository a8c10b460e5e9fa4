/*
 * Draws the card of the game and the steps that teach it, as functions that paint on an ArtKit
 * when called. Header and the steps share the same dogs and presents, and Fork gives two of the
 * steps their prongs. Later figures cover earlier ones, so the order of calls matters.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class SpikesTutorial
{
    /// <summary>
    /// Run about, flee when the lamp burns, hide behind a present.
    /// </summary>
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, 2, 66, () => k.BalloonDog(Player.RED, Mood.Happy), 90, spins: true);
            k.Arrow(42, 2, 70, 2, Palette.Sun);
        },
        k =>
        {
            Fork(k, -64, 2);
            k.Glow(-66, 0, 34, Palette.Sun);
            k.Figure(-66, 0, 42, () => k.Lantern(isLit: true));
            k.Figure(34, 2, 60, () => k.BalloonDog(Player.BLUE, Mood.Shocked), -90, spins: true);
        },
        k =>
        {
            Fork(k, -34, 0);
            k.Figure(-6, 0, 46, () => k.Present(Palette.Orange));
            k.Figure(44, 2, 56, () => k.BalloonDog(Player.RED, Mood.Joy), -90, spins: true);
        },
    ];

    public static void Header(ArtKit k)
    {
        // The tines, bar and handle are joined into one shape, so they are drawn as a single body.
        k.Figure(2, -19, 100, () => k.Body(
            Shape.Limb(10, -25, -22, -25, 34).Plus(Shape.Limb(10, 0, -22, 0, 34))
            .Plus(Shape.Limb(10, 25, -22, 25, 34)).Plus(Shape.Box(0, -24, 60, 14, 7)).Plus(Shape.Limb(13, 0, -26, 0, -38)),
            Palette.Steel.Tint(.2f)));
        // After the fork, so that it lies over the middle tine.
        k.Figure(0, 20, 50, () => k.Present(Palette.Orange));
        k.Figure(-52, 6, 96, () => k.BalloonDog(Player.RED, Mood.Cheeky), 24, spins: true);
        k.Figure(54, 6, 96, () => k.BalloonDog(Player.BLUE, Mood.Shocked), -22, spins: true);
    }

    private static void Fork(ArtKit k, float x, float y)
    {
        // Three prongs 26 apart, turned to point right. Their middles lie 60 left of x, so x is
        // close to the tips.
        foreach (int lane in new[] { -1, 0, 1 }) k.Figure(x - 60, y + lane * 26, 150, k.Prong, 90, spins: true, line: 2);
    }
}
