using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Views;

/// <summary>Lies always at the same distance from another object and turns with it, as a shadow does.</summary>
public sealed class ShadowBehaviour : Component
{
    private Vector3 offset;

    public required Transform _parentTransform { get; init; }

    protected override void Created() => offset = Transform.Position - _parentTransform.Position;

    protected override void Frame()
    {
        if (!_parentTransform.GameObject.IsAlive) return;
        (Transform.Position, Transform.Rotation) = (_parentTransform.Position + offset, _parentTransform.Rotation);
    }
}
