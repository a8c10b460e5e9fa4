using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>
/// Looks for a straight shot at the goal, then for one off a side of the pitch, then for a push forwards. The weaker it is, the further beside
/// it flicks.
/// </summary>
public sealed class SoccerBot : Component
{
    private const float ThinkSeconds = 2, GlanceSeconds = .9f, PathMargin = .1f, ToFarthest = .75f, LeastForce = .3f;

    public required SoccerBall ball { get; init; }

    /// <summary>Three places in the goal that it shoots at.</summary>
    public required IReadOnlyList<Vector2> goals { get; init; }

    /// <summary>Layers that are in the way of caps and ball; the ball's own is not among them.</summary>
    public required int rayMask { get; init; }

    /// <summary>From the middle to the sides of the pitch.</summary>
    public required float wall { get; init; }
    public required IReadOnlyList<SoccerPlayer> players { get; init; }

    /// <summary>A side gives back less than it gets: how much earlier a ball has to meet it that comes straight across.</summary>
    public required float wallKickUpCorrection { get; init; }

    /// <summary>The least score of a shot that is worth trying.</summary>
    public required float minimumScore { get; init; }

    /// <summary>Up to how many degrees it flicks beside its aim.</summary>
    public required float easyAngleRange { get; init; }
    public required float mediumAngleRange { get; init; }
    public required float hardAngleRange { get; init; }
    public required float onlineAngleRange { get; init; }
    public required Func<Difficulty> difficulty { get; init; }

    /// <summary>Towards the goal that it attacks.</summary>
    private Vector2 Forward => new(0, players[0].player.ToForward());

    public void Play() => Run(PlayRoutine());

    /// <summary>The best shot as things lie now, and its force.</summary>
    public (Kick Kick, float Force) Choose()
    {
        foreach (Func<List<Kick>> list in (Func<List<Kick>>[])[GetDirectKickList, GetWallKickList, GetForwardKickList])
        {
            List<Kick> kicks = list();
            if (kicks.Count > 0 && kicks[0].score > minimumScore) return (kicks[0], kicks[0].player.maxThrowForce);
        }
        return GetHopefulKick();
    }

    /// <summary>Nothing is in the lane of a cap that goes there.</summary>
    public bool CheckPlayerPathEmpty(SoccerPlayer player, Vector2 final)
    {
        (Vector2 from, float r) = (player.position, player.radius);
        Vector2 way = Unit(final - from);
        float length = MathF.Max(0, Vector2.Distance(final, from) - 2 * r - PathMargin);
        return IsFree(from + way * r + Rotations.Rotate(way, 90) * r, way, length) && IsFree(from + way * r + Rotations.Rotate(way, -90) * r, way, length);
    }

    public bool CheckBallPathEmpty(Vector2 from, Vector2 to) => IsFree(from, to - from, Vector2.Distance(from, to));

    public Kick GetPlayerDirectKick(SoccerPlayer player, Vector2 goal) => Try(player, Unit(goal - ball.position));

    public List<Kick> GetDirectKickList() =>
        Sorted(goals.Where(goal => CheckBallPathEmpty(ball.position, goal)).SelectMany(goal => players.Select(p => GetPlayerDirectKick(p, goal))));

    /// <summary>Where the ball has to meet a side to come off it into the goal.</summary>
    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    public Vector2 GetWallKickHitpoint(Vector2 goal, int side)
    {
        Vector2 from = ball.position;
        float x = side * (wall - ball.radius), y = goal.Y + (goal.X - x) * (from.Y - goal.Y) / (goal.X + from.X - 2 * x);
        Vector2 way = Unit(new Vector2(x, y) - from);
        return new Vector2(x, y) - Forward * (wallKickUpCorrection * way.X * side);
    }

    public Kick GetPlayerWallKick(SoccerPlayer player, Vector2 goal, Vector2 hitpoint)
    {
        Kick kick = Try(player, Unit(hitpoint - ball.position));
        return !kick.IsNone && CheckBallPathEmpty(ball.position, hitpoint) && CheckBallPathEmpty(hitpoint, goal) ? kick : new(player, default, 0);
    }

    /// <summary>Only the first cap knows this trick.</summary>
    public List<Kick> GetWallKickList() =>
        Sorted(new[] { -1, 1 }.SelectMany(side => goals.Select(goal => GetPlayerWallKick(players[0], goal, GetWallKickHitpoint(goal, side)))));

    public Kick GetPlayerForwardKick(SoccerPlayer player) => Try(player, Forward);

    public List<Kick> GetForwardKickList() => Sorted(players.Select(GetPlayerForwardKick));

    /// <summary>Flicks, more or less into the direction that was meant.</summary>
    public void BotKick(SoccerPlayer player, Vector2 direction, float force)
    {
        float range = difficulty().Choose(easyAngleRange, mediumAngleRange, hardAngleRange, onlineAngleRange);
        player.Throw(Rotations.Rotate(direction, World.Random.Between(-range, range)), force);
    }

    private IEnumerator PlayRoutine()
    {
        yield return Wait.Seconds(ThinkSeconds - GlanceSeconds);
        (Kick kick, float force) = Choose();
        // Its cap looks at the ball first, so that people see it coming.
        kick.player.OpenEyes();
        yield return Wait.Seconds(GlanceSeconds);
        BotKick(kick.player, kick.direction, force);
    }

    /// <summary>A flick of a cap that sends the ball on this way.</summary>
    private Kick Try(SoccerPlayer player, Vector2 way)
    {
        Vector2 final = ball.position - way * (ball.radius + player.radius), direction = Unit(final - player.position);
        float score = Vector2.Dot(direction, way);
        return score >= minimumScore && CheckPlayerPathEmpty(player, final) ? new(player, direction, score) : new(player, default, 0);
    }

    private (Kick, float) GetHopefulKick()
    {
        bool isToBall = World.Random.NextSingle() < ToFarthest;
        SoccerPlayer player = isToBall ? players.MaxBy(p => MathF.Abs(p.position.X - ball.position.X))! : players[World.Random.Next(players.Count)];
        Vector2 direction = isToBall
            ? Unit(ball.position - Forward * (ball.radius + 2 * player.radius) - player.position)
            : Unit(new(World.Random.Between(-1, 1), World.Random.Between(-1, 1)));
        return (new(player, direction, 0), World.Random.Between(LeastForce, 1) * player.maxThrowForce);
    }

    private bool IsFree(Vector2 from, Vector2 way, float length) => World.Physics2D.Raycast(from, way, length, rayMask) is null;
    private static List<Kick> Sorted(IEnumerable<Kick> kicks) => [.. kicks.Where(static kick => !kick.IsNone).OrderByDescending(static kick => kick.score)];
    private static Vector2 Unit(Vector2 way) => way.LengthSquared() < 1e-10f ? Vector2.Zero : Vector2.Normalize(way);
}
