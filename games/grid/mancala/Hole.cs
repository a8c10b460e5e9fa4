using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Mancala;

/// <summary>A pit or a store. It draws its balls together until they lie still, and tells how many it has.</summary>
public sealed class Hole : Component
{
    private const float FlashSeconds = .35f, SecondsToRest = .08f, MostSeconds = 2;
    private readonly List<Ball> gathered = [];
    private float currentTime = 1, awake, still;
    private bool isResting = true;

    public required int index { get; init; }
    public required Player player { get; init; }
    public bool isMancala => Board.IsStore(index);

    /// <summary>Balls gather along a line: half its length, to both sides of the middle.</summary>
    public required float reach { get; init; }

    /// <summary>Over this distance the pull reaches its full strength.</summary>
    public required float radius { get; init; }
    public required float collisionRadius { get; init; }
    public required SpriteRenderer border { get; init; }

    /// <summary>Only on pits.</summary>
    public TextRenderer? countText { get; init; }

    /// <summary>What the rim looks like when nothing happens.</summary>
    public Color Rim { get; set; }

    public IReadOnlyList<Ball> balls => gathered;
    public int ballsInsideCount { get; private set; }

    /// <summary>Told when more balls lie here than before, and how many.</summary>
    public event Action<Hole, int>? Caught;

    /// <summary>Balls are still on their way here.</summary>
    public bool IsAwaiting
    {
        get
        {
            foreach (Ball ball in gathered)
                if (ball.isBallMovingToHole()) return true;
            return false;
        }
    }

    public void AddBall(Ball ball)
    {
        gathered.Add(ball);
        ball.SetCurrentHole(this);
        (isResting, awake, still) = (false, 0, 0);
        foreach (Ball other in gathered) other.Wake();
    }

    /// <summary>Gives all its balls away.</summary>
    public Ball[] TakeBalls()
    {
        Ball[] all = [.. gathered];
        gathered.Clear();
        isResting = true;
        return all;
    }

    /// <summary>The place to which a ball is drawn.</summary>
    public Vector2 GetClosestPoint(Vector2 position)
    {
        Vector2 middle = Transform.Position2;
        return middle with { X = Math.Clamp(position.X, middle.X - reach, middle.X + reach) };
    }

    protected override void PhysicsStep()
    {
        if (isResting) return;
        float seconds = World.Clock.PhysicsStep;
        bool isStirring = false;
        foreach (Ball ball in gathered) isStirring |= ball.GoToCenter(seconds);
        awake += seconds;
        still = isStirring ? 0 : still + seconds;
        if (still < SecondsToRest && awake < MostSeconds) return;
        isResting = true;
        foreach (Ball ball in gathered) ball.Rest();
    }

    protected override void Frame()
    {
        int inside = 0;
        foreach (Ball ball in gathered)
            if (ball.IsCloseToHole) inside++;
        if (inside != ballsInsideCount)
        {
            int more = inside - ballsInsideCount;
            ballsInsideCount = inside;
            if (countText is not null) countText.Text = $"{inside}";
            if (more > 0)
            {
                currentTime = 0;
                Caught?.Invoke(this, more);
            }
        }
        currentTime = MathF.Min(1, currentTime + World.Clock.DeltaTime / FlashSeconds);
        border.Color = Color.Lerp(Color.White, Rim, currentTime);
    }
}
