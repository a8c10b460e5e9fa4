using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Model;
using Harrowmint.Shared.NPlayers;

/// <summary>
/// Base of the games between two. Extend <see cref="Started"/> to set up and <see cref="Inizializza"/> to begin play, both after the base's;
/// report points with <see cref="AumentaPunteggioGiocatore"/> and the end with <see cref="Vittoria"/>.
/// </summary>
public abstract class ControllerLivello : LevelBase
{
    /// <summary>The bot plays blue.</summary>
    public bool CPU => IsVsBot;

    /// <summary>What was chosen in the menu. Two people play at the medium one.</summary>
    public Difficolta impostazioneDifficolta => (Difficolta)Chosen;

    /// <summary>Degrees by which the countdown is turned against the bot, and between two people.</summary>
    public float gameRotationSinglePlayer { get; init; }
    public float gameRotationMultiplayerPlayer { get; init; }
    public float gameRotation => Rotation;

    public int punteggioPerVincere { get => Goal; init => Goal = value; }

    /// <summary>Written directly, the points count but are not shown: see <see cref="MatchController.Punto"/>.</summary>
    public int punteggioRosso { get => Read(Player.RED); set => View?.scores.Set(Player.RED, value); }
    public int punteggioBlu { get => Read(Player.BLUE); set => View?.scores.Set(Player.BLUE, value); }

    /// <summary>Blue's touch controls, hidden while the bot plays.</summary>
    public GameObject? controlliGiocatoreCPU { get; init; }

    /// <summary>Players may act: from GO to the end.</summary>
    public bool canTap { get; set; }
    public MatchController controller { get; private set; } = null!;
    public bool inizializzato { get; set; }

    /// <summary>Points and ends are ignored while this is set. Some games set it between two rounds.</summary>
    public bool vinto { get; set; }

    public int differenzaDiPunteggioPerEstremiDifficolta { get => Strength.Extreme; init => Strength.Extreme = value; }

    /// <inheritdoc cref="BotStrength.Mercy"/>
    public int? mercy { get => Strength.Mercy; init => Strength.Mercy = value; }
    public Vector2 intervalloDifficoltaEasy { get => Strength.Easy; init => Strength.Easy = value; }
    public Vector2 intervalloDifficoltaMedium { get => Strength.Medium; init => Strength.Medium = value; }
    public Vector2 intervalloDifficoltaHard { get => Strength.Hard; init => Strength.Hard = value; }

    /// <summary>Nothing unless the game sets it: a game that can be played online has to.</summary>
    public Vector2 onlineDifficultyRange { get => Strength.Online; init => Strength.Online = value; }

    /// <summary>The bot's strength, 0 to 1.</summary>
    public float difficoltaCalcolata => Strength.Value;
    public float difficoltaCalcolataInversa => 1 - Strength.Value;

    /// <summary>How often <see cref="TieEndsMatch"/> was asked. Games in which only ties in a row end the match set it back.</summary>
    protected int Ties { get; set; }

    public bool AumentaPunteggioGiocatore(
        Giocatore giocatore, int puntiDaAggiungere = 1, bool chiamaCallbackVittoriaAutomatica = true, Action<Giocatore>? callbackVittoria = null,
        float tempoAttesaVittoria = 1, TipoCalcoloDifficolta tipoCalcoloDifficolta = TipoCalcoloDifficolta.Elastico) =>
        Cambia(giocatore, puntiDaAggiungere, giocatore, chiamaCallbackVittoriaAutomatica, callbackVittoria, tempoAttesaVittoria, tipoCalcoloDifficolta);

    /// <summary>Takes points away. Who has none left has won, or lost with <paramref name="invertiCondizioneVittoria"/>.</summary>
    public bool DiminuisciPunteggioGiocatore(
        Giocatore giocatore, int puntiDaTogliere = 1, bool chiamaCallbackVittoriaAutomatica = true, Action<Giocatore>? callbackVittoria = null,
        float tempoAttesaVittoria = 1, TipoCalcoloDifficolta tipoCalcoloDifficolta = TipoCalcoloDifficolta.Elastico, bool invertiCondizioneVittoria = false) =>
        Cambia(
            giocatore, -puntiDaTogliere, invertiCondizioneVittoria ? giocatore.Inverso() : giocatore, chiamaCallbackVittoriaAutomatica, callbackVittoria,
            tempoAttesaVittoria, tipoCalcoloDifficolta, aZero: true);

    /// <summary>Ends the match, once. Nobody as the winner is a draw.</summary>
    /// <param name="tempoAttesa">Seconds of game time until the victory screen.</param>
    public virtual void Vittoria(Giocatore? giocatore, float tempoAttesa = 1) => End(Wait.Seconds(tempoAttesa), () => controller.Vittoria(giocatore));

    /// <summary>Ends a game for one.</summary>
    public void GameFinishedSingle(GameFinishedState gameFinishedState, float delay = 1) => End(Wait.Seconds(delay), () => controller.GameFinishedSingle(gameFinishedState));

    public int GetPunteggioGiocatore(Giocatore giocatore) => Read(giocatore.ToPlayer());
    public int GetDifferenzaPunteggi() => punteggioRosso - punteggioBlu;

    /// <summary>Red's, if both have as many points.</summary>
    public Giocatore GetGiocatoreConPunteggioMaggiore() => punteggioBlu > punteggioRosso ? Giocatore.BLU : Giocatore.ROSSO;
    public Vector2 PrendiIntervalloDifficolta() => Strength.IntervalOf(Chosen);
    public void CalcolaDifficolta(TipoCalcoloDifficolta tipoCalcoloDifficolta) => Recalculate((DifficultyCalculationType)tipoCalcoloDifficolta);
    public void ImpostaDifficolta(float valore) => Strength.Value = valore;

    public void SetControlliCPU() => SetControlliCPU(!CPU);
    public void SetControlliCPU(bool valore) => controlliGiocatoreCPU?.SetActive(valore);

    /// <summary>Counts a tie. After so many the match is a draw, and true comes back: where nobody acts, there would be one for ever.</summary>
    protected bool TieEndsMatch(float tempoAttesa = 1, int most = 3)
    {
        if (++Ties < most) return false;
        Vittoria(null, tempoAttesa);
        return true;
    }

    protected override void Started()
    {
        controller = MatchController.Instance!;
        controller.ChiudiTurni();
        Begin(View!, (gameRotationSinglePlayer, gameRotationMultiplayerPlayer), controlliGiocatoreCPU, Inizializza);
    }

    /// <summary>GO: players may act from now on.</summary>
    protected virtual void Inizializza() => canTap = inizializzato = true;

    private protected override bool IsDecided { get => vinto; set => vinto = value; }
    private protected override bool TakesInput { set => canTap = value; }
    private protected override Vector2 Interval => PrendiIntervalloDifficolta();
    private protected override void Finish(Player winner, float delay) => Vittoria(winner.ToGiocatore(), delay);

    private bool Cambia(
        Giocatore giocatore, int punti, Giocatore matchWinner, bool callsVictory, Action<Giocatore>? callback, float tempoAttesa, TipoCalcoloDifficolta tipo, bool aZero = false)
    {
        if (vinto || View is not { } view) return vinto;
        Action<Player>? then = callback is null ? null : winner => callback(winner.ToGiocatore());
        Player player = giocatore.ToPlayer();
        return Count(view, player, Math.Max(0, view.scores.Get(player) + punti), (DifficultyCalculationType)tipo,
            new(matchWinner.ToPlayer(), callsVictory, tempoAttesa, then, aZero));
    }

    private static int Read(Player player) => (int)(View?.scores.Get(player) ?? 0);
}
