/*
 * Beats a ball's two wings and keeps them level. Animate swings each wing out and, once that tween
 * completes, back to 0, while LateFrame undoes the roll inherited from the ball.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Wings that stay upright however their ball rolls, and beat once for each tap.</summary>
public sealed class BallWings : Component
{
    private const float Down = .1f, Up = .2f;

    public required GameObject FrontWing { get; init; }
    public required GameObject BackWing { get; init; }

    /// <summary>Degrees of a beat.</summary>
    public required float FlapRotation { get; init; }

    public void Animate()
    {
        foreach (GameObject wing in (ReadOnlySpan<GameObject>)[FrontWing, BackWing])
        {
            float way = wing == FrontWing ? FlapRotation : -FlapRotation;
            // A beat still under way is dropped, or quick taps would leave two tweens pulling at
            // one wing.
            VelmaroTween.Cancella(wing);
            VelmaroTween.RuotaZ(wing, way, Down).SetCurvaAnimazione(CurvaAnimazione.BackIn())
                .SetOnComplete(() => VelmaroTween.RuotaZ(wing, 0, Up).SetCurvaAnimazione(CurvaAnimazione.BackOut()));
        }
    }

    /// <summary>
    /// Runs late in the frame, after the ball has turned, and sets the angle in the world, not the
    /// one relative to the ball.
    /// </summary>
    protected override void LateFrame() => Transform.Angle = 0;
}
