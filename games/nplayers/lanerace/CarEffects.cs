/*
 * Shows and sounds what a car goes through, without deciding any of it: the methods are called
 * when the car jumps, lands, crashes, passes a milestone or wins. TakeOff and Land are a pair, as
 * the first switches the cast shadow on and the second off. Crash squeezes the body object through
 * tweens, while lighter blows go through the Figure. Celebrate hands the car on to EndFireworks.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>What happens to a car, as it is seen and felt: dangling wheels, dust, dents, fireworks.</summary>
public sealed class CarEffects : Component
{
    private const float FlatSeconds = .45f, BackSeconds = .4f, BurstSize = 1.1f, LandingShake = .18f, CrashShake = .7f;
    private static readonly Vector3 flat = new(1.4f, .3f, 1), tall = new(.86f, 1.2f, 1);

    public required Figure Figure { get; init; }
    public required Picture Flying { get; init; }

    /// <summary>What is flattened by a crash.</summary>
    public required GameObject Body { get; init; }
    public required Shaker View { get; init; }
    public required ParticleEmitter Dust { get; init; }
    public required ParticleEmitter Confetti { get; init; }

    /// <summary>The dark shape that a flying car throws on whatever is below it.</summary>
    public required GameObject spriteMaskObject { get; init; }
    public required GameObject breakLight { get; init; }
    public required EndFireworks Fireworks { get; init; }
    public required Sound BackInShape { get; init; }

    public void TakeOff(float seconds)
    {
        Figure.Strike(Flying, seconds);
        Figure.Squash(-1);
        Dust.Play();
        spriteMaskObject.SetActive(true);
    }

    public void Land()
    {
        Figure.Squash(1.3f);
        Dust.Play();
        View.OneShot(LandingShake, .15f);
        spriteMaskObject.SetActive(false);
    }

    /// <param name="isFlat">It ran into something head-on.</param>
    public void Crash(float seconds, bool isFlat)
    {
        View.OneShot(CrashShake, .3f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, Body.Transform.Position + Vector3.UnitY, Palette.Sun, BurstSize, Figure.Sprite.Order + 5);
        Figure.Daze(seconds);
        if (!isFlat)
        {
            Figure.Squash(2);
            return;
        }
        // Drops what an earlier crash left pending on the body, which could otherwise raise it too
        // soon or pull at its scale while it lies flat.
        VelmaroTween.Cancella(Body);
        // Flat at once, without easing. It stays so for .45 s, then springs up from the tall shape
        // and settles at normal size within .4 s, about .85 s in all.
        Body.Transform.LocalScale = flat;
        VelmaroTween.DelayedCall(Body, () =>
        {
            BackInShape.Play();
            VelmaroTween.Scala(Body, Vector3.One, BackSeconds).SetFrom(tall).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }, FlatSeconds);
    }

    public void Milestone() => Confetti.Play();
    public void ActivateBreakLight() => breakLight.SetActive(true);

    public void Celebrate()
    {
        Confetti.Play();
        // Light adds a full set of rockets at every call, so this belongs once at the end of a
        // race.
        Fireworks.Light(GameObject.Need<ZezidOrorEntity>());
    }
}
