/*
 * Maps a language to a culture and can make it the default of the process. ApplyLanguage gets its
 * culture from GetCultureInfo, which has Create build it on first demand and keeps it in a shared
 * dictionary. GetCultureInfo alone changes no current culture.
 */
using System.Globalization;

namespace Harrowmint.Shared.Utils;

/// <summary>The culture of each language, and the choice of one for the whole process.</summary>
public static class CultureInfoUtil
{
    private const string Fallback = "en-US";
    private static readonly Dictionary<SystemLanguage, CultureInfo> cultureInfosBySystemLanguage = [];

    public static CultureInfo GetCultureInfo(SystemLanguage language)
    {
        // Held through Create as well, so two threads cannot build the same language twice or
        // write to the dictionary at once.
        lock (cultureInfosBySystemLanguage)
        {
            if (cultureInfosBySystemLanguage.TryGetValue(language, out CultureInfo? known)) return known;
            return cultureInfosBySystemLanguage[language] = Create(language);
        }
    }

    public static void ApplyLanguage(SystemLanguage language)
    {
        _ = SystemLanguages.Device; // Read for good before it changes.
        CultureInfo chosen = GetCultureInfo(language), before = CultureInfo.CurrentCulture;
        // Looks at the calling thread's culture only; on a match the defaults for other threads
        // stay as they are.
        if (before.IetfLanguageTag == chosen.IetfLanguageTag) return;
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentCulture = chosen;
        Log.Info($"Applied CultureInfo {chosen.EnglishName} (was: {before.EnglishName})");
    }

    private static CultureInfo Create(SystemLanguage language)
    {
        string name = language switch
        {
            SystemLanguage.English => "en-US",
            SystemLanguage.French => "fr-FR",
            SystemLanguage.German => "de-DE",
            SystemLanguage.Italian => "it",
            SystemLanguage.Spanish => "es-ES",
            _ => "",
        };
        // Chinese, for one, comes here and gets en-US.
        if (name == "")
        {
            Log.Info($"Unsupported language: {language} - falling back to {Fallback}");
            name = Fallback;
        }
        try { return CultureInfo.GetCultureInfo(name); }
        catch (CultureNotFoundException fault)
        {
            Log.Exception(fault);
            // GetCultureInfo keeps this result too, so a failed name is not tried again.
            return CultureInfo.InvariantCulture;
        }
    }
}
