/*
 * Builds the hippo level: physics and camera first, then the pool, the controller with its hippos
 * and drop places, and last a button and a score towel for each side. Balls are not made here but
 * later, when the controller's SpawnBall calls the delegate that leads to AddBall. Everything
 * hangs below the game object, where HippoHead searches upwards for the controller. Places are
 * written for a hippo looking up the screen and mirrored by ToForward or a half turn for the
 * other.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Waters;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>Lays out the pool on its terrace and tunes hippos and balls.</summary>
internal static class HipposTemplate
{
    private const int PointsToWin = 18, WallCorners = 48, SpawnPlaces = 6;
    /// <summary>
    /// These belong together: at full lunge the mouth's centre is at -6.3 + 3.5 + 1.95 = -.85, and
    /// its radius of 1.25 takes it .4 past the middle. HipposPerson's limit of .5 relies on that
    /// reach.
    /// </summary>
    private const float WaterRadius = 4.85f, HippoSize = 5, Rest = 6.3f, Lunge = 3.5f, MouthPlace = 1.95f, MouthRadius = 1.25f, BodyRadius = 1.45f, BodyPlace = .95f;
    private const float BallRadius = .56f, BallSize = 1.25f, LumpSize = 1.7f, TowelSize = 2.1f, PointsSize = 1.4f, SpawnRadius = 3.6f;
    private const string BallLayer = "Balls", HippoLayer = "Hippos";
    /// <summary>
    /// Higher orders lie on top. The splash takes BallOrder + 1, the lump and the burp HippoOrder +
    /// 1 and + 2.
    /// </summary>
    private const int PoolOrder = -4, RingOrder = -3, BallOrder = 5, HippoOrder = 20;
    private static readonly Vector2 field = new(11.25f, 20), towel = new(-4.15f, -8.2f), keyPlace = new(3.9f, -8.6f);

    public static void Build(GameObject game)
    {
        PhysicsWorld2D physics = game.World.Physics2D;
        // The pool is seen from above, so nothing may pull the balls to one side.
        physics.Gravity = Vector2.Zero;
        // Slow balls bounce as well.
        physics.BounceThreshold = .2f;
        Camera camera = GameCamera.Add(game, field, Palette.Sand, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .22f);
        GameObject pool = game.Child("Pool");
        // Scales the picture so that its 470 units to the water's edge become 4.85, the radius of
        // the wall below.
        pool.Add(new SpriteRenderer { Picture = HipposArt.Pool, Size = WaterRadius / HipposArt.WaterRadius * 100, Order = PoolOrder });
        // A closed ring of 48 straight pieces. Full bounce without friction lets balls leave it as
        // fast as they came.
        pool.Add(new EdgeCollider { Points = [.. Enumerable.Range(0, WallCorners).Select(i => Around(i, WallCorners, WaterRadius))], Loop = true, Bounciness = 1, Friction = 0 });
        Water.AddRings(game, new(WaterRadius), RingOrder);
        // Some values work on each other. A nudge comes every 1.5 seconds divided by the ball
        // count, so every .125 with 12 balls. With a difference of 1, a colour is forced only once
        // the other leads by 2. The search box lies at positive y, before blue's hippo, the one
        // the bot moves.
        var level = new ControllerHippoPool
        {
            bothDecide = true,
            punteggioPerVincere = PointsToWin,
            _spawnABallEverySeconds = .45f,
            _randomSpeedAddToBalls = 60,
            _randomSpeedAddTempo = 1.5f,
            _speedLimit = 4.5f,
            minimumBallCountNeededForRandomSpeedsToStart = 2,
            _initializeSpeed = new(120, 240),
            maxBallCount = 12,
            maxBallDifference = 1,
            scoreForEatingRightBall = 1,
            punishmentForEatingWrongBall = -1,
            cpuMinimumDelayBetweenEachAttempt = new(1.7f, 1.05f, .55f),
            overlapPostion = new(0, 2.2f),
            overlapSpace = new(2, 3.6f),
            ballsLayermask = game.World.Layers.Mask(BallLayer),
            _hippos = [AddHippo(game, Giocatore.ROSSO), AddHippo(game, Giocatore.BLU)],
            _ballsSpawnLocations = [.. Enumerable.Range(0, SpawnPlaces).Select(i => game.Mark("Drop", new(Around(i, SpawnPlaces, SpawnRadius), 0)))],
            _ballPrefab = (color, place) => AddBall(game, color, place),
            poolRadius = WaterRadius,
            scoreEffect = game.Add(new ScoreEffect
            {
                textColorForGainingScoreForRed = Palette.Red.Tint(.25f),
                textColorForGainingScoreForBlue = Palette.Blue.Tint(.25f),
                textColorForLosingScore = Palette.Lime,
                size = 1.2f,
                scoreAnimationLength = .45f,
                scoreScaleCurve = CurvaAnimazione.BackOut(),
                scoreAnimationFadeCurve = CurvaAnimazione.Logaritmica(),
                scoreAnimationYMoveCurve = CurvaAnimazione.Logaritmica(),
                YMoveScoreAnimationEffectValue = 1.4f,
            }),
            intervalloDifficoltaEasy = new(.68f, .84f),
            intervalloDifficoltaMedium = new(.83f, .94f),
            intervalloDifficoltaHard = new(.93f, 1),
            onlineDifficultyRange = new(.86f, .97f),
        };
        // The hippos already exist by now, as the initializer made them. HippoHead looks up its
        // controller only on first use, so this order is enough.
        game.Add(level);
        foreach (Hippo hippo in level._hippos)
        {
            HalfField half = HalfField.Add(game, hippo.color, field);
            // keyPlace is meant for the whole field, so it is mirrored first and then turned into
            // the half's own coordinates.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * hippo.color.ToForward(), 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            // Each round of the loop has its own hippo variable, so each button keeps its side.
            pad.onPress.Wire(() => level.MoveHippo(hippo.color));
            ScoreSign.Add(game, hippo.color, towel, PointsSize, HipposArt.Towel, TowelSize);
        }
    }

    /// <summary>
    /// Index 0 lies to the right and the rest follow counterclockwise. Of six drop places at 3.6,
    /// number 1 is at about (1.8, 3.12).
    /// </summary>
    private static Vector2 Around(int index, int count, float radius)
    {
        (float sin, float cos) = MathF.SinCos(index * MathF.Tau / count);
        return new Vector2(cos, sin) * radius;
    }

    private static Hippo AddHippo(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        // The mouth starts inactive and catches nothing until a lunge opens it.
        GameObject thing = game.Child($"Hippo {side}"), mouth = thing.Child("Mouth", active: false), lump = thing.Child("Lump", active: false), nose = thing.Child("Nose");
        thing.Layer = game.World.Layers[HippoLayer];
        // Set before the hippo starts, because Started keeps this place as the one each lunge
        // returns to.
        thing.Transform.LocalPosition = new(0, -forward * Rest, 0);
        thing.Transform.LocalAngle = forward > 0 ? 0 : 180;
        mouth.Transform.LocalPosition = new(0, MouthPlace, 0);
        // The burp needs a child of its own: when it plays, the mouth has long been closed and
        // inactive.
        nose.Transform.LocalPosition = new(0, MouthPlace, 0);
        // Sits on the hippo itself, where Hippo looks for it. A lunge disables it, so that balls
        // get to the mouth instead of bouncing off.
        thing.Add(new CircleCollider { Radius = BodyRadius, Offset = new(0, BodyPlace), Bounciness = 1, Friction = 0 });
        mouth.Add(new CircleCollider { Radius = MouthRadius, IsTrigger = true });
        mouth.Add(new HippoHead { hippoColor = side });
        lump.Add(new SpriteRenderer { Picture = HipposArt.Lump(side), Size = LumpSize, Order = HippoOrder + 1 });
        // Of the .42 seconds, the curve spends about .19 going out, .04 at full reach and .19
        // coming back.
        return thing.Add(new Hippo
        {
            color = side,
            _reachingAnimationLength = .42f,
            _hipposYMoveAmount = Lunge,
            _handAttackForwardMoveCurve = Curve.Through((0, 0), (.45f, 1), (.55f, 1), (1, 0)),
            openMouth = mouth,
            figure = Figure.Add(thing, mood => HipposArt.Look(side, mood), HippoSize, HippoOrder, poses: [HipposArt.Open(side), HipposArt.Chew(side), HipposArt.Sick(side)]),
            lump = lump,
            burp = nose.Add(new ParticleEmitter { Particles = Burp(forward), Order = HippoOrder + 2 }),
            _waterEffect = Water.AddSplash(game, HippoSize * .6f, BallOrder + 1),
        });
    }

    /// <summary>One big bubble and its children.</summary>
    private static Particles Burp(float forward) => new()
    {
        Pictures = [HipposArt.Bubble],
        Burst = 5,
        Duration = 0,
        Size = (.35f, 1.1f),
        EndSize = 1.5f,
        Speed = (1, 2.4f),
        Direction = 90,
        Spread = 60,
        Drag = 1,
        Life = (.7f, 1.3f),
        FadeFrom = .9f,
        Gravity = new(0, forward * .8f),
        Box = new(.8f, .2f),
    };

    private static PoolBall AddBall(GameObject game, Giocatore color, Vector2 place)
    {
        // Stays inactive until all its components are in place, and is switched on just before it
        // is returned, so SpawnBall pushes a live body.
        GameObject ball = game.Child($"Ball {color}", active: false), look = ball.Child("Look");
        ball.Layer = game.World.Layers[BallLayer];
        ball.Transform.LocalPosition = new(place, 0);
        look.Add(new SpriteRenderer { Picture = HipposArt.Ball(color), Size = BallSize, Order = BallOrder });
        ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = 1, Friction = 0 });
        // NudgeBall pushes balls that have nearly stopped, so their bodies must not fall asleep.
        PoolBall made = ball.Add(new PoolBall { color = color, body = ball.Add(new Body2D { CanSleep = false }), look = look });
        ball.SetActive(true);
        return made;
    }
}
