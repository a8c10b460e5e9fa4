using System.Collections;
using Doravix.Engine;

/// <summary>Tells a server once that the program was installed. Without an address it does nothing.</summary>
public sealed class DownloadCounter : Component
{
    private const string Registered = "DownloadCounter_Registrato";
    private const float TimeOut = 20;

    /// <summary>The script that counts.</summary>
    public string urlFilePHP { get; init; } = "";

    /// <summary>Something small on the same server, to see first whether it can be reached. May be left out.</summary>
    public string urlDaTestare { get; init; } = "";

    /// <summary>Seconds of real time before the first attempt.</summary>
    public float delay { get; init; } = 4;

    protected override void Started()
    {
        if (urlFilePHP != "") Run(Count());
    }

    private IEnumerator Count()
    {
        yield return Wait.RealSeconds(delay);
        if (World.Preferences.Has(Registered)) yield break;
        var network = new NetworkManager(this);
        // Unless the server has counted, the next start tries again.
        if (urlDaTestare == "") Register();
        else network.CheckConnection(Register, null, urlDaTestare, TimeOut);

        void Register() => network.ScaricaValore(urlFilePHP, _ => World.Preferences.SetInt(Registered, 1), tempoTimeOut: TimeOut);
    }
}
