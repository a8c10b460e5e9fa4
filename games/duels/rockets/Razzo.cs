/*
 * Takes one rocket through its round: Spawna puts it on the wheel, Parti lets it go, Frame steers
 * it, Touch looks for what it meets, and the explosion orders the next Spawna from GirandolaRazzi.
 * The same object is used again for each flight. isPartito and isEsplodendo hold the state, and
 * switching the object off clears both.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>Flies off the wheel as it happens to point, and turns towards the enemy by and by.</summary>
public sealed class Razzo : Component
{
    private const float ScaleSeconds = .1f, ExplosionSeconds = .3f, Radius = .55f;
    private bool isEsplodendo;

    /// <summary>Units a second.</summary>
    public required float velocitaRazzo { get; init; }

    /// <summary>Part of the way to the right direction that it turns in a second.</summary>
    public float velocitaCorrezione { get; init; } = 10;
    public required GameObject mesh { get; init; }
    public required ParticleEmitter particelleFuoco { get; init; }
    public required ParticleEmitter particelleEsplosione { get; init; }
    /// <summary>
    /// Has to be set before the launch; flight, hits and explosion all go through it.
    /// </summary>
    public GirandolaRazzi girandola { get; set; } = null!;

    /// <summary>On its own way, not on the wheel and not exploding.</summary>
    public bool isPartito { get; private set; }

    public void Spawna(Transform incavo, Transform wheel)
    {
        (Transform.Position, Transform.Rotation) = (incavo.Position, incavo.Rotation);
        Transform.SetParent(wheel);
        GameObject.SetActive(true);
        // It grows in .1 seconds, done before GirandolaRazzi allows a launch after .15.
        mesh.Transform.LocalScale = new(0, 1, 1);
        VelmaroTween.ScalaX(mesh, 1, ScaleSeconds);
    }

    public void Parti()
    {
        isPartito = true;
        RocketsSounds.Launch.Play(girandola.giocatore == Giocatore.ROSSO ? 1 : .9f);
        particelleFuoco.Play();
    }

    public void Esplodi() => Esplodi(isHeard: true);

    private void Esplodi(bool isHeard)
    {
        if (!isEsplodendo) Run(EsplodiCoroutine(isHeard));
    }

    /// <summary>
    /// Nothing else clears isEsplodendo, so without this the rocket could explode only once.
    /// </summary>
    protected override void OnDisabled() => isPartito = isEsplodendo = false;

    protected override void Frame()
    {
        if (!isPartito) return;
        float seconds = World.Clock.DeltaTime;
        // At 10 a second, a frame of .02 seconds turns it a fifth of the way; the cap keeps a
        // frame longer than .1 from turning it too far.
        Transform.Angle = Rotations.TurnTowards(Transform.Angle, girandola.Forward, MathF.Min(seconds * velocitaCorrezione, 1));
        Transform.Position2 += Transform.Up.AsVector2() * (velocitaRazzo * seconds);
        Touch();
    }

    private void Touch()
    {
        Vector2 here = Transform.Position2;
        GirandolaRazzi enemy = girandola.Avversario();
        FireworkPowerUp powerUp = girandola.controller.powerUp;
        // Checked apart from the rest, since the gong doesn't stop the rocket.
        if (powerUp.isAttivo && Vector2.Distance(here, powerUp.Transform.Position2) < powerUp.raggio + Radius)
        {
            powerUp.Preso();
            girandola.drago.Spawna();
        }
        // From here one hit at most counts, and the dragon comes first, so it shields the houses.
        if (enemy.drago.Touches(here, Radius))
        {
            enemy.drago.Ridi();
            Esplodi();
        }
        else if (enemy.razzo.isPartito && Vector2.Distance(here, enemy.razzo.Transform.Position2) < 2 * Radius)
        {
            // Both go off here, because the enemy's own check would no longer find this rocket
            // once its isPartito is false.
            enemy.razzo.Esplodi();
            Esplodi();
        }
        else if (enemy.muro.Touches(here))
        {
            // The wall is louder.
            Esplodi(isHeard: false);
            girandola.controller.MuroColpito(enemy, here.X);
        }
        else if (MathF.Abs(here.X) > girandola.controller.bordo) Esplodi();
    }

    private IEnumerator EsplodiCoroutine(bool isHeard)
    {
        isEsplodendo = true;
        isPartito = false;
        girandola.InterrompiCoroutine();
        particelleEsplosione.Play();
        particelleFuoco.Stop();
        VelmaroTween.ScalaX(mesh, 0, ScaleSeconds);
        if (isHeard) RocketsSounds.Bang.Play(1, .1f);
        yield return Wait.Seconds(ExplosionSeconds);
        // The wheel runs this coroutine and waits .1 seconds, so the object is hidden below before
        // Spawna shows it again.
        girandola.CreaRazzo();
        GameObject.SetActive(false);
    }
}
