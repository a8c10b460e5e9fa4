/*
 * Plays blue's side without touches. Frame looks at the star at intervals that shrink as
 * difficolta grows, and starts the coroutine Lancia when the star can be caught. Lancia picks a
 * strength, takes the star, carries it and throws it along Direzione, while isLaunching keeps a
 * second run from starting. The strength stays in difficolta afterwards and sets the pace of the
 * next looks.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>Catches the star in blue's half, carries it to a good place and throws it at one of red's canes.</summary>
public sealed class ShurikenCPU : Component
{
    private const float MaxHeight = 9, SlipChance = .06f, SlipStrength = .1f, PauseAfterThrow = .3f, MaxError = 9;
    private const float NearPlace = 6, Advance = 3.8f, PlaceWidth = 2;
    private float difficolta, timerLoop;
    private bool isLaunching;

    /// <summary>Seconds between two looks at the star, at no strength and at full strength.</summary>
    public required float tempoLoopCpuFacile { get; init; }
    public required float tempoLoopCpuDifficile { get; init; }
    /// <summary>
    /// Looked up on first use, because the template adds this component before the controller
    /// exists.
    /// </summary>
    public ControllerShuriken controller => field ??= GameObject.NeedInParents<ControllerShuriken>();

    /// <summary>
    /// Factor on the waiting times: 1.2 at strength 0, .7 at .5 and still .2 at 1, so no wait
    /// shrinks to nothing.
    /// </summary>
    private float Slowness => 1 - difficolta + .2f;

    protected override void Frame()
    {
        if (!controller.canTap || controller.vinto) return;
        timerLoop += World.Clock.DeltaTime;
        if (timerLoop < float.Lerp(tempoLoopCpuFacile, tempoLoopCpuDifficile, difficolta)) return;
        timerLoop = 0;
        Shuriken star = controller.shuriken;
        // A star that moves towards red is left alone, even in blue's half.
        if (star.myRigid.Position.Y is > 0 and < MaxHeight && !star.isRaccolto && !star.IsUnstoppable && star.myRigid.Velocity.Y >= 0 && !isLaunching) Run(Lancia(star));
    }

    private IEnumerator Lancia(Shuriken star)
    {
        isLaunching = true;
        controller.CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        difficolta = World.Random.NextSingle() < SlipChance ? SlipStrength : controller.difficoltaCalcolata;
        star.PrendiCPU();
        yield return Wait.Seconds(World.Random.Between(.1f, .2f) * Slowness);
        // Greater strength throws from nearer the middle: y is 6 at strength 0, 4.1 at .5 and 2.2
        // at 1.
        Vector2 from = star.myRigid.Position, to = new(World.Random.Between(-PlaceWidth, PlaceWidth), NearPlace - Advance * difficolta);
        float seconds = World.Random.Between(.35f, .85f) * Slowness;
        yield return Wait.Seconds(World.Random.Between(.1f, .5f) * Slowness);
        // A star that has just cut a cane comes back elsewhere, also out of this hand.
        for (float t = 0; t < 1 && star.heldByCPU; t += World.Clock.DeltaTime / seconds)
        {
            star.myRigid.Position = Vector2.Lerp(from, to, t);
            star.myRigid.Velocity = Vector2.Zero;
            yield return null;
        }
        if (star.heldByCPU) star.LanciaCPU(Direzione(star.myRigid.Position));
        yield return Wait.Seconds(PauseAfterThrow);
        isLaunching = false;
    }

    /// <summary>
    /// Aims at the last uncut cane in the list. At strength .5 the aim strays by up to 4.5
    /// sideways, at 1 not at all; with no cane left it throws straight down.
    /// </summary>
    private Vector2 Direzione(Vector2 from) => controller.listaCanneRosse.LastOrDefault(cane => !cane.tagliata) is { } target
        ? target.Transform.Position2 - from + new Vector2(World.Random.Between(-MaxError, MaxError) * (1 - difficolta), 0)
        : -Vector2.UnitY;
}
