/*
 * Lets somebody choose a country from a two-column list and stores the choice in CountriesManager.
 * Build lays out the page with an empty list and puts the menu on it; Entra fills the list once
 * and marks the stored choice at each opening. The rows share one ToggleGroup, and a row that goes
 * on stores its index through its Changed handler. Rows and countries are matched by position
 * alone, so both lists must keep the same order.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Packages.Countries;

/// <summary>The list of countries, of which somebody plays for one. Its rows are made when it is first opened.</summary>
public sealed class MenuCountrySelection : MenuInterfaccia
{
    private const float Margin = 40, Gap = 24, RowHeight = 130, ListTop = 190;
    /// <summary>
    /// Two cells, the gap and both margins fill the screen's width exactly. A cell is 130 - 16 =
    /// 114 high, and the grid gives the 16 back as spacing.
    /// </summary>
    private static readonly Vector2 cell = new((Screen.Width - 2 * Margin - Gap) / 2, RowHeight - 16), flagSize = new(120, 80);

    private readonly List<Toggle> _countryOptions = [];

    private ScrollView List { get; init; } = null!;

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        if (_countryOptions.Count == 0) AddCountryOptions();
        UpdateOptionSelected();
    }

    private void AddCountryOptions()
    {
        CountriesManager countries = CountriesManager.instance!;
        var group = new ToggleGroup();
        for (int i = 0; i < countries.AllCountries.Count; i++)
        {
            // The handlers run after the loop has ended and would otherwise all see the final
            // value of i, so each gets a copy of its own.
            int index = i;
            Toggle option = AddOption(countries.AllCountries[i], group, i == countries.GetCountrySelectedIndex());
            option.Changed += on =>
            {
                if (!on) return;
                Sounds.Tap.Play();
                countries.SetCountrySelected(index);
            };
            _countryOptions.Add(option);
        }
        List.Content.GameObject.Need<GridLayout>().Arrange();
    }

    private Toggle AddOption(CountryData country, ToggleGroup group, bool on)
    {
        UiBox row = List.Content.Child(country.Code, new() { Size = cell });
        GameObject Look(SkiaSharp.SKColor color)
        {
            UiBox look = row.Child("look", new() { Size = cell });
            look.GameObject.Add(new Image { Picture = Skin.Panel(cell.X, cell.Y, color, 30, 10) });
            return look.GameObject;
        }
        GameObject idle = Look(Palette.Cream), chosen = Look(Palette.Sun);
        row.Child("flag", new() { Anchor = new(0, .5f), Offset = new(84, 4), Size = flagSize }).GameObject.Add(new Image { Picture = country.Flag });
        // Offsets point at the middle of a box: the flag ends at 84 + 60 = 144, the words begin at
        // 164 and stop 20 before the cell's end.
        MenuKit.Text(row, new() { Anchor = new(0, .5f), Offset = new(164 + (cell.X - 184) / 2, 4), Size = new(cell.X - 184, cell.Y - 16) },
            country.LocalizedName.GetStringaTradotta(), 36, TextAlign.Left, bold: true);
        return row.GameObject.Add(new Toggle { Group = group, IsOn = on, ShownOn = [chosen], ShownOff = [idle] });
    }

    /// <summary>Brings the chosen one into view.</summary>
    private void UpdateOptionSelected()
    {
        // Whoever has not chosen plays for the whole world.
        int index = Math.Max(CountriesManager.instance!.GetCountrySelectedIndex(), 0);
        // Set without telling, since the Changed handler would play the tap and store index 0 for
        // somebody who has chosen nothing.
        _countryOptions[index].SetOn(true, tells: false);
        World.Ui.Choose(_countryOptions[index].GameObject.Need<UiBox>());
    }

    internal static MenuCountrySelection Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Countries");
        page.Child("ground", new UiBox()).Span().GameObject.Add(new Image { Color = Palette.Lilac });
        ScrollView list = Widgets.List(page, new UiBox().Span(top: ListTop));
        list.Content.GameObject.Add(new GridLayout { Columns = 2, Cell = cell, Padding = new(Margin, 24), Spacing = new(Gap, RowHeight - cell.Y) });
        MenuKit.Title(page, new() { Anchor = new(.5f, 1), Offset = new(30, -90), Size = new(720, 130) }, MenuKit.Caption("world.choose"), 84, Palette.White);
        var menu = new MenuCountrySelection { List = list };
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }
}
