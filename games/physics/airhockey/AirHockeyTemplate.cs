/*
 * Builds the scene of the table: walls and goals, the puck, two paddles, a touch half for each
 * side and the controller. The order follows from what each part needs: the puck comes first
 * because the eyes of the paddles look at it, then the paddles, then the controller that requires
 * all three. Sizes come from AirHockeyTable, which the art uses too, so that pictures and
 * colliders agree. Physics sits on the outer object of a piece and its picture on a child named
 * Look.
 */
using System.Numerics;
using Doravix.Engine;
using static Harrowmint.Doravix.AirHockey.AirHockeyTable;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>Lays out the table and tunes how everything on it moves.</summary>
internal static class AirHockeyTemplate
{
    /// <summary>
    /// Public because the tutorial draws as many pucks as it takes goals to win.
    /// </summary>
    public const int GoalsToWin = 7;

    /// <summary>What the camera shows: the table with its goals.</summary>
    private static readonly Vector2 field = new(12.3f, 21.8f);

    // Distances of red's places from the middle; blue's lie opposite.
    private const float PaddleStart = 6.6f, ServeSpot = 3.3f;

    /// <summary>How deep in its goal a puck has to be to count, in units from the edge of the table to its middle.</summary>
    private const float GoalLine = .35f;

    /// <summary>
    /// The top speed is both the limit on the puck and its burstSpeed, so the two change together.
    /// </summary>
    private const float PuckMass = .5f, PuckDrag = .25f, PuckSpinDrag = .8f, PuckTopSpeed = 34;
    private const float ShadowDepth = .13f;
    private const float WallBounciness = .9f, PaddleBounciness = .8f;
    private const float PaddleMass = 8;

    /// <summary>How far before the paddle keys press.</summary>
    private const float KeysAhead = .9f;
    private const float HandSpeed = 40, ApproachSpeed = 12, HandPower = 450, HandLerp = .6f;

    /// <summary>Bursts are at 500: they flash behind the pieces and hide none of them.</summary>
    private const int PuckOrder = 510, PaddleOrder = 520;

    /// <summary>
    /// Adds the controller only when everything it refers to exists. Its start then sets the bot's
    /// strength and serves the puck.
    /// </summary>
    public static void Build(GameObject game)
    {
        // The table is seen from above, and Y runs from goal to goal. Any gravity would pull the
        // puck towards one of them.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Night, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Shapes, .08f);
        // A size of 1 stands for 100 art units, so 100 / 88 makes 88 art units one world unit. The
        // picture, 1026 units wide, then covers 11.66, which is twice HalfWidth plus Frame.
        game.Child("Table").Add(new SpriteRenderer { Picture = AirHockeyArt.Table, Size = 100 / AirHockeyArt.Unit, Order = -10 });
        AddWalls(game);

        Puck puck = AddPuck(game, camera.GameObject.Add(Shaker.OnScreen()));
        HockeyPaddle red = AddPaddle(game, Giocatore.ROSSO, puck, camera), blue = AddPaddle(game, Giocatore.BLU, puck, camera);
        // The marks in limitiCampo are told apart by their position in the list, so their order
        // has to stay: top, right, bottom, left, middle. Blue is the side the bot plays, which is
        // why its touch half goes to the controller.
        var level = new ControllerHockey
        {
            punteggioPerVincere = GoalsToWin,
            limitiCampo =
            [
                game.Mark("Top", new(0, HalfHeight, 0)),
                game.Mark("Right", new(HalfWidth, 0, 0)),
                game.Mark("Bottom", new(0, -HalfHeight, 0)),
                game.Mark("Left", new(-HalfWidth, 0, 0)),
                game.Mark("Middle", new(0, 0, 0)),
            ],
            posizioneTurnoGiocatoreRosso = game.Mark("Red serves", new(0, -ServeSpot, 0)),
            posizioneTurnoGiocatoreBlu = game.Mark("Blue serves", new(0, ServeSpot, 0)),
            posizionePaddleRossoIniziale = game.Mark("Red start", new(0, -PaddleStart, 0)),
            posizionePaddleBluIniziale = game.Mark("Blue start", new(0, PaddleStart, 0)),
            puck = puck,
            shout = Shout.Add(game, 2.2f, HalfWidth * 1.7f),
            paddleRosso = red,
            paddleBlu = blue,
            controlliGiocatoreCPU = AddHalf(game, Giocatore.BLU, blue),
            collisioniMatchPerDifficoltaMinima = 13,
            intervalloDifficoltaEasy = new(.1f, .4f),
            intervalloDifficoltaMedium = new(.12f, .6f),
            intervalloDifficoltaHard = new(.14f, .8f),
            onlineDifficultyRange = new(.12f, .6f),
        };
        AddHalf(game, Giocatore.ROSSO, red);
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) GroundScore.Add(game, side, new(3.55f, -2.1f), 3.1f);
    }

    /// <summary>
    /// The left wall is the right one with X negated. Between them both ends stay open over the
    /// width of the goal, and the walls run on 3 units behind the edge, so a puck that goes in is
    /// led into the trigger.
    /// </summary>
    private static void AddWalls(GameObject game)
    {
        IReadOnlyList<Vector2> right = RightWall();
        foreach (IReadOnlyList<Vector2> points in new[] { right, [.. right.Select(p => p with { X = -p.X })] })
            game.Child("Wall").Add(new EdgeCollider { Points = points, Bounciness = WallBounciness, Friction = 0 });
        foreach (int end in new[] { -1, 1 })
        {
            GameObject goal = game.Child("Goal");
            goal.Tag = Puck.Goal;
            // The trigger's middle lies at 9.85 + .35 + .74 + 1.5 = 12.44 and its near side at
            // 10.94. A puck of radius .74 touches it once its own middle is at 10.2, which is
            // GoalLine past the edge. Without PuckRadius in the sum, a goal would count too early.
            goal.Transform.Position2 = new(0, end * (HalfHeight + GoalLine + PuckRadius + GoalDepth / 2));
            goal.Add(new BoxCollider { Size = new(GoalHalfWidth * 2, GoalDepth), IsTrigger = true });
        }
    }

    private static Puck AddPuck(GameObject game, Shaker shaker)
    {
        GameObject thing = game.Child("Puck");
        thing.Add(new CircleCollider { Radius = PuckRadius, Friction = .1f });
        thing.Add(new LimitaVelocita { velocitaMassima = PuckTopSpeed });
        // The layers from bottom to top are table -10, paddle trail 1, puck trail 2, shadow 3,
        // puck 510, paddle 520 and eyes 521.
        GameObject look = thing.Child("Look"), shadow = look.Child("Shadow");
        shadow.Transform.LocalPosition = new(0, -ShadowDepth, 0);
        shadow.Add(new SpriteRenderer { Picture = AirHockeyArt.Shadow, Size = PuckRadius / AirHockeyArt.PuckRadius, Order = 3 });
        shadow.Add(new Segui { target = thing.Transform, isShadow = true });
        // The drawn puck has a radius of .46 of its size, so .74 / .46 = 1.61 makes it as large as
        // its collider.
        look.Add(new SpriteRenderer { Picture = AirHockeyArt.Puck, Size = PuckRadius / AirHockeyArt.PuckRadius, Order = PuckOrder });
        // At top speed the puck crosses its own width of 1.48 in about .04 seconds. IsBullet has
        // the physics check the way between two steps, so that it does not jump through a wall or
        // paddle; CanSleep is off to keep a resting puck awake.
        return thing.Add(new Puck
        {
            velocitaSuono = 24,
            velocitaVFX = 14,
            burstSpeed = PuckTopSpeed,
            wallPushOff = .25f,
            myRigidbody = thing.Add(new Body2D { Mass = PuckMass, Drag = PuckDrag, AngularDrag = PuckSpinDrag, IsBullet = true, CanSleep = false }),
            look = look,
            telecamera = shaker,
            trailRenderer = thing.Add(new TrailRenderer
            {
                Time = .3f,
                StartWidth = PuckRadius * 1.7f,
                StartColor = ((Color)Palette.Orange).WithAlpha(.75f),
                EndColor = ((Color)Palette.Orange).WithAlpha(0),
                Order = 2,
            }),
        });
    }

    /// <summary>
    /// Sets up one side's paddle. Its mass of 8 against the puck's .5 lets it push through a hit
    /// with little loss of speed, and FreezeRotation keeps body and eyes upright.
    /// </summary>
    private static HockeyPaddle AddPaddle(GameObject game, Giocatore side, Puck puck, Camera camera)
    {
        Color team = side.ToColor();
        GameObject thing = game.Child($"Paddle {side}");
        thing.Tag = HockeyPaddle.Tag;
        thing.Transform.Position2 = new(0, -side.ToForward() * PaddleStart);
        Body2D body = thing.Add(new Body2D { Mass = PaddleMass, FreezeRotation = true, IsBullet = true, CanSleep = false });
        CircleCollider disc = thing.Add(new CircleCollider { Radius = PaddleRadius, Bounciness = PaddleBounciness, Friction = .1f });

        // Scales the mallet to its collider: 1.35 / .47 = 2.87. The eyes are placed and sized by
        // the same number and so stay in proportion if PaddleRadius changes.
        const float size = PaddleRadius / AirHockeyArt.MalletRadius;
        GameObject look = thing.Child("Look");
        look.Add(new SpriteRenderer { Picture = AirHockeyArt.Mallet(side), Size = size, Order = PaddleOrder });
        return thing.Add(new HockeyPaddle
        {
            giocatore = side,
            raggioPaddle = PaddleRadius,
            velocitaLerp = HandLerp,
            velocitaMassima = HandSpeed,
            momentum = HandPower,
            catchUpSpeed = ApproachSpeed,
            myRigidbody = body,
            telecamera = camera,
            trailRenderer = thing.Add(
                new TrailRenderer { Time = .14f, StartWidth = PaddleRadius * 1.7f, StartColor = team.WithAlpha(.4f), EndColor = team.WithAlpha(0), Order = 1 }),
            collisore = disc,
            look = look,
            eyes = Eyes.Add(look, new(0, size * .05f), size * .25f, team.ToSkia(), PaddleOrder + 1, Mood.Cheeky, side.ToReadingAngle() != 0, puck.Transform),
        });
    }

    /// <summary>A person may touch anywhere in the own half to take the paddle.</summary>
    private static GameObject AddHalf(GameObject game, Giocatore side, HockeyPaddle paddle)
    {
        // Points from the middle to this side's own end. The box is centred 10.9 units that way
        // and is 21.8 high, so it begins exactly on the middle line, where the other half ends,
        // and reaches as far again past the visible edge.
        float end = -side.ToForward();
        GameObject half = game.Child($"Half {side}");
        half.Transform.Position2 = new(0, end * field.Y / 2);
        half.Add(new BoxCollider { Size = new(field.X * 2, field.Y), IsTrigger = true });
        var touchable = half.Add(new Touchable { runOnPhysicsStep = true, everyFingerCounts = true });
        // Press, hold and release all go to this side's paddle, so a touch in one half cannot move
        // the other's.
        touchable.eventiTocco.onPress.Wire(paddle.OnPress);
        touchable.eventiTocco.onKeep.Wire(paddle.OnKeep);
        touchable.eventiTocco.onPressEnd.Wire(paddle.OnRelease);
        // Keys press just ahead of the paddle, which goes at once and stands as soon as they are let go.
        paddle.GameObject.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Stick, Radius = KeysAhead, Leads = paddle.Transform });
        return half;
    }
}
