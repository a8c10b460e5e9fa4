using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>A text in all languages of the program, such as <c>new StringaTradotta("common.play")</c>.</summary>
public sealed record StringaTradotta(string chiave)
{
    /// <summary>The text in the present language, in English where it has none yet, else the bare key.</summary>
    public string GetStringaTradotta()
    {
        SystemLanguage lingua = World.Current.Service<SimulaLinguaggio>().lingua;
        if ((TextTables.Find(lingua, chiave) ?? TextTables.Find(SystemLanguage.English, chiave)) is { } text) return text;
        EngineLog.Warning($"There is no text '{chiave}'.");
        return chiave;
    }
}
