using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Makes a child of a camera with depth fill its view, whatever the screen: backdrops, veils. The child has to be two units wide and high.
/// </summary>
public sealed class AspectRatioScala : Component
{
    /// <summary>How far before the camera the object stands.</summary>
    public float distanza { get; set; } = 100;

    /// <summary>Covers the view without giving up its own proportions.</summary>
    public bool rapportoQuadrato { get; init; }

    public void Scala()
    {
        if (GameObject.GetInParents<Camera>() is not { } camera) return;
        Vector2 half = camera.HalfSize * (camera.Orthographic ? 1 : distanza);
        Transform.LocalPosition = new(0, 0, distanza);
        Transform.LocalScale = rapportoQuadrato ? new(MathF.Max(half.X, half.Y)) : new(half, half.Y);
    }

    protected override void LateFrame() => Scala();
}
