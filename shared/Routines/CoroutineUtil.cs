using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

public static class CoroutineUtil
{
    /// <summary>Runs a routine so that an exception in it, or in one that it waits for, is logged and ends only that one.</summary>
    public static IEnumerator Try(IEnumerator enumerator) => RunThrowingIterator(enumerator);

    /// <summary>Runs a routine on a component as <see cref="RunThrowingIterator"/> does.</summary>
    public static Routine StartThrowingCoroutine(Component host, IEnumerator enumerator, Action<Exception?>? done = null) => host.Run(RunThrowingIterator(enumerator, done));

    /// <summary>Like <see cref="Try"/>, and tells at its end what went wrong, if anything did. It does not hear of what went wrong in another that it waited for.</summary>
    public static IEnumerator RunThrowingIterator(IEnumerator enumerator, Action<Exception?>? done = null)
    {
        // Whoever is stopped on the way still has to tidy up.
        using var end = enumerator as IDisposable;
        Exception? fault;
        while (Advance(enumerator, out fault)) yield return enumerator.Current is IEnumerator nested ? Try(nested) : enumerator.Current;
        done?.Invoke(fault);
    }

    private static bool Advance(IEnumerator enumerator, out Exception? fault)
    {
        fault = null;
        try { return enumerator.MoveNext(); }
        catch (Exception thrown)
        {
            Log.Exception(fault = thrown);
            return false;
        }
    }
}
