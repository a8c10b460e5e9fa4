using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Screens;

/// <summary>
/// The winner has three quarters of the screen and jumps for joy; the other one keeps a strip at
/// their own edge, and a kind word.
/// </summary>
internal static class WinnerScene
{
    /// <summary>Height of the screen for which the results are laid out.</summary>
    public const float Design = 1920;

    /// <summary>Middle of the loser's strip, from the edge of the screen.</summary>
    private const float StripMiddle = 210;

    public static void Build(UiBox root, Result result)
    {
        Giocatore winner = result.Winner!.Value, loser = winner.Inverso();
        bool botWins = result.AgainstBot && winner == Giocatore.BLU, botLoses = result.AgainstBot && !botWins;
        float turn = winner.ToReadingAngle();
        root.Transform.LocalAngle = turn;
        // Everybody stays at their own edge.
        bool isLoserBelow = winner == Giocatore.BLU && turn == 0;
        UiBox ground = root.Child("ground", new UiBox()).Span();
        ground.GameObject.Add(new Image { Color = VictoryArt.GroundOf(winner) });

        // Heights are those of the usual screen; on a shorter one everything shrinks.
        float scale = MathF.Min(1, root.World.Screen.Height / Design);
        UiBox stage = root.Child("stage", new() { Size = Vector2.Zero, Offset = new(0, (result.Alone is not null ? 90 : isLoserBelow ? 230 : -60) * scale) });
        stage.Transform.LocalScale = new Vector3(scale * (isLoserBelow ? .96f : 1));
        ResultParts.AddRays(stage, -50);
        ResultParts.Show(stage, "glow", VictoryArt.Glow, new(0, -50), 100);

        if (result.Alone is null) AddLoser(root, result, loser, scale, isLoserBelow, loser.ToReadingAngle() - turn);
        ResultParts.AddConfetti(stage, Design / 2 + 40);
        AddHero(stage, winner, botWins);
        string title = botWins ? "hub.botwins" : botLoses ? "hub.youwin" : winner == Giocatore.ROSSO ? "hub.redwins" : "hub.bluewins";
        ResultParts.AddTitle(stage, new(title), new(0, -450), 168, 980, Palette.Sun, arch: 34, delay: .25f);
        if (result.Alone is > 0 and var points) ResultParts.AddWords(stage, points.ToString(CultureInfo.InvariantCulture), new(0, -620), 120, 800, Color.White, delay: .4f);
        else ResultParts.AddScore(stage, result, -620);
    }

    private static void AddHero(UiBox stage, Giocatore winner, bool isBot)
    {
        GameObject trophy = ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(345, -130), VictoryArt.TrophySize).GameObject;
        trophy.Add(new Hop { Height = 34, Tips = 7, Delay = .3f });
        GameObject hero = ResultParts.Show(stage, "hero", VictoryArt.Actor(winner, isBot, Mood.Joy, cheers: true), new(-60, -70), VictoryArt.HeroSize).GameObject;
        hero.Add(new Hop());
        float top = isBot ? 250 : 262;
        GameObject crown = ResultParts.Show(stage, "crown", VictoryArt.Crown, new(-60, top), VictoryArt.CrownSize).GameObject;
        crown.Add(new Hop { Hangs = .1f, Tips = 14, Height = 90 });
    }

    private static void AddLoser(UiBox root, Result result, Giocatore loser, float scale, bool isBelow, float turn)
    {
        float edge = isBelow ? 0 : 1;
        UiBox strip = WideGround.Add(root, width => VictoryArt.Strip(loser, width));
        strip.Anchor = new(.5f, edge);
        strip.Transform.LocalScale = new(1, scale, 1);
        if (isBelow) strip.Transform.LocalAngle = 180;

        UiBox seat = root.Child("loser", new() { Anchor = new(.5f, edge), Offset = new(0, StripMiddle * scale * (isBelow ? 1 : -1)), Size = Vector2.Zero });
        seat.Transform.LocalScale = new(scale);
        seat.Transform.LocalAngle = turn;
        bool isBot = result.AgainstBot && loser == Giocatore.BLU;
        // Upright at the upper edge, there has to be room for the cloud.
        float sinks = turn == 0 && !isBelow ? 50 : 0;
        ResultParts.Show(seat, "face", VictoryArt.Actor(loser, isBot, Mood.Sad), new(-320, -30 - sinks), VictoryArt.LoserSize);
        ResultParts.AddRain(seat, new(-320, 142 - sinks));
        ResultParts.AddTitle(seat, new($"hub.{Comfort(result.Red, result.Blue)}"), new(140, 0), 96, 560, Color.White, delay: .4f);
    }

    /// <summary>Two points are little of twenty-five and much of three.</summary>
    private static string Comfort(long red, long blue)
    {
        (long less, long more) = (Math.Min(red, blue), Math.Max(red, blue));
        if (more == 0) return "wellplayed";
        return more - less <= 1 || less >= .75f * more ? "soclose" : less >= .4f * more ? "wellplayed" : "nexttime";
    }
}
