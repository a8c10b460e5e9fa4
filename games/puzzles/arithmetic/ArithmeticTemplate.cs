/*
 * Builds the scene of the arithmetic game: camera, ground, tray and a half for each side. Each
 * half gets a sign, a bee, a score and three slates, which AnswerHalf holds together. The
 * MathController receives both halves and the numbers of every level. Touch areas come last,
 * because their presses call the controller, and they lie apart from the slates under an object of
 * their own.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>Parts a blackboard with a chalk tray, and tunes how large the sums and how quick the bot.</summary>
internal static class ArithmeticTemplate
{
    /// <summary>
    /// Text has the highest order, so that it stays in front of its slate or sign.
    /// </summary>
    private const int TrayOrder = 2, SignOrder = 12, BeeOrder = 14, SlateOrder = 10, TextOrder = 20;
    private const float SlatePlace = 2.2f, SignPlace = 5.55f, BeePlace = 7.75f, BeeSize = 2.6f, NumberSize = 1.55f, SumSize = 1.9f;
    private static readonly Vector2 field = new(10.8f, 19), scorePlace = new(-3.9f, 7.7f), botPlace = new(3.9f, 7.7f);

    public static void Build(GameObject game)
    {
        Camera eye = GameCamera.Add(game, field, Palette.Slate, SeatStyle.Ground);
        GameGround.Add(eye, Pattern.Shapes);
        game.Child("Tray").Add(new SpriteRenderer { Picture = ArithmeticArt.Tray, Size = 1, Order = TrayOrder });
        HalfField red = HalfField.Add(game, Giocatore.ROSSO, field), blue = HalfField.Add(game, Giocatore.BLU, field);
        // The bot starts inactive; the controller shows it only when the computer plays.
        GameObject blueTouch = blue.GameObject.Child("Touch"), bot = blue.GameObject.Child("Bot", active: false);
        bot.Transform.LocalPosition = new(botPlace, 0);
        bot.Add(new SpriteRenderer { Picture = ArithmeticArt.Bot, Size = 2, Order = SignOrder });
        // Red must come first and blue second, since the controller finds the bot's half by using
        // Giocatore.BLU as the index.
        AnswerHalf[] halves = [AddHalf(red), AddHalf(blue)];
        // With the times below, a sum can be answered .3 + 2 × .04 + .2 = .58 seconds after it is
        // asked.
        var controller = new MathController
        {
            punteggioPerVincere = 9,
            halves = halves,
            botPanel = bot,
            controlliGiocatoreCPU = blueTouch,
            levels = new Dictionary<Difficolta, (MathRanges, BotHead)>
            {
                // The upper end counts in the first pair but not in the second: Easy draws 1 to 9
                // for sums and products, and 2 to 20 for divisions. Medium must stay in the table,
                // as it also serves two players and any level that is missing.
                [Difficolta.Easy] = (new((1, 9), (2, 21)), new(new(2.6f, 4.3f), .79f)),
                [Difficolta.Medium] = (new((2, 12), (2, 41)), new(new(2.3f, 4), .84f)),
                [Difficolta.Online] = (new((2, 12), (2, 41)), new(new(2.2f, 3.9f), .87f)),
                [Difficolta.Hard] = (new((3, 20), (4, 82)), new(new(2, 3.8f), .92f)),
            },
            divisionChance = .5f,
            answerRangePercentage = 20,
            delayBeforeAnimationStart = 1,
            nextAnswerTime = .2f,
            delay = .3f,
            delayBetweenAnswers = .04f,
            answersAnimationDuration = .2f,
            winScreenCallbackTime = 1.2f,
        };
        game.Add(controller);
        AddTouch(red.GameObject.Child("Touch"), halves[0], controller);
        AddTouch(blueTouch, halves[1], controller);
    }

    private static AnswerHalf AddHalf(HalfField half)
    {
        GameObject place = half.GameObject, sign = place.Child("Sign"), bee = place.Child("Bee");
        sign.Transform.LocalPosition = new(0, SignPlace, 0);
        sign.Add(new SpriteRenderer { Picture = ArithmeticArt.Sign, Size = 1, Order = SignOrder });
        bee.Transform.LocalPosition = new(0, BeePlace, 0);
        ScoreSign.Add(half, scorePlace, 1.35f, ArithmeticArt.Pot, 2.5f);
        return place.Add(new AnswerHalf
        {
            player = half.Side,
            Sign = sign,
            Bee = Figure.Add(bee, ArithmeticArt.Bee, BeeSize, BeeOrder),
            mathQuestionText = AddText(sign, SumSize, 6, Palette.White),
            Slates = [.. Enumerable.Range(0, 3).Select(i => AddSlate(half, i))],
        });
    }

    private static AnswerSlate AddSlate(HalfField half, int index)
    {
        GameObject slate = half.GameObject.Child($"Slate {index}");
        slate.Transform.LocalPosition = PlaceOf(index);
        return slate.Add(new AnswerSlate
        {
            player = half.Side,
            Slate = slate.Add(new SpriteRenderer { Picture = ArithmeticArt.Slate(half.Side, SlateLook.Blank), Size = ArithmeticArt.SlateSize, Order = SlateOrder }),
            Text = AddText(slate, NumberSize, 2.4f, Palette.White),
        });
    }

    /// <summary>
    /// The text is a child of its slate or sign, so it swells and shrinks along with it.
    /// </summary>
    private static TextRenderer AddText(GameObject place, float size, float maxWidth, Color color) =>
        place.Child("Text").Add(new TextRenderer { Style = TextStyle.Bold, Size = size, MaxWidth = maxWidth, Color = color, Order = TextOrder });

    /// <summary>Fingers and keys press where the slates are; these may swell and shrink meanwhile.</summary>
    private static void AddTouch(GameObject place, AnswerHalf half, MathController game)
    {
        foreach ((int i, AnswerSlate slate) in half.Slates.Index())
        {
            GameObject area = place.Child($"Answer {i}");
            area.Transform.LocalPosition = PlaceOf(i);
            // Each area is 10.8 / 3 = 3.6 wide and the centres are about 3.48 apart, which leaves
            // no gap between neighbours.
            area.Add(new BoxCollider { Size = new(field.X / 3, ArithmeticArt.SlateSize + .6f), IsTrigger = true });
            area.Add(new Touchable { everyFingerCounts = true }).eventiTocco.onPress.Wire(_ => game.SelectAnswer(slate));
            // Left, down, right as the screen shows them.
            Vector2 way = i == 1 ? -Vector2.UnitY : new(half.player.ToReadingAngle() == 0 ? i - 1 : 1 - i, 0);
            // At a reading angle of 0, slate 0 has the way (-1, 0), at any other (1, 0); the
            // middle one has (0, -1) in both cases.
            area.Add(new SeatControl { Seat = half.player.ToSeat(), Way = way, Radius = .5f });
        }
    }

    /// <summary>
    /// Slates and touch areas share these places, about -3.48, 0 and 3.48 across, so that a press
    /// meets the slate that is seen.
    /// </summary>
    private static Vector3 PlaceOf(int index) => new((index - 1) * field.X * .322f, SlatePlace, 0);
}
