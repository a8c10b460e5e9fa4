using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Keeps a figure alive while nothing happens: it grows and shrinks by two percent.</summary>
public sealed class Breath : Component
{
    private const float Seconds = 2, Depth = .02f;

    /// <summary>Seconds by which this figure is ahead, so that two of them do not breathe as one.</summary>
    public float Lead { get; init; }

    protected override void Frame()
    {
        float breath = MathF.Sin((float)(World.Clock.UnscaledTime + Lead) * MathF.Tau / Seconds) * Depth;
        Transform.LocalScale = new Vector3(1 - breath / 2, 1 + breath, 1);
    }
}
