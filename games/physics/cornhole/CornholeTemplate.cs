/*
 * Builds the scene of the bean-bag game in code. Build lays out camera, blanket, dishes, onlookers
 * and line, then adds the level with its rules, its board from AddBoard and a slingshot, and last
 * the scores. Bags are not made at once: the level receives AddBag as a function of player and
 * number. Places come from CornholeTable, so moving Launch or Hole moves what is derived from
 * them. GameView.instance must exist by the time a bag is made, since AddBag asks it who is a bot.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;
using static Harrowmint.Doravix.Cornhole.CornholeTable;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>Lays the blanket and tunes how bags fly, so that a good swing reaches the hole.</summary>
internal static class CornholeTemplate
{
    private const int BagsEach = 6, BoardPoints = 1, HolePoints = 3;
    /// <summary>
    /// The length of a pull sets the speed of a throw between WeakestPull and StrongestPull: 4 of
    /// the longest 8 gives 12 + 15 / 2 = 19.5. BodyPart makes the colliding box smaller than the
    /// bag, 3.3 * .84 = 2.77.
    /// </summary>
    private const float TopSpeed = 22, StrongestPull = 27, WeakestPull = 12, LongestPull = 8, BodyPart = .84f;

    /// <summary>How far before its place a bag can be carried.</summary>
    private const float Reach = 7.8f;

    /// <summary>Whoever presses anywhere in the ring around a bag takes it.</summary>
    private const float GrabRadius = BagSize * .95f;
    private const float GuestSize = 4.4f, DishSize = 5.6f, NumberSize = 4;
    /// <summary>
    /// From the ground up: the board at -8, its face at -7 and the mouth at -6; shadow, trail,
    /// circle and aim at 5 to 8 stay under the bags, which take 20 plus their number. Bubbles use
    /// 25 and points 40.
    /// </summary>
    private const int BlanketOrder = -20, DishOrder = -10, GuestOrder = -3, BoardOrder = -8, MouthOrder = -6, ShadowOrder = 5, TrailOrder = 6, CircleOrder = 7,
        AimOrder = 8, BagOrder = 20;
    private const string BagLayer = "Bag", TouchLayer = "Touch";

    private static readonly Particles burp = new()
    {
        Pictures = [CornholeArt.Bubble],
        Burst = 9,
        Duration = .1f,
        Life = (.5f, 1),
        Size = (.4f, 1.1f),
        Speed = (3, 8),
        Spread = 130,
        Radius = 1,
        Drag = 2,
        Gravity = new(0, 3),
    };

    public static void Build(GameObject game)
    {
        World world = game.World;
        // The blanket is seen from above, so gravity along y would drag bags over the ground
        // towards the thrower.
        world.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, View, Palette.Mint, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Checks, .16f);
        game.Child("Blanket").Add(new SpriteRenderer { Picture = CornholeArt.Blanket, Size = 100 / CornholeArt.Unit, Order = BlanketOrder });
        foreach (int side in new[] { -1, 1 })
        {
            game.Child("Dish").Add(new SpriteRenderer { Picture = CornholeArt.Dish(side > 0), Size = DishSize, Order = DishOrder }).Transform.Position2 = new(side * 10.1f, -15.4f);
            Onlooker.Add(game, new(side * 7.3f, .4f), mood => CornholeArt.Guest(side > 0, mood), GuestSize, GuestOrder);
        }
        // Lies at y -13 + 7.8 + 1.65 = -3.55. That is the front edge of a bag carried as far as it
        // may go: AddBag limits its middle to -5.2, and half a bag is 1.65.
        game.Child("Line").Add(new SpriteRenderer { Picture = CornholeArt.Line, Size = 100 / CornholeArt.Unit, Order = BoardOrder })
            .Transform.Position2 = Launch + new Vector2(0, Reach + BagSize / 2);
        // The slingshot's functions capture this variable before it is assigned, so they may run
        // only after Add has returned; until then it is null.
        ControllerCornhole level = null!;
        // The point values become the keys of numbers, here 1, 3 and -1. ToDictionary throws on a
        // repeated key, so BoardPoints and HolePoints must differ and BoardPoints must not be 0.
        level = game.Add(new ControllerCornhole
        {
            numberOfBags = BagsEach,
            scoreInBoard = BoardPoints,
            scoreInHole = HolePoints,
            throwPower = .35f,
            maxBagSpeed = TopSpeed,
            gravityMultiplier = 1.38f,
            maxBagHeight = 13,
            bagLandedDrag = 4.5f,
            bagFoldIntensity = .8f,
            bagMaxDragHeight = 10,
            bagShadowMaxHeightOffset = new(0, -6.5f),
            aiHorizontalVariance = new(-7, 7),
            aiVerticalVariance = new(-8, 3),
            aiReachError = .3f,
            maxSpeedToEnterHole = [9, 8, 8, 8],
            magnetStrength = [5, 2.5f, 1.5f, 2.5f],
            holeSize = [1.2f, 1, 1, 1],
            difficultyInvervalEasy = new(.3f, .62f),
            difficultyInvervalMedium = new(.45f, .75f),
            difficultyInvervalHard = new(.62f, .88f),
            difficultyInvervalOnline = new(.45f, .78f),
            bagPrefab = (player, number) => AddBag(game, player, number),
            camera = camera,
            board = AddBoard(game),
            numbers = new[] { BoardPoints, HolePoints, -BoardPoints }.ToDictionary(points => points, points =>
                game.Child($"Number {points}").Add(new ParticleEmitter { Particles = RisingPoints.Of(points, NumberSize), Order = BagOrder + 20 })),
            slingshot = game.Child("Slingshot").Add(new Slingshot
            {
                Thing = game.Mark("Launch", new(Launch, 0)),
                View = camera,
                Radius = BagSize / 2,
                Reach = BagSize,
                LongestPull = LongestPull,
                IsForKeys = true,
                MayPull = () => level.ReadyBag is not null,
                Shoot = pull => level.ReadyBag?.Swing(Vector2.Normalize(pull) * float.Lerp(WeakestPull, StrongestPull, pull.Length() / LongestPull)),
                Obstacles = 0,
                Sight = 16,
                SightGrows = true,
                ZoomPerUnit = 0,
                PathColor = Palette.Plum,
                Layer = world.Layers[TouchLayer],
                Order = AimOrder,
                KeysPlace = -Launch.Y,
            }),
        });
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Transform score = GroundScore.Add(game, side, Vector2.Zero, 5).Transform;
            // The view turns to whoever plays, and all that is written with it.
            (score.Position2, score.LocalAngle) = (Row(side) + new Vector2(0, 12.6f), 0);
        }
    }

    /// <summary>The middle of a side's waiting bags: red's wait on the left, blue's on the right.</summary>
    private static Vector2 Row(Giocatore side) => new(-8.6f * side.ToForward(), -20.5f);

    /// <summary>
    /// The nesting matters. Place is a child of face, so a punch on the face carries the mouth
    /// along; and HippoBoard.SetSize scales the mouth's parent, which is place, so mouth and
    /// bubbles change size together around the hole.
    /// </summary>
    private static HippoBoard AddBoard(GameObject game)
    {
        GameObject board = game.Child("Board"), face = board.Child("Face"), place = face.Child("Place"), mouth = place.Child("Mouth");
        board.Add(new SpriteRenderer { Picture = CornholeArt.Board, Size = 100 / CornholeArt.Unit, Order = BoardOrder }).Transform.Position2 = Board.Center;
        // Its mouth is where the hole is.
        face.Transform.Position2 = Hole + new Vector2(0, CornholeArt.HippoSize * .24f);
        face.Add(new SpriteRenderer { Picture = CornholeArt.Face, Size = CornholeArt.HippoSize, Order = MouthOrder - 1 });
        // Set after the face has moved, because moving the parent later would carry the place off
        // the hole.
        place.Transform.Position2 = Hole;
        mouth.Add(new SpriteRenderer { Picture = CornholeArt.Mouth, Size = HoleRadius * 2.15f, Order = MouthOrder });
        return board.Add(new HippoBoard
        {
            eyes = Eyes.Add(face, new(0, CornholeArt.HippoSize * .22f), CornholeArt.HippoSize * .27f, Palette.Hex(0xA48FD8), MouthOrder),
            face = face,
            mouth = mouth,
            bubbles = place.Child("Bubbles").Add(new ParticleEmitter { Particles = burp, Order = BagOrder + 5 }),
        });
    }

    private static CornBag AddBag(GameObject game, Player player, int number)
    {
        Giocatore side = Harrowmint.Doravix.Model.PlayerExtension.ToGiocatore(player);
        GameObject bag = game.Child($"Bag {player} {number}"), sprite = bag.Child("Cloth");
        bag.Layer = game.World.Layers[BagLayer];
        // Spreads the bags evenly around the middle of the row: numbers 0 to 5 stand from -4.15 to
        // 4.15 beside it, so red's lie at x -12.75 to -4.45, just inside the limit of -13.
        bag.Transform.Position2 = Row(side) + new Vector2((number - (BagsEach - 1) / 2f) * 1.66f, 0);
        Body2D body = bag.Add(new Body2D { Mass = 1, AngularDrag = 1, IsBullet = true, CanSleep = false });
        // A trigger notices the press without bumping into anything; collisions are left to the
        // smaller BoxCollider below.
        bag.Add(new CircleCollider { Radius = GrabRadius, IsTrigger = true });
        // Needs the layer set above, as the mask is the single bit of that layer.
        Touchable touchable = bag.Add(new Touchable { layerMask = 1 << bag.Layer });
        Color trail = (Color)side.ToColor();
        return bag.Add(new CornBag
        {
            player = player,
            ai = GameView.instance!.IsPlayerBot(player),
            rigid = body,
            body = bag.Add(new BoxCollider { Size = new(BagSize * BodyPart), Bounciness = .25f, Friction = .4f }),
            touchable = touchable,
            draggable = bag.Add(new Draggable { centerOfMass = true, usaOffset = true, potenza = 420, forzaMassimaPerVincolo = 900, opzioniRigidbodyPreso = new(14, 10) }),
            sprite = sprite,
            look = sprite.Add(new MeshRenderer { Picture = CornholeArt.Lying(player), Contour = .14f, Order = BagOrder + number, LightFrom = Vector3.Normalize(new(0, .8f, -1)) }),
            trail = bag.Add(new TrailRenderer { Time = .3f, StartWidth = BagSize * .7f, StartColor = trail.WithAlpha(.5f), EndColor = trail.WithAlpha(0), Order = TrailOrder }),
            shadow = bag.Child("Shadow").Add(new SpriteRenderer { Picture = CornholeArt.Shadow, Size = BagSize * 1.05f, Order = ShadowOrder }),
            limitPosition = bag.Add(new LimitaPosizione { minLimit = new(-13, -24, float.NegativeInfinity), maxLimit = new(13, Launch.Y + Reach, float.PositiveInfinity) }),
            limitSpeed = bag.Add(new LimitaVelocita()),
            circle = AddCircle(bag),
            landAnimationCurve = Curve.Through((0, 0), (.18f, 1.35f), (.4f, .9f), (1, 1)),
            dragSizeCurve = Curve.Through((-1, 0), (0, .6f), (1, .8f), (1.5f, 1)),
        });
    }

    private static GameObject AddCircle(GameObject bag)
    {
        // As wide as the ring in which a press takes the bag, 2 * 3.135 = 6.27, and hidden until
        // it is activated.
        GameObject circle = bag.Child("Circle", active: false);
        circle.Add(new SpriteRenderer { Picture = CornholeArt.Circle, Size = GrabRadius * 2, Order = CircleOrder });
        circle.Add(Transitions.Snap());
        return circle;
    }
}
