using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared;
using Harrowmint.Shared.NPlayers;
using Harrowmint.Shared.Utils;
using Harrowmint.Shared.Views;

namespace Harrowmint.Packages.Countries;

/// <summary>Knows all countries, the one that somebody plays for, and draws their rivals.</summary>
public sealed class CountriesManager : SingletonBaseView<CountriesManager>
{
    private const int Rolls = 101;
    private readonly List<CountryData> all = [];

    // Of 100 rivals, how many come from the same region, then from the same country, then from a popular one. The rest comes from anywhere.
    public int _sortSameRegionPercentage { get; init; } = 50;
    public int _sortSameCountryPercentage { get; init; } = 70;
    public int _sortPopularCountryPercentage { get; init; } = 90;

    /// <summary>Nobody ever meets them.</summary>
    public IReadOnlyList<CountryData> _excludeCountriesFromMatchmaking { get; init; } = [CountryTable.Global];

    /// <summary>Nobody in particular, then the others by their names in the present language.</summary>
    public IReadOnlyList<CountryData> AllCountries => all;
    public CountryData? CountrySelected { get; set; }
    public CountryData? CountryRival { get; set; }

    public event Action<CountryData>? OnCountrySelected;
    public event Action<CountryData>? OnCountryRivalSelected;

    /// <summary>What a seat shows.</summary>
    public CountryData CountryOf(Player player) => (player == Player.RED ? CountrySelected : CountryRival) ?? CountryTable.Global;

    /// <summary>Takes the country of the last time, or finds out where the program runs.</summary>
    public void Initialize() => Run(InitializeCo());

    public int GetCountrySelectedIndex() => CountrySelected is { } country ? all.IndexOf(country) : -1;

    public void SetCountrySelected(int countryIndex)
    {
        CountrySelected = all[countryIndex];
        OnCountrySelected?.Invoke(CountrySelected);
        if (DoravixUser.instance.countrySelected == CountrySelected.Code) return;
        DoravixUser.instance.countrySelected = CountrySelected.Code;
        DoravixUser.instance.Save();
    }

    public void UpdateCountryRival()
    {
        CountryRival = SortNewCountryRival(World.Random);
        OnCountryRivalSelected?.Invoke(CountryRival);
    }

    /// <summary>Draws a rival: mostly from somewhere near, sometimes from far away.</summary>
    public CountryData SortNewCountryRival(Random random)
    {
        CountryData[] candidates = [.. all.Except(_excludeCountriesFromMatchmaking)];
        if (CountrySelected is not { Region: not CountryRegion.Other } own) return random.GetItems(candidates, 1)[0];
        int roll = random.Next(Rolls);
        if (roll > _sortSameRegionPercentage && roll <= _sortSameCountryPercentage) return own;
        bool isNear = roll <= _sortSameRegionPercentage, isPopular = isNear ? random.Next(2) == 1 : roll <= _sortPopularCountryPercentage;
        CountryData[] chosen = isNear || isPopular
            ? [.. candidates.Where(country => country != own && (!isNear || country.Region == own.Region) && (!isPopular || country.IsPopular))]
            : candidates;
        return random.GetItems(chosen.Length > 0 ? chosen : candidates, 1)[0];
    }

    /// <summary>A country with its neighbours.</summary>
    public List<CountryData> GetCountriesInRegionOf(CountryData country) => all.FindAll(other => other.Region == country.Region);

    /// <summary>Puts them in the order of the present language.</summary>
    public void Sort()
    {
        StringComparer order = StringComparer.Create(CultureInfoUtil.GetCultureInfo(World.Service<SimulaLinguaggio>().lingua), ignoreCase: true);
        all.Clear();
        all.Add(CountryTable.Global);
        all.AddRange(CountryTable.All.Skip(1).OrderBy(country => country.LocalizedName.GetStringaTradotta(), order));
    }

    protected override void Created()
    {
        base.Created();
        Sort();
    }

    private IEnumerator InitializeCo()
    {
        DoravixUser user = DoravixUser.instance;
        if (user.countrySelected == "")
        {
            Log.Info("CountriesManager detecting country");
            ApplicationUtil.DetectCountryCode(code =>
            {
                Log.Info($"CountriesManager detected country: {code}");
                if (user.countrySelected != "" || code is null or "") return;
                user.countrySelected = code;
                user.Save();
            });
            // Where nobody can tell, until somebody chooses.
            yield return Wait.While(() => user.countrySelected == "");
        }
        SetCountrySelected(Math.Max(all.FindIndex(country => country.Code == user.countrySelected), 0));
    }
}
