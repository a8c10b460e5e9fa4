/*
 * Builds the whole scene below one game object: view, ground, border, hole, ball, slingshot,
 * tracks and wind. The order matters, because later parts are handed earlier ones: the ball's eyes
 * watch the hole, the obstacles' eyes watch the ball, and the controller takes nearly everything.
 * Hole and slingshot call back into the controller, which is made after them. All tracks are built
 * at once, with only the first one's obstacles active.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Minigolf.MinigolfTable;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Builds the tracks and tunes ball and wind.</summary>
internal static class MinigolfTemplate
{
    /// <summary>Units a second for each unit of the pull.</summary>
    public const float Power = 7;
    public const int BouncesToBrake = 4;
    /// <summary>
    /// Border, ball, bricks, tubes and sails share this Bounce, and none has friction.
    /// </summary>
    public const float BrakeSeconds = .9f, WindForce = 5, Bounce = .94f;
    /// <summary>
    /// ObstacleDelay is multiplied by a piece's number, so the fifth piece gets 4 * .03 = .12 and
    /// the pieces follow one another.
    /// </summary>
    private const float Reach = 2.6f, Sight = 4, LoudestKnock = 34, ObstacleDelay = .03f;
    /// <summary>
    /// The ball's eyes and cap use BallOrder + 1 and + 2, fence and snails ObstacleOrder + 1 and +
    /// 2. Keep those gaps free when changing an order.
    /// </summary>
    private const int AimOrder = 45, ShadowOrder = 5, HoleOrder = 2, BallOrder = 30, ObstacleOrder = 40, WindOrder = 60;
    private const float SnailSize = 2.9f, FlagSize = 3.4f, BrickEyes = 1.1f;
    /// <summary>
    /// The flag's place is counted from the hole. At size 3.4 the pole's foot lands about 1.63
    /// right of and 1.05 below the hole's middle, 1.93 away and so outside the radius of 1.64.
    /// </summary>
    private static readonly Vector2 snail = new(-HalfWidth + .55f, -HalfHeight + .5f), flag = new(2.85f, .45f);
    private const string BallLayer = "Ball", TouchLayer = "Touch";

    public static void Build(GameObject game)
    {
        World world = game.World;
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, Field, Palette.Meadow, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks);
        // Makes 100 art units 1.61 world units large, so a picture drawn with Unit comes out at
        // its true measure.
        game.Child("Track").Add(new SpriteRenderer { Picture = MinigolfArt.Track, Size = 100 / MinigolfArt.Unit, Order = -10 });
        game.Child("Fence").Add(new SpriteRenderer { Picture = MinigolfArt.Fence, Size = 100 / MinigolfArt.Unit, Order = ObstacleOrder + 1 });
        // With their negatives these two give all four corners. The points below go round in
        // order; otherwise the border would cross the field.
        Vector2 corner = new(HalfWidth, HalfHeight), side = new(HalfWidth, -HalfHeight);
        game.Child("Border").Add(new EdgeCollider { Points = [-corner, side, corner, -side], Loop = true, Bounciness = Bounce, Friction = 0 });

        // The lambdas below capture the variable, not its value, so they find the controller once
        // it is assigned. None of them may run before that.
        ControllerMinigolf level = null!;
        Pocket hole = Pocket.Add(game, new(0, Spot), HoleRadius, BallRadius, world.Layers[TouchLayer], (_, _) => level.PallaInBuca());
        MinigolfBall ball = AddBall(game, hole.Transform);
        ball.GameObject.Add(new Knocker { OnBodies = MinigolfSounds.Knock, OnWalls = MinigolfSounds.Knock, BodySpeed = LoudestKnock, WallSpeed = LoudestKnock });
        hole.GameObject.Child("Look").Add(new SpriteRenderer { Picture = MinigolfArt.Hole, Size = HoleRadius * 2, Order = HoleOrder });
        SpriteRenderer pole = hole.GameObject.Child("Flag").Add(new SpriteRenderer { Picture = MinigolfArt.Flag, Size = FlagSize, Order = ObstacleOrder });
        pole.Transform.LocalPosition = new(flag, 0);
        // The pull is the ball's position minus the release point, so Shoot subtracts it to get
        // the point back: a ball at (0, -10.2) with a pull of (0, 3) is released at (0, -13.2).
        // The longest pull gives 5 * 7 = 35 units a second by Power.
        Slingshot sling = game.Child("Slingshot").Add(new Slingshot
        {
            Thing = ball.Transform,
            View = camera,
            Radius = BallRadius,
            Reach = Reach,
            LongestPull = 5,
            MayPull = () => level.CanShoot,
            Shoot = pull => level.Lancia(ball.myRigidbody.Position - pull),
            Obstacles = 1,
            Sight = Sight,
            Layer = world.Layers[TouchLayer],
            Order = AimOrder,
            KeysPlace = Spot - 3,
        });
        // The tracks keep the order of TrackPlan.All, and MinigolfPerson looks up the current one
        // by its index.
        level = game.Add(new ControllerMinigolf
        {
            punteggioPerVincere = 1,
            modificatorePotenza = Power,
            potenzaMassimaCPUEasy = 4,
            potenzaMassimaCPUMedium = 4.5f,
            potenzaMassimaCPUHard = 5,
            rimbalziPrimaDiFermarsi = BouncesToBrake,
            tempoFrenata = BrakeSeconds,
            slingshot = sling,
            stillness = game.Add(new Stillness { Bodies = [ball.myRigidbody], LongestSeconds = 8 }),
            pallina = ball,
            telecamera = camera,
            buca = Eyes.Add(hole.GameObject, Vector2.Zero, HoleRadius * .8f, Palette.Ink, HoleOrder + 1, target: ball.Transform),
            posizioneGiocatoreRosso = game.Mark("Red's place", new(0, -Spot, 0)),
            posizioneGiocatoreBlu = game.Mark("Blue's place", new(0, Spot, 0)),
            listaPiste = [.. TrackPlan.All.Select((plan, i) => AddTrack(game, plan, i, ball.Transform))],
            wind = AddWind(game),
            intervalloDifficoltaEasy = new(.6f, .8f),
            intervalloDifficoltaMedium = new(.7f, .87f),
            intervalloDifficoltaHard = new(.82f, .96f),
            onlineDifficultyRange = new(.66f, .86f),
        });
        // Each side gets its own score and snail; the snail's corner is multiplied by the side's
        // forward, so one place serves both.
        foreach (Giocatore who in Enum.GetValues<Giocatore>())
        {
            GroundScore.Add(game, who, new(HalfWidth - 1.7f, -Spot + 3), 2.8f);
            Onlooker.Add(game, snail * who.ToForward(), mood => MinigolfArt.Snail(who, mood), SnailSize, ObstacleOrder + 2, who).Figure.FacesLeft = who == Giocatore.BLU;
        }
    }

    private static MinigolfBall AddBall(GameObject game, Transform hole)
    {
        // 1.2 / .46 = 2.61, the size at which the drawn ball is exactly as large as its collider.
        const float size = BallRadius / MinigolfArt.Radius;
        GameObject ball = game.Child("Ball");
        ball.Layer = game.World.Layers[BallLayer];
        ball.Transform.Position2 = new(0, -Spot);
        // At scale zero nothing of the ball shows until it is scaled up.
        ball.Transform.LocalScale = Vector3.Zero;
        // Rotation is frozen because MinigolfBall turns the look by itself. As a bullet, the fast
        // ball is checked along its way and does not skip thin colliders between two steps.
        Body2D body = ball.Add(new Body2D { Kind = BodyKind.Kinematic, FreezeRotation = true, IsBullet = true, CanSleep = false });
        ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = Bounce, Friction = 0 });
        SpriteRenderer Layer(string name, Picture picture, int order) => ball.Child(name).Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
        Layer("Shadow", MinigolfArt.Shadow, ShadowOrder).Transform.LocalPosition = new(0, -.14f, 0);
        // Cap and eyes hang below the look and lean with it, while the shadow hangs on the ball
        // and stays put. MinigolfBall finds the look as the cap's parent, so the cap must remain
        // its direct child.
        SpriteRenderer look = Layer("Look", MinigolfArt.Ball, BallOrder);
        SpriteRenderer cap = look.GameObject.Child("Cap").Add(new SpriteRenderer { Picture = MinigolfArt.Cap(Giocatore.ROSSO), Size = size, Order = BallOrder + 2 });
        Eyes eyes = Eyes.Add(look.GameObject, new(0, -BallRadius * .28f), BallRadius * .72f, Palette.White, BallOrder + 1, target: hole);
        return ball.Add(new MinigolfBall { myRigidbody = body, hat = cap, eyes = eyes });
    }

    private static PistaMinigolf AddTrack(GameObject game, TrackPlan plan, int number, Transform ball)
    {
        GameObject track = game.Child($"Track {number}");
        Transizione[] obstacles = [.. plan.Pieces.Select((piece, i) => AddObstacle(track, piece, number == 0, i, ball))];
        Body2D? mill = null;
        // A mill speed of 0 means a track without a mill, and windmill stays null.
        if (plan.Mill != 0)
        {
            GameObject sails = track.Child("Mill", active: number == 0);
            mill = sails.Add(new Body2D { Kind = BodyKind.Kinematic });
            sails.Add(new BoxCollider { Size = MinigolfArt.Sail, Bounciness = Bounce, Friction = 0 });
            sails.Add(new SpriteRenderer { Picture = MinigolfArt.Mill, Size = 100 / MinigolfArt.Unit, Order = ObstacleOrder });
            // The sails join the obstacles' list, so they come and go with the bricks.
            obstacles = [.. obstacles, sails.Add(Transitions.Snap())];
        }
        return track.Add(new PistaMinigolf
        {
            posizioneLancioCpuPerfetto = track.Mark("Perfect release", new(plan.Release, 0)),
            listaOstacoli = obstacles,
            windmill = mill,
            millSpeed = plan.Mill,
            hasWind = plan.HasWind,
        });
    }

    private static Transizione AddObstacle(GameObject track, in Piece piece, bool active, int number, Transform ball)
    {
        GameObject thing = track.Child("Obstacle", active);
        thing.Transform.Position2 = piece.Place;
        thing.Transform.LocalAngle = piece.Angle;
        // Same rule as in MinigolfArt.Obstacle: no colour is a tube, whose width is its diameter
        // and whose height is not used here.
        bool isTube = piece.Color is null;
        thing.Add<Collider2D>(isTube
            ? new CircleCollider { Radius = piece.Size.X / 2, Bounciness = Bounce, Friction = 0 }
            : new BoxCollider { Size = piece.Size, Bounciness = Bounce, Friction = 0 });
        thing.Add(new SpriteRenderer { Picture = MinigolfArt.Obstacle(piece), Size = 100 / MinigolfArt.Unit, Order = ObstacleOrder });
        // Only bricks that lie straight get eyes, at most 1.1 large: a width of 1.9 gives .76, a
        // width of 8 is held at 1.1. The colour cannot be null here, since tubes are ruled out
        // first.
        if (!isTube && piece.Angle == 0) Eyes.Add(thing, Vector2.Zero, MathF.Min(BrickEyes, piece.Size.X * .4f), piece.Color!.Value, ObstacleOrder + 1, target: ball);
        return thing.Add(Transitions.Snap(number * ObstacleDelay));
    }

    private static VentoMinigolf AddWind(GameObject game)
    {
        GameObject wind = game.Child("Wind");
        // A trigger notices the ball without stopping it. The square's side of 28.4 is more than
        // the field's height of 25.8.
        wind.Add(new BoxCollider { Size = new(HalfHeight * 2.2f), IsTrigger = true }).GameObject.Layer = game.World.Layers[TouchLayer];
        // Starts calm, with the force switched off and the loop playing at volume 0. The mask
        // limits the push to the ball's layer.
        return wind.Add(new VentoMinigolf
        {
            force = WindForce,
            push = wind.Add(new AreaForce { Enabled = false, Mask = 1 << game.World.Layers[BallLayer] }),
            suonoVento = wind.Add(new AudioSource { Sound = Sounds.WindLoop, Loop = true, Volume = 0, PlaysAtOnce = true }),
            particellaVento = wind.Add(new ParticleEmitter
            {
                Order = WindOrder,
                Particles = new()
                {
                    Pictures = [MinigolfArt.Leaf],
                    Life = new(2.2f, 3),
                    Size = new(.5f, .9f),
                    Speed = new(6, 9),
                    Direction = 0,
                    Spread = 12,
                    Box = new(HalfWidth * 2.4f, HalfHeight * 2),
                    Spin = new(-160, 160),
                    Angle = new(0, 360),
                    EndSize = 1,
                    Duration = float.PositiveInfinity,
                },
            }),
        });
    }
}
