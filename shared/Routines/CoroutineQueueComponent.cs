using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Runs timed routines strictly one after another. One that fails is logged, and the next begins.</summary>
public sealed class CoroutineQueueComponent : Component
{
    private Queue<IEnumerator>? coroutinesQueue;
    private Routine? loop;

    /// <summary>The routine begins in the next frame at the earliest.</summary>
    public void QueueCoroutine(IEnumerator routine)
    {
        if (coroutinesQueue is null)
        {
            coroutinesQueue = new();
            Process();
        }
        coroutinesQueue.Enqueue(routine);
    }

    /// <summary>Nothing waits. A routine may still be running.</summary>
    public bool IsCoroutineQueueEmpty() => coroutinesQueue is null or { Count: 0 };

    /// <summary>Stops the running routine where it is and forgets those that wait.</summary>
    public void Reset()
    {
        StopAllRoutines();
        coroutinesQueue = null;
    }

    protected override void OnEnabled()
    {
        // Routines end when their object is switched off; what waits goes on when it comes back.
        if (coroutinesQueue is not null) Process();
    }

    private void Process()
    {
        if (loop is null or { IsDone: true }) loop = Run(ProcessCo());
    }

    private IEnumerator ProcessCo()
    {
        while (coroutinesQueue is { } queue)
            if (queue.TryDequeue(out IEnumerator? routine)) yield return Run(routine);
            else yield return null;
    }
}
