using System.Numerics;
using Doravix.Engine;

/// <summary>Makes a sliced sprite as wide as two points are apart: bands, beams, planks.</summary>
public sealed class SpriteStretcher : Component
{
    private SpriteRenderer spriteRenderer = null!;

    public required Transform vincoloA { get; set; }
    public required Transform vincoloB { get; set; }

    /// <summary>What the width loses at its ends together.</summary>
    public float offset { get; set; }
    public float modificatoreScala { get; set; } = 1;

    /// <summary>Follows the points. Otherwise it is stretched at its start, if at all, and by <see cref="Allunga"/>.</summary>
    public bool onUpdate { get; init; } = true;
    public bool onStart { get; init; } = true;

    protected override void Created() => spriteRenderer = GameObject.Need<SpriteRenderer>();

    protected override void Started()
    {
        if (onStart) Allunga();
    }

    protected override void LateFrame()
    {
        if (onUpdate) Allunga();
    }

    public void Allunga()
    {
        float width = Vector3.Distance(vincoloA.Position, vincoloB.Position) * modificatoreScala - offset;
        spriteRenderer.Area = new(MathF.Max(width, 0), (spriteRenderer.Area ?? spriteRenderer.LocalSize).Y);
    }
}
