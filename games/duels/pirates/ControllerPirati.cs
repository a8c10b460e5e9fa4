using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>
/// An octopus between two ships fires ball after ball, at more and more of them at once. A lid sends a ball over to the other ship; what gets
/// past it makes a hole. Points are holes that a ship can still bear.
/// </summary>
public sealed class ControllerPirati : ControllerLivello
{
    private const float StartPause = .1f, FarSeconds = .6f, NearSeconds = 1.5f;
    private float timerSparo, timerAumentoPalleInGioco;

    public required int vitaIniziale { get; init; }
    public required GameCamera telecamera { get; init; }
    public required Shaker shaker { get; init; }

    /// <summary>How much more than the field is in view for a moment before the match.</summary>
    public required float farZoom { get; init; }
    public required NavePirata naveRossa { get; init; }
    public required NavePirata naveBlu { get; init; }
    public required PoolSystem poolPalleCannone { get; init; }
    public required GunnerOctopus octopus { get; init; }

    /// <summary>Half of the width between the walls.</summary>
    public required float muro { get; init; }
    public float ogniQuantiSecondiSpara { get; init; } = 1;

    /// <summary>Seconds until one more ball may be in play, up to the most.</summary>
    public float sogliaAumentoPalleInGioco { get; init; } = 5;
    public int palleMassimeInGioco { get; private set; } = 1;
    public required int palleMassimeInGiocoAlMassimo { get; init; }
    public int palleInGioco { get; set; }

    public NavePirata Of(Giocatore side) => side == Giocatore.ROSSO ? naveRossa : naveBlu;

    /// <summary>A ball got through to this ship.</summary>
    public void Colpito(Giocatore side, Vector2 place)
    {
        if (vinto) return;
        shaker.OneShot(.35f, .15f);
        Of(side).Danno(place);
        Moment.Point(place, side.Inverso(), PiratesSounds.Hole);
        DiminuisciPunteggioGiocatore(side, invertiCondizioneVittoria: true, tempoAttesaVittoria: 1.5f);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } side && !vinto)
        {
            Of(side).Celebrate();
            Of(side.Inverso()).Sink();
        }
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        (punteggioRosso, punteggioBlu) = (vitaIniziale, vitaIniziale);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, vitaIniziale, false);
        Run(ShowSea());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        naveBlu.SetCPU(CPU);
    }

    protected override void Frame()
    {
        if (!inizializzato || vinto) return;
        float seconds = World.Clock.DeltaTime;
        timerSparo += seconds;
        timerAumentoPalleInGioco += seconds;
        if (timerAumentoPalleInGioco >= sogliaAumentoPalleInGioco)
        {
            timerAumentoPalleInGioco = 0;
            palleMassimeInGioco = Math.Min(palleMassimeInGioco + 1, palleMassimeInGiocoAlMassimo);
        }
        if (timerSparo < ogniQuantiSecondiSpara || palleInGioco >= palleMassimeInGioco) return;
        timerSparo = 0;
        SputaPalla();
    }

    private void SputaPalla()
    {
        palleInGioco++;
        octopus.Spara((place, way) => poolPalleCannone.Istanzia(new(place, 0))!.Need<PallaCannone>().Parti(way));
    }

    private IEnumerator ShowSea()
    {
        yield return Wait.Seconds(StartPause);
        Zoom(1, farZoom, FarSeconds);
        yield return Wait.Seconds(FarSeconds);
        Zoom(farZoom, 1, MatchController.Instance!.cooldown.GetDurataComplessiva() - StartPause - FarSeconds is var left && left < NearSeconds ? left : NearSeconds);
    }

    private void Zoom(float from, float to, float seconds) =>
        VelmaroTween.Valore(GameObject, from, to, seconds).SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate((float zoom) => telecamera.Zoom = zoom);
}
