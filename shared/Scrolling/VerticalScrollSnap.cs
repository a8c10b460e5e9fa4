using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.View.ScrollSnap;

public sealed class VerticalScrollSnap : ScrollSnapBase
{
    private static readonly Curve cubicOut = new(new(0, 0, 3, 3), new(1, 1));

    protected override bool ValidateScrollView() => scrollRect.Vertical;

    protected override Tween TweenToTargetPosition(Vector3 targetPosition, float duration) =>
        VelmaroTween.MuoviY(scrollRect.Content.GameObject, targetPosition.Y, duration).SetLocalCoordinate(true).SetCurvaAnimazione(cubicOut);
}
