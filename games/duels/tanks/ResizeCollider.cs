using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

/// <summary>Fits a touch area to two corners that are only known once the screen is laid out.</summary>
public sealed class ResizeCollider : Component
{
    private const float WidthPart = .4f, HeightPart = .5f;

    /// <summary>The box of its own object, unless it was given another.</summary>
    public BoxCollider boxCollider { get => field ??= GameObject.Need<BoxCollider>(); set; }
    public required Transform verticeAltoSinistra { get; init; }
    public required Transform verticeBassoDestra { get; init; }

    public void Resize()
    {
        Vector2 high = verticeAltoSinistra.Position2, low = verticeBassoDestra.Position2;
        boxCollider.Size = new(WidthPart * (low.X - high.X), HeightPart * (high.Y - low.Y));
    }

    /// <summary>Goes back to the box of its own object.</summary>
    public void Reset() => boxCollider = GameObject.Need<BoxCollider>();

    protected override void Started() => this.InvokeNextFrame(Resize);
}
