/*
 * Builds the scene from the course in PistaMacchinine: surface, rails, checkpoints and waypoints
 * first, then the cars, then the controller that holds both cars, and the score signs. The pieces
 * find each other through triggers: a car reads the tag of the surface and the numbers on lines
 * and waypoints. Those numbers must start at 0 and rise by one in the way of travel, because
 * Macchinina accepts only the next one.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>Lays the track on the carpet and winds up both cars.</summary>
internal static class ToyCarsTemplate
{
    private const int Laps = 8, Checkpoints = 10, Waypoints = 20;
    private const float CarSize = 1.5f, CarRadius = .46f, CarDrag = 2.3f, Acceleration = 21, TopSpeed = 7.6f, Steering = .16f, Lane = .52f, EngineFollow = 4;
    private const float ScoreSize = 1.3f, BlockSize = 2.3f, FlagSize = 1.5f, ChickSize = 1.25f;
    /// <summary>
    /// Higher numbers lie on top: tyre marks cover the shadow, smoke covers the marks, the car
    /// hides both, and the flag is above them all.
    /// </summary>
    private const int TrackOrder = -20, ScoreOrder = -10, ShadowOrder = 2, TrailOrder = 3, SmokeOrder = 6, CarOrder = 10, KeyOrder = 11, FlagOrder = 20;
    private static readonly Vector2 field = new(11.7f, 20.8f), scorePlace = new(0, -5.2f), flagPlace = new(-2.2f, .55f);

    /// <summary>
    /// Both cars share this. It has no end of its own, so it smokes until SetScia stops it.
    /// </summary>
    private static readonly Particles smoke = new()
    {
        Pictures = [ToyCarsArt.Smoke],
        Colors = [Color.White.WithAlpha(.8f)],
        Rate = 26,
        Duration = float.PositiveInfinity,
        Life = (.3f, .55f),
        Size = (.26f, .42f),
        EndSize = 2.4f,
        FadeFrom = .1f,
        Speed = (.2f, .8f),
        Radius = .3f,
    };

    public static void Build(GameObject game)
    {
        // The carpet is seen from above, so nothing may fall towards the bottom of the screen.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Lilac, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .12f);
        AddTrack(game);
        Macchinina red = AddCar(game, Giocatore.ROSSO), blue = AddCar(game, Giocatore.BLU);
        var level = new ControllerMacchinine
        {
            macchininaRossa = red,
            macchininaBlu = blue,
            suonoGiroCompletato = ToyCarsSounds.Lap,
            flag = AddFlag(game),
            audience = [AddChick(game, new(2.45f, -.1f), Palette.Lime), AddChick(game, new(3.55f, -.75f), Palette.Pink), AddChick(game, new(3.65f, .55f), Palette.Sun)],
            bothDecide = true,
            punteggioPerVincere = Laps,
            intervalloDifficoltaEasy = new(.69f, .79f),
            intervalloDifficoltaMedium = new(.8f, .88f),
            intervalloDifficoltaHard = new(.88f, .95f),
            onlineDifficultyRange = new(.78f, .92f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) ScoreSign.Add(game, side, scorePlace, ScoreSize, ToyCarsArt.Block, BlockSize, ScoreOrder);
    }

    private static void AddTrack(GameObject game)
    {
        GameObject track = game.Child("Track"), rails = game.Child("Rails");
        // Cars know the road by this tag alone; without it they would not notice leaving it or
        // coming back.
        track.Tag = PistaMacchinine.Tag;
        track.Add(new SpriteRenderer { Picture = ToyCarsArt.Track, Size = 1, Order = TrackOrder });
        // A car is off the track as soon as it reaches over the edge: the collider is narrower by as much as the car is wide.
        track.Add(new PolygonCollider { IsTrigger = true, Points = Band(PistaMacchinine.Surface - CarRadius) });
        foreach (int side in new[] { -1, 1 })
            rails.Add(new EdgeCollider { Points = PistaMacchinine.Beside(side * PistaMacchinine.Rails), Loop = true, Friction = 0, Bounciness = .35f });
        for (int i = 0; i < Checkpoints; i++) AddLine(game, i, (float)i / Checkpoints);
        for (int i = 0; i < Waypoints; i++)
        {
            GameObject waypoint = game.ChildAt($"Waypoint {i}", PistaMacchinine.At((float)i / Waypoints));
            // 1.38 - .46 = .92 is as far from the middle as a car's centre gets between the rails,
            // so a car can't slip past a waypoint at the side.
            waypoint.Add(new CircleCollider { Radius = PistaMacchinine.Rails - CarRadius, IsTrigger = true });
            waypoint.Add(new WaypointMacchinina { numeroWaypoint = i });
        }
    }

    /// <summary>The ring of the surface, cut open by a hair to be an outline.</summary>
    private static Vector2[] Band(float halfWidth)
    {
        // The lap runs clockwise, so the line on the left, held in inner, is the outside edge. The
        // outline follows one edge all the way round, crosses over .01 below its start and returns
        // along the other edge backwards; without the reversal it would cross itself.
        Vector2[] inner = PistaMacchinine.Beside(halfWidth), outer = PistaMacchinine.Beside(-halfWidth);
        return [.. outer, outer[0] - new Vector2(0, .01f), inner[0] - new Vector2(0, .01f), .. inner.Reverse()];
    }

    private static void AddLine(GameObject game, int number, float part)
    {
        // Square to the way of travel and as long as the rails are apart, 2.76, so that a lap
        // can't be driven around a line.
        Vector2 way = PistaMacchinine.Heading(part), across = new Vector2(-way.Y, way.X) * PistaMacchinine.Rails;
        GameObject line = game.ChildAt($"Checkpoint {number}", PistaMacchinine.At(part));
        line.Add(new EdgeCollider { Points = [-across, across], IsTrigger = true });
        line.Add(new CheckpointMacchinina { numeroCheckPoint = number });
    }

    private static Macchinina AddCar(GameObject game, Giocatore side)
    {
        GameObject car = game.ChildAt($"Car {side}", PistaMacchinine.At(0) + new Vector2(-side.ToForward() * Lane, -1.1f)), body = car.Child("Body"), key = body.Child("Key");
        // The rigid body never turns. Steering turns only the child Body, which carries the
        // picture, key, trails and smoke with it.
        Body2D rigid = car.Add(new Body2D { Mass = 1, Drag = CarDrag, FreezeRotation = true, CanSleep = false });
        car.Add(new CircleCollider { Radius = CarRadius, Friction = 0, Bounciness = .5f });
        GameObject shadow = body.ChildAt("Shadow", new(0, -.06f));
        shadow.Add(new SpriteRenderer { Picture = ToyCarsArt.Shadow, Size = CarSize * 1.08f, Color = Color.White.WithAlpha(.28f), Order = ShadowOrder });
        key.Transform.LocalPosition = new(0, -CarSize * .2f, 0);
        key.Add(new SpriteRenderer { Picture = ToyCarsArt.Key, Size = CarSize * .42f, Order = KeyOrder });
        // One over the top speed makes the engine's loudness 1 at 7.6, and its pitch then aims at
        // 1.5.
        return car.Add(new Macchinina
        {
            giocatore = side,
            joystick = HalfField.Add(game, side, field).AddStick(car.Transform),
            myRigid = rigid,
            myTransform = body.Transform,
            sciaDx = AddTrail(body, 1),
            sciaSx = AddTrail(body, -1),
            fumo = body.ChildAt("Smoke", new(0, -CarSize * .3f)).Add(new ParticleEmitter { Particles = smoke, Order = SmokeOrder }),
            chiave = key.Transform,
            pilot = Figure.Add(body, mood => ToyCarsArt.Car(side, mood), CarSize, CarOrder, Mood.Cheeky, moods: [Mood.Cheeky, Mood.Joy, Mood.Shocked, Mood.Sleepy]),
            motore = AddEngine(car, 1),
            motoreSterrato = AddEngine(car, .7f),
            accelerazione = Acceleration,
            velocitaMassima = TopSpeed,
            potenzaSterzo = Steering,
            modificatoreVolumeMotore = 1 / TopSpeed,
            lerpVolumeMotore = EngineFollow,
            carelessness = .55f,
            distractionChance = .3f,
        });
    }

    /// <summary>
    /// Both loops run from the start at volume 0, since the car only changes volume, pitch and mute
    /// and never starts them. The pitch given here is just where the car's own blending begins.
    /// </summary>
    private static AudioSource AddEngine(GameObject car, float pitch) =>
        car.Child("Engine").Add(new AudioSource { Sound = Sounds.EngineLoop, Loop = true, Volume = 0, Pitch = pitch, PlaysAtOnce = true });

    /// <summary>
    /// It begins without emitting, as SetScia compares with that state before it starts the smoke.
    /// The side, -1 or 1, puts the tyre .39 from the middle.
    /// </summary>
    private static TrailRenderer AddTrail(GameObject body, int side) => body.ChildAt("Tyre", new(side * CarSize * .26f, -CarSize * .3f)).Add(new TrailRenderer
    {
        Time = 1.6f,
        StartWidth = .15f,
        EndWidth = .15f,
        StartColor = ((Color)Palette.Ink).WithAlpha(.35f),
        EndColor = ((Color)Palette.Ink).WithAlpha(0),
        IsEmitting = false,
        Order = TrailOrder,
    });

    private static GameObject AddFlag(GameObject game)
    {
        GameObject flag = game.ChildAt("Flag", flagPlace);
        flag.Add(new SpriteRenderer { Picture = ToyCarsArt.Chequered, Size = FlagSize, Order = FlagOrder });
        return flag;
    }

    /// <summary>
    /// Chicks further down stand in front: a Y of -.75 gives order -9, and .55 gives -11.
    /// </summary>
    private static Figure AddChick(GameObject game, Vector2 place, SKColor down) =>
        Figure.Add(game.ChildAt("Chick", place), mood =>
            ToyCarsArt.Chick(down, mood), ChickSize, ScoreOrder - (int)(place.Y * 2), moods: [Mood.Happy, Mood.Joy, Mood.Shocked, Mood.Sleepy]);
}
