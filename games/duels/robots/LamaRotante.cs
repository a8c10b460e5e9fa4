/*
 * Takes a pooled saw blade through its life: Inizializza resets it and starts the coroutine that
 * warns, grows and spins it up, and Scompari starts the one that undoes this. The coroutines only
 * tween the scale and velocita; Frame turns these into the cutting collider, the shadow, the spin
 * and the volume. isAnimating keeps the two coroutines from overlapping, so a call made during
 * either is dropped.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A saw blade that grows out of the floor, spins for a round and goes back. A ring closes around its place before it bites.</summary>
public sealed class LamaRotante : Component
{
    private const float WarningSeconds = .3f, OpenRing = 1.7f, FinalPause = .1f, Retreat = .95f, SpinVolume = .7f, Sharp = .5f;
    private float velocita;

    public required Vector3 offsetOmbra { get; init; }
    public required Transform ombra { get; init; }
    public required Transform lame { get; init; }

    /// <summary>What hurts, as soon as the blade is half out.</summary>
    public required Collider2D cut { get; init; }

    /// <summary>The ring that warns.</summary>
    public required SpriteRenderer warning { get; init; }

    /// <summary>Degrees a second.</summary>
    public required float velocitaMassima { get; init; }

    /// <summary>Seconds in which the blade comes out, and in which it gets to its full speed.</summary>
    public required float velocitaUscitaLame { get; init; }
    public required float velocitaInizioRotazione { get; init; }
    public required Sound suonoEstrazione { get; init; }
    public required AudioSource suonoGirata { get; init; }
    public bool isAnimating { get; private set; }

    public void Inizializza()
    {
        // A reused blade may still carry its last state. isAnimating has to be false before
        // Compari, which would otherwise do nothing.
        lame.LocalScale = ombra.LocalScale = Vector3.Zero;
        (velocita, isAnimating, cut.Enabled) = (0, false, false);
        Compari();
    }

    public void Compari()
    {
        if (!isAnimating) Run(AppearCoroutine());
    }

    public void Scompari()
    {
        if (!isAnimating) Run(VanishCoroutine());
    }

    protected override void Frame()
    {
        // Follows the scale both ways, so the blade stops hurting once it has shrunk to half.
        cut.Enabled = lame.LocalScale.X > Sharp;
        ombra.Position = Transform.Position + offsetOmbra;
        ombra.LocalAngle = lame.LocalAngle += velocita * World.Clock.DeltaTime;
        // Half speed gives a volume of .35. velocitaMassima must not be 0, as it divides here.
        suonoGirata.Volume = SpinVolume * velocita / velocitaMassima;
    }

    private IEnumerator AppearCoroutine()
    {
        isAnimating = true;
        warning.Color = Color.White.WithAlpha(0);
        VelmaroTween.Alpha(warning, 1, WarningSeconds / 2);
        // The ring closes halfway through the growth, about when the cut switches on: with a
        // velocitaUscitaLame of .4 it takes .5 seconds, while the blade grows from .3 to .7.
        VelmaroTween.Scala(warning.GameObject, 1, WarningSeconds + velocitaUscitaLame / 2).SetFrom(new Vector3(OpenRing));
        yield return Wait.Seconds(WarningSeconds);
        suonoEstrazione.Knock(1);
        yield return Scala(1);
        VelmaroTween.Valore(GameObject, 0, velocitaMassima, velocitaInizioRotazione).SetCurvaAnimazione(CurvaAnimazione.Esponenziale())
            .SetOnUpdate((float value) => velocita = value);
        yield return Wait.Seconds(velocitaInizioRotazione);
        isAnimating = false;
    }

    private IEnumerator VanishCoroutine()
    {
        isAnimating = true;
        // Starts from full speed, not from the current one; that fits because isAnimating holds
        // this back until the run-up is over. The blade keeps its size, and so its bite, while it
        // slows down.
        VelmaroTween.Valore(GameObject, velocitaMassima, 0, velocitaInizioRotazione).SetCurvaAnimazione(CurvaAnimazione.Logaritmica())
            .SetOnUpdate((float value) => velocita = value);
        yield return Wait.Seconds(velocitaInizioRotazione);
        suonoEstrazione.Knock(1, Retreat);
        VelmaroTween.Alpha(warning, 0, velocitaUscitaLame);
        yield return Scala(0);
        isAnimating = false;
        yield return Wait.Seconds(FinalPause);
        GameObject.Scompari();
    }

    /// <summary>
    /// Starts both tweens and returns a wait of the same length, so a caller that yields it goes on
    /// when blade and shadow have their new size.
    /// </summary>
    private Wait Scala(float size)
    {
        VelmaroTween.Scala(lame.GameObject, size, velocitaUscitaLame);
        VelmaroTween.Scala(ombra.GameObject, size, velocitaUscitaLame);
        return Wait.Seconds(velocitaUscitaLame);
    }
}
