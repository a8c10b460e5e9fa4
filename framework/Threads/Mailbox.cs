/*
 * Queues actions under a lock, so any thread can Post while ThreadPump takes them out one at a
 * time, oldest first.
 */
using System.Diagnostics.CodeAnalysis;

namespace Harrowmint.Shared.Utils;

/// <summary>What other threads have left for a world's main thread.</summary>
public sealed class Mailbox
{
    private readonly Queue<Action> actions = new();

    internal ThreadPump? Pump { get; set; }
    internal Thread? MainThread { get; set; }
    internal bool IsPaused { get; set; }

    internal void Post(Action action)
    {
        lock (actions) actions.Enqueue(action);
    }

    internal bool TryTake([NotNullWhen(true)] out Action? action, out int waiting)
    {
        lock (actions)
        {
            // Counted before the removal, so it includes the action handed out.
            waiting = actions.Count;
            return actions.TryDequeue(out action);
        }
    }
}
