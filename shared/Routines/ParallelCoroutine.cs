using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Waits for several routines that run side by side.</summary>
public sealed class ParallelCoroutine
{
    private readonly Queue<Routine> coroutines = new();

    /// <param name="started">A routine that runs already.</param>
    public void Add(Routine started) => coroutines.Enqueue(started);

    public IEnumerator WaitForAll()
    {
        while (coroutines.TryDequeue(out Routine? routine)) yield return routine;
    }
}
