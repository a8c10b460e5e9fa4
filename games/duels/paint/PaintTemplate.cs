/*
 * Builds the whole level from code. Build makes the floor with its paint canvas first, because
 * both rollers get a brush on that canvas, then the rollers and the power-up, and hands them all
 * to one ControllerPittura. Only then does it wire a stick and a score sign for each side, since
 * it asks the controller for the side's roller. The Add methods each create one kind of object and
 * return the component that the controller or the rollers need.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>Lays out the floor, and tunes the rollers and what helps them.</summary>
internal static class PaintTemplate
{
    /// <summary>
    /// PaintWidth fits the picture: the sleeve is 92 of 100 units wide, which at a RollerSize of
    /// 2.15 is about 1.98. The collider is narrower, with a diameter of 1.64.
    /// </summary>
    private const float RollerSize = 2.15f, RollerRadius = .82f, PaintWidth = 1.95f, SleevePlace = .26f, SleeveRadius = .3f, HeadSize = 1.15f, StartPlace = 6.8f;
    private const float TopSpeed = 5.2f, PowerUpSize = 1.5f, TraySize = 1.4f, ScoreSize = 1.15f, ClockSize = 1.45f, CountSize = 2.8f;
    /// <summary>
    /// Drawing order from the bottom up: floor, paint, counts, shadows, trays and clocks, power-up,
    /// rollers, tufts, heads, eyes at HeadOrder + 1, and splashes at DropOrder.
    /// </summary>
    private const int Tufts = 6, FloorOrder = -30, PaintOrder = -20, CountOrder = 0, ShadowOrder = 1, RollerOrder = 10, TuftOrder = 11, HeadOrder = 14, PowerUpOrder = 8;
    private const int TrayOrder = 5, DropOrder = 30;
    /// <summary>
    /// The floor leaves strips 1.7 high at both ends of the field, from 8.3 to 10, and the clocks
    /// and trays at 9.15 sit in them.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), floor = new(10.5f, 16.6f), clockPlace = new(4.1f, -9.15f), trayPlace = new(-2.9f, -9.15f);

    /// <summary>
    /// Without an end of its own, this runs until TogliPowerUpVelocita stops it.
    /// </summary>
    private static readonly Particles drops = new()
    {
        Pictures = [PaintArt.Drop],
        Duration = float.PositiveInfinity,
        Rate = 34,
        Life = (.25f, .5f),
        Size = (.14f, .34f),
        Speed = (1, 4),
        Radius = .6f,
        EndSize = .2f,
    };

    /// <summary>
    /// No duration and no rate, only a burst, so one Play gives one splash. Picture, radius and end
    /// size come from the drops.
    /// </summary>
    private static readonly Particles splash = drops with { Duration = 0, Rate = 0, Burst = 34, Life = (.35f, .7f), Size = (.25f, .7f), Speed = (6, 15), Drag = 4 };

    public static void Build(GameObject game)
    {
        // The floor is seen from above, so gravity would drag both rollers to one end.
        game.World.Physics2D.Gravity = Vector2.Zero;
        Camera camera = GameCamera.Add(game, field, Palette.Lilac, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Plain);
        CameraDrawTexture paint = AddFloor(game);
        RulloPittura red = AddRoller(game, Giocatore.ROSSO, paint), blue = AddRoller(game, Giocatore.BLU, paint);
        PitturaPowerUp powerUp = AddPowerUp(game);
        // Each one's eyes follow the other, so this has to wait until both rollers exist.
        red.eyes.Target = blue.Transform;
        blue.eyes.Target = red.Transform;
        // Power-ups keep to boxPowerUp, which ends 1.35 from the side walls and 1.4 from the end
        // walls. Bots use the same box to tell when they are too near the edge.
        var level = new ControllerPittura
        {
            durataPartita = 60,
            punteggioPerVincere = 100,
            limitiSogliaTempoPowerUp = new(3, 6),
            boxPowerUp = new(-3.9f, 3.9f, -6.9f, 6.9f),
            rulloRosso = red,
            rulloBlu = blue,
            scriptCheDisegna = paint,
            powerUp = powerUp,
            scrittaSecondi = [AddClock(game, Giocatore.ROSSO), AddClock(game, Giocatore.BLU)],
            finalText = AddCounts(game),
            intervalloDifficoltaEasy = new(.5f, .6f),
            intervalloDifficoltaMedium = new(.62f, .74f),
            intervalloDifficoltaHard = new(.86f, .98f),
            onlineDifficultyRange = new(.68f, .84f),
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            RulloPittura roller = level.Of(side);
            JoystickMobile stick = HalfField.Add(game, side, field).AddStick(roller.Transform);
            stick.eventoOnKeep.Wire(roller.Muovi);
            // Letting go stops only the sleeve. The roller itself coasts until its drag has slowed
            // it.
            stick.eventoOnPressEnd.Wire(roller.OnRelease);
            ScoreText share = ScoreSign.Add(game, side, trayPlace, ScoreSize, PaintArt.TrayOf(side), TraySize, TrayOrder);
            // Moves the number to the left, clear of the percent sign drawn on the tray's right
            // half.
            share.Transform.LocalPosition = new(-.3f, 0, 0);
        }
    }

    private static CameraDrawTexture AddFloor(GameObject game)
    {
        GameObject boards = game.Child("Floor");
        boards.Add(new SpriteRenderer { Picture = PaintArt.Floor(floor), Size = 1, Order = FloorOrder });
        Vector2 corner = floor / 2;
        // The four corners of the floor at (±5.25, ±8.3), closed by Loop into a wall that keeps
        // the rollers on the canvas.
        boards.Add(new EdgeCollider { Points = [-corner, new(corner.X, -corner.Y), corner, new(-corner.X, corner.Y)], Loop = true, Friction = 0, Bounciness = .3f });
        return game.Child("Paint").Add(new CameraDrawTexture { dimensione = floor, order = PaintOrder });
    }

    private static RulloPittura AddRoller(GameObject game, Giocatore side, CameraDrawTexture paint)
    {
        // The body does not rotate, and steering turns only the mesh. Head and shadow hang on the
        // roller itself, so they move with it but stay upright.
        GameObject roller = game.ChildAt($"Roller {side}", new(0, -side.ToForward() * StartPlace)), mesh = roller.Child("Mesh");
        GameObject sleeve = mesh.ChildAt("Sleeve", new(0, RollerSize * SleevePlace)), head = roller.Child("Head");
        // The push goes along the mesh's up direction, so this angle is also the first heading:
        // red starts upwards, blue downwards.
        mesh.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        // RulloPittura notes this drag when it starts and puts it back after haste.
        Body2D rigid = roller.Add(new Body2D { Mass = 1, Drag = 4, FreezeRotation = true, CanSleep = false });
        roller.Add(new CircleCollider { Radius = RollerRadius, Friction = 0, Bounciness = .4f });
        roller.Add(new Brush { canvas = paint, colore = side.ToColor(), larghezza = PaintWidth });
        mesh.Add(new SpriteRenderer { Picture = PaintArt.Frame(side), Size = RollerSize, Order = RollerOrder });
        roller.ChildAt("Shadow", new(0, -.14f)).Add(new SpriteRenderer
        {
            Picture = PaintArt.Shadow,
            Size = RollerSize * .8f,
            Color = Color.White.WithAlpha(.22f),
            Order = ShadowOrder,
        });
        head.Add(new SpriteRenderer { Picture = PaintArt.Head(side), Size = HeadSize, Order = HeadOrder });
        // The tufts need no places here: Sleeve moves them in each frame, six of them a sixth of a
        // turn apart.
        Transform[] tufts = [.. Enumerable.Range(0, Tufts)
            .Select(_ => sleeve.Child("Tuft").Add(new SpriteRenderer { Picture = PaintArt.Tuft(side), Size = RollerSize, Order = TuftOrder }).Transform)];
        return roller.Add(new RulloPittura
        {
            giocatore = side,
            colore = side.ToColor(),
            velocitaMovimento = 1900,
            velocitaGirata = 12,
            velocitaRotazioneTexture = 1.6f,
            myRigid = rigid,
            meshRullo = mesh.Transform,
            sleeve = sleeve.Add(new Sleeve { tufts = tufts, raggio = SleeveRadius }),
            eyes = Eyes.Add(head, new(0, -HeadSize * .11f), HeadSize * .34f, side.ToColor().Tint(.14f), HeadOrder + 1, side == Giocatore.ROSSO ? Mood.Cheeky : Mood.Happy),
            scriptLimitaVelocita = roller.Add(new LimitaVelocita { velocitaMassima = TopSpeed }),
            particelleVelocita = roller.Child("Drops").Add(new ParticleEmitter { Particles = drops, Order = ShadowOrder, StartColor = side.ToColor() }),
            particelleBomba = roller.Child("Splash").Add(new ParticleEmitter { Particles = splash, Order = DropOrder, StartColor = side.ToColor() }),
            scalaIngrandimento = 1.6f,
            velocitaDurantePowerUp = 3400,
            linearDragDurantePowerUp = 5,
            velocitaMassimaDurantePowerUp = 8.5f,
            bombRadius = 2.9f,
        });
    }

    private static PitturaPowerUp AddPowerUp(GameObject game)
    {
        // Inactive until Crea makes it appear.
        GameObject thing = game.Child("Power-up", active: false);
        // A trigger does not block the rollers; it only reports the touch that RulloPittura
        // handles.
        thing.Add(new CircleCollider { Radius = PowerUpSize * .45f, IsTrigger = true });
        thing.Add(Transitions.Snap());
        // Pictures and sounds are both looked up by the number of the kind, so the sounds must
        // stay in the order haste, growth, bomb.
        return thing.Add(new PitturaPowerUp
        {
            sprite = PaintArt.PowerUps,
            suoni = [Sounds.Swish, Sounds.Spring, Sounds.Explosion],
            suonoCreato = Sounds.Pop,
            spriteRenderer = thing.Child("Picture").Add(new SpriteRenderer { Size = PowerUpSize, Order = PowerUpOrder }),
        });
    }

    private static TextRenderer AddClock(GameObject game, Giocatore side)
    {
        // Multiplying the place by the side's forward puts the two clocks in opposite corners.
        GameObject clock = game.ChildAt($"Clock {side}", clockPlace * side.ToForward());
        clock.Transform.LocalAngle = side.ToReadingAngle();
        clock.Add(new SpriteRenderer { Picture = PaintArt.Clock, Size = ClockSize, Order = TrayOrder });
        return clock.ChildAt("Seconds", new(0, -.04f * ClockSize))
            .Add(new TextRenderer { Style = TextStyle.Bold, Size = ClockSize * .46f, Color = Palette.Ink, Order = TrayOrder + 1 });
    }

    private static TextRenderer[] AddCounts(GameObject game)
    {
        // When both sides read from the same direction, one count in the middle is enough.
        // Otherwise each gets its own, turned to its reader and moved 1.68 from the middle towards
        // that reader's end.
        bool isShared = Giocatore.BLU.ToReadingAngle() == Giocatore.ROSSO.ToReadingAngle();
        Giocatore[] readers = isShared ? [Giocatore.ROSSO] : [Giocatore.ROSSO, Giocatore.BLU];
        return [.. readers.Select(reader =>
        {
            GameObject count = game.ChildAt($"Count {reader}", new(0, isShared ? 0 : -reader.ToForward() * CountSize * .6f));
            count.Transform.LocalAngle = reader.ToReadingAngle();
            return count.Add(new TextRenderer { Text = "", Style = TextStyle.Title, Size = CountSize, Color = Palette.Sun, Order = CountOrder });
        })];
    }
}
