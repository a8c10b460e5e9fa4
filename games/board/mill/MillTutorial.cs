/*
 * Draws four still pictures for a board of eight points in a ring around an empty middle. Steps
 * holds one callback for each, which paints on the kit it is given and keeps nothing for the next.
 * Points are given as column and row from -1 to 1, rows counted downwards, and the helpers scale
 * them by Step. Paths comes first, then Lit, then Flock, since later shapes cover earlier ones.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Mill;

/// <summary>The game in four pictures.</summary>
internal static class MillTutorial
{
    private const float Step = 34;
    private static readonly (int, int)[] everywhere = [(-1, -1), (0, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (0, 1), (1, 1)];

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Paths(k);
            Flock(k, true, (-1, -1), (1, 0));
            Flock(k, false, (1, -1));
            k.Tap(0, Step);
        },
        k =>
        {
            Paths(k);
            Flock(k, true, (-1, -1), (0, -1), (1, -1));
            Flock(k, false, (-1, 1));
            Flock(k, false, Mood.Sad, (1, 1));
            k.Tap(Step, Step);
        },
        k =>
        {
            Paths(k);
            Lit(k, (-1, -1), (-1, 1));
            Flock(k, true, (-1, 0));
            Flock(k, false, (1, 0), (0, -1));
        },
        k =>
        {
            Paths(k);
            // These five and the three under the red sheep make up all eight points.
            Lit(k, (-1, -1), (1, -1), (-1, 0), (0, 1), (1, 1));
            Flock(k, true, (-1, 1), (0, -1), (1, 0));
        },
    ];

    private static void Paths(ArtKit k)
    {
        // Sides of 68 around the middle run through the points, which lie at 34 to either side.
        k.Stroke(Shape.Box(0, 0, 2 * Step, 2 * Step, 3), Palette.Sand, 12);
        foreach ((int x, int y) in everywhere) k.Fill(Shape.Circle(x * Step, y * Step, 11), Palette.Sand);
    }

    private static void Lit(ArtKit k, params ReadOnlySpan<(int, int)> places)
    {
        // A radius of 10 on a point of 11 leaves a thin rim of sand.
        foreach ((int x, int y) in places) k.Fill(Shape.Circle(x * Step, y * Step, 10), Palette.Sun);
    }

    private static void Flock(ArtKit k, bool isRed, params ReadOnlySpan<(int, int)> places) => Flock(k, isRed, Mood.Happy, places);
    private static void Flock(ArtKit k, bool isRed, Mood mood, params ReadOnlySpan<(int, int)> places)
    {
        foreach ((int x, int y) in places) k.Figure(x * Step, y * Step - 2, 30, () => k.Sheep(isRed ? Palette.Red : Palette.Blue, mood));
    }
}
