/*
 * Runs the life of a jug: ControllerSpade calls Rompi on a hit, RenewCo hides the figure and lets
 * a new one fall, and isBroken keeps the jug from being hit until it has landed.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>A clay jug that fears for its life. Broken, it is soon followed by the next one.</summary>
public sealed class Jug : Component
{
    private const float EmptySeconds = .7f, FallSeconds = .25f, Height = 9, Relief = .8f, Fear = .5f;

    public required Giocatore giocatore { get; init; }
    public required float raggio { get; init; }
    public required Figure figure { get; init; }
    public required ParticleEmitter shards { get; init; }
    private ControllerSpade controllerSpade => field ??= GameObject.NeedInParents<ControllerSpade>();
    public bool isBroken { get; private set; }

    /// <summary>That was close.</summary>
    public void Sigh()
    {
        if (!isBroken) figure.Feel(Mood.Joy, Relief);
    }

    /// <summary>
    /// Needs an unbroken jug, which ControllerSpade checks before the call; each call starts its
    /// own RenewCo. The flag holds for the empty time and the fall, about .95 seconds.
    /// </summary>
    public void Rompi(Vector2 direzione)
    {
        isBroken = true;
        shards.Transform.Angle = Rotations.AngleOf(direzione);
        shards.Play();
        SwordsSounds.Jug.Play();
        Run(RenewCo());
    }

    protected override void Frame()
    {
        // It watches whoever could throw.
        if (!isBroken && controllerSpade.Of(giocatore.Inverso()) is { presa: true }) figure.Feel(Mood.Shocked, Fear);
    }

    private IEnumerator RenewCo()
    {
        figure.GameObject.SetActive(false);
        yield return Wait.Seconds(EmptySeconds);
        figure.GameObject.SetActive(true);
        figure.Relax();
        // Read before the fall moves the jug, as every height below is measured from it.
        Vector2 place = Transform.Position2;
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / FallSeconds)
        {
            // The square makes it speed up: 9 above its place at t = 0, 6.75 at .5, 0 at 1.
            Transform.Position2 = place + new Vector2(0, Height * (1 - t * t));
            yield return null;
        }
        // The last step of the loop stops short of t = 1, so the jug is put exactly back.
        Transform.Position2 = place;
        figure.Squash();
        Sounds.StonePlace.Play();
        isBroken = false;
    }
}
