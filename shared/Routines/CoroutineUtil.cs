using System.Collections;

namespace Harrowmint.Shared.Utils;

public static class CoroutineUtil
{
    /// <summary>Runs a routine so that an exception in it, or in one that it waits for, is logged and ends only that one.</summary>
    public static IEnumerator Try(IEnumerator enumerator)
    {
        // Whoever is stopped on the way still has to tidy up.
        using var end = enumerator as IDisposable;
        while (Advance(enumerator)) yield return enumerator.Current is IEnumerator nested ? Try(nested) : enumerator.Current;
    }

    private static bool Advance(IEnumerator enumerator)
    {
        try { return enumerator.MoveNext(); }
        catch (Exception fault)
        {
            Log.Exception(fault);
            return false;
        }
    }
}
