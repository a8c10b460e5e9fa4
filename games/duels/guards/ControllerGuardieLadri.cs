/*
 * Runs the rounds of the chase as a loop. Started hands out the roles behind a closed fader, and
 * Inizializza opens the first round through IniziaMatch. Frame then watches for an arrest, counts
 * the seconds and lays out money, until time or an arrest leads to FineMatch. MatchFinito clears
 * the yard, swaps the roles and calls IniziaMatch again, unless the game is won. The flag
 * matchInCorso lets Frame work only between IniziaMatch and FineMatch.
 */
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
    private const float ClosedFader = 7, FaderSeconds = .5f, ArrestSeconds = 1, ArrestReach = 1.25f, ClockSeconds = .4f, BigClock = 1.2f, RoleSeconds = 1;
    private const int LastSeconds = 9;

    /// <summary>After so many rounds a tie stands: where nobody steals, there would be one for ever.</summary>
    private const int MostRounds = 6;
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

    /// <summary>The clock, which grows for the last seconds.</summary>
    public required GameObject clock { get; init; }
    public required TextRenderer scrittaSecondi { get; init; }
    public required IReadOnlyList<Vector2> postiSpawnMoneta { get; init; }

    /// <summary>The picture that is taken of every arrest.</summary>
    public required GameObject photo { get; init; }

    /// <summary>How far from the middle the picture may be.</summary>
    public required Vector2 photoArea { get; init; }
    public required GameObject flash { get; init; }
    public int timerMatch { get; private set; }
    public bool matchInCorso { get; private set; }

    public PersonaggioGuardieLadri Of(Giocatore side) => side == Giocatore.ROSSO ? personaggioRosso : personaggioBlu;
    /// <summary>
    /// Takes blue whenever red is not the thief, so it relies on the two always having opposite
    /// roles.
    /// </summary>
    public PersonaggioGuardieLadri Ladro => personaggioRosso.IsLadro() ? personaggioRosso : personaggioBlu;

    /// <summary>The nearest money, notes first among equals.</summary>
    public Loot? PrendiMonetaPiuVicina(Vector2 posizione)
    {
        (Loot? found, float least) = (null, float.PositiveInfinity);
        foreach (PoolSystem pool in (ReadOnlySpan<PoolSystem>)[poolBanconote, poolMonete])
            for (int i = 0; i < pool.oggettiPool.Count; i++)
            {
                // Skips pool objects that are not in use, and money that is still visible but
                // already taken.
                if (pool.oggettiPool[i] is not { ActiveSelf: true } thing || thing.Get<Loot>() is not { isFree: true } money) continue;
                float distance = Vector2.Distance(thing.Transform.Position2, posizione);
                // Only a strictly smaller distance replaces the find, and the notes are searched
                // first, so a note wins a tie.
                if (distance < least) (found, least) = (money, distance);
            }
        return found;
    }

    /// <summary>A note other than the given money.</summary>
    public Loot? PrendiNuovaMoneta(Loot? monetaDaEscludere)
    {
        // Gives the first match in the order of the pool, whatever its distance.
        foreach (GameObject thing in poolBanconote.oggettiPool)
            if (thing.ActiveSelf && thing.Get<Loot>() is { isFree: true } money && money != monetaDaEscludere) return money;
        return null;
    }

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
        fader.Transform.LocalScale = new(ClosedFader);
        personaggioBlu.CPU = CPU;
        personaggioRosso.SetCanTap(false);
        personaggioBlu.SetCanTap(false);
        // Both see who they are while the countdown runs.
        Giocatore guard = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        // Against the bot red starts as guard, so the bot is the first thief. Between two players
        // the controller names the guard.
        Of(guard).ImpostaPersonaggio(TipoGuardieLadri.Guardia);
        Of(guard.Inverso()).ImpostaPersonaggio(TipoGuardieLadri.Ladro);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        IniziaMatch();
    }

    protected override void Frame()
    {
        if (!matchInCorso) return;
        // Checked in every frame rather than once a second, as the two may touch and part again in
        // between.
        if (Vector2.Distance(personaggioRosso.Transform.Position2, personaggioBlu.Transform.Position2) < ArrestReach) GiocatoreCatturato();
        timerAggiornamento += World.Clock.DeltaTime;
        // The flag is read again because an arrest in the line above has ended the round.
        // Otherwise the last second could run out in the same frame and end it twice.
        if (timerAggiornamento < 1 || !matchInCorso) return;
        timerAggiornamento = 0;
        timerMatch--;
        ShowSeconds();
        // With a threshold of 5 and a round of 30 seconds, money comes at 25, 20, 15, 10 and 5
        // left. None comes at 0, when the round is over.
        if (++secondiSpawnMoneta == sogliaSpawnMoneta && timerMatch > 0) SpawnCoin();
        if (timerMatch <= 0) FineMatch(0);
    }

    private void IniziaMatch()
    {
        VelmaroTween.Scala(fader, 0, FaderSeconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        foreach (Giocatore side in Enum.GetValues<Giocatore>())
        {
            Of(side).EnterYard(FaderSeconds);
            Of(side).SetCanTap(true);
            Of(side).personaggio.ImpostaDirezione();
        }
        match++;
        // Gives 0, 1 or 2, while SpawnCoin counts from 1. So the first or the second piece is a
        // note, and with 0 the round has none.
        quandoEsceLaBanconota = World.Random.Next(3);
        (moneteSpawnate, secondiSpawnMoneta, timerAggiornamento, timerMatch) = (0, 0, 0, durataPartita);
        // A new one for each round makes all places available again.
        randomizzatorePosizione = new(0, postiSpawnMoneta.Count);
        scrittaSecondi.GameObject.SetActive(true);
        clock.Transform.LocalScale = new(1);
        ShowSeconds();
        // Set last, so that Frame never counts with values of the round before.
        matchInCorso = true;
    }

    private void ShowSeconds()
    {
        scrittaSecondi.Text = Math.Max(timerMatch, 0).ToString(CultureInfo.InvariantCulture);
        // From nine down to zero each second ticks and jolts the number, but the clock grows only
        // once, at nine.
        if (timerMatch > LastSeconds) return;
        if (timerMatch == LastSeconds) VelmaroTween.Scala(clock, BigClock, ClockSeconds).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        Sounds.Tick.Play();
        VelmaroTween.Punch(scrittaSecondi.GameObject, 1.25f, 1, .25f);
    }

    /// <summary>Each place once in a round.</summary>
    private void SpawnCoin()
    {
        secondiSpawnMoneta = 0;
        moneteSpawnate++;
        // Once all places have been drawn, the rest of the round brings no more money.
        if (randomizzatorePosizione.haEstrattoTuttiAlmenoUnaVolta) return;
        PoolSystem pool = moneteSpawnate == quandoEsceLaBanconota ? poolBanconote : poolMonete;
        pool.Istanzia(new(postiSpawnMoneta[randomizzatorePosizione.Estrai()], 0))?.Need<Loot>().PutDown();
    }

    private void GiocatoreCatturato()
    {
        // Roles change between rounds, so thief and guard are looked up here, and the guard is
        // simply the other side.
        PersonaggioGuardieLadri thief = Ladro, guard = Of(thief.giocatore.Inverso());
        Log.Debug("An arrest");
        thief.Surrender();
        guard.personaggio.mood = Mood.Joy;
        // The picture belongs between the two but must not leave its area: with an area of (3, 5),
        // a middle of (4, 1) becomes (3, 1).
        photo.Transform.Position2 = Vector2.Clamp((thief.Transform.Position2 + guard.Transform.Position2) / 2, -photoArea, photoArea);
        photo.Appari();
        flash.SetActive(true);
        Sounds.Whistle.Play();
        GuardsSounds.Shutter.Play();
        FineMatch(ArrestSeconds);
    }

    private void FineMatch(float tempoAttesa)
    {
        personaggioRosso.SetCanTap(false);
        personaggioBlu.SetCanTap(false);
        matchInCorso = false;
        bool isTie = punteggioRosso == punteggioBlu;
        // The first round never decides, as only one side has been thief. From the second on any
        // lead ends the game: 3 to 2 wins, while 2 to 2 goes on, until a tie in the sixth gives no
        // winner. The delay lets the fader close first, 1.5 seconds after an arrest and .5 after
        // time runs out.
        if (match == MostRounds || (match > 1 && !isTie)) Vittoria(isTie ? null : GetGiocatoreConPunteggioMaggiore(), tempoAttesa + FaderSeconds);
        // Runs after a deciding round too, since the yard must be cleared and covered either way.
        Run(MatchFinito(tempoAttesa));
    }

    private IEnumerator MatchFinito(float tempoAttesa)
    {
        if (tempoAttesa > 0) yield return Wait.Seconds(tempoAttesa);
        foreach (PoolSystem pool in new[] { poolMonete, poolBanconote }) pool.DisattivaTutti();
        VelmaroTween.Scala(fader, ClosedFader, FaderSeconds).SetCurvaAnimazione(CurvaAnimazione.Logaritmica());
        yield return Wait.Seconds(FaderSeconds);
        photo.SetActive(false);
        if (vinto) yield break;
        // Both new roles come from red's old one, so red is changed last. Changing red first would
        // give both sides the same role.
        TipoGuardieLadri red = personaggioRosso.RuoloInverso();
        personaggioBlu.ImpostaPersonaggio(personaggioRosso.ruolo);
        personaggioRosso.ImpostaPersonaggio(red);
        yield return Wait.Seconds(RoleSeconds);
        IniziaMatch();
    }
}
