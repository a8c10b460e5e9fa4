using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Models;

/// <summary>Passes the log on for crash reports, and keeps it until the service that takes them is ready.</summary>
internal sealed class CrashLog(IAnalyticsClient client, DeviceClock clock)
{
    private const int MostKept = 500;
    private readonly Queue<(DateTime Time, LogLine Line)> messageQueue = new();
    private bool? isOpen;

    public void Add(LogLine line)
    {
        if (line.Kind == LogKind.Debug || isOpen == false) return;
        if (isOpen == true)
        {
            Deliver(line, line.Message);
            return;
        }
        if (messageQueue.Count == MostKept) messageQueue.Dequeue();
        messageQueue.Enqueue((clock.LocalNow, line));
    }

    /// <summary>The service is ready, or never will be: then nothing is kept any more.</summary>
    public void Open(bool success)
    {
        isOpen = success;
        try
        {
            while (success && messageQueue.TryDequeue(out (DateTime Time, LogLine Line) item))
                Deliver(item.Line, string.Create(CultureInfo.InvariantCulture, $"{item.Line.Message} (queued at {item.Time:HH:mm:ss})"));
        }
        catch (Exception fault) { Log.Exception(fault); }
        messageQueue.Clear();
    }

    private void Deliver(LogLine line, string message)
    {
        if (line.Fault is null) client.LogCrashLine(message);
        if (line.Kind >= LogKind.Error) client.LogException(line.Fault ?? new ErrorMessageException(line.Message));
    }
}
