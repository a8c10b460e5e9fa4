using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared;

/// <summary>The program's log. Lines may come from any thread; they are written, and handed to the appenders, on the main one.</summary>
public static class Log
{
    public enum Type { Debug, Info, Warning, Error }

    /// <summary>Receives every line, debug lines included.</summary>
    public static event Action<Type, string> MessageAppender = static (_, _) => { };
    public static event Action<Exception> ExceptionAppender = static _ => { };

    /// <summary>From now on debug lines reach the appenders only.</summary>
    public static void Initialize() => FilterLogging(true);
    public static void FilterLogging(bool filter) => EngineLog.ShowsDebug = !filter;

    public static void Debug(string message) => Write(Type.Debug, LogKind.Debug, message);
    public static void Info(string message) => Write(Type.Info, LogKind.Info, message);
    public static void Warning(string message) => Write(Type.Warning, LogKind.Warning, message);
    public static void Error(string message) => Write(Type.Error, LogKind.Error, message);

    public static void Exception(Exception e) => OnMainThread(() =>
    {
        Print(e);
        ExceptionAppender(e);
    });

    private static void Write(Type type, LogKind kind, string? message) => OnMainThread(() =>
    {
        if (message is null) return;
        EngineLog.Write(new(kind, message, Stack: kind == LogKind.Error ? Environment.StackTrace : null));
        MessageAppender(type, message);
    });

    private static void OnMainThread(Action write)
    {
        // A failing appender is reported to the engine's log only: the other appenders might fail on the report.
        void Guarded()
        {
            try { write(); }
            catch (Exception fault) { Print(fault); }
        }
        // Nobody would ever read what waits for a pump that there is not.
        if (!ThreadUtil.HasPump) Guarded();
        else ThreadUtil.RunOnMainThread(Guarded);
    }

    private static void Print(Exception e) => EngineLog.Write(new(LogKind.Exception, $"{e.GetType().Name}: {e.Message}", e));
}
