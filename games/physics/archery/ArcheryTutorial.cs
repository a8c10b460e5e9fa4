/*
 * Holds the help pictures as three callbacks, each of which paints one step on the kit that its
 * caller passes in. Target puts the eyes into the same figure as the straw, so both scale
 * together.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>The game in three pictures.</summary>
internal static class ArcheryTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Stroke(Shape.Svg("M8 -20 L34 -46"), Palette.White.Alpha(.8f), 3);
            k.Figure(-6, -4, 56, () => ArcheryArt.DrawArrow(k, Giocatore.ROSSO), 45);
            k.Tap(-34, 24, 44);
        },
        k =>
        {
            Target(k, 26, -18, 50, Mood.Dizzy);
            k.Figure(-14, 16, 56, () => ArcheryArt.DrawArrow(k, Giocatore.ROSSO), 50);
        },
        k =>
        {
            Target(k, -34, 20, 40, Mood.Shocked);
            Target(k, 0, 0, 40, Mood.Shocked);
            Target(k, 34, -20, 40, Mood.Shocked);
            // The line falls 70 over 118 units, so it passes within half a unit of all three
            // target centres: at x -34 it is at about 20, at x 0 near 0.
            k.Arrow(-56, 33, 62, -37);
        },
    ];

    private static void Target(ArtKit k, float x, float y, float size, Mood mood) => k.Figure(x, y, size, () =>
    {
        ArcheryArt.DrawTarget(k);
        k.Eyes(0, -2, 34, mood, -.8f, .6f, Palette.Sun);
    });
}
