using System.Diagnostics;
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
        string memory = "";
        for (int i = 0; i < Starts; i++)
        {
            ours = Math.Min(ours, Start(StartCommand.App, out memory));
            theirs = Math.Min(theirs, Start(StartCommand.Empty, out _));
        }
        Remark = FormattableString.Invariant($"{ours:0.00} s, {memory}");
        return ours / theirs;
    }

    private static double Start(string what, out string memory)
    {
        string program = Environment.ProcessPath!;
        string[] words = ["start", what];
        // Machines without a display get a virtual one, started before the clock.
        ProcessStartInfo start = HasDisplay ? new(program, words) : new("xvfb-run", ["-a", program, .. words]);
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        using Process child = Process.Start(start)!;
        string[] parts = child.StandardOutput.ReadToEnd().Trim().Split('\t');
        child.WaitForExit();
        if (parts.Length != 2) throw new InvalidOperationException("The window did not open: " + child.StandardError.ReadToEnd());
        memory = parts[1];
        return double.Parse(parts[0], System.Globalization.CultureInfo.InvariantCulture);
    }

    private static bool HasDisplay => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };
}
