/*
 * Tweens the queen's picture between hidden, faint and full. The rules call QueenPocketed while
 * she waits for her cover, then QueenCovered or QueenNotCovered; the three share Show for size and
 * opacity.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Shows beside a side's line that it has the queen: faintly until she is covered, then with her crown and a glow.</summary>
public sealed class CarromQueenIndicator : Component
{
    private const float Seconds = .5f, Faint = .3f, GlowSize = 1;

    public required GameObject queenPuck { get; init; }
    public required SpriteRenderer queenPuckFill { get; init; }
    public required SpriteRenderer queenPuckCrown { get; init; }
    public required SpriteRenderer queenPuckGlow { get; init; }

    public void QueenPocketed() => Show(1, Faint, CurvaAnimazione.BackOut());

    /// <summary>
    /// May come without QueenPocketed before it, when she and an own puck fall in one play, so it
    /// also brings up the picture itself.
    /// </summary>
    public void QueenCovered()
    {
        Show(1, 1, CurvaAnimazione.BackOut());
        VelmaroTween.Salta(queenPuckCrown.GameObject, new(0, 1.6f, 0), Seconds).SetLocalCoordinate(true);
        VelmaroTween.Scala(queenPuckGlow.GameObject, GlowSize, Seconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        VelmaroTween.Alpha(queenPuckGlow, 1, Seconds / 2);
    }

    /// <summary>
    /// Leaves the glow alone: a covered queen is not put back, so it has not been raised yet.
    /// </summary>
    public void QueenNotCovered() => Show(0, 0, CurvaAnimazione.BackIn());

    private void Show(float size, float alpha, Curve curve)
    {
        VelmaroTween.Scala(queenPuck, size, Seconds).SetCurvaAnimazione(curve);
        VelmaroTween.Alpha(queenPuckFill, alpha, Seconds).SetCurvaAnimazione(curve);
        VelmaroTween.Alpha(queenPuckCrown, alpha, Seconds).SetCurvaAnimazione(curve);
    }
}
