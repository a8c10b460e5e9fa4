/*
 * Turns a dictionary of preferences into indented JSON bytes and back. Writing passes over the
 * whole dictionary once for each section and picks the values of that section's type. Reading lets
 * the section's name and the JSON kind together decide which type an entry becomes, so the section
 * names tie both directions together. Nothing is kept between calls.
 */
using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Doravix.Engine;

/// <summary>The preferences' file: JSON with one object for each type of value.</summary>
internal static class PreferenceText
{
    /// <summary>
    /// With another name here, the entries that earlier files hold under the old one would be left
    /// out on reading.
    /// </summary>
    private const string Ints = "ints", Floats = "floats", Doubles = "doubles", Texts = "texts";
    private static readonly JsonWriterOptions readable = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] Write(IReadOnlyDictionary<string, object> values)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer, readable))
        {
            json.WriteStartObject();
            Section<int>(json, values, Ints, static (j, v) => j.WriteNumberValue(v));
            // JSON has no number for NaN or the infinities, and the writer throws on them. They go
            // in as text, which Value parses back.
            Section<float>(json, values, Floats, static (j, v) => { if (float.IsFinite(v)) j.WriteNumberValue(v); else j.WriteStringValue(Invariant(v)); });
            Section<double>(json, values, Doubles, static (j, v) => { if (double.IsFinite(v)) j.WriteNumberValue(v); else j.WriteStringValue(Invariant(v)); });
            Section<string>(json, values, Texts, static (j, v) => j.WriteStringValue(v));
            json.WriteEndObject();
        }
        // Only after the writer is disposed has all its output reached the buffer.
        return buffer.WrittenSpan.ToArray();
    }

    /// <summary>Throws <see cref="JsonException"/> if this is no preferences' file. Single entries of a wrong type are left out and named.</summary>
    public static Dictionary<string, object> Read(ReadOnlyMemory<byte> content, List<string> leftOut)
    {
        try
        {
            using var json = JsonDocument.Parse(content);
            return Values(json.RootElement, leftOut);
        }
        // Letters that are none come to light only when a text is read.
        catch (InvalidOperationException fault) { throw new JsonException(fault.Message, fault); }
    }

    private static Dictionary<string, object> Values(JsonElement file, List<string> leftOut)
    {
        if (file.ValueKind != JsonValueKind.Object) throw new JsonException("The file holds no JSON object.");
        // One key has one value, whatever its section: if "volume" stands in "ints" and later in
        // "floats", the float wins.
        var values = new Dictionary<string, object>(StringComparer.Ordinal);
        foreach (JsonProperty section in file.EnumerateObject())
        {
            // A section of the wrong shape rejects the whole file, while a wrong entry costs only
            // itself.
            if (section.Value.ValueKind != JsonValueKind.Object) throw new JsonException($"'{section.Name}' is no JSON object.");
            foreach (JsonProperty entry in section.Value.EnumerateObject())
                if (Value(section.Name, entry.Value) is { } value) values[entry.Name] = value;
                else leftOut.Add(entry.Name);
        }
        return values;
    }

    /// <summary>
    /// Null means left out: 2.5 or 3000000000 under "ints" does not fit an int, and an unknown
    /// section matches no case. The boxed type must be exactly the section's, because Section and
    /// the typed getters test for it.
    /// </summary>
    private static object? Value(string section, JsonElement entry) => (section, entry.ValueKind) switch
    {
        (Ints, JsonValueKind.Number) => entry.TryGetInt32(out int i) ? i : null,
        (Floats, JsonValueKind.Number) => entry.TryGetSingle(out float f) ? f : null,
        (Doubles, JsonValueKind.Number) => entry.TryGetDouble(out double d) ? d : null,
        (Floats, JsonValueKind.String) => float.TryParse(entry.GetString(), System.Globalization.CultureInfo.InvariantCulture, out float f) ? f : null,
        (Doubles, JsonValueKind.String) => double.TryParse(entry.GetString(), System.Globalization.CultureInfo.InvariantCulture, out double d) ? d : null,
        (Texts, JsonValueKind.String) => entry.GetString(),
        _ => null,
    };

    private static void Section<T>(Utf8JsonWriter json, IReadOnlyDictionary<string, object> values, string name, Action<Utf8JsonWriter, T> write)
    {
        json.WriteStartObject(name);
        // Sorting makes equal values give equal bytes, in whatever order they were set.
        foreach ((string key, object value) in values.OrderBy(v => v.Key, StringComparer.Ordinal))
            if (value is T typed)
            {
                json.WritePropertyName(key);
                write(json, typed);
            }
        json.WriteEndObject();
    }

    /// <summary>
    /// Cultures differ in their symbols for NaN and infinity, so this must match the culture that
    /// Value parses with.
    /// </summary>
    private static string Invariant(IFormattable value) => value.ToString(null, System.Globalization.CultureInfo.InvariantCulture);
}
