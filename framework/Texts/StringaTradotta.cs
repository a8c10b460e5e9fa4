using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>A text in all languages of the program, such as <c>new StringaTradotta("common.play")</c>.</summary>
public sealed record StringaTradotta(string chiave)
{
    /// <summary>The size that its letters need in the present language, under the same name with ".size" at its end; 0 where they need no other.</summary>
    public int GetResize()
    {
        string? size = TextTables.Find(World.Current.Service<SimulaLinguaggio>().lingua, chiave + ".size");
        return int.TryParse(size, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    /// <summary>The text in the present language, in English where it has none yet, else the bare key.</summary>
    public string GetStringaTradotta()
    {
        SystemLanguage lingua = World.Current.Service<SimulaLinguaggio>().lingua;
        if ((TextTables.Find(lingua, chiave) ?? TextTables.Find(SystemLanguage.English, chiave)) is { } text) return text;
        EngineLog.Warning($"There is no text '{chiave}'.");
        return chiave;
    }
}
