/*
 * Builds the scene of the slapping game: camera, ground, two hands, two arrows, scores and snacks,
 * all tied to one ControllerRedHands. Build makes the parts while it fills in the controller, adds
 * the controller to the game, and then gives each side a button that calls GameAction. The private
 * helpers each make one thing and place it, turned or mirrored by side. The numbers that tune the
 * slap are set here, while SlapHand carries out the moves.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Hands;

namespace Harrowmint.Doravix.RedHands;

/// <summary>Lays the café table and tunes the slap.</summary>
internal static class SlapHandsTemplate
{
    /// <summary>
    /// The gap leaves room for the red spot, at 13, above a defender's hand and still below an
    /// attacker's.
    /// </summary>
    public const int AttackerOrder = 20, DefenderOrder = 10;

    /// <summary>World units at which a hand waits over the table before it slaps.</summary>
    public const float HoverHeight = .9f;
    private const int PointsToWin = 11, TableOrder = -10, ArrowOrder = -8;
    private const float HandSize = 5.2f, HandPlace = 3.1f, ArrowSize = 2.5f, KeyPlace = 1.6f;
    /// <summary>
    /// Places are given for one side and mirrored through the middle for the other: the donut lies
    /// at (-4, -7.1), the cup at (4, 7.1).
    /// </summary>
    private static readonly Vector2 field = new(11.25f, 20), napkin = new(4, -5.6f), snack = new(-4, -7.1f), arrow = new(-3.9f, -3);

    public static void Build(GameObject game)
    {
        Camera camera = GameCamera.Add(game, field, Palette.Rose, SeatStyle.Ground);
        GameGround.Add(camera, Pattern.Dots, .16f);
        var level = new ControllerRedHands
        {
            redHand = AddHand(game, Giocatore.ROSSO),
            blueHand = AddHand(game, Giocatore.BLU),
            redArrow = AddArrow(game, Giocatore.ROSSO),
            blueArrow = AddArrow(game, Giocatore.BLU),
            arrowColorWhenDisabled = Color.White.WithAlpha(.0f),
            arrowColorWhenTurn = Color.White.WithAlpha(.45f),
            arrowColorWhenTurnAndEnabled = Palette.Sun,
            gameCamera = camera,
            attackerPosOffset = new(0, .45f),
            crockery = [AddThing(game, SlapHandsArt.Donut, snack, 2.7f), AddThing(game, SlapHandsArt.Cup, -snack, 2.7f),
                AddScore(game, Giocatore.ROSSO), AddScore(game, Giocatore.BLU)],
            shout = Shout.Add(game, 2, field.X * .62f),
            hitAudio = Sounds.Slap,
            dodgeAudio = Sounds.WallHit,
            punteggioPerVincere = PointsToWin,
            hitAnimationLength = .74f,
            disableInputAfterDodgeForSeconds = .6f,
            waitForSecondsAfterFlinch = .6f,
            waitForSecondsAfterSuccessfulDodge = .45f,
            changeTurnAnimationDuration = .25f,
            inputEnableDelayAfterChangeTurn = .15f,
            distanceRequiredForDodging = 1.3f,
            attackAttemptDelay = new(.8f, 2.6f),
            randomDodgeTimeRange = [new(1.5f, 3.5f), new(2.5f, 6), new(5, 10), new(2.5f, 6)],
            difficulties = [(.38f, .88f), (.45f, .82f), (.52f, .75f), (.45f, .82f)],
        };
        game.Add(level);
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            HalfField half = HalfField.Add(game, side, field);
            // The button lies 20 / 2 - 1.6 = 8.4 units from the middle, towards the side's own
            // edge. The point is worked out on the whole field and then turned into the half's own
            // space, which AddButton gets.
            SeatPad pad = half.AddButton(half.Transform.ToLocal(new(0, -side.ToForward() * (field.Y / 2 - KeyPlace), 0)).AsVector2());
            pad.TakesAllAgainstBot = true;
            // Each pass of the loop has its own side, so each handler keeps the right one.
            pad.onPress.Wire(() => level.GameAction(side));
        }
    }

    private static SlapHand AddHand(GameObject game, Giocatore side)
    {
        GameObject place = game.Child($"Hand {side}"), inner = place.Child("Arm");
        // Has to be set before SlapHand is created, which records this position as its rest: slaps
        // and dodges end there, and the other hand aims at it.
        place.Transform.LocalPosition = new(0, -side.ToForward() * HandPlace, 0);
        place.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        Arm arm = Arm.Add(inner, side, HandSize, DefenderOrder, new()
        {
            Art = pose => SlapHandsArt.Hand(side, pose),
            Poses = [HandPose.Flat],
            Others = [SlapHandsArt.Balloon(side)],
        });
        // A child of the hand, so it goes along with it. It stays hidden until SlapHand.TakeHit
        // turns it on.
        GameObject spot = arm.Hand.Child("Print", active: false);
        // TakeHit adds a step on the very hit that shows the spot, so it is first seen at .7 + .1
        // = .8, on the second hit, and at .9 on the third.
        spot.Transform.LocalScale = new(.7f);
        spot.Add(new SpriteRenderer { Picture = SlapHandsArt.RedSpot, Size = HandSize * .55f, Order = DefenderOrder + 3 });
        // The height curve runs over the whole slap, the forward and return curves over one half
        // each. Its 0 at .5 must therefore stay at the middle, where the forward curve reaches 1
        // and the hand lands. It starts at HoverHeight, so that a hovering hand does not jump. A
        // dodge ends 3.1 + 4.6 = 7.7 units from the middle, still inside the half field of 10.
        return place.Add(new SlapHand
        {
            side = side,
            arm = arm,
            redSpot = spot,
            redSpotShowAfterHowManyHits = 2,
            redSpotStep = .1f,
            dodgeDistance = 4.6f,
            // It draws back before it comes: whoever looks closely has the time to pull away.
            attackForwardCurve = Curve.Through((0, 0), (.38f, -.17f), (.6f, .12f), (1, 1)),
            attackReturnCurve = CurvaAnimazione.Smooth(),
            attackHeightCurve = Curve.Through((0, HoverHeight), (.22f, 2.4f), (.5f, 0), (.75f, 1), (1, 0)),
            dodgeCurve = CurvaAnimazione.Logaritmica(),
        });
    }

    private static SpriteRenderer AddArrow(GameObject game, Giocatore side)
    {
        GameObject thing = game.ChildAt($"Arrow {side}", arrow * side.ToForward());
        thing.Transform.LocalAngle = side == Giocatore.ROSSO ? 0 : 180;
        return thing.Add(new SpriteRenderer { Picture = SlapHandsArt.Arrow, Size = ArrowSize, Order = ArrowOrder });
    }

    private static Punch AddScore(GameObject game, Giocatore side)
    {
        ScoreText score = ScoreSign.Add(game, side, napkin, 1.6f, SlapHandsArt.Napkin, 2.7f, TableOrder);
        return score.GameObject.Parent!.Add(new Punch { scalaDaRaggiungere = 1.04f, tempo = .22f });
    }

    private static Punch AddThing(GameObject game, Picture picture, Vector2 place, float size, float jump = 1.14f) =>
        game.Show(picture.Name, place, picture, size, TableOrder).Add(new Punch { scalaDaRaggiungere = jump, tempo = .22f });
}
