/*
 * Turns a collision of the blade into a cut or a hit. TriggerEnter acts on the item first and then
 * raises the matching event, through which DuellController scores or plays the failure. A hit also
 * sets hum, which Frame counts down while it shakes the sprite.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>The sharp part of a saber. It cuts what can be cut, and hums like a saw after anything else.</summary>
public sealed class SaberBlade : Component, ITriggers2D
{
    private const float HumDegrees = 4.5f, HumSeconds = .55f, HumsPerSecond = 21;
    /// <summary>
    /// Seconds of trembling that are left; 0 is a still blade.
    /// </summary>
    private float hum;

    public required SpriteRenderer _bladeSprite { get; init; }
    public required Collider2D _bladeCollider { get; init; }
    public required bool _cutFromLeftSide { get; init; }
    public required Color _successAnimationColor { get; init; }
    public required float _successAnimationDuration { get; init; }

    /// <summary>While it still rings from something hard.</summary>
    public required Color dullColor { get; init; }
    public required Color _resetAnimationColor { get; init; }
    public required float _resetAnimationDuration { get; init; }

    public event Action? OnCutTriggered;
    public event Action? OnHitTriggered;

    public void PlaySuccessAnimation() => VelmaroTween.Colore(_bladeSprite, _successAnimationColor, _successAnimationDuration);
    public void PlayDullAnimation() => VelmaroTween.Colore(_bladeSprite, dullColor, _successAnimationDuration);
    public void PlayResetAnimation() => VelmaroTween.Colore(_bladeSprite, _resetAnimationColor, _resetAnimationDuration);
    public void SetColliderActive(bool active) => _bladeCollider.Enabled = active;

    void ITriggers2D.TriggerEnter(Collider2D own, Collider2D other)
    {
        GameObject thing = other.GameObject;
        // Cuttable is asked first, so an item with both interfaces would be cut.
        if (thing.Get<ICuttableItem>() is { } fruit)
        {
            if (_cutFromLeftSide) fruit.CutByBladeFromLeftDirection();
            else fruit.CutByBladeFromRightDirection();
            OnCutTriggered?.Invoke();
        }
        else if (thing.Get<IUncuttableItem>() is { } block)
        {
            block.HitByBlade();
            hum = HumSeconds;
            OnHitTriggered?.Invoke();
        }
    }

    protected override void Frame()
    {
        if (hum <= 0) return;
        // Stopping at exactly 0 makes the last frame set the angle to 0, so the blade ends
        // straight.
        hum = MathF.Max(hum - World.Clock.DeltaTime, 0);
        // The swing shrinks with the time left: up to 4.5 degrees at .55 seconds, up to 2.25 at
        // .275.
        _bladeSprite.Transform.LocalAngle = MathF.Sin(hum * HumsPerSecond * MathF.Tau) * HumDegrees * hum / HumSeconds;
    }
}
