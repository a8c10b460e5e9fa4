/*
 * Counts the positions reached from each known position and prints them beside the published
 * number. Run returns how many positions disagree, which becomes the exit code, so 0 means
 * success. Only the count with all promotions is compared.
 */
using System.Diagnostics;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.ChessTool;

/// <summary>Compares the move generator with the known counts.</summary>
internal static class PerftCommand
{
    public static int Run(int depth)
    {
        int wrong = 0;
        Console.WriteLine($"{"position",-18}{"known",14}{"counted",14}{"queens only",14}{"Mnodes/s",10}");
        foreach (PerftPosition position in PerftPosition.All)
        {
            Board board = new(PositionText.Read(position.Text));
            long start = Stopwatch.GetTimestamp();
            long counted = Perft.Count(board, depth, everyPromotion: true);
            double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
            long queensOnly = Perft.Count(board, depth, everyPromotion: false);
            // The counts start at one move, so depth 3 reads index 2. Depths outside the known
            // counts throw.
            wrong += counted == position.Counts[depth - 1] ? 0 : 1;
            Console.WriteLine($"{position.Name,-18}{position.Counts[depth - 1],14}{counted,14}{queensOnly,14}{counted / seconds / 1e6,10:F1}");
        }

        return wrong;
    }
}
