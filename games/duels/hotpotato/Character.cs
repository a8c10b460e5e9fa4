/*
 * Runs one mitt of the ring. Without the potato it faces it each frame; with it, Hold turns the
 * mitt, carries the potato along and throws once the turn is used up or a bot reaches its angle.
 * CatchBall starts a hold and reports to the controller, which calls SetReady on the whole ring;
 * ThrowBall ends it by sending the ball off, and React ends it when the potato has fallen.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HotPotato;

/// <summary>An oven mitt in the ring. It watches the potato, and with it in the hand it turns round, faster and faster.</summary>
public sealed class Character : Component
{
    private const float BotTolerance = 3, GoodAim = 10, BadAim = 30, BurnSeconds = .22f, BurnHop = .22f, Relief = .9f, ReadySize = 1.12f, RestSize = .86f, GrowthSpeed = 14;
    /// <summary>
    /// Degrees turned in this hold; it counts upwards while facing falls, because the turn is
    /// clockwise.
    /// </summary>
    private float totalRotated, rotationSpeed, facing, size = 1;
    private double nextBurn;
    private bool isReady;

    public required Giocatore color { get; init; }
    private HotPotatoController controller => field ??= GameObject.NeedInParents<HotPotatoController>();
    public required float catchRadius { get; init; }

    /// <summary>The hand, which turns; up is where the fingers point.</summary>
    public required SpriteRenderer hand { get; init; }
    public required Figure face { get; init; }

    /// <summary>From the middle to the potato in the hand.</summary>
    public required float ballPivot { get; init; }
    public bool hasBall { get; private set; }

    /// <summary>It begins a round: it aims well, and waits for a tap.</summary>
    public bool isFirst { get; private set; }

    /// <summary>Where it throws, in degrees counter-clockwise from the right.</summary>
    public float Facing => facing;

    /// <summary>The right way.</summary>
    public float aimingAngle => AngleTo(controller.GetNextCharacter(this).Transform.Position2);

    /// <summary>Where the bot throws this time.</summary>
    private float botThrowAngle;
    private bool IsBots => controller.IsBots(color);

    /// <summary>
    /// The turning speed is read once and kept for the whole hold, so the curve of the round takes
    /// effect from catch to catch.
    /// </summary>
    public void CatchBall(bool first)
    {
        (isFirst, hasBall, totalRotated, rotationSpeed) = (first, true, 0, controller.GetRotationSpeed());
        controller.Caught(this);
        // The first holder points straight at the next mitt. Anyone else starts from the way they
        // were last watching the potato.
        if (first) facing = aimingAngle;
        else
        {
            HotPotatoSounds.Ouch.Play(World.Random.Between(.85f, 1.25f));
            face.Squash();
        }
        controller.ball.Hold();
        face.Relax();
        face.Mood = Mood.Shocked;
        if (!IsBots) return;
        // With a chance of .7, a draw below .7 misses by up to 10 degrees, and any other draw by
        // 10 to 30 to either side.
        float offset = controller.GetBotScoreChance(rotationSpeed) > World.Random.NextSingle()
            ? World.Random.Between(-GoodAim, GoodAim) : World.Random.Between(GoodAim, BadAim) * (World.Random.NextSingle() < .5f ? -1 : 1);
        botThrowAngle = aimingAngle + offset;
    }

    public void ThrowBall()
    {
        Sounds.Swish.Play(World.Random.Between(.8f, 1.2f));
        // Has to be asked before isFirst is cleared below. The time a first holder waits thus does
        // not count towards the speed.
        if (isFirst) controller.ResetRoundTime();
        // With a snap of 8, a person who is 6 degrees off throws straight at the next mitt, and
        // one who is 9 off throws where the mitt points. Bots get no such help.
        float way = !IsBots && Difference(facing, aimingAngle) <= controller.AngleSnap ? aimingAngle : facing;
        hasBall = isFirst = false;
        face.Mood = Mood.Happy;
        face.Feel(Mood.Joy, Relief);
        controller.ball.Fly(Rotations.DirectionOf(way) * controller.throwSpeed);
    }

    /// <summary>Hands up, or down: only the one who is next can catch.</summary>
    public void SetReady(bool isReady)
    {
        this.isReady = isReady;
        hand.Picture = HotPotatoArt.Mitt(color, isReady);
        if (!hasBall) face.Mood = isReady ? Mood.Angry : Mood.Happy;
    }

    /// <summary>The potato fell.</summary>
    public void React(bool isOwnFault)
    {
        hasBall = false;
        if (isOwnFault) face.Feel(Mood.Sad, Relief);
        else
        {
            face.Feel(Mood.Joy, Relief);
            face.Hop(BurnHop * 2, times: 2);
        }
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        if (!hasBall) facing = AngleTo(controller.ball.Transform.Position2);
        else Hold(seconds);
        // Closes a share of the gap that depends on the time passed, about 21% in a sixtieth of a
        // second, so growth looks alike at any frame rate.
        size += ((isReady ? ReadySize : RestSize) - size) * (1 - MathF.Exp(-GrowthSpeed * seconds));
        hand.Transform.LocalScale = new(size);
        hand.Transform.LocalAngle = facing;
    }

    private void Hold(float seconds)
    {
        if (!isFirst && controller.canTap)
        {
            float before = facing;
            facing -= rotationSpeed * seconds;
            totalRotated += rotationSpeed * seconds;
            // A bot's window is at least as wide as this frame's step, so a fast turn cannot jump
            // over its angle: at 420 degrees a second and 60 frames, the step is 7 and the
            // tolerance of 3 alone could be missed. Reaching maxAngle throws for a person too.
            if (totalRotated >= controller.maxAngle || (IsBots && Difference(facing, botThrowAngle) < MathF.Max(BotTolerance, before - facing)))
            {
                ThrowBall();
                // Going on would show the aim again, which Fly has just hidden.
                return;
            }
        }
        controller.ball.Transform.Position2 = Transform.Position2 + Rotations.DirectionOf(facing) * ballPivot;
        if (!IsBots) controller.ball.Aim(facing, Difference(facing, aimingAngle) <= controller.AngleSnap);
        if (World.Clock.Time < nextBurn) return;
        nextBurn = World.Clock.Time + BurnSeconds;
        face.Hop(BurnHop, BurnSeconds);
    }

    private float AngleTo(Vector2 place) => Rotations.AngleOf(place - Transform.Position2);
    /// <summary>
    /// The shorter way round, from 0 to 180: 350 and 10 are 20 apart, not 340.
    /// </summary>
    private static float Difference(float a, float b) => MathF.Abs(MathF.IEEERemainder(a - b, 360));
}
