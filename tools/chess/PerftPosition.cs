/*
 * Holds chess positions in FEN together with their published move counts, as test data for
 * PerftCommand. ChessBench searches the same positions, so adding one here also changes what it
 * measures.
 */
namespace Doravix.ChessTool;

/// <summary>A position whose counts for 1 to 5 moves are well known.</summary>
public sealed record PerftPosition(string Name, string Text, long[] Counts)
{
    /// <summary>
    /// Entry n - 1 is the count after n single moves: the initial position has 20 after one and 400
    /// after two.
    /// </summary>
    public static IReadOnlyList<PerftPosition> All { get; } =
    [
        new("initial", "rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1", [20, 400, 8902, 197281, 4865609]),
        new("castling", "r3k2r/p1ppqpb1/bn2pnp1/3PN3/1p2P3/2N2Q1p/PPPBBPPP/R3K2R w KQkq - 0 1", [48, 2039, 97862, 4085603, 193690690]),
        new("en passant", "8/2p5/3p4/KP5r/1R3p1k/8/4P1P1/8 w - - 0 1", [14, 191, 2812, 43238, 674624]),
        new("promotion", "r3k2r/Pppp1ppp/1b3nbN/nP6/BBP1P3/q4N2/Pp1P2PP/R2Q1RK1 w kq - 0 1", [6, 264, 9467, 422333, 15833292]),
        new("discovered check", "rnbq1k1r/pp1Pbppp/2p5/8/2B5/8/PPP1NnPP/RNBQK2R w KQ - 1 8", [44, 1486, 62379, 2103487, 89941194]),
        new("middle game", "r4rk1/1pp1qppp/p1np1n2/2b1p1B1/2B1P1b1/P1NP1N2/1PP1QPPP/R4RK1 w - - 0 10", [46, 2079, 89890, 3894594, 164075551]),
    ];
}
