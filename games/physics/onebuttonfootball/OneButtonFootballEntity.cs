using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>
/// An inflatable man on a round foot. It always comes upright again, jumps to where it leans, and swings a heavy boot on a hinge, so that the
/// boot hands its speed on to whatever it meets.
/// </summary>
public abstract class OneButtonFootballEntity : Component, IOneButtonFootballResettable, IContacts2D
{
    private const float LeastUpright = .15f;

    /// <summary>What touches it from this far below carries it: others and goals can be jumped off too.</summary>
    private const float Below = .5f;

    /// <summary>Degrees a second that the hinge gives the leg at most.</summary>
    private const float FastestLeg = 1500;
    private double carriedAt = double.NegativeInfinity;
    private Vector2 startPosition, legStart;

    private protected OneButtonFootballEntity(TubeMan man) => (Man, jumpCooldown) = (man, man.JumpPause);

    public TubeMan Man { get; }
    public Body2D myRigidbody => Man.Body;
    public bool isLeft => Man.IsLeft;

    /// <summary>Least seconds between two jumps.</summary>
    protected float jumpCooldown { get; set; }

    public Player myPlayer => isLeft ? Player.RED : Player.BLUE;
    public abstract bool isBot { get; }
    public bool isGrounded => World.Clock.Time - carriedAt < 2 * World.Clock.PhysicsStep;
    public bool isJumping { get; protected set; }

    /// <summary>How far the leg is swung: 0 hangs, -90 points to the enemy.</summary>
    public float legAngle { get; protected set; }

    public OneButtonFootballController oneButtonFootballController => field ??= GameObject.NeedInParents<OneButtonFootballController>();
    protected Vector2 jumpForceRange { get; private set; }

    /// <summary>1 if it kicks to the right.</summary>
    public float Forward => isLeft ? 1 : -1;

    public void LoadMode(OneButtonFootballMode mode) => jumpForceRange = Man.Jumps[mode];
    public void Register() => oneButtonFootballController.AddResettable(this);
    public void Initialize() => myRigidbody.AngularVelocity = World.Random.Between(-Man.InitialSpin, Man.InitialSpin);

    public virtual void Reset()
    {
        StopAllRoutines();
        (isJumping, legAngle) = (false, 0);
        Put(myRigidbody, startPosition);
        Put(Man.Leg, legStart);
        Man.Look.Inflate();
    }

    void IContacts2D.ContactEnter(in Contact2D contact)
    {
        Man.Look.Bump(contact);
        if (!Carries(contact)) return;
        carriedAt = World.Clock.Time;
        isJumping = false;
    }

    void IContacts2D.ContactStay(in Contact2D contact)
    {
        if (Carries(contact)) carriedAt = World.Clock.Time;
    }

    protected override void Created() => oneButtonFootballController.onModeSelected.Wire(LoadMode);

    protected override void Started()
    {
        (startPosition, legStart) = (myRigidbody.Position, Man.Leg.Position);
        Register();
    }

    protected override void PhysicsStep()
    {
        if (isGrounded) ComeUpright();
        float missing = -legAngle * Forward - Man.Hinge.Angle;
        Man.Hinge.MotorSpeed = Math.Clamp(missing / World.Clock.PhysicsStep, -FastestLeg, FastestLeg);
    }

    /// <summary>Off along its own axis, the less the further it leans.</summary>
    /// <param name="air">The part of its strength that it has.</param>
    protected void LeaveGround(float air = 1)
    {
        oneButtonFootballController.PlayAudio(oneButtonFootballController.playerJumpSound);
        Vector2 up = myRigidbody.Transform.Up.AsVector2();
        float force = World.Random.Between(jumpForceRange.X, jumpForceRange.Y) * Math.Clamp(up.Y, LeastUpright, 1) * air;
        myRigidbody.Impulse(up * force);
        myRigidbody.AngularVelocity += World.Random.Between(-Man.JumpSpin, Man.JumpSpin);
        Man.Look.Jump();
    }

    private void ComeUpright()
    {
        float lean = MathF.IEEERemainder(myRigidbody.Angle, 360);
        myRigidbody.AngularVelocity -= lean / 180 * Man.Righting;
        myRigidbody.Push(new((startPosition.X - myRigidbody.Position.X) * Man.Homing * myRigidbody.Mass, 0));
    }

    private static bool Carries(in Contact2D contact) => contact.Normal.Y > Below;

    private static void Put(Body2D body, Vector2 place) => (body.Position, body.Angle, body.Velocity, body.AngularVelocity) = (place, 0, Vector2.Zero, 0);
}
