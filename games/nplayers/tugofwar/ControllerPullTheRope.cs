using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Every tap pulls the rope a little to one's own side. Who gets its flag over their line wins the pull, and the other one gets mud.</summary>
public sealed class ControllerPullTheRope : LevelController
{
    private const int Sides = 2;
    private const float BotVariation = .025f, NearestLine = .12f;

    /// <summary>Two teams that hammer are heard heaving, not rattling.</summary>
    private const float HeaveSeconds = .2f;
    private readonly Vector2[,] legsStartingPos = new Vector2[Sides, 2];
    private readonly double[] heardAgain = new double[Sides];
    private readonly int[] tapCounter = new int[Sides];
    private readonly bool[] isPlayerMovingLeg = new bool[Sides];
    private Vector2 movingPartStartingPos, ropeTargetPos;
    private double lastTimeBotTapped, pullBegan;
    private float lineDistance, fatigueTimer, delayUntilNextTap;

    /// <summary>World units that a tap moves the rope, and what the first taps of a pull make of them.</summary>
    public required float yMovePerTap { get; init; }
    public required int increaseYForHowManyTaps { get; init; }
    public required Curve yMovementIncreaseRatio { get; init; }

    /// <summary>The part of its way that the rope goes in a frame.</summary>
    public required float lerpDelay { get; init; }

    /// <summary>Seconds after which the lines creep towards the mud, and how long they do: two who are equally strong would pull for ever.</summary>
    public required float linesRest { get; init; }
    public required float linesCreep { get; init; }

    /// <summary>Pulls that win the match.</summary>
    public required int maxScore { get; init; }
    public required float delayAfterRoundWin { get; init; }

    public required float maxDistanceBetweenHeadAndLegs { get; init; }
    public required float legMovementValue { get; init; }
    public required float legMovementAnimationLength { get; init; }

    /// <summary>The bot rests for a moment after so many seconds.</summary>
    public float playDurationBeforeFatigue { get; init; } = 60;
    public float fatigueDuration { get; init; } = 1;

    /// <summary>Red's, then blue's.</summary>
    public required IReadOnlyList<Puller> Players { get; init; }

    /// <summary>The rope with both teams.</summary>
    public required Transform MovingParts { get; init; }
    public required Transform RopeFlag { get; init; }
    public required Transform RedWinThreshhold { get; init; }
    public required Transform BlueWinThreshhold { get; init; }
    public required GameObject Flash { get; init; }
    public required Sound winningSoundEffect { get; init; }
    public required IReadOnlyList<Sound> playerTapSoundEffect { get; init; }

    public bool isGameRunning { get; private set; }

    /// <summary>How far the rope has gone towards a line: -1 is red's, 1 is blue's.</summary>
    public float Lean => RopeFlag.Position2.Y / BlueWinThreshhold.Position2.Y;

    /// <summary>A player tapped.</summary>
    public void PullRope(Player player)
    {
        if (!isGameRunning) return;
        int side = IndexOf(player);
        if (World.Clock.Time >= heardAgain[side])
        {
            heardAgain[side] = World.Clock.Time + HeaveSeconds;
            playerTapSoundEffect[side].Play(1, .08f, 1, 1, playOnEmptyChannel: true);
        }
        int taps = tapCounter[side]++;
        float ratio = playingOnlineMode || taps > increaseYForHowManyTaps ? 1 : yMovementIncreaseRatio.At((float)taps / increaseYForHowManyTaps);
        ropeTargetPos.Y -= yMovePerTap * ratio * player.ToForward();
        Players[side].Heave();
    }

    protected override void Started()
    {
        base.Started();
        gameView!.PlaceUIExitAtBottom();
        (movingPartStartingPos, lineDistance) = (MovingParts.Position2, BlueWinThreshhold.Position2.Y);
        for (int side = 0; side < Sides; side++)
            for (int leg = 0; leg < 2; leg++) legsStartingPos[side, leg] = Players[side].Legs[leg].Position2;
    }

    protected override void Initialize()
    {
        base.Initialize();
        isGameRunning = true;
        lastTimeBotTapped = pullBegan = World.Clock.Time;
        ropeTargetPos = MovingParts.Position2;
        Array.Clear(tapCounter);
    }

    protected override void Frame()
    {
        if (!isGameRunning) return;
        fatigueTimer += World.Clock.DeltaTime;
        PlaceLines(1 - ((float)(World.Clock.Time - pullBegan) - linesRest) / linesCreep);
        MovingParts.Position2 = Vector2.Lerp(MovingParts.Position2, ropeTargetPos, Math.Clamp(lerpDelay, 0, 1));
        if (RopeFlag.Position2.Y > BlueWinThreshhold.Position2.Y) WinPull(Player.BLUE);
        else if (RopeFlag.Position2.Y < RedWinThreshhold.Position2.Y) WinPull(Player.RED);
        else
        {
            if (isVsComputer) PlayBot();
            for (int side = 0; side < Sides; side++)
                if (!isPlayerMovingLeg[side] && Vector2.Distance(Players[side].Hips.Position2, Players[side].Legs[0].Position2) > maxDistanceBetweenHeadAndLegs) MoveLegs(side);
        }
    }

    private static int IndexOf(Player player) => (int)player - 1;

    private void WinPull(Player winner)
    {
        isGameRunning = false;
        IncreasePlayerScore(winner, 1, callVictoryCallbackAutomatically: false, null, 0, DifficultyCalculationType.Variable);
        winningSoundEffect.Play(channel: 1, playOnEmptyChannel: true);
        Players[IndexOf(winner)].Win();
        Players[IndexOf(winner.Invert())].FallIntoMud();
        // The points already name the winner, and nobody can leave any more.
        if (scores.Get(winner) >= maxScore) GameFinished(delayAfterRoundWin);
        else VelmaroTween.DelayedCall(GameObject, ResetGame, delayAfterRoundWin);
    }

    private void PlaceLines(float part)
    {
        float distance = lineDistance * Math.Clamp(part, NearestLine, 1);
        (RedWinThreshhold.Position2, BlueWinThreshhold.Position2) = (new(0, -distance), new(0, distance));
    }

    private void PlayBot()
    {
        if (fatigueTimer >= playDurationBeforeFatigue)
        {
            if (fatigueTimer >= playDurationBeforeFatigue + fatigueDuration) fatigueTimer = 0;
            return;
        }
        if (World.Clock.Time <= lastTimeBotTapped + delayUntilNextTap) return;
        PullRope(Player.BLUE);
        delayUntilNextTap = 1 - Math.Clamp(difficultyCalculated + World.Random.Between(-BotVariation, BotVariation), 0, 1);
        lastTimeBotTapped = World.Clock.Time;
    }

    /// <summary>One foot after the other.</summary>
    private void MoveLegs(int side)
    {
        isPlayerMovingLeg[side] = true;
        IReadOnlyList<Transform> legs = Players[side].Legs;
        float way = legs[0].Position2.Y <= Players[side].Hips.Position2.Y ? legMovementValue : -legMovementValue;
        Step(legs[0]);
        VelmaroTween.DelayedCall(GameObject, () => Step(legs[1]).SetOnComplete(() => isPlayerMovingLeg[side] = false), legMovementAnimationLength);

        Tween Step(Transform leg) => VelmaroTween.Muovi(leg.GameObject, leg.Position + new Vector3(0, way, 0), legMovementAnimationLength);
    }

    /// <summary>Everybody back to their places for another pull.</summary>
    private void ResetGame()
    {
        Flash.SetActive(true);
        PlaceLines(1);
        MovingParts.Position2 = movingPartStartingPos;
        for (int side = 0; side < Sides; side++)
        {
            Players[side].ComeBack();
            for (int leg = 0; leg < 2; leg++)
            {
                VelmaroTween.Cancella(Players[side].Legs[leg].GameObject);
                Players[side].Legs[leg].Position2 = legsStartingPos[side, leg];
            }
            isPlayerMovingLeg[side] = false;
        }
        gameView!.ShowCountdown(0, Initialize);
    }
}
