using System.Text.Encodings.Web;
using System.Text.Json;
using Doravix.Engine;

/// <summary>
/// Values by key, one small file for each. A value can be veiled in Base64 together with its key, and so can the name of the file: mind that
/// the calls differ in what they take for granted about the name.
/// </summary>
public static class SaveManager
{
    public const string cartellaSalvataggio = "saveData", estensione = ".dat";

    private static readonly JsonSerializerOptions compact = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static AppFolder Files => World.Current.Files;

    /// <summary>Returns what was written, or null for an empty key.</summary>
    public static string? Salva<T>(string chiave, T valore, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (PathOf(chiave, nomeFileCriptato) is not { } path) return null;
        string text = JsonSerializer.Serialize(new PacchettoSalvataggio<T>(chiave, valore), compact);
        if (valoreCriptato) text = VelmaroFramework.ToBase64(text);
        Files.WriteText(path, text);
        return text;
    }

    /// <summary>The value, or the type's default if there is none or its file is damaged.</summary>
    public static T? Carica<T>(string chiave, bool valoreCriptato = true, bool nomeFileCriptato = false)
    {
        if (PathOf(chiave, nomeFileCriptato) is not { } path || Files.ReadText(path) is not { } text) return default;
        try
        {
            if (valoreCriptato) text = VelmaroFramework.FromBase64(text);
            return JsonSerializer.Deserialize<PacchettoSalvataggio<T>>(text, compact) is { } packet ? packet.valore : default;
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

    // The names of the members are those in the files.
    private sealed record PacchettoSalvataggio<T>(string chiave, T? valore);
}
