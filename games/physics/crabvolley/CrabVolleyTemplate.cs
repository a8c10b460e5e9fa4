/*
 * Builds the scene of the beach game in code, seen from above with height as negative z. Build
 * makes the ball first, because the crabs' eyes follow it, then the crabs, then the touch areas
 * that call them, and hands all of these to a ControllerCrabVolley. The Add methods make the
 * single objects and return what their caller has to wire up. Crabs and ball look the controller
 * up when they first use it, so it can join after them.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.CrabVolley.Beach;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>Ropes off the courts and tunes how crabs run and the ball flies.</summary>
internal static class CrabVolleyTemplate
{
    public const int Points = 5;

    /// <summary>Seconds of the first flight. Long rallies come down to half of it.</summary>
    private const float FirstFlight = 1.45f;
    /// <summary>
    /// CrabSpeed counts units for each call of Muovi, not for each second. KeysAhead is more than
    /// 1, the length at which a crab caps its direction, so keys give full speed.
    /// </summary>
    private const float FlightHeight = 4.6f, CrabHeight = 1.1f, CrabSpeed = .155f, Steering = .13f, KeysAhead = 1.4f, WaveSeconds = 1.1f, WaveWay = 34;
    private const float GuestSize = 3;
    /// <summary>
    /// Low numbers lie below high ones. The parts of a crab use 20 to 28, so a new layer between
    /// crab and net belongs above 28 and below 40.
    /// </summary>
    private const int CourtOrder = -20, GuestOrder = -4, CraterOrder = -2, ShadowOrder = 5, CrabOrder = 20, NetOrder = 40, TrailOrder = 55, BallOrder = 60,
        PropOrder = 80, WaveOrder = 90;

    public static void Build(GameObject game)
    {
        // The court is seen from above, so a pull along y would drag things over the sand instead
        // of down.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, new(ViewWidth, ViewHeight), Palette.Sand, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .14f);
        game.Child("Courts").Add(new SpriteRenderer { Picture = CrabVolleyArt.Courts, Size = 100 / CrabVolleyArt.Unit, Order = CourtOrder });
        game.Child("Net").Add(new SpriteRenderer { Picture = CrabVolleyArt.Net, Size = 100 / CrabVolleyArt.Unit, Order = NetOrder });
        // One onlooker for each corner. side * shore is positive in two diagonal corners, so each
        // shore gets one guest of either kind.
        foreach (int shore in new[] { -1, 1 })
            foreach (int side in new[] { -1, 1 })
                Onlooker.Add(game, new(side * 6.5f, shore * 13.7f), mood => CrabVolleyArt.Guest(side * shore > 0, mood), GuestSize, GuestOrder);
        GameObject crater = game.Child("Crater", active: false);
        crater.Add(new SpriteRenderer { Picture = CrabVolleyArt.Crater, Size = 3.4f, Order = CraterOrder });
        crater.Add(Transitions.Snap());

        PallaVolley ball = AddBall(game, out TrailRenderer trail);
        Granchio red = AddCrab(game, Giocatore.ROSSO, ball.Transform), blue = AddCrab(game, Giocatore.BLU, ball.Transform);
        // The handles are made on these marks, 4.6 units up, so that moving a mark takes its
        // handle along.
        Transform start = game.Mark("Start", Vector3.Zero), end = game.Mark("End", Vector3.Zero);
        Touchable redTouch = AddTouch(game, Giocatore.ROSSO, red), blueTouch = AddTouch(game, Giocatore.BLU, blue);
        var level = new ControllerCrabVolley
        {
            punteggioPerVincere = Points,
            controlliGiocatoreCPU = blueTouch.GameObject,
            altezzaGranchio = CrabHeight,
            velocitaPalla = FirstFlight,
            potenzaEffetto = Steering,
            campoNord = Court(1),
            campoSud = Court(-1),
            posizionePallaNord = game.Mark("Blue serves", new(0, ServePlace, 0)),
            posizionePallaSud = game.Mark("Red serves", new(0, -ServePlace, 0)),
            onda = AddWave(game),
            granchioRosso = red,
            granchioBlu = blue,
            scriptOmbrellone = AddProp(game, "Umbrella", CrabVolleyArt.Umbrella, 6.5f, new(1.2f, 10.5f, 0), isLeft: true),
            scriptPalme = AddProp(game, "Palms", CrabVolleyArt.Palms, 7.5f, new(-.8f, -10.5f, 0), isLeft: false),
            scriptPalla = ball,
            trail = trail,
            crater = crater,
            touchableRosso = redTouch,
            touchableBlu = blueTouch,
            posizioneLancio = start,
            posizioneArrivo = end,
            manigliaLancio = start.GameObject.Mark("Handle", new(0, 0, -FlightHeight)),
            manigliaArrivo = end.GameObject.Mark("Handle", new(0, 0, -FlightHeight)),
            intervalloDifficoltaEasy = new(.26f, .66f),
            intervalloDifficoltaMedium = new(.33f, .74f),
            intervalloDifficoltaHard = new(.38f, .8f),
            onlineDifficultyRange = new(.36f, .78f),
        };
        // From here on the ball and the crabs can find their controller, so nothing above may make
        // them read it.
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(-3.9f, -13.95f), 1.9f);
    }

    /// <summary>Where balls land and crabs run.</summary>
    private static Box Court(int end) => new(new Vector3(-HalfWidth, end * NetGap, 0), new Vector3(HalfWidth, end * Length, 0));

    /// <summary>
    /// The look turns and grows in a child of its own, so the ball's collider and trail keep their
    /// size. The shadow hangs on the game instead, because PallaVolley places it on the ground by
    /// itself.
    /// </summary>
    private static PallaVolley AddBall(GameObject game, out TrailRenderer trail)
    {
        GameObject ball = game.Child("Ball"), look = ball.Child("Look"), shadow = game.Child("Shadow");
        ball.Add(new CircleCollider { Radius = BallRadius * .7f, IsTrigger = true });
        look.Add(new SpriteRenderer { Picture = CrabVolleyArt.Ball, Size = BallRadius / .46f, Order = BallOrder });
        shadow.Add(new SpriteRenderer { Picture = CrabVolleyArt.Shadow, Size = BallRadius / .42f, Order = ShadowOrder });
        trail = ball.Add(new TrailRenderer { Time = .25f, StartWidth = BallRadius * 1.5f,
            StartColor = ((Color)Palette.Orange).WithAlpha(.55f), EndColor = ((Color)Palette.Orange).WithAlpha(0), Order = TrailOrder });
        // Height is negative z: -4.6 * .75 = -3.45 is where PallaVolley counts the height as 1 and
        // the shadow is smallest.
        return ball.Add(new PallaVolley { ombraPalla = shadow.Transform, meshPalla = look.Transform, altezzaMassimaPalla = -FlightHeight * .75f,
            offsetOmbraDaApplicare = new(0, -.25f, 0), velocitaRotazione = 900 });
    }

    private static Granchio AddCrab(GameObject game, Giocatore side, Transform ball)
    {
        float end = -side.ToForward();
        // Look holds the body and the limbs, while shadow and heap hang on the crab itself. The
        // body has its own object, as sliding, punching and jumping move it without the legs.
        GameObject crab = game.Child($"Crab {side}"), look = crab.Child("Look"), body = look.Child("Body"), heap = crab.Child("Heap", active: false);
        crab.Transform.Position2 = new(0, end * CrabPlace);
        crab.Add(new CircleCollider { Radius = CrabReach, IsTrigger = true });
        crab.Child("Shadow").Add(new SpriteRenderer { Picture = CrabVolleyArt.Shadow, Size = CrabSize * .95f, Order = ShadowOrder })
            .Transform.LocalPosition = new(0, -CrabSize * .16f, 0);
        // Order 28 puts the sand over the body at 23 and the eyes at 24, so that it covers them.
        heap.Add(new SpriteRenderer { Picture = CrabVolleyArt.Heap, Size = CrabSize * 1.1f, Order = CrabOrder + 8 });
        heap.Transform.LocalPosition = new(0, -CrabSize * .08f, 0);
        heap.Add(Transitions.Snap());
        // The two claw angles have opposite signs, so a standing crab, halfway between them, holds
        // its claws at 0.
        return crab.Add(new Granchio
        {
            giocatore = side,
            velocita = CrabSpeed,
            corpo = body.Add(new SpriteRenderer { Picture = CrabVolleyArt.Body(side), Size = CrabSize, Order = CrabOrder + 3 }),
            rightLegs = AddPart(look, CrabVolleyArt.Legs(side), Vector2.Zero, CrabOrder, false),
            leftLegs = AddPart(look, CrabVolleyArt.Legs(side), Vector2.Zero, CrabOrder, true),
            braccioDx = AddPart(look, CrabVolleyArt.Claw(side), new(.27f, -.05f), CrabOrder + 1, false),
            braccioSx = AddPart(look, CrabVolleyArt.Claw(side), new(-.27f, -.05f), CrabOrder + 1, true),
            eyes = Eyes.Add(body, new(0, CrabSize * .16f), CrabSize * .23f, side.ToColor(), CrabOrder + 4, side == Giocatore.ROSSO ? Mood.Happy : Mood.Cheeky, target: ball),
            heap = heap,
            rotazioneCheleDestra = -24,
            rotazioneCheleSinistra = 24,
            boxMovimento = Court((int)end),
        });
    }

    private static Transform AddPart(GameObject look, Picture picture, Vector2 place, int order, bool isLeft)
    {
        GameObject part = look.Child("Part");
        // place counts in crab sizes: .27 is 27 hundredths of CrabSize from the middle, and
        // follows when the size changes.
        part.Transform.LocalPosition = new(place * CrabSize, 0);
        part.Add(new SpriteRenderer { Picture = picture, Size = CrabSize, FlipX = isLeft, Order = order });
        return part.Transform;
    }

    /// <summary>A person may touch anywhere in the own half to lead the crab.</summary>
    private static Touchable AddTouch(GameObject game, Giocatore side, Granchio crab)
    {
        float end = -side.ToForward();
        GameObject half = game.Child($"Half {side}");
        // The box is as high as the view and centred half a view from the net, so the halves meet
        // at y = 0 without overlap. With a view 30 high it would span 0 to 30, past the view's
        // edge at 15.
        half.Transform.Position2 = new(0, end * ViewHeight / 2);
        half.Add(new BoxCollider { Size = new(ViewWidth * 2, ViewHeight), IsTrigger = true });
        Touchable touchable = half.Add(new Touchable { everyFingerCounts = true });
        touchable.eventiTocco.onKeep.Wire(crab.OnKeep);
        touchable.eventiTocco.onRelease.Wire(crab.OnRelease);
        // A cancelled touch has to stop the crab as a release does, or its legs would go on
        // running.
        touchable.eventiTocco.onCancel.Wire(crab.OnRelease);
        // Keys press just ahead of the crab, so that it runs at once, and stands as soon as they are let go.
        crab.GameObject.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Stick, Radius = KeysAhead, Leads = crab.Transform });
        return touchable;
    }

    /// <summary>
    /// The height of place is a position, but its x is the offset from the border to which the prop
    /// is anchored: 1.2 from the left one, -.8 from the right one.
    /// </summary>
    private static AncoraAiBordi AddProp(GameObject game, string name, Picture picture, float size, Vector3 place, bool isLeft)
    {
        GameObject prop = game.Child(name);
        prop.Transform.Position2 = Vector2.Zero;
        prop.Add(new SpriteRenderer { Picture = picture, Size = size, Order = PropOrder });
        prop.Transform.Position2 = new(0, place.Y);
        return prop.Add(new AncoraAiBordi { left = isLeft, right = !isLeft, offset = new(place.X, 0, 0), onUpdate = true });
    }

    /// <summary>It rests beside the view, and appears by running across it.</summary>
    private static GameObject AddWave(GameObject game)
    {
        GameObject wave = game.Child("Wave", active: false);
        // WaveWay is the whole way, so the wave rests half of it to the right: 34 / 2 = 17 units
        // from the middle.
        wave.Transform.Position2 = new(WaveWay / 2, 0);
        wave.Add(new SpriteRenderer { Picture = CrabVolleyArt.Wave, Size = 100 / CrabVolleyArt.Unit, Order = WaveOrder });
        wave.Add(new Transizione { animazioneEntrata = new() { movimento = new(new(-WaveWay, 0, 0)) { coordinateLocali = true,
            parametri = new(0, WaveSeconds, CurvaAnimazione.Lineare()) } } });
        return wave;
    }
}
