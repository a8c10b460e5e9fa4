using System.Text.Json;
using Doravix.Engine;

/// <summary>
/// Values by key, one small file for each. A value can be veiled in Base64 together with its key, and so can the name of the file: mind that
/// the calls differ in what they take for granted about the name.
/// </summary>
public static class SaveManager
{
    public const string cartellaSalvataggio = "saveData", estensione = ".dat";

    private static World World => World.Current;
    private static AppFolder Files => World.Service<Place>().Folder ?? World.Files;

    /// <summary>Where the files are from now on. Without this call they are with the program's own.</summary>
    /// <param name="percorsoSalvataggio">With the program's own files, in the program's folder, or somewhere else.</param>
    /// <param name="percorsoManuale">That other folder.</param>
    public static void Inizializza(TipoPercorsoSalvataggio percorsoSalvataggio = TipoPercorsoSalvataggio.Automatico, string percorsoManuale = "") =>
        World.Service<Place>().Folder = percorsoSalvataggio switch
        {
            TipoPercorsoSalvataggio.Portable => new(AppContext.BaseDirectory),
            TipoPercorsoSalvataggio.Manuale => new(percorsoManuale),
            _ => null,
        };

    /// <summary>The folder of the files; only its name where nothing is written to a disk.</summary>
    public static string PrendiPercorsoSalvataggio() => Path.Combine(Files.Location ?? "", cartellaSalvataggio);

    /// <summary>Returns what was written, or null for an empty key.</summary>
    public static string? Salva<T>(string chiave, T valore, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (valore is DateTime) EngineLog.Warning("SaveManager: Attento! Non salvare direttamente DateTime ma convertilo in long!");
        if (PathOf(chiave, nomeFileCriptato) is not { } path) return null;
        string text = VelmaroFramework.ConvertiInStringa(chiave, valore, valoreCriptato);
        Files.WriteText(path, text);
        return text;
    }

    /// <summary>The value, or the type's default if there is none or its file is damaged.</summary>
    public static T? Carica<T>(string chiave, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (PathOf(chiave, nomeFileCriptato) is not { } path || Files.ReadText(path) is not { } text) return default;
        try
        {
            return VelmaroFramework.ConvertiInOggetto<T>(valoreCriptato ? VelmaroFramework.FromBase64(text) : text);
        }
        catch (Exception fault) when (fault is JsonException or FormatException)
        {
            EngineLog.Exception(fault, path);
            return default;
        }
    }

    public static bool Esiste(string chiave, bool criptato = true) => PathOf(chiave, criptato) is { } path && Files.Exists(path);

    /// <summary>Returns whether there was something to delete.</summary>
    public static bool Cancella(string chiave, bool nomeFileCriptato = true) => PathOf(chiave, nomeFileCriptato) is { } path && Files.Delete(path);

    public static void CancellaTutto()
    {
        foreach (string name in Files.List(cartellaSalvataggio)) Files.Delete(name);
    }

    private static string? PathOf(string chiave, bool criptato)
    {
        if (string.IsNullOrEmpty(chiave))
        {
            EngineLog.Warning("SaveManager: La chiave non può essere vuota!");
            return null;
        }
        string name = criptato ? VelmaroFramework.ToBase64(chiave, safeMode: true) : chiave;
        if (name.Contains('/')) throw new ArgumentException($"'{chiave}' would leave its folder.", nameof(chiave));
        return $"{cartellaSalvataggio}/{name}{estensione}";
    }

    private sealed class Place
    {
        public AppFolder? Folder { get; set; }
    }
}
