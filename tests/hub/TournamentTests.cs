/*
 * Plays tournaments from the draw of the games to the champion's page, mostly by keys alone. Each
 * test opens the hub with made-up games; OpenWithKeys goes to the tournament page and Play takes
 * one offered game from its start to a given winner. Tournament and Page look up the current state
 * at each use, so they may be read only after the hub is open. Until fails the test when an
 * awaited state does not come within 20 simulated seconds.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Screens;
using Harrowmint.Doravix.Tournaments;

namespace Doravix.Hub.Tests;

/// <summary>Tournaments from the draw to the champion.</summary>
public sealed class TournamentTests : IDisposable
{
    private readonly World world = new(1);
    /// <summary>
    /// Set by each test itself, because the games that the hub opens with differ.
    /// </summary>
    private Controller hub = null!;

    private Tournament Tournament => hub.GameObject.Need<Tournament>();
    private string Page => ControllerMenu.Instance!.menuAperto?.Name ?? "list";

    public void Dispose() => world.Close();

    [Theory]
    [InlineData(20, 5)]
    [InlineData(3, 3)]
    public void Games_for_two_are_drawn_and_repeat_only_if_there_are_too_few(int games, int different)
    {
        // Games 100 and 101 are decoys: one is for a single player, the other is excluded, and
        // neither may be drawn even when only three others are left.
        hub = Hub.Open(world, [.. Enumerable.Range(0, games).Select(i => Game(i)), Game(100, isSingle: true), Game(101, isExcluded: true)]);
        Tournament.SetPlayerVsPlayer();
        IReadOnlyList<Gioco> drawn = Tournament.chosenGames;
        Assert.Equal(5, drawn.Count);
        Assert.Equal(different, drawn.Distinct().Count());
        // Repeats may begin only after all games have had their turn. With three games the draw
        // can be A, B, C, A, B but not A, B, A, C, B.
        Assert.Equal(drawn.Take(different), drawn.Distinct());
        Assert.DoesNotContain(drawn, game => game.isSingle || game.excludeFromTournament);
    }

    [Fact]
    public void Two_friends_play_one_with_keys_alone_and_whoever_stops_begins_anew()
    {
        hub = Hub.Open(world, [.. Enumerable.Range(0, 8).Select(i => Game(i))]);
        OpenWithKeys();
        Press(Key.Enter);
        Assert.Equal("Tournament interval", Page);

        Play(Giocatore.ROSSO);
        Gioco second = Tournament.chosenGames[1];
        Play(null);
        // The draw moved nothing on: after one win the index is still 1, and the same game is
        // offered again.
        Assert.Equal((1, second), (Tournament.GetGameIndex(), Tournament.chosenGames[1]));
        Play(Giocatore.BLU);

        // Out of a running game: first not after all, then really.
        Press(Key.Space);
        Until(() => hub.phase == MatchPhase.Playing);
        // A long Escape opens the question over the running game. Enter takes its first answer,
        // which plays on, and the time scale has to be back at 1; with Down before it, Enter
        // really stops.
        Press(Key.Escape, seconds: 1.2f);
        Assert.True(hub.Overlay.Pages.IsOpen);
        Press(Key.Enter);
        Assert.Equal((false, 1f, MatchPhase.Playing), (hub.Overlay.Pages.IsOpen, world.Clock.TimeScale, hub.phase));
        Press(Key.Escape, seconds: 1.2f);
        Press(Key.Down);
        Press(Key.Enter);
        Until(() => hub.phase == MatchPhase.None);
        Assert.Equal("list", Page);

        OpenWithKeys();
        Press(Key.Enter);
        // Stopping threw the old standing away, so the new tournament begins at game 0.
        Assert.Equal((0, true), (Tournament.GetGameIndex(), Tournament.isPlayingTournament));
        // Blue wins games 0, 2 and 4 and red the other two, which makes 3 to 2 after the fifth.
        for (int i = 0; i < 5; i++) Play(i % 2 == 0 ? Giocatore.BLU : Giocatore.ROSSO);
        Assert.Equal("Tournament result", Page);
        HeadlessHost.Run(world, 9);
        Press(Key.Right);
        Press(Key.Enter);
        Assert.Equal(("list", false), (Page, Tournament.isPlayingTournament));
    }

    [Fact]
    public void The_bot_keeps_its_chosen_strength_and_whoever_wins_more_games_is_champion()
    {
        hub = Hub.Open(world, [.. Enumerable.Range(0, 8).Select(i => Game(i))]);
        OpenWithKeys();
        foreach (Key key in new[] { Key.Down, Key.Enter, Key.Right, Key.Enter }) Press(key);
        // Six games for five points, since the draw in the third place is played again. Blue has 3
        // wins and red 2.
        Giocatore?[] winners = [Giocatore.BLU, Giocatore.ROSSO, null, Giocatore.BLU, Giocatore.ROSSO, Giocatore.BLU];
        foreach (Giocatore? winner in winners)
        {
            Play(winner);
            // Asked after each game, as the choice of opponent and strength must not be lost
            // between them.
            Assert.Equal((true, Difficolta.Hard), (hub.CPU, hub.impostazioneDifficolta));
        }
        // OfType drops the null of the draw, so the score holds the five winners in the order of
        // play.
        Assert.Equal(winners.OfType<Giocatore>(), Tournament.GetRealScore());
        HeadlessHost.Run(world, 9);
        Image champion = world.FindAll<Image>().Single(image => image.Name == "figure" && image.GameObject.Parent!.Name == "hero");
        // Blue is played by the bot here, so the champion has to be the bot's cheering figure.
        Assert.Equal(VictoryArt.Actor(Giocatore.BLU, isBot: true, Mood.Joy, cheers: true).Name, champion.Picture!.Name);

        // Many fill the screen to look at it.
        const float Beside = 1166;
        world.Screen.Resize(1920, .5f, Beside);
        world.Step();
        Transform rays = world.FindAll<Image>().Single(image => image.Name == "rays").Transform;
        // The diagonal is the longest line across the widened screen, so rays that are wider than
        // it span the screen at any angle.
        Assert.True(VictoryArt.Rays.Width * rays.WorldScale.X > new Vector2(Screen.Width + 2 * Beside, 1920).Length());
    }

    [Fact]
    public void One_that_has_lost_its_games_ends_and_leaves_the_list_usable()
    {
        // The only game is for one player, so there is nothing that a tournament could draw.
        hub = Hub.Open(world, [Game(100, isSingle: true)]);
        Tournament.OpenFromBar();
        HeadlessHost.Run(world, .5);
        Tournament.SetPlayerVsPlayer();
        HeadlessHost.Run(world, .5);
        Assert.Equal(("list", false, false), (Page, Tournament.isPlayingTournament, world.Input.Blocked));
    }

    /// <summary>
    /// The number goes into the id, so Game(3) becomes 903_G3 and games with different numbers can
    /// be told apart.
    /// </summary>
    private static Gioco Game(int number, bool isSingle = false, bool isExcluded = false) => new()
    {
        id = $"{900 + number}_G{number}",
        template = static root => root.Add(new OldLevel()),
        immagineHeader = static _ => { },
        coloreSfondoGioco = Palette.Sand,
        isSingle = isSingle,
        excludeFromTournament = isExcluded,
    };

    /// <summary>Up to the bar over the list, and along it to the cup.</summary>
    private void OpenWithKeys()
    {
        for (int i = 0; i < 6; i++) Press(Key.Up);
        Press(Key.Right);
        Press(Key.Left);
        Press(Key.Enter);
        // If the order of the bar changes, the keys end up elsewhere and the test fails here
        // instead of in some later step.
        Assert.Equal("Tournament", Page);
    }

    /// <summary>Plays the game that is offered; nobody as the winner is a draw.</summary>
    private void Play(Giocatore? winner)
    {
        // Enter starts the game only if the page that offers it is open and ready, which is why
        // the end of this method lets half a second pass after the match.
        Press(Key.Enter);
        Until(() => hub.phase == MatchPhase.Playing);
        HeadlessHost.Run(world, .5);
        hub.Vittoria(winner);
        Until(() => hub.phase == MatchPhase.None);
        HeadlessHost.Run(world, .5);
    }

    /// <summary>
    /// The last number is the pause after the key is let go, half a second for menus to settle
    /// before the next key.
    /// </summary>
    private void Press(Key key, float seconds = .05f) => world.Strike(key, seconds, .5f);

    private void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(world, condition, 20));
}
