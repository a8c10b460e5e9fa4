/*
 * Moves one car along the road and handles what happens to it on the way: crashes, milestones and
 * the finish. Each frame Brake sets the speed cap, Drive applies it and advances the position, and
 * then MoveAside and Fly place the car and its body. Calls from outside, such as Crash and Finish,
 * change only the state from which the next frame goes on. Objects of the scene come from the
 * CarParts, while settings, sounds, trails and traffic are reached through the controller.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>One player's car: it drives by itself and knows how to change the lane, to jump and to crash.</summary>
public partial class ZezidOrorEntity(CarParts parts) : Component
{
    /// <summary>
    /// Must differ from the number of the first sign, or PlayMilestoneEffect would ignore it.
    /// </summary>
    private int lastMilestoneID = 1000;
    /// <summary>
    /// Both count down in seconds. The second one keeps falling below zero, which is what allows
    /// crash effects again.
    /// </summary>
    private float stunCooldownCount, crashEffectsCooldownCounter;

    public Player player => parts.player;
    public ZezidOrorRoad myRoad => parts.myRoad;
    public Transform childTransform => parts.childTransform;
    public Transform leftTire => parts.leftTire;
    public Transform rightTire => parts.rightTire;
    public AudioSource carEngineAudioSource => parts.carEngineAudioSource;

    /// <summary>
    /// Looked up at first use and then kept, so the car has to sit below its controller by then.
    /// </summary>
    public ZezidOrorController controller => field ??= GameObject.NeedInParents<ZezidOrorController>();

    /// <summary>What shows this car its traffic.</summary>
    public ZezidOrorObstacleManager manager => field ??= GameObject.NeedInParents<ZezidOrorObstacleManager>();
    public ZezidOrorSettings settings => controller.settings;
    private CarEffects effects => parts.effects;
    private Figure figure => parts.figure;
    private ZezidOrorSettings.CarSettings carSettings => settings.carSettings;

    /// <summary>Along the road, in road units, and how many of them a second.</summary>
    public float position { get; private set; }
    public float velocity { get; private set; }
    public float currentMaxVelocity { get; private set; }
    public bool isStunned { get; private set; }
    public virtual bool isBot => false;

    /// <summary>Runs into a car of the traffic.</summary>
    public void Crash(float obstacleYPosition, int obstacleLane)
    {
        // Further hits during the stun change nothing, so the stun is not prolonged.
        if (isStunned) return;
        Log.Debug($"{player} crashed");
        ForgetRows();
        isStunned = true;
        stunCooldownCount = carSettings.stunDuration;
        controller.tires.StopTrail(lastTrailID);
        // Measured from the body, which a jump lifts, and not from the car's place on the road.
        bool isSquare = MathF.Abs(obstacleYPosition - childTransform.Position.Y) < SoftCrashMinDistance;
        // In the air the car keeps a part of the traffic's speed, chosen by how squarely it hit;
        // in a lane change it keeps another part, and otherwise it stops. With traffic at 10 and a
        // multiplier of .5 it goes on at 5.
        velocity = controller.traffic.currentVelocity * (isJumping ? isSquare ? carSettings.hardCrashMultiplier : carSettings.softCrashMultiplier
            : isChangingLane ? carSettings.onChangingLaneCrashMultiplier : 0);
        controller.onCarCrashSound.Play();
        // Speed loss, stun and sound come with every crash that counts; only the visible effects
        // wait for the cooldown.
        if (crashEffectsCooldownCounter >= 0) return;
        crashEffectsCooldownCounter = carSettings.crashEffectsCooldownTime;
        effects.Crash(carSettings.stunDuration, isFlat: velocity == 0);
    }

    /// <summary>Passes one of the two signs of a milestone.</summary>
    public void PlayMilestoneEffect(int ID)
    {
        // Both signs of a milestone carry the same number, so the second one ends here.
        if (ID == lastMilestoneID) return;
        lastMilestoneID = ID;
        effects.Milestone();
        controller.milestoneSound.Play();
        controller.UpdateScore(player, ID);
    }

    public void CreateEndParticles() => effects.Celebrate();

    /// <summary>The race is over: the winner rolls on with the traffic, the other one stops.</summary>
    public void Finish(bool hasWon)
    {
        StartBreakRoutine(breakCompletly: !hasWon);
        if (hasWon) figure.Cheer();
        else figure.Sulk();
    }

    protected virtual void ForgetRows() { }

    protected override void Started()
    {
        // Without this the cap would be zero and Drive would hold the car in place.
        currentMaxVelocity = carSettings.maxVelocity;
        Transform.LocalPosition = Transform.LocalPosition with { X = LaneX };
        // Added to the sprite's own order, which stays as an offset within the car's row.
        figure.Sprite.Order += ZezidOrorObstacleManager.OrderAt(Transform.LocalPosition.Y);
    }

    protected override void Frame()
    {
        // Only the start is awaited here, not the end: after the finish the car must go on moving
        // so that its braking can play out.
        if (!controller.inited) return;
        float seconds = World.Clock.DeltaTime;
        Brake(seconds);
        Drive(seconds);
        MoveAside(seconds);
        Fly(seconds);
    }

    private void Drive(float seconds)
    {
        // While stunned the car keeps the speed that Crash gave it; acceleration resumes in the
        // frame after the stun has run out.
        if (isStunned) isStunned = (stunCooldownCount -= seconds) > 0;
        else velocity += carSettings.acceleration * seconds;
        velocity = MathF.Min(velocity, currentMaxVelocity);
        crashEffectsCooldownCounter -= seconds;
        position += velocity * seconds;
        controller.HandleCarEngineSound(player, velocity / carSettings.maxVelocity * settings.maxEnginePitch);
        myRoad.UpdateRoadVelocity(velocity, carSettings.maxVelocity);
    }
}
