using Doravix.Engine;

namespace Harrowmint.Doravix.Fishing;

/// <summary>The foam at both shores, which rises and falls without end.</summary>
public sealed class Mare : Component
{
    private const float Swell = .45f;

    /// <summary>Seconds of a rise, and of a fall.</summary>
    public float velocitaMare { get; init; } = 5;
    public required IReadOnlyList<Transform> foams { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float valoreBlendShape { get; private set; }

    protected override void Started() => Wave(0);

    private void Wave(float from) => VelmaroTween.Valore(GameObject, from, 1 - from, velocitaMare).SetCurvaAnimazione(CurvaAnimazione.Smooth())
        .SetOnUpdate(value =>
        {
            valoreBlendShape = value;
            foreach (Transform foam in foams) foam.LocalScale = new(1, 1 + Swell * value, 1);
        }).SetOnComplete(() => Wave(1 - from));
}
