using System.Globalization;
using Doravix.Lab.Benches;

namespace Doravix.Lab.Commands;

/// <summary>One measurement in a process of its own, so that none finds memory, compiled code or graphics as another one left them.</summary>
internal sealed class MeasureCommand : ICommand
{
    public const string Word = "measure";

    public string Name => Word;
    public string Usage => $"{Word} NAME";
    public string Summary => "a single measurement of 'bench': its value and a remark";

    public int Run(Arguments arguments)
    {
        string name = arguments.Need(0, "The name");
        IBench bench = BenchCommand.All().FirstOrDefault(b => b.Name == name) ?? throw new ArgumentException($"Nothing measures '{name}'.");
        double value = bench.Measure();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{value}\t{bench.Remark}"));
        return 0;
    }
}
