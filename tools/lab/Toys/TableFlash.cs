/*
 * Shows a sprite for .13 seconds while it grows from .7 to 1.1 times its size. Show only stores
 * the values and LateFrame applies them, setting place and angle anew each time so that the star
 * stays at the impact while the disc it hangs on moves and turns.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>The star of an impact: there at once, gone after a moment.</summary>
internal sealed class TableFlash : Component
{
    private const float Seconds = .13f;
    private SpriteRenderer star = null!;
    private Vector2 place;
    /// <summary>
    /// An age of Seconds counts as finished, so nothing shows before the first Show.
    /// </summary>
    private float age = Seconds, size;

    public void Show(Vector2 at, float force) => (place, age, size) = (at, 0, .5f + .5f * force);

    protected override void Created()
    {
        star = GameObject.Need<SpriteRenderer>();
        star.Enabled = false;
    }

    protected override void LateFrame()
    {
        star.Enabled = age < Seconds;
        if (!star.Enabled) return;
        Transform.Position2 = place;
        Transform.Angle = 0;
        Transform.LocalScale = new(size * (.7f + .4f * age / Seconds));
        age += World.Clock.DeltaTime;
    }
}
