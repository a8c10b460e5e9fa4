using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>What a player is made of, and how that moves.</summary>
public sealed record TubeMan
{
    public required Body2D Body { get; init; }
    public required Body2D Leg { get; init; }
    public required HingeJoint2D Hinge { get; init; }
    public required TubeLook Look { get; init; }
    public required bool IsLeft { get; init; }

    /// <summary>Least and greatest impulse of a jump, for each arena.</summary>
    public required IReadOnlyDictionary<OneButtonFootballMode, Vector2> Jumps { get; init; }

    /// <summary>Least seconds between two jumps of a person's.</summary>
    public required float JumpPause { get; init; }

    /// <summary>Degrees a second: the most that a kick-off and a jump set it spinning.</summary>
    public required float InitialSpin { get; init; }
    public required float JumpSpin { get; init; }

    /// <summary>How strongly it comes upright while something carries it.</summary>
    public required float Righting { get; init; }

    /// <summary>Units a second squared for each unit that it is away from its place: a team does not end as one knot.</summary>
    public required float Homing { get; init; }
}
