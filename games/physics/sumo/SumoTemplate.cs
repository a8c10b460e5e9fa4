/*
 * Builds a sumo match under one game object: camera and ground first, then both wrestlers, then
 * the controller that takes them, and last the links between their looks and the scores.
 * AddWrestler makes the body, sprites and button of one side and hands them to a Sumoka. A press
 * on the button plays its swelling and then calls Avanza, which pushes the body. Offsets along the
 * ring are multiplied by the side's forward, so that one set of constants serves both sides.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>Lays out the ring and tunes the bout.</summary>
internal static class SumoTemplate
{
    /// <summary>
    /// The tutorial draws one coin for each of these, so its picture follows this number.
    /// </summary>
    public const int BoutsToWin = 3;
    private const float WrestlerSize = 3.9f, Start = 1.9f, Limit = 5.9f, ButtonSize = 2.5f, ButtonPlace = 8.45f;

    // With both leaning on each other, a push moves the pair by Push / (2 Mass Drag): an eighth of a unit at first, then ever more.
    private const float Mass = 10, Drag = 44, Push = 100, SandSeconds = 5.5f;

    /// <summary>
    /// Tracks lie above the ring at -10, and flying sand above the shadows at 1 but below the
    /// bodies at 10.
    /// </summary>
    private const int TrackOrder = -8, ButtonOrder = 0, SandOrder = 2;
    private static readonly Vector2 field = new(11.25f, 20);

    /// <summary>
    /// Both wrestlers' emitters share this one object, so a change to it shows on either side.
    /// </summary>
    private static readonly Particles sand = new()
    {
        Pictures = [SumoArt.Sand],
        Life = (.3f, .6f),
        Size = (.25f, .6f),
        EndSize = 1.6f,
        FadeFrom = .2f,
        Speed = (1.5f, 4),
        Spread = 110,
        Drag = 4,
        Box = new(2.4f, .2f),
    };

    public static void Build(GameObject game)
    {
        // The ring is seen from above: a pull along Y would drag both wrestlers towards one limit.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Rose);
        GameGround.Add(camera, Pattern.Rays, .2f);
        game.Child("Ring").Add(new SpriteRenderer { Picture = SumoArt.Ring, Size = 100 / SumoArt.Unit, Order = -10 });

        // The controller takes both wrestlers in its initializer, and the CPU's control is blue's
        // button, so they have to exist first.
        Sumoka red = AddWrestler(game, Giocatore.ROSSO), blue = AddWrestler(game, Giocatore.BLU);
        GameObject blueButton = blue.pulsantePunch.GameObject;
        var level = new ControllerSumo
        {
            sumokaRosso = red,
            sumokaBlu = blue,
            limiteNord = game.Mark("North", new(0, Limit, 0)),
            limiteSud = game.Mark("South", new(0, -Limit, 0)),
            flash = Flash.Add(game, field.X),
            controlliGiocatoreCPU = blueButton,
            punteggioPerVincere = BoutsToWin,
            sandSeconds = SandSeconds,
            intervalloDifficoltaEasy = new(.77f, .92f),
            intervalloDifficoltaMedium = new(.79f, .965f),
            intervalloDifficoltaHard = new(.84f, .955f),
            onlineDifficultyRange = new(.81f, .94f),
        };
        // A wrestler looks for its controller among its parents when it first needs it, so the
        // controller belongs on the object that holds both wrestlers.
        game.Add(level);
        (red.look.rival, blue.look.rival) = (blue.look, red.look);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(2.95f, -2.5f), 2.2f);
    }

    private static Sumoka AddWrestler(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject wrestler = game.Child($"Wrestler {side}");
        // Each starts 1.9 behind the middle as seen from its own side. The centres are then 3.8
        // apart, and two circles of radius 1.755 leave a gap of .29 before they meet.
        wrestler.Transform.Position2 = new(0, -forward * Start);
        // Only movement along Y is left, so a bout is decided on one line. Drag is just the value
        // at the start: Sumoka.Slide sets it again from the grip of the feet.
        Body2D body = wrestler.Add(new Body2D { Mass = Mass, Drag = Drag, FreezeRotation = true, FreezeX = true, CanSleep = false });
        wrestler.Add(new CircleCollider { Radius = WrestlerSize * .45f, Friction = 0 });
        wrestler.Child("Shadow").Add(new SpriteRenderer { Picture = SumoArt.Shadow, Size = WrestlerSize, Order = 1 }).Transform.LocalPosition = new(0, -.22f, 0);
        GameObject figure = wrestler.Child("Figure"), belly = figure.Child("Belly");
        belly.Add(new SpriteRenderer { Picture = SumoArt.Body(side), Size = WrestlerSize, Order = 10 });
        SpriteRenderer head = figure.Child("Head").Add(new SpriteRenderer { Picture = SumoArt.Head(side, Mood.Angry), Size = WrestlerSize * .56f, Order = 12 });
        var sumoka = new Sumoka
        {
            giocatore = side,
            myRigidbody = body,
            potenzaSpinta = Push,
            drag = Drag,
            braccioSX = AddArm(figure, side, -1),
            braccioDX = AddArm(figure, side, 1),
            testa = head,
            pancia = belly,
            look = AddLook(wrestler, side, body, figure, head),
            reach = .6f,
            pulsantePunch = AddButton(game, side, out Bottone button),
        };
        wrestler.Add(sumoka);
        // AddButton has filled button while the initializer above ran, and has already wired the
        // swelling. That plays on each press, while Avanza does nothing unless the controller's
        // canTap is set.
        button.callback.onPress.Wire(sumoka.Avanza);
        return sumoka;
    }

    private static WrestlerLook AddLook(GameObject wrestler, Giocatore side, Body2D body, GameObject figure, SpriteRenderer head)
    {
        float back = -side.ToForward();
        GameObject heels = wrestler.Child("Heels");
        // The heels hang on the wrestler and not on the figure, so leaning, stretching and
        // tumbling leave sand and tracks where they are. They sit about 1.64 behind the centre.
        heels.Transform.LocalPosition = new(0, back * WrestlerSize * .42f, 0);
        heels.Transform.LocalAngle = side == Giocatore.ROSSO ? 180 : 0;
        return wrestler.Add(new WrestlerLook
        {
            side = side,
            body = body,
            figure = figure.Transform,
            head = head.Transform,
            sand = heels.Add(new ParticleEmitter { Particles = sand, Order = SandOrder }),
            tracks = [AddTrack(heels, -1), AddTrack(heels, 1)],
        });
    }

    /// <summary>What a foot leaves in the sand.</summary>
    private static TrailRenderer AddTrack(GameObject heels, int foot)
    {
        Color furrow = ((Color)Palette.Clay.Shade(.3f)).WithAlpha(.45f);
        GameObject place = heels.Child("Foot");
        place.Transform.LocalPosition = new(foot * .9f, 0, 0);
        // Both ends have the same width and hue and only the alpha falls to 0, so a furrow fades
        // without narrowing.
        return place.Add(new TrailRenderer { Time = 5, StartWidth = .55f, EndWidth = .55f, StartColor = furrow, EndColor = furrow.WithAlpha(0), Order = TrackOrder });
    }

    private static GameObject AddArm(GameObject figure, Giocatore side, int hand)
    {
        float forward = side.ToForward();
        // Sumoka tweens the arm's local Y between 0 and its reach, which would overwrite an offset
        // set on the arm itself. The shoulder keeps that offset.
        GameObject shoulder = figure.Child("Shoulder");
        shoulder.Transform.LocalPosition = new(hand * forward * 1.28f, forward * 1.05f, 0);
        GameObject arm = shoulder.Child("Arm");
        arm.Add(new SpriteRenderer { Picture = SumoArt.Arm(side), Size = WrestlerSize * .46f, Order = 11 });
        return arm;
    }

    private static Punch AddButton(GameObject game, Giocatore side, out Bottone button)
    {
        GameObject thing = game.Child($"Button {side}");
        // At 8.45 from the middle, the touch area of height 4.4 begins at 6.25, outside the ring's
        // limit of 5.9, and runs past the field's edge at 10.
        thing.Transform.Position2 = new(0, -side.ToForward() * ButtonPlace);
        thing.Add(new SpriteRenderer { Picture = SumoArt.Button(side), Size = ButtonSize, Order = ButtonOrder });
        // Nobody looks at a button while hammering on it: all around it counts.
        thing.Add(new BoxCollider { Size = new(field.X, 4.4f), IsTrigger = true });
        thing.Add(new SeatControl { Seat = side.ToSeat(), Radius = ButtonSize / 2 });
        Touchable touchable = thing.Add(new Touchable { everyFingerCounts = true });
        Punch punch = thing.Add(new Punch { scalaDaRaggiungere = .88f, tempo = .12f });
        button = thing.Add(new Bottone { touchable = touchable });
        button.callback.onPress.Wire(punch.Play);
        return punch;
    }
}
