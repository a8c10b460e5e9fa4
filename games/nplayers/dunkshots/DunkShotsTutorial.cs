/*
 * Composes the tutorial pictures and the header from two helpers: Dunk layers a hoop around a
 * ball, and Ball draws one with its wings. A larger y lies further down, so a negative height puts
 * the ball over the hoop.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class DunkShotsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Ball(k, -18, 0, 62, Player.RED);
            k.Arrow(24, 10, 44, -26, Palette.Cream);
            k.Tap(38, 26, 38);
        },
        k => Dunk(k, 0, 8, 46, Player.RED, -32),
        k =>
        {
            Dunk(k, 34, 8, 40, Player.RED, 60);
            Ball(k, -44, -14, 42, Player.RED);
            k.Arrow(-18, -22, 4, -16, Palette.Cream);
        },
    ];

    public static void Header(ArtKit k)
    {
        Dunk(k, -34, 16, 56, Player.RED, -50);
        Ball(k, 34, -2, 74, Player.BLUE);
    }

    /// <param name="height">Where the ball is, in units of the hoop; below the hoop it is hidden.</param>
    private static void Dunk(ArtKit k, float x, float y, float size, Player player, float height) => k.At(x, y, size, () =>
    {
        // The order makes the depth: the ball covers the back of the hoop, and the front covers
        // the ball.
        DunkShotsArt.Back(player).Draw(k);
        // The last step passes 60, so its hoop stays empty, as if the ball had dropped through.
        if (height < 50) Ball(k, 0, height, 108, player);
        DunkShotsArt.Front(player).Draw(k);
    });

    private static void Ball(ArtKit k, float x, float y, float size, Player player)
    {
        // The wings come first so that the ball covers them. For size 62 at x -18 they sit at -49
        // and 13.
        foreach (int side in new[] { -1, 1 })
            k.Figure(x + side * size * .5f, y - size * .42f, size * .7f, () => DunkShotsArt.DrawWing(k, Palette.White), side * -32, flip: side < 0);
        k.Figure(x, y, size, () => DunkShotsArt.DrawBall(k, player));
    }
}
