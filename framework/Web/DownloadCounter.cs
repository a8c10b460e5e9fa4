using System.Collections;
using Doravix.Engine;

/// <summary>Tells a server once that the program was installed. Without an address it does nothing.</summary>
public sealed class DownloadCounter : Component
{
    private const string Registrato = "DownloadCounter_Registrato";
    private const float TempoTimeOut = 20;

    /// <summary>The script that counts.</summary>
    public string urlFilePHP { get; init; } = "";

    /// <summary>Something small on the same server, to see first whether it can be reached. May be left out.</summary>
    public string urlDaTestare { get; init; } = "";

    /// <summary>Seconds of real time before the first attempt.</summary>
    public float delay { get; init; } = 4;

    protected override void Started()
    {
        if (urlFilePHP != "") Run(Conta());
    }

    private IEnumerator Conta()
    {
        yield return Wait.RealSeconds(delay);
        if (World.Preferences.Has(Registrato)) yield break;
        var network = new NetworkManager(this);
        // Unless the server has counted, the next start tries again.
        if (urlDaTestare == "") Registra();
        else network.CheckConnection(Registra, null, urlDaTestare, TempoTimeOut);

        void Registra() => network.ScaricaValore(urlFilePHP, _ => World.Preferences.SetInt(Registrato, 1), tempoTimeOut: TempoTimeOut);
    }
}
