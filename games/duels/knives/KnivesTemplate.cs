/*
 * Builds the knife duel's scene under one GameObject and sets its numbers. Build adds camera,
 * ground and ring, then a Thrower for each side, and hands both to the KnifeTrunkController, with
 * the bot, the first trunk and a factory for more. The seats come last, since their buttons call
 * that controller. Distances are in world units from the trunk's middle, and the sign of a side's
 * forward turns its layout half round.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>Lays out the ring and tunes knives, trunks and bot.</summary>
internal static class KnivesTemplate
{
    /// <summary>
    /// Thrower takes its number of throws from dots.Count, so five dots also mean five knives a
    /// round.
    /// </summary>
    private const int KnivesToWin = 25, KnivesPerRound = 5;
    private const float TrunkRadius = 2.35f, KnifeLength = 2.6f, Inside = .6f, KnifeWidth = .44f;
    /// <summary>
    /// Depth is where a stuck tip ends: 2.35 - .6 = 1.75. Wait is for the middle of a waiting
    /// knife, so its tip is at 7.2 - 1.3 = 5.9.
    /// </summary>
    private const float Depth = TrunkRadius - Inside, Wait = 7.2f, FlySeconds = .16f;
    private const float DotSize = .62f, DotGap = .74f, DotPlace = 9.25f, DrumSize = 2.3f, ScoreSize = 1.15f;

    // The bot looks so far ahead; its delays make that place arrive with the knife.
    private const float BotZone = 33, BotReach = 17;
    /// <summary>
    /// Knives lie under the trunk, so that the wood hides their sunken tips; the face goes one
    /// above the wood.
    /// </summary>
    private const int GroundOrder = -10, KnifeOrder = 10, TrunkOrder = 20;
    private static readonly Vector2 field = new(11.25f, 20), drumPlace = new(4.15f, -7.6f), keyPlace = new(-4, -7.4f);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Plum, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Stripes, .12f);
        game.Child("Ring").Add(new SpriteRenderer { Picture = KnivesArt.Ring, Size = 1.05f, Order = GroundOrder });
        Thrower red = AddThrower(game, Giocatore.ROSSO), blue = AddThrower(game, Giocatore.BLU);
        // A rotation is its transition, then pairs of speed and hold. The easy one takes .6 s to
        // reach 100, holds it for 4 s, does the same with -100, and starts again after 9.2 s. The
        // bot's delays are the time for 33 degrees less the flight: .33 - .16 = .17 s at speed
        // 100, .165 - .16 = .005 s at 200.
        var level = new KnifeTrunkController
        {
            bothDecide = true,
            punteggioPerVincere = KnivesToWin,
            red = red,
            blue = blue,
            bot = game.Add(new KnifeTrunkBot
            {
                thrower = blue,
                zone = BotZone,
                zoneReach = BotReach,
                delayAtSpeed100 = BotZone / 100 - FlySeconds,
                delayAtSpeed200 = BotZone / 200 - FlySeconds,
            }),
            trunk = AddTrunk(game, 0, []),
            trunkPrefab = (round, knives) => AddTrunk(game, round, knives),
            cam = camera.GameObject.Add(Shaker.OnScreen()),
            resetCooldown = .2f,
            easyRotation = new(.6f, new(100, 4), new(-100, 4)),
            mediumRotation = new(.6f, new(110, 3), new(170, 2), new(-130, 3)),
            hardRotation = new(.5f, new(140, 2.5f), new(-170, 2), new(200, 2), new(-110, 1.5f)),
            knivesEasy = new("5", "05", "27", "038"),
            knivesMedium = new("0257", "1469", "0258", "1357"),
            knivesHard = new("02468", "01357", "03468", "01469"),
            knivesPVP = new("05", "27", "038", "257", "0257"),
            differenzaDiPunteggioPerEstremiDifficolta = 8,
            intervalloDifficoltaEasy = new(.32f, .72f),
            intervalloDifficoltaMedium = new(.4f, .77f),
            intervalloDifficoltaHard = new(.52f, .87f),
            onlineDifficultyRange = new(.36f, .72f),
        };
        // The throwers look for the controller in their parents when they first need it, so it
        // must sit on this object or above, but may be added after them.
        game.Add(level);
        AddSeat(game, Giocatore.ROSSO, level.ThrowRed);
        AddSeat(game, Giocatore.BLU, level.ThrowBlue);
    }

    private static void AddSeat(GameObject game, Giocatore side, Action act)
    {
        float forward = side.ToForward();
        HalfField half = HalfField.Add(game, side, field);
        // keyPlace is in world units and is mirrored through the middle by forward; ToLocal then
        // brings it into the half's own units.
        SeatPad pad = half.AddButton(half.Transform.ToLocal(new(keyPlace * forward, 0)).AsVector2());
        pad.TakesAllAgainstBot = true;
        pad.onPress.Wire(act);
        ScoreSign.Add(game, side, drumPlace, ScoreSize, KnivesArt.Drum, DrumSize);
    }

    private static Thrower AddThrower(GameObject game, Giocatore side)
    {
        float forward = side.ToForward();
        // A knife is made at 10 + 2.6 = 12.6, so even its tip, at 11.3, is beyond the field's edge
        // at 10. It sticks at 1.75 + 1.3 = 3.05, which puts the tip exactly at Depth.
        return game.Add(new Thrower
        {
            side = side,
            knifePrefab = () => AddKnife(game, side, forward > 0 ? 0 : 180),
            knifeLength = KnifeLength,
            preSpawnPoint = field.Y / 2 + KnifeLength,
            spawnPoint = Wait,
            destinyPoint = Depth + KnifeLength / 2,
            spawnTime = .2f,
            flyTime = FlySeconds,
            respawnCooldown = .3f,
            dots = [.. Enumerable.Range(0, KnivesPerRound).Select(i =>
            {
                GameObject dot = game.Child("Dot");
                // Centres the row: five dots stand at -2 to 2 times .74, so from -1.48 to 1.48.
                // Forward turns the order too, so each side has its first knife on its own left.
                dot.Transform.LocalPosition = new((i - (KnivesPerRound - 1) / 2f) * DotGap * forward, -forward * DotPlace, 0);
                return dot.Add(new SpriteRenderer { Picture = KnivesArt.Dot(side), Size = DotSize });
            })],
        });
    }

    private static GameObject AddKnife(GameObject parent, Giocatore? side, float angle)
    {
        GameObject knife = parent.Child("Knife");
        knife.Transform.LocalAngle = angle;
        knife.Add(new SpriteRenderer { Picture = KnivesArt.Knife(side), Size = KnifeLength, Order = KnifeOrder });
        return knife;
    }

    private static Trunk AddTrunk(GameObject game, int round, IEnumerable<int> knives)
    {
        // The drawn trunk's radius is .47 of the picture's size, so a radius of 2.35 needs a size
        // of 5.
        const float Size = TrunkRadius / .47f;
        // Only the wood carries knives and turns with them; the face hangs on the outer object and
        // so stays upright.
        GameObject thing = game.Child("Trunk"), wood = thing.Child("Wood");
        wood.Add(new SpriteRenderer { Picture = KnivesArt.Trunk(round), Size = Size, Order = TrunkOrder });
        Trunk trunk = thing.Add(new Trunk
        {
            knifeParent = wood.Transform,
            face = Figure.Add(thing, KnivesArt.Look, Size * KnivesArt.FacePart, TrunkOrder + 1,
                poses: [KnivesArt.Tongue, KnivesArt.Fear(Giocatore.ROSSO), KnivesArt.Fear(Giocatore.BLU)]),
            depth = Depth,
            knifeWidth = KnifeWidth,
        });
        foreach (int place in knives)
        {
            float angle = place * 360f / KnifeChoice.Places;
            (float sin, float cos) = MathF.SinCos(angle * MathF.PI / 180);
            // At angle 0 a knife points up, so one on the right of the trunk needs 90 degrees to
            // point left, at the middle.
            GameObject knife = AddKnife(thing, null, angle + 90);
            knife.Transform.LocalPosition = new(new Vector2(cos, sin) * (Depth + KnifeLength / 2), 0);
            // Parent also notes the angle, which Touches and IsFree test; without it, thrown
            // knives would pass through this one.
            trunk.Parent(knife.Transform, angle);
        }
        return trunk;
    }
}
