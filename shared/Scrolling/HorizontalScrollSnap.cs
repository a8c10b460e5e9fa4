using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.View.ScrollSnap;

public sealed class HorizontalScrollSnap : ScrollSnapBase
{
    private static readonly Curve cubicInOut = new(new(0, 0), new(.5f, .5f, 3, 3), new(1, 1));

    protected override bool ValidateScrollView() => scrollRect.Horizontal;

    protected override Tween TweenToTargetPosition(Vector3 targetPosition, float duration) =>
        VelmaroTween.MuoviX(scrollRect.Content.GameObject, targetPosition.X, duration).SetLocalCoordinate(true).SetCurvaAnimazione(cubicInOut);
}
