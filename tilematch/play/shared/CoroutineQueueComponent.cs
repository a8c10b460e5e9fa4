namespace Quillster.Mahjong.Shared.View;

/// <summary>Runs routines one after another, in the order in which they were queued.</summary>
public sealed class CoroutineQueueComponent : Component
{
    private readonly Queue<IEnumerator> coroutinesQueue = new();
    private Routine? processing;

    public void QueueCoroutine(IEnumerator routine)
    {
        coroutinesQueue.Enqueue(routine);
        if (IsRunning && processing is null) processing = Run(ProcessCoroutinesQueueCo());
    }

    /// <summary>Nothing waits. What runs does not count.</summary>
    public bool IsCoroutineQueueEmpty() => coroutinesQueue.Count == 0;

    /// <summary>Stops what runs and forgets what waits.</summary>
    public void Reset()
    {
        coroutinesQueue.Clear();
        Routine? stopped = processing;
        processing = null;
        stopped?.Stop();
        StopAllRoutines();
    }

    protected override void OnEnabled()
    {
        if (coroutinesQueue.Count > 0) processing = Run(ProcessCoroutinesQueueCo());
    }

    protected override void OnDisabled() => processing = null;

    private IEnumerator ProcessCoroutinesQueueCo()
    {
        // The first one waits for the next frame too, so that whoever queues it has finished its own step.
        while (true)
        {
            yield return null;
            while (coroutinesQueue.TryDequeue(out IEnumerator? routine)) yield return routine;
        }
    }
}
