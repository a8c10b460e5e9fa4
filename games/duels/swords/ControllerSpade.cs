using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Spade;

/// <summary>
/// Each side has a sword: draw it, swing it, let it fly at the other one's jugs. A blade that meets a blade breaks both, so a sword in the hand
/// guards too. Every jug is a point.
/// </summary>
public sealed class ControllerSpade : ControllerLivello
{
    private const float FirstSword = .5f, Silence = .08f, HitShake = .35f, BreakShake = .2f;
    private const int Order = 10;
    private readonly List<Spada> swords = [];

    public required Func<Giocatore, Spada> swordPrefab { get; init; }
    public required IReadOnlyList<Jug> jugs { get; init; }
    public required CPU_Spada scriptCPU { get; init; }
    public required Shaker telecamera { get; init; }
    public Spada? spadaRossa { get; private set; }
    public Spada? spadaBlu { get; private set; }

    /// <summary>The sword that a side can take or holds.</summary>
    public Spada? Of(Giocatore side) => side == Giocatore.ROSSO ? spadaRossa : spadaBlu;

    public void CreaSpada(Giocatore side)
    {
        Spada sword = swordPrefab(side);
        swords.Add(sword);
        if (side == Giocatore.ROSSO) spadaRossa = sword;
        else spadaBlu = sword;
    }

    /// <summary>A sword has left its owner's hand.</summary>
    public void SwordReleased(Spada spada)
    {
        CreaSpada(spada.giocatore);
        if (spada is { giocatore: Giocatore.ROSSO, isFlying: true } && CPU) scriptCPU.LanciaSpadaRossa();
    }

    protected override void Started()
    {
        base.Started();
        scriptCPU.Enabled = CPU;
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            CreaSpada(Giocatore.ROSSO);
            CreaSpada(Giocatore.BLU);
        }, FirstSword);
    }

    /// <summary>After all swords have moved.</summary>
    protected override void LateFrame()
    {
        swords.RemoveAll(static sword => !sword.IsAlive);
        for (int i = 0; i < swords.Count; i++)
        {
            for (int k = i + 1; k < swords.Count; k++)
                if (swords[i].giocatore != swords[k].giocatore && swords[i].Touches(swords[k])) Rompi(swords[i], swords[k]);
            if (!swords[i].isFlying || swords[i].isRotta) continue;
            for (int k = 0; k < jugs.Count; k++)
                if (jugs[k] is { isBroken: false } target && target.giocatore != swords[i].giocatore && swords[i].DistanceTo(target.Transform.Position2) < target.raggio)
                    BersaglioColpito(target, swords[i]);
        }
    }

    private void Rompi(Spada one, Spada other)
    {
        Moment.Round((one.Middle + other.Middle) / 2, null, SwordsSounds.Break);
        World.Clock.Hold(Silence);
        telecamera.OneShot(BreakShake, .1f);
        one.Rompi(other);
        other.Rompi(one);
        foreach (Jug target in jugs) target.Sigh();
    }

    private void BersaglioColpito(Jug target, Spada spada)
    {
        if (vinto) return;
        telecamera.OneShot(HitShake, .2f);
        target.Rompi(spada.direzione);
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, target.Transform.Position, -Vector3.UnitZ, -target.Transform.Position, spada.giocatore.ToColor(), .9f, Order);
        AumentaPunteggioGiocatore(spada.giocatore);
    }
}
