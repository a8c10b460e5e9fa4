/*
 * Holds the moves that run over several frames: changing the lane, jumping and braking.
 * ChangeLane, Jump and StartBreakRoutine only set the state, and MoveAside, Fly and Brake advance
 * it each frame. Lane change and jump block one another at first, and each lifts its block after a
 * set share of its time. They also share one tyre trail, whose ID has to be stopped before another
 * is begun.
 */
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

// How the car leaves its lane, the ground, and the race.
public partial class ZezidOrorEntity
{
    private const float SoftCrashMinDistance = 1, FramesPerSecond = 60;
    private bool isJumpBlocked, isLaneChangingBlocked, brakesCompletely;
    /// <summary>
    /// jumpTime is a share of the jump's duration, not seconds.
    /// </summary>
    private float laneChangeStart, tilt, jumpTime, brakeStart;
    /// <summary>
    /// Shares from 0 to 1 as well. Null means that no brake runs, or that a lane change is to end
    /// at once.
    /// </summary>
    private float? changingLaneTimeCount, brakeTime;
    private int lastTrailID;

    /// <summary>From 0, on the left, to 2. It is the new one as soon as a lane change begins.</summary>
    public int currentLane { get; private set; } = 1;
    public bool isChangingLane { get; private set; }
    public bool isJumping { get; private set; }

    /// <summary>Of the body over the road.</summary>
    public float height { get; private set; }

    private float LaneX => myRoad.CalculateXPosition(myRoad.lanes[currentLane], Transform.LocalPosition.Y);

    public bool CanChangeLane(int nextLane) => nextLane >= 0 && nextLane < myRoad.lanes.Count;

    public void ChangeLane(bool isMovingLeft)
    {
        // During a change the next one is accepted only from the buffering ratio on. A null count
        // compares as false and so refuses as well.
        if (isLaneChangingBlocked || (isChangingLane && !(changingLaneTimeCount >= carSettings.changeLaneBufferingRatio))) return;
        int nextLane = currentLane + (isMovingLeft ? -1 : 1);
        // Whoever asks for more than there is gets the running change at once.
        changingLaneTimeCount = null;
        // Leaving here keeps the count null, so MoveAside puts a car that was still changing
        // straight onto its lane.
        if (!CanChangeLane(nextLane) || (isBot && (isChangingLane || isJumping))) return;
        controller.tires.StopTrail(lastTrailID);
        controller.onLaneChangeSound.Play();
        isChangingLane = isJumpBlocked = true;
        (currentLane, laneChangeStart, tilt, changingLaneTimeCount) = (nextLane, Transform.LocalPosition.X, isMovingLeft ? 1 : -1, 0);
        // In the air there is no trail; Fly begins one on landing if the change is still running.
        if (!isJumping) lastTrailID = controller.tires.CreateTrail(this);
    }

    public void Jump()
    {
        // A player may jump out of a lane change once MoveAside lifts the block; the bot has to
        // finish it first.
        if (isJumping || isJumpBlocked || (isBot && isChangingLane)) return;
        isJumping = isLaneChangingBlocked = true;
        jumpTime = 0;
        controller.onJumpSound.Play();
        controller.tires.StopTrail(lastTrailID);
        effects.TakeOff(carSettings.jumpDuration);
    }

    public void StartBreakRoutine(bool breakCompletly)
    {
        (brakeTime, brakeStart, brakesCompletely) = (0, velocity, breakCompletly);
        if (!breakCompletly) return;
        lastTrailID = controller.tires.CreateTrail(this);
        effects.ActivateBreakLight();
    }

    /// <summary>
    /// Slow at both ends: .25 gives about .15, .5 gives .5.
    /// </summary>
    private static float EaseInOutSine(float x) => (1 - MathF.Cos(MathF.PI * x)) / 2;

    private void MoveAside(float seconds)
    {
        float x = Transform.LocalPosition.X, goal = LaneX;
        // Halves the distance to the lane every sixtieth of a second, whatever the frame rate: a
        // frame of 1/30 s covers three quarters of it.
        if (!isChangingLane) x += (goal - x) * (1 - MathF.Pow(.5f, seconds * FramesPerSecond));
        else if (changingLaneTimeCount is { } t and < 1)
        {
            isJumpBlocked = t < carSettings.unblockingJumpOnLaneChangeRatio;
            x = float.Lerp(laneChangeStart, goal, EaseInOutSine(t));
            childTransform.LocalAngle = carSettings.changeLaneCurve(t) * carSettings.maxRotationAngle * tilt;
            changingLaneTimeCount = t + seconds / carSettings.changeLaneDuration;
        }
        else
        {
            controller.tires.StopTrail(lastTrailID);
            isChangingLane = isJumpBlocked = false;
            (changingLaneTimeCount, x, childTransform.LocalAngle) = (null, goal, 0);
        }
        Transform.LocalPosition = Transform.LocalPosition with { X = x };
    }

    private void Fly(float seconds)
    {
        if (!isJumping) return;
        bool isChain = controller.GetHorizontalSwipeSequence(player) > 1;
        isLaneChangingBlocked = jumpTime < (isChain ? carSettings.unblockingLaneChangeOnJumpRatioInSequences : carSettings.unblockingLaneChangeOnJumpRatio);
        // The share is capped at 1, since the sine would turn negative beyond it and sink the car
        // into the road.
        height = MathF.Sin(MathF.PI * MathF.Min(jumpTime, 1)) * ZezidOrorSettings.Of(carSettings.jumpHeightEMH, controller.difficultySetting);
        if (jumpTime >= 1)
        {
            if (isChangingLane) lastTrailID = controller.tires.CreateTrail(this);
            isLaneChangingBlocked = isJumping = false;
            height = 0;
            effects.Land();
        }
        childTransform.LocalPosition = childTransform.LocalPosition with { Y = height };
        jumpTime += seconds / carSettings.jumpDuration;
    }

    private void Brake(float seconds)
    {
        if (brakeTime is not { } t) return;
        float goal = brakesCompletely ? 0 : controller.traffic.currentVelocity;
        // This only lowers the cap; Drive cuts the velocity down to it. The last step lands
        // exactly on the goal, and the cap stays there once brakeTime is null.
        currentMaxVelocity = float.Lerp(brakeStart, goal, MathF.Min(t, 1));
        brakeTime = t < 1 ? t + seconds / carSettings.breakDuration : null;
        if (t >= 1) controller.tires.StopTrail(lastTrailID);
    }
}
