using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>
/// One steel star for both, which nobody may carry over the middle. It cuts every cane in its way, and whose row is gone has lost. Points are
/// canes that stand.
/// </summary>
public sealed class ControllerShuriken : ControllerLivello
{
    private const float FarZoom = 1.3f, FarSeconds = 1, ZoomSeconds = 1, StartPause = .1f;

    // Canes that are cut in one go wait for each other: first nothing moves, then they fall in turn.
    private const float HitSeconds = .3f, Silence = .15f, FirstWait = .26f, WaitBetweenCanes = .09f;
    private const int BigCut = 2;
    private double lastCut = double.NegativeInfinity;
    private int cutTogether;

    public required GameCamera telecamera { get; init; }
    public required Shuriken shuriken { get; init; }
    public required ShurikenCPU scriptCPU { get; init; }
    public required IReadOnlyList<CannaBamboo> listaCanneRosse { get; init; }
    public required IReadOnlyList<CannaBamboo> listaCanneBlu { get; init; }

    public IReadOnlyList<CannaBamboo> CanesOf(Giocatore side) => side == Giocatore.ROSSO ? listaCanneRosse : listaCanneBlu;

    public void Taglia(CannaBamboo canna)
    {
        cutTogether = World.Clock.Time < lastCut + HitSeconds ? cutTogether + 1 : 1;
        lastCut = World.Clock.Time;
        canna.Taglia(FirstWait + WaitBetweenCanes * cutTogether);
        if (cutTogether == BigCut)
        {
            // No burst: it would hide the canes that have not noticed yet.
            Log.Debug("A great cut");
            World.Clock.Hold(Silence);
            ShurikenSounds.Slash.Play();
        }
        if (vinto) return;
        DiminuisciPunteggioGiocatore(canna.giocatore, chiamaCallbackVittoriaAutomatica: false);
        if (GetPunteggioGiocatore(canna.giocatore) > 0) return;
        shuriken.DisattivaInterazione();
        Vittoria(canna.giocatore.Inverso(), 1.4f);
    }

    protected override void Started()
    {
        base.Started();
        scriptCPU.Enabled = CPU;
        (punteggioRosso, punteggioBlu) = (listaCanneRosse.Count, listaCanneBlu.Count);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, CanesOf(side).Count, false);
        shuriken.Begin(controller.GetNextStartingPlayer());
        Run(ZoomIn());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        shuriken.AttivaInterazione();
    }

    private IEnumerator ZoomIn()
    {
        yield return Wait.Seconds(StartPause);
        telecamera.Zoom = FarZoom;
        yield return Wait.Seconds(FarSeconds);
        VelmaroTween.Valore(GameObject, FarZoom, 1, ZoomSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float zoom) => telecamera.Zoom = zoom);
    }
}
