using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>One paint on many parts: they change colour together.</summary>
public sealed class SharedPaint : Component, ITinted
{
    public required IReadOnlyList<ITinted> parts { get; init; }

    public Color Color
    {
        get;
        set
        {
            field = value;
            foreach (ITinted part in parts) part.Color = value;
        }
    } = Color.White;
}
