using System.Collections.Concurrent;

namespace Doravix.Engine.Tests.Hosting;

/// <summary>One studio for many tests, on a thread of its own: the tests run on any, the graphics device does not.</summary>
public sealed class StudioThread : IDisposable
{
    private readonly BlockingCollection<Task> jobs = [];
    private readonly Thread thread;
    private Studio? studio;

    public StudioThread()
    {
        thread = new(Work) { IsBackground = true };
        thread.Start();
    }

    public void Run(Action<Studio> job)
    {
        var task = new Task(() => job(studio ??= new()));
        jobs.Add(task);
        task.GetAwaiter().GetResult();
    }

    public void Dispose()
    {
        jobs.CompleteAdding();
        thread.Join();
        jobs.Dispose();
    }

    private void Work()
    {
        foreach (Task job in jobs.GetConsumingEnumerable()) job.RunSynchronously();
        studio?.Dispose();
    }
}
