using System.Diagnostics;
using Doravix.Lab.Commands;

namespace Doravix.Lab.Benches;

/// <summary>The lab as a process of its own.</summary>
internal static class Child
{
    /// <summary>The value and the remark that a command of the lab prints as its last line.</summary>
    public static (double Value, string Remark) Run(bool needsDisplay, params string[] words) => Run(Start(needsDisplay, words));

    /// <summary>One measurement.</summary>
    public static (double Value, string Remark) Run(IBench bench)
    {
        ProcessStartInfo start = Start(false, MeasureCommand.Word, bench.Name);
        if (bench.OnlyOrders) start.Environment["GALLIUM_NOOP"] = "1";
        return Run(start);
    }

    private static ProcessStartInfo Start(bool needsDisplay, params string[] words)
    {
        // Beside the lab's library, so that it is found even when "dotnet lab.dll" runs us.
        string program = Path.Combine(AppContext.BaseDirectory, OperatingSystem.IsWindows() ? "lab.exe" : "lab");
        ProcessStartInfo start = needsDisplay && !HasDisplay ? new("xvfb-run", ["-a", program, .. words]) : new(program, words);
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        return start;
    }

    private static (double Value, string Remark) Run(ProcessStartInfo start)
    {
        using Process child = Process.Start(start)!;
        Task<string> complaints = child.StandardError.ReadToEndAsync();
        string[] parts = child.StandardOutput.ReadToEnd().TrimEnd('\n', '\r').Split('\n')[^1].Split('\t');
        child.WaitForExit();
        return child.ExitCode == 0 && parts.Length == 2
            ? (double.Parse(parts[0], System.Globalization.CultureInfo.InvariantCulture), parts[1])
            : throw new InvalidOperationException($"'lab {string.Join(' ', start.ArgumentList)}' failed: {complaints.Result}");
    }

    private static bool HasDisplay => !OperatingSystem.IsLinux() || IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY");
    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}
