using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

/// <summary>
/// A soft shadow on the ground of a scene with depth. It lies below its target, grows and fades as that rises, and gets long below a long
/// thing that falls over. The object's own size stays free for others.
/// </summary>
public sealed class OmbraDeformabile : Component
{
    private static readonly Picture blob = new("shadow/blob", 100, 100, static k =>
    {
        using var soft = new SKPaint { IsAntialias = true, Color = Palette.Ink, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5.5f) };
        k.Canvas.DrawCircle(0, 0, 36, soft);
    });
    private SpriteRenderer renderer = null!;

    public required Transform target { get; set; }

    /// <summary>Half the target's width.</summary>
    public float raggio { get; init; } = .5f;

    /// <summary>How far a thing reaches up from its place when it stands. Without it the target is a ball, whose place is its middle.</summary>
    public float altezza { get; init; }

    /// <summary>Which axis of the world points up, and where the ground lies on it.</summary>
    public Asse verticalAxis { get; init; } = Asse.Y;
    public float ground { get; set; }

    /// <summary>The height above the ground at which the shadow is twice as large and nearly gone.</summary>
    public float maxHeight { get; set; } = 10;
    public float intensita { get; set; } = .4f;
    public int order { get; init; }

    /// <summary>What shows the shadow.</summary>
    public GameObject ombraMesh => renderer.GameObject;

    protected override void Created() => renderer = GameObject.Child("ombraMesh").Add(new SpriteRenderer { Picture = blob, Order = order });

    protected override void LateFrame()
    {
        bool visible = target is { GameObject: { IsAlive: true, IsActive: true } };
        ombraMesh.SetActive(visible);
        if (!visible) return;
        Vector3 foot = target.Position, body = target.Up * altezza, lying = body.AzzeraAsse(verticalAxis), up = verticalAxis.ToVector3();
        float lowest = altezza == 0 ? foot.Along(verticalAxis) - raggio : MathF.Min(foot.Along(verticalAxis), (foot + body).Along(verticalAxis));
        float high = Math.Clamp((lowest - ground) / maxHeight, 0, 1);
        Transform.Position = (foot + lying / 2).Modifica(verticalAxis, ground);
        Transform mesh = ombraMesh.Transform;
        // The sprite's plane is the ground, its y the direction in which the target lies.
        mesh.Rotation = Rotations.Look(-up, lying.LengthSquared() > 1e-6f ? lying : verticalAxis == Asse.Z ? Vector3.UnitY : Vector3.UnitZ);
        // The blob fades out towards its edge, so it reaches further than what throws it.
        float width = raggio * 2.8f * (1 + high);
        mesh.LocalScale = new(width, width + lying.Length() * (1 + high), 1);
        renderer.Color = Color.White.WithAlpha(intensita * (1 - high * .85f));
    }
}
