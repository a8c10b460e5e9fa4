/*
 * Finds the benches in this assembly, runs those whose name contains the given text and compares
 * each with its limit. Best repeats a bench while it misses, Report prints the outcome, and Holds
 * decides for both which side of the limit is good. One miss or failure makes the exit code 1, but
 * the other benches still run.
 */
using System.Globalization;
using Doravix.Lab.Benches;

namespace Doravix.Lab.Commands;

/// <summary>Measures what must stay fast, each thing against a yardstick measured in the same moment.</summary>
internal sealed class BenchCommand : ICommand
{
    public string Name => "bench";
    public string Usage => "bench [PART OF A NAME] [--runs 3]";
    public string Summary => "speed and memory against their limits; the best of several runs counts";

    public int Run(Arguments arguments)
    {
        string part = arguments.Plain(0) ?? "";
        bool allHold = true;
        // Without a text the part is empty, which every name contains.
        foreach (IBench bench in All().Where(b => b.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        {
            try { allHold &= Report(bench, Best(bench, arguments.Number("runs", 3))); }
            catch (InvalidOperationException fault)
            {
                allHold = false;
                Console.WriteLine($"FAIL {bench.Name}: {fault.Message}");
            }
        }
        return allHold ? 0 : 1;
    }

    private static bool Report(IBench bench, (double Value, string Remark) best)
    {
        bool holds = Holds(bench, best.Value);
        string limit = string.Create(CultureInfo.InvariantCulture, $"{best.Value,8:0.00} {(bench.MoreIsBetter ? ">=" : "<=")} {bench.Limit,-5:0.##}");
        Console.WriteLine($"{(holds ? "ok  " : "MISS")} {limit} {bench.Name}{(best.Remark.Length > 0 ? $" ({best.Remark})" : "")}");
        return holds;
    }

    /// <summary>Runs until the limit holds, at most so often.</summary>
    private static (double Value, string Remark) Best(IBench bench, int runs)
    {
        (double Value, string Remark) best = Child.Run(bench);
        // The first run is done already, so 3 runs mean at most two more, and none once the limit
        // holds.
        for (int run = 1; run < runs && !Holds(bench, best.Value); run++)
        {
            (double Value, string Remark) next = Child.Run(bench);
            if (bench.MoreIsBetter ? next.Value > best.Value : next.Value < best.Value) best = next;
        }
        return best;
    }

    /// <summary>
    /// A value equal to the limit holds in both directions.
    /// </summary>
    private static bool Holds(IBench bench, double value) => bench.MoreIsBetter ? value >= bench.Limit : value <= bench.Limit;

    /// <summary>
    /// A new bench needs no registration, only a public constructor without parameters. Abstract
    /// bases such as WorstGameBench are left out, and sorting by name keeps the order steady.
    /// </summary>
    public static IEnumerable<IBench> All() => typeof(IBench).Assembly.GetTypes()
        .Where(t => t.IsClass && !t.IsAbstract && t.IsAssignableTo(typeof(IBench)))
        .Select(t => (IBench)Activator.CreateInstance(t)!)
        .OrderBy(b => b.Name, StringComparer.Ordinal);
}
