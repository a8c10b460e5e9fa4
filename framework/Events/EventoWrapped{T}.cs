using Harrowmint.Shared;

/// <summary>The same as <see cref="EventoWrapped"/>, with something to tell.</summary>
public sealed class EventoWrapped<T> : EventListeners<Action<T>>
{
    public void Invoke(T parametro)
    {
        foreach (Action<T> listener in All)
            try { listener(parametro); }
            catch (Exception fault) { Log.Exception(fault); }
    }
}
