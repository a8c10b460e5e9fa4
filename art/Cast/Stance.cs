namespace Doravix.Art;

/// <summary>How a person seen from the side holds something. Places are those of the hands, in the person's box; it looks to the right.</summary>
/// <param name="Turn">Degrees by which the thing is turned, clockwise; at 0 it points up.</param>
/// <param name="Behind">The back hand holds it, behind the body.</param>
/// <param name="Lean">Degrees by which the upper body leans forwards.</param>
public readonly record struct Stance(float X, float Y, float BackX, float BackY, float Turn, float Lean = 0, bool Behind = false)
{
    /// <summary>Beside the shoulder, ready.</summary>
    public static readonly Stance Ready = new(29, 17, -31, 12, -16, Behind: true);

    /// <summary>High above the head.</summary>
    public static readonly Stance Raised = new(-4, -38, -20, -32, -30, -8);

    /// <summary>At the end of a blow to the front.</summary>
    public static readonly Stance Struck = new(26, 12, 14, 20, 74, 12);

    /// <summary>With empty hands, thrown up.</summary>
    public static readonly Stance Startled = new(34, -22, -34, -22, 0, -6);
}
