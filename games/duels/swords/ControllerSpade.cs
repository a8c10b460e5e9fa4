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
    private const float PrimaSpada = .5f, Silenzio = .08f, ScossaColpo = .35f, ScossaRottura = .2f;
    private const int Strato = 10;
    private readonly List<Spada> spade = [];

    public required Func<Giocatore, Spada> prefabSpada { get; init; }
    public required IReadOnlyList<Bersaglio> bersagli { get; init; }
    public required CPU_Spada scriptCPU { get; init; }
    public required Shaker telecamera { get; init; }
    public Spada? spadaRossa { get; private set; }
    public Spada? spadaBlu { get; private set; }

    /// <summary>The sword that a side can take or holds.</summary>
    public Spada? Of(Giocatore side) => side == Giocatore.ROSSO ? spadaRossa : spadaBlu;

    public void CreaSpada(Giocatore side)
    {
        Spada sword = prefabSpada(side);
        spade.Add(sword);
        if (side == Giocatore.ROSSO) spadaRossa = sword;
        else spadaBlu = sword;
    }

    /// <summary>A sword has left its owner's hand.</summary>
    public void SpadaLasciata(Spada spada)
    {
        CreaSpada(spada.giocatore);
        if (spada is { giocatore: Giocatore.ROSSO, isVolando: true } && CPU) scriptCPU.LanciaSpadaRossa();
    }

    protected override void Started()
    {
        base.Started();
        scriptCPU.Enabled = CPU;
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            CreaSpada(Giocatore.ROSSO);
            CreaSpada(Giocatore.BLU);
        }, PrimaSpada);
    }

    /// <summary>After all swords have moved.</summary>
    protected override void LateFrame()
    {
        spade.RemoveAll(static sword => !sword.IsAlive);
        for (int i = 0; i < spade.Count; i++)
        {
            for (int k = i + 1; k < spade.Count; k++)
                if (spade[i].giocatore != spade[k].giocatore && spade[i].Tocca(spade[k])) Rompi(spade[i], spade[k]);
            if (!spade[i].isVolando || spade[i].isRotta) continue;
            for (int k = 0; k < bersagli.Count; k++)
                if (bersagli[k] is { isRotto: false } target && target.giocatore != spade[i].giocatore && spade[i].Distanza(target.Transform.Position2) < target.raggio) BersaglioColpito(target, spade[i]);
        }
    }

    private void Rompi(Spada one, Spada other)
    {
        Moment.Round((one.Mezzo + other.Mezzo) / 2, null, SwordsSounds.Break);
        World.Clock.Hold(Silenzio);
        telecamera.OneShot(ScossaRottura, .1f);
        one.Rompi(other);
        other.Rompi(one);
        foreach (Bersaglio target in bersagli) target.Sospira();
    }

    private void BersaglioColpito(Bersaglio target, Spada spada)
    {
        if (vinto) return;
        telecamera.OneShot(ScossaColpo, .2f);
        target.Rompi(spada.direzione);
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, target.Transform.Position, -Vector3.UnitZ, -target.Transform.Position, spada.giocatore.ToColor(), .9f, Strato);
        AumentaPunteggioGiocatore(spada.giocatore);
    }
}
