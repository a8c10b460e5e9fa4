using Doravix.Engine;

/// <summary>Tells when a key goes down; the phone's back key and Escape are one.</summary>
public sealed class InputFromKeyboard : Component
{
    public Key tasto { get; init; } = Key.Escape;
    public EventoWrapped callback { get; } = new();

    protected override void Frame()
    {
        if (World.Input.KeyDown(tasto)) callback.Invoke();
    }
}
