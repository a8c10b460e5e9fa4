/*
 * Plays a finished tournament back and then crowns its champion. UpdateResult clears what an
 * earlier showing left behind, switches the object on and starts ShowCo with the list of winners
 * in playing order. ShowCo replays the games one by one on the TournamentStage, then hands the
 * stage to the ChampionScene, and brings in the buttons last. Build makes the page once; the scene
 * is built anew for each score and kept in a field so that the next reset can destroy it.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>The end of a tournament: all games once more in quick succession, and then the champion.</summary>
public sealed class TournamentResult : MenuInterfaccia
{
    private const float Pause = 1, scoreFillDuration = 2.8f, Breath = .5f;
    private ChampionScene? scene;

    private Tournament Tournament { get; init; } = null!;
    private TournamentStage Stage { get; init; } = null!;
    private GameObject Heading { get; init; } = null!;

    /// <summary>Lies between the stage and the buttons.</summary>
    private UiBox Front { get; init; } = null!;
    private GameObject Buttons { get; init; } = null!;
    private UiBox Again { get; init; } = null!;

    public void UpdateResult(IReadOnlyList<Giocatore> score)
    {
        ResetResult();
        GameObject.SetActive(true);
        Run(ShowCo(score));
    }

    public void StartNewTournament() => Tournament.EnableStartScreen(true);
    public void ReturnToMainMenu() => Tournament.ReturnToMainMenu();
    public override void Chiudi() => ReturnToMainMenu();

    /// <summary>
    /// Undoes what ShowCo leaves at its end: the champion's scene in front, the heading gone and
    /// the buttons out. The stage gets an empty score, so the replay starts from bare bars.
    /// </summary>
    private void ResetResult()
    {
        if (scene.Exists()) scene.GameObject.Destroy();
        Stage.Rest([], Tournament.againstCPU);
        Heading.SetActive(true);
        Buttons.SetActive(false);
    }

    private IEnumerator ShowCo(IReadOnlyList<Giocatore> score)
    {
        int red = score.Count(side => side == Giocatore.ROSSO);
        // The half is rounded down: of 5 games it is 2, so red needs 3 wins, and with 2 the
        // champion is blue.
        Giocatore champion = red > score.Count / 2 ? Giocatore.ROSSO : Giocatore.BLU;
        // The bot plays blue, so the champion is a bot only when blue wins in a game against the
        // CPU.
        scene = ChampionScene.Build(Front, champion, Tournament.againstCPU && champion == Giocatore.BLU, score);
        // Most of its art is first seen in the middle of a leap.
        World.Pictures.Warm(scene.GameObject);
        yield return Wait.RealSeconds(Pause);
        for (int i = 0; i < score.Count; i++)
        {
            Sounds.Point.PlayStep(i, 1);
            Stage[score[i]].Feel(Mood.Joy, cheers: true);
            Stage[score[i].Inverso()].Feel(Mood.Shocked);
            // The wins count this game too: after red, blue, red the third call passes 2. The time
            // is shared out, so 4 games take .7 seconds each.
            yield return Stage.FillCo(i, score[i], score.Take(i + 1).Count(side => side == score[i]), scoreFillDuration / score.Count);
        }
        yield return Wait.RealSeconds(Breath);
        Heading.Scompari();
        yield return scene.PlayCo(Stage, champion);
        Buttons.SetActive(true);
        World.Ui.Choose(Again);
    }

    internal static TournamentResult Build(UiBox pages, Tournament tournament)
    {
        UiBox page = MenuKit.Page(pages, "Tournament result", isWide: true);
        WideGround.Add(page, TournamentArt.Arena);
        UiBox column = MenuKit.Column(page);
        // Makes one bar for each game. A score with more entries than that would reach past the
        // bars in FillCo.
        TournamentStage stage = TournamentStage.Build(column, new(0, -150), tournament.numberOfGames);
        UiBox heading = column.Child("heading", MenuKit.At(40, 140, 1000, 170));
        MenuKit.Title(heading, new() { Size = heading.Size }, MenuKit.Caption("tournament.who"), 120, Palette.Sun, arch: 30);
        heading.GameObject.Add(Transitions.Snap());
        UiBox front = page.Child("front", new UiBox()).Span();
        UiBox buttons = MenuKit.Column(page).Child("buttons", new() { Anchor = new(.5f, 0), Offset = new(0, 130), Size = new(1000, 150) });
        UiBox place = buttons.Child("again", MenuKit.At(40, 0, 730, 150)).Pops(0);
        Bottone again = UiButtons.Crea(place, new() { Size = new(730, 150) }, Palette.Green, MenuKit.Caption("tournament.new"), Glyph.Trophy);
        Bottone home = UiButtons.Crea(buttons.Child("home", MenuKit.At(800, 0, 160, 150)).Pops(1), new() { Size = new(160, 150) }, Palette.Slate, glyph: Glyph.Home);
        var menu = new TournamentResult
        {
            Tournament = tournament,
            Stage = stage,
            Heading = heading.GameObject,
            Front = front,
            Buttons = buttons.GameObject,
            Again = again.GameObject.Need<UiBox>(),
        };
        // Wired after the menu exists, since the taps call its methods.
        again.callback.onTap.Wire(menu.StartNewTournament);
        home.callback.onTap.Wire(menu.ReturnToMainMenu);
        return page.GameObject.Add(menu);
    }
}
