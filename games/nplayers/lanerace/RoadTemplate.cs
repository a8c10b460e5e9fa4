/*
 * Builds everything one player sees: the view, the road and its surface, the car with its effects,
 * traffic, roadside, sky and keys. The constructor does all of it in a fixed order, as later steps
 * read the fields and the Car that earlier ones set. The static members hold the perspective, in
 * which size shrinks with the distance from the viewer's eye; LaneRaceTemplate builds its curves
 * on them. AddTraffic, AddProp and AddTyreMark are handed on as factories, to be called when a new
 * thing is needed.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Lays out one side's view of the road, around 0,0, with the car in it.</summary>
internal sealed class RoadTemplate
{
    // Heights in the view. The road's near end lies below the edge of the tallest window.
    private const float Horizon = 1.45f, CarHeight = -2.75f, NearEnd = -5.4f, Bottom = -40, Apart = 100;

    /// <summary>Road units between the viewer's eye and the car: the fewer, the quicker everything comes near.</summary>
    private const float EyeDistance = 62;

    // Widths at the near end of the road.
    private const float HalfRoad = 5.3f, Roadside = 7.1f;
    /// <summary>
    /// Sizes are in units of the view beside the car; Tyre is how far each tyre mark starts from
    /// the van's middle.
    /// </summary>
    private const float VanSize = 2.45f, Tyre = .6f, TrafficSize = 2.25f;
    /// <summary>
    /// From back to front: sky, hills, road surface, tyre marks. The hills also use HillOrder + 1,
    /// so keep a gap after it.
    /// </summary>
    private const int SkyOrder = -900, HillOrder = -890, SurfaceOrder = -500, TyreOrder = -490, WindOrder = 31990;
    /// <summary>
    /// View is the full width and height, so its edges lie at 4.5 and 4 from the middle.
    /// </summary>
    private static readonly Vector2 View = new(9, 8), sun = new(-1.9f, 2.95f);

    /// <summary>
    /// These settings are shared by both cars; each car has an emitter of its own.
    /// </summary>
    private static readonly Particles dust = new()
    {
        Pictures = [LaneRaceArt.Puff],
        Colors = [LaneRaceArt.Sand.Tint(.4f), LaneRaceArt.Sand.Tint(.25f)],
        Burst = 12,
        Duration = 0,
        Life = (.25f, .5f),
        Size = (.25f, .6f),
        EndSize = 1.6f,
        Speed = (1, 4),
        Direction = -90,
        Spread = 200,
        Drag = 3,
        Box = new(1.6f, .1f),
        FadeFrom = .1f,
    };

    /// <summary>
    /// All 46 sparks leave in one burst, are slowed by drag and sink under the downward gravity.
    /// </summary>
    private static readonly Particles rocket = new()
    {
        Pictures = [DizzyStars.Star, LaneRaceArt.Puff],
        Colors = [Palette.Sun, Palette.Pink, Palette.Lime, Palette.Cream, Palette.Aqua, Palette.Orange],
        Burst = 46,
        Duration = 0,
        Life = (.7f, 1.4f),
        Size = (.16f, .42f),
        EndSize = .3f,
        Speed = (2, 6.5f),
        Drag = 2.2f,
        Gravity = new(0, -2),
        Spin = (-300, 300),
    };

    /// <summary>
    /// Parent of car, traffic, roadside things, wind and fireworks, which keeps them in one sorting
    /// group.
    /// </summary>
    private readonly GameObject things;
    private readonly HalfField half;
    private readonly ZezidOrorRoad road;
    private readonly Player player;

    public RoadTemplate(GameObject game, Giocatore side)
    {
        GameObject place = game.Child($"Road {side}");
        // The roads stand 100 apart while a view is 9 wide, so neither side shows up in the
        // other's view.
        place.Transform.LocalPosition = new(side == Giocatore.ROSSO ? 0 : Apart, 0, 0);
        player = side == Giocatore.ROSSO ? Player.RED : Player.BLUE;
        half = HalfField.AddView(place, side, View, LaneRaceArt.Sky);
        // Places across the road are given at its near end. The road is 10.6 wide there, and its
        // three lanes are 3.53 wide with centres at -3.53, 0 and 3.53.
        road = place.Add(new ZezidOrorRoad
        {
            settings = LaneRaceTemplate.Settings,
            half = half,
            roadStart = new(-HalfRoad, NearEnd),
            roadEnd = new(HalfRoad, Horizon),
            roadBottomEnd = Bottom,
            lanes = [-HalfRoad * 2 / 3, 0, HalfRoad * 2 / 3],
            leftSidePropsWay = -Roadside,
            rightSidePropsWay = Roadside,
        });
        place.Add(new RoadSurface { road = road, Strips = place.Add(new StripRenderer { Order = SurfaceOrder }) });
        // Has to exist before AddCar, which hangs the car and the fireworks below it.
        things = place.Child("Things");
        things.Add<SortingGroup>();
        // Set before the obstacle manager, the wind and the hills are made, since they all take
        // the car.
        Car = AddCar(side);
        place.Add(new ZezidOrorObstacleManager { car = Car, road = road, obstaclePrefab = AddTraffic, propPrefab = AddProp });
        place.Add(new SpeedLines { car = Car, Strips = things.Child("Wind").Add(new StripRenderer { Order = WindOrder }) });
        AddSky(place);
        AddKeys(side);
        Prepare();
    }

    public static float LowerEdge => -View.Y / 2;

    /// <summary>Size at the near end of the road, and at the bottom, where size beside the car is 1.</summary>
    public static float NearScale => (Horizon - NearEnd) / (Horizon - CarHeight);
    /// <summary>
    /// 41.45 / 4.2, about 9.87. HeightShare divides by it: the car, at 0 ahead, comes out at about
    /// .9, and whatever is some 56 units or more behind is clamped to 0.
    /// </summary>
    public static float BottomScale => (Horizon - Bottom) / (Horizon - CarHeight);

    public ZezidOrorEntity Car { get; }

    /// <summary>The height of a place so far ahead of the car, from 0 at the bottom to 1 at the horizon.</summary>
    public static float HeightShare(float ahead) => Math.Clamp(1 - EyeDistance / MathF.Max(EyeDistance + ahead, .1f) / BottomScale, 0, 1);

    /// <summary>How much higher than the car a place stands that is so far ahead.</summary>
    public static float ViewDistanceOf(float ahead) => (Horizon - CarHeight) * (1 - EyeDistance / (EyeDistance + ahead));

    public static LineRenderer AddTyreMark(GameObject thing) =>
        thing.Add(new LineRenderer { InWorld = true, Width = .2f, Color = Palette.Ink.Alpha(.45f), Order = TyreOrder });

    /// <summary>
    /// Needs things, half, road and player to be set. The body is a child of its own, so that it
    /// can move while the shadow below the car stays with the place on the road.
    /// </summary>
    private ZezidOrorEntity AddCar(Giocatore side)
    {
        GameObject place = things.Child($"Car {side}"), body = place.Child("Body");
        place.Transform.LocalPosition = new(0, CarHeight, 0);
        // The flying picture is handed over as an extra pose; the effects below use the same one.
        Figure figure = Figure.Add(body, mood => LaneRaceArt.Van(side, mood), VanSize, 0, stands: true, poses: [LaneRaceArt.Van(side, Mood.Joy, flies: true)]);
        // The shadow on others and the brake light start inactive and are passed to CarEffects.
        // The light hangs on the body and so moves with it.
        GameObject ground = place.Child("Shadow"), below = place.Child("Shadow on others", active: false), light = body.Child("Brake light", active: false);
        SpriteRenderer shadow = ground.Add(new SpriteRenderer { Picture = LaneRaceArt.Shadow, Color = LaneRaceTemplate.Settings.shadowColorMultiplier, Size = VanSize });
        ground.Add(new ZezidOrorShadowController { targetSpriteRenderer = figure.Sprite, shadow = shadow });
        // The order of things at the car's height. The car's extras are set around it: shadow on
        // others at -3, brake light at +1, dust at +2, confetti at +3, fireworks at +4.
        int over = ZezidOrorObstacleManager.OrderAt(CarHeight);
        below.Transform.LocalPosition = new(0, .5f, 0);
        below.Add(new SpriteRenderer { Picture = LaneRaceArt.Shadow, Color = LaneRaceTemplate.Settings.shadowColorMultiplier, Size = VanSize * .8f, Order = over - 3 });
        light.Transform.LocalPosition = new(0, VanSize * .33f, 0);
        light.Add(new SpriteRenderer { Picture = LaneRaceArt.BrakeLight, Size = VanSize, Order = over + 1 });
        var effects = place.Add(new CarEffects
        {
            Figure = figure,
            Flying = LaneRaceArt.Van(side, Mood.Joy, flies: true),
            Body = body,
            View = half.View!.GameObject.Add(Shaker.OnScreen()),
            Dust = place.Child("Dust").Add(new ParticleEmitter { Particles = dust, Order = over + 2 }),
            Confetti = Confetti.Add(place.Child("Confetti"), View.X * .6f, over + 3),
            spriteMaskObject = below,
            breakLight = light,
            Fireworks = things.Child("Fireworks")
                .Add(new EndFireworks { road = road, endParticlePrefab = thing => thing.Add(new ParticleEmitter { Particles = rocket, Order = over + 4 }) }),
            BackInShape = Sounds.Pop,
        });
        var parts = new CarParts
        {
            player = player,
            myRoad = road,
            childTransform = body.Transform,
            figure = figure,
            leftTire = place.Mark("Left tyre", new(-Tyre, .05f, 0)),
            rightTire = place.Mark("Right tyre", new(Tyre, .05f, 0)),
            effects = effects,
            carEngineAudioSource = place.Add(new AudioSource()),
        };
        // Just one of the two is added; both take the same parts, so the rest of the side need not
        // know who drives.
        return place.Add(side.IsBots() ? new ZezidOrorBot(parts) : new ZezidOrorEntity(parts));
    }

    /// <summary>
    /// Makes one blank vehicle: the sprite has a size but no picture yet. The pivot at the middle
    /// of the lower edge makes it stand on its spot and grow upwards as it comes near.
    /// </summary>
    private RoadThing AddTraffic()
    {
        GameObject thing = things.Child("Traffic");
        return thing.Add(new RoadThing
        {
            Shadow = thing.Add(new SpriteRenderer { Picture = LaneRaceArt.Shadow, Color = LaneRaceTemplate.Settings.shadowColorMultiplier, Size = TrafficSize }),
            Sprite = thing.Add(new SpriteRenderer { Size = TrafficSize, Pivot = new(.5f, 0) }),
        });
    }

    /// <summary>
    /// One kind of object serves plain props, milestone signs and the finish, so each gets both
    /// triggers. No size is set here, because it differs from one RoadProp to the next.
    /// </summary>
    private RoadThing AddProp()
    {
        GameObject thing = things.Child("Roadside");
        thing.Add(new ZezidOrorMilestone { carPositionOffset = LaneRaceTemplate.Settings.milestoneTriggerPositionOffset });
        thing.Add(new ZezidOrorEndPoint { carPositionOffset = LaneRaceTemplate.Settings.endPointTriggerPositionOffset });
        return thing.Add(new RoadThing { Sprite = thing.Add(new SpriteRenderer { Pivot = new(.5f, 0) }) });
    }

    private void AddSky(GameObject place)
    {
        // The sun's height counts from the middle of the view; adding half the view's height makes
        // it 6.95 above the lower edge.
        ScoreSign.Add(half, sun + new Vector2(0, View.Y / 2), 1.25f, SceneryArt.Sun, 1.1f, SkyOrder);
        AddLayer(place, SceneryArt.Mesas, .035f, 0);
        // The dunes lie in front of the mesas and move about twice as fast, which gives depth.
        AddLayer(place, SceneryArt.Dunes, .075f, 1);
    }

    /// <summary>
    /// Two copies side by side cover one picture width to each side. Shifted by maxXDistance, half
    /// a width, they still reach half a width on the short side: a picture 12 wide covers 6 there,
    /// enough for the view's 4.5. One narrower than 9 would leave a gap.
    /// </summary>
    private void AddLayer(GameObject place, Picture picture, float speed, int order)
    {
        float width = picture.Width / 100;
        GameObject layer = place.Child(picture.Name);
        // Sunk a little below the horizon, where the road surface, with its higher order, hides
        // the foot.
        layer.Transform.LocalPosition = new(0, Horizon - .05f, 0);
        layer.Add(new ZezidOrorBackground { backgroundSpeed = speed, maxXDistance = width / 2, car = Car });
        foreach (int side in new[] { -1, 1 })
        {
            GameObject part = layer.Child("Part");
            part.Transform.LocalPosition = new(side * width / 2, 0, 0);
            part.Add(new SpriteRenderer { Picture = picture, Size = 1, Pivot = new(.5f, 0), Order = HillOrder + order });
        }
    }

    private void AddKeys(Giocatore side)
    {
        // A bot's keys are made too, but stay inactive.
        GameObject keys = half.GameObject.Child("Keys", active: !side.IsBots());
        keys.Transform.LocalPosition = new(-2.9f, 1.7f, 0);
        keys.Add(new SeatControl { Seat = side.ToSeat(), Kind = ControlKind.Stick, Radius = 1.2f, Camera = half.View });
    }

    /// <summary>Has all art drawn that comes down the road: it would be late otherwise.</summary>
    private void Prepare()
    {
        Pictures store = road.World.Pictures;
        // Screen pixels per unit of view. With a screen 1080 wide and a HalfSize.X of 4.5 it is
        // 120, so traffic is warmed at 270.
        float unit = Screen.Width / (2 * half.View!.HalfSize.X);
        ZezidOrorSettings settings = LaneRaceTemplate.Settings;
        foreach (TrafficLook look in settings.trafficLooks.Values)
            foreach (ApproachingPicture picture in look.All) picture.Warm(store, TrafficSize * unit);
        // RoadProp is a record, so Distinct drops props with equal look and size, and a prop
        // listed repeatedly is warmed once.
        foreach (RoadProp prop in settings.propsPrefabs.Distinct().Concat(settings.milestonePrefabs).Append(settings.startPointPrefab).Append(settings.endPointPrefab))
            prop.Look.Warm(store, prop.Size * unit);
    }
}
