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

    public static int Run(int rounds)
    {
        AlphaBeta2 single = new(1), parallel = new();
        Board[] boards = [.. positions.Select(text => new Board(PositionText.Read(text)))];
        double bestSpeed = 0, bestSpeedUp = 0;
        long slowest = 0, garbage = 0;

        // The first round warms up the compiler and does not count.
        for (int round = 0; round <= rounds; round++)
        {
            long nodes = single.Nodes;
            (double singleSeconds, _) = Search(single, boards);
            double speed = (single.Nodes - nodes) / singleSeconds;
            long allocated = GC.GetTotalAllocatedBytes(precise: true);
            (double parallelSeconds, long slowestInRound) = Search(parallel, boards);
            if (round == 0)
                continue;

            garbage = (GC.GetTotalAllocatedBytes(precise: true) - allocated) / boards.Length;
            bestSpeed = Math.Max(bestSpeed, speed);
            bestSpeedUp = Math.Max(bestSpeedUp, singleSeconds / parallelSeconds);
            slowest = Math.Max(slowest, slowestInRound);
            Console.WriteLine($"  {speed / 1e6:F2} Mnodes/s on one thread, {singleSeconds / parallelSeconds:F2} times faster on {parallel.Threads}");
        }

        Console.WriteLine($"chess: {bestSpeed / 1e6:F2} Mnodes/s on one thread, speed-up {bestSpeedUp:F2}, slowest answer {slowest} ms, {garbage / 1024} KiB garbage a search");
        return 0;
    }

    private static (double Seconds, long SlowestAnswer) Search(AlphaBeta2 search, Board[] boards)
    {
        long start = Stopwatch.GetTimestamp();
        long slowest = boards.Max(board => search.IDASParallel(board, handicap: 0).ElapsedMilliseconds);
        return (Stopwatch.GetElapsedTime(start).TotalSeconds, slowest);
    }
}
