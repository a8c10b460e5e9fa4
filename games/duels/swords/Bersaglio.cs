/*
 * Runs the life of a target jug: Rompi marks it broken, throws the shards and starts NuovoCo,
 * which hides the figure, drops a new one from above and clears isRotto at the landing.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>A clay jug that fears for its life. Broken, it is soon followed by the next one.</summary>
public sealed class Bersaglio : Component
{
    private const float SecondiVuoto = .7f, SecondiCaduta = .25f, Altezza = 9, Sollievo = .8f, Paura = .5f;

    public required Giocatore giocatore { get; init; }
    public required float raggio { get; init; }
    public required Figure figura { get; init; }
    public required ParticleEmitter cocci { get; init; }
    public required ControllerSpade controllerSpade { get; init; }
    public bool isRotto { get; private set; }

    /// <summary>That was close.</summary>
    public void Sospira()
    {
        if (!isRotto) figura.Feel(Mood.Joy, Sollievo);
    }

    /// <summary>
    /// Call it only while isRotto is false, as each call starts another NuovoCo. The flag is set
    /// first and holds for about .95 seconds, which keeps Frame and Sospira off the hidden figure.
    /// </summary>
    public void Rompi(Vector2 direzione)
    {
        isRotto = true;
        cocci.Transform.Angle = Rotations.AngleOf(direzione);
        cocci.Play();
        SwordsSounds.Jug.Play(randomPitch: SwordsSounds.Jug.Jitter);
        Run(NuovoCo());
    }

    protected override void Frame()
    {
        // It watches whoever could throw.
        if (!isRotto && controllerSpade.Of(giocatore.Inverso()) is { presa: true }) figura.Feel(Mood.Shocked, Paura);
    }

    private IEnumerator NuovoCo()
    {
        figura.GameObject.SetActive(false);
        yield return Wait.Seconds(SecondiVuoto);
        figura.GameObject.SetActive(true);
        figura.Relax();
        Vector2 place = Transform.Position2;
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / SecondiCaduta)
        {
            // Falls faster and faster: 9 above its place at t = 0, 6.75 at .5, 0 at 1.
            Transform.Position2 = place + new Vector2(0, Altezza * (1 - t * t));
            yield return null;
        }
        // The loop ends before it shows t = 1, so the exact place is set here.
        Transform.Position2 = place;
        figura.Squash();
        Sounds.StonePlace.Play();
        isRotto = false;
    }
}
