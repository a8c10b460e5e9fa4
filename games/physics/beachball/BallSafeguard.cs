using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Fetches a ball that got out of the pool. Over an end it may still be a goal.</summary>
public sealed class BallSafeguard : Component
{
    private bool ballHasLeft;

    private BallHitController controller => field ??= GameObject.NeedInParents<BallHitController>();
    public required BeachBallHandler ball { get; init; }

    protected override void Frame()
    {
        if (!controller.inited) return;
        bool isOutside = !BeachBallPool.Water.Contains(ball.Position);
        if (isOutside && !ballHasLeft && ball.beachBallCollider.Enabled)
        {
            bool isAtEnd = MathF.Abs(ball.Position.X) < BeachBallPool.Water.Max.X;
            if (!isAtEnd || !controller.Goal(isRedGoal: ball.Position.Y < 0)) ball.RestartMatch();
        }
        ballHasLeft = isOutside;
    }
}
