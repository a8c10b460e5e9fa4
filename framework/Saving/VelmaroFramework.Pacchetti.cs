using System.Text.Encodings.Web;
using System.Text.Json;

// A value as text, together with its key.
public static partial class VelmaroFramework
{
    private static readonly JsonSerializerOptions compact = new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>As JSON, which can be veiled in Base64.</summary>
    public static string ConvertiInStringa<T>(string chiave, T valore, bool criptato = true)
    {
        string text = JsonSerializer.Serialize(new PacchettoSalvataggio<T>(chiave, valore), compact);
        return criptato ? ToBase64(text) : text;
    }

    /// <summary>The value in such a text, not veiled any more. In an empty one lies the type's default.</summary>
    public static T? ConvertiInOggetto<T>(string stringa) =>
        stringa != "" && JsonSerializer.Deserialize<PacchettoSalvataggio<T>>(stringa, compact) is { } packet ? packet.valore : default;

    // The names of the members are those in the files.
    private sealed record PacchettoSalvataggio<T>(string chiave, T? valore);
}
