using Doravix.Engine;

/// <summary>Raises an event with the start of its object, or every time that is switched on.</summary>
public sealed class EventoTrigger : Component
{
    public bool onStart { get; init; } = true;
    public bool onEnable { get; init; }
    public EventoWrapped evento { get; } = new();

    public void ChiamaEvento() => evento.Invoke();

    protected override void OnEnabled()
    {
        if (onEnable) ChiamaEvento();
    }

    protected override void Started()
    {
        if (onStart) ChiamaEvento();
    }
}
