using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>How a ball on a table, seen from above, has turned on its way. The eye looks from +z.</summary>
internal sealed class BallTurn(Transform ball)
{
    private Vector2 last = ball.Position2;

    public Quaternion Turn { get; private set; } = Quaternion.Identity;

    /// <summary>The ball was carried somewhere: that does not count.</summary>
    public void Forget() => last = ball.Position2;

    /// <summary>Its first side is up again.</summary>
    public void Straighten()
    {
        Turn = Quaternion.Identity;
        Forget();
    }

    /// <summary>Takes in how far the ball has come. False if it has hardly moved.</summary>
    public bool Follow(float radius)
    {
        Vector2 way = ball.Position2 - last;
        float length = way.Length();
        if (length < 1e-4f) return false;
        last += way;
        Turn = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(new Vector3(-way.Y, way.X, 0) / length, length / radius) * Turn);
        return true;
    }
}
