/*
 * Lets the players choose between a match of two and one against the bot. Build lays out the page
 * and gives each of the two buttons a method of the tournament, so a tap goes straight there and
 * not through this menu. The menu itself keeps just the button for two players, which Entra
 * chooses each time the page opens.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Screens;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>The lobby: two friends, or one against the bot.</summary>
public sealed class TournamentStart : MenuInterfaccia
{
    private const float Left = 140, Width = 800, ButtonHeight = 160, Step = 192, Buttons = 1280;

    private UiBox TwoPlayers { get; init; } = null!;

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        // Comes after the base has opened the page, so that the choice falls on a page that has
        // been entered.
        World.Ui.Choose(TwoPlayers);
    }

    internal static TournamentStart Build(UiBox pages, Tournament tournament)
    {
        UiBox page = MenuKit.Page(pages, "Tournament", isWide: true);
        WideGround.Add(page, TournamentArt.Arena);
        UiBox column = MenuKit.Column(page);
        UiBox stage = column.Child("stage", new() { Size = Vector2.Zero, Offset = new(0, 230) });
        ResultParts.Show(stage, "glow", VictoryArt.Glow, Vector2.Zero, 100);
        AddRival(stage, Giocatore.ROSSO);
        AddRival(stage, Giocatore.BLU);
        ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(0, -20), 520).GameObject.Add(new Hop { Height = 34, Period = 1.4f, Tips = 5 });
        MenuKit.Title(column, MenuKit.At(40, 190, 1000, 190), MenuKit.Caption("tournament.title"), 150, Palette.Sun, arch: 34);
        // The translated line takes the number of games at its {0}; the invariant culture keeps
        // the digits alike in all languages.
        string line = string.Format(CultureInfo.InvariantCulture, MenuKit.Word("tournament.line"), tournament.numberOfGames);
        MenuKit.Title(column, MenuKit.At(60, 1060, 960, 100), line, 60, Palette.White);

        // They look over the lower edge.
        Crowd.Add(page.Child("crowd", new() { Anchor = new(.5f, 0), Size = Vector2.Zero }), new(-450, 60), new(450, 60), new(-270, 40), new(270, 40), new(-90, 50), new(90, 50));

        UiBox two = AddButton(column, 0, Palette.Green, MenuKit.Caption("menus.fortwo"), Glyph.Players, tournament.SetPlayerVsPlayer);
        AddButton(column, 1, Palette.Orange, MenuKit.Caption("menus.vsbot"), Glyph.Bot, tournament.SetPlayerVsCPU);
        var menu = new TournamentStart { TwoPlayers = two };
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    /// <summary>
    /// The place counts from 0 downwards: the first button lies at 1280, the second at 1472. With a
    /// height of 160 that leaves a gap of 32.
    /// </summary>
    private static UiBox AddButton(UiBox column, int place, SkiaSharp.SKColor color, string caption, Glyph glyph, Action onTap) =>
        UiButtons.Crea(column, MenuKit.At(Left, Buttons + place * Step, Width, ButtonHeight), color, caption, glyph, onTap).GameObject.Need<UiBox>();

    private static void AddRival(UiBox stage, Giocatore side)
    {
        // The sign of the side's forward direction puts the two rivals on opposite sides of the
        // trophy, 330 from the middle.
        Image figure = ResultParts.Show(stage, $"{side}", VictoryArt.Actor(side, false, Mood.Angry), new(-side.ToForward() * 330, -60), 540);
        figure.GameObject.Add(new Breath { Lead = side == Giocatore.ROSSO ? 0 : .8f });
    }
}
