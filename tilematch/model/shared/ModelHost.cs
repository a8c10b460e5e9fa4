namespace Quillster.Mahjong.Shared.Model;

/// <summary>
/// The life of the model: its services and all state that outlives a single level (event hubs, saved
/// records, running numbers). Whoever opens the sub-game creates one, and disposing it leaves nothing behind.
/// </summary>
/// <remarks>
/// The model runs on one thread at a time, and every thread has a host of its own, so levels can be played side by side.
/// Views detach from the model's events when they go, so dispose the host after them.
/// </remarks>
public sealed class ModelHost : IDisposable
{
    [ThreadStatic]
    private static ModelHost? current;

    private readonly Dictionary<Type, object> shared = [];
    private readonly Dictionary<string, int> runningNumbers = [];

    /// <summary>Makes this host the current one; it takes over from a host that was left behind.</summary>
    public ModelHost(ModelServices services)
    {
        Services = services;
        MakeCurrent();
    }

    public static ModelHost Current => current ?? throw new InvalidOperationException("The tile-match model has no host!");

    public ModelServices Services { get; }

    /// <summary>For whoever lets several hosts take turns on a thread, or goes on with one on another thread.</summary>
    public void MakeCurrent() => current = this;

    /// <summary>The host's only object of type <typeparamref name="T"/>, created on first use.</summary>
    public T Shared<T>() where T : class, new()
    {
        if (shared.TryGetValue(typeof(T), out object? existing))
            return (T)existing;
        var created = new T();
        shared.Add(typeof(T), created);
        return created;
    }

    /// <summary>Counts 0, 1, 2, … for each series of names.</summary>
    internal int NextNumber(string series)
    {
        int number = runningNumbers.GetValueOrDefault(series);
        runningNumbers[series] = number + 1;
        return number;
    }

    public void Dispose()
    {
        if (current == this)
            current = null;
    }
}
