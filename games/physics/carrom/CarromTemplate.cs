/*
 * Builds the carrom scene under one game object, from the board and its pieces to the controller
 * that joins them. Build runs in order of need: the strikers give the slingshot its first target,
 * the slingshot tells the inputs whether a person is aiming, and the controller takes them all.
 * The slingshot also calls back into the controller, a loop closed by a local variable filled in
 * last. The Add helpers create child objects and hand back components to wire up; PlayerFor and
 * Physics only fill in a component, which the caller must attach.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Carrom.CarromBoard;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Sets the board and tunes how its pieces slide.</summary>
internal static class CarromTemplate
{
    /// <summary>
    /// Also the score to win and the places per colour in the default layout. AddLayout has two
    /// rings of six, so above 6 the places from 12 on would fall on those of the second ring.
    /// </summary>
    private const int PucksEach = 6;
    private const float LongestPull = 7, Reach = 2.4f;
    /// <summary>
    /// Leave gaps between the values: crowns, bar markers and the queen indicator's layers use them
    /// plus 1 or 2.
    /// </summary>
    private const int FeedbackOrder = 4, ShadowOrder = 5, AimOrder = 40, PuckOrder = 20, StrikerOrder = 30, BarOrder = 10;
    private const float LoudestKnock = 42, LoudestSlide = 20;
    private const string PuckLayer = "Puck", BarLayer = "Bar", TouchLayer = "Touch";

    // Smooth while fast, then a firm stop. Weak shots feel the wood sooner.
    private static readonly Curve late = Curve.Through((0, 0), (.6f, .12f), (.85f, .4f), (1, 1)), early = Curve.Through((0, 0), (.5f, .2f), (.8f, .55f), (1, 1));

    public static void Build(GameObject game)
    {
        World world = game.World;
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, Field, Palette.Lilac, SeatStyle.Bars);
        GameGround.Add(camera, Pattern.Checks);
        game.Child("Board").Add(new SpriteRenderer { Picture = CarromArt.Board, Size = 100 / CarromArt.Unit, Order = -10 });
        var border = new EdgeCollider { Points = [new(-HalfWidth, -HalfWidth), new(HalfWidth, -HalfWidth), new(HalfWidth, HalfWidth), new(-HalfWidth, HalfWidth)], Loop = true };
        game.Child("Border").Add(border);

        CarromStriker red = AddStriker(game, Giocatore.ROSSO), blue = AddStriker(game, Giocatore.BLU);
        List<CarromPuck> pucks = [AddPuck(game, PuckType.QUEEN_PUCK)];
        // With the queen this makes 1 + 6 × 2 = 13 pucks. AddPuck gives them no position; the
        // layouts hold the places.
        for (int i = 0; i < PucksEach; i++) pucks.AddRange([AddPuck(game, PuckType.RED_PUCK), AddPuck(game, PuckType.BLUE_PUCK)]);
        // Both strikers and the 13 pucks, 15 bodies. The knock sounds, the sliding sound and the
        // stillness check share this array, so a piece left out would be missing from all three.
        Body2D[] bodies = [red.strikerRigidbody, blue.strikerRigidbody, .. pucks.Select(p => p.puckRigidbody)];
        foreach (Body2D body in bodies) body.GameObject.Add(new Knocker { OnBodies = CarromSounds.Knock, OnWalls = Sounds.WallHit, BodySpeed = LoudestKnock,
            WallSpeed = LoudestKnock * 1.6f });
        game.Add(new RollingSound { Sound = CarromSounds.Slide, Bodies = bodies, TopSpeed = LoudestSlide });

        // The slingshot's lambdas capture this variable, not its present value, so they see the
        // controller once it is assigned below. Calling MayPull or Shoot before then would hit
        // null.
        CarromController level = null!;
        // Obstacles is a bit mask: the shift binds tighter than the or, so it holds the puck layer
        // and layer 0.
        Slingshot sling = game.Child("Slingshot").Add(new Slingshot
        {
            Thing = red.Transform,
            View = camera,
            Radius = StrikerRadius,
            Reach = Reach,
            LongestPull = LongestPull,
            MayPull = () => level.CanShoot,
            Shoot = pull => level.Flick(pull),
            Obstacles = 1 << world.Layers[PuckLayer] | 1,
            Sight = 12,
            ZoomPerUnit = 0,
            PathColor = Palette.Plum,
            Layer = world.Layers[TouchLayer],
            Order = AimOrder,
            KeysPlace = Baseline - 3,
        });
        CarromStrikerInput redInput = AddInput(game, red, sling), blueInput = AddInput(game, blue, sling);
        level = game.Add(new CarromController
        {
            scoreToWin = PucksEach,
            redStriker = red,
            blueStriker = blue,
            redStrikerInput = redInput,
            blueStrikerInput = blueInput,
            redQueenIndicator = AddIndicator(game, Giocatore.ROSSO),
            blueQueenIndicator = AddIndicator(game, Giocatore.BLU),
            victoryScreenDelay = .5f,
            puckResetCenterRadius = 2,
            boardCamera = camera,
            carromPhysics = game.Add(Physics(border)),
            carromAI = game.Add(PlayerFor(world, blue, blueInput)),
            carromWarning = game.Add(new CarromWarning { shout = Shout.Add(game, 3, HalfWidth * 1.9f), foulStrikerDuration = 1.1f,
                queenBeforeFirstPuckDuration = 1.4f, lastPuckBeforeQueenDuration = 1.4f }),
            carromLayoutDefault = AddLayout(game, PucksEach),
            carromLayoutForEasy = AddLayout(game, PucksEach - 1),
            carromPucks = pucks,
            carromPockets = [.. AddPockets(game)],
            slingshot = sling,
            stillness = game.Add(new Stillness { Bodies = bodies, LongestSeconds = 10 }),
            difficultyInvervalEasy = new(0, .25f),
            difficultyInvervalMedium = new(.4f, .7f),
            difficultyInvervalHard = new(.95f, 1),
            difficultyInvervalOnline = new(.4f, .75f),
        });
    }

    /// <summary>Thinks for a side: for the bot, and for whoever tries the game.</summary>
    public static CarromAI PlayerFor(World world, CarromStriker striker, CarromStrikerInput input) => new()
    {
        striker = striker,
        strikerInput = input,
        ownPucks = striker.giocatore == Giocatore.ROSSO ? PuckType.RED_PUCK : PuckType.BLUE_PUCK,
        strikerCircleRadius = StrikerRadius * .96f,
        puckCircleRadius = PuckRadius * .96f,
        // For small cuts this is exactly where the striker has to meet the puck.
        strikerAngleOffsetRadius = (StrikerRadius + PuckRadius) * MathF.PI / 2,
        strikerBarContacts = 1 << world.Layers[BarLayer],
        puckContacts = 1 << world.Layers[PuckLayer],
        angleThresholdToSelectAnotherPlay = 10,
        launchMinPower = 22,
        launchMaxPower = 52,
        launchMaxDistance = 24,
    };

    /// <summary>
    /// Only fills in the numbers; Build attaches the component. The striker gets both curves, early
    /// before late, while the pucks get late alone.
    /// </summary>
    private static CarromPhysics Physics(Collider2D board) => new()
    {
        board = board,
        boardFriction = .05f,
        boardBounciness = .72f,
        strikerPhysics = new(1.7f, .05f, .82f, 9, 58, .6f, .55f, 4.2f, early, late),
        puckPhysics = new(1, .05f, .82f, 52, .6f, 1.9f, 1, .7f, 4.4f, late),
    };

    /// <summary>
    /// The striker starts at scale 0 in the middle of its side's baseline, as a kinematic trigger,
    /// so it neither pushes pucks nor is pushed until its mode is changed.
    /// </summary>
    private static CarromStriker AddStriker(GameObject game, Giocatore side)
    {
        GameObject thing = game.Child($"Striker {side}");
        Vector2 place = new(0, -side.ToForward() * Baseline);
        thing.Transform.Position2 = place;
        thing.Transform.LocalScale = Vector3.Zero;
        (Body2D body, CircleCollider collider, GameObject look) = AddDisc(thing, StrikerRadius, CarromArt.Striker(side), StrikerOrder);
        (body.Kind, collider.IsTrigger) = (BodyKind.Kinematic, true);
        return thing.Add(new CarromStriker
        {
            giocatore = side,
            strikerRigidbody = body,
            strikerCollider = collider,
            strikerRotateIcon = look.Transform,
            strikerInputCircle = thing.Child("Power").Add(new SpriteRenderer { Picture = CarromArt.Ring, Size = StrikerRadius * 2.3f, Order = FeedbackOrder, Enabled = false }),
            inputColorOnMinPower = Palette.White,
            inputColorOnMaxPower = side.ToColor(),
            strikerInitialPosition = place,
            dragMagnitudeMax = LongestPull,
        });
    }

    private static CarromPuck AddPuck(GameObject game, PuckType type)
    {
        GameObject thing = game.Child($"{type}");
        thing.Layer = game.World.Layers[PuckLayer];
        (Body2D body, CircleCollider collider, GameObject look) = AddDisc(thing, PuckRadius, CarromArt.Puck(type), PuckOrder);
        // Her crown stays upright.
        if (type == PuckType.QUEEN_PUCK) thing.Child("Crown").Add(new SpriteRenderer { Picture = CarromArt.Crown, Size = PuckRadius * 1.5f, Order = PuckOrder + 1 })
            .Transform.LocalPosition = new(0, PuckRadius * .2f, 0);
        // The look is handed over as the part that rotates. The crown is a child of the puck
        // itself, so turning the look leaves it alone.
        return thing.Add(new CarromPuck { Type = type, puckRigidbody = body, puckCollider = collider, puckRotatingIcon = look.Transform });
    }

    private static (Body2D Body, CircleCollider Collider, GameObject Look) AddDisc(GameObject thing, float radius, Picture picture, int order)
    {
        float size = radius / CarromArt.Radius;
        // The body itself never turns; only the Look child can. Bullet mode makes fast discs sweep
        // for hits between steps, where they could otherwise jump over a thin wall or a small
        // puck.
        Body2D body = thing.Add(new Body2D { FreezeRotation = true, IsBullet = true, CanSleep = false });
        CircleCollider collider = thing.Add(new CircleCollider { Radius = radius });
        // A child of the disc and not of Look, so the offset stays downwards whatever Look's
        // angle.
        thing.Child("Shadow").Add(new SpriteRenderer { Picture = CarromArt.Shadow, Size = size, Order = ShadowOrder }).Transform.LocalPosition = new(0, -.16f, 0);
        return (body, collider, thing.Child("Look").Add(new SpriteRenderer { Picture = picture, Size = size, Order = order }).GameObject);
    }

    private static CarromStrikerInput AddInput(GameObject game, CarromStriker striker, Slingshot sling)
    {
        Giocatore side = striker.giocatore;
        // Both values lie opposite the side's forward direction, towards its own edge; the y
        // positions below are built from them.
        float end = -side.ToForward(), place = end * InputBar;
        GameObject line = game.Child($"Line {side}"), bar = game.Child($"Bar {side}"), marker = bar.Child("Marker");
        line.Layer = game.World.Layers[BarLayer];
        line.Transform.Position2 = new(0, end * Baseline);
        // Covers what the striker can touch while sliding: its centre reaches BarLimit each way
        // and its rim one radius further. The CarromStrikerBar is added to this same object, so it
        // hears of pucks entering and leaving the strip.
        line.Add(new BoxCollider { Size = new((BarLimit + StrikerRadius) * 2, StrikerRadius * 2), IsTrigger = true });
        // The same place as hideAnimationPosition, with zero height set next, so the first
        // ActivateInputBar starts from the hidden state.
        bar.Transform.Position2 = new(0, end * (InputBar - 2));
        bar.Transform.LocalScale = new(1, 0, 1);
        bar.Add(new SpriteRenderer { Picture = CarromArt.Bar, Size = 100 / CarromArt.Unit, Order = BarOrder });
        marker.Transform.LocalScale = Vector3.Zero;
        marker.Add(new SpriteRenderer { Picture = CarromArt.Striker(side), Size = StrikerRadius / CarromArt.Radius, Order = BarOrder + 1 });
        CarromStrikerInput input = line.Add(new CarromStrikerInput
        {
            striker = striker,
            isAiming = () => sling.IsAiming,
            strikerBar = line.Add(new CarromStrikerBar
            {
                giocatore = side,
                inputBar = bar.Transform,
                inputBarStriker = marker.Transform,
                strikerBarLimit = BarLimit,
                strikerRadius = StrikerRadius,
                puckRadius = PuckRadius,
                showAnimationPosition = place,
                hideAnimationPosition = end * (InputBar - 2),
                colorFeedback = line.Child("Feedback").Add(new SpriteRenderer { Picture = CarromArt.Ring, Size = StrikerRadius * 2.7f, Order = FeedbackOrder, Enabled = false }),
                colorFeedbackValid = Palette.Green,
                colorFeedbackInvalid = Palette.Orange,
            }),
        });
        // The touch area is an object of its own at the bar's shown position, so it keeps its full
        // size while the bar is squeezed flat.
        GameObject touch = game.Child($"Slide {side}");
        touch.Layer = game.World.Layers[TouchLayer];
        touch.Transform.Position2 = new(0, place);
        touch.Add(new BoxCollider { Size = new(Field.X * 2, 3), IsTrigger = true });
        EventiTocco events = touch.Add(new Touchable { everyFingerCounts = true }).eventiTocco;
        events.onPress.Wire(input.OnDragBegin);
        events.onKeep.Wire(input.OnDrag);
        events.onRelease.Wire(input.OnDragRelease);
        // A cancelled touch ends the slide like a release; otherwise the striker would stay in its
        // dragging state.
        events.onCancel.Wire(input.OnDragRelease);
        return input;
    }

    /// <summary>
    /// Runs lazily: each full enumeration creates four more pockets, so enumerate it once, as the
    /// spread in Build does.
    /// </summary>
    private static IEnumerable<CarromPocket> AddPockets(GameObject game)
    {
        foreach ((int x, int y) in new[] { (-1, 1), (1, 1), (-1, -1), (1, -1) })
        {
            GameObject hole = game.Child("Pocket");
            hole.Layer = game.World.Layers[TouchLayer];
            hole.Transform.Position2 = new Vector2(x, y) * PocketPlace;
            yield return hole.Add(new CarromPocket { pocketCollider = hole.Add(new CircleCollider { Radius = PocketRadius, IsTrigger = true }), IsBottomPocket = y < 0 });
        }
    }

    /// <summary>Two rings around the queen, the colours in turn, and the same from both sides.</summary>
    private static CarromPucksLayout AddLayout(GameObject game, int each)
    {
        List<Transform>[] places = [[], []];
        for (int i = 0; i < each * 2; i++)
        {
            bool isOuter = i >= 6;
            (float sin, float cos) = MathF.SinCos((i % 6 + .5f) * MathF.Tau / 6);
            // Even and odd places alternate in colour, and the outer ring is shifted by one so
            // that it differs from the inner place at the same angle: places 0 and 6 both lie at
            // 30 degrees, the first red, the other blue. Neighbours in the inner ring are as far
            // apart as its radius, 2.02 puck radii, which leaves a hair's gap between discs 2
            // radii wide.
            places[(i + (isOuter ? 1 : 0)) % 2].Add(game.Mark($"Puck {i}", new Vector3(cos, sin, 0) * (PuckRadius * 2.02f * (isOuter ? 2 : 1))));
        }
        return game.Add(new CarromPucksLayout { redPositions = places[0], bluePositions = places[1] });
    }

    private static CarromQueenIndicator AddIndicator(GameObject game, Giocatore side)
    {
        const float radius = .8f, size = radius / CarromArt.Radius;
        GameObject place = game.Child($"Queen {side}"), queen = place.Child("Queen");
        // Multiplying the whole vector, not just y, turns the place half way round the centre for
        // the opposite side, so both people find their mark at the same spot as seen from their
        // seats.
        place.Transform.Position2 = new Vector2(HalfWidth + Frame / 2, -Baseline + 2.6f) * side.ToForward();
        // Hidden twice, by scale 0 here and by alpha 0 on each layer; both must rise before the
        // queen shows.
        queen.Transform.LocalScale = Vector3.Zero;
        SpriteRenderer Layer(string name, Picture picture, float width, int order) => queen.Child(name)
            .Add(new SpriteRenderer { Picture = picture, Size = width, Order = order, Color = Color.White.WithAlpha(0) });
        return place.Add(new CarromQueenIndicator
        {
            queenPuck = queen,
            queenPuckGlow = Layer("Glow", CarromArt.Glow, size * 2.4f, PuckOrder),
            queenPuckFill = Layer("Fill", CarromArt.Puck(PuckType.QUEEN_PUCK), size, PuckOrder + 1),
            queenPuckCrown = Layer("Crown", CarromArt.Crown, radius * 1.5f, PuckOrder + 2),
        });
    }
}
