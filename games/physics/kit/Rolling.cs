using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Turns a sphere that is seen from above as the way of its ball demands. It sits on the sphere.</summary>
public sealed class Rolling : Component
{
    private BallTurn roll = null!;

    public required Transform Ball { get; init; }

    /// <summary>A ball may grow.</summary>
    public required float Radius { get; set; }

    /// <summary>The ball was carried somewhere: that does not count.</summary>
    public void Forget() => roll.Forget();

    protected override void Created() => roll = new(Ball);
    protected override void Started() => Forget();

    protected override void LateFrame()
    {
        if (!roll.Follow(Radius)) return;
        // For solids, -z is towards the eye.
        Transform.LocalRotation = roll.Turn with { X = -roll.Turn.X, Y = -roll.Turn.Y };
    }
}
