using System.Numerics;

namespace Harrowmint.Doravix.Pinball;

/// <summary>Measures of the table, in world units from its middle. Both ends are alike, turned by half a turn.</summary>
internal static class PinballTable
{
    public const float ViewWidth = 6.86f, ViewHeight = 12.2f;
    public const float HalfWidth = 3.05f, BallRadius = .29f;

    /// <summary>Where the ball is lost.</summary>
    public const float EndLine = 5.6f;

    // The shoulders, and how far an arm reaches from there. Between two raised arms a ball just slips through, so that nobody can shut the door.
    public const float ShoulderX = 1.9f, ShoulderY = 4.35f, ArmLength = 1.36f, ArmRadius = .2f;

    /// <summary>Degrees by which arms hang at rest, and by which raised ones still slope: no ball lies down on them.</summary>
    public const float Hanging = 40, Raised = 5;

    /// <summary>Where they end: a little above the arms, so that no ball lodges between the two.</summary>
    private const float Step = 3.85f;

    /// <summary>Half the width behind the arms, which must not rub against it.</summary>
    private const float Shaft = ShoulderX + ArmRadius + .05f;

    /// <summary>Where the sides begin to lead to the arms.</summary>
    public const float Funnel = 2.9f;
    public const float GhostPlace = 1.5f, GhostRadius = .62f, PostRadius = .26f;

    /// <summary>Round rubbers in red's half; blue's lie opposite. The one in the middle is a little off it: no ball falls straight through.</summary>
    public static readonly Vector2[] Posts = [new(.1f, -2.75f), new(-1.75f, -1.7f), new(1.75f, -1.7f)];

    /// <summary>The right side of red's half, from the middle to behind the end.</summary>
    public static readonly Vector2[] Side =
    [
        new(HalfWidth, 0), new(HalfWidth, -Funnel), new(Shaft, -Step), new(Shaft, -ShoulderY - .3f), new(ShoulderX - .3f, -EndLine - 2),
    ];
}
