/*
 * Builds the scene and hands its parts to one ControllerHammerHit, which then runs the duel. Build
 * makes the view, the dial and the hammer itself and leaves the button, the tower and the tickets
 * to its helpers. Many places follow from the pictures in HighStrikerArt, so a changed drawing may
 * need a changed pivot or offset here. The hammer, the pad and the tower stand on the ground,
 * while the tickets and the shout hang on the view and turn with it.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

/// <summary>Puts up the fair by night, and tunes what a hit is worth.</summary>
internal static class HighStrikerTemplate
{
    /// <summary>Seconds that a good hit takes to the top.</summary>
    public const float SlowSeconds = 2.8f;
    /// <summary>
    /// Used for the controller's turns and for the marks on a ticket. The controller finds the mark
    /// to dim by the hits that are left, so the two numbers have to agree.
    /// </summary>
    private const int HitsForEach = 4;
    /// <summary>
    /// Neighbours are set from these by adding or taking 1: the pendulum before its dial, the trail
    /// behind the hammer, the sparks before it. Leave room between the values.
    /// </summary>
    private const int GarlandOrder = -20, TicketOrder = -6, PadOrder = 2, TowerOrder = 5, PillOrder = 12, DialOrder = 5, HammerOrder = 30, ButtonOrder = 40, CountOrder = 50;
    private const float TowerPlace = 2.55f, TowerMiddle = 1.3f, PillSize = 1.75f, WatcherSize = 2.4f, LampSize = .42f, PadPlace = -6.1f, DialSize = 3.7f;
    private const float HammerSize = 4.4f, ButtonSize = 3, ButtonPlace = -8.2f, TicketSize = 3.1f;
    /// <summary>
    /// Places on the ground, from the middle of the field, but for the ticket, which is a place on
    /// the view. The watcher is one too, though it becomes the tower's child and has to be
    /// converted in AddTower.
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), dial = new(-2.4f, 3.2f), hammerRest = new(-3.1f, -4.3f),
        hammerHit = new(-.75f, -5), ticket = new(3.75f, -8.6f), watcher = new(-3.9f, -8.1f);
    /// <summary>
    /// One colour for a lamp's first look and for lampColorWhenOff, so a lamp that was never lit
    /// looks like one that went out.
    /// </summary>
    private static readonly Color dark = Palette.Night.Tint(.35f);

    private static readonly Particles sparks = new()
    {
        Burst = 16,
        Duration = 0,
        Life = (.25f, .55f),
        Size = (.15f, .4f),
        Speed = (4, 10),
        Spread = 170,
        Drag = 4,
        Colors = [Palette.Sun, Palette.Cream, Palette.Orange],
    };

    /// <summary>
    /// One halo that stays where it is, grows a little and fades from its first moment: the flash
    /// of a lamp.
    /// </summary>
    private static readonly Particles glints = new()
    {
        Pictures = [HighStrikerArt.Halo],
        Burst = 1,
        Duration = 0,
        Life = .45f,
        Size = 1.5f,
        EndSize = 1.8f,
        Speed = 0,
        FadeFrom = 0,
    };

    /// <summary>The night, in the colour of whose turn it is.</summary>
    public static Color GroundOf(Giocatore side) => Palette.Night.Mix(side.ToColor(), .42f);

    public static void Build(GameObject game)
    {
        Camera view = GameCamera.Add(game, field, Palette.Night, SeatStyle.Ground);
        GameGround.Add(view, Pattern.Stripes, .07f);
        game.Show("Garland", new(0, 8.9f), HighStrikerArt.Garland, 1, GarlandOrder);
        game.Show("Dial", dial, HighStrikerArt.Dial, DialSize, DialOrder);
        // The head is a child of the hammer, so the trail that it carries follows the swing.
        GameObject swing = game.Child("Pendulum"), hammer = game.Child("Hammer"), head = hammer.Child("Head"), target = game.Mark("Hammer's hit", new(hammerHit, 0)).GameObject;
        // The dial's round middle is 40 hundredths of its picture above the centre, hence .4 of
        // the size. The pendulum has to turn about that point to agree with the painted slices.
        swing.Transform.LocalPosition = new(dial + new Vector2(0, DialSize * .4f), 0);
        swing.Add(new SpriteRenderer { Picture = HighStrikerArt.Pendulum, Size = DialSize * .84f, Order = DialOrder + 1, Pivot = new(.5f, .96f) });
        hammer.Transform.LocalPosition = new(hammerRest, 0);
        // The controller reads this angle and the place above as the rest pose when it starts.
        hammer.Transform.LocalAngle = 62;
        // In the picture the head's middle is at 27 and the left edge, where the pivot is, at -50:
        // 77 hundredths of the size.
        head.Transform.LocalPosition = new(HammerSize * .77f, 0, 0);
        GameObject pad = game.Show("Pad", new(TowerPlace, PadPlace), HighStrikerArt.Pad, 2.3f, PadOrder);
        GameObject button = AddButton(game, out Bottone press);
        Shout ding = Shout.Add(view.GameObject, 1.7f, field.X * .4f);
        ding.Transform.LocalPosition = new(0, -2.6f, 0);
        // The lists go by difficulty: easy, medium, hard, online. Medium and online have equal
        // speeds and curves, so a change to one usually belongs in the other. The pendulum is
        // built at rest, because its speed is only set in Inizializza. In the slow curve the
        // capsule has half its way behind it after .45 of 2.8 seconds, and spends the last .6
        // seconds on the final 7.5 hundredths.
        var level = new ControllerHammerHit
        {
            gameCamera = view.GameObject.Need<GameCamera>(),
            view = view,
            zoom = .5f,
            pendulum = swing.Add(new Pendolo { timeIndipendent = false, isPlaying = false }),
            tower = AddTower(game),
            hammer = hammer.Transform,
            hammerLook = hammer.Add(new SpriteRenderer { Picture = HighStrikerArt.Hammer(Giocatore.ROSSO), Size = HammerSize, Order = HammerOrder, Pivot = new(0, .5f) }),
            hammerTrail = head.Add(new TrailRenderer { Time = .16f, StartWidth = 1.6f, StartColor = Color.White.WithAlpha(.5f),
                EndColor = Color.White.WithAlpha(0), IsEmitting = false, Order = HammerOrder - 1 }),
            hammerHitPos = target.Transform,
            hammerHitEffect = pad.Add(new ParticleEmitter { Particles = sparks, Order = HammerOrder + 1 }),
            pad = pad.Add(new Punch { scalaDaRaggiungere = .75f, tempo = .25f }),
            touchInputButton = button,
            shout = ding,
            turns = HitsForEach,
            redHits = AddTicket(view.GameObject, Giocatore.ROSSO),
            blueHits = AddTicket(view.GameObject, Giocatore.BLU),
            pendumulSwingSpeed = [.58f, .65f, .72f, .65f],
            // Points by how straight it hangs: perfect is a hundredth of a second.
            scoreCurve = Curve.Through((0, 0), (.4f, .14f), (.6f, .35f), (.75f, .6f), (.85f, .8f), (.93f, .92f), (.965f, .96f), (.993f, 1), (1, 1)),
            scoreProbabilityCurve =
            [
                Curve.Through((0, .24f), (.5f, .6f), (.88f, .88f), (1, .96f)),
                Curve.Through((0, .38f), (.5f, .78f), (.85f, .95f), (1, .99f)),
                Curve.Through((0, .5f), (.45f, .88f), (.8f, .97f), (1, 1)),
                Curve.Through((0, .38f), (.5f, .78f), (.85f, .95f), (1, .99f)),
            ],
            changeTurnAnimationLength = .6f,
            changeTurnAnimationCurve = CurvaAnimazione.Smooth(),
            scoreIndicatorAnimationLengthNoSlow = .8f,
            scoreIndicatorAnimationLengthSlow = SlowSeconds,
            scoreIndicatorAnimationCurve = CurvaAnimazione.Logaritmica(),
            // It shoots up, slows down, seems to stop, and creeps on.
            scoreIndicatorSlowMotionCurve = Curve.Through((0, 0), (.16f, .5f), (.36f, .74f), (.6f, .87f), (.78f, .925f), (1, 1)),
            cameraZoomInAnimationCurve = CurvaAnimazione.Smooth(),
            timeForHundredHitEffect = 1.2f,
            hammerAnimationLength = .26f,
            hammerAnimationCurve = CurvaAnimazione.BackIn(),
            hammerFadeInAnimationLength = .3f,
        };
        game.Add(level);
        // The only way from the button to the game. Hit checks for itself if a press counts.
        press.callback.onPress.Wire(level.Hit);
    }

    /// <summary>One button for both: it is there for whose turn it is.</summary>
    private static GameObject AddButton(GameObject game, out Bottone button)
    {
        // The controller switches this whole object on and off, and the collider and the touch
        // handling go with it.
        GameObject thing = game.Show("Button", new(0, ButtonPlace), HighStrikerArt.Button, ButtonSize, ButtonOrder);
        // All of the lower half counts, so that nobody has to look away from the pendulum.
        thing.Add(new BoxCollider { Size = new(field.X * 1.5f, field.Y / 2), Offset = new(0, 2.5f), IsTrigger = true });
        // They are always there: a key that was pressed before the button came has missed it, as any finger has.
        GameObject keys = game.Mark("Keys", thing.Transform.LocalPosition).GameObject;
        // Both controls sit on one object at the button's place, apart from the button itself, so
        // switching that off leaves them alone.
        SeatControl red = Keys(Seat.Red), blue = Keys(Seat.Blue);
        game.Add(new TurnControls { Red = red, Blue = blue });
        button = thing.Add(new Bottone { touchable = thing.Add(new Touchable { everyFingerCounts = true }) });
        return thing;

        SeatControl Keys(Seat seat) => keys.Add(new SeatControl { Seat = seat, Radius = ButtonSize / 2 });
    }

    private static StrikerTower AddTower(GameObject game)
    {
        // The size comes to 1, so 100 art units are one world unit. Only then do lamps and
        // capsules, placed in world units, meet the painted scores. The two number pictures below
        // take the same size.
        GameObject tower = game.Show("Tower", new(TowerPlace, TowerMiddle), HighStrikerArt.Tower, 100 / HighStrikerArt.Unit, TowerOrder);
        float half = HighStrikerArt.Travel / 2;
        // The capsule's way is centred on the tower, so a score of 0 lies at minus half of it. The
        // watcher's place is on the ground, and less the tower's own place it becomes (-6.45,
        // -9.4) as a child of the tower.
        Vector2 slot = new(HighStrikerArt.SlotPlace, -half), beside = watcher - new Vector2(TowerPlace, TowerMiddle);
        GameObject bell = tower.Show("Bell", new(0, HighStrikerArt.TowerHeight / 2 + .15f), HighStrikerArt.Bell, 2, PillOrder + 3), count = tower.Child("Count");
        count.Transform.LocalPosition = new(-1.95f, 0, 0);
        List<SpriteRenderer> lamps = [];
        List<ParticleEmitter> effects = [];
        // Starts at 1, as there is no lamp for 0 points. Lamp 1 is at -4.16, beside the painted
        // 10, and lamp 10 at 5.2, the top of the way.
        for (int i = 1; i <= 10; i++)
        {
            GameObject lamp = tower.Show("Lamp", new(HighStrikerArt.LampPlace, (i / 10f - .5f) * HighStrikerArt.Travel), HighStrikerArt.Lamp, LampSize, PillOrder);
            lamps.Add(lamp.Get<SpriteRenderer>()!);
            lamps[^1].Color = dark;
            // Added in step with the lamps, so one index fits both lists.
            effects.Add(lamp.Add(new ParticleEmitter { Particles = glints, Order = PillOrder + 1 }));
        }
        // The two marks span the capsule's way from the lowest score to the highest. The capsules
        // of both sides start from the same slot, and both watchers share one place as well.
        return tower.Add(new StrikerTower
        {
            idlePosScoreIndecator = Mark(-half),
            highestPosScoreIndecator = Mark(half),
            redPill = AddPill(Giocatore.ROSSO, slot),
            bluePill = AddPill(Giocatore.BLU, slot),
            redWatcher = AddPill(Giocatore.ROSSO, beside, WatcherSize),
            blueWatcher = AddPill(Giocatore.BLU, beside, WatcherSize),
            lamps = lamps,
            passEffects = effects,
            lampColorWhenOff = dark,
            passEffectSound = HighStrikerSounds.Pass,
            passEffectSoundPitchIncreaseRatio = .06f,
            bigNumbers = tower.Show("Big numbers", default, HighStrikerArt.BigNumbers, 100 / HighStrikerArt.Unit, TowerOrder + 1).Get<SpriteRenderer>()!,
            smallNumbers = tower.Show("Small numbers", default, HighStrikerArt.SmallNumbers, 100 / HighStrikerArt.Unit, TowerOrder + 1).Get<SpriteRenderer>()!,
            bell = bell.Add(Shaker.OnScreen()),
            count = count.Add(new TextRenderer { Text = "", Style = TextStyle.Title, Size = .95f, Color = Palette.Sun, Order = CountOrder }),
        });

        Transform Mark(float height)
        {
            // A child of the tower, so the height counts from the tower's middle.
            GameObject mark = tower.Child("Mark");
            mark.Transform.LocalPosition = new(HighStrikerArt.SlotPlace, height, 0);
            return mark.Transform;
        }

        Figure AddPill(Giocatore side, Vector2 at, float size = PillSize)
        {
            GameObject place = tower.Child($"Pill {side}");
            place.Transform.LocalPosition = new(at, 0);
            // The picture is asked for by mood, so one figure can change its face while its side
            // stays fixed.
            return Figure.Add(place, mood => HighStrikerArt.Pill(side, mood), size, PillOrder + 2);
        }
    }

    /// <summary>Lies on the screen, not on the ground: it is read from the same place whoever is looking at the tower.</summary>
    private static SpriteRenderer[] AddTicket(GameObject view, Giocatore side)
    {
        // The strokes need the side's direction worked out here, while ScoreSign is given the
        // plain place together with the side.
        Vector2 place = ticket * side.ToForward();
        ScoreSign.Add(view, side, ticket, 1.1f, HighStrikerArt.Ticket, TicketSize, TicketOrder);
        // Centres the strokes on the ticket: four of them lie at -.93, -.31, .31 and .93. Their
        // order is the one in which the controller counts, so the last in the row is dimmed first.
        return [.. Enumerable.Range(0, HitsForEach).Select(i => view.Show("Hit", place + new Vector2((i - (HitsForEach - 1) / 2f) * .62f, side.ToForward() * 1.25f),
            HighStrikerArt.Stroke, .55f, TicketOrder).Get<SpriteRenderer>()!)];
    }
}
