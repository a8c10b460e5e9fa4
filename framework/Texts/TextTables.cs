using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.Text.Json;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>The texts of the program: for every language a folder, in it a table for each topic. They are read when they are first needed and never change.</summary>
internal static class TextTables
{
    private static readonly ConcurrentDictionary<string, FrozenDictionary<string, string>> tables = new();

    /// <summary>The text of a key such as "common.play", which stands as "play" in the table "common".</summary>
    public static string? Find(SystemLanguage lingua, string chiave)
    {
        (string topic, string name) = chiave.Split('.', 2) is [var first, var rest] ? (first, rest) : throw new ArgumentException($"'{chiave}' names no topic.", nameof(chiave));
        return tables.GetOrAdd($"texts/{SystemLanguages.CodeOf(lingua)}/{topic}.json", Read).GetValueOrDefault(name);
    }

    private static FrozenDictionary<string, string> Read(string path)
    {
        try
        {
            if (Resources.Text(path) is { } text) return JsonSerializer.Deserialize<Dictionary<string, string>>(text)!.ToFrozenDictionary();
        }
        catch (JsonException fault)
        {
            EngineLog.Exception(fault, path);
        }
        return FrozenDictionary<string, string>.Empty;
    }
}
