/*
 * Carries one cannon ball through its flight as a coroutine and settles what it hits. Lancia
 * starts the flight, each pass of the loop sets position, scale and shadow offset, and Land then
 * blows up the enemy soldiers in reach and plays the effects. LateFrame lays the shadow below the
 * ball from the offset the coroutine left in offsetOmbra. The object ends by switching itself off,
 * and that is what makes it ready for the next launch.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Bombarda;

/// <summary>A cannon ball. It flies over everybody and bursts where it lands.</summary>
public sealed class PallaBombarda : Component
{
    private const float FlightScale = 1.3f, Rest = 1, BurstForce = .28f;
    private const int MaxHits = 10, WholeGroup = 3, BurstOrder = 100;
    private float offsetOmbra;

    public required Transform ombra { get; init; }

    /// <summary>How far from its middle the burst reaches.</summary>
    public required float raggioImpatto { get; init; }

    /// <summary>How far below the ball its shadow lies, as it leaves and as it lands.</summary>
    public required float offsetOmbraIniziale { get; init; }
    public required float offsetOmbraFinale { get; init; }
    public required ParticleEmitter particellaEsplosione { get; init; }

    /// <summary>What is left of those who were hit.</summary>
    public required ParticleEmitter helmets { get; init; }
    public required TrailRenderer trail { get; init; }

    /// <summary>In the air, or just landed.</summary>
    public bool isLanciando { get; private set; }

    /// <summary>
    /// A call during a flight, or in the rest after it, does nothing.
    /// </summary>
    public void Lancia(Vector2 departure, Vector2 landing, float seconds, Bombarda bombarda)
    {
        if (!isLanciando) Run(LanciaCoroutine(departure, landing, seconds, bombarda));
    }

    /// <summary>
    /// The coroutine never clears the flag itself: switching the object off does, at the end of a
    /// flight or in the middle of one.
    /// </summary>
    protected override void OnDisabled() => isLanciando = false;

    protected override void LateFrame() => ombra.Position2 = Transform.Position2 + new Vector2(0, -offsetOmbra);

    private IEnumerator LanciaCoroutine(Vector2 departure, Vector2 landing, float seconds, Bombarda bombarda)
    {
        isLanciando = true;
        trail.Clear();
        trail.IsEmitting = true;
        // The soldier found at the landing place, if there is one, is scared for just as long as
        // the ball flies.
        bombarda.SoldatoAvversarioTrovato(landing)?.Scare(seconds);
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / seconds)
        {
            Transform.Position2 = Vector2.Lerp(departure, landing, t);
            // A sine over the flight: scale 1 at departure, 1.3 halfway, and back to 1 at landing.
            Transform.LocalScale = new(1 + (FlightScale - 1) * MathF.Sin(t * MathF.PI));
            offsetOmbra = float.Lerp(offsetOmbraIniziale, offsetOmbraFinale, CurvaAnimazione.BackIn().At(t));
            yield return null;
        }
        // The loop stops before it has drawn t = 1, so the ball is set on its exact goal here;
        // Land measures distances from this position.
        Transform.Position2 = landing;
        Land(bombarda);
        trail.IsEmitting = false;
        trail.Clear();
        // Hides the ball while its object stays active for the rest, so isLanciando holds until
        // the second is over.
        Transform.LocalScale = Vector3.Zero;
        yield return Wait.Seconds(Rest);
        GameObject.SetActive(false);
    }

    private void Land(Bombarda bombarda)
    {
        Vector2 here = Transform.Position2;
        int hit = 0;
        foreach (GameObject thing in bombarda.controller.PrendiGiocatoreInverso(bombarda).poolSoldati.oggettiPool)
        {
            // A soldier exactly at the radius still counts. After ten hits the others are spared,
            // in the order of the pool.
            if (!thing.ActiveSelf || Vector2.Distance(thing.Transform.Position2, here) > raggioImpatto || hit == MaxHits) continue;
            thing.Need<SoldatoMedievale>().Esplodi();
            hit++;
        }
        particellaEsplosione.Transform.Position2 = helmets.Transform.Position2 = here;
        particellaEsplosione.Play();
        CastlesSounds.Crash.Knock(BurstForce);
        if (hit >= WholeGroup) Moment.Round(here, bombarda.giocatore, Sounds.Explosion);
        else VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, new(here, 0), new(0, 0, 0), .4f, BurstOrder);
        if (hit == 0) return;
        helmets.Burst(hit + 1);
        // Last argument by hits: .45 for one, .6 for two, and 1 from five on, where the sum would
        // be 1.05.
        CastlesSounds.Pots.Play(1, .1f, MathF.Min(.3f + .15f * hit, 1));
    }
}
