using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Turns both cannons, always at the same pace.</summary>
public sealed class CannonMovementHandler : Component
{
    /// <summary>Rounds a second.</summary>
    public required float spinSpeed { get; init; }

    /// <summary>Degrees of a round.</summary>
    public float multiplier { get; init; } = 360;

    /// <summary>1 is counter-clockwise.</summary>
    public int spiningDirection { get; init; } = 1;
    public required CannonSettings[] cannons { get; init; }

    /// <summary>Degrees that a barrel turns in a second.</summary>
    public float Pace => spinSpeed * multiplier * spiningDirection;

    /// <summary>Puts both barrels straight again.</summary>
    public void RestartMatch(float time)
    {
        foreach (CannonSettings cannon in cannons) VelmaroTween.RuotaZ(cannon.cannonObj.GameObject, 0, time).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
    }

    protected override void Frame()
    {
        foreach (CannonSettings cannon in cannons)
            if (cannon.canRotate) cannon.cannonObj.LocalAngle += Pace * World.Clock.DeltaTime;
    }
}
