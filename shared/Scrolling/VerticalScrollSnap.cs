/*
 * Vertical case of ScrollSnapBase: it requires a vertically scrolling view and eases the content
 * along local Y, ignoring the target's X and Z.
 */
using System.Numerics;

namespace Harrowmint.Shared.View.ScrollSnap;

public sealed class VerticalScrollSnap : ScrollSnapBase
{
    protected override bool ValidateScrollView() => scrollRect.Vertical;

    protected override Tween TweenToTargetPosition(Vector3 targetPosition, float duration) =>
        VelmaroTween.MuoviY(scrollRect.Content.GameObject, targetPosition.Y, duration).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.CubicaOut());
}
