using System.Runtime.ExceptionServices;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// A loop that the calling thread shares with helpers from the pool. The platform's own parallel loop waits until
/// the last helper has started, which takes seconds while the pool is busy; here a late one finds nothing left to do.
/// </summary>
internal sealed class SharedLoop : IThreadPoolWorkItem
{
    private readonly int count;
    private readonly Action<int> step;
    private readonly CountdownEvent unfinished;
    private int last = -1;
    private ExceptionDispatchInfo? failure;

    private SharedLoop(int count, Action<int> step) => (this.count, this.step, unfinished) = (count, step, new(count));

    /// <summary>Runs every step once, on so many threads at most, and returns when all are done.</summary>
    public static void Run(int count, int threads, Action<int> step)
    {
        SharedLoop loop = new(count, step);
        for (int thread = 1; thread < Math.Min(threads, count); thread++)
            ThreadPool.UnsafeQueueUserWorkItem(loop, preferLocal: false);
        loop.Execute();
        loop.unfinished.Wait();
        loop.failure?.Throw();
    }

    public void Execute()
    {
        // Steps differ much in their cost, so each thread takes the next one as soon as it is free.
        for (int i = Interlocked.Increment(ref last); i < count; i = Interlocked.Increment(ref last))
        {
            try
            {
                step(i);
            }
            catch (Exception exception)
            {
                failure = ExceptionDispatchInfo.Capture(exception);
            }
            finally
            {
                unfinished.Signal();
            }
        }
    }
}
