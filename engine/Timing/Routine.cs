using System.Collections;

namespace Doravix.Engine;

/// <summary>A running routine: to be waited for, or stopped.</summary>
public sealed class Routine
{
    // Nested routines lie on top of the one that waits for them, so a finished one hands on within the same frame.
    private readonly Stack<IEnumerator> stack = new();
    private object? pause;
    private long pausedIn = -1;

    internal Routine(Component owner, IEnumerator body)
    {
        Owner = owner;
        stack.Push(body);
    }

    internal Component Owner { get; }
    public bool IsDone { get; private set; }

    /// <summary>True if it ended by an exception, which was logged.</summary>
    public bool HasFailed { get; private set; }

    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        while (stack.TryPop(out IEnumerator? body))
            try { (body as IDisposable)?.Dispose(); }
            catch (Exception fault) { EngineLog.Exception(fault, $"end of a routine of {Owner}"); }
    }

    internal void Resume(Clock clock)
    {
        if (!Owner.IsAlive) Stop();
        if (IsDone || !IsAwake(clock)) return;
        pause = null;
        while (!IsDone && stack.TryPeek(out IEnumerator? body))
        {
            bool more;
            try { more = body.MoveNext(); }
            catch (Exception fault)
            {
                // Whoever waits for the failed part goes on behind it.
                EngineLog.Exception(fault, $"routine of {Owner}");
                HasFailed = true;
                more = false;
            }
            if (IsDone) return;
            if (!more)
            {
                if (stack.Count > 0 && stack.Peek() == body) stack.Pop();
                continue;
            }
            if (body.Current is IEnumerator nested) { stack.Push(nested); continue; }
            (pause, pausedIn) = (body.Current, clock.FrameCount);
            (pause as Wait)?.Begin(clock);
            if (pause is Routine { IsDone: true }) continue;
            return;
        }
        IsDone = true;
    }

    private bool IsAwake(Clock clock)
    {
        try
        {
            return pause switch
            {
                Wait wait => wait.IsOver(clock),
                Routine other => other.IsDone,
                Task task => task.IsCompleted,
                // A routine may have begun earlier in the same frame.
                _ => clock.FrameCount > pausedIn,
            };
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, $"condition of a routine of {Owner}");
            return true;
        }
    }
}
