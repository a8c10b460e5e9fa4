/*
 * Keeps one side's flag, and its caption if there is one, in step with CountriesManager. Created
 * subscribes to the event for its side and shows the present country at once, since events only
 * tell of later changes; OnUpdateCountryFlag then follows each change until Destroyed
 * unsubscribes. Without a manager the component does nothing.
 */
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Packages.Countries;

/// <summary>Shows the flag that a side plays for, and the country's name where there is room for it.</summary>
public sealed class PlayerCountryFlag : Component
{
    private const int OneLine = 11;
    /// <summary>
    /// Kept from Created so that Destroyed unsubscribes from the same object.
    /// </summary>
    private CountriesManager? countries;

    public required Player _player { get; init; }
    public required Image _playerFlag { get; init; }
    public Label? Caption { get; init; }

    /// <summary>The name stands in little room: in capitals, and a long one in two lines.</summary>
    public bool IsNarrow { get; init; }

    /// <summary>Adds a flag of a given width.</summary>
    public static PlayerCountryFlag Add(UiBox parent, UiBox place, Player player, Label? name = null, bool isNarrow = false)
    {
        UiBox box = parent.Child($"flag {player}", place);
        return box.GameObject.Add(new PlayerCountryFlag { _player = player, _playerFlag = box.GameObject.Add(new Image()), Caption = name, IsNarrow = isNarrow });
    }

    protected override void Created()
    {
        countries = CountriesManager.instance;
        if (countries is null) return;
        if (_player == Player.RED) countries.OnCountrySelected += OnUpdateCountryFlag;
        else countries.OnCountryRivalSelected += OnUpdateCountryFlag;
        OnUpdateCountryFlag(countries.CountryOf(_player));
    }

    protected override void Destroyed()
    {
        if (countries is null) return;
        // Removing a handler that was never added does nothing, so the side need not be asked.
        countries.OnCountrySelected -= OnUpdateCountryFlag;
        countries.OnCountryRivalSelected -= OnUpdateCountryFlag;
    }

    private void OnUpdateCountryFlag(CountryData country)
    {
        _playerFlag.Picture = country.Flag;
        if (Caption is null) return;
        string name = country.LocalizedName.GetStringaTradotta();
        Caption.Text = IsNarrow ? InTwoLines(name.ToUpperInvariant()) : name;
    }

    /// <summary>
    /// Breaks at the space nearest the middle, the earlier one in a tie, and drops that space.
    /// BOSNIA AND HERZEGOVINA has 22 characters and spaces at 6 and 10; 10 is nearer to 11, so
    /// HERZEGOVINA goes below. A name without a space stays whole.
    /// </summary>
    private static string InTwoLines(string name)
    {
        if (name.Length <= OneLine) return name;
        int[] gaps = [.. Enumerable.Range(0, name.Length).Where(i => name[i] == ' ')];
        if (gaps.Length == 0) return name;
        int gap = gaps.MinBy(i => Math.Abs(i - name.Length / 2));
        return $"{name[..gap]}\n{name[(gap + 1)..]}";
    }
}
