using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>An expression that can be stopped anywhere between sleepy, friendly and fierce. Several images may wear it.</summary>
public sealed class ScrubbedFace : Component
{
    private const int Steps = 24;

    private static readonly Picture[] frames = [.. Enumerable.Range(0, Steps + 1).Select(i => DifficultyArt.Expression(i / (float)Steps))];

    public required IReadOnlyList<Image> Wearers { get; init; }

    /// <summary>From 0, sleepy, to 1, fierce.</summary>
    public float At
    {
        get;
        set
        {
            field = value;
            Picture now = frames[(int)MathF.Round(Math.Clamp(value, 0, 1) * Steps)];
            foreach (Image image in Wearers) image.Picture = now;
        }
    }
}
