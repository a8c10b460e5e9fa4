using System.Numerics;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Measures of the puppet theatre, in world units.</summary>
internal static class Stage
{
    /// <summary>What the camera shows.</summary>
    public static readonly Vector2 View = new(12.4f, 22);

    // From wall to wall, and from the boards to the sky.
    public const float HalfWidth = 6, Floor = -5.7f, Sky = 8.3f;
    public const float Height = Sky - Floor, Middle = (Sky + Floor) / 2;

    /// <summary>The goals take the rest up to the walls, except on the beach.</summary>
    public const float GoalLine = 4.85f;
}
