/*
 * Draws the game's card and the three steps that explain it: press while the barrel swings, fill
 * the bar, hit the enemy. Both use the strokes from ArtilleryArt, so a change there shows here as
 * well. Snail puts a gun and its snail together for each scene.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class ArtilleryTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Snail(k, -34, 12, 82, Player.RED, 30);
            k.Arrow(8, -34, 30, -20, Palette.Cream);
            k.Tap(46, 24, 40);
        },
        k =>
        {
            Snail(k, -42, 14, 72, Player.RED, 48, Mood.Angry);
            k.Figure(26, 6, 56, () => ArtilleryArt.Gauge(k, .7f));
            k.Trail(44, -34, 14, -28, 12, Palette.Red);
            k.Figure(46, -35, 24, () => ArtilleryArt.DrawShell(k, BulletTypes.normal));
        },
        k =>
        {
            k.Burst(36, 18, 34, Palette.Red);
            k.Figure(44, -4, 62, () => ArtilleryArt.DrawPants(k, Player.BLUE), flip: true);
            Snail(k, -50, 8, 74, Player.RED, 48, Mood.Joy);
        },
    ];

    public static void Header(ArtKit k)
    {
        Snail(k, 50, 14, 84, Player.BLUE, 40, Mood.Shocked);
        Snail(k, -44, 6, 100, Player.RED, 36, Mood.Angry);
        k.Trail(22, -40, -4, -36, 18, Palette.Red);
        k.Figure(24, -40, 28, () => ArtilleryArt.DrawShell(k, BulletTypes.normal));
    }

    /// <summary>
    /// Blue is mirrored as a whole, barrel included, so aim means the same for both players: a
    /// larger angle leans further towards the enemy.
    /// </summary>
    private static void Snail(ArtKit k, float x, float y, float size, Player player, float aim, Mood mood = Mood.Happy) => k.Figure(x, y, size, () =>
    {
        // The barrel is drawn before the snail, which then hides its lower end.
        k.At(-8, 2, 100, () => ArtilleryArt.DrawBarrel(k), aim);
        ArtilleryArt.DrawSnail(k, player, mood);
    }, flip: player == Player.BLUE);
}
