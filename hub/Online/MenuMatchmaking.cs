using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Online;
using Harrowmint.Doravix.Screens;
using Harrowmint.Packages.Countries;
using Harrowmint.Shared;
using Harrowmint.Shared.NPlayers;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>Draws the country that a bot will play for. The back key ends the search, and then no match begins.</summary>
public sealed class MenuMatchmaking : MenuInterfaccia
{
    private const float Edge = 470;

    private Action? _onCompletedCallback;
    private double began;

    /// <summary>Least and most seconds of a search.</summary>
    public (float Least, float Most) _searchMinDurationRange { get; init; } = (1.2f, 2.4f);

    /// <summary>Seconds in which the rival can be looked at.</summary>
    public float _foundOpponentDelay { get; init; } = 1.5f;

    public bool IsSearching => _onCompletedCallback is not null;

    private FlagReel Reel { get; init; } = null!;
    private Label RivalName { get; init; } = null!;
    private GameObject Bot { get; init; } = null!;
    private ParticleEmitter Sparks { get; init; } = null!;

    public void StartMatchmaking(Action completedCallback)
    {
        StopAllRoutines();
        CountriesManager.instance!.UpdateCountryRival();
        (_onCompletedCallback, began) = (completedCallback, World.Clock.UnscaledTime);
        RivalName.Text = MenuKit.Word("world.search");
        Bot.SetActive(false);
        Entra();
        Reel.Spin();
    }

    /// <summary>There is a connection: the search may end when it has lasted long enough.</summary>
    public void FoundOpponent()
    {
        if (IsSearching && GameObject.IsActive) Run(FoundCo());
        else Log.Info("Menu_Matchmaking is not active in the scene");
    }

    public void StopMatchmaking()
    {
        _onCompletedCallback = null;
        StopAllRoutines();
    }

    public override void Chiudi()
    {
        StopMatchmaking();
        base.Chiudi();
    }

    private IEnumerator FoundCo()
    {
        yield return Wait.Until(() => World.Clock.UnscaledTime - began >= float.Lerp(_searchMinDurationRange.Least, _searchMinDurationRange.Most, World.Random.NextSingle()));
        CountryData rival = CountriesManager.instance!.CountryRival!;
        Reel.Land(rival);
        yield return Wait.Until(() => Reel.HasLanded);
        Sounds.Star.Play();
        Sparks.Play();
        VelmaroTween.Punch(Reel.GameObject, 1.15f).SetIgnoreTimeScale(true);
        RivalName.Text = rival.LocalizedName.GetStringaTradotta();
        Bot.SetActive(true);
        yield return Wait.RealSeconds(_foundOpponentDelay);
        Action? completed = _onCompletedCallback;
        _onCompletedCallback = null;
        // The curtain falls over it.
        completed?.Invoke();
    }

    internal static MenuMatchmaking Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "World match", isWide: true);
        WideGround.Add(page, VictoryArt.Halves);
        UiBox column = MenuKit.Column(page);

        // Above, the rival to be; the bot comes when it knows whom it plays for.
        FlagReel reel = FlagReel.Build(column, new(0, Edge));
        ParticleEmitter sparks = column.Child("sparks", new() { Size = Vector2.Zero, Offset = new(0, Edge) }).GameObject
            .Add(new ParticleEmitter { Particles = Tournaments.TournamentArt.Sparks with { Speed = (300, 900), Burst = 40 } });
        Label rivalName = AddName(column, Edge - 235);
        UiBox bot = column.Child("bot", new() { Size = Vector2.Zero, Offset = new(-330, Edge + 10) }).Pops(0);
        ResultParts.Show(bot, "figure", VictoryArt.Actor(Giocatore.BLU, true, Mood.Cheeky), Vector2.Zero, 330).GameObject.Add(new Hop { Height = 20, Period = 1.2f });
        UiBox sign = bot.Child("sign", new() { Size = new(620, 88), Offset = new(330, 210) });
        SeatArt.AddRibbon(sign, new("world.bot"));

        ResultParts.Show(column, "penguin", VictoryArt.Actor(Giocatore.ROSSO, false, Mood.Joy, cheers: true), new(300, -Edge + 90), 400).GameObject
            .Add(new Hop { Height = 26, Period = 1.1f });
        Label ownName = AddName(column, -Edge - 235);
        PlayerCountryFlag.Add(column, new() { Size = new(FlagReel.FlagWidth, FlagReel.FlagWidth * 2 / 3), Offset = new(0, -Edge) }, Player.RED, ownName);
        MenuKit.Title(column, new() { Size = new(500, 260) }, "VS", 230, Palette.Sun);

        var menu = new MenuMatchmaking { Reel = reel, RivalName = rivalName, Bot = bot.GameObject, Sparks = sparks };
        // Whoever presses Enter once more while they wait does not mean to go back; there is Escape for that.
        MenuKit.Back(page, menu.Chiudi).TakesKeys = false;
        return page.GameObject.Add(menu);
    }

    private static Label AddName(UiBox column, float y) => MenuKit.Title(column, new() { Size = new(960, 120), Offset = new(0, y) }, "", 84, Palette.White);
}
