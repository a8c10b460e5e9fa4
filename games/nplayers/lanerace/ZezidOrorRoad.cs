using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The road as one player sees it: a triangle up to the horizon, whose tip a bend pulls aside.</summary>
public sealed class ZezidOrorRoad : Component
{
    public required ZezidOrorSettings settings { get; init; }

    /// <summary>The left edge at the near end, and the right edge at the height of the far end.</summary>
    public required Vector2 roadStart { get; init; }
    public required Vector2 roadEnd { get; init; }

    /// <summary>The lowest height at which anything is placed, far below the view.</summary>
    public required float roadBottomEnd { get; init; }

    // Places at the near end, from left to right.
    public required IReadOnlyList<float> lanes { get; init; }
    public required float leftSidePropsWay { get; init; }
    public required float rightSidePropsWay { get; init; }
    public required HalfField half { get; init; }

    /// <summary>The part of its width by which the far end is shifted.</summary>
    public float roadCurveValue { get; private set; }

    /// <summary>How far the surface has run, in road units.</summary>
    public float accumulatedTime { get; private set; }

    /// <summary>How far along the picture a height lies: 0 at the near end, 1 at the horizon.</summary>
    public float GetDepth(float yPosition) => Math.Clamp((yPosition - roadStart.Y) / (roadEnd.Y - roadStart.Y), 0, 1);

    /// <summary>The road's edges at a height, as parts of its width at the near end.</summary>
    public (float Left, float Right) GetXRatioInterval(float yPosition)
    {
        float c = GetDepth(yPosition), k = roadCurveValue * c * c;
        return (c / 2 + k, 1 - c / 2 + k);
    }

    /// <summary>Follows the road from a place at its near end up to a height.</summary>
    public float CalculateXPosition(float laneXPosition, float yPosition)
    {
        (float left, float right) = GetXRatioInterval(yPosition);
        float width = roadEnd.X - roadStart.X;
        return ZezidOrorMath.Remap(laneXPosition, roadStart.X, roadEnd.X, roadStart.X + left * width, roadStart.X + right * width);
    }

    /// <summary>The height at which something stands that is so far ahead of the car.</summary>
    public float GetYPosition(float ahead, float viewDistance) =>
        roadBottomEnd + settings.obstacleYPosition((viewDistance + ahead) / (2 * viewDistance)) * (roadEnd.Y - roadBottomEnd);

    public void UpdateRoadCurve(float curveValue) => roadCurveValue = curveValue;

    public void UpdateRoadVelocity(float velocity, float maxVelocity) =>
        accumulatedTime += ZezidOrorMath.Remap(velocity, 0, maxVelocity, 0, settings.maxRoadTimeScale) * World.Clock.DeltaTime;
}
