using Doravix.Engine;

/// <summary>Fetches a text from an address that the template gives, and passes it on.</summary>
public sealed class ScaricaValoreInternet : Component
{
    private NetworkManager? networkManager;

    public string urlValoreDaScaricare { get; init; } = "";

    /// <summary>Fetches once, with the start of its object.</summary>
    public bool onStart { get; init; }

    /// <summary>Fetches whenever the object becomes active.</summary>
    public bool onEnable { get; init; }
    public EventoWrapped<string> callbackSuccesso { get; } = new();

    /// <summary>Told what went wrong.</summary>
    public EventoWrapped<string> callbackFallimento { get; } = new();

    public void ScaricaValore() => (networkManager ??= new(this)).ScaricaValore(urlValoreDaScaricare, callbackSuccesso.Invoke, callbackFallimento.Invoke);

    protected override void Started()
    {
        if (onStart) ScaricaValore();
    }

    protected override void OnEnabled()
    {
        if (onEnable) ScaricaValore();
    }
}
