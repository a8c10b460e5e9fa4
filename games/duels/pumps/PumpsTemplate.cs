/*
 * Assembles the water duel in code: Build sets gravity and camera, makes a tank for each side,
 * hangs baskets of three widths in both, and hands all of it to a ControllerWaterGame. The tanks
 * come first, since baskets hang in them and the controller takes both. AddTriggers then gives
 * each basket two sensors, which look for the controller among their parents, and AddHands wires
 * the pads to its press methods. A layer named after the side ties a tank's balls to its pumps,
 * magnet and sensors.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>Builds the two toys, and tunes their water. Places are those in a tank, whose 0,0 is the middle of its half.</summary>
internal static class PumpsTemplate
{
    private const int PointsToWin = 15, Balls = 4;
    /// <summary>
    /// TetherRadius serves three places that must agree: where a tether starts, the length of its
    /// joint, and the controller's gravitationalDragRadius.
    /// </summary>
    private const float Gravity = -1.95f, BallRadius = .46f, TetherRadius = .5f, TetherDrag = 5, BasketHeight = -.1f, BasketDepth = 1.2f;

    /// <summary>The floor falls from here to both pumps: each has the balls of its own half, and none lifts those of the other.</summary>
    private const float Ridge = -1.45f;

    // The stream of a pump bends over the middle and falls just past it. The other pump's holds up what would fly on, and lets it drop.
    private const float PumpPlace = 3.6f, PumpHeight = -.75f, CenterPast = .15f, CenterHeight = -3.6f;
    /// <summary>
    /// Nozzles sit straight above the buttons and just over the sloping floor, which lies at about
    /// -2.54 there. Buttons stay below the glass, whose lowest points are at -2.8.
    /// </summary>
    private const float NozzleHeight = -2.2f, ButtonPlace = 3.55f, ButtonHeight = -3.95f, ButtonSize = 1.75f, PlateSize = 2.5f, ScoreSize = 1.15f;
    /// <summary>
    /// From back to front: case, buttons, bubbles, balls, baskets. So a ball inside a basket shows
    /// behind its picture.
    /// </summary>
    private const int CaseOrder = -20, ButtonOrder = -10, BasketOrder = 20, BallOrder = 10, BubbleOrder = 5;
    private static readonly Vector2 field = new(11.25f, 20);

    /// <summary>The window's inner edge: its floor lets balls roll to the pumps.</summary>
    private static readonly Vector2[] glass = [new(-4.95f, 4.4f), new(4.95f, 4.4f), new(4.95f, -2.3f), new(4.4f, -2.8f), new(0, Ridge), new(-4.4f, -2.8f), new(-4.95f, -2.3f)];

    /// <summary>
    /// Shared by the nozzles of both tanks. At 40 a second for .3 seconds, a burst holds about 12
    /// bubbles.
    /// </summary>
    private static readonly Particles bubbles = new()
    {
        Pictures = [PumpsArt.Bubble],
        Rate = 40,
        Duration = .3f,
        Life = (.8f, 1.7f),
        Size = (.12f, .38f),
        EndSize = 1.2f,
        Speed = (2.5f, 6),
        Spread = 24,
        Drag = 1.6f,
        Box = new(.4f, .1f),
    };

    public static void Build(GameObject game)
    {
        // Both tanks share this one gravity, which points to the lower edge; WaterContainer.Up
        // gives the sign for a tank that is turned over.
        game.World.Physics2D.Gravity = new(0, Gravity);
        Camera camera = GameCamera.Add(game, field, Palette.Rose, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Waves, .2f);
        WaterContainer red = AddToy(game, Giocatore.ROSSO), blue = AddToy(game, Giocatore.BLU);
        List<(WaterContainer Tank, GameObject Basket)> easy = AddBaskets(red, blue, 3.1f), medium = AddBaskets(red, blue, 2.6f), hard = AddBaskets(red, blue, 2.5f);
        // The difficulty ranges leave gaps, .4 to .45 and .76 to .82. Read as centre and size, the
        // bot's target box starts at a height of .4, which is just the rim of a basket: -.1 + .5.
        var level = new ControllerWaterGame
        {
            bothDecide = true,
            punteggioPerVincere = PointsToWin,
            differenzaDiPunteggioPerEstremiDifficolta = 6,
            waterFlowIncreaseAmountPerPress = 360,
            gravitationalDragRadius = TetherRadius,
            maxMagnetPower = 1.6f,
            aiButtonPressDelay = new(.22f, .5f),
            aiChangeBallTimeDelay = new(2.5f, .3f),
            aiTargetBoxPosition = new(0, 1.7f),
            aiTargetBoxSize = new(6, 2.6f),
            easyBaskets = [.. easy.Select(one => one.Basket)],
            mediumBaskets = [.. medium.Select(one => one.Basket)],
            hardBaskets = [.. hard.Select(one => one.Basket)],
            redWaterContainer = red,
            blueWaterContainer = blue,
            intervalloDifficoltaEasy = new(.1f, .4f),
            intervalloDifficoltaMedium = new(.45f, .76f),
            intervalloDifficoltaHard = new(.82f, 1),
            onlineDifficultyRange = new(.5f, .86f),
        };
        game.Add(level);
        foreach ((WaterContainer tank, GameObject basket) in easy.Concat(medium).Concat(hard)) AddTriggers(tank, basket);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AddHands(game, level, side);
    }

    private static void AddHands(GameObject game, ControllerWaterGame level, Giocatore side)
    {
        // The pads must cover the buttons that AddToy draws. Those are measured from the middle of
        // the half, so half its height is added: in a half 10 high, 5 - 3.95 = 1.05.
        HalfField half = HalfField.Add(game, side, field);
        (SeatPad left, SeatPad right) = half.AddSides(new(ButtonPlace, half.Size.Y / 2 + ButtonHeight));
        left.onPress.Wire(() => level.PressLeftButton(side));
        right.onPress.Wire(() => level.PressRightButton(side));
    }

    private static WaterContainer AddToy(GameObject game, Giocatore side)
    {
        // Each tank stands 20 / 4 = 5 from the centre, on its own side. Place and angle are set
        // before the balls are made, because AddBall reads world places that depend on them.
        GameObject toy = game.Show($"Toy {side}", new(0, -side.ToForward() * field.Y / 4),
            PumpsArt.Case(side, [.. glass.Select(p => new SKPoint(p.X, p.Y))]), 100 / PumpsArt.Unit, CaseOrder);
        toy.Transform.LocalAngle = side.ToReadingAngle();
        toy.Add(new EdgeCollider { Points = glass, Loop = true, Bounciness = .35f, Friction = 0 });
        GameObject sign = toy.Child("Sign"), magnet = toy.Child("Magnet");
        sign.Transform.LocalPosition = new(0, ButtonHeight, 0);
        sign.Add(new SpriteRenderer { Picture = PumpsArt.Plate, Size = PlateSize, Order = ButtonOrder });
        GameObject points = sign.Child("Points");
        points.Add(new TextRenderer { Text = "0", Style = TextStyle.Bold, Size = ScoreSize, Color = side.ToColor().Shade(.1f), Order = ButtonOrder + 1 });
        points.Add(new ScoreText { Side = side });
        magnet.Transform.LocalPosition = new(0, .8f, 0);
        // The child's .8 and the offset of 1.6 centre this box at 2.4, so it spans 1.4 to 3.4,
        // above the basket.
        magnet.Add(new BoxCollider { Size = new(7, 2), Offset = new(0, 1.6f), IsTrigger = true });
        GameObject left = toy.Show("Left", new(-ButtonPlace, ButtonHeight), PumpsArt.Button(side), ButtonSize, ButtonOrder),
            right = toy.Show("Right", new(ButtonPlace, ButtonHeight), PumpsArt.Button(side), ButtonSize, ButtonOrder);
        right.Need<SpriteRenderer>().FlipX = true;
        Transform leftPump = toy.Mark("Pump", new(-PumpPlace, PumpHeight, 0)), rightPump = toy.Mark("Pump", new(PumpPlace, PumpHeight, 0));
        // The balls start at -2.85, -.95, .95 and 2.85, two on each slope. An odd number would put
        // one at 0, where the ridge would reach into it: its underside is at -1.66, the ridge at
        // -1.45.
        return toy.Add(new WaterContainer
        {
            giocatore = side,
            leftPumpPos = leftPump,
            rightPumpPos = rightPump,
            leftCenterPos = toy.Mark("Swirl", new(CenterPast, CenterHeight, 0)),
            rightCenterPos = toy.Mark("Swirl", new(-CenterPast, CenterHeight, 0)),
            pumpStartAreaSize = new(2.4f, 2),
            leftBubbles = toy.Mark("Nozzle", new(-ButtonPlace, NozzleHeight, 0)).GameObject.Add(new ParticleEmitter { Particles = bubbles, Order = BubbleOrder }),
            rightBubbles = toy.Mark("Nozzle", new(ButtonPlace, NozzleHeight, 0)).GameObject.Add(new ParticleEmitter { Particles = bubbles, Order = BubbleOrder }),
            leftButton = left,
            rightButton = right,
            balls = [.. Enumerable.Range(0, Balls).Select(i => AddBall(game, toy, side, new((i - (Balls - 1) / 2f) * 1.9f, -1.2f)))],
            magnet = magnet.Add(new AreaForce { Enabled = false, Mask = game.World.Layers.Mask($"{side}") }),
        });
    }

    private static BallWaterGame AddBall(GameObject game, GameObject toy, Giocatore side, Vector2 place)
    {
        GameObject ball = toy.Child("Ball"), tether = game.Child("Tether");
        // AtPump, the magnet's mask and the basket sensors pick balls by this layer, so each tank
        // reacts to its own side.
        ball.Layer = game.World.Layers[$"{side}"];
        ball.Transform.LocalPosition = new(place, 0);
        ball.Add(new CircleCollider { Radius = BallRadius, Bounciness = .4f, Friction = 0 });
        Body2D body = ball.Add(new Body2D { CanSleep = false, FreezeRotation = true });
        // The tether hangs under the game, not the toy, so it needs a world place, read once the
        // ball has its own. It starts one joint length away, so the joint begins unstretched.
        tether.Transform.Position2 = ball.Transform.Position2 + new Vector2(TetherRadius, 0);
        Body2D weight = tether.Add(new Body2D { GravityScale = 0, Drag = TetherDrag, CanSleep = false, FreezeRotation = true });
        tether.Add(new DistanceJoint2D { Connected = body, Distance = TetherRadius });
        // The figure is drawn at .966 against a collider .92 across, so balls that touch show no
        // gap.
        return ball.Add(new BallWaterGame
        {
            body = body,
            figure = Figure.Add(ball, mood => PumpsArt.Ball(side, mood), BallRadius * 2.1f, BallOrder),
            delayBetweenEachReset = .3f,
            speedToGravitationalWeightCurve = Curve.Through((0, .12f), (1, 1)),
            maxWeightGravitationalObject = 1,
            maxSpeedGravitationalObject = 6,
            waterFlowDecreaseRatio = .04f,
            gravitionalObject = weight,
        });
    }

    /// <summary>The same basket in the middle of both tanks.</summary>
    private static List<(WaterContainer Tank, GameObject Basket)> AddBaskets(WaterContainer red, WaterContainer blue, float width)
    {
        var made = new List<(WaterContainer, GameObject)>();
        foreach (WaterContainer tank in new[] { red, blue })
        {
            GameObject basket = tank.GameObject.Show("Basket", new(0, BasketHeight), PumpsArt.Basket(width, BasketDepth), 100 / PumpsArt.Unit, BasketOrder);
            // Two slanted sides and no floor, so a ball can drop right through. At width 3.1 the
            // opening narrows from about 2.98 to 2.6.
            foreach (int edge in new[] { -1, 1 })
                basket.Add(new EdgeCollider { Points = [new(edge * width * .48f, .5f), new(edge * width * .42f, -.5f)], Bounciness = .3f, Friction = 0 });
            basket.SetActive(false);
            made.Add((tank, basket));
        }
        return made;
    }

    private static void AddTriggers(WaterContainer tank, GameObject basket)
    {
        float width = basket.Need<SpriteRenderer>().Picture!.Width / PumpsArt.Unit;
        foreach (bool top in new[] { true, false })
        {
            // The upper sensor reaches from 0 to .9 and the lower one from -.475 to -.325, so a
            // ball falling in meets the upper first, and one coming from below the lower.
            GameObject trigger = basket.ChildAt(top ? "Top" : "Bottom", new(0, top ? .45f : -.4f));
            trigger.Add(new BoxCollider { Size = new(width * .7f, top ? .9f : .15f), IsTrigger = true });
            trigger.Add(new ScoreCollider { isTopCollider = top, ballLayer = 1 << tank.balls[0].GameObject.Layer });
        }
    }
}
