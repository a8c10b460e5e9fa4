using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A lamp in the corner. It shows for a while where its beam will go, then burns all along that line.</summary>
public sealed class TorrettaLaser : Component
{
    private const float AimSeconds = .8f, FinalPause = .1f, Push = .5f;
    private const int Flashes = 4;

    /// <summary>Seconds in which the hum swells, and of each step of going out.</summary>
    public float velocitaAccensione { get; init; } = .2f;

    /// <summary>Seconds in which the beam crosses the arena.</summary>
    public required float entranceDuration { get; init; }

    /// <summary>The beam with all that burns; as long as its y scale says.</summary>
    public required Transform raggio { get; init; }

    /// <summary>The line that warns.</summary>
    public required SpriteRenderer aim { get; init; }
    public required Shaker shaker { get; init; }
    public required ParticleEmitter particelle { get; init; }
    public required Sound suonoShot { get; init; }
    public required AudioSource suonoLoop { get; init; }
    public required Sound suonoRicarica { get; init; }
    public bool isAnimating { get; private set; }
    public bool isAcceso { get; private set; }

    public void Accendi()
    {
        if (!isAcceso && !isAnimating) Run(TurnOnCoroutine());
    }

    public void Spegni()
    {
        if (isAcceso && !isAnimating) Run(TurnOffCoroutine());
    }

    protected override void OnEnabled()
    {
        (isAcceso, isAnimating) = (false, false);
        raggio.LocalScale = new(1, 0, 1);
        suonoLoop.Volume = 0;
        aim.Color = Color.White.WithAlpha(0);
    }

    private IEnumerator TurnOnCoroutine()
    {
        isAnimating = true;
        VelmaroTween.Scala(GameObject, 1, velocitaAccensione).SetFrom(new Vector3(.01f)).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        // It blinks faster and faster.
        VelmaroTween.Valore(GameObject, 0, 1, AimSeconds).SetOnUpdate((float t) => aim.Color = Color.White.WithAlpha(t * t * Flashes % 1 < .6f ? .9f : .25f));
        yield return Wait.Seconds(AimSeconds);
        aim.Color = Color.White.WithAlpha(0);
        VelmaroTween.ScalaY(raggio.GameObject, 1, entranceDuration);
        shaker.Attiva();
        shaker.intensitaCostante = Push;
        particelle.Play();
        suonoShot.Knock(1);
        VelmaroTween.Audio(suonoLoop, 1, velocitaAccensione);
        yield return Wait.Seconds(entranceDuration);
        (isAnimating, isAcceso) = (false, true);
    }

    private IEnumerator TurnOffCoroutine()
    {
        isAnimating = true;
        VelmaroTween.ScalaX(raggio.GameObject, 0, velocitaAccensione);
        VelmaroTween.Audio(suonoLoop, 0, velocitaAccensione);
        suonoRicarica.Knock(1);
        yield return Wait.Seconds(velocitaAccensione);
        shaker.Disattiva();
        VelmaroTween.Scala(GameObject, .01f, velocitaAccensione);
        yield return Wait.Seconds(velocitaAccensione);
        (isAnimating, isAcceso) = (false, false);
        yield return Wait.Seconds(FinalPause);
        GameObject.Scompari();
    }
}
