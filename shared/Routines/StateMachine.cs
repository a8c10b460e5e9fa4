namespace Harrowmint.Shared;

/// <summary>A state that only changes from where the caller believes it to be. Safe to use from any thread.</summary>
public sealed class StateMachine<T>(T initialState) where T : struct, Enum
{
    private readonly Lock stateLock = new();
    private T current = initialState;

    public T state
    {
        get
        {
            lock (stateLock) return current;
        }
    }

    public bool IsIn(params ReadOnlySpan<T> states) => states.Contains(state);

    /// <summary>True if the state was <paramref name="from"/>, and is <paramref name="to"/> now. Otherwise nothing changes but the log.</summary>
    public bool Transition(T from, T to)
    {
        T found;
        lock (stateLock)
        {
            found = current;
            if (EqualityComparer<T>.Default.Equals(found, from))
            {
                current = to;
                return true;
            }
        }
        Log.Warning($"Wrong state when going to {to}: {found} instead of {from}");
        return false;
    }
}
