using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Screens;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>
/// The champion jumps from the pillar into a trophy of its own size, gets the crown, and everybody celebrates.
/// </summary>
internal sealed class ChampionScene : Component
{
    private const float HeroY = 265, HeroSize = 610, TrophyY = -230, TrophySize = 800, CrownY = 308, CrownDrop = 900;
    private const float bodyScaleDuration = .75f, trophyDelay = .1f, trophyScaleDuration = .5f, crownFallDuration = .55f, crownRotationDuration = .9f;
    private static readonly Curve leap = new(new(0, 0), new(.5f, 1), new(1, 0));
    private static readonly Curve trophyScaleCurve = new(new(0, 0, 4, 4), new(.55f, 1.14f), new(.8f, .96f), new(1, 1));
    private static readonly Curve crownFallCurve = new(new(0, 1), new(.62f, 0, -3, 1.2f), new(.8f, .06f), new(1, 0));
    private static readonly Curve crownRotationCurve = new(new(0, 0), new(.2f, 16), new(.45f, -11), new(.7f, 6), new(1, 0));

    private CanvasGroup ground = null!;
    private UiBox hero = null!, party = null!, guests = null!;
    private Image figure = null!, crown = null!, trophy = null!;

    public static ChampionScene Build(UiBox parent, Giocatore champion, bool isBot, IReadOnlyList<Giocatore> score)
    {
        UiBox root = parent.Child("champion", new UiBox()).Span();
        UiBox back = root.Child("ground", new UiBox()).Span();
        back.GameObject.Add(new Image { Color = VictoryArt.GroundOf(champion) });
        ResultParts.AddRays(back, 60);
        ResultParts.Show(back, "glow", VictoryArt.Glow, new(0, 120), 110);

        UiBox column = MenuKit.Column(root);
        UiBox party = column.Child("party", new() { Size = Vector2.Zero });
        Fireworks.Add(party, new(460, 260));
        party.Transform.LocalPosition = new(0, 520, 0);
        UiBox hero = column.Child("hero", new() { Size = Vector2.Zero });
        Image figure = ResultParts.Show(hero, "figure", VictoryArt.Actor(champion, isBot, Mood.Joy, cheers: true), Vector2.Zero, HeroSize);
        Image crown = ResultParts.Show(hero, "crown", VictoryArt.Crown, new(0, CrownY), VictoryArt.CrownSize);
        Image trophy = ResultParts.Show(column, "trophy", VictoryArt.Trophy, new(0, TrophyY), TrophySize);
        UiBox crowd = column.Child("crowd", new() { Size = Vector2.Zero });
        Crowd.Add(crowd, new(-410, -420), new(410, -420), new(-460, -590), new(460, -590), new(-250, -610), new(250, -610));
        AddWords(crowd, champion, score);
        ResultParts.AddConfetti(crowd, root.World.Screen.Height / 2 + 60);
        party.GameObject.SetActive(false);
        crowd.GameObject.SetActive(false);
        hero.Transform.LocalScale = crown.Transform.LocalScale = trophy.Transform.LocalScale = Vector3.Zero;
        return root.GameObject.Add(new ChampionScene
        {
            ground = back.GameObject.Add(new CanvasGroup { Alpha = 0 }),
            hero = hero,
            figure = figure,
            crown = crown,
            trophy = trophy,
            party = party,
            guests = crowd,
        });
    }

    /// <param name="stage">Where both stood until now.</param>
    public IEnumerator PlayCo(TournamentStage stage, Giocatore champion)
    {
        (StageSide from, StageSide other) = (stage[champion], stage[champion.Inverso()]);
        Vector3 start = hero.Transform.Parent!.ToLocal(from.Figure.Transform.Position), goal = new(0, HeroY, 0), otherStart = other.Body.LocalPosition;
        from.Body.LocalScale = Vector3.Zero;
        float small = TournamentStage.FigureSize / HeroSize;
        Sounds.Spring.Play();
        yield return stage.Over(bodyScaleDuration, share =>
        {
            hero.Transform.LocalPosition = Vector3.Lerp(start, goal, share) + new Vector3(0, leap.At(share) * 190, 0);
            hero.Transform.LocalScale = new(float.Lerp(small, 1, share));
            other.Body.LocalScale = new(1 - share);
            ground.Alpha = share;
        });
        other.Body.LocalPosition = otherStart;

        Sounds.Victory.Play();
        Sounds.Cheer.Play();
        party.GameObject.SetActive(true);
        Run(RaiseTrophyCo(stage));
        yield return Wait.RealSeconds(trophyDelay + trophyScaleDuration * .6f);
        guests.GameObject.SetActive(true);
        crown.Transform.LocalScale = Vector3.One;
        bool hasLanded = false;
        yield return stage.Over(crownFallDuration, share =>
        {
            crown.Transform.LocalPosition = new(0, CrownY + crownFallCurve.At(share) * CrownDrop, 0);
            if (share < .62f || hasLanded) return;
            hasLanded = true;
            Sounds.Crown.Play();
        });
        yield return stage.Over(crownRotationDuration, share => crown.Transform.LocalAngle = crownRotationCurve.At(share));
        figure.GameObject.Add(new Hop { Height = 60 });
        crown.GameObject.Add(new Hop { Height = 80, Hangs = .1f, Tips = 12 });
    }

    private IEnumerator RaiseTrophyCo(TournamentStage stage)
    {
        yield return Wait.RealSeconds(trophyDelay);
        Sounds.Star.Play();
        yield return stage.Over(trophyScaleDuration, share => trophy.Transform.LocalScale = new(trophyScaleCurve.At(share)));
    }

    private static void AddWords(UiBox crowd, Giocatore champion, IReadOnlyList<Giocatore> score)
    {
        ResultParts.AddTitle(crowd, new("tournament.champion"), new(0, 790), 190, 1000, Palette.Sun, arch: 44, delay: .1f);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            string wins = FormattableString.Invariant($"{score.Count(winner => winner == side)}");
            Picture badge = new($"tournament/wins {side} {wins}", 100, 100, k => k.Badge(0, 0, 50, side.ToColor(), text: wins), 30);
            UiBox place = crowd.Child("wins", new() { Size = Vector2.Zero, Offset = new(-side.ToForward() * 430, 560) }).Pops(6);
            ResultParts.Show(place, "badge", badge, Vector2.Zero, side == champion ? 170 : 130);
        }
    }
}
