/*
 * Turns each step pattern into one bitboard per square, which Board combines with the occupied
 * squares to find moves and attacks.
 */
namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>The squares that a piece reaches on an empty board, computed once for all boards.</summary>
internal static class AttackTables
{
    /// <summary>
    /// Static fields are initialized from top to bottom, so this has to stay above Rays and King. A
    /// step's position here is its direction number in Rays, and RayDirection has to agree with it.
    /// </summary>
    private static readonly (int File, int Rank)[] directions = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    /// <summary>The squares strictly beyond a square up to the edge, at <c>direction * 64 + square</c>.</summary>
    public static readonly ulong[] Rays =
        [.. from direction in directions from square in Enumerable.Range(0, 64) select Ray(square, direction)];

    public static readonly ulong[] King = Leaper(directions);

    public static readonly ulong[] Knight = Leaper([(1, 2), (2, 1), (2, -1), (1, -2), (-1, -2), (-2, -1), (-2, 1), (-1, 2)]);

    /// <summary>
    /// Captures only; pushes depend on the occupied squares.
    /// </summary>
    public static readonly ulong[] WhitePawn = Leaper([(-1, 1), (1, 1)]);

    public static readonly ulong[] BlackPawn = Leaper([(-1, -1), (1, -1)]);

    private static ulong[] Leaper((int File, int Rank)[] steps) =>
        [.. Enumerable.Range(0, 64).Select(square => steps.Aggregate(0UL, (set, step) => set | Step(square, step, 1)))];

    private static ulong Ray(int square, (int, int) direction) =>
        Enumerable.Range(1, 7).Aggregate(0UL, (set, distance) => set | Step(square, direction, distance));

    private static ulong Step(int square, (int File, int Rank) step, int distance)
    {
        int file = square % 8 + step.File * distance, rank = square / 8 + step.Rank * distance;
        // File and rank are tested apart because the square number alone would wrap: one step
        // right of h1 (7) would become a2 (8).
        return file is < 0 or > 7 || rank is < 0 or > 7 ? 0 : 1UL << (file + 8 * rank);
    }
}
