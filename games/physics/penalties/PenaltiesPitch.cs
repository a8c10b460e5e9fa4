using System.Numerics;

namespace Harrowmint.Doravix.Rigori;

/// <summary>Measures of the penalty area, in world units from the middle of the view.</summary>
public static class PenaltiesPitch
{
    public const float GoalHalfWidth = 6.6f, GoalLine = 5.2f, Bar = 11.6f;
    public const float BallRadius = 1.65f, KeeperSize = 6;

    /// <summary>Where the ball waits, and which heights it and the keeper reach in the goal.</summary>
    public const float Spot = -7.6f, ShotHeight = 8.6f, KeeperHeight = 7.7f;

    /// <summary>From the middle to the shots beside the keeper, and to those beside the goal.</summary>
    public const float Side = 4.3f, Wide = 8;
    public static readonly Vector2 Field = new(17, 30.2f);
}
