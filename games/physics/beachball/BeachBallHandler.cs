using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>The ball that floats between the goals, and is not at ease near either.</summary>
public sealed class BeachBallHandler : Component, ITriggers2D
{
    private const int InTheAir = 30;
    private const float Danger = 2.4f, Safe = 3.6f, LeapHeight = 1.7f, LeapWay = 2.6f, SpinSeconds = 1, PushBack = 9, FeelingSeconds = 1;
    private float targetRotationValue;
    private bool isInDanger;

    public BallHitController controller => field ??= GameObject.NeedInParents<BallHitController>();

    /// <summary>The part that spins.</summary>
    public required GameObject ballIcon { get; init; }
    public required SortingGroup group { get; init; }
    public required Body2D beachBallRigidbody { get; init; }
    public required Collider2D beachBallCollider { get; init; }
    public required float timeToScaleDown { get; init; }
    public required float timeToScaleBack { get; init; }

    /// <summary>Degrees that a hit turns it.</summary>
    public float spinValue { get; init; } = 30;
    public required float rotationFriction { get; init; }
    public required Curve animationCurve { get; init; }
    public required Eyes eyes { get; init; }

    /// <summary>Whose sponge hit it last.</summary>
    public Player? lastPlayerTouch { get; set; }
    public Vector2 Position => beachBallRigidbody.Position;

    /// <param name="normal">From the ball to the sponge.</param>
    public void Hit(Player player, Vector2 normal)
    {
        lastPlayerTouch = player;
        targetRotationValue += spinValue * rotationFriction * (normal.X * normal.Y > 0 ? -1 : 1);
        VelmaroTween.RuotaZ(ballIcon, targetRotationValue, SpinSeconds).SetCurvaAnimazione(animationCurve);
        VelmaroTween.Punch(eyes.GameObject, 1.25f, 1, .2f);
    }

    /// <summary>Out of the pool: up, and away.</summary>
    /// <param name="end">-1 over red's edge, 1 over blue's.</param>
    public void Leap(int end)
    {
        beachBallCollider.Enabled = false;
        group.Order += InTheAir;
        beachBallRigidbody.Velocity = new(0, end * LeapWay / timeToScaleDown);
        eyes.Feel(Mood.Shocked, FeelingSeconds);
        VelmaroTween.Scala(GameObject, LeapHeight, timeToScaleDown * .4f).SetCurvaAnimazione(CurvaAnimazione.Logaritmica())
            .SetOnComplete(() => VelmaroTween.Scala(GameObject, 0, timeToScaleDown * .6f).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()));
    }

    /// <summary>Comes back to the middle.</summary>
    public void RestartMatch()
    {
        bool leapt = !beachBallCollider.Enabled;
        beachBallCollider.Enabled = false;
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            if (leapt) group.Order -= InTheAir;
            VelmaroTween.Cancella(GameObject, TipoTween.Scala);
            (beachBallRigidbody.Velocity, beachBallRigidbody.Position, isInDanger) = (Vector2.Zero, Vector2.Zero, false);
            beachBallCollider.Enabled = true;
            VelmaroTween.Scala(GameObject, 1, timeToScaleBack).SetFrom(Vector3.Zero).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }, controller.timeToReArmCannon);
    }

    /// <summary>A goal counts for whoever drove the ball there. A ball that drifts into the own one is washed back.</summary>
    public void TriggerStay(Collider2D own, Collider2D other)
    {
        if (own != beachBallCollider || other.GameObject.Get<GoalBehaviour>() is not { } goal || controller.Goal(goal.isRed)) return;
        beachBallRigidbody.Velocity += new Vector2(0, (goal.isRed ? PushBack : -PushBack) * World.Clock.PhysicsStep);
    }

    protected override void Frame()
    {
        float left = BeachBallPool.GoalLine - MathF.Abs(Position.Y);
        if (!beachBallCollider.Enabled) return;
        if (isInDanger && left > Safe)
        {
            eyes.Feel(Mood.Joy, FeelingSeconds);
            Sounds.Groan.Play(volume: .6f);
        }
        isInDanger = left < (isInDanger ? Safe : Danger);
        eyes.Mood = isInDanger ? Mood.Shocked : Mood.Happy;
    }
}
