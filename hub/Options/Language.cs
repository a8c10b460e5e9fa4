using Doravix.Engine;
using Harrowmint.Shared.Utils;

/// <summary>The language that somebody has chosen, in place of the device's.</summary>
public static class Language
{
    private const string LANGUAGE_PREF = "App.language";

    /// <summary>Those that the program can speak, each with its own name for itself.</summary>
    public static IReadOnlyList<(SystemLanguage Language, string Name)> All { get; } =
    [
        (SystemLanguage.English, "English"), (SystemLanguage.French, "Français"), (SystemLanguage.German, "Deutsch"),
        (SystemLanguage.Italian, "Italiano"), (SystemLanguage.Spanish, "Español"),
    ];

    /// <summary>Speaks as it was chosen last time. Before anything is built that carries words.</summary>
    public static void Recall(World world)
    {
        if (world.Preferences.GetString(LANGUAGE_PREF) is { Length: > 0 } code && SystemLanguages.FromCode(code) is not SystemLanguage.Unknown and var known) Apply(world, known);
    }

    /// <summary>What is built from now on speaks this language, also after the next start.</summary>
    public static void Choose(World world, SystemLanguage lingua)
    {
        world.Preferences.SetString(LANGUAGE_PREF, SystemLanguages.CodeOf(lingua));
        world.Preferences.Flush();
        Apply(world, lingua);
    }

    private static void Apply(World world, SystemLanguage lingua)
    {
        world.Service<SimulaLinguaggio>().lingua = lingua;
        CultureInfoUtil.ApplyLanguage(lingua);
    }
}
