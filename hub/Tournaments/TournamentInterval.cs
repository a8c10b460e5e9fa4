using System.Collections;
using System.Globalization;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>Between two games: who leads, and what comes next.</summary>
public sealed class TournamentInterval : MenuInterfaccia
{
    private const float Pause = 1, scoreFillTime = .7f, bodyScaleTime = .8f, bodyHeadDelay = .15f, crownScaleTime = .45f;

    // The winner's figure: crouch, leap, land. A win that only catches up is a smaller joy.
    private static readonly Curve bodyScaleCurve = new(new(0, 1), new(.2f, .84f), new(.45f, 1.24f), new(.72f, .95f), new(1, 1));
    private static readonly Curve bodyScaleDrawCurve = new(new(0, 1), new(.25f, .9f), new(.5f, 1.12f), new(1, 1));
    private static readonly Curve crownAppearCurve = new(new(0, 0, 4, 4), new(.6f, 1.25f), new(1, 1)), crownDisappearCurve = new(new(0, 1), new(.3f, 1.15f), new(1, 0));

    private int shown;

    private TournamentStage Stage { get; init; } = null!;
    private Label Heading { get; init; } = null!;
    private Image NextGameImage { get; init; } = null!;
    private Label NextGameDescription { get; init; } = null!;
    private Label NextGameKind { get; init; } = null!;
    private Bottone Play { get; init; } = null!;
    private Tournament Tournament { get; init; } = null!;

    public void ResetScore() => shown = 0;

    /// <summary>Presents the next game, and what the last one has changed.</summary>
    public void UpdateDescription(IReadOnlyList<Gioco> chosenGames, int currentGameIndex, IReadOnlyList<Giocatore> score, bool isAgain)
    {
        Gioco next = chosenGames[currentGameIndex];
        bool isLast = currentGameIndex == chosenGames.Count - 1;
        Heading.Text = string.Format(CultureInfo.InvariantCulture, MenuKit.Caption("tournament.game"), currentGameIndex + 1, chosenGames.Count);
        NextGameKind.Text = MenuKit.Caption(isAgain ? "tournament.again" : isLast ? "tournament.final" : "tournament.next");
        NextGameImage.Picture = GamePictures.Card(next);
        NextGameDescription.Text = next.descrizione.GetStringaTradotta();
        bool isNew = score.Count > shown;
        shown = score.Count;
        Stage.Rest(isNew ? [.. score.SkipLast(1)] : score, Tournament.againstCPU);
        GameObject.SetActive(true);
        if (isNew) Run(AnimateCo(score));
        World.Ui.Choose(Play.GameObject.Need<UiBox>());
    }

    /// <summary>Whoever cannot wait sees the end at once.</summary>
    public void UpdateWithoutAnimating(IReadOnlyList<Giocatore> score)
    {
        StopAllRoutines();
        Stage.Rest(score, Tournament.againstCPU);
    }

    public override void Chiudi() => Tournament.BackFromInterval();

    private IEnumerator AnimateCo(IReadOnlyList<Giocatore> score)
    {
        yield return Wait.RealSeconds(Pause);
        Giocatore winner = score[^1];
        int wins = score.Count(side => side == winner), lead = 2 * wins - score.Count;
        (StageSide glad, StageSide other) = (Stage[winner], Stage[winner.Inverso()]);
        Sounds.Point.Play(volume: .8f);
        Run(Stage.FillCo(score.Count - 1, winner, wins, scoreFillTime));
        glad.Feel(Mood.Joy, cheers: true);
        other.Feel(Mood.Shocked);
        Curve curve = lead == 0 ? bodyScaleDrawCurve : bodyScaleCurve;
        yield return Stage.Over(bodyScaleTime, share => glad.Body.LocalScale = new(2 - curve.At(share), curve.At(share), 1));
        yield return Wait.RealSeconds(bodyHeadDelay);
        if (lead == 0)
        {
            Sounds.Puff.Play();
            yield return Stage.Over(crownScaleTime, share => other.Crown.LocalScale = new(crownDisappearCurve.At(share)));
        }
        else if (lead == 1)
        {
            Sounds.Crown.Play();
            yield return Stage.Over(crownScaleTime, share => glad.Crown.LocalScale = new(crownAppearCurve.At(share)));
        }
        yield return Wait.RealSeconds(1);
        Stage.Rest(score, Tournament.againstCPU);
    }

    internal static TournamentInterval Build(UiBox pages, Tournament tournament)
    {
        UiBox page = MenuKit.Page(pages, "Tournament interval", isWide: true);
        WideGround.Add(page, TournamentArt.Arena);
        UiBox column = MenuKit.Column(page);
        TournamentStage stage = TournamentStage.Build(column, new(0, 90), tournament.numberOfGames);
        Label heading = MenuKit.Title(column, MenuKit.At(150, 50, 780, 150), "", 96, Palette.Sun, arch: 22);

        const float Top = 1372, Height = 500;
        UiBox panel = MenuKit.Panel(column, MenuKit.At(30, Top, 1020, Height), Palette.Cream);
        UiBox ribbon = column.Child("kind", MenuKit.At(270, Top - 52, 540, 104));
        ribbon.GameObject.Add(new Image { Picture = new("tournament/ribbon", 540, 104, k => k.Ribbon(0, 0, 420, 84, Palette.Sun.Shade(.06f)), 30) });
        Label kind = MenuKit.Title(ribbon, new() { Size = new(380, 90), Offset = new(0, 1) }, "", 46, Palette.White);
        Image card = panel.Child("card", MenuKit.At(40, 88, GamePictures.CardSize.X, GamePictures.CardSize.Y)).GameObject.Add(new Image());
        Label description = MenuKit.Text(panel, MenuKit.At(562, 66, 424, 200), "", 35);
        Bottone play = UiButtons.Crea(panel, MenuKit.At(570, 304, 408, 140), Palette.Green, MenuKit.Caption("common.play"), Glyph.Play, tournament.PlayNextGame);
        var menu = new TournamentInterval
        {
            Tournament = tournament,
            Stage = stage,
            Heading = heading,
            NextGameImage = card,
            NextGameDescription = description,
            NextGameKind = kind,
            Play = play,
        };
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }
}
