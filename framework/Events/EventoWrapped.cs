using Harrowmint.Shared;

/// <summary>An event that knows how many listen to it. A listener that fails is logged and keeps nobody else from being called.</summary>
public sealed class EventoWrapped : Ascoltatori<Action>
{
    public void Invoke()
    {
        foreach (Action listener in Tutti)
            try { listener(); }
            catch (Exception fault) { Log.Exception(fault); }
    }
}
