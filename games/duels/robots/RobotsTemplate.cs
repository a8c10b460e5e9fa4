/*
 * Builds the scene of the duel from code. Build sets up the camera and ground, marks the blade
 * places, makes both robots and the pool of balls, and hands them to one ControllerRobotArena
 * together with pools of blades, lasers and cannons. The Add methods for those hazards are the
 * pools' models: each furnishes an empty object it is given. Afterwards each side gets its stick,
 * battery and onlookers, which need the finished robots. Sizes are in world units with the middle
 * of the arena at zero.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>Bolts the arena together, and tunes what drives and what bites in it.</summary>
internal static class RobotsTemplate
{
    /// <summary>
    /// BeamLength has to cross the arena. A turret at height 7.85 that fires 20 degrees off the
    /// vertical (180 - 169 + 9) needs 16.4 / cos 20°, about 17.5, to the opposite edge, and the
    /// beam ends at .95 + 17 = 17.95.
    /// </summary>
    private const float Corner = 1.9f, BladeSize = 3.15f, BladeX = 2.85f, BladeY = 5.9f, TurretSize = 1.75f, BeamLength = 17, BeamWidth = .2f, BeamStart = .95f;
    private const float RobotSize = 2.35f, RobotRadius = .88f, HeadSize = 2.15f, StartPlace = 6.6f, BallSize = .85f, PostSize = 1.55f;
    /// <summary>
    /// The batteries lie between the arena's edge at 8.55 and the field's edge at 10.
    /// </summary>
    private const float BallRadius = .34f, BatterySize = 1.12f, BatteryPlace = 9.3f, ScoreSize = .85f, FanSize = 1.45f;

    /// <summary>How turrets turn from upwards, and by how much they differ from it: somewhere between the next edge and the middle of the opposite one.</summary>
    private const float Steep = 169, Spread = 9;
    /// <summary>
    /// The gaps leave room for layers set by offset: turret parts use 25 to 27, the spring 29 and
    /// the eyes 31. Check those sums before moving a number.
    /// </summary>
    private const int ArenaOrder = -20, ShadowOrder = 1, WarningOrder = 3, BladeOrder = 5, SightOrder = 6;
    private const int BodyOrder = 10, BallOrder = 12, BeamOrder = 20, TurretOrder = 25, HeadOrder = 30, SparkOrder = 40;
    /// <summary>
    /// Here field is a full size, while half and the places count from the middle. The turrets
    /// stand just beyond the cut corners: 4.55 + 7.85 = 12.4, while the cut runs along x + y = 5.25
    /// + 8.55 - 1.9 = 11.9.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), fan = new(4.75f, 9.2f), half = new(5.25f, 8.55f), turret = new(4.55f, 7.85f), post = new(5.05f, 0);
    private static readonly Vector3 shadow = new(0, -.16f, 0);
    private static readonly Color shade = Color.White.WithAlpha(.28f);

    /// <summary>
    /// One set of values for the emitters of both the robots and the lasers, so a change shows in
    /// both.
    /// </summary>
    private static readonly Particles sparks = new()
    {
        Burst = 9,
        Duration = 0,
        Life = (.2f, .45f),
        Size = (.1f, .24f),
        Speed = (3, 9),
        Drag = 4,
        Colors = [Palette.Sun, Palette.Cream, Palette.Orange],
    };

    public static void Build(GameObject game)
    {
        // The arena is seen from above, so nothing may fall towards its lower edge.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Plum, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes);
        // The order carries meaning: the index is cast to TipoLamaRotante for the mark's name and
        // picks the places of the safe zones below.
        Vector2[] blades = [new(-BladeX, BladeY), new(BladeX, BladeY), new(-BladeX, -BladeY), new(BladeX, -BladeY), Vector2.Zero];
        Transform[] places = [.. blades.Select((place, i) => game.Mark($"Blade {(TipoLamaRotante)i}", new(place, 0)))];
        AddFloor(game, blades);
        Robot red = AddRobot(game, Giocatore.ROSSO), blue = AddRobot(game, Giocatore.BLU);
        // Each pair of eyes follows the other robot, so this can only be set once both exist.
        red.eyes.Target = blue.Transform;
        blue.eyes.Target = red.Transform;
        // Made before the arena because every cannon's model takes it. The cannons share these 12
        // balls instead of owning some each.
        PoolSystem balls = game.Child("Balls").Add(new PoolSystem { numeroOggetti = 12, modello = AddBall });
        // The score to win is read from the red robot's starting life, which stands for both since
        // AddRobot gives the two the same values. The safe zones are listed around the arena,
        // upper left, upper right, lower right, lower left, and then the middle, hence 0, 1, 3, 2,
        // 4.
        var arena = new ControllerRobotArena
        {
            robotRosso = red,
            robotBlu = blue,
            bothDecide = true,
            punteggioPerVincere = red.vitaIniziale,
            aimSpread = Spread,
            poolLameRotanti = game.Child("Blades").Add(new PoolSystem { numeroOggetti = 10, modello = AddBlade }),
            poolLaser = game.Child("Lasers").Add(new PoolSystem { numeroOggetti = 4, modello = AddLaser }),
            poolCannoni = game.Child("Cannons").Add(new PoolSystem { numeroOggetti = 4, modello = cannon => AddCannon(cannon, balls) }),
            bladePositions = places,
            turrets = new Dictionary<TipoLaser, Transform>
            {
                [TipoLaser.DiagonaleAlto] = AddAim(game, new(-turret.X, turret.Y), -Steep),
                [TipoLaser.DiagonaleBasso] = AddAim(game, -turret, Steep - 180),
                [TipoLaser.DiagonaleAltoDestra] = AddAim(game, turret, Steep),
                [TipoLaser.DiagonaleBassoDestra] = AddAim(game, new(turret.X, -turret.Y), 180 - Steep),
            },
            listaSafeZone = [.. new[] { 0, 1, 3, 2, 4 }.Select(i => new ControllerRobotArena.SafeZone { posizione = places[i] })],
            intervalloDifficoltaEasy = new(.82f, .92f),
            intervalloDifficoltaMedium = new(.24f, .42f),
            intervalloDifficoltaHard = new(.62f, .82f),
            onlineDifficultyRange = new(.3f, .48f),
        };
        game.Add(arena);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Robot robot = arena.Of(side);
            HalfField.Add(game, side, field).AddStick(robot.Transform).eventoOnKeep.Wire(robot.Muovi);
            AddBattery(game, robot);
            // What changes is the charge, and only downwards: they are glad about the other one's.
            foreach (int s in new[] { -1, 1 })
                Onlooker.Add(game, new(s * fan.X, -side.ToForward() * fan.Y), mood => RobotsArt.Fan(side, mood), FanSize, ArenaOrder + 1, side.Inverso());
        }
    }

    /// <summary>
    /// Draws the floor and builds what robots bounce off. The posts at x = ±5.05 have a radius of
    /// about .65, so they reach in to 4.4 and narrow the arena by .85 on either side at mid-height.
    /// </summary>
    private static void AddFloor(GameObject game, Vector2[] blades)
    {
        GameObject floor = game.Child("Floor");
        floor.Add(new SpriteRenderer { Picture = RobotsArt.Arena(half, Corner, blades, BladeSize), Size = 1, Order = ArenaOrder });
        (float w, float h) = (half.X, half.Y);
        // Follows the corners of the drawn plate, with half and Corner feeding both, so wall and
        // picture agree. Loop joins the last point to the first; without it the lower left cut
        // would stay open.
        floor.Add(new EdgeCollider
        {
            Points = [new(-w + Corner, -h), new(w - Corner, -h), new(w, -h + Corner), new(w, h - Corner),
                new(w - Corner, h), new(-w + Corner, h), new(-w, h - Corner), new(-w, -h + Corner)],
            Loop = true,
            Friction = 0,
            Bounciness = .5f,
        });
        // The way out lies on the right one, where it hides no robot.
        foreach (Vector2 place in new[] { post, -post })
            game.Show("Post", place, RobotsArt.Post, PostSize, WarningOrder).Add(new CircleCollider { Radius = PostSize * .42f, Friction = 0, Bounciness = .5f });
    }

    private static void AddBattery(GameObject game, Robot robot)
    {
        ScoreText score = ScoreSign.Add(game, robot.giocatore, new(0, -BatteryPlace), ScoreSize, RobotsArt.Battery, BatterySize, TurretOrder);
        // The window's middle is at (-6, -3) in the battery's picture. Divided by 100, with y
        // flipped, that gives these factors, so they have to follow any change to the window.
        GameObject charge = score.GameObject.Parent!.ChildAt("Charge", new(-.06f * BatterySize, .03f * BatterySize));
        // Lifts the number above the charge, which takes the layer between it and the battery.
        score.GameObject.Need<TextRenderer>().Order = TurretOrder + 2;
        charge.Add(new Battery { robot = robot, charge = charge.Add(new SpriteRenderer { Picture = RobotsArt.Charge,
            Size = BatterySize, Color = robot.giocatore.ToColor().Tint(.55f), Order = TurretOrder + 1 }) });
    }

    private static Robot AddRobot(GameObject game, Giocatore side)
    {
        // The root carries physics and position. Body and head are separate children, so that one
        // can turn without the other.
        GameObject robot = game.ChildAt($"Robot {side}", new(0, -side.ToForward() * StartPlace)), body = robot.Child("Body"), head = robot.Child("Head");
        robot.Tag = Robot.Player;
        // The chassis is drawn facing up, so blue starts turned round. The head isn't turned with
        // it.
        body.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        // Without FreezeRotation a bump would spin the root and with it the head; the heading
        // belongs to the body child alone.
        Body2D rigid = robot.Add(new Body2D { Mass = 1, Drag = 1.8f, FreezeRotation = true, CanSleep = false });
        robot.Add(new CircleCollider { Radius = RobotRadius, Friction = 0, Bounciness = .5f });
        robot.ChildAt("Shadow", shadow.AsVector2()).Add(new SpriteRenderer { Picture = RobotsArt.Shadow, Size = RobotSize * 1.1f, Color = shade, Order = ShadowOrder });
        GameObject shell = body.Child("Shell"), spring = robot.Child("Spring", active: false);
        SpriteRenderer paint = shell.Add(new SpriteRenderer { Picture = RobotsArt.Body(side), Size = RobotSize, Order = BodyOrder });
        // The pivot at the lower end lets the spring stretch from there. It starts inactive and is
        // handed to SpringHead below.
        spring.Add(new SpriteRenderer { Picture = RobotsArt.Spring, Area = new(.45f, 1), Pivot = new(.5f, 0), Order = HeadOrder - 1 });
        head.Add(new SpriteRenderer { Picture = RobotsArt.Head(side), Size = HeadSize, Order = HeadOrder });
        // The shell's two colours are white because Chassis already paints the team colour, and a
        // tint would come on top of it.
        return robot.Add(new Robot
        {
            giocatore = side,
            velocita = 42,
            velocitaMassima = 5.4f,
            velocitaAlternativa = .3f,
            tempoInvulnerabilita = .09f,
            tempoSpinta = .45f,
            potenzaSpinta = 420,
            myRigid = rigid,
            direzione = body.Transform,
            testa = head.Add(new SpringHead { spring = spring.Transform }),
            eyes = Eyes.Add(head, Vector2.Zero, HeadSize * .32f, Palette.Ink, HeadOrder + 1, side == Giocatore.ROSSO ? Mood.Angry : Mood.Cheeky),
            scriptColore = shell.Add(new PartiDaColorare { coloreRosso = Color.White, coloreBlu = Color.White, giocatore = side, listaSprite = [paint] }),
            particelleScintille = robot.Child("Sparks").Add(new ParticleEmitter { Particles = sparks, Order = SparkOrder }),
            suoniRobot = [Sounds.Ratchet, Sounds.Buzz, Sounds.PuckHit],
        });
    }

    private static void AddBlade(GameObject thing)
    {
        // The script and sound sit on the root, while picture and collider share the blade child,
        // so turning that one leaves shadow and warning ring as they are.
        GameObject blade = thing.Child("Blade"), shadows = thing.Child("Shadow"), ring = thing.Child("Ring");
        blade.Tag = Robot.Wall;
        blade.Add(new SpriteRenderer { Picture = RobotsArt.Blade, Size = BladeSize, Order = BladeOrder });
        shadows.Add(new SpriteRenderer { Picture = RobotsArt.BladeShadow, Size = BladeSize, Color = shade, Order = ShadowOrder });
        // The cutting radius of .4 lies between the disc at .36 and the tips at about .48 of the
        // size, so a tip may graze a robot unharmed. As a trigger it reports contact without
        // pushing. The loop starts at volume 0.
        thing.Add(new LamaRotante
        {
            offsetOmbra = shadow * 1.4f,
            ombra = shadows.Transform,
            lame = blade.Transform,
            cut = blade.Add(new CircleCollider { Radius = BladeSize * .4f, IsTrigger = true }),
            warning = ring.Add(new SpriteRenderer { Picture = RobotsArt.Warning, Size = BladeSize * 1.08f, Order = WarningOrder }),
            velocitaMassima = 620,
            velocitaUscitaLame = .35f,
            velocitaInizioRotazione = .5f,
            suonoEstrazione = Sounds.Ratchet,
            suonoGirata = thing.Add(new AudioSource { Sound = Sounds.EngineLoop, Loop = true, Volume = 0, Pitch = 1.6f, PlaysAtOnce = true }),
        });
    }

    private static void AddLaser(GameObject thing)
    {
        // Sight, beam and muzzle share one point just outside the head, whose half size is .875,
        // and turn with the root.
        GameObject head = thing.Child("Head"), sight = thing.ChildAt("Sight", new(0, BeamStart)),
            beam = thing.ChildAt("Beam", new(0, BeamStart)), muzzle = thing.ChildAt("Muzzle", new(0, BeamStart));
        head.Add(new SpriteRenderer { Picture = RobotsArt.LaserHead, Size = TurretSize, Order = TurretOrder });
        // Beams carry the same tag as blades, so the tag alone doesn't tell the two apart.
        beam.Tag = Robot.Wall;
        beam.Add(new SpriteRenderer { Picture = RobotsArt.Beam(BeamLength), Size = 1, Pivot = new(.5f, 0), Order = BeamOrder });
        // RobotPilot.Flee recognises a beam by its BoxCollider, so another collider type would
        // change how the bot dodges. The offset of half the length makes the box start where the
        // picture does. At .2 it is far narrower than the drawn glow of .6, so only the core hits.
        beam.Add(new BoxCollider { Size = new(BeamWidth, BeamLength), Offset = new(0, BeamLength / 2), IsTrigger = true });
        thing.Add(new TorrettaLaser
        {
            entranceDuration = .25f,
            raggio = beam.Transform,
            aim = sight.Add(new SpriteRenderer { Picture = RobotsArt.Sight(BeamLength), Size = 1, Pivot = new(.5f, 0), Order = SightOrder }),
            shaker = head.Add(new Shaker { modificatoreIntensita = null, usaCostante = true }),
            particelle = muzzle.Add(new ParticleEmitter { Particles = sparks, Order = SparkOrder }),
            suonoShot = RobotsSounds.Laser,
            suonoLoop = thing.Add(new AudioSource { Sound = RobotsSounds.Beam, Loop = true, Volume = 0, PlaysAtOnce = true }),
            suonoRicarica = Sounds.Hiss,
        });
    }

    private static void AddCannon(GameObject thing, PoolSystem balls)
    {
        // The muzzle lies at 1.31, just beyond the barrel's drawn tip at about .63 + .47 * 1.31 =
        // 1.25, so balls appear in front of it.
        GameObject barrel = thing.ChildAt("Barrel", new(0, TurretSize * .36f)),
            muzzle = thing.ChildAt("Muzzle", new(0, TurretSize * .75f)), fuse = thing.ChildAt("Fuse", new(0, -TurretSize * .06f));
        thing.Add(new SpriteRenderer { Picture = RobotsArt.CannonBase, Size = TurretSize, Order = TurretOrder });
        barrel.Add(new SpriteRenderer { Picture = RobotsArt.CannonBarrel, Size = TurretSize * .75f, Order = TurretOrder + 1 });
        fuse.Add(new SpriteRenderer { Picture = RobotsArt.Fuse, Size = .8f, Order = TurretOrder + 2 });
        thing.Add(new TorrettaCannone
        {
            sogliaSparo = .9f,
            poolProiettili = balls,
            squash = barrel.Add(new SquashStretch { modificatore = 1.35f, velocita = 4, isPlaying = false }),
            boccaCannone = muzzle.Transform,
            fuse = fuse.Transform,
            suonoCannone = Sounds.Cannon,
        });
    }

    private static void AddBall(GameObject ball)
    {
        ball.Tag = Robot.Projectile;
        ball.Add(new SpriteRenderer { Picture = RobotsArt.Ball, Size = BallSize, Order = BallOrder });
        // Slightly smaller than the drawn ball, whose radius is .44 * .85, about .37.
        ball.Add(new CircleCollider { Radius = BallRadius, IsTrigger = true });
        GameObject under = ball.Child("Shadow");
        under.Add(new SpriteRenderer { Picture = RobotsArt.Shadow, Size = BallSize, Color = shade, Order = ShadowOrder });
        // One layer below the ball, which still puts the trail above the robots' bodies.
        ball.Add(new TrailRenderer { Time = .3f, StartWidth = BallSize * .7f, StartColor = ((Color)Palette.Orange).WithAlpha(.6f), Order = BallOrder - 1 });
        ball.Add(new ProiettileTorrettaCannone { velocita = 6.5f, ombra = under.Transform, offset = shadow });
    }

    /// <summary>
    /// Marks where a turret stands and its middle aim. Zero is up and positive angles turn left, so
    /// the upper left one at -169 fires down and 11 degrees inwards, and the lower left one at 169
    /// - 180 = -11 mirrors it upwards.
    /// </summary>
    private static Transform AddAim(GameObject game, Vector2 place, float angle)
    {
        Transform mark = game.Mark("Turret", new(place, 0));
        mark.LocalAngle = angle;
        return mark;
    }
}
