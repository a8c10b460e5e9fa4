namespace Harrowmint.Shared.Utils;

public static class DelegateUtil
{
    /// <summary>
    /// Raises an event whose subscribers must not stop each other: <c>DelegateUtil.Invoke(OnReady, call =&gt; call(level))</c>. Whoever fails is
    /// logged, and the next is called.
    /// </summary>
    public static void Invoke<T>(T? multicastDelegate, Action<T> call) where T : Delegate
    {
        foreach (T subscriber in Delegate.EnumerateInvocationList(multicastDelegate))
            try { call(subscriber); }
            catch (Exception fault) { Log.Exception(fault); }
    }

    /// <inheritdoc cref="Invoke{T}"/>
    public static void Invoke(Action? multicastDelegate) => Invoke(multicastDelegate, static call => call());
}
