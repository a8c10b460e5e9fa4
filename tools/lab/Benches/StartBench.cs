using Doravix.Lab.Commands;

namespace Doravix.Lab.Benches;

/// <summary>From the start of the process to a window that shows everything, against a window that shows nothing.</summary>
internal sealed class StartBench : IBench
{
    private const int Starts = 3;

    public string Name => "start to the first full frame against an empty window";
    public double Limit => 1.5;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        (double ours, double theirs) = (double.MaxValue, double.MaxValue);
        for (int i = 0; i < Starts; i++)
        {
            (double seconds, string memory) = Child.Run(needsDisplay: true, "start", StartCommand.App);
            ours = Math.Min(ours, seconds);
            theirs = Math.Min(theirs, Child.Run(needsDisplay: true, "start", StartCommand.Empty).Value);
            Remark = FormattableString.Invariant($"{ours:0.00} s, {memory}");
        }
        return ours / theirs;
    }
}
