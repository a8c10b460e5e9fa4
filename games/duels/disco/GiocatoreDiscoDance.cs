/*
 * Moves one dancer and shows his misses. The controller calls Dance on the beat and Fermati at the
 * song's end. A lost note comes in through PrendiDanno, which throws a tomato from the pool and
 * shakes the pad, and when the tomato lands, Colpito shows the stain and lets it fade. No points
 * are counted here.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.DiscoDance;

/// <summary>A dancer who never misses a beat, whatever flies into his face.</summary>
public sealed class GiocatoreDiscoDance : Component
{
    private const float Tilt = 9, Hop = .35f, Joy = .35f, Scossa = .5f, ShakeSeconds = .15f, Turn = 270, StainSeconds = .7f;

    public required Giocatore giocatore { get; init; }
    public required Figure dancer { get; init; }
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
    public required SpriteRenderer stain { get; init; }
    /// <summary>
    /// Looked up on first use, because the dancer is built before the level is added above him.
    /// </summary>
    public ControllerDiscoDance controller => field ??= GameObject.NeedInParents<ControllerDiscoDance>();

    public PedanaDiscoDance Pad(Direzione direzione) => direzione == Direzione.Left ? pedanaSinistra : pedanaDestra;

    /// <summary>One step, on the beat.</summary>
    public void Dance(int beat, float seconds)
    {
        // The controller gives red the beat and blue the beat plus one, so on beat 4 red leans
        // left while blue leans right.
        bool left = beat % 2 == 0;
        dancer.FacesLeft = left;
        dancer.Lean = left ? Tilt : -Tilt;
        dancer.Squash(.55f);
        // A hop takes .9 of a beat, so he is down again before the next one starts.
        dancer.Hop(Hop, seconds * .9f);
    }

    public void Fermati() => dancer.Lean = 0;
    public void Rejoice() => dancer.Feel(Mood.Joy, Joy);

    public void PrendiDanno(Direzione direzione)
    {
        LanciaPomodoro(direzione);
        Pad(direzione).shaker.OneShot(Scossa, ShakeSeconds);
    }

    /// <summary>
    /// The pads are built before their dancer, so they can learn who owns them only now.
    /// </summary>
    protected override void Created() => pedanaSinistra.giocatore = pedanaDestra.giocatore = this;

    private void LanciaPomodoro(Direzione direzione)
    {
        Vector3 start = (direzione == Direzione.Left ? puntoPartenzaPomodoroSinistra : puntoPartenzaPomodoroDestra).Position;
        // With no tomato to be had the throw is dropped, but PrendiDanno still shakes the pad.
        if (poolPomodori.Istanzia(start) is not { } tomato) return;
        VelmaroTween.Muovi(tomato, puntoArrivoPomodoro.Position, velocitaPomodoro).SetCurvaAnimazione(curvaAnimazionePomodoro).SetOnComplete(() => Colpito(tomato));
        VelmaroTween.RuotaZ(tomato, World.Random.Between(-Turn, Turn), velocitaPomodoro);
    }

    private void Colpito(GameObject tomato)
    {
        tomato.SetActive(false);
        Sounds.Plop.Knock(.6f);
        VFXManager.Instance.EsplosioneFrontView(TipoImpatto.Radiale, puntoArrivoPomodoro.Position, new(0, 0, 0), .42f);
        stain.GameObject.SetActive(true);
        VelmaroTween.Punch(stain.GameObject, 1.3f, 1, .2f);
        // The last fade left the stain at alpha 0, so each one must start from 1 again or it would
        // stay invisible.
        VelmaroTween.Alpha(stain, 0, StainSeconds).SetFrom(1).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnComplete(() => stain.GameObject.SetActive(false));
    }
}
