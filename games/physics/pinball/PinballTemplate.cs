/*
 * Builds the pinball table from code and wires it up. Build makes rails, ball, posts, lamps and
 * ghost first, since ControllerPinball takes several of them, and then adds the controller, the
 * touch areas and the scores. Touches raise and drop arms through the controller by number, so the
 * order of its arm list is binding. Red's end has negative y, and most parts are made for one end
 * and repeated for the other with the sign changed.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.Pinball.PinballTable;

namespace Harrowmint.Doravix.Pinball;

/// <summary>Builds the table and tunes arms, ball and ghost.</summary>
internal static class PinballTemplate
{
    public const int Points = 7;
    public const float EyePlace = -10;

    /// <summary>A table is steep, not a cliff.</summary>
    private const float Gravity = 4.2f;
    private const float TopSpeed = 13, RailBounce = .45f, PostBounce = .95f, ArmBounce = .25f, ArmMass = 40;

    // Degrees a second. A faster arm would be behind the ball within one step.
    private const float SwingUp = 620, SwingDown = 420, ArmTorque = 60000;
    /// <summary>
    /// The bot strikes from 3.85 on, half a unit before the shoulders at 4.35 and well before the
    /// ball is lost at 5.6.
    /// </summary>
    private const float GhostPower = -9, GhostComes = 6, GhostStays = 10, BotLine = 3.85f;
    private const int TableOrder = -20, LampOrder = -10, ShadowOrder = 1, TrailOrder = 2, HeadOrder = 12, ArmOrder = 20, PostOrder = 22, GhostOrder = 25, BallOrder = 30;

    public static void Build(GameObject game)
    {
        // ControllerPinball scales this by 2 or -2 depending on the half the ball is in, which
        // pulls it with 8.4 towards the nearer end.
        game.World.Physics2D.Gravity = new(0, -Gravity);
        Camera camera = GameCamera.Add(game, new(ViewWidth, ViewHeight), Palette.Night, SeatStyle.Ground);
        camera.Transform.LocalPosition = new(0, 0, EyePlace);
        GameGround.Add(camera, Pattern.Dots, .1f);
        // Unit is about 157.4, so 100 art units measure about .635 and the table's 1080 come out
        // as 6.86, the width of the view.
        game.Child("Table").Add(new SpriteRenderer { Picture = PinballArt.Table, Size = 100 / PinballArt.Unit, Order = TableOrder });
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 })
                game.Child("Rail").Add(new EdgeCollider { Points = [.. Side.Select(p => p * new Vector2(x, y))], Bounciness = RailBounce, Friction = 0 });

        GameObject ball = AddBall(game, out Body2D body, out Transform shadow, out TrailRenderer trail);
        // Multiplying by -1 is half a turn, not a mirror: the post at (.1, -2.75) has its partner
        // at (-.1, 2.75).
        foreach (int end in new[] { 1, -1 })
            foreach (Vector2 place in Posts) AddPost(game, place * end);
        AddLamps(game, ball.Transform);
        BumperPinball ghost = AddGhost(game, body);
        var level = new ControllerPinball
        {
            scoreToWin = Points,
            bracciPinball =
            [
                AddArm(game, Giocatore.ROSSO, -1, camera), AddArm(game, Giocatore.ROSSO, 1, camera),
                AddArm(game, Giocatore.BLU, -1, camera), AddArm(game, Giocatore.BLU, 1, camera),
            ],
            pallina = body,
            ombraPallina = shadow,
            trail = trail,
            limitePorta = game.Mark("End", new(0, EndLine, 0)),
            limiteCPU = game.Mark("Bot's line", new(0, BotLine, 0)),
            bumper = ghost.GameObject,
            sogliaTimerBumper = GhostComes,
            redKeeper = AddHead(game, Giocatore.ROSSO, ball.Transform),
            blueKeeper = AddHead(game, Giocatore.BLU, ball.Transform),
            playerControlsOpponent = game.Child("Blue's controls"),
            difficultyInvervalEasy = new(.13f, .26f),
            difficultyInvervalMedium = new(.23f, .46f),
            difficultyInvervalHard = new(.5f, .85f),
            difficultyInvervalOnline = new(.24f, .48f),
        };
        game.Add(level);
        // Arms 0 and 1 are red's, 2 and 3 blue's. Blue's areas hang under an object of their own,
        // so that they can be switched without touching red's.
        for (int i = 0; i < level.bracciPinball.Count; i++) AddTouch(i < 2 ? game : level.playerControlsOpponent!, level, i);
        // AppariBumper orders a single visit, so the cycle lives on this call: 6 seconds of
        // waiting, 10 of haunting, then the next order. It is wired here because it needs the
        // finished controller.
        ghost.vanished.Wire(() =>
        {
            // The next time it haunts the other side.
            ghost.Transform.Position2 = -ghost.Transform.Position2;
            level.AppariBumper();
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(0, -1.55f), 1.5f);
    }

    private static GameObject AddBall(GameObject game, out Body2D body, out Transform shadow, out TrailRenderer trail)
    {
        GameObject ball = game.Child("Ball"), shade = ball.Child("Shadow");
        ball.Tag = PallaPinball.Tag;
        // The ball stays kinematic, out of gravity's reach, until ControllerPinball.Initialize
        // makes it dynamic. Rotation is frozen because the shadow is its child and would circle
        // around it.
        body = ball.Add(new Body2D { Kind = BodyKind.Kinematic, IsBullet = true, CanSleep = false, FreezeRotation = true });
        ball.Add(new CircleCollider { Radius = BallRadius, Friction = 0, Bounciness = .2f });
        ball.Add(new LimitaVelocita { velocitaMassima = TopSpeed });
        ball.Add(new PallaPinball());
        ball.Child("Look").Add(new SpriteRenderer { Picture = PinballArt.Ball, Size = BallRadius / .46f, Order = BallOrder });
        shade.Add(new SpriteRenderer { Picture = PinballArt.Shadow, Size = BallRadius / .42f, Order = ShadowOrder });
        shadow = shade.Transform;
        trail = ball.Add(new TrailRenderer { Time = .25f, StartWidth = BallRadius * 1.6f,
            StartColor = ((Color)Palette.Sun).WithAlpha(.6f), EndColor = ((Color)Palette.Sun).WithAlpha(0), Order = TrailOrder });
        return ball;
    }

    /// <param name="x">-1 for the arm on the left of the screen, 1 for the one on the right.</param>
    private static BraccioPinball AddArm(GameObject game, Giocatore side, int x, Camera camera)
    {
        float end = -side.ToForward();
        // Arms on the left point to the right. Upwards for red is downwards for blue.
        float turn = x * end, rest = -x * end * Hanging;
        GameObject arm = game.Child($"Arm {side} {x}");
        (arm.Transform.Position2, arm.Transform.LocalAngle) = (new(x * ShoulderX, end * ShoulderY), rest);
        // Without gravity the motor alone moves the arm, so it behaves alike at both ends.
        Body2D body = arm.Add(new Body2D { Mass = ArmMass, GravityScale = 0, CanSleep = false, IsBullet = true });
        // The capsule runs from the shoulder towards the middle of the table. Its length is 1.36
        // plus a radius at each end, 1.76 in all, and its centre lies .68 from the hinge.
        arm.Add(new CapsuleCollider { Size = new(ArmLength + ArmRadius * 2, ArmRadius * 2), Offset = new(-x * ArmLength / 2, 0), Friction = 0, Bounciness = ArmBounce });
        // Limits count from the resting angle. Red's left arm has turn 1, rests at -40 and may
        // rise by 35 to -5; the right one has turn -1, rests at 40 and goes down to 5. The motor
        // starts in the falling direction and holds the arm at rest.
        var hinge = arm.Add(new HingeJoint2D
        {
            HasMotor = true,
            MotorTorque = ArmTorque,
            MotorSpeed = -turn * SwingDown,
            HasLimits = true,
            LowerAngle = turn > 0 ? 0 : Raised - Hanging,
            UpperAngle = turn > 0 ? Hanging - Raised : 0,
        });
        // The picture points to the right, so arms on the right of the screen are flipped. Twice
        // the arm's length, as the shoulder is in the picture's middle.
        arm.Child("Look").Add(new SpriteRenderer { Picture = PinballArt.Arm(side), Size = (ArmLength + ArmRadius) * 2, FlipX = x > 0, Order = ArmOrder });
        return arm.Add(new BraccioPinball { vincolo = hinge, potenzaSalita = turn * SwingUp, potenzaDiscesa = -turn * SwingDown, telecamera = camera.GameObject });
    }

    /// <summary>Each side of the screen is one arm's button, half of the table wide.</summary>
    private static void AddTouch(GameObject parent, ControllerPinball level, int number)
    {
        // Numbers 0 to 3 mean red left, red right, blue left, blue right, the same order as
        // bracciPinball.
        int x = number % 2 == 0 ? -1 : 1, y = number < 2 ? -1 : 1;
        GameObject area = parent.Child($"Touch {number}");
        // Centred on a corner of the view and as large as the view, the area covers one quarter of
        // the screen and reaches on beyond its edges.
        area.Transform.Position2 = new(x * ViewWidth / 2, y * ViewHeight / 2);
        area.Add(new BoxCollider { Size = new(ViewWidth, ViewHeight), IsTrigger = true });
        Touchable touchable = area.Add(new Touchable { everyFingerCounts = true });
        // The newest finger holds the arm: it stays up when thumbs are changed, and strikes again though another one rests there.
        Tocco? newest = null;
        // If A presses, then B, lifting A changes nothing, and lifting B drops the arm even while
        // A still rests there.
        touchable.eventiTocco.onPress.Wire(tocco =>
        {
            newest = tocco;
            level.PremiBraccio(number);
        });
        touchable.eventiTocco.onPressEnd.Wire(tocco =>
        {
            if (tocco == newest) level.LasciaBraccio(number);
        });
        area.Add(new SeatControl { Seat = y < 0 ? Seat.Red : Seat.Blue, Way = new(x, 0), Radius = .5f, Offset = new(-x * ViewWidth * .2f, -y * ViewHeight * .12f) });
    }

    private static PinballKeeper AddHead(GameObject game, Giocatore side, Transform ball)
    {
        float end = -side.ToForward(), size = PinballArt.HeadSize;
        GameObject head = game.Child($"Head {side}");
        // The middle lies at 6.24, just past the edge of the view at 6.1, so less than half of the
        // head looks in.
        head.Transform.Position2 = new(0, end * (EndLine + size * .29f));
        head.Add(new SpriteRenderer { Picture = PinballArt.Head(side), Size = size, Order = HeadOrder });
        return head.Add(new PinballKeeper
        {
            testa = head,
            eyes = Eyes.Add(head, new(0, -end * size * .2f), size * .36f, side.ToColor(), HeadOrder + 1,
                side == Giocatore.ROSSO ? Mood.Cheeky : Mood.Happy, side.ToReadingAngle() != 0, ball),
        });
    }

    private static void AddPost(GameObject game, Vector2 place)
    {
        GameObject post = game.Child("Post");
        post.Transform.Position2 = place;
        post.Add(new CircleCollider { Radius = PostRadius, Bounciness = PostBounce, Friction = 0 });
        post.Add(new SpriteRenderer { Picture = PinballArt.Post, Size = PostRadius / .46f, Order = PostOrder });
    }

    private static void AddLamps(GameObject game, Transform ball)
    {
        Vector2[] places = [new(-2.4f, -.7f), new(-2.5f, -2.5f), new(-1, -3.3f), new(1, -3.3f), new(2.5f, -2.5f), new(2.4f, -.7f), new(-.95f, -.75f), new(.95f, -.75f)];
        foreach (int end in new[] { 1, -1 })
            for (int i = 0; i < places.Length; i++)
            {
                GameObject lamp = game.Child("Lamp");
                lamp.Transform.Position2 = places[i] * end;
                // The alpha has to equal Lamp's Dim. Lamp writes the colour when its light
                // changes, so another value would show until the ball first comes near.
                var light = lamp.Add(new SpriteRenderer { Picture = PinballArt.Glow, Size = .8f, Order = LampOrder,
                    Color = ((Color)PinballArt.Lights[i % PinballArt.Lights.Length]).WithAlpha(.16f) });
                lamp.Add(new Lamp { pallina = ball, luce = light });
            }
    }

    private static BumperPinball AddGhost(GameObject game, Body2D ball)
    {
        // The look is a child of its own: the punch scales the picture, and the collider on the
        // ghost keeps its size.
        GameObject ghost = game.Child("Ghost", active: false), look = ghost.Child("Look");
        ghost.Transform.Position2 = new(GhostPlace, 0);
        ghost.Add(new CircleCollider { Radius = GhostRadius, IsTrigger = true });
        ghost.Add(Transitions.Snap());
        var bumper = ghost.Add(new BumperPinball
        {
            meshBumper = look,
            figure = Figure.Add(look, mood => Picture.Figure($"pinball/ghost-{mood}", k => k.Ghost(mood: mood)),
                GhostRadius * 2.3f, GhostOrder, Mood.Cheeky, moods: [Mood.Cheeky, Mood.Angry, Mood.Sleepy]),
            potenzaBumper = GhostPower,
            pallina = ball,
            sogliaTimerVita = GhostStays,
        });
        return bumper;
    }
}
