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
    private const float ZoomLontano = 1.3f, SecondiLontano = 1, SecondiZoom = 1, PausaInizio = .1f;

    // Canes that are cut in one go wait for each other: first nothing moves, then they fall in turn.
    private const float SecondiColpo = .3f, Silenzio = .15f, PrimaAttesa = .26f, AttesaTraCanne = .09f;
    private const int GrandeTaglio = 2;
    private double ultimoTaglio = double.NegativeInfinity;
    private int tagliateInsieme;

    public required GameCamera telecamera { get; init; }
    public required Shuriken shuriken { get; init; }
    public required ShurikenCPU scriptCPU { get; init; }
    public required IReadOnlyList<CannaBamboo> listaCanneRosse { get; init; }
    public required IReadOnlyList<CannaBamboo> listaCanneBlu { get; init; }

    public IReadOnlyList<CannaBamboo> Canne(Giocatore side) => side == Giocatore.ROSSO ? listaCanneRosse : listaCanneBlu;

    public void Taglia(CannaBamboo canna)
    {
        tagliateInsieme = World.Clock.Time < ultimoTaglio + SecondiColpo ? tagliateInsieme + 1 : 1;
        ultimoTaglio = World.Clock.Time;
        canna.Taglia(PrimaAttesa + AttesaTraCanne * tagliateInsieme);
        if (tagliateInsieme == GrandeTaglio)
        {
            // No burst: it would hide the canes that have not noticed yet.
            Log.Debug("A great cut");
            World.Clock.Hold(Silenzio);
            ShurikenSounds.Slash.Play();
        }
        if (vinto) return;
        DiminuisciPunteggioGiocatore(canna.giocatore, chiamaCallbackVittoriaAutomatica: false);
        if (GetPunteggioGiocatore(canna.giocatore) <= 0) Vittoria(canna.giocatore.Inverso(), 1.4f);
    }

    protected override void Started()
    {
        base.Started();
        scriptCPU.Enabled = CPU;
        (punteggioRosso, punteggioBlu) = (listaCanneRosse.Count, listaCanneBlu.Count);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, Canne(side).Count, false);
        shuriken.Comincia(controller.GetNextStartingPlayer());
        Run(AvvicinaTelecamera());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        shuriken.AttivaInterazione();
    }

    private IEnumerator AvvicinaTelecamera()
    {
        yield return Wait.Seconds(PausaInizio);
        telecamera.Zoom = ZoomLontano;
        yield return Wait.Seconds(SecondiLontano);
        VelmaroTween.Valore(GameObject, ZoomLontano, 1, SecondiZoom).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float zoom) => telecamera.Zoom = zoom);
    }
}
