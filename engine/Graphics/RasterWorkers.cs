namespace Doravix.Engine;

/// <summary>Does the drawing of pictures on threads of the pool, the most urgent first, and leaves cores for the game.</summary>
internal sealed class RasterWorkers
{
    private static readonly int most = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);
    private readonly PriorityQueue<Action, (int Rank, int Turn)> waiting = new();
    private int turn, running;

    /// <param name="rank">Lower goes first.</param>
    public void Add(Action work, int rank)
    {
        lock (waiting)
        {
            waiting.Enqueue(work, (rank, turn++));
            if (running >= most) return;
            running++;
        }
        ThreadPool.UnsafeQueueUserWorkItem(static self => self.Work(), this, preferLocal: false);
    }

    private void Work()
    {
        while (true)
        {
            Action? next;
            lock (waiting)
                if (!waiting.TryDequeue(out next, out _))
                {
                    running--;
                    return;
                }
            next();
        }
    }
}
