using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Bowling.BowlingLane;

namespace Harrowmint.Doravix.Bowling;

/// <summary>Puts ball, pins and people to the lane, and tunes the throw.</summary>
internal static class BowlingTemplate
{
    // The view: degrees from the horizon, and how far away the eye is. From afar the pins stay large.
    private const float ViewPitch = 38, ViewDistance = 32, BotViewYaw = -4, ShoutSize = 1.3f;
    private static readonly Vector3 viewMiddle = new(0, 0, 6.75f), botViewAside = new(.25f, 0, 0);
    private static readonly Vector2 viewField = new(5.6f, 9.9f);

    // Gravity of a world in which a pin is as high as a hand: things fall as quickly as toys do. Lively pins and a heavy ball make a ball
    // between the first two rows' pins a strike, and one in the very middle a split.
    private const float Gravity = 28, PinMass = 1.5f, BallMass = 10, PinBounce = .6f, Friction = .25f, PinCenter = .5f;

    // The throw. A ball needs about a second to the pins: time enough to bend its way by half of what the finger moves.
    private const float ThrowPower = 6, Slowest = 9.5f, Fastest = 12.5f, WidestThrow = 2.4f, BendPower = 900, MostBend = 120, HoleSpin = 2;

    /// <summary>Where a ball counts as through: far enough behind the board for the last pins to fall.</summary>
    private const float ThroughLine = 14.7f;

    /// <summary>How far beyond the edge of the lane a ball is lost.</summary>
    private const float GutterLine = HalfWidth + .2f;

    /// <summary>Beside the first pin, and the bot's widest miss.</summary>
    private const float Pocket = .22f, WidestMiss = 2.6f;

    /// <summary>The speed at which a blow is as loud as it gets.</summary>
    private const float HardBlow = 13;
    private const int Frames = 10, ShadowOrder = -10, BallOrder = 5, ConfettiOrder = 60;
    private const string TouchLayer = "Touch";

    public static void Build(GameObject game)
    {
        game.World.Physics3D.Gravity = new(0, -Gravity, 0);
        GameObject pivot = game.Child("View");
        Transform red = game.Mark("Red's view", viewMiddle), blue = game.Mark("Blue's view", viewMiddle);
        red.Rotation = Rotations.FromEuler(new(ViewPitch, 0, 0));
        blue.Rotation = red.Rotation * Rotations.Turn(Giocatore.BLU.ToReadingAngle());
        // Who plays alone watches the bot from a little to the side.
        if (MatchController.Instance is { CPU: true }) (blue.Position, blue.Rotation) = (viewMiddle + botViewAside, Rotations.FromEuler(new(ViewPitch, BotViewYaw, 0)));
        Camera camera = GameCamera.AddInSpace(pivot, viewField, ViewDistance, Palette.Lagoon);

        SpriteRenderer line = BowlingScenery.Build(game);
        Body3D ball = AddBall(game, out BallRoll rolling, out Rotazione holes);
        Crash crash = game.Child("Crash").Add(new Crash { velocitaMassima = HardBlow, shaker = camera.GameObject.Add(Shaker.OnScreen()) });
        BowlingPin[] pins = [.. PinSpots.Select((spot, i) => AddPin(game, i, new(spot.X, 0, spot.Z), ball, crash))];
        GameObject touch = AddTouch(game, out Touchable touchable);
        var level = new ControllerBowling
        {
            matchNecessari = Frames,
            birilli = pins,
            pallaRigid = ball,
            rolling = rolling,
            rotazioneBuchi = holes,
            trigger = touch,
            materialeStrisciaBirilli = game.Child("Paint").Add(new SharedPaint { parts = [line, .. pins.Select(pin => pin.stripe)] }),
            pernoRotazione = pivot.Transform,
            rotazioneRossa = red,
            rotazioneBlu = blue,
            crash = crash,
            lamps = BowlingScenery.AddSign(game, Frames, ball.Transform),
            shout = Shout.Add(pivot, ShoutSize, viewField.X * .74f),
            confetti = Confetti.Add(game.Mark("Confetti", new(0, CurtainHeight, Board - 1)).GameObject, viewField.X, ConfettiOrder),
            posizionePallaIniziale = game.Mark("Ball's place", new(0, BallRadius, BallPlace)),
            lineaLancio = game.Mark("Line to throw over", new(0, 0, LaunchLine)),
            lineaFineLancio = game.Mark("End of the way", new(0, 0, ThroughLine)),
            fugaSinistra = game.Mark("Left gutter", new(-GutterLine, 0, 0)),
            fugaDestra = game.Mark("Right gutter", new(GutterLine, 0, 0)),
            miraCorrettaCPU = game.Mark("Bot's aim", new(Pocket, 0, FirstPin)),
            miraSbagliataCPU = game.Mark("Bot's miss", new(WidestMiss, 0, FirstPin)),
            potenzaLancio = ThrowPower,
            intervalloPotenzaLancio = new(Slowest, Fastest),
            massimaAmpiezzaOrizzontale = WidestThrow,
            potenzaEffetto = BendPower,
            potenzaEffettoMassima = MostBend,
            velocitaRaggiuntaMassima = Fastest,
            velocitaRotazioneBuchiMassima = HoleSpin,
            curvaEasy = Misses(.94f, .25f),
            curvaMedium = Misses(.67f, .16f),
            curvaHard = Misses(.34f, .08f),
            onlineCurve = Misses(.74f, .18f),
        };
        game.Add(new TurnControls { Red = AddKeys(game, Seat.Red, ball.Transform), Blue = AddKeys(game, Seat.Blue, ball.Transform) });
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) game.Add(new KeysPush { side = side });
        touchable.eventiTocco.onPress.Wire(level.OnPress);
        touchable.eventiTocco.onKeep.Wire(level.OnKeep);
        touchable.eventiTocco.onRelease.Wire(level.OnRelease);
        touchable.eventiTocco.onCancel.Wire(level.OnRelease);
    }

    /// <summary>How the bot's throws spread about its aim, as parts of its widest miss: the worst of them, and the limit for two out of five.</summary>
    private static Curve Misses(float worst, float usual) =>
        Curve.Through((0, .5f - worst / 2), (.3f, .5f - usual / 2), (.7f, .5f + usual / 2), (1, .5f + worst / 2));

    private static Body3D AddBall(GameObject game, out BallRoll rolling, out Rotazione holes)
    {
        GameObject ball = game.Child("Ball");
        ball.Transform.Position = new(0, BallRadius, BallPlace);
        Body3D body = ball.Add(new Body3D { Mass = BallMass, CanSleep = false });
        ball.Add(new SphereCollider3D { Radius = BallRadius, Friction = Friction });
        ball.Add(new SuonoInBaseAVelocita { suono = BowlingSounds.Roll, deltaPosizioneMassimo = Fastest * Clock.FrameLength });
        GameObject skin = ball.Child("Skin"), surface = skin.Child("Holes");
        rolling = skin.Add(new BallRoll { palla = ball.Transform, raggio = BallRadius });
        surface.Add(new MeshRenderer { Mesh = BowlingArt.Ball, Picture = BowlingArt.BallSkin, Contour = .035f, Order = BallOrder });
        holes = surface.Add(new Rotazione());
        Gloss.Add(ball, BallRadius, BallOrder + 1);
        AddShadow(game, ball.Transform, BallRadius, 0);
        return body;
    }

    private static BowlingPin AddPin(GameObject game, int number, Vector3 place, Body3D ball, Crash crash)
    {
        GameObject pin = game.Child($"Pin {number}"), figure = pin.Child("Figure");
        pin.Transform.Position = place;
        Body3D body = pin.Add(new Body3D { Mass = PinMass, CenterOfMass = new(0, PinCenter, 0), AngularDrag = .3f, CanSleep = false });
        // A flat foot to stand on, belly, neck and head.
        pin.Add(new CylinderCollider3D { Radius = .17f, Height = .3f, Offset = new(0, .15f, 0), Friction = Friction, Bounciness = PinBounce });
        pin.Add(new SphereCollider3D { Radius = PinRadius, Offset = new(0, .44f, 0) });
        pin.Add(new CapsuleCollider3D { Radius = .14f, Height = .9f, Offset = new(0, .85f, 0) });
        pin.Add(new SphereCollider3D { Radius = .2f, Offset = new(0, 1.22f, 0) });
        // The middle of a wrapped picture is behind: the face shall look at the person.
        figure.Transform.LocalRotation = Rotations.FromEuler(new(0, 180, 0));
        return pin.Add(new BowlingPin
        {
            myRigidbody = body,
            corpo = figure,
            face = figure.Add(new MeshRenderer { Mesh = PinShape.Body, Picture = BowlingArt.PinSkin(Mood.Happy), Contour = .035f }),
            stripe = figure.Add(new MeshRenderer { Mesh = PinShape.Collar, Picture = BowlingArt.StripesSkin }),
            ombra = AddShadow(game, pin.Transform, PinRadius, PinHeight),
            palla = ball,
            crash = crash,
            character = number % 3 == 1 ? Mood.Cheeky : Mood.Happy,
        });
    }

    private static OmbraDeformabile AddShadow(GameObject game, Transform target, float radius, float height) =>
        game.Child("Shadow").Add(new OmbraDeformabile { target = target, raggio = radius, altezza = height, maxHeight = 6, order = ShadowOrder });

    /// <summary>What fingers touch: a sheet at the height of the lane, larger than any screen.</summary>
    private static GameObject AddTouch(GameObject game, out Touchable touchable)
    {
        const float Side = 60, Thickness = .1f;
        GameObject touch = game.Child("Touch");
        touch.Layer = game.World.Layers[TouchLayer];
        touch.Transform.Position = viewMiddle - new Vector3(0, Thickness / 2, 0);
        touch.Add(new BoxCollider3D { Size = new(Side, Thickness, Side), IsSolid = false });
        touchable = touch.Add(new Touchable { layerMask = 1 << touch.Layer, everyFingerCounts = true });
        return touch;
    }

    /// <summary>Keys hold the ball as soon as they move it: sideways to aim, ahead to throw, sideways again to bend its way.</summary>
    private static SeatControl AddKeys(GameObject game, Seat seat, Transform ball)
    {
        const float Reach = 12, Behind = 1;
        GameObject keys = game.Child($"Keys {seat}");
        (keys.Transform.Position, keys.Transform.Rotation) = (new(0, 0, BallPlace), BowlingScenery.Flat);
        return keys.Add(new SeatControl
        {
            Seat = seat,
            Kind = ControlKind.Pointer,
            Area = new(HalfWidth * 2, Reach),
            Offset = new(0, Reach / 2 - Behind),
            Start = new(0, Behind - Reach / 2),
            AlwaysPresses = true,
            Leads = ball,
        });
    }
}
