using System.Globalization;

namespace Harrowmint.Shared.Utils;

/// <summary>Languages of devices. Those that the program does not speak are served in English.</summary>
public enum SystemLanguage { English, French, German, Italian, Spanish, Chinese, ChineseSimplified, ChineseTraditional, Unknown }

public static class SystemLanguages
{
    /// <summary>The language that the device shows, as it was before the program chose a culture. InstalledUICulture would be the format of dates on Windows.</summary>
    public static SystemLanguage Device { get; } = FromCode(CultureInfo.CurrentUICulture.TwoLetterISOLanguageName);

    public static SystemLanguage FromCode(string code) => code switch
    {
        "en" or "iv" => SystemLanguage.English,
        "fr" => SystemLanguage.French,
        "de" => SystemLanguage.German,
        "it" => SystemLanguage.Italian,
        "es" => SystemLanguage.Spanish,
        "zh" => SystemLanguage.Chinese,
        _ => SystemLanguage.Unknown,
    };

    public static string CodeOf(SystemLanguage language) => language switch
    {
        SystemLanguage.French => "fr",
        SystemLanguage.German => "de",
        SystemLanguage.Italian => "it",
        SystemLanguage.Spanish => "es",
        _ => "en",
    };
}
