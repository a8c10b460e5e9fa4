using System.Numerics;

namespace Doravix.Engine;

/// <summary>A fading tail behind a moving object.</summary>
public sealed class TrailRenderer : Visual
{
    /// <summary>Seconds until a point of the tail is gone.</summary>
    public float Time { get; set; } = .5f;
    public float StartWidth { get; set; } = .3f;
    public float EndWidth { get; set; }
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.Clear;
    public bool IsEmitting { get; set; } = true;

    public override Bounds Bounds => new(Transform.Position2, Transform.Position2);

    public void Clear() { }

    internal override void Draw(Painter painter) { }
}
