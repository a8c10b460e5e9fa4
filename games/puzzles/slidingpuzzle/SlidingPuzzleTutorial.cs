/*
 * Draws its steps on one easy scene: a slide of a single tile, a slide of two at once, and the
 * whole picture in its joyful mood.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>The game in three pictures.</summary>
internal static class SlidingPuzzleTutorial
{
    private static SlidingScene Scene => SlidingScenes.Easy[3];

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            SlidingPuzzleArt.Tiles(k, Scene, 3, [0, 1, 2, 3, 4, 8, 6, 7, 5], 78);
            k.Arrow(26, 22, 26, 2, width: 4);
            k.Tap(28, 32, 26);
        },
        k =>
        {
            // Tile 8 stands for the gap, here on cell 6, so a tap on cell 8 pushes tiles 6 and 7
            // left together.
            SlidingPuzzleArt.Tiles(k, Scene, 3, [0, 1, 2, 3, 4, 5, 8, 6, 7], 78);
            k.Arrow(20, 26, -22, 26, width: 4);
            k.Tap(32, 30, 26);
        },
        k =>
        {
            k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, 86, 86, 9), Palette.Cream, 4));
            Scene.DrawIn(k, 78, Mood.Joy);
        },
    ];
}
