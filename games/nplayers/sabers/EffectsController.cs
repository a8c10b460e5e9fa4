/*
 * Plays the particles and sounds that answer a swing, a cut and a hit, as DuellController asks for
 * them. The sparks follow the saber, the splash follows the fruit.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Duell;

/// <summary>Juice, sparks and their sounds.</summary>
public sealed class EffectsController : Component
{
    private const float StillSeconds = .06f;

    public required ParticleEmitter _saberRedCutVFX { get; init; }
    public required ParticleEmitter _saberBlueCutVFX { get; init; }
    public required ParticleEmitter _saberFailVFX { get; init; }
    public required ParticleEmitter _fruitSplashVFX { get; init; }
    public required IReadOnlyDictionary<FruitType, Color> _fruitSplashColors { get; init; }

    public void PlaySaberSwoosh() => Sounds.Swish.Play(1.15f);

    public void PlayCut(SaberType saber, FruitType fruit)
    {
        World.Clock.Hold(StillSeconds);
        (saber == SaberType.RedSaber ? _saberRedCutVFX : _saberBlueCutVFX).Play();
        // Set before Play, so that the splash starts in this fruit's colour. The dictionary needs
        // an entry for each fruit that can be cut.
        _fruitSplashVFX.StartColor = _fruitSplashColors[fruit];
        _fruitSplashVFX.Play();
        SabersSounds.Cut.Play();
    }

    public void PlayFail()
    {
        _saberFailVFX.Play();
        SabersSounds.Hum.Play();
    }
}
