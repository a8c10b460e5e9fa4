using System.Numerics;

/// <summary>The strongest motion of a hand's last moments. Hands slow down before they let go, and the swing still counts.</summary>
public struct Swing
{
    private const float MemorySeconds = .12f;
    private float strength;
    private double rememberedAt;

    public Vector2 Way { get; private set; }

    /// <param name="strength">What makes one motion count more than another.</param>
    public void Remember(Vector2 way, float strength, double time)
    {
        if (strength > this.strength || time - rememberedAt > MemorySeconds) (Way, this.strength, rememberedAt) = (way, strength, time);
    }

    /// <summary>The hand takes something new.</summary>
    public void Forget() => (Way, strength) = (Vector2.Zero, 0);
}
