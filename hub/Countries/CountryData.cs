using Doravix.Engine;

namespace Harrowmint.Packages.Countries;

/// <summary>A country with its flag.</summary>
/// <param name="code">Two capital letters, as the system and the look-up tell them.</param>
/// <param name="design">How the flag is drawn, see <see cref="FlagArt"/>.</param>
public sealed class CountryData(string code, CountryRegion region, string design, bool isPopular = false)
{
    public string Code => code;
    public CountryRegion Region => region;

    /// <summary>Met more often than others, by people from everywhere.</summary>
    public bool IsPopular => isPopular;
    public StringaTradotta LocalizedName { get; } = new($"countries.{code}");
    public Picture Flag { get; } = FlagArt.Picture(code, design);

    public override string ToString() => code;
}
