/*
 * Builds the scene of a match under one root: walls, ladybirds, ball, beetles and the controller
 * that refers to them. Build makes the ball before the beetles, because their looks follow it, and
 * the controller last, because it takes them all. Against the CPU the ball also carries trigger
 * areas with waypoints. A small sense collider on the beetle finds the area it is in, and
 * Stercorario then steers for that area's waypoint, so the bot goes round the ball and pushes from
 * behind.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Stercorari.DungBeetlesField;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Lays out the ground, the ladybirds and the bot's ways round the ball, and tunes who pushes how hard.</summary>
internal static class DungBeetlesTemplate
{
    public const int BallsToWin = 4;
    private const float BeetleStart = 3.6f, BeetleMass = 3, WalkingSpeed = 5.8f;

    /// <summary>What the bot has at full strength; usually it walks slower.</summary>
    private const float BotSpeed = 8.2f;
    private const float LadybirdRadius = .66f, LadybirdSize = 1.85f;
    /// <summary>
    /// The gaps leave room for offsets within one thing: a beetle's legs lie at 20, its shell at
    /// 22, head at 23 and eyes at 24, still under the ladybirds at 30. A new part must stay below
    /// the next number.
    /// </summary>
    private const int ShadowOrder = 5, SandOrder = 8, BeetleOrder = 20, LadybirdOrder = 30, BallOrder = 40, HeapOrder = 60;
    /// <summary>
    /// Each has a partner at the opposite point through the middle, which keeps the ground equal
    /// for both sides. The two at 5 reach to 5.66, past the side wall at 5.3, so there is no way
    /// through behind them.
    /// </summary>
    private static readonly Vector2[] ladybirds = [new(1.6f, 4.9f), new(-1.6f, -4.9f), new(-5, 2.2f), new(5, -2.2f)];

    private static readonly Particles sand = new()
    {
        Colors = [Palette.Sand.Tint(.3f)],
        Life = (.3f, .55f),
        Size = (.2f, .4f),
        EndSize = 1.7f,
        FadeFrom = .2f,
        Speed = (1, 2.6f),
        Direction = -90,
        Spread = 80,
        Drag = 4,
    };

    private static readonly Particles crumbs = new()
    {
        Pictures = [DungBeetlesArt.Crumb],
        Burst = 14,
        Duration = 0,
        Life = (.4f, .8f),
        Size = (.2f, .5f),
        EndSize = .6f,
        Speed = (3, 8),
        Drag = 4,
        Angle = (0, 360),
        Spin = (-400, 400),
    };

    public static void Build(GameObject game)
    {
        // The ground is seen from above, so a pull along Y would drag the ball towards one burrow.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, View, Palette.Clay, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Plain);
        game.Child("Ground").Add(new SpriteRenderer { Picture = DungBeetlesArt.Ground, Size = 100 / DungBeetlesArt.Unit, Order = -10 });
        foreach (int side in new[] { -1, 1 })
            game.Child("Pebbles").Add(new EdgeCollider { Points = [new(side * HalfWidth, -HalfHeight), new(side * HalfWidth, HalfHeight)], Friction = 0, Bounciness = .6f });
        // These walls stand behind the finish lines. A full-grown ball of radius 1.5 whose middle
        // is on the line at 6.9 reaches to 8.4, just short of the wall at 8.5. A larger ball or a
        // farther line would let the wall stop it before it scores.
        foreach (int end in new[] { -1, 1 })
            game.Child("Burrow").Add(new EdgeCollider { Points = [new(-HalfWidth, end * HalfHeight), new(HalfWidth, end * HalfHeight)], Friction = 0 });
        Transform[] birds = [.. ladybirds.Select(place => AddLadybird(game, place))];

        PallinaLetame ball = AddBall(game);
        Stercorario red = AddBeetle(game, Giocatore.ROSSO, ball, out _), blue = AddBeetle(game, Giocatore.BLU, ball, out JoystickMobile stick);
        // Stercorario multiplies the bot's speed of 8.2 by the controller's difficoltaCalcolata:
        // .54 gives about 4.4 units a second and .78 about 6.4. At about .71 it equals a person's
        // 5.8, so a change to either speed shifts the meaning of these ranges.
        var level = new ControllerStercorari
        {
            punteggioPerVincere = BallsToWin,
            differenzaDiPunteggioPerEstremiDifficolta = BallsToWin,
            mercy = 1,
            stercorarioRosso = red,
            stercorarioBlu = blue,
            letame = ball,
            ladybirds = birds,
            lineaTraguardoRossa = game.Mark("Red line", new(0, -FinishLine, 0)),
            lineaTraguardoBlu = game.Mark("Blue line", new(0, FinishLine, 0)),
            controlliGiocatoreCPU = stick.graficaJoystick.GameObject,
            intervalloDifficoltaEasy = new(.36f, .85f),
            intervalloDifficoltaMedium = new(.54f, .74f),
            intervalloDifficoltaHard = new(.58f, .78f),
            onlineDifficultyRange = new(.555f, .765f),
        };
        // Ball and beetles look the controller up among their parents when they first need it, so
        // it has to sit on the root.
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(3.9f, -9.26f), 1.35f);
    }

    /// <summary>
    /// The body sits on the ball itself and the pictures on children, so DungLook can move Look,
    /// scale Shell and hide Shadow without touching the physics.
    /// </summary>
    private static PallinaLetame AddBall(GameObject game)
    {
        GameObject ball = game.Child("Ball"), look = ball.Child("Look"), shadow = look.Child("Shadow"), shell = look.Child("Shell"), sphere = shell.Child("Sphere");
        shadow.Add(new SpriteRenderer { Picture = DungBeetlesArt.Shadow, Size = 2.3f, Order = ShadowOrder });
        // The radius has to be 1, because DungLook.Grow uses the ball's radius directly as the
        // scale of the shell.
        sphere.Add(new MeshRenderer { Mesh = Mesh.Sphere(1), Picture = DungBeetlesArt.Skin, Contour = .07f, Order = BallOrder, LightFrom = Vector3.Normalize(new(0, .6f, -1)) });
        // Finds take their pole by index, so a fifth picture would need a fifth pole or the lookup
        // fails.
        Vector3[] poles = [Vector3.Normalize(new(.6f, .5f, .7f)), Vector3.Normalize(new(-.7f, -.3f, .6f)),
            Vector3.Normalize(new(.2f, -.8f, .5f)), Vector3.Normalize(new(-.4f, .8f, .4f))];
        // The radius is left out here, as is the mass below: PallinaLetame sets both from its
        // ranges.
        CircleCollider body = ball.Add(new CircleCollider { Friction = .05f, Bounciness = .35f });
        // The ways are children of this body. If it turned, their areas and waypoints would swing
        // round with it, and below the ball would no longer be below.
        Body2D rigid = ball.Add(new Body2D { Drag = .7f, FreezeRotation = true, CanSleep = false });
        if (MatchController.Instance is { CPU: true }) AddWays(rigid);
        // After 12 of the 24 units the growth is .5, the radius 1.1 and the mass 1.9. Full-grown
        // it weighs 3, as much as a beetle.
        return ball.Add(new PallinaLetame
        {
            colliderCerchio = body,
            myRigidbody = rigid,
            intervalloCollider = new(.7f, 1.5f),
            intervalloMassa = new(.8f, 3),
            distanzaMassimaIngrandimento = 24,
            look = look.Add(new DungLook
            {
                shell = shell.Transform,
                shadow = shadow.Transform,
                rolling = sphere.Add(new Rolling { Ball = ball.Transform, Radius = 1 }),
                finds = [.. DungBeetlesArt.Finds.Select((picture, i) => AddFind(shell, ball, picture, poles[i]))],
                crumbs = game.Child("Crumbs").Add(new ParticleEmitter { Particles = crumbs, Order = HeapOrder + 5 }),
            }),
        });
    }

    /// <summary>
    /// Stays inactive until DungLook.Grow switches the outer object on. As a child of the shell it
    /// is scaled along with the ball.
    /// </summary>
    private static GameObject AddFind(GameObject shell, GameObject ball, Picture picture, Vector3 pole)
    {
        GameObject place = shell.Child("Find", active: false), mark = place.Child("Mark");
        mark.Add(new SpriteRenderer { Picture = picture, Size = .85f, Order = BallOrder + 1 });
        mark.Add(new RollingMark { Ball = ball.Transform, Radius = 1.25f, Pole = pole });
        return place;
    }

    /// <summary>From above the ball down one of its sides, below it, and then up through it.</summary>
    private static void AddWays(Body2D ball)
    {
        // Measured from the ball's middle. The ground is 17 long, so 20 reaches past its ends
        // wherever the ball is. The ways lead upwards only, for the beetle whose burrow lies
        // above.
        const float far = 20, thin = .8f, wide = 3, below = -2.7f;
        AddWay(ball, new(-thin, -far), new(thin, -.5f)).Transform.LocalPosition = new(0, thin, 0);
        AddWay(ball, new(-thin, .5f), new(thin, far)).Add(new Waymark { Ball = ball, Place = new(wide, .2f), ChoosesSide = true });
        // A bot 3 to the right and 4 above is sent level with the ball, from there to 2.7 aside
        // and 2.9 below, then to 2.7 straight below, and at last up through the ball. Each place
        // lies in the area of the next step. The bands leave .1 between them, where the bot keeps
        // its last goal.
        foreach (int side in new[] { -1, 1 })
        {
            AddWay(ball, new(thin, 1.1f), new(far, far), side).Add(new Waymark { Ball = ball, Place = new(side * wide, 0) });
            AddWay(ball, new(thin, below + .4f), new(far, 1), side).Add(new Waymark { Ball = ball, Place = new(side * (wide - .3f), below - .2f) });
            AddWay(ball, new(thin, -far), new(far, below + .3f), side).Add(new Waymark { Ball = ball, Place = new(0, below) });
        }
    }

    /// <returns>Where the bot goes from that area.</returns>
    private static GameObject AddWay(Body2D ball, Vector2 low, Vector2 high, int side = 1)
    {
        GameObject area = ball.GameObject.Child("Way"), mark = ball.GameObject.Child("Waypoint");
        // Low and high describe the right-hand side; a side of -1 mirrors only the middle of the
        // box. From (.8, 1.1) to (20, 20) the size is 19.2 by 18.9 and the offset 10.4 or -10.4 by
        // 10.55.
        area.Add(new BoxCollider { Size = high - low, Offset = (low + high) / 2 * new Vector2(side, 1), IsTrigger = true });
        area.Add(new WaypontStercorari { posizione = mark.Transform });
        return mark;
    }

    private static Stercorario AddBeetle(GameObject game, Giocatore side, PallinaLetame ball, out JoystickMobile stick)
    {
        // Each begins behind the ball, with its own burrow before it.
        GameObject beetle = game.Child($"Beetle {side}"), look = beetle.Child("Look"),
            mesh = look.Child("Mesh"), head = mesh.Child("Head"), heap = look.Child("Heap", active: false);
        beetle.Transform.Position2 = new(0, side.ToForward() * BeetleStart);
        beetle.Add(new CircleCollider { Radius = BeetleRadius, Friction = .05f, Bounciness = .1f });
        beetle.Child("Shadow").Add(new SpriteRenderer { Picture = DungBeetlesArt.Shadow, Size = 2.1f, Order = ShadowOrder }).Transform.LocalPosition = new(0, -.13f, 0);
        mesh.Add(new SpriteRenderer { Picture = DungBeetlesArt.Shell(side), Size = 1.85f, Order = BeetleOrder + 2 });
        head.Transform.LocalPosition = new(0, .8f, 0);
        head.Add(new SpriteRenderer { Picture = DungBeetlesArt.Head(side), Size = 1.2f, Order = BeetleOrder + 3 });
        heap.Add(new SpriteRenderer { Picture = DungBeetlesArt.Heap(side), Size = 2.7f, Order = HeapOrder });
        Eyes.Add(heap, new(0, .44f), .62f, Palette.Coal, HeapOrder + 1, Mood.Sad);
        GameObject sense = beetle.Child("Sense"), tail = mesh.Child("Sand");
        // Stercorario heeds waypoints only through the collider with this tag. The body's own
        // circle, .78 in radius, would often touch several areas at once.
        sense.Tag = Stercorario.Sense;
        sense.Add(new CircleCollider { Radius = .05f, IsTrigger = true });
        tail.Transform.LocalPosition = new(0, -.75f, 0);
        stick = HalfField.Add(game, side, View).AddStick(beetle.Transform);
        // The offset of -.9 is subtracted from the ball's radius, so a new ball counts as touched
        // when the middles are less than 1.6 apart. The edges meet at 1.48, which leaves .12 for
        // small gaps while pushing.
        return beetle.Add(new Stercorario
        {
            giocatore = side,
            velocitaMovimento = side.IsBots() ? BotSpeed : WalkingSpeed,
            velocitaLerpRotazione = 9,
            scartoDistanzaLetame = -BeetleRadius - .12f,
            intervalloDurataFollia = new(.25f, 1.1f),
            intervalloFrequenzaFollia = new(3, 9),
            joystick = stick,
            myRigid = beetle.Add(new Body2D { Mass = BeetleMass, FreezeRotation = true, CanSleep = false }),
            suonoPassi = beetle.Add(new AudioSource { Sound = DungBeetlesSounds.Steps, Loop = true, Volume = 0, PlaysAtOnce = true }),
            look = look.Add(new BeetleLook
            {
                mesh = mesh.Transform,
                head = head.Transform,
                legs = [.. new[] { -1, 1 }.SelectMany(hand => Enumerable.Range(0, 3).Select(row => AddLeg(mesh, hand, row)))],
                eyes = Eyes.Add(head, new(0, .08f), .44f, Palette.Coal, BeetleOrder + 4),
                ball = ball.Transform,
                heap = heap,
                sand = tail.Add(new ParticleEmitter { Particles = sand, Order = SandOrder }),
            }),
        });
    }

    /// <summary>
    /// The picture is set .38 outwards from the hip, so turning the returned hip swings the leg
    /// about its inner end. Rows lie at .42, -.02 and -.46.
    /// </summary>
    private static Transform AddLeg(GameObject mesh, int hand, int row)
    {
        GameObject hip = mesh.Child("Hip");
        hip.Transform.LocalPosition = new(hand * .46f, .42f - row * .44f, 0);
        hip.Child("Leg").Add(new SpriteRenderer { Picture = DungBeetlesArt.Leg, Size = .95f, FlipX = hand > 0, Order = BeetleOrder })
            .Transform.LocalPosition = new(hand * .38f, 0, 0);
        return hip.Transform;
    }

    private static Transform AddLadybird(GameObject game, Vector2 place)
    {
        GameObject bird = game.Child("Ladybird"), body = bird.Child("Body"), left = bird.Child("Left wing"), right = bird.Child("Right wing");
        bird.Transform.Position2 = place;
        bird.Transform.LocalAngle = place.X > 0 ? 24 : -24;
        bird.Add(new CircleCollider { Radius = LadybirdRadius, Friction = 0, Bounciness = .8f });
        body.Add(new SpriteRenderer { Picture = DungBeetlesArt.LadybirdBody, Size = LadybirdSize, Order = LadybirdOrder });
        foreach (GameObject wing in new[] { left, right })
        {
            // The wing's pivot moves up by .48 and its picture down by as much. Closed, it covers
            // the body exactly; opened, it turns about its upper end. Both shifts must stay equal
            // and opposite.
            wing.Transform.LocalPosition = new(0, LadybirdSize * .26f, 0);
            GameObject look = wing.Child("Look");
            look.Transform.LocalPosition = new(0, LadybirdSize * -.26f, 0);
            look.Add(new SpriteRenderer { Picture = DungBeetlesArt.Wing, Size = LadybirdSize, FlipX = wing == right, Order = LadybirdOrder + 1 });
        }
        bird.Add(new CoccinellaBumper
        {
            potenza = 6,
            velocitaAperturaAli = .16f,
            velocitaChiusuraAli = .5f,
            opening = 48,
            alaSinistra = left,
            alaDestra = right,
            eyes = Eyes.Add(bird, new(0, LadybirdSize * .29f), .36f, Palette.Coal, LadybirdOrder + 2, Mood.Sleepy),
        });
        return bird.Transform;
    }
}
