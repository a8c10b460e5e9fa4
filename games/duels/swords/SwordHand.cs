using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Spade;

/// <summary>The finger that leads a side's sword. It takes it anywhere near, and keeps it wherever it goes.</summary>
public sealed class SwordHand : Component
{
    private Tocco? dito;
    private Spada? spada;
    private Swing swing;

    /// <summary>When it last let go of a sword.</summary>
    private double released;

    public required Giocatore giocatore { get; init; }

    /// <summary>How near a sword a finger has to come down.</summary>
    public required float reach { get; init; }
    public ControllerSpade controllerSpade => field ??= GameObject.NeedInParents<ControllerSpade>();

    public void OnPress(Tocco tocco)
    {
        if (controllerSpade.Of(giocatore) is not { } sword || Vector2.Distance(tocco.posizioneInizialeWorld.AsVector2(), sword.Transform.Position2) > reach) return;
        if (dito is null ? !sword.Prendi() : !dito.GivesWayTo(tocco)) return;
        (dito, spada) = (tocco, sword);
        swing.Forget();
    }

    public void OnKeep(Tocco tocco)
    {
        // Whoever reached for a sword before GO, or while it still came, need not press again.
        if (tocco.tempoInizioTocco >= released) OnPress(tocco);
        if (tocco != dito) return;
        RememberSwing(tocco);
        spada!.Porta(tocco.planeWorldPosition.AsVector2());
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco != dito) return;
        (dito, released) = (null, World.Clock.UnscaledTime);
        RememberSwing(tocco);
        spada!.Release(swing.Way);
    }

    public void OnCancel(Tocco tocco)
    {
        if (tocco != dito) return;
        dito = null;
        spada!.Cancel();
    }

    private void RememberSwing(Tocco tocco)
    {
        Vector2 way = tocco.deltaPosizioneWorldSmooth.AsVector2();
        swing.Remember(way, way.LengthSquared(), World.Clock.Time);
    }
}
