using System.Numerics;

namespace Harrowmint.Doravix.Archery;

/// <summary>
/// How the targets may stand. Half of each scheme is given; the other half lies opposite, so that both bows see the same. Targets in one line
/// with a bow fall to one arrow.
/// </summary>
internal static class ArcherySchemes
{
    /// <param name="Arrows">For each bow: together at least as many as there are targets.</param>
    /// <param name="Half">One of each pair of targets.</param>
    /// <param name="HasMiddle">One more stands in the middle.</param>
    /// <param name="Turn">Degrees a second by which all of them go round the middle.</param>
    /// <param name="Slide">How far each half slides to its side and back.</param>
    /// <param name="Size">Of its targets, as a part of the usual one.</param>
    public sealed record Scheme(int Arrows, Vector2[] Half, bool HasMiddle = false, float Turn = 0, float Slide = 0, float Size = 1);

    public static readonly Scheme[] All =
    [
        // A row, slanted round the way out at its end.
        new(4, [new(-2, .65f), new(-3.95f, 1.2f)], HasMiddle: true),
        // A ring that turns.
        new(5, [new(2.9f, 0), new(2.05f, 2.05f), new(0, 2.9f), new(-2.05f, 2.05f)], Turn: 24),
        // Two rows that slide past each other.
        new(4, [new(-2.9f, 1.3f), new(0, 1.3f), new(2.9f, 1.3f)], Slide: 1.3f),
        // Three lanes: who shoots straight gets two at once.
        new(3, [new(-3.4f, 1.2f), new(0, 1.2f), new(3.4f, 1.2f)]),
        // Stairs.
        new(4, [new(-4, 2.6f), new(-2, 1.3f)], HasMiddle: true),
        // A propeller.
        new(4, [new(2.1f, 0), new(4.2f, 0)], HasMiddle: true, Turn: -40),
        // Three rows, as on a die.
        new(4, [new(-3.9f, 2.4f), new(3.9f, 2.4f), new(0, 2.4f)], HasMiddle: true),
        // A zigzag.
        new(4, [new(-4.2f, 1), new(-2.5f, -1), new(-.85f, 1)]),
        // One giant, one arrow each.
        new(1, [], HasMiddle: true, Slide: 3.2f, Size: 2),
    ];
}
