/*
 * Builds the scene of the duel on the given game object: camera, pit, walls, tanks, shells, sticks
 * and controller. Build makes the tanks first, because ControllerTank requires both, and hangs
 * pools and sticks on them afterwards. A tank is a root with body and collider that doesn't turn,
 * and below it a hull and a turret that turn on their own. Inner walls get a tag, which makes the
 * bot turn away, and a layer, which the checks for free sight ask for.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Tank;

/// <summary>Builds the walls of the sandpit, and tunes tanks and shells.</summary>
internal static class TanksTemplate
{
    /// <summary>The layer of all that stops a shell.</summary>
    public const int Walls = 3;

    /// <summary>Width of the planks round the pit.</summary>
    public const float Plank = .34f;
    private const int Shells = 8;
    /// <summary>
    /// Steering times 100 is the most that the hull turns in a physics step, 5.5 degrees, so a
    /// quarter turn takes 17 steps. TurretTurn is a share of what remains, so the turret slows down
    /// near its aim.
    /// </summary>
    private const float TankSize = 1.62f, TankRadius = .68f, TankDrag = 5, Acceleration = 26, TopSpeed = 3.6f, Steering = .055f, TurretTurn = .22f;
    /// <summary>
    /// A shell starts 1.02 from the middle of the tank with a radius of .2, so it begins outside
    /// the tank's own circle of .68.
    /// </summary>
    private const float ShellSpeed = 8, EngineFollow = 4, ShellSize = .82f, ShellRadius = .2f, Muzzle = 1.02f, ScoreSize = .95f, BlockSize = 1.7f, BucketSize = 1.7f;
    private const int PitOrder = -20, TrailOrder = 1, ShadowOrder = 2, HullOrder = 10, WallOrder = 14;
    private const int SmokeOrder = 11, ShellTrailOrder = 12, ShellOrder = 13, BarrelOrder = 16, TurretOrder = 17;
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(4.65f, -9);
    private static readonly Vector2 start = new(0, -7.4f);

    // One half of the pit; the other is the same, turned round. Without paint it is sand. The way out lies on the block at the right side.
    private static readonly (Vector2 Place, Vector2 Size, SKColor? Paint)[] half =
    [
        (new(-3.1f, -4.6f), new(2.2f, 1.15f), null), (new(2.2f, -5), new(1.15f, 2.2f), null),
        (new(-1.5f, -1.9f), new(1.2f, 1.2f), Palette.Orange), (new(4.75f, 0), new(1.3f, 1.3f), Palette.Grape),
    ];

    /// <summary>
    /// Both tanks start from this one object. Rate is left out, since Tank.Colpito puts it into a
    /// copy made by with: 5 more for each life lost out of 10.
    /// </summary>
    private static readonly Particles smoke = new()
    {
        Pictures = [TanksArt.Smoke],
        Duration = float.PositiveInfinity,
        Life = (.5f, .9f),
        Size = (.2f, .36f),
        EndSize = 2.2f,
        FadeFrom = .2f,
        Speed = (.5f, 1.1f),
        Spread = 50,
        Radius = .3f,
    };

    public static void Build(GameObject game)
    {
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Sand, SeatStyle.Ground);
        game.Child("Pit").Add(new SpriteRenderer { Picture = TanksArt.Pit, Size = 1, Order = PitOrder });
        AddWalls(game);
        Tank red = AddTank(game, Giocatore.ROSSO), blue = AddTank(game, Giocatore.BLU);
        // The winning score is read from red alone, which is enough while AddTank gives both sides
        // the same vitaIniziale. At a difficoltaCalcolata of .6, Tank.Inizializza stretches the
        // 1.1 seconds between shots to 1.83 and cuts the top speed from 3.6 to 2.16.
        var level = new ControllerTank
        {
            tankRosso = red,
            tankBlu = blue,
            telecamera = camera.GameObject.Add(Shaker.OnScreen()),
            bothDecide = true,
            punteggioPerVincere = red.vitaIniziale,
            intervalloDifficoltaEasy = new(.54f, .65f),
            intervalloDifficoltaMedium = new(.6f, .76f),
            intervalloDifficoltaHard = new(.73f, .86f),
            onlineDifficultyRange = new(.56f, .76f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Tank tank = level.Of(side);
            // Tank uses its pool and sticks without a null check, and the bot reads the enemy's
            // pool too, so both sides must be set before the first step.
            tank.poolProiettili = AddShells(game, tank);
            (tank.joystick, tank.joystickSparo) = HalfField.Add(game, side, field).AddTwoSticks();
            tank.joystickSparo.eventoOnPress.Wire(tank.OnPress);
            // OnPress does nothing while canTap is false. A hold that began then starts to fire
            // here, from a timer of 0, so its first shot takes the full 1.1 seconds instead of
            // .55.
            tank.joystickSparo.eventoOnKeep.Wire(_ => tank.OnKeep());
            tank.joystickSparo.eventoOnPressEnd.Wire(tank.OnRelease);
            ScoreSign.Add(game, side, scorePlace, ScoreSize, TanksArt.Block, BlockSize, WallOrder);
            AddWall(game, scorePlace * side.ToForward(), new(BlockSize * .94f));
            Vector2 bucket = scorePlace with { X = -scorePlace.X };
            AddWall(game, bucket * side.ToForward(), new(BucketSize * .86f)).Add(new SpriteRenderer { Picture = TanksArt.Bucket, Size = BucketSize, Order = WallOrder });
        }
    }

    private static void AddWalls(GameObject game)
    {
        // Negating a place turns it by half a turn round the middle: the wall at (-3.1, -4.6)
        // comes back at (3.1, 4.6). Four entries give eight walls.
        foreach (int turn in new[] { 1, -1 })
            foreach ((Vector2 place, Vector2 size, SKColor? paint) in half)
                AddWall(game, place * turn, size).Add(new SpriteRenderer { Picture = TanksArt.Wall(size, paint), Size = 1, Order = WallOrder });
        GameObject edge = game.Child("Edge");
        // The edge gets the tag but is not put on the layer Walls: the bot turns away from it, yet
        // no sight check asks for it. Shells get their bounds from limitiMondo.
        edge.Tag = Tank.Wall;
        Vector2 corner = field / 2 - new Vector2(Plank);
        // The corner is (5.285, 9.66), and the points go round in order, because Loop joins the
        // last to the first.
        edge.Add(new EdgeCollider { Points = [-corner, new(corner.X, -corner.Y), corner, new(-corner.X, corner.Y)], Loop = true, Friction = 0 });
    }

    private static GameObject AddWall(GameObject game, Vector2 place, Vector2 size)
    {
        GameObject wall = game.ChildAt("Wall", place);
        (wall.Tag, wall.Layer) = (Tank.Wall, Walls);
        wall.Add(new BoxCollider { Size = size, Friction = 0 });
        return wall;
    }

    private static Tank AddTank(GameObject game, Giocatore side)
    {
        GameObject tank = game.ChildAt($"Tank {side}", start * side.ToForward()), hull = tank.Child("Hull"), turret = tank.Child("Turret");
        hull.Transform.LocalAngle = turret.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        // The body may not turn: Tank sets the local angles of hull and turret from stick
        // directions, and these only match the world while the root stands straight.
        Body2D rigid = tank.Add(new Body2D { Mass = 1, Drag = TankDrag, FreezeRotation = true, CanSleep = false });
        tank.Add(new CircleCollider { Radius = TankRadius, Friction = 0 });
        tank.ChildAt("Shadow", new(0, -.12f)).Add(new SpriteRenderer { Picture = TanksArt.Shadow, Size = TankSize, Color = Color.White.WithAlpha(.25f), Order = ShadowOrder });
        hull.Add(new SpriteRenderer { Picture = TanksArt.Hull(side), Size = TankSize, Order = HullOrder });
        // Barrel and dome are separate, since Tank.Spara punches each by its own scale; the muzzle
        // hangs on the turret, so this doesn't move it.
        GameObject barrel = turret.ChildAt("Barrel", new(0, TankSize * .42f)), dome = turret.Child("Dome");
        barrel.Add(new SpriteRenderer { Picture = TanksArt.Barrel, Size = TankSize * .55f, Order = BarrelOrder });
        // With 1 / TopSpeed the engine tends to volume 1 and pitch 1.5 at the full 3.6.
        return tank.Add(new Tank
        {
            giocatore = side,
            myRigid = rigid,
            myTransform = hull.Transform,
            torretta = turret.Transform,
            torrettaMesh = dome,
            pilot = Figure.Add(dome, mood => TanksArt.Turret(side, mood), TankSize * .66f, TurretOrder,
                Mood.Angry, moods: [Mood.Angry, Mood.Joy, Mood.Shocked, Mood.Sleepy, Mood.Dizzy]),
            canna = barrel,
            posizioneDaDoveEsconoColpi = turret.ChildAt("Muzzle", new(0, Muzzle)).Transform,
            accelerazione = Acceleration,
            velocitaMassima = TopSpeed,
            sogliaSparo = 1.1f,
            potenzaSterzo = Steering,
            modificatoreVolumeMotore = 1 / TopSpeed,
            lerpVolumeMotore = EngineFollow,
            potenzaGirataTorretta = TurretTurn,
            coloreFumoBianco = Color.White.WithAlpha(.7f),
            coloreFumoNero = ((Color)Palette.Coal.Shade(.3f)).WithAlpha(.85f),
            suonoSparo = TanksSounds.Shot,
            suonoColpito = Sounds.Clang,
            motore = tank.Add(new AudioSource { Sound = Sounds.EngineLoop, Loop = true, Volume = 0, PlaysAtOnce = true }),
            sciaDx = AddTrack(hull, 1),
            sciaSx = AddTrack(hull, -1),
            fumo = tank.Child("Smoke").Add(new ParticleEmitter { Particles = smoke, Order = SmokeOrder }),
        });
    }

    private static PoolSystem AddShells(GameObject game, Tank tank) => game.Child($"Shells {tank.giocatore}").Add(new PoolSystem
    {
        numeroOggetti = Shells,
        modello = shell =>
        {
            shell.Add(new SpriteRenderer { Picture = TanksArt.Round(tank.giocatore), Size = ShellSize, Order = ShellOrder });
            shell.Add(new TrailRenderer { Time = .22f, StartWidth = ShellSize * .5f, StartColor = Color.White.WithAlpha(.75f), Order = ShellTrailOrder });
            shell.Add(new CircleCollider { Radius = ShellRadius, IsTrigger = true });
            // Need finds the circle from AddTank, so the tank must have its collider before its
            // shells are made.
            shell.Add(new ProiettileTank { velocita = ShellSpeed, suonoProiettileRotto = Sounds.Pop,
                limitiMondo = new(-field / 2, field / 2), ownTank = tank.GameObject.Need<Collider2D>() });
        },
    });

    /// <summary>The print of a track in the sand.</summary>
    private static TrailRenderer AddTrack(GameObject hull, int side) => hull.ChildAt("Track", new(side * TankSize * .34f, -TankSize * .4f)).Add(new TrailRenderer
    {
        Time = 3,
        StartWidth = .32f,
        EndWidth = .32f,
        StartColor = ((Color)Palette.Brown).WithAlpha(.28f),
        EndColor = ((Color)Palette.Brown).WithAlpha(0),
        Order = TrailOrder,
    });
}
