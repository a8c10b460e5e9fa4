/*
 * Builds the scene of a duel under one game object and gives the controller its parts and timings.
 * Build adds the camera and ground, then a hand for each side with its arm, score sign, three
 * buttons and effects, then the controller that holds both hands, and last the touch pads, whose
 * presses call Choose. Both sides go through the same helpers, where ToForward and a turn of
 * Blue's side mirror the layout across the middle. The numbers 0 to 2 are cast to RPSType for
 * buttons and pads, so those values have to stay the three figures.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.RockPaperScissors;

/// <summary>Lays out the table and tunes the rhythm of a round.</summary>
internal static class RockPaperScissorsTemplate
{
    /// <summary>
    /// Drawing orders in use, from the lowest: mats -10, hands 10, winner 20, cut pieces 25,
    /// buttons 40, their rings 41, effects 60. A new layer has to fit between these.
    /// </summary>
    public const int HandOrder = 10, WinnerOrder = 20;
    private const int RoundsToWin = 3;
    private const float HandSize = 5.4f, HandPlace = 3.35f, Reach = 7;
    private const float ButtonPlace = 8.2f, ButtonSize = 2.7f, ScoreSize = 2.4f;
    private const int MatOrder = -10, ButtonOrder = 40, EffectOrder = 60;
    private static readonly Vector2 field = new(11.25f, 20), scorePlace = new(4.1f, -1.9f);

    private static readonly Particles glints = new()
    {
        Pictures = [RockPaperScissorsArt.Glint],
        Burst = 14,
        Duration = 0,
        Life = (.25f, .55f),
        Size = (.6f, 1.5f),
        Speed = (1, 3),
        Radius = 1.9f,
        Spin = (-180, 180),
    };

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Felt, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Rays, .12f);
        // Blue's buttons get a parent of their own, because the controller receives that panel as
        // controlliGiocatoreCPU. Red's hang directly on the game.
        GameObject bluePanel = game.Child("Blue's buttons");
        RPSHand red = AddHand(game, game, Giocatore.ROSSO), blue = AddHand(game, bluePanel, Giocatore.BLU);
        GameObject count = game.Child("Count");
        // The online range equals the medium one, 0 to .34, between .2 for easy and .48 for hard.
        // The shout may take .8 of the field's width, which is 9 of 11.25.
        var level = new RockPaperScissorsController
        {
            redHand = red,
            blueHand = blue,
            controlliGiocatoreCPU = bluePanel,
            countdownText = count.Add(new TextRenderer { Text = "", Style = TextStyle.Title, Size = 2.6f, Color = Palette.Sun, Order = EffectOrder }),
            shout = Shout.Add(game, 2.2f, field.X * .8f),
            swingClips = RockPaperScissorsSounds.Swings,
            punteggioPerVincere = RoundsToWin,
            initialDelay = .35f,
            swingTime = .54f,
            timeBetweenSwings = .18f,
            // A fist gathers itself, hangs in the air, and comes down hard.
            swingCurve = Curve.Through((0, 0), (.12f, -.12f), (.5f, .92f), (.72f, 1), (1, 0)),
            swingAngle = 13,
            swingHeight = 1.6f,
            timeAfterShine = .5f,
            hitTime = .13f,
            yOffsetAtHit = 4.6f,
            timeAfterHit = .75f,
            delayBetweenRounds = .55f,
            gatherDistance = 1.5f,
            flinchDistance = .7f,
            intervalloDifficoltaEasy = new(0, .2f),
            intervalloDifficoltaMedium = new(0, .34f),
            intervalloDifficoltaHard = new(0, .48f),
            onlineDifficultyRange = new(0, .34f),
        };
        game.Add(level);
        // The pads come after the controller and the hands, since each press handler captures the
        // level and reads the side from the hand.
        AddControls(game, red, level);
        AddControls(game, blue, level);
    }

    private static RPSHand AddHand(GameObject game, GameObject panel, Giocatore side)
    {
        float forward = side.ToForward();
        GameObject elbow = game.Child($"Hand {side}"), inner = elbow.Child("Arm");
        // The elbow lies 3.35 + 7 = 10.35 from the middle, just beyond the edge of the field,
        // which is 20 high and so ends at 10.
        elbow.Transform.LocalPosition = new(0, -forward * (HandPlace + Reach), 0);
        elbow.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        // Others leaves out NONE, which has no beaten picture, and keeps the rest in the order of
        // the enum.
        Arm arm = Arm.Add(inner, side, HandSize, HandOrder, new()
        {
            Art = pose => RockPaperScissorsArt.Hand(side, pose),
            Poses = [HandPose.Fist, HandPose.Flat, HandPose.Scissors],
            Others = [.. Enum.GetValues<RPSType>().Where(f => f != RPSType.NONE).Select(f => RockPaperScissorsArt.Beaten(side, f))],
            Reach = Reach,
        });
        ScoreSign.Add(game, side, scorePlace, ScoreSize * .55f, RockPaperScissorsArt.Mat, ScoreSize, MatOrder);
        // The component sits on the elbow, while the arm has the inner object to itself.
        // noPressAngle swings to 9, -9, 6 and -3 and ends at 0, so the wobble dies down and leaves
        // the hand straight.
        return elbow.Add(new RPSHand
        {
            side = side,
            arm = arm,
            buttons = [.. Enumerable.Range(0, 3).Select(i => AddButton(panel, side, (RPSType)i))],
            noPress = AddQuestions(arm),
            noPressSwingTime = .9f,
            noPressHandScale = .8f,
            noPressScaleCurve = CurvaAnimazione.BackOut(),
            noPressAngle = Curve.Through((0, 0), (.2f, 9), (.45f, -9), (.7f, 6), (.88f, -3), (1, 0)),
            shine = arm.Hand.Add(new ParticleEmitter { Particles = glints, Order = EffectOrder }),
            cutting = AddCutting(arm, side),
        });
    }

    private static RPSButton AddButton(GameObject panel, Giocatore side, RPSType figure)
    {
        // The ring starts inactive and lies one order above the button, so it covers the picture's
        // rim instead of vanishing behind it once it is switched on.
        GameObject thing = panel.Child($"{figure} {side}"), ring = thing.Child("Chosen", active: false);
        // Figures 0, 1 and 2 give -3.75, 0 and 3.75 on a field 11.25 wide. For a turned side the
        // sign flips, so that player too reads them in the same order from left to right.
        float turn = side.ToReadingAngle(), place = ((int)figure - 1) * field.X / 3;
        thing.Transform.LocalPosition = new(turn == 0 ? place : -place, -side.ToForward() * ButtonPlace, 0);
        thing.Transform.LocalAngle = turn;
        ring.Add(new SpriteRenderer { Picture = RockPaperScissorsArt.Highlight, Size = ButtonSize, Order = ButtonOrder + 1 });
        return thing.Add(new RPSButton
        {
            image = thing.Add(new SpriteRenderer { Picture = RockPaperScissorsArt.Button(side, figure), Size = ButtonSize, Order = ButtonOrder }),
            highlight = ring,
            disabledColor = ((Color)Palette.Slate.Tint(.3f)).WithAlpha(.9f),
            buttonAnimation = Curve.Through((0, 1), (.3f, .82f), (.7f, 1.1f), (1, 1)),
            buttonAnimationDuration = .22f,
        });
    }

    private static void AddControls(GameObject game, RPSHand hand, RockPaperScissorsController level)
    {
        HalfField half = HalfField.Add(game, hand.side, field);
        // The buttons' height is converted into the half's own space, so the pads stay level with
        // the drawn buttons even if the half is turned. ButtonPlace serves both and moves them
        // together.
        SeatPad[] pads = half.AddThree(half.Transform.ToLocal(new(0, -hand.side.ToForward() * ButtonPlace, 0)).Y);
        for (int i = 0; i < pads.Length; i++)
        {
            // A new variable for each pass: a handler that captured i itself would see its final
            // value, 3, at every press.
            var figure = (RPSType)i;
            pads[i].onPress.Wire(() => level.Choose(hand.side, figure));
        }
    }

    private static GameObject AddQuestions(Arm arm)
    {
        // The marks are children of the hand and move with it. Only their parent is inactive, so
        // switching that one object shows all three.
        GameObject all = arm.Hand.Child("Questions", active: false);
        foreach ((float x, float y, float size) in new[] { (-2.1f, 2.3f, 1.1f), (0f, 3.3f, 1.5f), (2.1f, 2.4f, 1.2f) })
        {
            GameObject one = all.ChildAt("?", new(x, y));
            one.Add(new SpriteRenderer { Picture = RockPaperScissorsArt.Question, Size = size, Order = EffectOrder });
        }
        return all;
    }

    /// <summary>
    /// Made anew for each side, unlike glints, because the picture and the angle depend on the
    /// side.
    /// </summary>
    private static ParticleEmitter AddCutting(Arm arm, Giocatore side) => arm.Hand.Child("Cutting").Add(new ParticleEmitter
    {
        Order = WinnerOrder + 5,
        Particles = new()
        {
            Pictures = [RockPaperScissorsArt.Cutting(side)],
            Burst = 1,
            Duration = 0,
            Life = 1.2f,
            Size = HandSize,
            EndSize = .8f,
            Speed = (3, 4),
            Spread = 30,
            Drag = 2,
            Angle = side == Giocatore.ROSSO ? 0 : 180,
            Spin = (70, 110),
        },
    });
}
