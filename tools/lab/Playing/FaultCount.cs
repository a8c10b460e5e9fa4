/*
 * Listens to the engine's log from construction until Dispose, which must be called, or the event
 * keeps this object alive and counting.
 */
using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>Counts what is logged as an error, and still prints it.</summary>
internal sealed class FaultCount : IDisposable
{
    private readonly Lock printing = new();
    private int errors;

    public FaultCount() => EngineLog.Written += Note;

    public int Errors => errors;

    public void Dispose() => EngineLog.Written -= Note;

    private void Note(LogLine line)
    {
        if (line.Kind >= LogKind.Error) Interlocked.Increment(ref errors);
        if (line.Kind < LogKind.Warning) return;
        // Keeps a message and its stack trace together when several threads log.
        lock (printing)
        {
            Console.Error.WriteLine($"{line.Kind}: {line.Message}");
            if (line.Fault is { } fault) Console.Error.WriteLine(fault.StackTrace);
        }
    }
}
