/*
 * Takes an arrow through one use: Nock makes it harmless and lets it grow on the string, Lancia
 * sends it off, and Disattiva ends the flight. Hits on the way are reported to the target and do
 * not stop it. The controller raises targetsHit, which Nock sets back to 0 because pooled arrows
 * are used again.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Archery;

/// <summary>An arrow. It flies through every target on its way.</summary>
public sealed class FrecciaArchery : Component, ITriggers2D
{
    private const float GrowSeconds = .15f;

    /// <summary>How far it flies.</summary>
    public required float distanza { get; init; }
    public required Curve curvaSparo { get; init; }
    public required ArcoArchery owner { get; init; }
    public required CircleCollider tip { get; init; }
    public required TrailRenderer scia { get; init; }
    public Giocatore giocatore => owner.giocatore;

    /// <summary>Targets that it has hit.</summary>
    public int targetsHit { get; set; }

    /// <summary>Lies ready on the string.</summary>
    public void Nock()
    {
        targetsHit = 0;
        tip.Enabled = scia.IsEmitting = false;
        scia.Clear();
        VelmaroTween.Scala(GameObject, 1, GrowSeconds).SetFrom(Vector3.Zero);
    }

    /// <param name="velocita">Seconds of the whole flight.</param>
    public void Lancia(float velocita)
    {
        // A quick shot can come while the arrow is still growing. The growth is cancelled and the
        // full size set, or it would fly half grown.
        VelmaroTween.Cancella(GameObject);
        Transform.LocalScale = Vector3.One;
        tip.Enabled = scia.IsEmitting = true;
        VelmaroTween.Muovi(GameObject, Transform.Position + Transform.Up * distanza, velocita).SetCurvaAnimazione(curvaSparo).SetRunOnPhysicsStep(true).SetOnComplete(Disattiva);
    }

    public void TriggerEnter(Collider2D own, Collider2D other) => other.GameObject.Get<BersaglioArchery>()?.Colpito(this);

    private void Disattiva()
    {
        // The owner comes first: it passes the arrow to the controller, which still reads its
        // hits, place and direction to see who laughs.
        owner.FrecciaConclusa(this);
        GameObject.SetActive(false);
        Transform.LocalScale = Vector3.Zero;
    }
}
