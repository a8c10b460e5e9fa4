/*
 * Builds the whole level in code. Build sets up camera, ground and sky, calls AddSide once for
 * each player, and hands both wheels, the gong and the moon to a ControllerFireworks. AddSide
 * makes the rocket, dragon and houses of its side and wires the button to the wheel. Places are
 * multiplied by side.ToForward(), so that one set of numbers serves both sides, mirrored through
 * the centre. The constants are tuned against each other and against the field, so moving one
 * usually means checking its neighbours.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>Lays out the sky between two streets, and tunes wheels, rockets and dragons.</summary>
internal static class RocketsTemplate
{
    /// <summary>
    /// Windows is at once the number of neighbours in a street, the lives at the start and the
    /// score that wins, so these three change together.
    /// </summary>
    private const int Windows = 10, Segments = 7;
    /// <summary>
    /// Distances from the centre of a field that reaches 10 up and down and 5.625 to each side. The
    /// wheel ends at 5.3 + 1.25 = 6.55, just short of the hit line at 7.2, and the houses are
    /// centred behind that line at 8.5.
    /// </summary>
    private const float HousePlace = 8.5f, WindowDrop = .54f, WindowSize = 1.02f, HitLine = 7.2f, SideLine = 5.5f;
    private const float WheelPlace = 5.3f, WheelSize = 2.5f, Slot = .75f, RocketSize = 2.1f;
    private const float DragonPlace = 2.5f, DragonSize = 2.7f, SegmentSize = 1.75f, SegmentGap = 1.05f, DragonStart = 7.5f;
    private const float GongSize = 1.7f, GongWay = 3.4f;
    private const float SignSize = 1.75f, ScoreSize = .9f, LightSize = 19, LightPlace = 7;
    /// <summary>
    /// From back to front, with what is derived from these: sky -20, moon -19, light -15, houses
    /// 20, windows 22, wheel 30, gong 31, fire 33, rocket 34, dragon 53 to 61, effects 70. The gaps
    /// leave room for such offsets; a dragon with 26 segments would reach down to the rocket's 34.
    /// </summary>
    private const int SkyOrder = -20, LightOrder = -15, HouseOrder = 20, WindowOrder = 22, WheelOrder = 30, RocketOrder = 34, DragonOrder = 60, EffectOrder = 70;
    private static readonly Vector2 field = new(11.25f, 20), signPlace = new(4.2f, -5.9f), keyPlace = new(-3.9f, -5.9f);

    /// <summary>
    /// Has no end of its own because of the infinite Duration, so the emitter has to be stopped
    /// from outside. At 55 a second and at most .6 seconds of life, no more than about 33 sparks
    /// are alive at once.
    /// </summary>
    private static readonly Particles fire = new()
    {
        Pictures = [RocketsArt.Spark],
        Colors = [Palette.Sun, Palette.Orange, Palette.Cream],
        Glow = .4f,
        Rate = 55,
        Duration = float.PositiveInfinity,
        Life = (.25f, .6f),
        Size = (.18f, .42f),
        Speed = (1, 3.5f),
        Direction = -90,
        Spread = 40,
        Angle = (0, 360),
        Spin = (-300, 300),
    };

    /// <summary>
    /// One burst and no more: with Duration 0 and no Rate, all 16 sparks come at the start, and the
    /// drag soon slows them.
    /// </summary>
    private static readonly Particles bang = new()
    {
        Pictures = [RocketsArt.Spark],
        Colors = [Palette.Sun, Palette.Cream],
        Glow = .4f,
        Burst = 16,
        Duration = 0,
        Life = (.3f, .6f),
        Size = (.2f, .5f),
        Speed = (4, 9),
        Drag = 4,
        Angle = (0, 360),
    };

    /// <summary>A great flower of stars.</summary>
    private static readonly Particles flower = new()
    {
        Pictures = [RocketsArt.Spark],
        Colors = [Color.White, Color.White, Palette.Cream],
        Glow = .35f,
        Burst = 54,
        Duration = 0,
        Life = (.7f, 1.3f),
        Size = (.25f, .6f),
        Speed = (3, 13),
        Drag = 2.6f,
        Gravity = new(0, -2.5f),
        Angle = (0, 360),
        Spin = (-200, 200),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Night, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Plain);
        game.Child("Stars").Add(new SpriteRenderer { Picture = RocketsArt.Stars, Size = 100 / RocketsArt.Unit, Order = SkyOrder });
        GirandolaRazzi red = AddSide(game, Giocatore.ROSSO), blue = AddSide(game, Giocatore.BLU);
        var level = new ControllerFireworks
        {
            girandolaRossa = red,
            girandolaBlu = blue,
            powerUp = AddGong(game),
            luna = Figure.Add(game, RocketsArt.Moon, 100 / RocketsArt.Unit, SkyOrder + 1, Mood.Sleepy, moods: [Mood.Sleepy, Mood.Angry]),
            bordo = SideLine,
            viteIniziali = Windows,
            bothDecide = true,
            punteggioPerVincere = Windows,
            velocitaIniziale = 360,
            velocitaCasualiGirandole = [220, 320, 460, 620, -260, -420],
            sogliaPowerUp = 5,
            intervalloDifficoltaEasy = new(.62f, .84f),
            intervalloDifficoltaMedium = new(.68f, .95f),
            intervalloDifficoltaHard = new(.76f, .98f),
            onlineDifficultyRange = new(.68f, .96f),
        };
        // Comes last, since the controller is given both sides, the gong and the moon when it is
        // created.
        game.Add(level);
    }

    private static GirandolaRazzi AddSide(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        // The place stands still while its child can spin. Picture and slot both hang on the
        // child, so a rocket's slot goes round with the wheel, .75 from its centre.
        GameObject place = game.ChildAt($"Wheel {side}", new(0, -forward * WheelPlace)), wheel = place.Child("Spinning");
        wheel.Add(new SpriteRenderer { Picture = RocketsArt.Wheel(side), Size = WheelSize, Order = WheelOrder });
        Razzo rocket = AddRocket(game, side);
        GirandolaRazzi girandola = place.Add(new GirandolaRazzi
        {
            giocatore = side,
            girandola = wheel.Transform,
            incavo = wheel.Mark("Slot", new(0, Slot, 0)),
            container = game.Transform,
            razzo = rocket,
            drago = AddDragon(game, side),
            muro = AddHouses(game, side),
        });
        // Wheel and rocket refer to each other. The wheel takes the rocket when it is created, so
        // the way back can only be filled in afterwards.
        rocket.girandola = girandola;
        ScoreSign.Add(game, side, signPlace, ScoreSize, RocketsArt.Sign, SignSize);
        HalfField half = HalfField.Add(game, side, field);
        // keyPlace is meant for the whole field, while AddButton wants the half's own coordinates.
        // Multiplied by forward, (-3.9, -5.9) becomes (3.9, 5.9) on the opposite side, and ToLocal
        // then brings it into the half.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * forward, 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        pad.onPress.Wire(girandola.Premi);
        return girandola;
    }

    private static Razzo AddRocket(GameObject game, Giocatore side)
    {
        // Look and fire are children of their own, while the explosion sits on the rocket itself,
        // so the picture can be hidden without taking the explosion with it. The fire starts .84
        // below the centre, at the tail.
        GameObject rocket = game.Child($"Rocket {side}"), look = rocket.Child("Look"), tail = rocket.ChildAt("Fire", new(0, -RocketSize * .4f));
        look.Add(new SpriteRenderer { Picture = RocketsArt.Rocket(side), Size = RocketSize, Order = RocketOrder });
        return rocket.Add(new Razzo
        {
            velocitaRazzo = 6.8f,
            velocitaCorrezione = .87f,
            mesh = look,
            particelleFuoco = tail.Add(new ParticleEmitter { Particles = fire, Order = RocketOrder - 1 }),
            particelleEsplosione = rocket.Add(new ParticleEmitter { Particles = bang, Order = EffectOrder }),
        });
    }

    private static MuroFireworks AddHouses(GameObject game, Giocatore side)
    {
        // Negative forward puts the street at its owner's end of the field, behind the wheel. The
        // light below is a child of the game and not of the houses, so it needs the same sign
        // again.
        float y = -side.ToForward() * HousePlace;
        GameObject houses = game.ChildAt($"Houses {side}", new(0, y));
        houses.Add(new SpriteRenderer { Picture = RocketsArt.Houses(side), Size = 100 / RocketsArt.Unit, Order = HouseOrder });
        // Light and stars over a street take the colour of the other side. The light begins with
        // alpha 0, so it can't be seen until something raises that.
        Color enemy = side.Inverso().ToColor();
        return houses.Add(new MuroFireworks
        {
            giocatore = side,
            linea = HitLine,
            neighbours = [.. Enumerable.Range(0, Windows).Select(i =>
            {
                GameObject window = houses.Child("Neighbour", active: false);
                // Centres the row on the street: with ten windows the factor runs from -4.5 to
                // 4.5, so changing Windows keeps the row in the middle but makes it wider or
                // narrower.
                window.Transform.LocalPosition = new((i - (Windows - 1) / 2f) * RocketsArt.WindowGap, -WindowDrop, 0);
                // The side's number shifts the choice of pictures, so the same place in the two
                // streets asks for different neighbours.
                window.Add(new SpriteRenderer { Picture = RocketsArt.Neighbour(i + (int)side), Size = WindowSize, Order = WindowOrder });
                window.Add(Transitions.Snap());
                return window;
            })],
            glow = game.ChildAt("Light", new(0, -side.ToForward() * LightPlace))
                .Add(new SpriteRenderer { Picture = RocketsArt.Light, Size = LightSize, Color = enemy.WithAlpha(0), Order = LightOrder }),
            stars = game.Child("Stars").Add(new ParticleEmitter { Particles = flower, StartColor = enemy, Order = EffectOrder }),
        });
    }

    /// <summary>Red's runs to the right, blue's to the left, each before its own wheel.</summary>
    private static DragoCinese AddDragon(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject dragon = game.Child($"Dragon {side}", active: false), head = dragon.Child("Head"), jaw = head.ChildAt("Jaw", new(-.06f * DragonSize, -.1f * DragonSize));
        // Mirrors the whole dragon for the side whose forward is negative. Head, jaw and segments
        // are therefore all laid out as if it ran to the right.
        dragon.Transform.LocalScale = new(forward, 1, 1);
        jaw.Add(new SpriteRenderer { Picture = RocketsArt.DragonJaw(side), Size = DragonSize, Order = DragonOrder });
        head.Add(new SpriteRenderer { Picture = RocketsArt.DragonHead(side), Size = DragonSize, Order = DragonOrder + 1 });
        return dragon.Add(new DragoCinese
        {
            giocatore = side,
            velocitaDrago = 5,
            movimentoVerticale = .4f,
            differenzaTempoSegmento = .7f,
            inclinazione = 9,
            testa = head.Transform,
            mandibola = jaw,
            raggio = DragonSize * .42f,
            posizioneDragoSpawn = new(-forward * DragonStart, -forward * DragonPlace),
            posizioneDragoDisattivato = forward * (DragonStart + Segments * SegmentGap),
            segmentiCorpo = [.. Enumerable.Range(0, Segments).Select(i =>
            {
                // The body trails behind the head, the last of seven segments at -7.35. The dragon
                // is put away only with its head at 7.5 + 7.35 = 14.85, when that last segment is
                // itself at 7.5 and beyond the edge of the field at 5.625.
                GameObject part = dragon.ChildAt("Segment", new(-(i + 1) * SegmentGap, 0));
                // Each segment lies beneath the one before it, and all of them beneath jaw and
                // head.
                part.Child("Look").Add(new SpriteRenderer { Picture = RocketsArt.DragonBody(side, i), Size = SegmentSize, Order = DragonOrder - 1 - i });
                return part.Transform;
            })],
        });
    }

    private static FireworkPowerUp AddGong(GameObject game)
    {
        // Only the look starts inactive. The place that carries the mover and the power-up stays
        // active, so the gong can be shown and hidden without touching either.
        GameObject place = game.ChildAt("Gong", new(-GongWay, 0)), look = place.Child("Look", active: false);
        // The way is given as an offset from the start: from -3.4 by 6.8 to 3.4, which leaves the
        // middle of the gong well inside the field on both sides.
        place.Add(new Muovi { velocita = .09f, vettoreMovimento = new(2 * GongWay, 0, 0), isLocale = true, timeIndipendent = false });
        look.Add(new SpriteRenderer { Picture = RocketsArt.Gong, Size = GongSize, Order = RocketOrder - 3 });
        // The radius of .68 is a little less than half the picture's size, .85, so a touch at the
        // very rim doesn't count.
        return place.Add(new FireworkPowerUp { raggio = GongSize * .4f, look = look });
    }
}
