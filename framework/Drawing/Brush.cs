using System.Numerics;
using Doravix.Engine;

/// <summary>Leaves paint on a floor wherever its object goes. It grows with the object.</summary>
public sealed class Brush : Component
{
    private Vector2? before;

    public required CameraDrawTexture canvas { get; init; }
    public required Color colore { get; set; }
    public float larghezza { get; set; } = 1;

    protected override void OnEnabled() => before = null;

    protected override void LateFrame()
    {
        Vector2 now = Transform.Position2;
        if (now == before) return;
        canvas.Paint(before ?? now, now, larghezza * MathF.Abs(Transform.WorldScale.X), colore);
        before = now;
    }
}
