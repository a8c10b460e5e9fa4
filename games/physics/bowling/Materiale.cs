using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>One paint on many parts: they change colour together.</summary>
public sealed class Materiale : Component, ITinted
{
    public required IReadOnlyList<ITinted> parti { get; init; }

    public Color Color
    {
        get;
        set
        {
            field = value;
            foreach (ITinted parte in parti) parte.Color = value;
        }
    } = Color.White;
}
