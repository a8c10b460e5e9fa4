/*
 * Assembles the scene of the traffic duel from the numbers kept here. Build prepares the world,
 * camera, road and borders, then fills a ControllerTraffico whose initialiser calls the helpers
 * for the two cars and the other vehicles, so all of them exist before the controller joins the
 * game. Bodies work in road axes, with x along the way, while pictures hang on children turned
 * upright for the view. Nothing here runs during play; that is left to the components it adds and
 * tunes.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

/// <summary>Builds the causeway, puts the others on it and tunes both cars. All of it lies along x; the view is turned so that x runs down.</summary>
internal static class TrafficTemplate
{
    public const int Lanes = 4;

    /// <summary>From the middle of the road to the edge of the asphalt, and to the water.</summary>
    public const float Asphalt = 4, Shore = 4.95f;
    private const float CarSize = 2.1f, CarDrag = 5, Thrust = 26, Bump = 2.8f, Start = 4.5f, Ends = 8.8f;
    /// <summary>
    /// Entry and Exit lie beyond the view, which reaches 10 units either way along x. The longest
    /// vehicle, 4.2, placed at -13.5 has its nearer end at -11.4, still out of sight; a longer
    /// vehicle or field eats into that margin.
    /// </summary>
    private const float RoadSpeed = 3.5f, RoadGain = .036f, RoadTop = 15, Entry = -13.5f, Exit = 13.5f, Slip = 3.5f;
    /// <summary>
    /// The gaps leave space for offsets: sand is drawn at 3, front wheels at 9 beneath the paint at
    /// 10, the trim at 11 and the bumper at 12.
    /// </summary>
    private const int RoadOrder = -20, ShadowOrder = 2, SmokeOrder = 14, CarOrder = 10, OthersOrder = 12, PartOrder = 16;
    private static readonly Vector2 field = new(11.25f, 20);

    // The lane of each vehicle, and the seconds before it first comes.
    private static readonly (int Lane, float Delay)[] others = [(3, 0), (0, 1.2f), (1, 5), (2, 16), (3, 44), (1, 62), (0, 78), (2, 92)];

    /// <summary>
    /// No Rate is set, as CarLook is handed its own emission numbers for the smoke. The endless
    /// Duration keeps the emitter from running out.
    /// </summary>
    private static readonly Particles smoke = new()
    {
        Pictures = [TrafficArt.Smoke],
        Duration = float.PositiveInfinity,
        Life = (.4f, .8f),
        Size = (.2f, .34f),
        EndSize = 2.3f,
        FadeFrom = .2f,
        Speed = (2.5f, 4),
        Direction = 0,
        Spread = 24,
    };

    /// <summary>
    /// Has to stay below the smoke, since static fields are initialised from top to bottom and this
    /// copies it. Whatever is not named here, such as the picture, Duration and Direction, follows
    /// the smoke.
    /// </summary>
    private static readonly Particles sand = smoke with { Colors = [Palette.Sand.Shade(.18f), Palette.Sand.Tint(.4f)], Rate = 70,
        Life = (.2f, .45f), Size = (.1f, .26f), EndSize = 1.2f, Speed = (3, 7), Spread = 60 };

    /// <summary>
    /// Every kind but the bus and the lorry gets 2.3. AddLook sizes its colliders from the pictures
    /// and not from here, so a change to one does not reach the other.
    /// </summary>
    public static float LengthOf(TipoOstacoloTraffico kind) => kind switch { TipoOstacoloTraffico.Autobus => 4.2f, TipoOstacoloTraffico.Camion => 3.5f, _ => 2.3f };

    public static void Build(GameObject game)
    {
        // The road is seen from above, so a pull along the plane would drag the cars sideways or
        // down the road.
        game.World.Physics2D.Gravity = Vector2.Zero;
        GameCamera.Add(game, field, Palette.Lagoon, SeatStyle.Ground).Transform.LocalAngle = DownView.Upright;
        GameObject road = Turned(game, "Road", Vector2.Zero);
        road.Add(new SpriteRenderer { Picture = TrafficArt.Road, Size = 1, Order = RoadOrder });
        AddBorders(game);
        var level = new ControllerTraffico
        {
            velocitaCorsa = RoadSpeed,
            runAcceleration = RoadGain,
            maxRunSpeed = RoadTop,
            sogliaResetStrada = TrafficArt.RoadPeriod / 2,
            sogliaResetOstacoli = Exit,
            roomToPass = Slip,
            macchinine = [AddCar(game, Giocatore.ROSSO), AddCar(game, Giocatore.BLU)],
            ostacoli = [.. others.Select(each => AddVehicle(game, each.Lane, each.Delay))],
            strada = road.Transform,
            posizioneCorsiaSinistra = game.ChildAt("Entry", new(Entry, 0)).Transform,
            intervalloDifficoltaEasy = new(.52f, .62f),
            intervalloDifficoltaMedium = new(.62f, .72f),
            intervalloDifficoltaHard = new(.95f, 1),
            onlineDifficultyRange = new(.7f, .82f),
        };
        game.Add(level);
    }

    private static void AddBorders(GameObject game)
    {
        // One turn for each sign gives a sea on either side of the road and a wall at either end
        // of it.
        foreach (int s in new[] { -1, 1 })
        {
            // The middle lies at 6.95 and the trigger is 3.6 wide, so it begins at 5.15, which is
            // .2 beyond the shore at 4.95.
            GameObject sea = game.ChildAt("Sea", new(0, s * (Shore + 2)));
            sea.Tag = MacchininaTraffico.OffRoad;
            // The wheels on one side may be wet before it falls in.
            sea.Add(new BoxCollider { Size = new(60, 3.6f), IsTrigger = true });
            // Unlike the sea this is solid: an upright line at x = 8.8 or -8.8, without friction
            // so that a car pressed against it can still slide sideways.
            GameObject end = game.ChildAt("End", new(s * Ends, 0));
            end.Layer = 3;
            end.Add(new EdgeCollider { Points = [new(0, -9), new(0, 9)], Friction = 0 });
        }
    }

    private static MacchininaTraffico AddCar(GameObject game, Giocatore side)
    {
        // The factor .5 * Asphalt / 2 comes to 1, and the inner lanes have their middles at -1 and
        // 1, so a forward of 1 or -1 starts each car in the middle of one.
        GameObject car = game.ChildAt($"Car {side}", new(Start, -side.ToForward() * .5f * Asphalt / 2)), body = Turned(car, "Body", Vector2.Zero);
        car.Tag = MacchininaTraffico.Tag;
        Body2D rigid = car.Add(new Body2D { Mass = 1, Drag = CarDrag, FreezeRotation = true, CanSleep = false });
        // About 1.55 along the road and .88 across. The shadow below gives its longer side second,
        // because it hangs on the turned body and not on the car.
        car.Add(new CapsuleCollider { Size = new(CarSize * .74f, CarSize * .42f), Friction = 0 });
        body.ChildAt("Shadow", new(0, -.08f))
            .Add(new SpriteRenderer { Picture = TrafficArt.Shadow, Area = new(CarSize * .7f, CarSize), Color = Color.White.WithAlpha(.25f), Order = ShadowOrder });
        SpriteRenderer paint = body.Add(new SpriteRenderer { Picture = TrafficArt.Car(side), Size = CarSize, Order = CarOrder });
        SpriteRenderer face = body.Child("Trim").Add(new SpriteRenderer { Picture = TrafficArt.Trims(side)[^2], Size = CarSize, Order = CarOrder + 1 });
        // The entries of fittings and lostFittings match in order, bumper and then wheel. The lost
        // ones and the pieces are children of the game, so they do not travel with the car once
        // they fly.
        car.Add(new CarLook
        {
            giocatore = side,
            colore = side.ToColor(),
            mesh = body,
            meshMacchinina = paint,
            snout = face,
            emissioneParticelleFumo = [0, 26, 12, 0],
            coloriParticelleFumo = [Color.White, ((Color)Palette.Coal).WithAlpha(.8f), Color.White.WithAlpha(.7f), Color.White],
            particelleFumo = car.ChildAt("Smoke", new(CarSize * .3f, 0)).Add(new ParticleEmitter { Particles = smoke, Order = SmokeOrder }),
            sandParticles = car.ChildAt("Sand", new(CarSize * .35f, 0)).Add(new ParticleEmitter { Particles = sand, Order = ShadowOrder + 1 }),
            fittings = [AddFitting(TrafficArt.Bumper, CarOrder + 2), AddFitting(TrafficArt.FrontWheel, CarOrder - 1)],
            lostFittings = [AddPart(game, TrafficArt.Bumper, new(7, -5), size: CarSize), AddPart(game, TrafficArt.Wheel, new(6, 5))],
            pieces = [AddPart(game, TrafficArt.Roof, new(3, 4)), AddPart(game, TrafficArt.Wheel, new(4, -5)),
                AddPart(game, TrafficArt.Wheel, new(-2, 6)), AddPart(game, TrafficArt.Wheel, new(-6.5f, -.4f), .1f)],
        });
        // The limit comes to 8.8 - .84 = 7.96, which keeps the car's middle short of the end
        // walls.
        return car.Add(new MacchininaTraffico
        {
            giocatore = side,
            joystick = HalfField.Add(game, side, field).AddStick(car.Transform),
            velocitaMovimento = Thrust,
            potenzaRimbalzo = Bump,
            tempoInvincibile = 2.2f,
            recoil = 9,
            sidestep = 6,
            sand = .62f,
            limit = Ends - CarSize * .4f,
            velocitaLerpSterzo = 12,
            tempoImbizzarrito = .22f,
            velocitaCaduta = .6f,
            curvaAnimazioneCaduta = CurvaAnimazione.Esponenziale(),
            myRigid = rigid,
            motore = car.Add(new AudioSource { Sound = Sounds.EngineLoop, Loop = true, Volume = .8f, PlaysAtOnce = true }),
            particelleSpruzzo = Waters.Water.AddSplash(car, CarSize * 1.4f, SmokeOrder),
            sight = 15,
        });

        GameObject AddFitting(Picture picture, int order)
        {
            GameObject fitting = body.Child("Fitting");
            fitting.Add(new SpriteRenderer { Picture = picture, Size = CarSize, Order = order });
            return fitting;
        }
    }

    /// <summary>
    /// Made inactive, so a part stays unseen until something switches it on. The bumper is passed
    /// CarSize to match the fitting it stands for; the rest keep the smaller default.
    /// </summary>
    private static GameObject AddPart(GameObject game, Picture picture, Vector2 velocity, float gravity = 0, float size = .72f)
    {
        GameObject part = game.Child("Part", active: false);
        part.Add(new SpriteRenderer { Picture = picture, Size = size, Order = PartOrder });
        part.Add(new Debris { Velocity = velocity, Spin = 500, Gravity = gravity, Seconds = 1.6f });
        return part;
    }

    /// <summary>
    /// Lane numbers become middles across the road: lane 0 gives (0 + 1 - 4) / 4 * 4 = -3, and
    /// lanes 1 to 3 give -1, 1 and 3. The body is kinematic, so collisions do not push it off its
    /// lane.
    /// </summary>
    private static OstacoloTraffico AddVehicle(GameObject game, int lane, float delay)
    {
        GameObject vehicle = game.ChildAt($"Vehicle {lane}", new(Entry, (lane * 2 + 1f - Lanes) / Lanes * Asphalt));
        vehicle.Tag = OstacoloTraffico.Tag;
        vehicle.Add(new Body2D { Kind = BodyKind.Kinematic });
        return vehicle.Add(new OstacoloTraffico
        {
            delay = delay,
            velocitaAutobus = .85f,
            velocitaMacchina = .6f,
            velocitaCamion = .72f,
            oggettoAutobus = AddLook(vehicle, TipoOstacoloTraffico.Autobus, TrafficArt.Bus),
            oggettoMacchina = AddLook(vehicle, TipoOstacoloTraffico.Macchina, TrafficArt.Van),
            oggettoCamion = AddLook(vehicle, TipoOstacoloTraffico.Camion, TrafficArt.Lorry),
        });
    }

    /// <summary>
    /// The tag is set again here because the collider sits on this child and not on the vehicle.
    /// The collider is a little smaller than the picture, while the shadow takes the full size.
    /// </summary>
    private static GameObject AddLook(GameObject vehicle, TipoOstacoloTraffico kind, Picture picture)
    {
        GameObject look = Turned(vehicle, $"{kind}", Vector2.Zero);
        look.Tag = OstacoloTraffico.Tag;
        Vector2 size = new(picture.Width / 100, picture.Height / 100);
        look.Add(new SpriteRenderer { Picture = picture, Size = 1, Order = OthersOrder });
        look.Add(new BoxCollider { Size = size * new Vector2(.83f, .95f), Friction = 0, Bounciness = .5f });
        look.ChildAt("Shadow", new(0, -.14f)).Add(new SpriteRenderer { Picture = TrafficArt.Shadow, Area = size, Color = Color.White.WithAlpha(.25f), Order = ShadowOrder });
        return look;
    }

    /// <summary>
    /// Turns only the child, so the parent's own axes, and any body on it, still run along the
    /// road.
    /// </summary>
    private static GameObject Turned(GameObject parent, string name, Vector2 place)
    {
        GameObject thing = parent.ChildAt(name, place);
        thing.Transform.LocalAngle = DownView.Upright;
        return thing;
    }
}
