using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>A layer of the landscape behind the road. It drifts aside in bends, the faster the nearer it is, and repeats without end.</summary>
public sealed class ZezidOrorBackground : Component
{
    private const float FramesPerSecond = 60;
    private float startXPosition;

    /// <summary>Units of the view in a sixtieth of a second, in the sharpest bend at full speed.</summary>
    public required float backgroundSpeed { get; init; }

    /// <summary>Half the width after which the layer's art repeats itself.</summary>
    public required float maxXDistance { get; init; }
    public required ZezidOrorEntity car { get; init; }

    protected override void Created() => startXPosition = Transform.LocalPosition.X;

    protected override void LateFrame()
    {
        if (!car.controller.canTap) return;
        float bend = car.myRoad.roadCurveValue / car.settings.curveMaxAmplitude * car.velocity / car.settings.carSettings.maxVelocity;
        startXPosition -= backgroundSpeed * bend * World.Clock.DeltaTime * FramesPerSecond;
        if (MathF.Abs(startXPosition) >= maxXDistance) startXPosition -= MathF.CopySign(2 * maxXDistance, startXPosition);
        Transform.LocalPosition = Transform.LocalPosition with { X = startXPosition };
    }
}
