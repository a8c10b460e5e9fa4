using System.Diagnostics;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.ChessTool;

/// <summary>Measures the chess search: speed of one thread, speed-up of all of them, slowest answer, garbage.</summary>
internal static class ChessBench
{
    private static readonly string[] positions =
    [
        .. PerftPosition.All.Select(position => position.Text),
        "r1bq1rk1/ppp2ppp/2np1n2/2b1p3/2B1P3/2NP1N2/PPP2PPP/R1BQ1RK1 w - - 0 7",
        "r2q1rk1/pb1nbppp/1p2pn2/2pp4/3P1B2/2PBPN2/PP1N1PPP/R2Q1RK1 b - - 0 10",
        "3r1rk1/1pq2pp1/p1n1p2p/2ppP3/5B2/2PP1Q2/PP3PPP/R3R1K1 w - - 0 18",
    ];

    /// <summary>Whatever else runs on the machine only costs time, so of every position the best round counts.</summary>
    public static int Run(int rounds)
    {
        AlphaBeta2 single = new(1), parallel = new();
        Board[] boards = [.. positions.Select(text => new Board(PositionText.Read(text)))];
        double[] singleSeconds = [.. boards.Select(_ => double.MaxValue)], parallelSeconds = [.. singleSeconds];
        long nodes = 0, garbage = 0;

        // The first rounds also warm up the compiler.
        for (int round = 0; round <= rounds; round++)
        {
            nodes = -single.Nodes;
            Search(single, boards, singleSeconds);
            nodes += single.Nodes;
            garbage = -GC.GetTotalAllocatedBytes(precise: true);
            Search(parallel, boards, parallelSeconds);
            garbage += GC.GetTotalAllocatedBytes(precise: true);
        }

        Console.WriteLine($"chess: {nodes / singleSeconds.Sum() / 1e6:F2} Mnodes/s on one thread, {singleSeconds.Sum() / parallelSeconds.Sum():F2} "
            + $"times faster on {parallel.Threads}, "
            + $"slowest answer {parallelSeconds.Max() * 1000:F1} ms, {garbage / boards.Length / 1024} KiB garbage a search");
        return 0;
    }

    private static void Search(AlphaBeta2 search, Board[] boards, double[] best)
    {
        for (int i = 0; i < boards.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            search.IDASParallel(boards[i], handicap: 0);
            best[i] = Math.Min(best[i], Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
    }
}
