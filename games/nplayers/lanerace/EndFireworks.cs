/*
 * Stages the fireworks after a win. Light stores the winner and creates the rockets in pairs,
 * nearest first; until then Frame does nothing. From then on Frame carries the rockets towards the
 * car, as fast as the car drives, and fires those that come close enough.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>Rockets that stand on both sides of the road behind the finish. Each pair goes off as the winner drives by.</summary>
public sealed class EndFireworks : Component
{
    private readonly List<(ParticleEmitter Effect, bool IsLeft)> instantiatedEndParticles = [];
    /// <summary>
    /// Number of rockets already fired, counted from the front of the list. This works because the
    /// list runs from near to far.
    /// </summary>
    private int burst;
    private ZezidOrorEntity? car;

    public required ZezidOrorRoad road { get; init; }

    /// <summary>Adds one firework to an object.</summary>
    public required Func<GameObject, ParticleEmitter> endParticlePrefab { get; init; }

    /// <summary>Sets them up along the way of the winner.</summary>
    public void Light(ZezidOrorEntity winner)
    {
        car = winner;
        ZezidOrorSettings settings = car.settings;
        for (int i = 0; i < settings.endParticlesCount; i++)
            foreach (bool isLeft in (ReadOnlySpan<bool>)[true, false])
            {
                GameObject place = GameObject.Child("Firework");
                Put(place.Transform, car.childTransform.Position.Y + settings.firstEndParticleYOffset + i * settings.nextParticlesYOffset, isLeft);
                instantiatedEndParticles.Add((endParticlePrefab(place), isLeft));
            }
    }

    protected override void Frame()
    {
        if (car is null) return;
        ZezidOrorSettings settings = car.settings;
        // At top speed the rockets move endParticlesDeltaYForCarMaxVelocity a second, at half
        // speed half of it, and they stand still when the car does.
        float way = car.velocity / settings.carSettings.maxVelocity * settings.endParticlesDeltaYForCarMaxVelocity * World.Clock.DeltaTime;
        for (int i = 0; i < instantiatedEndParticles.Count; i++)
        {
            (ParticleEmitter effect, bool isLeft) = instantiatedEndParticles[i];
            float y = effect.Transform.LocalPosition.Y - way;
            // The place across the road depends on y, so it is worked out anew with every move to
            // keep the rocket at the roadside.
            Put(effect.Transform, y, isLeft);
            // Rockets that have gone off still move but do not fire twice. With a trigger distance
            // of 2, one that is 1.9 ahead of the car fires.
            if (i < burst || y - car.childTransform.Position.Y >= settings.endParticlesTriggerDistance) continue;
            burst = i + 1;
            effect.Play();
            // Both rockets of a pair share one y and fire in the same frame, so only the left one
            // sounds.
            if (isLeft) car.controller.endParticleSound.Play();
        }
    }

    private void Put(Transform place, float y, bool isLeft) =>
        place.LocalPosition = new Vector3(road.CalculateXPosition(isLeft ? road.leftSidePropsWay : road.rightSidePropsWay, y), y, 0);
}
