using Doravix.Engine;

/// <summary>Raises an event with the start of its object, or every time that is switched on.</summary>
public sealed class EventoTrigger : Component
{
    public bool onStart { get; init; } = true;
    public bool onEnable { get; init; }
    public EventoWrapped evento { get; } = new();

    /// <summary>Also calls a method by its name, such as "Arbitro.Fischia".</summary>
    public bool usaSendMessage { get; init; }
    public string sendMessage { get; init; } = "";

    public void ChiamaEvento()
    {
        if (usaSendMessage) VelmaroFramework.SendMessage<object>(sendMessage);
        evento.Invoke();
    }

    protected override void OnEnabled()
    {
        if (onEnable) ChiamaEvento();
    }

    protected override void Started()
    {
        if (onStart) ChiamaEvento();
    }
}
