/*
 * Checks which text a label or key yields in the language set on the world's SimulaLinguaggio, and
 * that the JSON text tables of the languages agree. Traduzione_UI writes into the TextRenderer on
 * its own object, while StringaTradotta is asked directly.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Doravix.Framework.Tests;

public sealed partial class TextTests
{
    private readonly World world = new();

    [Fact]
    public void A_label_speaks_the_language_of_its_world()
    {
        world.Service<SimulaLinguaggio>().lingua = SystemLanguage.German;
        TextRenderer text = new GameObject("text").Add(new TextRenderer());
        Traduzione_UI translation = text.GameObject.Add(new Traduzione_UI { assetTraduzione = new("common.back"), toUpperCase = true });
        world.Step();
        Assert.Equal("ZURÜCK", text.Text);
        translation.assetTraduzione = new("common.play");
        // Shows the new key at once, without another frame.
        translation.Traduci();
        Assert.Equal("SPIELEN", text.Text);
        // The upper case option holds for a text set by hand too, and the last argument becomes
        // the letter size.
        translation.SetText(SystemLanguage.German, "ip", 3);
        Assert.Equal(("IP", 3), (text.Text, text.Size));
    }

    /// <summary>
    /// The list holds no French text, so French gets its first entry, the English one.
    /// </summary>
    [Theory]
    [InlineData(SystemLanguage.Italian, "CIAO")]
    [InlineData(SystemLanguage.French, "HELLO")]
    public void A_label_with_texts_of_its_own_falls_back_to_the_first(SystemLanguage language, string expected)
    {
        world.Service<SimulaLinguaggio>().lingua = language;
        TextRenderer text = new GameObject("text").Add(new TextRenderer());
        text.GameObject.Add(new Traduzione_UI
        {
            usaStringaGlobale = false,
            listaTraduzioni = [new(SystemLanguage.English, "Hello"), new(SystemLanguage.Italian, "Ciao")],
            toUpperCase = true,
        });
        world.Step();
        Assert.Equal(expected, text.Text);
    }

    [Theory]
    [InlineData(SystemLanguage.Unknown, "common.back", "Back")]
    [InlineData(SystemLanguage.French, "common.nothing-of-this-name", "common.nothing-of-this-name")]
    [InlineData(SystemLanguage.French, "no-such-table.play", "no-such-table.play")]
    public void What_is_missing_falls_back(SystemLanguage language, string key, string expected)
    {
        world.Service<SimulaLinguaggio>().lingua = language;
        // An unknown language reads the English text; a missing key or table gives back the whole
        // key.
        Assert.Equal(expected, new StringaTradotta(key).GetStringaTradotta());
    }

    [Fact]
    public void All_languages_have_the_same_texts_with_the_same_gaps()
    {
        string folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "resources"))) folder = Path.GetDirectoryName(folder)!;
        string texts = Path.Combine(folder, "resources", "texts");
        // English is the yardstick: a table missing in another language throws when read, and a
        // differing key or gap fails the comparison.
        foreach (string table in Directory.GetFiles(Path.Combine(texts, "en")))
        {
            SortedDictionary<string, string> english = Gaps(table);
            foreach (string language in Directory.GetDirectories(texts)) Assert.Equal(english, Gaps(Path.Combine(language, Path.GetFileName(table))));
        }
    }

    /// <summary>
    /// Maps each key to its sorted placeholders: "{1} of {0}" becomes "{0} {1}", so a translation
    /// may reorder them but not drop or add one.
    /// </summary>
    private static SortedDictionary<string, string> Gaps(string table) => new(
        JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(table))!
            // Only some languages need letters of another size.
            .Where(t => !t.Key.EndsWith(".size", StringComparison.Ordinal))
            .ToDictionary(t => t.Key, t => string.Join(' ', Gap().Matches(t.Value).Select(m => m.Value).Order())));

    /// <summary>
    /// Takes {0} and {0:N1}, but not {name}, since a digit must follow the brace.
    /// </summary>
    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Gap();
}
