/*
 * Builds the whole scene of the tug of war in one pass. Build sets up camera, mud and flag, then
 * makes the level, then one puller, score sign and button for each side, and last the rope between
 * the two pullers. Rope, flag and hippos hang under one object, which the level gets as its
 * MovingParts; lines, feet and eyes hang under the game itself and so stay out of that movement. A
 * press on a button reaches the level through PullRope.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Lays out the mud hole and tunes taps, lines and bot.</summary>
internal static class TugOfWarTemplate
{
    /// <summary>
    /// Feeds both scoreToWin and maxScore, which must agree.
    /// </summary>
    private const int PullsToWin = 3;
    private const float Line = 2.7f, HippoPlace = 5.8f, HippoSize = 3.8f, FootSize = 1.3f,
        FootAside = .75f, HipHeight = 2.02f, FistsSize = 1.5f, MudSize = 3.2f, ScoreSize = 1.5f, MelonSize = 2.6f;
    /// <summary>
    /// From the mud at the bottom to the effects on top. Fists and eyes take RopeOrder + 1, which
    /// is 13: over the rope at 12, still under the flag at 14.
    /// </summary>
    private const int MudOrder = -8, LineOrder = -7, FootOrder = 8, HippoOrder = 10, RopeOrder = 12, FlagOrder = 14, EffectOrder = 30;
    /// <summary>
    /// Both places are given for a side whose forward is 1; keyPlace is multiplied by the side's
    /// forward, so -1 sends it to the opposite corner.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(-4.1f, -7.6f), keyPlace = new(4.1f, -7.4f);

    private static readonly Particles sweat = new() { Pictures = [TugOfWarArt.Sweat],
        Burst = 2, Duration = 0, Life = (.3f, .5f), Size = (.25f, .45f), EndSize = .6f, Speed = (3, 5), Spread = 170, Gravity = new(0, -12), Radius = .8f };
    private static readonly Particles bubbles = new() { Pictures = [TugOfWarArt.Bubble],
        Rate = 2.5f, Duration = float.PositiveInfinity, Life = (.5f, 1), Size = (.2f, .3f), EndSize = 2.4f, Speed = (0, .2f), Box = new(6.5f, 1.8f), FadeFrom = .85f };
    private static readonly Particles splash = new() { Pictures = [TugOfWarArt.Bubble],
        Burst = 30, Duration = 0, Life = (.5f, .9f), Size = (.3f, .9f), EndSize = .7f, Speed = (4, 13), Spread = 150, Gravity = new(0, -22), Radius = 1 };

    /// <summary>
    /// Has no end of its own, unlike the single bursts of sweat and splash. At 14 a second, living
    /// .5 to .9 seconds, about ten stars are in the air at once.
    /// </summary>
    private static readonly Particles stars = new()
    {
        Pictures = [DizzyStars.Star],
        Rate = 14,
        Duration = float.PositiveInfinity,
        Life = (.5f, .9f),
        Size = (.4f, .8f),
        Speed = (3, 6),
        Spread = 200,
        Gravity = new(0, -6),
        Spin = (-200, 200),
        Radius = 1,
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Meadow, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .1f);
        GameObject mud = game.Child("Mud"), team = game.Child("Rope with hippos"), flag = team.Child("Flag");
        mud.Add(new SpriteRenderer { Picture = TugOfWarArt.Mud, Size = MudSize, Order = MudOrder });
        mud.Add(new ParticleEmitter { Particles = bubbles, PlaysAtOnce = true, Order = LineOrder });
        flag.Add(new SpriteRenderer { Picture = TugOfWarArt.Flag, Size = 2, Order = FlagOrder });

        // Handed to the level while still empty, because a puller needs the level first. The loop
        // below fills it before the level joins the game.
        List<Puller> pullers = [];
        var level = new ControllerPullTheRope
        {
            scoreToWin = PullsToWin,
            maxScore = PullsToWin,
            linesRest = 9,
            linesCreep = 16,
            yMovePerTap = .2f,
            increaseYForHowManyTaps = 10,
            yMovementIncreaseRatio = CurvaAnimazione.Smooth(),
            lerpDelay = .16f,
            delayAfterRoundWin = 2,
            maxDistanceBetweenHeadAndLegs = 1,
            legMovementValue = .85f,
            legMovementAnimationLength = .09f,
            Players = pullers,
            MovingParts = team.Transform,
            RopeFlag = flag.Transform,
            RedWinThreshhold = AddLine(game, Player.RED),
            BlueWinThreshhold = AddLine(game, Player.BLUE),
            Flash = Flash.Add(game, field.X),
            winningSoundEffect = Sounds.Whistle,
            playerTapSoundEffect = [TugOfWarSounds.RedTap, TugOfWarSounds.BlueTap],
            difficultyInvervalEasy = new(.823f, .862f),
            difficultyInvervalMedium = new(.848f, .878f),
            difficultyInvervalHard = new(.862f, .897f),
            difficultyInvervalOnline = new(.855f, .885f),
        };
        // GetValues goes by the enum's numeric order, and AddRope takes the first puller for the
        // lower one.
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            pullers.Add(AddPuller(game, team, level, side));
            ScoreSign.Add(game, side, scorePlace, ScoreSize, TugOfWarArt.Melon, MelonSize);
            HalfField half = HalfField.Add(game, side, field);
            // The place is reckoned for the whole field, but the button is placed within its half,
            // so it is converted to the half's own space first.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * side.ToForward(), 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            pad.onPress.Wire(() => level.PullRope(side.ToPlayer()));
        }
        // Has to wait for the loop, since it measures between the fists of both pullers.
        AddRope(team, pullers);
        game.Add(level);
    }

    private static Transform AddLine(GameObject game, Player player)
    {
        // A child of the game and not of the team, so the line stays put while the rope moves.
        // With a forward of 1 it lies at -2.7, with -1 at 2.7.
        GameObject line = game.ChildAt($"Line {player}", new(0, -Line * player.ToForward()));
        line.Add(new SpriteRenderer { Picture = TugOfWarArt.Line, Size = 2.6f, Color = player.ToColor(), Order = LineOrder });
        return line.Transform;
    }

    private static Puller AddPuller(GameObject game, GameObject team, ControllerPullTheRope level, Giocatore side)
    {
        Player player = side.ToPlayer();
        float forward = side.ToForward(), turn = side.ToReadingAngle();
        // Whoever is drawn upright above the mud holds the rope before the belly.
        bool pullsUp = side == Giocatore.ROSSO || turn != 0;
        GameObject place = team.ChildAt($"Hippo {side}", new(0, -HippoPlace * forward)), body = place.Child("Body"), eyes = game.ChildAt("Eyes", new(0, .25f));
        // Body and eyes turn together, so that both read upright for the same viewer.
        place.Transform.LocalAngle = eyes.Transform.LocalAngle = turn;
        eyes.SetActive(false);
        eyes.Add(new SpriteRenderer { Picture = TugOfWarArt.Peek(player), Size = 2.6f, Order = RopeOrder + 1 });
        Figure hippo = Figure.Add(body, mood =>
            TugOfWarArt.Hippo(player, mood, pullsUp), HippoSize, HippoOrder, moods: [Mood.Happy, Mood.Angry, Mood.Joy, Mood.Shocked, Mood.Sleepy]);
        // With a size of 3.8 the fists sit 2.51 above the middle of the body when it pulls up, and
        // 1.75 below it otherwise.
        body.ChildAt("Fists", new(0, HippoSize * (pullsUp ? .66f : -.46f)))
            .Add(new SpriteRenderer { Picture = TugOfWarArt.Fists(player), Size = FistsSize, Order = RopeOrder + 1 });
        // The feet don't hang under the turned place, so the turn is worked in by hand, and any
        // angle but 0 counts as upside down. A hippo at -5.8 without a turn gets its feet at
        // -7.82; one at 5.8 gets them at 7.82 when turned, at 3.78 when not. This fits the Hips
        // mark only while the team stands at the game's origin.
        float feet = place.Transform.LocalPosition.Y - HipHeight * (turn == 0 ? 1 : -1);
        return place.Add(new Puller
        {
            player = player,
            game = level,
            hippo = hippo,
            body = body,
            Hips = place.Mark("Hips", new(0, -HipHeight, 0)),
            Legs = [.. new[] { -1, 1 }.Select(aside =>
            {
                GameObject foot = game.ChildAt("Foot", new(aside * FootAside, feet));
                foot.Transform.LocalAngle = turn;
                foot.Add(new SpriteRenderer { Picture = TugOfWarArt.Foot(player), Size = FootSize, Order = FootOrder });
                return foot.Transform;
            })],
            FallingOrder = RopeOrder + 1,
            eyesInMud = eyes,
            SweatEffect = body.ChildAt("Sweat", new(0, HippoSize * .3f)).Add(new ParticleEmitter { Particles = sweat, Order = EffectOrder }),
            WinEffect = body.Child("Stars").Add(new ParticleEmitter { Particles = stars, Order = HippoOrder - 1 }),
            splash = game.Child("Splash").Add(new ParticleEmitter { Particles = splash, Order = EffectOrder }),
        });
    }

    /// <summary>From fist to fist.</summary>
    private static void AddRope(GameObject team, List<Puller> pullers)
    {
        // The rope is centred between the fists and reaches half a unit past each. Fists at -3.29
        // and 4.05 give a centre of .38 and a length of 8.34. Were the first puller the higher
        // one, the length would come out too short or negative.
        float low = FistsOf(pullers[0]), high = FistsOf(pullers[1]);
        team.ChildAt("Rope", new(0, (low + high) / 2)).Add(new SpriteRenderer { Picture = TugOfWarArt.Rope, Area = new(.42f, high - low + 1), Order = RopeOrder });

        // The name must match the child made in AddPuller, or this fails on null.
        static float FistsOf(Puller puller) => puller.body.Find("Fists")!.Transform.Position2.Y;
    }
}
