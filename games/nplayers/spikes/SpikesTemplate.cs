/*
 * Builds the scene: camera, fence, four forks, two dogs, the controller and the tables with the
 * scores. Build is the way in, and AddFork and AddDog run while the controller's initializer is
 * being filled, so forks and dogs exist before the controller is added. Build makes no presents
 * itself but hands over BuildPresent as a function. Each fork has its own frame, with 0 at the
 * lawn's edge and y pointing into the lawn, so one set of tip places serves all sides.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>Lays out the lawn, the hedge and the forks in it, and tunes how fast they come.</summary>
internal static class SpikesTemplate
{
    /// <summary>
    /// Each layout has Lanes rows of Lanes signs, and each fork has a tine for every lane. Keep it
    /// odd, so that Lanes / 2 is the middle lane.
    /// </summary>
    private const int Lives = 10, Lanes = 7;
    /// <summary>
    /// Lawn is half the side: 1.45 * 7 / 2 + .05 = 5.125. The gap between two tines is 1.45 - .48 =
    /// .97, a little less than a dog's width of 1, so nobody can stand between them.
    /// </summary>
    private const float Step = 1.45f, Lawn = Step * Lanes / 2 + .05f, TineLength = 11.5f, TineRadius = .24f;
    /// <summary>
    /// DogRadius and HalfPresent shape the colliders, and the sizes beside them the pictures, which
    /// are larger.
    /// </summary>
    private const float DogSize = 2.25f, DogRadius = .5f, PresentSize = 1.3f, HalfPresent = .56f, PlateSize = 1.15f, ScoreSize = 1.3f;
    /// <summary>
    /// Higher orders cover lower ones: tines pass over dogs and presents but disappear under the
    /// hedge, and the lamp stays visible on top of it.
    /// </summary>
    private const int WarningOrder = -7, ShadowOrder = 4, DogOrder = 10, PresentOrder = 14, TineOrder = 20, HedgeOrder = 30, LampOrder = 34, EffectOrder = 40;
    private static readonly Vector2 field = new(12.6f, 22.4f), plate = new(-3.7f, -8.15f);

    /// <summary>The same for both, whoever turns them. No place has presents on all four sides: whoever stood there could never be hit.</summary>
    internal static readonly SpikeLayout[] layouts =
    [
        new(".......", ".#.B.#.", ".......", "...#...", ".......", ".#.R.#.", "......."),
        new(".#....B", ".......", ".#..#..", ".......", "..#..#.", ".......", "R....#."),
        new(".B.....", "...#.#.", ".#.....", "...#...", ".....#.", ".#.#...", ".....R."),
        new("...B...", ".#...#.", "..#.#..", ".......", "..#.#..", ".#...#.", "...R..."),
        new("#..B...", "....#..", ".#....#", ".......", "#....#.", "..#....", "...R..#"),
    ];

    public static void Build(GameObject game)
    {
        // The lawn is seen from above, so nothing may be pulled along y.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Meadow, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes, .16f);
        // Loop joins the last corner to the first. Without friction, dogs slide along the edge.
        game.Child("Fence").Add(new EdgeCollider { Points = [new(-Lawn, -Lawn), new(Lawn, -Lawn), new(Lawn), new(-Lawn, Lawn)], Loop = true, Friction = 0 });
        // Whole-number division gives 3, so the outer nodes lie at 3 * 1.45 = 4.35 and the grid
        // has seven nodes each way.
        float corner = Step * (Lanes / 2);
        // The forks stand in the order in which GridManager numbers its sides: right, top, left,
        // bottom. Red comes first in playerList, because SpikesPerson takes index 0 for the red
        // seat. The grid's reach of 1.1 steps joins nodes side by side but not diagonally, which
        // would need 1.41.
        game.Add(new ControllerSpikeAttacks
        {
            tempos =
            [
                new(.42f, .3f, .5f, 2, 1.75f, 1.5f, .97f, 26),
                new(.38f, .3f, .45f, 1.85f, 1.6f, 1.4f, .97f, 26),
                new(.34f, .25f, .4f, 1.75f, 1.5f, 1.3f, .97f, 26),
            ],
            delayBeforeGameEndsTwoPlayer = 1.4f,
            bothDecide = true,
            livesPerPlayer = Lives,
            spikes = [AddFork(game, 90), AddFork(game, 180), AddFork(game, 270), AddFork(game, 0)],
            gridManager = new()
            {
                startPosition = new(-corner, corner),
                endPosition = new(corner, -corner),
                nodeType = NodeType.Square,
                gridDistanceSquare = Step,
                reach = Step * 1.1f,
            },
            cameraShaker = camera.GameObject.Add(Shaker.OnScreen()),
            layouts = layouts,
            obstaclePrefab = BuildPresent,
            playerList = [AddDog(game, Player.RED), AddDog(game, Player.BLUE)],
            differenceOfScoreForExtremeDifficulty = 3,
            difficultyInvervalEasy = new(.4f, .62f),
            difficultyInvervalMedium = new(.6f, .76f),
            difficultyInvervalHard = new(.76f, .89f),
            difficultyInvervalOnline = new(.65f, .85f),
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddTable(game, side);
    }

    private static void AddTable(GameObject game, Giocatore side)
    {
        GameObject table = game.Child("Table");
        table.Transform.LocalPosition = new(0, plate.Y * side.ToForward(), 0);
        table.Transform.LocalAngle = side.ToReadingAngle();
        // Turning a table round also swaps its left and right. When Blue reads at angle 0 there is
        // no turn, so the picture is flipped instead.
        bool isMirrored = side == Giocatore.BLU && side.ToReadingAngle() == 0;
        table.Add(new SpriteRenderer { Picture = SpikesArt.Table, Size = 100 / SpikesArt.Unit, FlipX = isMirrored, Order = HedgeOrder + 1 });
        ScoreSign.Add(game, side, plate, ScoreSize, SpikesArt.Plate(side), PlateSize, HedgeOrder + 2);
    }

    /// <param name="angle">0 comes from below.</param>
    private static SpikesController AddFork(GameObject game, float angle)
    {
        // The warning starts switched off, and StartWarning turns it on.
        GameObject fork = game.Child($"Fork {angle}"), hedge = fork.Child("Hedge"),
            lamp = fork.Child("Lamp"), handle = fork.Child("Handle"), warning = fork.Child("Warning", active: false);
        fork.Transform.LocalAngle = angle;
        // Turns the bottom edge's middle to the fork's side: at 90, (0, -5.125) becomes (5.125,
        // 0), on the right, with the fork's y pointing left.
        fork.Transform.LocalPosition = new(Vector2.Transform(new(0, -Lawn), Rotations.Turn(angle)), 0);
        hedge.Transform.LocalPosition = new(0, -4.2f, 0);
        hedge.Add(new SpriteRenderer { Picture = SpikesArt.Hedge, Size = 100 / SpikesArt.Unit, Order = HedgeOrder });
        lamp.Transform.LocalPosition = new(0, -.62f, 0);
        // Cancels the fork's turn, so that the lamp stands upright on all four sides.
        lamp.Transform.LocalAngle = -angle;
        lamp.Add(new SpriteRenderer { Picture = SpikesArt.Lamp, Size = 1, Order = LampOrder });
        GameObject light = warning.Child("Light"), teeth = warning.Child("Teeth");
        // The lit lamp lies exactly over the dark one, larger and one order higher, and so hides
        // it.
        light.Transform.LocalPosition = lamp.Transform.LocalPosition;
        light.Transform.LocalAngle = -angle;
        light.Add(new SpriteRenderer { Picture = SpikesArt.LitLamp, Size = 1.25f, Order = LampOrder + 1 });
        teeth.Transform.LocalPosition = new(0, .75f, 0);
        teeth.Add(new SpriteRenderer { Picture = SpikesArt.Warning, Size = 100 / SpikesArt.Unit, Order = WarningOrder });
        // Must equal defaultSpikePos, as the first PhysicsStep already reads the tips' place from
        // the handle.
        handle.Transform.LocalPosition = new(0, Hidden, 0);
        // The tips travel from -.8 to 5.125 * 2 - .1 = 10.15, just short of the far fence. Lanes
        // run from (0 - 3) * 1.45 = -4.35 to 4.35. halfObstacle is the same number that sizes the
        // present's collider, so change them together.
        return fork.Add(new SpikesController
        {
            warningObject = warning,
            spikesHandle = handle,
            tines = [.. Enumerable.Range(0, Lanes).Select(lane => AddTine(fork, (lane - Lanes / 2) * Step))],
            defaultSpikePos = Hidden,
            peepSpikePos = -.02f,
            targetSpikePos = Lawn * 2 - .1f,
            halfObstacle = HalfPresent,
        });
    }

    /// <summary>The place of the tips behind the hedge.</summary>
    private const float Hidden = -.8f;

    private static SpikeTine AddTine(GameObject fork, float lane)
    {
        // A child of the fork and not of the handle: Follow gets the handle's y and places each
        // tine by itself.
        GameObject tine = fork.Child("Tine");
        tine.Tag = PlayerSpikeAttacks.SpikeTag;
        // The origin is the tine's middle, so half its length is taken off to bring the tip to
        // Hidden: -.8 - 5.75 = -6.55. At full reach the back end is at 10.15 - 11.5 = -1.35, still
        // outside the lawn.
        tine.Transform.LocalPosition = new(lane, Hidden - TineLength / 2, 0);
        tine.Add(new SpriteRenderer { Picture = SpikesArt.Tine, Size = TineLength, Order = TineOrder });
        tine.Add(new CapsuleCollider { Size = new(TineRadius * 2, TineLength), Friction = 0 });
        // Kinematic, as code moves it and pushes must not. halfLength lets SpikesController find
        // the tip from the middle.
        return tine.Add(new SpikeTine { body = tine.Add(new Body2D { Kind = BodyKind.Kinematic, CanSleep = false }), halfLength = TineLength / 2 });
    }

    private static ObstacleSpikeAttack BuildPresent(GameObject present, int number, ControllerSpikeAttacks level)
    {
        // Hangs on the level and not on the present, so the burst is not carried along or switched
        // off with it.
        GameObject chips = level.GameObject.Child("Chips");
        present.Add(new BoxCollider { Size = new(HalfPresent * 2), Friction = 0 });
        return present.Add(new ObstacleSpikeAttack
        {
            figure = Figure.Add(present, _ => SpikesArt.Present(number), PresentSize, PresentOrder, moods: [Mood.Happy]),
            hitObstacleEffect = chips.Add(new ParticleEmitter { Particles = sparks, Order = EffectOrder }),
            gameController = level,
        });
    }

    private static PlayerSpikeAttacks AddDog(GameObject game, Player player)
    {
        // The body sits on the dog and the picture on the mesh, so the mesh can turn without
        // taking shadow and crown along.
        GameObject dog = game.Child($"Dog {player}"), mesh = dog.Child("Mesh"), shadow = dog.Child("Shadow"), crown = dog.Child("Crown", active: false);
        shadow.Transform.LocalPosition = new(0, -.2f, 0);
        shadow.Add(new SpriteRenderer { Picture = SpikesArt.Shadow, Size = DogSize, Order = ShadowOrder });
        crown.Transform.LocalPosition = new(0, .95f, 0);
        crown.Add(new SpriteRenderer { Picture = SpikesArt.Crown, Size = .8f, Order = EffectOrder });
        // Kept in a variable because PlayerSpikeAttacks needs the same collider as its body.
        var collider = new CircleCollider { Radius = DogRadius, Friction = 0 };
        dog.Add(collider);
        // The walking noise plays from the start at volume 0, so whoever wants it heard has to
        // raise the volume.
        PlayerSpikeAttacks made = dog.Add(new PlayerSpikeAttacks
        {
            player = player,
            playerSpeed = 5,
            rb = dog.Add(new Body2D { FreezeRotation = true, CanSleep = false }),
            body = collider,
            mesh = mesh.Transform,
            figure = Figure.Add(mesh, mood => SpikesArt.Dog(player, mood), DogSize, DogOrder, poses: [SpikesArt.Limp(player)]),
            dullEffect = SpikesArt.Limp(player),
            hitEffect = dog.Child("Scraps").Add(new ParticleEmitter { Particles = scraps with { Pictures = [SpikesArt.Scrap(player)] }, Order = EffectOrder }),
            walkingNoise = dog.Add(new AudioSource { Sound = SpikesSounds.Walk, Loop = true, PlaysAtOnce = true, Volume = 0 }),
            crown = crown,
            sweat = dog.Child("Sweat").Add(new ParticleEmitter { Particles = sweat, Order = EffectOrder }),
        });
        // Wired last, since the stick writes its direction into the finished component.
        HalfField.Add(game, player == Player.RED ? Giocatore.ROSSO : Giocatore.BLU, field).AddStick(made.Transform).eventoOnKeep.Wire(way => made.Input = way);
        return made;
    }

    /// <summary>
    /// Duration 0 with a Burst throws all seven at once.
    /// </summary>
    private static readonly Particles sparks = new()
    {
        Pictures = [Picture.Figure("spikes/spark", k => k.Fill(Shape.Star(0, 0, 46, .4f, 5, 2), Palette.Sun), spins: true)],
        Burst = 7,
        Duration = 0,
        Life = (.2f, .45f),
        Size = (.15f, .4f),
        Speed = (2, 6),
        Drag = 2,
        Spin = (-300, 300),
    };

    /// <summary>
    /// Has no Pictures: AddDog makes a copy with the player's own scrap and leaves this one as it
    /// is.
    /// </summary>
    private static readonly Particles scraps = new()
    {
        Burst = 14,
        Duration = 0,
        Life = (.4f, .8f),
        Size = (.15f, .45f),
        EndSize = .6f,
        Speed = (3, 8),
        Drag = 3,
        Angle = (0, 360),
        Spin = (-500, 500),
    };

    /// <summary>
    /// Never runs out by itself. At 4 a second and at most .6 seconds of life, only two or three
    /// drops show at a time.
    /// </summary>
    private static readonly Particles sweat = new()
    {
        Pictures = [SpikesArt.Sweat],
        Rate = 4,
        Duration = float.PositiveInfinity,
        Life = (.35f, .6f),
        Size = (.2f, .34f),
        Speed = (1.5f, 2.5f),
        Spread = 120,
        Gravity = new(0, -5),
        Radius = .4f,
    };
}
