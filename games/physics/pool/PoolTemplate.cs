/*
 * Build puts the whole game together under one object: camera and ground, table and cushions,
 * balls, slingshot, controller and, last, the pockets. The order matters, since the slingshot
 * needs the white ball, the controller needs the slingshot, and the pockets need the controller.
 * The same constants feed TrialOf and PullFor, so the bot's simulation and its estimate of a pull
 * follow the tuning of the real balls. Changing drag, bounce or power here therefore changes the
 * bot's aim as well.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Pool.PoolTable;

namespace Harrowmint.Doravix.Pool;

/// <summary>Sets the table and tunes its balls.</summary>
internal static class PoolTemplate
{
    /// <summary>
    /// Must equal the number of R and of B in Rack, which holds seven of each and one 8. It also
    /// sets how many places a groove has.
    /// </summary>
    public const int BallsEach = 7;

    /// <summary>The groove in the table's frame that shows what a side has potted.</summary>
    public const float RackLength = 9.4f;

    /// <summary>What the camera shows: the table with its frame.</summary>
    private static readonly Vector2 field = new(24.2f, 42);
    /// <summary>
    /// Heights on the table: the white ball at -8.9, the tip of the rack at 5.9 and the keys at
    /// 14.8.
    /// </summary>
    private const float WhitePlace = -HalfHeight / 2, RackPlace = HalfHeight / 2 - 3, KeysPlace = HalfHeight - 3;
    /// <summary>
    /// PoolAim multiplies a pull by Power to get the speed of a trial shot, so the longest pull of
    /// 7.5 gives 67.5.
    /// </summary>
    private const float Power = 9, LongestPull = 7.5f, Reach = 2.6f, SlowestFall = .02f;
    private const float BallBounce = .95f, CushionBounce = .75f, Drag = 1, LoudestBall = 45, LoudestCushion = 38, LoudestRoll = 22;

    // The cue ball rolls out quickly in the end, so that nobody waits for it.
    private const float SlowSpeed = 3, SlowDrag = 2, FastDrag = .5f;

    // The black decides the match: a heavy one is seldom sunk by accident.
    private const float BlackMass = 2.2f, BlackDrag = 1.4f;

    /// <summary>With which speed a ball should get to its pocket.</summary>
    private const float SpeedAtPocket = 4;
    /// <summary>
    /// Higher orders cover lower ones. A ball takes 20 to 22 for its look, number and eyes, and the
    /// lamp's darkness at 400 lies over them all.
    /// </summary>
    private const int ShadowOrder = 5, AimOrder = 8, BallOrder = 20, LampOrder = 400;
    private const string BallLayer = "Ball", TouchLayer = "Touch";

    /// <summary>Rows from the tip, as they are racked: the black in the middle, both colours in the far corners.</summary>
    private const string Rack = "R" + "BR" + "R8B" + "BRBR" + "RBBRB";

    /// <summary>
    /// Turns the layer's index into a mask with that one bit set.
    /// </summary>
    public static int BallMask(World world) => 1 << world.Layers[BallLayer];

    /// <summary>
    /// A step, not a slope: at 3 or more the drag is .5, and just below 3 it is 2.
    /// </summary>
    public static float WhiteDrag(float speed) => speed < SlowSpeed ? SlowDrag : FastDrag;

    /// <summary>The pull with which the white ball drives another one into a pocket.</summary>
    /// <param name="toBall">The white ball's way, and <paramref name="toPocket"/> the other's.</param>
    /// <param name="cut">The part of the speed that it hands on.</param>
    public static float PullFor(float toBall, float toPocket, float cut) => ((SpeedAtPocket + toPocket * Drag) / (cut * (1 + BallBounce) / 2) + toBall * FastDrag) / Power;

    /// <summary>
    /// The mask adds layer 0 to the balls, as the slingshot's obstacles do. Only the white ball has
    /// a drag that depends on its speed; the others keep their body's own.
    /// </summary>
    public static Trial TrialOf(ControllerPool level) => new()
    {
        Physics = level.World.Physics2D,
        Mask = BallMask(level.World) | 1,
        Bodies = level.stillness.Bodies,
        Holes = [.. Pockets],
        HoleRadius = PocketRadius,
        Drag = (body, speed) => body == level.WhiteBall ? WhiteDrag(speed) : body.Drag,
    };

    public static void Build(GameObject game)
    {
        World world = game.World;
        // The table is seen from above, so nothing may fall towards its lower edge.
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Slate, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes);
        // Size is what 100 art units measure in the world; 100 / 44 makes the picture fit
        // PoolTable's measures.
        game.Child("Table").Add(new SpriteRenderer { Picture = PoolArt.Table, Size = 100 / PoolArt.Unit, Order = -10 });
        foreach (Vector2[] cushion in Cushions) game.Child("Cushion").Add(new EdgeCollider { Points = cushion, Bounciness = CushionBounce, Friction = 0 });

        TagPallaBiliardo white = AddBall(game, TipoPallaBiliardo.BIANCA, new(0, WhitePlace));
        // The white ball goes first, followed by the fifteen of the rack. The spread runs AddRack
        // to its end, so all balls exist before their bodies are gathered below.
        TagPallaBiliardo[] balls = [white, .. AddRack(game)];
        foreach (TagPallaBiliardo ball in balls) ball.GameObject.Add(new Knocker { OnBodies = Sounds.BallClick, OnWalls = PoolSounds.Cushion,
            BodySpeed = LoudestBall, WallSpeed = LoudestCushion });
        Body2D[] bodies = [.. balls.Select(b => b.myRigidbody)];
        game.Add(new RollingSound { Sound = PoolSounds.Roll, Bodies = bodies, TopSpeed = LoudestRoll });

        SpriteRenderer marker = white.GameObject.Child("Marker").Add(new SpriteRenderer { Picture = PoolArt.Marker, Size = BallRadius * 2.9f, Order = AimOrder });
        // A scale of zero keeps the marker out of sight until something enlarges it. As a child of
        // the white ball it moves along with it.
        marker.Transform.LocalScale = Vector3.Zero;
        Mockery lamp = AddLamp(game);
        ControllerPool level = null!;
        Slingshot sling = game.Child("Slingshot").Add(new Slingshot
        {
            Thing = white.Transform,
            View = camera,
            Radius = BallRadius,
            Reach = Reach,
            LongestPull = LongestPull,
            MayPull = () => level.CanShoot,
            Shoot = pull => level.LanciaPalla(pull),
            Obstacles = BallMask(world) | 1,
            Layer = world.Layers[TouchLayer],
            Order = AimOrder,
            KeysPlace = KeysPlace,
        });
        // The slingshot's lambdas captured the variable and not its null, so this assignment
        // reaches them; neither may run earlier.
        level = game.Add(new ControllerPool
        {
            pallaBiancaScript = white.GameObject.Add(new PallaBiliardoBianca { myRigidbody = white.myRigidbody, sogliaVelocita = 22 }),
            listaPalle = balls,
            redRack = AddPotted(game, Giocatore.ROSSO),
            blueRack = AddPotted(game, Giocatore.BLU),
            telecamera = camera,
            stillness = game.Add(new Stillness { Bodies = bodies }),
            indicatorePallaFerma = marker,
            posizioneBiancaIniziale = game.Mark("White's place", new(0, WhitePlace, 0)),
            velocitaMassimaPerEntrareInBuca = SlowestFall,
            mockery = lamp,
            nearMiss = game.Add(new NearMiss { balls = balls, shout = lamp.shout }),
            slingshot = sling,
            potenzaLancio = Power,
            potenzaMassima = LongestPull,
            maxError = 9,
            forceError = .4f,
            intervalloDifficoltaEasy = new(.35f, .65f),
            intervalloDifficoltaMedium = new(.66f, .9f),
            intervalloDifficoltaHard = new(.97f, 1),
            onlineDifficultyRange = new(.62f, .88f),
        });
        // This has to follow the controller: unlike a lambda, level.PallaInBuca binds to the
        // object at once and would fail on null.
        foreach (Vector2 pocket in Pockets) Pocket.Add(game, pocket, PocketRadius, BallRadius, world.Layers[TouchLayer], level.PallaInBuca);
    }

    /// <summary>
    /// Creates the balls while it is being enumerated, so a second pass would put a second rack on
    /// the table.
    /// </summary>
    private static IEnumerable<TagPallaBiliardo> AddRack(GameObject game)
    {
        const float side = BallRadius * 2;
        int ball = 0;
        for (int row = 0; row < 5; row++)
        {
            for (int i = 0; i <= row; i++)
            {
                // The 8 is the only other sign in Rack, so the default case is the black.
                TipoPallaBiliardo kind = Rack[ball++] switch { 'R' => TipoPallaBiliardo.ROSSA, 'B' => TipoPallaBiliardo.BLU, _ => TipoPallaBiliardo.NERA };
                // Each row is centred on x = 0. The factor .867 is just above half the root of 3,
                // so balls of neighbouring rows lie 1.9617 apart against a width of 1.96 and do
                // not overlap. The last row ends up at about 12.7.
                yield return AddBall(game, kind, new((i - row / 2f) * side, RackPlace + row * side * .867f));
            }
        }
    }

    private static TagPallaBiliardo AddBall(GameObject game, TipoPallaBiliardo kind, Vector2 place)
    {
        // A ball is drawn with a radius of 46 in a picture 100 wide, so .98 / .46, about 2.13,
        // makes the drawing as large as its collider.
        const float size = BallRadius / PoolArt.Radius;
        GameObject ball = game.Child($"Ball {kind}");
        ball.Layer = game.World.Layers[BallLayer];
        ball.Transform.Position2 = place;
        bool isBlack = kind == TipoPallaBiliardo.NERA;
        // The body itself does not rotate; PallaOtto and RollingMark show the rolling on the
        // pictures instead.
        Body2D body = ball.Add(new Body2D { Mass = isBlack ? BlackMass : 1, Drag = isBlack ? BlackDrag : Drag, FreezeRotation = true, IsBullet = true, CanSleep = false });
        ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = BallBounce, Friction = 0 });
        SpriteRenderer Layer(string name, Picture picture, int order) => ball.Child(name).Add(new SpriteRenderer { Picture = picture, Size = size, Order = order });
        Layer("Shadow", PoolArt.Shadow, ShadowOrder).Transform.LocalPosition = new(0, -.16f, 0);
        Layer("Look", PoolArt.Ball(kind), BallOrder);
        if (isBlack) ball.Add(new PallaOtto { myRigidbody = body, scritta = Layer("Number", PoolArt.Eight, BallOrder + 1).Transform });
        SpriteRenderer mark = Layer("Eyes", PoolArt.Eyes(kind), BallOrder + 2);
        // The black's eyes stay in place while its number turns.
        if (!isBlack) mark.GameObject.Add(new RollingMark { Ball = ball.Transform, Radius = BallRadius });
        // With null here TagPallaBiliardo leaves the eyes alone, so the black's are open at rest
        // too.
        return ball.Add(new TagPallaBiliardo { tipoPalla = kind, myRigidbody = body, eyes = isBlack ? null : mark.GameObject });
    }

    private static BallRack AddPotted(GameObject game, Giocatore side)
    {
        const float step = 1.24f, size = 1.12f;
        GameObject groove = game.Child($"Potted {side}");
        // The groove lies in the middle of the frame's side piece, and the sign of ToForward picks
        // the end. PoolArt.DrawTable paints the wells at these places.
        groove.Transform.Position2 = new Vector2(HalfWidth + Cushion + Frame / 2, HalfHeight / 2) * -side.ToForward();
        return groove.Add(new BallRack
        {
            balls = [.. Enumerable.Range(0, BallsEach).Select(i =>
            {
                GameObject ball = groove.Child($"{i}", active: false);
                // Places are counted from the groove's middle: with a step of 1.24 the first and
                // last balls lie 3.72 to either side, which fits into the 9.4 of RackLength. The
                // sign makes each side's row run its own way.
                ball.Transform.LocalPosition = new(0, (i - (BallsEach - 1) / 2f) * step * side.ToForward(), 0);
                ball.Add(new SpriteRenderer { Picture = PoolArt.Ball(side.ToBall()), Size = size, Order = 2 });
                return ball;
            })],
        });
    }

    /// <summary>
    /// Everything is made ready but unseen: the grin is inactive and the darkness has an alpha of
    /// 0. The grin is ordered one above the darkness, so that it is not dimmed.
    /// </summary>
    private static Mockery AddLamp(GameObject game)
    {
        GameObject grin = game.Child("Grin", active: false);
        grin.Add(new SpriteRenderer { Picture = PoolArt.Grin, Size = PocketRadius * 2.3f, Order = LampOrder + 1 });
        return game.Child("Lamp").Add(new Mockery
        {
            grin = grin,
            darkness = game.Child("Dark").Add(new SpriteRenderer { Picture = PoolArt.Dark, Size = 100, Order = LampOrder, Color = Color.White.WithAlpha(0) }),
            shout = Shout.Add(game, 4, HalfWidth * 1.8f),
        });
    }
}
