/*
 * Builds the whole scene in code: camera, bowl, the two tops, their controller, the onlookers and
 * the score signs. The physics runs in space with y as height, while all that is seen lies flat,
 * and TopLook carries positions from one to the other. AddTop therefore makes two objects for each
 * side, a body that collides and a look that follows it. The numbers that tune the clashes stand
 * here and reach Trottola and TopLook as properties.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.SpinningTops;

/// <summary>Sets the table and tunes the clashes.</summary>
internal static class SpinningTopsTemplate
{
    public const int PointsToWin = 7;

    /// <summary>From the middle of the bowl to where a top tips over.</summary>
    public const float Rim = 2.42f;
    private const float TopRadius = .56f, Start = 1.25f, BowlHeight = 1;
    /// <summary>
    /// Trottola multiplies Push by the mass but not Pull, so a new Mass shifts their balance. At
    /// full spin a steady stick holds out to about 1.55 from the middle, where 5 * 1.55 * (1 + .35
    /// * 1.55) is about 12; only a blow or a loss of spin carries a top over the rim.
    /// </summary>
    private const float Mass = 1, Drag = 1.6f, FallDrag = 5, Gravity = 20, Push = 12f, Pull = 5f, ClashPower = 130, TopSpeed = 13, Spin = 900;
    private const float GuestSize = 1.65f;
    /// <summary>
    /// AddTop uses TopOrder up to TopOrder + 3, so 20 to 23 belong to the layers of a top.
    /// </summary>
    private const int BowlOrder = -10, ShadowOrder = 5, TrailOrder = 6, TopOrder = 20, SparkOrder = 90;
    private static readonly Vector2 field = new(5.68f, 10.1f), saucer = new(1.85f, -3.95f);

    private static readonly Particles sparks = new()
    {
        Colors = [Palette.Sun, Palette.White, Palette.Orange],
        Glow = .6f,
        Life = (.15f, .4f),
        Size = (.05f, .12f),
        EndSize = .2f,
        Speed = (2, 7),
        Drag = 3,
    };

    public static void Build(GameObject game)
    {
        game.World.Physics3D.Gravity = new(0, -Gravity, 0);
        Camera camera = GameCamera.Add(game, field, Palette.Plum, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .1f);
        game.Child("Bowl").Add(new SpriteRenderer { Picture = SpinningTopsArt.Dish, Size = 100 / SpinningTopsArt.Unit, Order = BowlOrder });
        GameObject floor = game.Child("Floor");
        // Half its height down, the floor's upper face lies at y = 0, and a ball whose middle is
        // at TopRadius rests on it.
        floor.Transform.Position = new(0, -BowlHeight / 2, 0);
        floor.Add(new CylinderCollider3D { Radius = Rim, Height = BowlHeight, Friction = 0 });
        // A top leaves this space when its middle passes the rim.
        game.Add(new CylinderCollider3D { Radius = Rim - TopRadius, Height = 6, IsSolid = false });

        // Both tops share this emitter; TopLook.Spark moves it to the point of contact before each
        // burst.
        ParticleEmitter flying = game.Child("Sparks").Add(new ParticleEmitter { Particles = sparks, Order = SparkOrder });
        Shaker shaker = camera.GameObject.Add(Shaker.OnScreen());
        // The tops come before their controller because it requires both. They look it up only on
        // first use, so it must be attached before anything asks them for it.
        Trottola red = AddTop(game, Giocatore.ROSSO, flying, shaker), blue = AddTop(game, Giocatore.BLU, flying, shaker);
        // The bot draws a number from one of these ranges and pushes in that share of physics
        // steps: at .3 it pushes in about three of ten.
        var level = new ControllerTrottole
        {
            bothDecide = true,
            punteggioPerVincere = PointsToWin,
            differenzaDiPunteggioPerEstremiDifficolta = PointsToWin,
            giocatoreNORD = blue,
            giocatoreSUD = red,
            intervalloDifficoltaEasy = new(.13f, .3f),
            intervalloDifficoltaMedium = new(.24f, .44f),
            intervalloDifficoltaHard = new(.36f, .6f),
            onlineDifficultyRange = new(.27f, .49f),
        };
        game.Add(level);
        foreach (int corner in new[] { -1, 1 }) Onlooker.Add(game, new(corner * 1.9f, corner * 3.95f), mood => SpinningTopsArt.Guest(corner > 0, mood), GuestSize, ShadowOrder - 1);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) ScoreSign.Add(game, side, saucer, 1, SpinningTopsArt.Saucer(side), 1.6f);
    }

    private static Trottola AddTop(GameObject game, Giocatore side, ParticleEmitter flying, Shaker shaker)
    {
        Color team = side.ToColor();
        // The look is no child of the body, since TopLook sets its position and scale itself. The
        // handle and shadow stay outside Lean, which is squashed to show the tilt.
        GameObject top = game.Child($"Top {side}"), look = game.Child($"Look {side}"),
            lean = look.Child("Lean"), disc = lean.Child("Disc"), handle = look.Child("Handle"), shadow = look.Child("Shadow");
        top.Tag = side == Giocatore.ROSSO ? ControllerTrottole.SOUTH : ControllerTrottole.NORTH;
        top.Transform.Position = new(0, TopRadius, -side.ToForward() * Start);
        // The ball itself does not turn; TopLook works out the spin that is seen. Rinasci restores
        // this same Drag after a fall.
        Body3D body = top.Add(new Body3D { Mass = Mass, Drag = Drag, FreezeRotation = true, CanSleep = false });
        SphereCollider3D sphere = top.Add(new SphereCollider3D { Radius = TopRadius, Friction = 0, Bounciness = .6f });

        // 1.12 / .94 is about 1.19, so .94 of the picture's width covers the ball.
        const float size = TopRadius * 2 / .94f;
        shadow.Add(new SpriteRenderer { Picture = SpinningTopsArt.Shadow, Size = size * 1.1f, Order = ShadowOrder });
        disc.Add(new SpriteRenderer { Picture = SpinningTopsArt.Disc(side), Size = size, Order = TopOrder });
        // The rings lie one layer above the face, and TopLook fades one in as the other fades out.
        SpriteRenderer rings = disc.Child("Rings").Add(new SpriteRenderer { Picture = SpinningTopsArt.Rings(side), Size = size * .84f, Order = TopOrder + 2 });
        handle.Add(new SpriteRenderer { Picture = SpinningTopsArt.Handle, Size = size * .24f, Order = TopOrder + 3 });
        var trail = new TrailRenderer { Time = .45f, StartWidth = .5f, StartColor = team.WithAlpha(.45f), EndColor = team.WithAlpha(0), Order = TrailOrder };
        look.Add(trail);
        // Fear of the rim starts at .62 * 2.42, about 1.5, and is full at 2.42. The fall curve has
        // done only .06 of the shrinking after .675 of its 1.5 seconds.
        return top.Add(new Trottola
        {
            giocatore = side,
            joystick = HalfField.Add(game, side, field).AddStick(look.Transform),
            velocita = Push,
            potenzaCollisione = ClashPower,
            drag = Drag,
            fallDrag = FallDrag,
            potenzaAttrazioneCentro = Pull,
            velocitaMassima = TopSpeed,
            trailRenderer = trail,
            trailWidth = trail.StartWidth,
            // It teeters over the rim before it drops.
            curvaCaduta = Curve.Through((0, 0), (.45f, .06f), (1, 1)),
            collisore = sphere,
            myRigidbody = body,
            look = look.Add(new TopLook
            {
                side = side,
                body = body,
                velocitaRotazione = Spin,
                worry = Rim * .62f,
                rim = Rim,
                lean = lean.Transform,
                disc = disc.Transform,
                handle = handle.Transform,
                shadow = shadow.Transform,
                face = Eyes.Add(disc, new(0, -.02f), size * .34f, side.ToColor(), TopOrder + 1, Mood.Angry),
                rings = rings,
                sparks = flying,
                view = shaker,
                hum = look.Add(new AudioSource { Sound = SpinningTopsSounds.Hum, Loop = true, Volume = 0, PlaysAtOnce = true }),
            }),
        });
    }
}
