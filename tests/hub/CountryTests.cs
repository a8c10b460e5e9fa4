/*
 * Checks the table of countries against the translated texts, and the choice of a rival's country
 * against known rolls. Each test builds its own world and CountriesManager, and Dispose closes
 * that world. Dice fixes the first draws, which picks one branch of SortNewCountryRival, and
 * leaves the later draws to a seed, so that many rivals of that branch are seen.
 */
using System.Text.Json;
using Doravix.Engine;
using Harrowmint.Packages.Countries;
using SkiaSharp;

namespace Doravix.Hub.Tests;

/// <summary>The table of countries, and who meets whom.</summary>
public sealed class CountryTests : IDisposable
{
    private readonly World world = new(1);
    private readonly CountriesManager countries;

    public CountryTests() => countries = new GameObject("countries").Add(new CountriesManager());

    public void Dispose() => world.Close();

    [Fact]
    public void Every_country_has_a_flag_that_can_be_drawn_and_a_name_in_each_language()
    {
        using var surface = SKSurface.Create(new SKImageInfo(120, 80));
        var kit = new ArtKit(surface.Canvas);
        foreach (CountryData country in countries.AllCountries) country.Flag.Draw(kit);
        string[] codes = [.. countries.AllCountries.Select(country => country.Code).Order(StringComparer.Ordinal)];
        // Distinct would shorten the list if a code occurred twice.
        Assert.Equal(codes, codes.Distinct());
        // Both lists are sorted the same way, so a missing name fails as much as a name without a
        // country.
        foreach (string language in new[] { "en", "de", "es", "fr", "it" })
            Assert.Equal(codes, JsonSerializer.Deserialize<Dictionary<string, string>>(Resources.Text($"texts/{language}/countries.json")!)!.Keys.Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData(0, 0, "near")]
    [InlineData(50, 1, "near, popular")]
    [InlineData(51, 0, "own")]
    [InlineData(70, 0, "own")]
    [InlineData(71, 0, "popular")]
    [InlineData(90, 0, "popular")]
    [InlineData(91, 0, "any")]
    public void The_roll_decides_where_a_rival_comes_from(int roll, int second, string expected)
    {
        CountryData own = countries.AllCountries.Single(country => country.Code == "IT");
        countries.CountrySelected = own;
        var met = Enumerable.Range(0, 300).Select(seed => countries.SortNewCountryRival(new Dice(seed, roll, second))).ToHashSet();
        // ZZ must not be met even where any country will do, the player's own included.
        IEnumerable<CountryData> all = countries.AllCountries.Where(country => country.Code != "ZZ");
        IEnumerable<CountryData> possible = expected switch
        {
            "near" => all.Where(country => country != own && country.Region == own.Region),
            "near, popular" => all.Where(country => country != own && country.Region == own.Region && country.IsPopular),
            "own" => [own],
            "popular" => all.Where(country => country != own && country.IsPopular),
            _ => all,
        };
        Assert.Subset(possible.ToHashSet(), met);
        // For the own country 1 / 2 is 0, so the single one met is enough.
        Assert.True(met.Count > possible.Count() / 2);
    }

    /// <summary>Its first numbers are known, the others are not.</summary>
    private sealed class Dice(int seed, params int[] known) : Random(seed)
    {
        private int at;

        /// <summary>
        /// Only a draw below 101 or below 2 uses up a known number; a draw with another limit goes
        /// to the seed.
        /// </summary>
        public override int Next(int maxValue) => at < known.Length && maxValue is 101 or 2 ? known[at++] : base.Next(maxValue);
    }
}
