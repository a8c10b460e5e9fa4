/*
 * Builds the scene: a HoopsManager, two lanes with a ball and a view each, and the controller that
 * ties them together. Every lane gets a floor, a camera that follows its ball, rows of scenery
 * that slide at different speeds, a score and a button. AddHoop is not called here but handed to
 * the HoopsManager, which uses it to make hoops. The controller is added last, as it needs the
 * hoops and both balls.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Lays out both lanes over the roofs and tunes balls, hoops and bot.</summary>
internal static class DunkShotsTemplate
{
    private const int PointsToWin = 15, Tiles = 4;
    /// <summary>
    /// RimPlace is half the distance between the two ends of the rim. The lanes are 60 apart while
    /// a view is under 9 high, so neither shows the other.
    /// </summary>
    private const float DistanceBetweenLanes = 60, Floor = -3.35f, LaneLength = 20000,
        BallRadius = .5f, BallSize = 1.35f, WingSize = 1.15f, RimPlace = 1.02f, RimRadius = .09f, HoopSize = 1.05f;
    private const float CameraOffset = 1.9f, RoofSize = 1.6f, CloudSize = 1.3f, MoonSize = 1.9f, ScoreSize = 1;
    /// <summary>
    /// The ball lies between the back and the front of a hoop, which makes it seem to fall through
    /// the ring.
    /// </summary>
    private const int SkyOrder = -50, BackOrder = 5, BallOrder = 20, FrontOrder = 30, EffectOrder = 40;
    private static readonly Vector2 view = new(9.6f, 8.53f), moonPlace = new(3.6f, 7.25f), keyPlace = new(-3.5f, .8f);

    /// <summary>
    /// Duration 0 leaves just the burst: two feathers a flap, sent downwards within a wide spread.
    /// </summary>
    private static readonly Particles puff = new()
    {
        Pictures = [DunkShotsArt.Feather],
        Burst = 2,
        Duration = 0,
        Life = (.4f, .7f),
        Size = (.2f, .35f),
        EndSize = .6f,
        Speed = (1, 3),
        Direction = -90,
        Spread = 120,
        Drag = 2,
        Angle = (0, 360),
        Spin = (-300, 300),
    };

    private static readonly Particles stars = new()
    {
        Pictures = [DizzyStars.Star],
        Burst = 12,
        Duration = 0,
        Life = (.4f, .8f),
        Size = (.3f, .65f),
        Speed = (3, 8),
        Drag = 3,
        Spin = (-300, 300),
    };

    public static void Build(GameObject game)
    {
        HoopsManager hoops = game.Add(new HoopsManager
        {
            hoopPrefab = AddHoop,
            distanceBetweenHoops = [7, 7, 7],
            hoopSpawnPosition = 7,
            HoopDespawnPosition = -5.5f,
            hoopMinY = -1.25f,
            hoopMaxY = 1.5f,
            minRotation = -14,
            maxRotation = 14,
            hoopBatchSize = 3,
        });
        BallController red = AddLane(game, Giocatore.ROSSO), blue = AddLane(game, Giocatore.BLU);
        // The tables hold one entry for each difficulty. A calculated value below .35 picks the
        // first, above .65 the last and the rest the middle one, which is also where the .5 of a
        // game for two people lands.
        var level = new ControllerDunkShots
        {
            bothDecide = true,
            scoreToWin = PointsToWin,
            Player1 = red,
            Player2 = blue,
            HoopsManager = hoops,
            BallConfigs = new() { MaxBallHeight = 1.4f },
            AIConfigs = new() { DelayBetweenJumps = [new(.28f, .48f), new(.1f, .25f), new(.11f, .23f)], ChanceToJumpOut = [.12f, .02f, 0] },
            hoopsSize = [1.2f, 1.1f, 1.05f],
            difficultyInvervalEasy = new(.05f, .35f),
            difficultyInvervalMedium = new(.36f, .64f),
            difficultyInvervalHard = new(.65f, 1),
            difficultyInvervalOnline = new(.6f, .9f),
        };
        game.Add(level);
    }

    /// <summary>Each ball has a lane of its own, so that they never meet.</summary>
    private static BallController AddLane(GameObject game, Giocatore side)
    {
        GameObject lane = game.ChildAt($"Lane {side}", new(0, side == Giocatore.ROSSO ? 0 : DistanceBetweenLanes)), eye = lane.Child("View");
        // Without friction the ball keeps its forward speed when it touches down. At the fastest
        // default speed of 4 units a second the floor lasts 20000 / 4 = 5000 seconds.
        lane.Add(new EdgeCollider { Points = [new(-20, Floor), new(LaneLength, Floor)], Bounciness = .45f, Friction = 0 });
        BallController ball = AddBall(lane.Child("Ball"), side.ToPlayer());
        HalfField half = HalfField.AddView(eye, side, view, Palette.Lilac);
        GameGround.Add(half.View!, Pattern.Shapes, .12f);
        eye.Transform.LocalPosition = new(CameraOffset, 0, 0);
        // Ball and view are both children of the lane, so the camera can compare their local
        // places.
        eye.Add(new CameraController { target = ball.Transform, offset = CameraOffset });
        // The rows go from far to near. The last has a nearness of 1 and so stands still in the
        // world, which the ball needs to seem to roll on it.
        AddRow(eye, DunkShotsArt.Clouds, .1f, .9f, CloudSize, .45f, SkyOrder);
        AddRow(eye, DunkShotsArt.FarRoofs, .2f, Floor + 1.3f, RoofSize, .4f, SkyOrder + 1);
        AddRow(eye, DunkShotsArt.FarRoofs, .4f, Floor + .3f, RoofSize * 1.3f, .75f, SkyOrder + 2);
        AddRow(eye, DunkShotsArt.Roofs, 1, Floor, RoofSize, 1, SkyOrder + 3);
        ScoreSign.Add(half, moonPlace, ScoreSize, DunkShotsArt.Moon, MoonSize);
        // The controller is looked up at the press, as it does not exist yet while the lanes are
        // built. The ball's Id is read then too, because Init sets it later.
        half.AddButton(keyPlace).onPress.Wire(() => game.Need<ControllerDunkShots>().InputJump(ball.Id));
        return ball;
    }

    private static void AddRow(GameObject eye, Picture picture, float nearness, float height, float size, float alpha, int order)
    {
        // For a size of 1.6 a tile is 600 * 1.6 / 100 = 9.6 units wide.
        float width = DunkShotsArt.RowWidth * size / 100;
        GameObject row = eye.ChildAt("Row", new(0, height));
        // The first tile stands one width to the left. DunkShotsBackground shifts the row by less
        // than one width, so the four still fill the view: clouds 7.8 wide reach 19.5 to the
        // right, and 11.7 at the full shift, where the view ends at 4.8.
        for (int i = 0; i < Tiles; i++)
            row.ChildAt("Tile", new((i - 1) * width, 0)).Add(new SpriteRenderer { Picture = picture, Size = size, Color = Color.White.WithAlpha(alpha), Order = order });
        row.Add(new DunkShotsBackground { parallaxFactor = nearness, width = width });
    }

    private static BallController AddBall(GameObject thing, Player player)
    {
        Color color = player.ToColor();
        thing.Add(new SpriteRenderer { Picture = DunkShotsArt.Ball(player), Size = BallSize, Order = BallOrder });
        thing.Add(new TrailRenderer { Time = .3f, StartWidth = .8f, StartColor = color.WithAlpha(.5f), EndColor = color.WithAlpha(0), Order = BallOrder - 3 });
        thing.Add(new CircleCollider { Radius = BallRadius, Bounciness = .45f, Friction = 0 });
        // An object of its own, so that BallWings can hold it upright while the ball above it
        // rolls.
        GameObject wings = thing.Child("Wings");
        // The body may not sleep, so it stays in the simulation even when the ball lies still.
        return thing.Add(new BallController
        {
            player = player,
            body = thing.Add(new Body2D { CanSleep = false }),
            wings = wings.Add(new BallWings { FrontWing = AddWing(wings, 1), BackWing = AddWing(wings, -1), FlapRotation = -55 }),
            jumpParticle = thing.Child("Feathers").Add(new ParticleEmitter { Particles = puff, Order = BallOrder - 2 }),
            scoreParticle = thing.Child("Stars").Add(new ParticleEmitter { Particles = stars, Order = EffectOrder }),
        });
    }

    private static GameObject AddWing(GameObject wings, int side)
    {
        // Two objects, because the outer one holds the place and the mirroring and the inner one
        // the beat; the tweens turn only the inner one.
        GameObject place = wings.ChildAt("Wing", new(side * .42f, .12f)), wing = place.Child("Feathers");
        place.Transform.LocalScale = new(side, 1, 1);
        // The pivot is close to the left edge, where the wing has its root, so it swings from
        // there and not about its middle.
        wing.Add(new SpriteRenderer { Picture = DunkShotsArt.Wing(side > 0), Size = WingSize, Pivot = new(.05f, .45f), Order = BallOrder - 1 });
        return wing;
    }

    private static Hoop AddHoop(GameObject thing, HoopsManager manager)
    {
        GameObject area = thing.Child("Inside");
        // 1.53 wide and .3 high, so it ends short of the rim on both sides. As a trigger it
        // reports the ball without stopping it.
        area.Add(new BoxCollider { Size = new(RimPlace * 1.5f, .3f), Offset = new(0, -.1f), IsTrigger = true });
        // Only the two small circles at the ends of the rim are solid. They leave 2 * (1.02 - .09)
        // = 1.86 units for a ball 1 unit wide, before the hoop is scaled. The sprites get no
        // picture yet, as that depends on the player.
        var hoop = new Hoop
        {
            manager = manager,
            scoreArea = area,
            rim = [.. new[] { -1, 1 }.Select(side => thing.Add(new CircleCollider { Radius = RimRadius, Offset = new(side * RimPlace, 0), Bounciness = .4f, Friction = 0 }))],
            spriteBack = thing.Child("Back").Add(new SpriteRenderer { Size = HoopSize, Order = BackOrder }),
            spriteFront = thing.Child("Front").Add(new SpriteRenderer { Size = HoopSize, Order = FrontOrder }),
        };
        // Leads from the trigger back to its hoop; BallController tells a score area from other
        // triggers by this component.
        area.Add(new HoopScoreArea { Parent = hoop });
        return thing.Add(hoop);
    }
}
