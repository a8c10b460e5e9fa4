using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>Holds blue's sword for a while and throws it at one of two jugs; at times it answers a throw at once.</summary>
public sealed class CPU_Spada : Component
{
    private const float HandHeight = 10, HandReach = 5.5f, Swing = 4, SwingSeconds = .2f, WaitChance = .6f;
    private float timerSpadaPresa, sogliaPrimaDiLanciare;
    private float handPlace;
    private bool isLanciandoSpada;

    /// <summary>Seconds that it holds the sword, least and most.</summary>
    public required Vector2 intervalloSogliaPrimaDiLanciareCPUEasy { get; init; }
    public required Vector2 intervalloSogliaPrimaDiLanciareCPUMedium { get; init; }
    public required Vector2 intervalloSogliaPrimaDiLanciareCPUHard { get; init; }

    /// <summary>How far from a jug its throws go at no strength.</summary>
    public required float maxError { get; init; }
    public required IReadOnlyList<Transform> targets { get; init; }
    public ControllerSpade controllerSpade => field ??= GameObject.NeedInParents<ControllerSpade>();

    /// <summary>Red has thrown.</summary>
    public void LanciaSpadaRossa()
    {
        if (World.Random.NextSingle() > WaitChance && controllerSpade.spadaBlu is { presa: true }) LanciaSpada();
    }

    protected override void Frame()
    {
        if (!controllerSpade.canTap || isLanciandoSpada || controllerSpade.spadaBlu is not { } sword) return;
        if (!sword.presa)
        {
            if (!sword.Prendi()) return;
            (timerSpadaPresa, sogliaPrimaDiLanciare) = (0, PrendiSogliaPrimaDiLanciare());
            // Always in the middle, it would lose every sword to somebody who only throws straight on.
            handPlace = World.Random.Between(-HandReach, HandReach);
            return;
        }
        sword.Porta(new(handPlace, HandHeight));
        timerSpadaPresa += World.Clock.DeltaTime;
        if (sword.isRotta) sword.Release(Vector2.Zero);
        else if (timerSpadaPresa >= sogliaPrimaDiLanciare) LanciaSpada();
    }

    private float PrendiSogliaPrimaDiLanciare() => VelmaroFramework.Random(controllerSpade.impostazioneDifficolta.Choose(intervalloSogliaPrimaDiLanciareCPUEasy,
        intervalloSogliaPrimaDiLanciareCPUMedium, intervalloSogliaPrimaDiLanciareCPUHard));

    private void LanciaSpada()
    {
        if (!isLanciandoSpada) Run(ThrowCo(controllerSpade.spadaBlu!));
    }

    private IEnumerator ThrowCo(Spada sword)
    {
        isLanciandoSpada = true;
        float error = maxError * controllerSpade.difficoltaCalcolataInversa;
        Vector2 hand = sword.Transform.Position2, goal = targets.RandomElemento()!.Position2 + new Vector2(World.Random.Between(-error, error), 0),
            way = Vector2.Normalize(goal - hand);
        for (float t = 0; t < 1 && sword.presa; t += World.Clock.DeltaTime / SwingSeconds)
        {
            sword.Porta(hand + way * (Swing * t));
            yield return null;
        }
        sword.Release(Vector2.Normalize(goal - sword.Transform.Position2));
        isLanciandoSpada = false;
    }
}
