/*
 * Runs the painting match against the clock. Started sets the seconds, Inizializza lets the match
 * begin, and Frame counts down, refreshes the scores once a second and brings power-ups until
 * Finish names the winner. The scores are read from the painted floor each time and not added up.
 * While matchInCorso is false, Frame does nothing.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>Two rollers over one floor. When the time is up, the larger share of it wins.</summary>
public sealed class ControllerPittura : ControllerLivello
{
    /// <summary>
    /// The large count starts at 9, so it only ever shows one digit. With fewer than 3 seconds left
    /// no new power-up appears.
    /// </summary>
    private const int BigSeconds = 9, SecondsWithoutPowerUp = 3;
    private const float PowerUpDistance = 3, VictoryWait = 1, Beat = 1.3f, BeatSeconds = .35f;
    private float timerAggiornamento, timerPowerUp, sogliaTempoPowerUp;

    /// <summary>Seconds.</summary>
    public required float durataPartita { get; init; }

    /// <summary>Bounds of the wait for the next power-up, in seconds.</summary>
    public required Vector2 limitiSogliaTempoPowerUp { get; init; }

    /// <summary>Where power-ups appear, and where the bot stays.</summary>
    public required Box boxPowerUp { get; init; }
    public required RulloPittura rulloRosso { get; init; }
    public required RulloPittura rulloBlu { get; init; }
    public required CameraDrawTexture scriptCheDisegna { get; init; }
    public required PitturaPowerUp powerUp { get; init; }

    /// <summary>A clock beside each tray.</summary>
    public required IReadOnlyList<TextRenderer> scrittaSecondi { get; init; }

    /// <summary>The last seconds in the middle, once for everybody who reads them another way round.</summary>
    public required IReadOnlyList<TextRenderer> finalText { get; init; }
    public int timerMatch { get; private set; }
    public bool matchInCorso { get; private set; }
    public bool powerUpInCampo { get; set; }

    public RulloPittura Of(Giocatore side) => side == Giocatore.ROSSO ? rulloRosso : rulloBlu;

    /// <summary>Points are whole percents of the floor.</summary>
    public void ControllaColori()
    {
        (punteggioRosso, punteggioBlu) = (Percent(rulloRosso), Percent(rulloBlu));
        // Both shares are measured before either is shown, so the two numbers belong to the same
        // moment.
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, GetPunteggioGiocatore(side), false);
    }

    public void CompariPowerUp()
    {
        powerUp.Transform.Position = VelmaroFramework.RandomInsideBox([rulloRosso.Transform.Position, rulloBlu.Transform.Position], PowerUpDistance, boxPowerUp);
        // The wait starts from zero with a new limit. It does not run while powerUpInCampo is
        // true, so whoever takes the power-up away has to set that back.
        timerPowerUp = 0;
        GeneraTempoPowerUp();
        // About a third for each kind: .2 gives Velocita, .5 Ingrandimento and .9 Bomba. Both
        // bounds themselves fall to Ingrandimento.
        powerUp.Crea(World.Random.NextSingle() switch { < .33f => TipoPowerUp.Velocita, > .66f => TipoPowerUp.Bomba, _ => TipoPowerUp.Ingrandimento });
        powerUpInCampo = true;
    }

    protected override void Started()
    {
        base.Started();
        // Elsewhere it would hide a roller.
        controller.PlaceExitInBottomCenter();
        // The cast drops a fraction, so 30.8 seconds would count down from 30.
        timerMatch = (int)durataPartita;
        ShowSeconds();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        matchInCorso = true;
        GeneraTempoPowerUp();
    }

    protected override void Frame()
    {
        if (!matchInCorso) return;
        timerAggiornamento += World.Clock.DeltaTime;
        // Reading the floor's colours and writing the clocks happens once a second and not in each
        // frame.
        if (timerAggiornamento >= 1)
        {
            timerAggiornamento = 0;
            timerMatch--;
            ControllaColori();
            ShowSeconds();
        }
        // The end is checked first, so no power-up can appear in the frame that finishes the
        // match.
        if (timerMatch <= 0) Finish();
        else if (timerMatch >= SecondsWithoutPowerUp && !powerUpInCampo)
        {
            timerPowerUp += World.Clock.DeltaTime;
            if (timerPowerUp >= sogliaTempoPowerUp) CompariPowerUp();
        }
    }

    /// <summary>
    /// Rounds down, so .429 gives 42, and the two sides together may stay below 100.
    /// </summary>
    private int Percent(RulloPittura roller) => (int)(scriptCheDisegna.PercentualeColore(roller.colore) * 100);
    private void GeneraTempoPowerUp() => sogliaTempoPowerUp = World.Random.Between(limitiSogliaTempoPowerUp.X, limitiSogliaTempoPowerUp.Y);

    private void Finish()
    {
        ControllaColori();
        // Stops Frame from the next one on, so that the victory is called only once.
        matchInCorso = false;
        Giocatore winner = GetGiocatoreConPunteggioMaggiore();
        Of(winner).eyes.Mood = Mood.Joy;
        Of(winner.Inverso()).eyes.Mood = Mood.Sad;
        Sounds.Whistle.Play();
        Vittoria(winner, VictoryWait);
    }

    /// <summary>The last seconds stand large in the middle.</summary>
    private void ShowSeconds()
    {
        // Never below zero, and with the same digits in every language.
        string seconds = Math.Max(timerMatch, 0).ToString(System.Globalization.CultureInfo.InvariantCulture);
        foreach (TextRenderer clock in scrittaSecondi) clock.Text = seconds;
        if (timerMatch > BigSeconds) return;
        foreach (TextRenderer count in finalText)
        {
            count.Text = seconds;
            VelmaroTween.Punch(count.GameObject, Beat, 1, BeatSeconds);
        }
        // Only a running match ticks; seconds written outside it stay silent.
        if (matchInCorso) Sounds.Tick.Play();
    }
}
