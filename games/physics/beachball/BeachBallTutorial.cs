/*
 * Holds the tutorial's drawings as actions that run only when a caller passes in an ArtKit. Those
 * with a cannon go through Cannon, which draws ring and barrel together at one place and size.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>The game in three pictures.</summary>
internal static class BeachBallTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Cannon(k, -14, 8, 78, Player.RED, 20);
            k.Arrow(30, 10, 30, -30);
            k.Tap(44, 22, 44);
        },
        k =>
        {
            Cannon(k, -40, 20, 56, Player.RED, 52);
            k.Trail(8, -8, -28, 12, 16, Palette.White, .8f);
            k.Figure(30, -18, 58, k.BeachBall);
        },
        k =>
        {
            // Nine balls from x -60 to 60; even i, -4 included, gives blue, so both ends are blue.
            for (int i = -4; i < 5; i++) k.Figure(i * 15, -30, 14, () => k.Ball(0, 0, 44, i % 2 == 0 ? Palette.Blue : Palette.White));
            k.Trail(0, -22, 0, 40, 44, Palette.White, .7f);
            k.Figure(0, -24, 56, k.BeachBall);
        },
    ];

    private static void Cannon(ArtKit k, float x, float y, float size, Player player, float turn) => k.Figure(x, y, size, () =>
    {
        BeachBallArt.DrawRing(k, player);
        // Only the barrel takes the turn, so the ring stays level.
        k.At(0, 0, 100, () => BeachBallArt.DrawBarrel(k, player), turn);
    });
}
