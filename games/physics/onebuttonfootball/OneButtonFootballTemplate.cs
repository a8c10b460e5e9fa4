/*
 * Builds the scene of a match in one call to Build: camera and ground, frame and scores, the four
 * men, the arenas, and at last the controller that gets references to them. The order of the steps
 * follows what each needs: the gaze exists before the men, whose eyes are given it, and men,
 * arenas and shout exist before the controller and its party. Measures come from Stage and
 * StageArt, so that what is placed here fits what is drawn there.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Puts players, arenas and curtain together and tunes the match.</summary>
internal static class OneButtonFootballTemplate
{
    public const int GoalsToWin = 5;
    private const float Gravity = -22, KickerPlace = 1.5f, KeeperPlace = 3.7f, ScoreSize = 1.75f, BallHeight = 5.6f, KeysAside = 2.6f, KeysHeight = .9f, ShoutHeight = 4;
    /// <summary>
    /// From back to front. The men take orders from 100 up to 174 (see TubeManTemplate), so the
    /// curtain covers them, and the frame covers the curtain's outer edges. Scores lie just above
    /// the frame that carries their plates.
    /// </summary>
    private const int PlayerOrder = 100, CurtainOrder = 580, FrameOrder = 600, ScoreOrder = 601, AudienceOrder = 610;

    public static void Build(GameObject game)
    {
        game.World.Physics2D.Gravity = new(0, Gravity);
        Camera camera = GameCamera.Add(game, Stage.View, Palette.Lilac, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .2f);
        GameObject frame = game.Child("Frame");
        frame.Transform.Position2 = new(0, Stage.Middle);
        // Size is the width in the world of 100 art units, hence 100 / Unit, about 1.15.
        frame.Add(new SpriteRenderer { Picture = StageArt.Frame, Size = 100 / StageArt.Unit, Order = FrameOrder });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddScore(game, side);

        // False as well when there is no MatchController. Only the blue side is ever given to the
        // bot.
        bool hasBot = MatchController.Instance is { CPU: true };
        GameObject gaze = game.Child("Gaze");
        // Red stands at the negative places, blue at the mirrored ones: keepers at -3.7 and 3.7,
        // kickers at -1.5 and 1.5.
        OneButtonFootballEntity Man(bool isLeft, bool isKeeper) => TubeManTemplate.Build(
            game, isLeft, isKeeper, !isLeft && hasBot, new((isKeeper ? KeeperPlace : KickerPlace) * (isLeft ? -1 : 1), Stage.Floor), gaze.Transform, PlayerOrder);
        // The order counts: the controller below takes the blue kicker from index 2 and the blue
        // keeper from index 3.
        OneButtonFootballEntity[] men = [Man(true, false), Man(true, true), Man(false, false), Man(false, true)];
        IReadOnlyList<GameMode> arenas = ArenaTemplate.Build(game);
        Shout shout = Shout.Add(game, 2.3f, Stage.HalfWidth * 1.8f);
        shout.Transform.Position2 = new(0, ShoutHeight);
        // The casts for the two bots give null where the man was not built as a
        // OneButtonFootballBot.
        var level = new OneButtonFootballController
        {
            scoreToWin = GoalsToWin,
            gameModes = arenas,
            kickerBot = men[2] as OneButtonFootballBot,
            goalKeeperBot = men[3] as OneButtonFootballBot,
            botSettings = BotTable.Rows,
            buttons = new() { [Player.RED] = AddButton(game, Giocatore.ROSSO), [Player.BLUE] = AddButton(game, Giocatore.BLU) },
            aimAssistRatio = new(.8f, .6f, .25f),
            defaultAimAssistRatio = .45f,
            audioRepeatDelay = .08f,
            slowMotionTimeScale = .2f,
            resetDuration = 1.9f,
            ballXAxisSpawnOffset = .9f,
            ballXLimit = Stage.HalfWidth + 1,
            ballStartDirectionVelocity = 1.4f,
            ballStartPosition = new(0, Stage.Floor + BallHeight),
            gaze = gaze.Transform,
            party = game.Add(new GoalParty
            {
                Curtain = AddCurtain(game),
                Shout = shout,
                Audience = AddAudience(game),
                View = camera.GameObject.Need<GameCamera>(),
                Players = [.. men.Select(man => (man.myPlayer, man.Man.Look))],
            }),
        };
        game.Add(level);
    }

    private static SeatPad AddButton(GameObject game, Giocatore side)
    {
        HalfField half = HalfField.Add(game, side, Stage.View);
        SeatPad pad = half.AddButton(Vector2.Zero);
        // Both coordinates take this one factor, so a change of its sign turns the place by half a
        // turn about the middle of the half: 1 gives (2.6, .9), -1 gives (-2.6, -.9).
        float right = -side.ToForward();
        pad.Transform.Position2 = new(right * KeysAside, right * KeysHeight);
        pad.TakesAllAgainstBot = true;
        return pad;
    }

    private static void AddScore(GameObject game, Giocatore side)
    {
        GameObject score = game.Child($"Score {side}");
        // Must land on the plates of StageArt.DrawFrame, which uses the same .62 and the same 10.
        // Art counts y downwards and the world upwards, hence the minus: x is 3.72 to either side,
        // y is 1.3 - 781.7 / 87, about -7.7.
        score.Transform.Position2 =
            new((side == Giocatore.ROSSO ? -1 : 1) * Stage.HalfWidth * .62f, Stage.Middle - (StageArt.Boards + StageArt.ApronHeight / 2 + 10) / StageArt.Unit);
        score.Transform.LocalAngle = side.ToReadingAngle();
        score.Add(new TextRenderer { Text = "0", Style = TextStyle.Bold, Size = ScoreSize, Color = side.ToColor(), Order = ScoreOrder });
        score.Add(new ScoreText { Side = side });
    }

    /// <summary>Heads before the stage, to both sides of the way out.</summary>
    private static Audience AddAudience(GameObject game)
    {
        const float step = Stage.HalfWidth * 2 / 7;
        var heads = new List<Transform>();
        for (int i = 0; i < 7; i++)
        {
            // Seat 3 would stand at x = 0, in the way out. The other six are at about 1.7, 3.4 and
            // 5.1 to each side.
            if (i == 3) continue;
            GameObject seat = game.Child("Seat"), head = seat.Child("Head");
            seat.Transform.Position2 = new((i - 3) * step, -Stage.View.Y / 2 + .55f);
            head.Add(new SpriteRenderer { Picture = StageArt.Head(i), Size = 2.3f, Order = AudienceOrder });
            heads.Add(head.Transform);
        }
        return game.Add(new Audience { Heads = heads });
    }

    private static Curtain AddCurtain(GameObject game)
    {
        // Half the width of one curtain, about 3.17. Closed at half - .05, each curtain reaches
        // .05 over the middle, so no gap shows; at half * 3 its inner edge is 6.3 out, beyond the
        // walls at 6.
        const float half = (StageArt.Right + 30) / StageArt.Unit / 2;
        GameObject place = game.Child("Curtain"), left = place.Child("Left"), right = place.Child("Right");
        place.Transform.Position2 = new(0, Stage.Middle);
        left.Add(new SpriteRenderer { Picture = StageArt.Curtain, Size = 100 / StageArt.Unit, FlipX = true, Order = CurtainOrder });
        right.Add(new SpriteRenderer { Picture = StageArt.Curtain, Size = 100 / StageArt.Unit, Order = CurtainOrder });
        return place.Add(new Curtain { left = left.Transform, right = right.Transform, closed = half - .05f, aside = half * 3 });
    }
}
