/// <summary>
/// The listeners of an event, of two kinds. A template wires its own with <see cref="Wire"/>: these are the persistent ones, and some
/// events are raised only where there is at least one. Whoever comes later adds a run-time listener. The wired ones are called first.
/// </summary>
public abstract class EventListeners<TAction> where TAction : Delegate
{
    // Copied at every change, so that a listener may add and remove others while it is called.
    private TAction[] listeners = [];
    private int wired;

    protected TAction[] All => listeners;

    public int GetPersistentEventCount() => wired;
    public int GetRuntimeEventCount() => listeners.Length - wired;
    public int GetEventCount() => listeners.Length;

    /// <summary>Connects what belongs to the scene itself: for templates, before anything is played.</summary>
    public void Wire(TAction funzione)
    {
        listeners = [.. listeners.AsSpan(0, wired), funzione, .. listeners.AsSpan(wired)];
        wired++;
    }

    public void Unwire(TAction funzione)
    {
        int place = Array.IndexOf(listeners, funzione, 0, wired);
        if (place < 0) return;
        listeners = [.. listeners.AsSpan(0, place), .. listeners.AsSpan(place + 1)];
        wired--;
    }

    public void AddRuntimeListener(TAction funzione) => listeners = [.. listeners, funzione];

    /// <summary>Puts one listener in place of all others, until somebody calls the result.</summary>
    public Action Intercept(TAction funzione)
    {
        (TAction[] kept, int keptWired) = (listeners, wired);
        (listeners, wired) = ([funzione], 0);
        return () => (listeners, wired) = (kept, keptWired);
    }

    public void RemoveRuntimeListener(TAction funzione)
    {
        int place = Array.LastIndexOf(listeners, funzione);
        if (place >= wired) listeners = [.. listeners.AsSpan(0, place), .. listeners.AsSpan(place + 1)];
    }
}
