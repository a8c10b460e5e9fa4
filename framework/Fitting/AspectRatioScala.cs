using System.Numerics;
using Doravix.Engine;

/// <summary>
/// Makes a child of a camera with depth fill its view, whatever the screen, just in front of it: frames, veils. The child has to be two
/// units wide and high.
/// </summary>
public sealed class AspectRatioScala : Component
{
    /// <summary>Whether it follows changes of the view.</summary>
    public bool attivo { get; set; } = true;

    /// <summary>Covers the view without giving up its own proportions.</summary>
    public bool rapportoQuadrato { get; init; }

    /// <summary>How far it stands beyond the nearest thing that the camera can show.</summary>
    public float distanzaDaNearClipPlane { get; set; } = .001f;

    public void Scala()
    {
        if (GameObject.GetInParents<Camera>() is not { } camera) return;
        float distance = camera.Near + distanzaDaNearClipPlane;
        Vector2 half = camera.HalfSize * distance;
        Transform.LocalPosition = new(0, 0, distance);
        Transform.LocalScale = rapportoQuadrato ? new(MathF.Max(half.X, half.Y)) : new(half, half.Y);
    }

    protected override void Started() => Scala();

    protected override void LateFrame()
    {
        if (attivo) Scala();
    }
}
