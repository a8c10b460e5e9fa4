using System.Numerics;
using static Doravix.Engine.Palette;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>What a track is made of. Every one looks the same from both ends, so that ball and hole can change places.</summary>
/// <param name="Release">Where blue lets go for a shot that holes; red does so on the opposite side.</param>
internal sealed record TrackPlan(Vector2 Release, params Piece[] Pieces)
{
    /// <summary>Degrees a second of a mill in the middle.</summary>
    public float Mill { get; init; }
    public bool HasWind { get; init; }

    public static IReadOnlyList<TrackPlan> All { get; } =
    [
        // A gate: straight through, if the hand is steady.
        new(new(0, 13.7f), Both(new(new(4.6f, 0), new(5.2f, 1.4f), Orange))),
        // A wall: round it by one cushion.
        new(new(1.85f, 13.17f), new Piece(Vector2.Zero, new(7, 1.4f), Grape)),
        // Two walls in each other's way: zigzag.
        new(new(2.36f, 12.78f), Both(new(new(3, 3.2f), new(8.4f, 1.4f), Green))),
        // Pins: wide off the cushion, and between them.
        new(new(3.05f, 11.92f), [new(Vector2.Zero, new(2.4f)), .. Both(new(new(3.6f, 4.6f), new(1.6f)))]),
        // A slanted wall, and bricks where a ball would like to bounce.
        new(new(1.28f, 13.46f), [new(Vector2.Zero, new(6, 1.4f), Aqua, 35), .. Both(new(new(6.6f, 3), new(1.2f, 3), Orange))]),
        // A mill sweeps the whole width: wait for it.
        new(new Vector2(2.27f, 12.86f)) { Mill = 70 },
        // Wind carries the ball round the brick.
        new(new(1.17f, 13.5f), [new(Vector2.Zero, new(2), Orange), .. Both(new(new(6.2f, 0), new(2, 6), Green))]) { HasWind = true },
        // Round the block: sideways off one corner, down the lane, and off the next.
        new(new(3.5f, 10.29f), [new(Vector2.Zero, new(8.8f, 1.4f), Orange), .. Both(new(new(6.21f, 11.91f), new(4.2f, 1.2f), Grape, -45)),
            .. Both(new(new(-6.21f, 11.91f), new(4.2f, 1.2f), Grape, 45))]),
    ];

    private static Piece[] Both(Piece piece) => [piece, piece.Opposite];
}
