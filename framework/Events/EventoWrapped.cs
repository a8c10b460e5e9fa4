using Harrowmint.Shared;

/// <summary>An event that knows how many listen to it. A listener that fails is logged and keeps nobody else from being called.</summary>
public sealed class EventoWrapped : EventListeners<Action>
{
    public void Invoke()
    {
        foreach (Action listener in All)
            try { listener(); }
            catch (Exception fault) { Log.Exception(fault); }
    }
}
