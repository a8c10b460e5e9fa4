/*
 * Builds the whole scene of the pirate duel and holds its tuning numbers. Build makes camera and
 * rocks, then both ships, and passes them with the ball pool and the octopus to the controller,
 * which it adds to the game object last. Ships and balls look for that controller in their parents
 * on first use, so they must stay below the game object and not need it while being built. Places
 * are measured from the middle of the sea and mirrored by each side's forward sign.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>Lays out the lagoon and tunes balls, lids and bot.</summary>
internal static class PiratesTemplate
{
    /// <summary>
    /// Holes is the life each ship starts with. Only HolesSeen of them are drawn: the seventh hit
    /// moves the first. MostBalls is both the pool's size and the limit of balls in play.
    /// </summary>
    private const int Holes = 20, MostBalls = 6, HolesSeen = 6;
    /// <summary>
    /// HitLine must lie beyond ShieldPlace, so that a ball meets the lid before the hull. ShieldWay
    /// plus ShieldHalf is 5.5, more than Wall, so no gap is left beside the lid at the end of its
    /// way.
    /// </summary>
    private const float ShipPlace = 8.75f, FarShipPlace = 8.3f, HitLine = 7.75f, ShieldPlace = 6.35f, ShieldSize = 2.7f, ShieldHalf = 1.3f, ShieldWay = 4.2f, Wall = 5.35f;
    private const float BallSize = .85f, OctopusSize = 2.5f, CannonSize = 1.7f, CannonPlace = 1.15f, MuzzlePlace = .8f, PirateSize = 1.5f, RailPlace = 1.1f;
    private const float SignSize = 2, ScoreSize = .95f;
    /// <summary>
    /// Higher is in front: crew behind the hull, holes on it, the sign over the holes, and balls
    /// over lids and cannons.
    /// </summary>
    private const int RockOrder = -10, PirateOrder = 10, HullOrder = 14, HoleOrder = 16, ShieldOrder = 30, CannonOrder = 24, BallOrder = 40, EffectOrder = 50;

    // Ways of the octopus's cannons, from straight up: never so flat that a ball would dawdle between the walls.
    private static readonly float[] aims = [-38, 38, 142, 218];
    private static readonly Vector2 field = new(11.25f, 20.54f);

    /// <summary>
    /// It never ends by itself: a hole, once open, goes on spouting.
    /// </summary>
    private static readonly Particles jet = new()
    {
        Pictures = [PiratesArt.Drop],
        Rate = 16,
        Duration = float.PositiveInfinity,
        Life = (.4f, .6f),
        Size = (.16f, .34f),
        EndSize = .8f,
        Speed = (3.6f, 4.6f),
        Spread = 16,
        Gravity = new(0, -15),
    };

    /// <summary>
    /// One puff of eight; the octopus moves the emitter to the muzzle before it plays.
    /// </summary>
    private static readonly Particles smoke = new()
    {
        Pictures = [PiratesArt.Bubble],
        Burst = 8,
        Duration = 0,
        Life = (.3f, .6f),
        Size = (.4f, .9f),
        EndSize = 1.5f,
        FadeFrom = .1f,
        Speed = (1, 4),
        Spread = 50,
        Drag = 3,
    };

    /// <summary>
    /// About 54 bubbles along the hull, for slightly longer than the 1.1 seconds that the ship
    /// takes to sink.
    /// </summary>
    private static readonly Particles bubbles = new()
    {
        Pictures = [PiratesArt.Bubble],
        Rate = 45,
        Duration = 1.2f,
        Life = (.5f, 1),
        Size = (.25f, .7f),
        EndSize = 1.3f,
        Speed = (.3f, 1.4f),
        Box = new(9, 1.4f),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .14f);
        // A rock picture is 90 / 96 = .94 wide, so with its middle .45 beyond the wall its inner
        // edge is at 5.33, where balls seem to bounce.
        foreach (int side in new[] { -1, 1 })
            game.ChildAt("Rocks", new(side * (Wall + .45f), 0))
                .Add(new SpriteRenderer { Picture = PiratesArt.Rocks, Size = 100 / PiratesArt.Unit, FlipX = side > 0, Order = RockOrder });
        NavePirata red = AddShip(game, Giocatore.ROSSO), blue = AddShip(game, Giocatore.BLU);
        // The zoom of 20 / 10.27, about 1.95, is tied to half of the field's height; change both
        // together.
        var level = new ControllerPirati
        {
            vitaIniziale = Holes,
            bothDecide = true,
            punteggioPerVincere = Holes,
            telecamera = camera.GameObject.Need<GameCamera>(),
            shaker = camera.GameObject.Add(Shaker.OnScreen()),
            farZoom = 20 / 10.27f,
            naveRossa = red,
            naveBlu = blue,
            poolPalleCannone = game.Child("Balls").Add(new PoolSystem { modello = AddBall, numeroOggetti = MostBalls, canExpand = true }),
            octopus = AddOctopus(game),
            muro = Wall,
            palleMassimeInGiocoAlMassimo = MostBalls,
            sogliaAumentoPalleInGioco = 9,
            intervalloDifficoltaEasy = new(.32f, .7f),
            intervalloDifficoltaMedium = new(.41f, .8f),
            intervalloDifficoltaHard = new(.52f, .92f),
            onlineDifficultyRange = new(.46f, .83f),
        };
        game.Add(level);
    }

    private static NavePirata AddShip(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        // The heads of the far crew need room below the screen's edge.
        GameObject place = game.ChildAt($"Ship {side}", new(0, side == Giocatore.ROSSO ? -ShipPlace : FarShipPlace)), ship = place.Child("Afloat");
        // The outer object slides and the inner one leans and is punched, so these don't disturb
        // each other or the half turn below.
        GameObject shield = game.ChildAt($"Lid {side}", new(0, -forward * ShieldPlace)), lid = shield.Child("Look");
        // Not a child of the ship, which shrinks, fades and is switched off as it sinks, while the
        // hat has to appear afterwards.
        GameObject hat = game.ChildAt("Hat", new(1.2f, -forward * ShipPlace));
        hat.SetActive(false);
        hat.Add(new SpriteRenderer { Picture = PiratesArt.Hat, Size = 2, Order = HullOrder });
        hat.Add(Transitions.Snap());
        shield.Transform.LocalAngle = forward > 0 ? 0 : 180;
        lid.Add(new SpriteRenderer { Picture = PiratesArt.Lid(side), Size = ShieldSize, Order = ShieldOrder });
        ScoreSign.Add(ship, side, Vector2.Zero, ScoreSize, PiratesArt.Sign, SignSize, HoleOrder + 2);
        // The component sits on the still outer object, so its sinking routine and bubbles don't
        // depend on the ship object that it hides at the end. The lean is multiplied by forward
        // because the upper lid is upside down: its knob has to tilt the other way to lean towards
        // the same side.
        NavePirata nave = place.Add(new NavePirata
        {
            giocatore = side,
            nave = ship,
            scafoNave = ship.Child("Hull").Add(new SpriteRenderer { Picture = PiratesArt.Hull(side), Size = 100 / PiratesArt.Unit, Order = HullOrder }),
            coloreScafoColpito = new(.6f, .5f, .72f),
            crew = [.. Enumerable.Range(0, PiratesArt.Crew).Select(i =>
                Figure.Add(ship.ChildAt("Pirate", new((i - 1) * 3.3f, RailPlace)), mood => PiratesArt.Pirate(side, i, mood), PirateSize, PirateOrder, Mood.Happy))],
            holes = [.. Enumerable.Range(0, HolesSeen).Select(i =>
            {
                // Two heights in turn keep the row uneven; Danno replaces the x with the place of
                // the hit.
                GameObject hole = ship.ChildAt("Hole", new(0, i % 2 == 0 ? -.35f : -.65f));
                // Hidden before the emitter is added, as that one plays at once and the water
                // should wait for a hit.
                hole.SetActive(false);
                hole.Add(new SpriteRenderer { Picture = PiratesArt.Hole, Size = 1, Order = HoleOrder });
                hole.Add(new ParticleEmitter { Particles = jet, PlaysAtOnce = true, Order = HoleOrder + 1 });
                return hole;
            })],
            hat = hat,
            bolle = place.Child("Bubbles").Add(new ParticleEmitter { Particles = bubbles, Order = HoleOrder + 2 }),
            broadside = HitLine,
            scudo = shield.Transform,
            scudoMesh = lid.Transform,
            halfShield = ShieldHalf,
            shieldConstraint = ShieldWay,
            velocitaLerp = 16,
            rotazioneMassima = 16 * forward,
        });
        // Red always gets touch control; blue gets none against the bot, whose lid would otherwise
        // obey fingers too.
        if (side == Giocatore.ROSSO || MatchController.Instance is not { CPU: true }) AddHand(game, nave);
        return nave;
    }

    /// <summary>A finger anywhere in the half leads the lid.</summary>
    private static void AddHand(GameObject game, NavePirata ship)
    {
        float forward = ship.giocatore.ToForward();
        // The middle is 10.27 from the centre line and the box 20.54 high, so it begins at that
        // line and reaches well past the screen's edge.
        GameObject half = game.ChildAt("Half", new(0, -forward * field.Y / 2));
        half.Add(new BoxCollider { Size = new(field.X * 2, field.Y), IsTrigger = true });
        Touchable touchable = half.Add(new Touchable { everyFingerCounts = true });
        touchable.eventiTocco.onPress.Wire(ship.OnPress);
        touchable.eventiTocco.onKeep.Wire(ship.OnKeep);
        touchable.eventiTocco.onRelease.Wire(ship.OnRelease);
        // A cancelled touch must let go as well, or the ship would keep a finger that is gone.
        touchable.eventiTocco.onCancel.Wire(ship.OnRelease);
        // The offset of 3.92 leads from the middle of the half back to the lid's line at 6.35, and
        // the area is as wide as the lid's whole way.
        half.Add(new SeatControl
        {
            Seat = ship.giocatore.ToSeat(),
            Kind = ControlKind.Pointer,
            AlwaysPresses = true,
            Leads = ship.scudo,
            Quickness = 1.8f,
            Offset = new(0, forward * (field.Y / 2 - ShieldPlace)),
            Area = new(ShieldWay * 2, .1f),
        });
    }

    /// <summary>
    /// Given to the pool as the model of its balls. The radius of .46 matches the drawn ball, 46 of
    /// 100 art units, so at size .85 it touches at .39.
    /// </summary>
    private static void AddBall(GameObject ball)
    {
        ball.Child("Look").Add(new SpriteRenderer { Picture = PiratesArt.Ball, Size = BallSize, Order = BallOrder });
        ball.Add(new PallaCannone
        {
            velocitaIniziale = 6.5f,
            incrementoVelocita = .8f,
            velocitaMassima = 13,
            raggio = BallSize * .46f,
            scia = ball.Add(new TrailRenderer
            {
                Time = .2f,
                StartWidth = BallSize * .8f,
                StartColor = ((Color)Palette.Sun).WithAlpha(.9f),
                EndColor = ((Color)Palette.Sun).WithAlpha(0),
                Order = BallOrder - 1,
            }),
        });
    }

    /// <summary>
    /// The body's order is one above the cannons, so that it covers their inner ends.
    /// </summary>
    private static GunnerOctopus AddOctopus(GameObject game)
    {
        GameObject place = game.Child("Octopus");
        return place.Add(new GunnerOctopus
        {
            figure = Figure.Add(place, PiratesArt.Octopus, OctopusSize, CannonOrder + 1, Mood.Cheeky, moods: [Mood.Cheeky, Mood.Angry, Mood.Joy, Mood.Sleepy]),
            bocchePalleCannone = [.. aims.Select(aim =>
            {
                GameObject arm = place.Child("Arm"), cannon = arm.ChildAt("Cannon", new(0, CannonPlace));
                // Turning the arm, not the cannon, swings the cannon around the octopus and sets
                // the muzzle's Up. At 38 degrees a ball keeps .79 of its speed towards a ship,
                // about 5.1 of 6.5.
                arm.Transform.LocalAngle = aim;
                cannon.Add(new SpriteRenderer { Picture = PiratesArt.Cannon, Size = CannonSize, Order = CannonOrder });
                // The mark must be a direct child of the cannon: the octopus takes the muzzle's
                // parent as the thing to swell.
                return cannon.Mark("Muzzle", new(0, MuzzlePlace, 0));
            })],
            particella = place.Child("Smoke").Add(new ParticleEmitter { Particles = smoke, Order = EffectOrder }),
        });
    }
}
