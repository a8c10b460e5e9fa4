/*
 * Pages snap sideways: the base class picks the page, this class glides there.
 */
using System.Numerics;

namespace Harrowmint.Shared.View.ScrollSnap;

public sealed class HorizontalScrollSnap : ScrollSnapBase
{
    protected override bool ValidateScrollView() => scrollRect.Horizontal;

    /// <summary>
    /// Only X is used; the target's Y and Z are ignored.
    /// </summary>
    protected override Tween TweenToTargetPosition(Vector3 targetPosition, float duration) =>
        VelmaroTween.MuoviX(scrollRect.Content.GameObject, targetPosition.X, duration).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.CubicaInOut());
}
