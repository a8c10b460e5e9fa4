using System.Numerics;

namespace Doravix.Engine;

/// <summary>A finger on an element of the interface.</summary>
public readonly record struct PointerEvent(Finger Finger, UiBox Target)
{
    public Vector2 Position => Finger.Position;
}
