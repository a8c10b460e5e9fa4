using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Turns a sphere that is seen from above as the way of its ball demands. It sits on the sphere.</summary>
public sealed class Rolling : Component
{
    private Quaternion turn = Quaternion.Identity;
    private Vector2 last;

    public required Transform Ball { get; init; }

    /// <summary>A ball may grow.</summary>
    public required float Radius { get; set; }

    /// <summary>The ball was carried somewhere: that does not count.</summary>
    public void Forget() => last = Ball.Position2;

    protected override void Started() => Forget();

    protected override void LateFrame()
    {
        Vector2 way = Ball.Position2 - last;
        float length = way.Length();
        if (length < 1e-4f) return;
        last += way;
        // Towards the eye is -z.
        turn = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(new Vector3(way.Y, -way.X, 0) / length, length / Radius) * turn);
        Transform.LocalRotation = turn;
    }
}
