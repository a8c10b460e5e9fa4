using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>A dancer who never misses a beat, whatever flies into his face.</summary>
public sealed class GiocatoreDiscoDance : Component
{
    private const float Inclinazione = 9, Saltello = .35f, Gioia = .35f, Scossa = .5f, SecondiScossa = .15f, Giro = 270, SecondiMacchia = .7f;

    public required Giocatore giocatore { get; init; }
    public required Figure ballerino { get; init; }
    public required PedanaDiscoDance pedanaSinistra { get; init; }
    public required PedanaDiscoDance pedanaDestra { get; init; }
    public required PoolSystem poolPomodori { get; init; }
    public required Transform puntoPartenzaPomodoroSinistra { get; init; }
    public required Transform puntoPartenzaPomodoroDestra { get; init; }
    public required Transform puntoArrivoPomodoro { get; init; }

    /// <summary>Seconds of a throw.</summary>
    public required float velocitaPomodoro { get; init; }
    public required Curve curvaAnimazionePomodoro { get; init; }

    /// <summary>What is left of a tomato on a face.</summary>
    public required SpriteRenderer macchia { get; init; }
    public ControllerDiscoDance controller => field ??= GameObject.NeedInParents<ControllerDiscoDance>();

    public PedanaDiscoDance Pedana(Direzione direzione) => direzione == Direzione.Left ? pedanaSinistra : pedanaDestra;

    /// <summary>One step, on the beat.</summary>
    public void Balla(int battito, float secondi)
    {
        bool left = battito % 2 == 0;
        ballerino.FacesLeft = left;
        ballerino.Lean = left ? Inclinazione : -Inclinazione;
        ballerino.Squash(.55f);
        ballerino.Hop(Saltello, secondi * .9f);
    }

    public void Fermati() => ballerino.Lean = 0;
    public void Gioisci() => ballerino.Feel(Mood.Joy, Gioia);

    public void PrendiDanno(Direzione direzione)
    {
        LanciaPomodoro(direzione);
        Pedana(direzione).shaker.OneShot(Scossa, SecondiScossa);
    }

    protected override void Created() => pedanaSinistra.giocatore = pedanaDestra.giocatore = this;

    private void LanciaPomodoro(Direzione direzione)
    {
        Vector3 start = (direzione == Direzione.Left ? puntoPartenzaPomodoroSinistra : puntoPartenzaPomodoroDestra).Position;
        if (poolPomodori.Istanzia(start) is not { } tomato) return;
        VelmaroTween.Muovi(tomato, puntoArrivoPomodoro.Position, velocitaPomodoro).SetCurvaAnimazione(curvaAnimazionePomodoro).SetOnComplete(() => Colpito(tomato));
        VelmaroTween.RuotaZ(tomato, World.Random.Between(-Giro, Giro), velocitaPomodoro);
    }

    private void Colpito(GameObject tomato)
    {
        tomato.SetActive(false);
        Sounds.Plop.Play(randomPitch: .1f, volume: .5f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, puntoArrivoPomodoro.Position, new(0, 0, 0), .42f);
        macchia.GameObject.SetActive(true);
        VelmaroTween.Punch(macchia.GameObject, 1.3f, 1, .2f);
        VelmaroTween.Alpha(macchia, 0, SecondiMacchia).SetFrom(1).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnComplete(() => macchia.GameObject.SetActive(false));
    }
}
