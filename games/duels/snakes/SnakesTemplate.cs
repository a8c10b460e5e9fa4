/*
 * Builds the whole scene of the snake duel. Build adds camera and lawn, then both snakes, because
 * the controller takes them when it is created, and at last a hedge with the points for each side.
 * Sides are mirrored through ToForward, which is 1 for red at the bottom and -1 for blue at the
 * top. Several numbers have to agree with each other: the limits with the hedge's height, the
 * neck's place with Snake's reset, and the touch distance with both radii.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>Lays out the field and tunes the snakes.</summary>
internal static class SnakesTemplate
{
    /// <summary>
    /// The pool may not expand. With one joint due every .42 seconds, 56 of them last for about
    /// 23.5 seconds.
    /// </summary>
    private const int PointsToWin = 4, LongestBody = 56;
    private const float HeadSize = 1.95f, HeadRadius = .6f, JointSize = 1.5f, JointRadius = .55f, StartX = 2.6f, StartY = 6;
    private const float BasketSize = 1.95f, PointsSize = 1.05f, HedgeHeight = 2;

    /// <summary>In physics steps. A multiple of five is a whole number of frames, and no joint is ever seen between two edges.</summary>
    private const int JointLag = 10;
    /// <summary>
    /// From back to front: lawn, joints, neck at 101, heads, smoke at 121, hedge, and the points at
    /// 131. The hedge has to stay above the heads to hide them at the edge.
    /// </summary>
    private const int LawnOrder = -20, BodyOrder = 100, HeadOrder = 120, HedgeOrder = 130;
    private static readonly Vector2 field = new(12, 21.6f), basket = new(-4.6f, .98f);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Mint, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Dots, .22f);
        // The picture is 1080 wide, 10.8 units at size 1, so 12 / 10.8 stretches it over the
        // field's width.
        game.Child("Lawn").Add(new SpriteRenderer { Picture = SnakesArt.Lawn, Size = field.X / 10.8f, Order = LawnOrder });
        Snake red = AddSnake(game, Giocatore.ROSSO), blue = AddSnake(game, Giocatore.BLU);
        // The side limits sit on the screen's edges. Top and bottom are moved in by the hedge's 2
        // units, so that snakes leave and return at its visible rim.
        var level = new ControllerSnake
        {
            punteggioPerVincere = PointsToWin,
            suonoTempo = Sounds.Tick,
            sogliaAzioneEasy = new(.4f, 1),
            sogliaAzioneMedium = new(.5f, 1.2f),
            sogliaAzioneHard = new(.4f, 1),
            larghezzaTeletrasporto = HeadSize / 2,
            limiteDestro = AddLimit(game, "Right", new() { telecamera = camera, right = true }),
            limiteSinistro = AddLimit(game, "Left", new() { telecamera = camera, left = true }),
            limiteAlto = AddLimit(game, "Top", new() { telecamera = camera, up = true, offset = new(0, -HedgeHeight, 0) }),
            limiteBasso = AddLimit(game, "Bottom", new() { telecamera = camera, down = true, offset = new(0, HedgeHeight, 0) }),
            serpenteRosso = red,
            serpenteBlu = blue,
            shout = Shout.Add(game, 2.2f, field.X * .8f),
            // Each difficulty wants something else, so what they need to see does not rise with them.
            intervalloDifficoltaEasy = new(.4f, .6f),
            intervalloDifficoltaMedium = new(.16f, .3f),
            intervalloDifficoltaHard = new(.34f, .5f),
            onlineDifficultyRange = new(.18f, .3f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddHedge(game, side, camera);
    }

    private static Transform AddLimit(GameObject game, string name, AncoraAiBordi edge)
    {
        Transform limit = game.Mark(name, default);
        limit.GameObject.Add(edge);
        // The Transform is handed out, not a fixed number, so the controller reads the limit
        // wherever the anchor has put it.
        return limit;
    }

    /// <summary>Snakes vanish under it on their way over the edge, so the points on it are always seen.</summary>
    private static void AddHedge(GameObject game, Giocatore side, Camera camera)
    {
        GameObject hedge = game.ChildAt($"Hedge {side}", new(0, -side.ToForward() * field.Y / 2));
        // The picture is 3 units high, so its middle goes 2 - 1.5 = .5 inside the edge: 2 units
        // reach into the field and 1 lies beyond the screen.
        GameObject look = hedge.ChildAt("Look", new(0, side.ToForward() * (HedgeHeight - SnakesArt.Hedge.Height / 200f)));
        hedge.Add(new AncoraAiBordi { telecamera = camera, up = side == Giocatore.BLU, down = side == Giocatore.ROSSO });
        // The scallops are on the picture's lower edge, so red's hedge at the bottom is turned to
        // face the field. Only the child turns, and the points on the parent stay upright.
        look.Transform.LocalAngle = side == Giocatore.ROSSO ? 180 : 0;
        look.Add(new SpriteRenderer { Picture = SnakesArt.Hedge, Size = 1, Order = HedgeOrder });
        ScoreSign.Add(hedge, side, basket, PointsSize, SnakesArt.Basket, BasketSize, HedgeOrder + 1);
    }

    private static Snake AddSnake(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject head = game.Child($"Snake {side}"), neck = game.Child("Neck");
        JoystickMobile stick = HalfField.Add(game, side, field).AddStick(head.Transform);
        head.Tag = Snake.HeadTag;
        // Red starts at (-2.6, -6) looking up, blue at (2.6, 6) looking down.
        head.Transform.LocalPosition = new(-forward * StartX, -forward * StartY, 0);
        head.Transform.LocalAngle = forward > 0 ? 0 : 180;
        head.Add(new CircleCollider { Radius = HeadRadius, IsTrigger = true });
        // Half of Snake's FirstDistance, the same place that Resetta gives the neck. Change both
        // together.
        neck.Transform.LocalPosition = head.Transform.LocalPosition - new Vector3(0, forward * .75f, 0);
        neck.Add(new SeguiCatenaFisso { target = head.Transform, frameDiDistacco = JointLag, attivo = false });
        // Speed and lag together set the gap between joints: each one is where its target was ten
        // physics steps ago, so a faster snake is also a looser one.
        Snake snake = head.Add(new Snake
        {
            giocatore = side,
            modificatoreVelocita = 4.6f,
            velocitaLerp = 8,
            particellaFumo = head.Add(new ParticleEmitter { Particles = Smoke, Order = HeadOrder + 1 }),
            joystick = stick,
            figure = Figure.Add(head, mood => SnakesArt.Head(side, mood), HeadSize, HeadOrder, poses: [SnakesArt.Tongue(side)]),
            primoPezzo = neck.Add(new SpriteRenderer { Picture = SnakesArt.Joint(side, true), Size = JointSize, Order = BodyOrder + 1 }),
            poolCorpo = game.Child("Body").Add(new PoolSystem
            {
                numeroOggetti = LongestBody,
                canExpand = false,
                modello = joint =>
                {
                    joint.Add(new SpriteRenderer { Picture = SnakesArt.Joint(side, false), Size = JointSize });
                    joint.Add(new CircleCollider { Radius = JointRadius, IsTrigger = true });
                    // TriggerEnter knows a body by this component. Without it a joint could be
                    // crossed unharmed.
                    joint.Add(new SeguiCatenaFisso { target = neck.Transform, frameDiDistacco = JointLag });
                },
            }),
            sogliaSecondiNuovoPezzo = .42f,
            jointSeconds = JointLag * game.World.Clock.PhysicsStep,
            touch = HeadRadius + JointRadius,
            livelloSprite = BodyOrder,
            botSight = new(0, 2.4f),
        });
        // Wired last, because the handler belongs to the finished snake.
        stick.eventoOnKeep.Wire(snake.OnJoystickMoved);
        return snake;
    }

    private static Particles Smoke { get; } = new()
    {
        Pictures = [SnakesArt.Smoke],
        Colors = [Color.White.WithAlpha(.8f)],
        Burst = 9,
        Duration = 0,
        Size = (.4f, 1.1f),
        EndSize = 1.6f,
        Speed = (1, 3.2f),
        Drag = 3,
        Life = (.35f, .7f),
        FadeFrom = .2f,
    };
}
