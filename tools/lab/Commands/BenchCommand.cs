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
        foreach (IBench bench in All().Where(b => b.Name.Contains(part, StringComparison.OrdinalIgnoreCase)))
        {
            double best = bench.MoreIsBetter ? double.MinValue : double.MaxValue;
            for (int run = arguments.Number("runs", 3); run > 0 && !Holds(bench, best); run--)
                best = bench.MoreIsBetter ? Math.Max(best, bench.Measure()) : Math.Min(best, bench.Measure());
            allHold &= Holds(bench, best);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{(Holds(bench, best) ? "ok  " : "MISS")} {best,8:0.00} {(bench.MoreIsBetter ? ">=" : "<=")} {bench.Limit,-5:0.##} {bench.Name}{(bench.Remark.Length > 0 ? $" ({bench.Remark})" : "")}"));
        }
        return allHold ? 0 : 1;
    }

    private static bool Holds(IBench bench, double value) => bench.MoreIsBetter ? value >= bench.Limit : value <= bench.Limit;

    private static IEnumerable<IBench> All() => typeof(IBench).Assembly.GetTypes()
        .Where(t => t.IsClass && !t.IsAbstract && t.IsAssignableTo(typeof(IBench)))
        .Select(t => (IBench)Activator.CreateInstance(t)!)
        .OrderBy(b => b.Name, StringComparer.Ordinal);
}
