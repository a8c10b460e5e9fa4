/*
 * Shows a blow against a present: Hit squashes the figure, moves its one emitter to the given
 * place before playing it, and has the controller shake the camera and knock.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>A present, well wrapped. No fork gets through it.</summary>
public sealed class ObstacleSpikeAttack : Component
{
    public required Figure figure { get; init; }
    public required ParticleEmitter hitObstacleEffect { get; init; }
    public required ControllerSpikeAttacks gameController { get; init; }

    public void Hit(Vector2 place)
    {
        figure.Squash();
        hitObstacleEffect.Transform.Position2 = place;
        hitObstacleEffect.Play();
        gameController.PlayCameraEffects();
    }
}
