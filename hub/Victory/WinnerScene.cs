/*
 * Lays out the result of a won match under one root. Build turns the root towards the winner and
 * sets up a scaled stage with rays, hero, trophy, title and points, while AddLoser fills a strip
 * at the opposite edge, or at the lower one when the bot has won. Both use the same scale, so
 * stage and strip shrink together on a short screen. The buttons go to people only, and a beaten
 * bot gets none.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Screens;

/// <summary>
/// The winner has three quarters of the screen and jumps for joy; the other one keeps a strip, a kind word and a button. Between two people
/// each part faces its own edge. Against the bot, red reads everything.
/// </summary>
internal static class WinnerScene
{
    /// <summary>Height of the screen for which the results are laid out.</summary>
    public const float Design = 1920;

    /// <summary>Middle of the loser's strip, from the edge of the screen.</summary>
    private const float StripMiddle = 210;

    /// <summary>The last one is for everything worse.</summary>
    private static readonly string[] comforts = ["soclose", "wellplayed", "nexttime"];

    public static void Build(UiBox root, VictoryScreen screen, Result result, bool offersChoice)
    {
        // Winner has to be set, as Value throws on null: a draw cannot be shown here.
        Giocatore winner = result.Winner!.Value, loser = winner.Inverso();
        bool botWins = result.AgainstBot && winner == Giocatore.BLU, botLoses = result.AgainstBot && !botWins;
        // Turning the whole root lets the offsets below be written once, as the winner sees them,
        // also when a blue person wins.
        if (winner == Giocatore.BLU && !botWins) root.Transform.LocalAngle = 180;
        UiBox ground = root.Child("ground", new UiBox()).Span();
        ground.GameObject.Add(new Image { Color = VictoryArt.GroundOf(winner) });

        // Heights are those of the usual screen; on a shorter one everything shrinks.
        float scale = MathF.Min(1, root.World.Screen.Height / Design);
        UiBox stage = root.Child("stage", new() { Size = Vector2.Zero });
        // A screen 1440 high gives a scale of .75. If the bot wins, .88 makes it .66, and the
        // shift upwards below frees the lower edge for the person's strip.
        stage.Transform.LocalScale = new Vector3(scale * (botWins ? .88f : 1));
        if (botWins) stage.Offset = new(0, 210 * scale);
        if (result.Alone is not null) stage.Offset = new(0, 90 * scale);
        ResultParts.Show(stage, "rays", VictoryArt.Rays, new(0, -50), 100).GameObject.Add(new Spin());
        ResultParts.Show(stage, "glow", VictoryArt.Glow, new(0, -50), 100);

        // Somebody who played alone has no opponent, so there is no strip.
        if (result.Alone is null) AddLoser(root, screen, result, loser, scale, isBelow: botWins, offersChoice && !botLoses);
        ResultParts.AddConfetti(stage, Design / 2 + 40);
        AddHero(stage, winner, botWins);
        string title = botWins ? "hub.botwins" : botLoses ? "hub.youwin" : winner == Giocatore.ROSSO ? "hub.redwins" : "hub.bluewins";
        ResultParts.AddTitle(stage, new(title), new(0, -450), 168, 980, Palette.Sun, arch: 34, delay: .25f);
        // Only a count above 0 is written here; both null and 0 go on to AddScore.
        if (result.Alone is > 0 and var points) ResultParts.AddWords(stage, points.ToString(CultureInfo.InvariantCulture), new(0, -620), 120, 800, Color.White, delay: .4f);
        else ResultParts.AddScore(stage, result, -608);
        // If the bot wins, the person is the loser, and AddLoser has already put the buttons in
        // the strip.
        if (!offersChoice || botWins) return;
        ResultParts.AddAgain(stage, screen, new() { Size = new(600, 140), Offset = new(-110, -800) }, winner.ToSeat());
        ResultParts.AddHome(stage, screen, new() { Size = new(140), Offset = new(350, -800) });
    }

    private static void AddHero(UiBox stage, Giocatore winner, bool isBot)
    {
        GameObject trophy = ResultParts.Show(stage, "trophy", VictoryArt.Trophy, new(345, -130), VictoryArt.TrophySize).GameObject;
        trophy.Add(new Hop { Height = 34, Tips = 7, Delay = .3f });
        GameObject hero = ResultParts.Show(stage, "hero", VictoryArt.Actor(winner, isBot, Mood.Joy, cheers: true), new(-60, -70), VictoryArt.HeroSize).GameObject;
        hero.Add(new Hop());
        float top = isBot ? 250 : 262;
        // Shares the hero's x of -60, so that it stays over the head: 332 above the hero's own
        // offset, or 320 for the bot.
        GameObject crown = ResultParts.Show(stage, "crown", VictoryArt.Crown, new(-60, top), VictoryArt.CrownSize).GameObject;
        crown.Add(new Hop { Hangs = .1f, Tips = 14, Height = 90 });
    }

    /// <summary>
    /// Fills the loser's edge. With isBelow the person has lost to the bot and reads the strip
    /// upright at the bottom; otherwise it lies at the top of the root.
    /// </summary>
    private static void AddLoser(UiBox root, VictoryScreen screen, Result result, Giocatore loser, float scale, bool isBelow, bool offersChoice)
    {
        float edge = isBelow ? 0 : 1;
        UiBox strip = root.Child("strip", new() { Anchor = new(.5f, edge), Size = new Vector2(VictoryArt.Strip(loser).Width, VictoryArt.Strip(loser).Height) });
        strip.GameObject.Add(new Image { Picture = VictoryArt.Strip(loser) });
        // Only the height follows the scale, so the strip keeps its full width on a short screen.
        strip.Transform.LocalScale = new(1, scale, 1);
        if (isBelow) strip.Transform.LocalAngle = 180;

        // The sign leads inwards from either edge: at a scale of .75 the seat lies 157.5 above the
        // lower edge or 157.5 below the upper one.
        UiBox seat = root.Child("loser", new() { Anchor = new(.5f, edge), Offset = new(0, StripMiddle * scale * (isBelow ? 1 : -1)), Size = Vector2.Zero });
        seat.Transform.LocalScale = new(scale);
        // This turn is relative to the root. If blue has won, the root is turned as well, and the
        // two half turns leave red's words upright for red.
        if (!result.AgainstBot) seat.Transform.LocalAngle = 180;
        bool isBot = result.AgainstBot && loser == Giocatore.BLU;
        // Upright at the upper edge, there has to be room for the cloud.
        float sinks = isBot ? 50 : 0;
        ResultParts.Show(seat, "face", VictoryArt.Actor(loser, isBot, Mood.Sad), new(-320, -30 - sinks), VictoryArt.LoserSize);
        Image cloud = ResultParts.Show(seat, "cloud", VictoryArt.Cloud, new(-320, 142 - sinks), VictoryArt.CloudSize);
        cloud.GameObject.Add<Drizzle>();
        cloud.GameObject.Child("rain").Add(new ParticleEmitter { Particles = rain, PlaysAtOnce = true });
        // The lead picks the word: 1 gives the first, 2 the second, 3 or more the last. Equal
        // points would give -1, which the clamp raises to the first.
        int word = Math.Clamp((int)Math.Abs(result.Red - result.Blue) - 1, 0, comforts.Length - 1);
        ResultParts.AddTitle(seat, new($"hub.{comforts[word]}"), new(140, offersChoice ? 64 : 0), 96, 560, Color.White, delay: .4f);
        if (!offersChoice) return;
        // Alone, the button stands under the words at 140; it moves left to 80 when the home
        // button needs the place beside it.
        ResultParts.AddAgain(seat, screen, new() { Size = new(300, 106), Offset = new(isBelow ? 80 : 140, -72) }, loser.ToSeat());
        if (isBelow) ResultParts.AddHome(seat, screen, new() { Size = new(106), Offset = new(330, -72) });
    }

    /// <summary>
    /// At 180 to 220 a second for .5 to .62 seconds, a drop covers roughly 90 to 136 units, enough
    /// to fall from the cloud to the face. The endless duration keeps it raining as long as the
    /// emitter lives.
    /// </summary>
    private static readonly Particles rain = new()
    {
        Pictures = [VictoryArt.Drop],
        Box = new(110, 10),
        Size = (16, 22),
        Speed = (180, 220),
        Direction = -90,
        Spread = 0,
        Life = (.5f, .62f),
        Rate = 14,
        EndSize = .8f,
        Duration = float.PositiveInfinity,
        InWorld = false,
    };
}
