/*
 * Builds the scene of the star race in code. Build clears gravity, sets up camera and sky, then
 * makes star, hole, rock and both ships through the Add methods and hands them to one
 * ControllerAstronavi. Star, glitter and hole start inactive, while rock and ships are there from
 * the beginning. Once the level is added, each ship's stick is wired to its ship and each side
 * gets its score sign. The constants on top hold sizes, layers and places in world units; the sky
 * picture of 1125 by 2000 at size 1 fits the field of 11.25 by 20, so 100 drawing units make one
 * world unit.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>Hangs asteroid and black hole into the sky, and tunes saucers and stars.</summary>
internal static class StarRaceTemplate
{
    private const int Stars = 9;
    private const float ShipSize = 1.75f, ShipRadius = .7f, ShipDrag = 1.3f, Thrust = 13, StartPlace = 5;
    private const float StarSize = 1.8f, StarRadius = .63f, RockSize = 2.2f, HoleRadius = 2.7f, Pull = 8.5f, ScoreSize = .95f, PlanetSize = 2.6f;
    /// <summary>
    /// A higher order lies in front. Each ship also takes ShipOrder + 1 for its pilot and + 2 for
    /// its eyes, so 11 and 12 are in use and the star at 14 still covers them.
    /// </summary>
    private const int SkyOrder = -20, ScoreOrder = -10, HoleOrder = -3, RaysOrder = 0, TrailOrder = 1, AuraOrder = 2, FlameOrder = 3, RockOrder = 8, ShipOrder = 10, StarOrder = 14;
    /// <summary>
    /// Box and path are used with both signs. The star box spans (-3.7, -7.2) to (3.7, 7.2), so its
    /// corner must stay negative; the rock starts at (-3.9, 2.2), and twice the path leads it to
    /// (3.9, -2.2).
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), starBox = new(-3.7f, -7.2f), scorePlace = new(4.15f, -8.8f), rockPath = new(3.9f, -2.2f);

    /// <summary>
    /// Both ships share these settings. The emitter hangs on the hull, so the direction of -90
    /// points out of the tail however the ship is turned.
    /// </summary>
    private static readonly Particles flame = new()
    {
        Pictures = [StarRaceArt.Flame],
        Colors = [Palette.Sun, Palette.Orange, Palette.Cream],
        Duration = float.PositiveInfinity,
        Rate = 45,
        Life = (.2f, .4f),
        Size = (.2f, .38f),
        Speed = (4, 6),
        Direction = -90,
        Spread = 26,
    };

    private static readonly Particles sparkle = new()
    {
        Pictures = [DizzyStars.Star],
        Duration = float.PositiveInfinity,
        Rate = 22,
        Life = (.3f, .6f),
        Size = (.2f, .5f),
        EndSize = 0,
        Speed = (.2f, 1.2f),
        Radius = .8f,
        Spin = (-300, 300),
    };

    public static void Build(GameObject game)
    {
        game.World.Physics2D.Gravity = Vector2.Zero;
        GameCamera.Add(game, field, Palette.Plum, SeatStyle.Ground);
        game.Child("Sky").Add(new SpriteRenderer { Picture = StarRaceArt.Sky, Size = 1, Order = SkyOrder });
        // The star has to exist before the ships, because their pilots' eyes take it as target.
        GameObject star = AddStar(game), hole = AddHole(game);
        Muovi rock = AddRock(game);
        var level = new ControllerAstronavi
        {
            astronaveRosso = AddShip(game, Giocatore.ROSSO, star),
            astronaveBlu = AddShip(game, Giocatore.BLU, star),
            stella = star,
            glitter = AddGlitter(game),
            bucoNero = hole,
            suonoBucoNero = hole.Need<AudioSource>(),
            movimentoAsteroide = rock,
            asteroid = Figure.Add(rock.GameObject, StarRaceArt.Asteroid, RockSize, RockOrder, Mood.Angry, moods: [Mood.Angry, Mood.Joy, Mood.Sleepy]),
            sogliaBucoNero = 9,
            tempoRimaneBucoNero = 6,
            limiteAltoDx = field / 2,
            limiteBassoSx = -field / 2,
            limiteBox1 = starBox,
            limiteBox2 = -starBox,
            velocitaEntrata = .5f,
            velocitaUscita = .4f,
            suonoStella = Sounds.Star,
            suonoStellaCreata = Sounds.GlassPing,
            punteggioPerVincere = Stars,
            intervalloDifficoltaEasy = new(.43f, .6f),
            intervalloDifficoltaMedium = new(.49f, .69f),
            intervalloDifficoltaHard = new(.7f, .86f),
            onlineDifficultyRange = new(.51f, .73f),
        };
        game.Add(level);
        // Wired only now, because AddShip makes the stick inside the ship's own initialiser, where
        // the ship has no name yet.
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Astronave ship = level.Of(side);
            ship.joystick.eventoOnPress.Wire(ship.OnPress);
            ship.joystick.eventoOnKeep.Wire(_ => ship.OnKeep());
            ship.joystick.eventoOnPressEnd.Wire(ship.OnRelease);
            ScoreSign.Add(game, side, scorePlace, ScoreSize, StarRaceArt.Planet, PlanetSize, ScoreOrder);
        }
    }

    private static Astronave AddShip(GameObject game, Giocatore side, GameObject star)
    {
        // The root carries body and collider and has its rotation frozen. Only the hull child
        // turns, so the pilot keeps facing its player.
        GameObject ship = game.ChildAt($"Saucer {side}", new(0, -side.ToForward() * StartPlace)), hull = ship.Child("Hull"), pilot = ship.Child("Pilot");
        hull.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        pilot.Transform.LocalAngle = side.ToReadingAngle();
        Body2D rigid = ship.Add(new Body2D { Mass = 1, Drag = ShipDrag, FreezeRotation = true, CanSleep = false });
        ship.Add(new CircleCollider { Radius = ShipRadius, Friction = 0, Bounciness = .8f });
        hull.Add(new SpriteRenderer { Picture = StarRaceArt.Hull(side), Size = ShipSize, Order = ShipOrder });
        // The same .62 as in Saucer, so that the pilot fills the hull here as it does in the
        // tutorial.
        pilot.Add(new SpriteRenderer { Picture = StarRaceArt.Pilot(side), Size = ShipSize * .62f, Order = ShipOrder + 1 });
        Color team = side.ToColor();
        // The eyes repeat the drawing in Saucer: 32 * .62 is about 20 of 100 units, hence ShipSize
        // * .2. Their offset of .04 changes sign with the reading angle, because it is set on the
        // ship's root, which does not turn with the pilot.
        return ship.Add(new Astronave
        {
            giocatore = side,
            joystick = HalfField.Add(game, side, field).AddStick(ship.Transform),
            rigid = rigid,
            mesh = hull.Transform,
            potenzaMotori = Thrust,
            velocitaLerpRotazione = 12,
            coloreSfondo = team.WithAlpha(.12f),
            coloreAurea = ((Color)side.ToColor().Tint(.45f)).WithAlpha(.8f),
            pilot = Eyes.Add(ship, new(0, (side.ToReadingAngle() == 0 ? -.04f : .04f) * ShipSize * .62f), ShipSize * .2f,
                StarRaceArt.SkinOf(side), ShipOrder + 2, turned: side.ToReadingAngle() != 0, target: star.Transform),
            rumoreMotore = ship.Add(new AudioSource { Sound = StarRaceSounds.Thrust, Loop = true, Volume = 0, PlaysAtOnce = true }),
            particellaMotore = hull.ChildAt("Flame", new(0, -ShipSize * .45f)).Add(new ParticleEmitter { Particles = flame, Order = FlameOrder }),
            spriteAurea = ship.Child("Aura").Add(new SpriteRenderer { Picture = StarRaceArt.Glow, Size = ShipSize * 1.55f, Order = AuraOrder }),
            trailAurea = ship.Child("Trail").Add(new TrailRenderer { Time = .55f, StartWidth = ShipSize * .6f, Order = TrailOrder }),
            suonoImpattoAsteroide = Sounds.Thud,
        });
    }

    private static GameObject AddStar(GameObject game)
    {
        GameObject star = game.Child("Star", active: false);
        star.Tag = ControllerAstronavi.Star;
        // A trigger, so ships fly through instead of bouncing off. At .63 it is smaller than the
        // drawn star, whose tips reach .49 * 1.8, about .88.
        star.Add(new CircleCollider { Radius = StarRadius, IsTrigger = true });
        star.Add(new SpriteRenderer { Picture = StarRaceArt.Star, Size = StarSize, Order = StarOrder });
        GameObject light = star.Child("Light");
        light.Add(new SpriteRenderer { Picture = StarRaceArt.Rays, Size = StarSize, Color = Color.White.WithAlpha(.45f), Order = RaysOrder });
        // Turns the rays alone; on the star itself it would turn the face as well.
        light.Add(new Vortex { velocita = 40 });
        return star;
    }

    private static GameObject AddGlitter(GameObject game)
    {
        GameObject glitter = game.Child("Glitter", active: false), rays = glitter.Child("Rays");
        rays.Add(new SpriteRenderer { Picture = StarRaceArt.Rays, Size = StarSize, Color = Color.White.WithAlpha(.4f), Order = RaysOrder });
        // Against the star's own rays and four times as fast.
        rays.Add(new Vortex { velocita = -160 });
        glitter.Add(new ParticleEmitter { Particles = sparkle, Order = StarOrder, PlaysAtOnce = true });
        return glitter;
    }

    private static GameObject AddHole(GameObject game)
    {
        GameObject hole = game.Child("Hole", active: false), swirl = hole.Child("Swirl");
        hole.Add(new CircleCollider { Radius = HoleRadius, IsTrigger = true });
        hole.Add(new AreaForce { Pull = Pull });
        // Runs silently at volume 0. The level gets this same source as suonoBucoNero, so the hole
        // must keep an AudioSource.
        hole.Add(new AudioSource { Sound = Sounds.WindLoop, Loop = true, Volume = 0, Pitch = .6f, PlaysAtOnce = true });
        // The picture is 400 units wide, so at half the radius, 1.35, it spans 5.4: exactly the
        // width of the trigger. Only the swirl child spins.
        swirl.Add(new SpriteRenderer { Picture = StarRaceArt.Hole, Size = HoleRadius / 2, Order = HoleOrder });
        swirl.Add(new Vortex { velocita = 150 });
        return hole;
    }

    private static Muovi AddRock(GameObject game)
    {
        GameObject rock = game.ChildAt("Rock", -rockPath);
        rock.Tag = ControllerAstronavi.Asteroid;
        // Kinematic, so a ship that hits the rock bounces off without pushing it from its path.
        rock.Add(new Body2D { Kind = BodyKind.Kinematic });
        rock.Add(new CircleCollider { Radius = RockSize * .45f, Friction = 0 });
        // Waits with isPlaying false until it is started through the level's movimentoAsteroide.
        return rock.Add(new Muovi { isPlaying = false, timeIndipendent = false, velocita = .09f, vettoreMovimento = new(2 * rockPath, 0) });
    }
}
