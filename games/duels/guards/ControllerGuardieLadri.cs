using System.Collections;
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>
/// By night one side steals money in a yard, and the other hunts with a torch. Then they swap. Only the thief scores, and after two rounds or
/// more whoever has more has won.
/// </summary>
public sealed class ControllerGuardieLadri : ControllerLivello
{
    private const float FaderChiuso = 7, SecondiFader = .5f, Arresto = 1, DistanzaPresa = 1.25f, SecondiOrologio = .4f, OrologioGrande = 1.7f;
    private const int UltimiSecondi = 9;
    private float timerAggiornamento;
    private int secondiSpawnMoneta, moneteSpawnate, quandoEsceLaBanconota, match;
    private RandomizerNonRipete randomizzatorePosizione = null!;

    /// <summary>Seconds of a round.</summary>
    public required int durataPartita { get; init; }

    /// <summary>Seconds from one coin to the next.</summary>
    public int sogliaSpawnMoneta { get; init; } = 5;
    public required PersonaggioGuardieLadri personaggioRosso { get; init; }
    public required PersonaggioGuardieLadri personaggioBlu { get; init; }
    public required GameObject fader { get; init; }
    public required PoolSystem poolMonete { get; init; }
    public required PoolSystem poolBanconote { get; init; }

    /// <summary>The clock, which comes to the middle for the last seconds and stays there.</summary>
    public required GameObject orologio { get; init; }
    public required TextRenderer scrittaSecondi { get; init; }
    public required IReadOnlyList<Vector2> postiSpawnMoneta { get; init; }

    /// <summary>The picture that is taken of every arrest.</summary>
    public required GameObject fotografia { get; init; }

    /// <summary>How far from the middle the picture may be.</summary>
    public required Vector2 areaFotografie { get; init; }
    public required GameObject lampo { get; init; }
    public int timerMatch { get; private set; }
    public bool matchInCorso { get; private set; }

    public PersonaggioGuardieLadri Of(Giocatore side) => side == Giocatore.ROSSO ? personaggioRosso : personaggioBlu;
    public PersonaggioGuardieLadri Ladro => personaggioRosso.IsLadro() ? personaggioRosso : personaggioBlu;

    /// <summary>The nearest money, notes first among equals.</summary>
    public Bottino? PrendiMonetaPiuVicina(Vector2 posizione)
    {
        (Bottino? found, float least) = (null, float.PositiveInfinity);
        foreach (PoolSystem pool in (ReadOnlySpan<PoolSystem>)[poolBanconote, poolMonete])
            for (int i = 0; i < pool.oggettiPool.Count; i++)
            {
                if (pool.oggettiPool[i] is not { ActiveSelf: true } thing || thing.Get<Bottino>() is not { isLibero: true } money) continue;
                float distance = Vector2.Distance(thing.Transform.Position2, posizione);
                if (distance < least) (found, least) = (money, distance);
            }
        return found;
    }

    /// <summary>A note other than the given money.</summary>
    public Bottino? PrendiNuovaMoneta(Bottino? monetaDaEscludere)
    {
        foreach (GameObject thing in poolBanconote.oggettiPool)
            if (thing.ActiveSelf && thing.Get<Bottino>() is { isLibero: true } money && money != monetaDaEscludere) return money;
        return null;
    }

    protected override void Started()
    {
        base.Started();
        fader.Transform.LocalScale = new(FaderChiuso);
        personaggioBlu.CPU = CPU;
        personaggioRosso.SetCanTap(false);
        personaggioBlu.SetCanTap(false);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Giocatore guard = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        Of(guard).ImpostaPersonaggio(TipoGuardieLadri.Guardia);
        Of(guard.Inverso()).ImpostaPersonaggio(TipoGuardieLadri.Ladro);
        IniziaMatch();
    }

    protected override void Frame()
    {
        if (!matchInCorso) return;
        if (Vector2.Distance(personaggioRosso.Transform.Position2, personaggioBlu.Transform.Position2) < DistanzaPresa) GiocatoreCatturato();
        timerAggiornamento += World.Clock.DeltaTime;
        if (timerAggiornamento < 1 || !matchInCorso) return;
        timerAggiornamento = 0;
        timerMatch--;
        MostraSecondi();
        if (++secondiSpawnMoneta == sogliaSpawnMoneta && timerMatch > 0) SpawnaMoneta();
        if (timerMatch <= 0) FineMatch(0);
    }

    private void IniziaMatch()
    {
        VelmaroTween.Scala(fader, 0, SecondiFader).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Of(side).SetCanTap(true);
            Of(side).personaggio.ImpostaDirezione();
        }
        match++;
        quandoEsceLaBanconota = World.Random.Next(3);
        (moneteSpawnate, secondiSpawnMoneta, timerAggiornamento, timerMatch) = (0, 0, 0, durataPartita);
        randomizzatorePosizione = new(0, postiSpawnMoneta.Count);
        scrittaSecondi.GameObject.SetActive(true);
        MostraSecondi();
        matchInCorso = true;
    }

    private void MostraSecondi()
    {
        scrittaSecondi.Text = Math.Max(timerMatch, 0).ToString(CultureInfo.InvariantCulture);
        if (timerMatch > UltimiSecondi) return;
        if (timerMatch == UltimiSecondi)
        {
            VelmaroTween.Muovi(orologio, Vector3.Zero, SecondiOrologio).SetCurvaAnimazione(CurvaAnimazione.BackOut());
            VelmaroTween.Scala(orologio, OrologioGrande, SecondiOrologio);
        }
        Sounds.Tick.Play();
        VelmaroTween.Punch(scrittaSecondi.GameObject, 1.25f, 1, .25f);
    }

    /// <summary>Each place once in a round.</summary>
    private void SpawnaMoneta()
    {
        secondiSpawnMoneta = 0;
        moneteSpawnate++;
        if (randomizzatorePosizione.haEstrattoTuttiAlmenoUnaVolta) return;
        PoolSystem pool = moneteSpawnate == quandoEsceLaBanconota ? poolBanconote : poolMonete;
        pool.Istanzia(new(postiSpawnMoneta[randomizzatorePosizione.Estrai()], 0))?.Need<Bottino>().Posa();
    }

    private void GiocatoreCatturato()
    {
        PersonaggioGuardieLadri thief = Ladro, guard = Of(thief.giocatore.Inverso());
        Log.Debug("An arrest");
        thief.Arrenditi();
        guard.personaggio.umore = Mood.Joy;
        fotografia.Transform.Position2 = Vector2.Clamp((thief.Transform.Position2 + guard.Transform.Position2) / 2, -areaFotografie, areaFotografie);
        fotografia.Appari();
        lampo.SetActive(true);
        Sounds.Whistle.Play();
        GuardsSounds.Shutter.Play();
        FineMatch(Arresto);
    }

    private void FineMatch(float tempoAttesa)
    {
        personaggioRosso.SetCanTap(false);
        personaggioBlu.SetCanTap(false);
        matchInCorso = false;
        Run(MatchFinito(match > 1 && punteggioRosso != punteggioBlu, tempoAttesa));
    }

    private IEnumerator MatchFinito(bool ultimoMatch, float tempoAttesa)
    {
        if (tempoAttesa > 0) yield return Wait.Seconds(tempoAttesa);
        foreach (PoolSystem pool in new[] { poolMonete, poolBanconote }) pool.DisattivaTutti();
        VelmaroTween.Scala(fader, FaderChiuso, SecondiFader).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        yield return Wait.Seconds(SecondiFader);
        fotografia.SetActive(false);
        if (ultimoMatch)
        {
            Vittoria(punteggioRosso < punteggioBlu ? Giocatore.BLU : Giocatore.ROSSO, 0);
            yield break;
        }
        TipoGuardieLadri red = personaggioRosso.RuoloInverso();
        personaggioBlu.ImpostaPersonaggio(personaggioRosso.ruolo);
        personaggioRosso.ImpostaPersonaggio(red);
        IniziaMatch();
    }
}
