using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Diamante;

/// <summary>
/// A diamond under glass. After a wait that nobody knows the case slides away, and the first hand there has it. Whoever was too hasty sticks to the
/// glass, perhaps just when it opens.
/// </summary>
public sealed class ControllerDiamante : ControllerLivello
{
    private const float ScompariSeconds = .3f, AppariSeconds = .35f, RitardoCasualeCPU = .4f, Impatto = 1, DistanzaInMano = .75f;
    private Vector3 posizioneTecaIniziale, posizioneDiamanteIniziale, scalaDiamanteIniziale, scalaRaggiIniziale;
    private float timerAlzaTeca, sogliaAlzaTeca, sogliaFinta;
    private double prossimoBattito;
    private bool diamantePreso, isMuovendoTeca;

    public ManoDiamante manoRossa { get; set; } = null!;
    public ManoDiamante manoBlu { get; set; } = null!;

    /// <summary>Seconds in which the case goes and comes back.</summary>
    public required float velocitaTogliTeca { get; init; }
    public required float velocitaMettiTeca { get; init; }

    /// <summary>Seconds that the bot waits at no strength, besides its own moods.</summary>
    public required float velocitaMassimaCPU { get; init; }

    /// <summary>Shortest and longest wait until the case goes.</summary>
    public required float sogliaMinimaAlzaTeca { get; init; }
    public required float sogliaMassimaAlzaTeca { get; init; }

    /// <summary>How often the case only rattles first, to make somebody jump.</summary>
    public required float probabilitaFinta { get; init; }

    /// <summary>Seconds between two heartbeats: at the beginning of a wait, and at the end of the longest.</summary>
    public required Vector2 secondiBattito { get; init; }

    public required Color coloreTecaMessa { get; init; }
    public required Color coloreTecaTolta { get; init; }
    public required Camera telecamera { get; init; }
    public required GameObject teca { get; init; }
    public required Transform posizioneTecaAlzata { get; init; }
    public required Transform diamante { get; init; }
    public required SpriteRenderer aspettoDiamante { get; init; }
    public required Eyes occhi { get; init; }

    /// <summary>Alarm beams, lit while the case is on.</summary>
    public required IReadOnlyList<Transform> raggi { get; init; }

    /// <summary>The diamond may be taken: from the moment at which the case begins to move.</summary>
    public bool isTecaAlzata { get; private set; }

    /// <summary>A press of one side.</summary>
    public void OnPress(Giocatore side)
    {
        if (canTap) Mano(side).Prendi();
    }

    /// <summary>A hand has arrived, and learns what it has got.</summary>
    public Presa Arriva(ManoDiamante mano)
    {
        if (isTecaAlzata && !diamantePreso)
        {
            diamantePreso = true;
            Moment.Point(diamante.Position2, mano.giocatore, Sounds.Coin);
            occhi.Feel(Mood.Shocked, float.PositiveInfinity);
            Run(PortaVia(mano));
            return Presa.Diamante;
        }
        float forward = mano.giocatore.ToForward();
        VFXManager.Instance.Esplosione(TipoImpatto.Direzione, new(mano.braccio.Place, 0), new(0, -forward, 0), -Vector3.UnitZ, new(0, 0, 0), Impatto, 200);
        if (isTecaAlzata)
        {
            Sounds.Puff.Play(randomPitch: Sounds.Puff.Jitter);
            return Presa.Niente;
        }
        Sounds.GlassPing.Play(randomPitch: .02f);
        Sounds.Squeak.Play(.8f, .05f, .7f);
        VelmaroTween.Shake(telecamera.GameObject, .2f, .2f);
        VelmaroTween.Shake(teca, .3f, .12f, posizioneTecaIniziale);
        occhi.Feel(Mood.Joy, 1);
        return Presa.Vetro;
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 1)
    {
        if (giocatore is { } side) Mano(side).braccio.Wave(tempoAttesa);
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void Started()
    {
        base.Started();
        (posizioneTecaIniziale, posizioneDiamanteIniziale) = (teca.Transform.LocalPosition, diamante.Position);
        (scalaDiamanteIniziale, scalaRaggiIniziale) = (diamante.LocalScale, raggi[0].LocalScale);
        NuovaAttesa();
    }

    protected override void Frame()
    {
        if (!inizializzato || vinto || isTecaAlzata || isMuovendoTeca) return;
        timerAlzaTeca += World.Clock.DeltaTime;
        Batti();
        if (timerAlzaTeca >= sogliaFinta) Fingi();
        if (timerAlzaTeca >= sogliaAlzaTeca) Run(TogliTeca());
    }

    private IEnumerator TogliTeca()
    {
        (isTecaAlzata, isMuovendoTeca) = (true, true);
        NuovaAttesa();
        DiamondSounds.Open.Play();
        occhi.Feel(Mood.Shocked, .5f);
        if (CPU) VelmaroTween.DelayedCall(GameObject, ManoCPU, difficoltaCalcolataInversa * velocitaMassimaCPU + World.Random.Between(0, RitardoCasualeCPU));
        VelmaroTween.Cancella(teca);
        Sposta(coloreTecaMessa, coloreTecaTolta, posizioneTecaAlzata.LocalPosition.X, 0, velocitaTogliTeca);
        yield return Wait.Seconds(velocitaTogliTeca);
        isMuovendoTeca = false;
    }

    private IEnumerator MettiTeca()
    {
        isMuovendoTeca = true;
        Sposta(coloreTecaTolta, coloreTecaMessa, posizioneTecaIniziale.X, scalaRaggiIniziale.X, velocitaMettiTeca);
        yield return Wait.Seconds(velocitaMettiTeca);
        Sounds.GlassPing.Play(.7f, .02f, .4f);
        isTecaAlzata = isMuovendoTeca = false;
    }

    private void Sposta(Color da, Color a, float xTeca, float scalaRaggi, float seconds)
    {
        VelmaroTween.Colore(GameObject, da, a, seconds).SetOnUpdate((Color colore) => telecamera.Background = colore);
        VelmaroTween.MuoviX(teca, xTeca, seconds).SetLocalCoordinate(true).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        foreach (Transform raggio in raggi) VelmaroTween.ScalaX(raggio.GameObject, scalaRaggi, seconds);
    }

    /// <summary>The diamond goes where the hand goes, and counts when it has got away.</summary>
    private IEnumerator PortaVia(ManoDiamante mano)
    {
        Ordina(DiamondTemplate.LootOrder);
        VelmaroTween.Punch(diamante.GameObject, 1.3f, scalaDiamanteIniziale.X, .25f);
        Vector3 inMano = new(0, mano.giocatore.ToForward() * DistanzaInMano, 0);
        yield return null;
        while (mano.isRitornando)
        {
            diamante.Position = new Vector3(mano.braccio.Place, 0) + inMano;
            yield return null;
        }
        VelmaroTween.Scala(diamante.GameObject, 0, ScompariSeconds).SetCurvaAnimazione(CurvaAnimazione.BackIn());
        AumentaPunteggioGiocatore(mano.giocatore);
        if (vinto) yield break;
        canTap = false;
        yield return Wait.Seconds(ScompariSeconds);
        diamante.Position = posizioneDiamanteIniziale;
        Ordina(DiamondTemplate.DiamondOrder);
        occhi.Feel(Mood.Sleepy, AppariSeconds);
        VelmaroTween.Scala(diamante.GameObject, scalaDiamanteIniziale, AppariSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        yield return Wait.Seconds(AppariSeconds);
        yield return MettiTeca();
        canTap = true;
        diamantePreso = false;
    }

    private void Ordina(int order) => (aspettoDiamante.Order, occhi.Sprite.Order) = (order, order + 1);

    private ManoDiamante Mano(Giocatore side) => side == Giocatore.ROSSO ? manoRossa : manoBlu;

    private void ManoCPU()
    {
        if (canTap) manoBlu.Prendi();
    }

    private void NuovaAttesa()
    {
        timerAlzaTeca = 0;
        sogliaAlzaTeca = World.Random.Between(sogliaMinimaAlzaTeca, sogliaMassimaAlzaTeca);
        bool finge = World.Random.NextSingle() < probabilitaFinta;
        sogliaFinta = finge ? sogliaAlzaTeca * World.Random.Between(.35f, .75f) : float.PositiveInfinity;
    }

    private void Fingi()
    {
        sogliaFinta = float.PositiveInfinity;
        VelmaroTween.Shake(teca, .25f, .1f, posizioneTecaIniziale);
        DiamondSounds.Rattle.Play(randomPitch: DiamondSounds.Rattle.Jitter);
        occhi.Feel(Mood.Shocked, .4f);
    }

    private void Batti()
    {
        double now = World.Clock.Time;
        if (now < prossimoBattito) return;
        prossimoBattito = now + float.Lerp(secondiBattito.X, secondiBattito.Y, timerAlzaTeca / sogliaMassimaAlzaTeca);
        DiamondSounds.Heartbeat.Play();
        VelmaroTween.Punch(diamante.GameObject, 1.07f, scalaDiamanteIniziale.X, .25f);
        manoRossa.Trema();
        manoBlu.Trema();
    }
}
