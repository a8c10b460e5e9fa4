/*
 * Builds the fishing lake out of engine objects and hands them to a ControllerFishing, which is
 * added last. Build sets up camera, water and shores, then both rods, because the level and the
 * pooled fish from BuildFish refer to them. AddRod brings a side's net, hook, cat and touch area
 * along. What belongs to a side is placed by multiplying its distance from the middle by -forward,
 * so one set of constants serves both players. Marks such as Right and Tip are bare transforms
 * that other components read as positions.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Waters;

namespace Harrowmint.Doravix.Fishing;

/// <summary>Lays out the lake and tunes rods, fish and jellyfish.</summary>
internal static class FishingTemplate
{
    /// <summary>
    /// MostFish is the pool's whole stock, since the pool may not expand.
    /// </summary>
    private const int FishToWin = 15, MostFish = 60;
    /// <summary>
    /// Shore, HookRest, RodTip and CatPlace are distances along y from the middle of the lake,
    /// whose half height is 10.
    /// </summary>
    private const float Shore = 7.1f, HookRest = 5.7f, HookSize = 1.5f, HookRadius = .4f, RodTip = 7.4f,
        CatPlace = 8.3f, CatAside = 2.5f, CatSize = 3.1f, HatSize = 2.3f, HatPlace = 1.2f;
    /// <summary>
    /// A net .9 high at 6.35 begins 5.9 from the middle. A fish of radius .45 that follows a hook
    /// to its rest at 5.7 touches the net once its centre is past 5.45. Change HookRest, NetPlace,
    /// NetHeight and FishRadius together, or a lured fish may stop short of the net.
    /// </summary>
    private const float NetPlace = 6.35f, NetHeight = .9f, NetWidth = 10, BucketSize = 2.5f, PointsSize = 1.15f;
    private const float FishSize = 2, FishRadius = .45f, TailPlace = -.82f, JellySize = 2.9f, JellyRadius = 1.05f, TentacleWidth = .2f, TentacleLine = .16f, TentacleLength = 2.3f;
    /// <summary>
    /// Parts take orders derived from these: splash and jellyfish bubbles 11, tentacles 12 and 13,
    /// the cat's eyes, hat and pole 33 to 36. Keep the gaps when a number changes.
    /// </summary>
    private const int ShoreOrder = -10, RingOrder = -12, NetOrder = 2, FishOrder = 10, JellyOrder = 14, LineOrder = 20, HookOrder = 21, CatOrder = 32;
    private static readonly Vector2 field = new(11.25f, 20), bucket = new(4.2f, -8.7f), flick = new(0, 5);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .09f);
        // Twice Shore is 14.2, the stretch of water between the two jetties.
        Water.AddRings(game, new(field.X, Shore * 2), RingOrder);
        game.Add(new Mare { foams = [AddShore(game, Giocatore.ROSSO), AddShore(game, Giocatore.BLU)] });
        CannaDaPesca red = AddRod(game, Giocatore.ROSSO), blue = AddRod(game, Giocatore.BLU);
        // At x 5.625 + 2 = 7.625 a fish of size 2 lies wholly outside the field, so it neither
        // appears nor vanishes in sight. The left mark is this one negated.
        Transform right = game.Mark("Right", new(field.X / 2 + FishSize, 0, 0));
        // The field's limits exceed HookRest by .05, which leaves a resting hook at 5.7 just
        // inside 5.75. The pool's model function captures both rods, so they have to exist by now.
        var level = new ControllerFishing
        {
            bothDecide = true,
            punteggioPerVincere = FishToWin,
            cannaRossa = red,
            cannaBlu = blue,
            sogliaTimerPesceLimiti = new(1.1f, 2.3f),
            sogliaTimerMedusaLimiti = new(4, 8),
            limitiCampo = new(-4.9f, 4.9f, -HookRest - .05f, HookRest + .05f),
            spawnPesciDestra = right,
            spawnPesciSinistra = game.Mark("Left", -right.LocalPosition),
            poolPesci = game.Child("Fish").Add(new PoolSystem { numeroOggetti = MostFish, canExpand = false, modello = fish => BuildFish(fish, red, blue) }),
            medusa = AddJellyfish(game, right),
            intervalloDifficoltaEasy = new(.66f, .8f),
            intervalloDifficoltaMedium = new(.77f, .89f),
            intervalloDifficoltaHard = new(.92f, 1),
            onlineDifficultyRange = new(.77f, .89f),
        };
        game.Add(level);
    }

    /// <summary>
    /// Returns the foam's transform because Mare stretches it. The jetty's wood is a sibling of the
    /// foam and not its parent or child, so it keeps its size while the foam swells.
    /// </summary>
    private static Transform AddShore(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject shore = game.Child("Jetty"), foam = shore.Child("Foam"), wood = shore.Child("Wood");
        shore.Transform.LocalPosition = new(0, -forward * Shore, 0);
        shore.Transform.LocalAngle = forward > 0 ? 0 : 180;
        wood.Add(new SpriteRenderer { Picture = FishingArt.Jetty, Size = 1, Pivot = new(.5f, 1), Order = ShoreOrder + 1 });
        // Scaling leaves the pivot in place, so the foam grows away from a line a fifth of the way
        // through its picture.
        foam.Add(new SpriteRenderer { Picture = FishingArt.Foam, Size = 1, Pivot = new(.5f, .2f), Order = ShoreOrder });
        return foam.Transform;
    }

    /// <summary>
    /// Creates a side's equipment in order of dependence: the marks and the hook come first, then
    /// the rod that holds them, and last the hook's own component and the touch area, which need
    /// the finished rod.
    /// </summary>
    private static CannaDaPesca AddRod(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        ScoreSign.Add(game, side, bucket, PointsSize, FishingArt.Bucket, BucketSize, ShoreOrder + 2);
        GameObject thing = game.Child($"Rod {side}"), hook = game.Child($"Hook {side}"), net = game.Child($"Net {side}");
        // Pesce compares this tag to decide who scores, so the point goes to the owner of the net,
        // whichever hook lured the fish.
        net.Tag = side == Giocatore.ROSSO ? Pesce.RedNet : Pesce.BlueNet;
        net.Transform.LocalPosition = new(0, -forward * NetPlace, 0);
        net.Transform.LocalAngle = forward > 0 ? 0 : 180;
        net.Add(new BoxCollider { Size = new(NetWidth, NetHeight), IsTrigger = true });
        net.Add(new SpriteRenderer { Picture = FishingArt.Net(side), Size = NetWidth / 10, Order = NetOrder });

        hook.Transform.LocalPosition = new(0, -forward * HookRest, 0);
        hook.Add(new CircleCollider { Radius = HookRadius, IsTrigger = true });
        hook.Add(new SpriteRenderer { Picture = FishingArt.Hook(side), Size = HookSize, Order = HookOrder });
        // The tip and the first handle belong to the lake and stay put, while the last handle is a
        // child of the hook and travels with it. That bends the line anew wherever the hook goes.
        Transform tip = game.Mark("Tip", new(.9f, -forward * RodTip, 0)), start = game.Mark("Line", new(.9f, -forward * (RodTip - 1.5f), 0)),
            end = hook.Mark("Line", new(0, -1, 0));
        // The reel's bubbles are a copy of Bubbles with an endless duration and a steady rate in
        // place of the burst, which leaves the jellyfish's own puff unchanged. The reel's sound
        // loops from the start at volume 0, so it is heard only once its volume is raised.
        CannaDaPesca rod = thing.Add(new CannaDaPesca
        {
            giocatore = side,
            potenzaLancio = 7.5f,
            velocitaLancio = .45f,
            curvaAnimazioneLancio = CurvaAnimazione.Logaritmica(),
            velocitaRitiro = 4.2f,
            sogliaCPU = 3,
            curvaFilo = new(tip, start, end, hook.Transform),
            lineRenderer = thing.Add(new LineRenderer { Width = .06f, Color = Palette.White, Order = LineOrder }),
            tip = tip,
            handle = start,
            amo = hook.Transform,
            bordoSchermo = game.Mark("Edge", new(0, -forward * field.Y / 2, 0)),
            particelleSplash = Water.AddSplash(game, 1.8f, FishOrder + 1),
            particelleMulinello = hook.Add(new ParticleEmitter { Particles = Bubbles with { Duration = float.PositiveInfinity, Rate = 12, Burst = 0 }, Order = FishOrder - 1 }),
            particellaScossa = game.Child("Shock").Add(new ParticleEmitter { Particles = Sparks, Order = HookOrder + 1 }),
            audioMulinello = thing.Add(new AudioSource { Sound = FishingSounds.Reel, Loop = true, Volume = 0, PlaysAtOnce = true }),
            cat = AddCat(game, side, tip, hook.Transform),
        });
        hook.Add(new AmoCannaDaPesca { canna = rod });
        AddTouch(game, side, rod);
        return rod;
    }

    /// <summary>Each half is its rod's, and all of the lake for whoever is alone.</summary>
    private static void AddTouch(GameObject game, Giocatore side, CannaDaPesca rod)
    {
        // Without a match controller this is false, and both areas are active as for two players.
        bool isAlone = MatchController.Instance is { CPU: true };
        GameObject area = game.Child("Touch area", active: !isAlone || side == Giocatore.ROSSO);
        float forward = side.ToForward(), height = field.Y * 2;
        area.Transform.LocalPosition = new(0, -forward * flick.Y, 0);
        // The area's origin is 5 from the middle and its height is 40. For two players the offset
        // of 15 puts its centre at 20, so it reaches from the middle line outwards and never into
        // the other half. For one player the offset is 0, and with forward 1 it spans y -25 to 15,
        // which covers the field's -10 to 10.
        area.Add(new BoxCollider { Size = new(field.X * 2, height), Offset = new(0, isAlone ? 0 : -forward * (height / 2 - flick.Y)), IsTrigger = true });
        rod.keys = area.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Stick, Radius = 2.2f });
        // With no time limit and a speed threshold of 0, a slow or long drag still counts as a
        // swipe.
        Touchable touch = area.Add(new Touchable { everyFingerCounts = true, sogliaTempoSwipe = float.PositiveInfinity, sogliaVelocitaSwipe = 0 });
        touch.eventiTocco.onSwipe.Wire(rod.OnSwipe);
        touch.eventiTocco.onKeep.Wire(rod.OnKeep);
        touch.eventiTocco.onPressEnd.Wire(_ => rod.OnRelease());
    }

    private static Cat AddCat(GameObject game, Giocatore side, Transform tip, Transform hook)
    {
        GameObject place = game.Child($"Cat {side}");
        // The paws' x is local, so a turned cat already has it flipped and takes 1. An unturned
        // cat at x -2.5 * forward needs the sign of forward to reach towards the middle.
        float forward = side.ToForward(), angle = side.ToReadingAngle(), towardsMiddle = angle == 0 ? forward : 1;
        place.Transform.LocalPosition = new(-forward * CatAside, -forward * CatPlace, 0);
        place.Transform.LocalAngle = angle;
        Figure figure = Figure.Add(place, _ =>
            FishingArt.Cat(side), CatSize, CatOrder, moods: [Mood.Happy], poses: [FishingArt.Shocked(side, true), FishingArt.Shocked(side, false)]);
        GameObject hat = figure.GameObject.Child("Hat");
        hat.Transform.LocalPosition = new(0, HatPlace, 0);
        hat.Add(new SpriteRenderer { Picture = FishingArt.Hat(side), Size = HatSize, Order = CatOrder + 2 });
        Eyes eyes = Eyes.Add(figure.GameObject, new(0, CatSize * .09f), CatSize * .26f, Palette.Tan, CatOrder + 1, turned: angle != 0, target: hook);
        // Sets the angle in the world, which undoes the turn inherited from the cat's place.
        eyes.Transform.Angle = 0;
        // The ink pole is .3 wide and the brown one on top .16, which leaves an outline of .07 on
        // either side.
        return place.Add(new Cat
        {
            giocatore = side,
            figure = figure,
            eyes = eyes,
            hat = hat,
            zampe = place.Mark("Paws", new(CatSize * .14f * towardsMiddle, -CatSize * .22f, 0)),
            rod = [AddPole(game, .3f, Palette.Ink, 0), AddPole(game, .16f, Palette.Brown, 1)],
            tip = tip,
        });
    }

    /// <summary>
    /// Poles use world coordinates because their two ends, paws and tip, hang under different
    /// parents.
    /// </summary>
    private static LineRenderer AddPole(GameObject game, float width, Color color, int layer) =>
        game.Child("Pole").Add(new LineRenderer { InWorld = true, StartWidth = width, EndWidth = width * .6f, Color = color, Order = CatOrder + 3 + layer });

    /// <summary>
    /// Nests the fish so that its movements don't disturb each other: Pesce turns the root, one
    /// pendulum swings the body and another the tail around its joint, at y -.82 of the body.
    /// </summary>
    private static void BuildFish(GameObject fish, CannaDaPesca red, CannaDaPesca blue)
    {
        GameObject body = fish.Child("Body"), tail = body.Child("Tail"), fin = tail.Child("Fin");
        tail.Transform.LocalPosition = new(0, TailPlace * FishSize / 2, 0);
        // The pendulums' speeds of 2.4 and 3.4 are their upper ends. Pesce notes them when it is
        // created and overwrites them while it swims.
        fish.Add(new Pesce
        {
            velocitaIdleMinima = 1.5f,
            velocitaIdleMassima = 2.8f,
            velocitaInseguimentoMassima = 5.5f,
            sogliaPresoDallaCanna = 1.8f,
            velocitaLerpRotazione = 9,
            velocitaMassimaAnimazionePendolo = .08f,
            pendoloCorpo = body.Add(new Pendolo { angolo = 7, velocita = 2.4f, timeIndipendent = false }),
            pendoloCoda = tail.Add(new Pendolo { angolo = 26, velocita = 3.4f, offsetAnimazione = .25f, timeIndipendent = false }),
            figure = body.Add(new SpriteRenderer { Picture = FishingArt.Fish(0, false), Size = FishSize, Order = FishOrder }),
            coda = fin.Add(new SpriteRenderer { Picture = FishingArt.Tail(0), Size = FishSize, Order = FishOrder - 1 }),
            collisore = fish.Add(new CircleCollider { Radius = FishRadius, IsTrigger = true }),
            cannaDaPescaRossa = red,
            cannaDaPescaBlu = blue,
        });
    }

    /// <summary>
    /// There is one jellyfish, inactive until Medusa.Spawna places and activates it. A stroke of
    /// 1.3 seconds and a rest of .35 carry it 2.2 to 3.6 units, about 1.3 to 2.2 a second.
    /// </summary>
    private static Medusa AddJellyfish(GameObject game, Transform right)
    {
        GameObject jelly = game.Child("Jellyfish", active: false);
        jelly.Add(new CircleCollider { Radius = JellyRadius, IsTrigger = true });
        return jelly.Add(new Medusa
        {
            potenzaSpintaMinima = 2.2f,
            potenzaSpintaMassima = 3.6f,
            tempoSpinta = 1.3f,
            curvaAnimazioneSpinta = CurvaAnimazione.Logaritmica(),
            pushPause = .35f,
            bolle = jelly.Add(new ParticleEmitter { Particles = Bubbles, Order = JellyOrder - 3 }),
            figure = Figure.Add(jelly, _ => FishingArt.Jelly, JellySize, JellyOrder, moods: [Mood.Happy]),
            limiteDestro = right,
            tentacles = [AddTentacle(game, jelly, -1), AddTentacle(game, jelly, 1)],
        });
    }

    /// <summary>
    /// The tuple's order must match Medusa.tentacles, which takes it apart by position. A side of
    /// -1 or 1 mirrors the tentacle.
    /// </summary>
    private static (CurvaBezier, LineRenderer, LineRenderer, Transform, Transform) AddTentacle(GameObject game, GameObject jelly, int side)
    {
        // These three are children of the jellyfish and move with it. The end is a child of the
        // lake, and Medusa draws it towards the rest mark bit by bit.
        Transform root = jelly.Mark("Root", new(side * .7f, -.2f, 0)), handle = jelly.Mark("Handle", new(side * 1.2f, -TentacleLength * .4f, 0)),
            rest = jelly.Mark("Rest", new(side * .8f, -TentacleLength, 0));
        // The end lags behind in the water.
        Transform end = game.Mark("End", default);
        // The end serves as second handle and as end point, so the curve needs no fourth mark that
        // would have to trail along.
        return (new(root, handle, end, end), Line(TentacleWidth + TentacleLine, Palette.Ink, 0), Line(TentacleWidth, Palette.Pink.Shade(.12f), 1), end, rest);

        // Both lines taper, but by different shares, to keep the outline even: (.36 - .2) / 2 =
        // .08 at the root and (.252 - .08) / 2 = .086 at the end.
        LineRenderer Line(float width, Color color, int layer) =>
            jelly.Child("Tentacle").Add(new LineRenderer { StartWidth = width, EndWidth = layer == 0 ? width * .7f : width * .4f, Color = color, Order = JellyOrder - 2 + layer });
    }

    /// <summary>
    /// A single puff, since its duration is 0 and it sets no rate.
    /// </summary>
    private static Particles Bubbles { get; } = new()
    {
        Pictures = [FishingArt.Bubble],
        Burst = 7,
        Duration = 0,
        Size = (.14f, .36f),
        EndSize = 1.2f,
        Speed = (.3f, 1.2f),
        Drag = 1,
        Life = (.5f, 1.1f),
        Radius = .5f,
    };

    /// <summary>
    /// The burst starts the shock at once, and the rate keeps it crackling for its duration.
    /// </summary>
    private static Particles Sparks { get; } = new()
    {
        Pictures = [FishingArt.Spark],
        Rate = 26,
        Burst = 8,
        Duration = 1,
        Size = (.4f, .9f),
        EndSize = .5f,
        Speed = (1.5f, 4.5f),
        Drag = 3,
        Angle = (0, 360),
        Life = (.2f, .45f),
    };
}
