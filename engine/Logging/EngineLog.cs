namespace Doravix.Engine;

public enum LogKind { Debug, Info, Warning, Error, Exception }

/// <summary>One line of the log, with the stack where that helps.</summary>
public readonly record struct LogLine(LogKind Kind, string Message, Exception? Fault = null, string? Stack = null);

/// <summary>Where everything that is logged passes, from any thread. Without a listener lines go to the console.</summary>
public static class EngineLog
{
    /// <summary>Whoever listens must not throw and must not log in turn.</summary>
    public static event Action<LogLine>? Written;

    /// <summary>Hears every line too, wherever it is written and if it is not. The same holds for whoever listens here.</summary>
    public static event Action<LogLine>? Heard;

    /// <summary>Whether anything is written at all.</summary>
    public static bool IsOn { get; set; } = true;

    /// <summary>Whether debug lines are written at all.</summary>
    public static bool ShowsDebug { get; set; } = true;

    public static void Info(string message) => Write(new(LogKind.Info, message));
    public static void Warning(string message) => Write(new(LogKind.Warning, message));
    public static void Error(string message) => Write(new(LogKind.Error, message));
    public static void Exception(Exception fault, string context) => Write(new(LogKind.Exception, $"{context}: {fault.GetType().Name}: {fault.Message}", fault));

    public static void Write(LogLine line)
    {
        Heard?.Invoke(line);
        if (!IsOn || (line.Kind == LogKind.Debug && !ShowsDebug)) return;
        if (Written is { } listeners) { listeners(line); return; }
        TextWriter to = line.Kind >= LogKind.Warning ? Console.Error : Console.Out;
        to.WriteLine($"{line.Kind}: {line.Message}");
        if ((line.Stack ?? line.Fault?.StackTrace) is { } stack) to.WriteLine(stack);
    }
}
