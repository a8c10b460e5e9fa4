/*
 * Runs the money duel: Frame times the pieces, and SpawnaOggettoCoroutine announces each with
 * particles, takes it from a pool a second later and points the bot's fingers to it. A piece
 * leaves the count through Punto, when a safe has cashed it, or through Lose. The safes ask
 * Nearest where to look, and the bot reads its limits for the chosen difficulty here.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>Coins and notes come one by one onto the counter between two safes, and everybody pulls with as many fingers as they have.</summary>
public sealed class ControllerRubasoldi : ControllerLivello
{
    private const int MaxCoins = 3;
    private const float BanknoteProbability = .2f, SpawnHeight = 3, AppearanceSeconds = 1, VictoryWait = 1;
    private float timerSpawn;
    /// <summary>
    /// Empty until Started has run, so Nearest finds nothing before that.
    /// </summary>
    private Trascinabile[] pieces = [];

    public required int rampiniMassimiEasyModeCPU { get; init; }
    public required int rampiniMassimiMediumModeCPU { get; init; }
    public required int rampiniMassimiHardModeCPU { get; init; }

    /// <summary>Seconds until the bot reaches for a new piece, shortest and longest.</summary>
    public required Vector2 intervalloTempoReazioneEasyCPU { get; init; }
    public required Vector2 intervalloTempoReazioneMediumCPU { get; init; }
    public required Vector2 intervalloTempoReazioneHardCPU { get; init; }

    public required PoolSystem poolRampini { get; init; }
    public required PoolSystem poolMonete { get; init; }
    public required PoolSystem poolBanconote { get; init; }
    public required Transform latoDestro { get; init; }
    public required Transform latoSinistro { get; init; }
    public required ParticleEmitter particellaSpawn { get; init; }
    public required Cassaforte cassaforteRossa { get; init; }
    public required Cassaforte cassaforteBlu { get; init; }
    public required FingersCPU fingers { get; init; }

    /// <summary>Seconds between two pieces.</summary>
    public float sogliaSpawn { get; init; } = 5;

    /// <summary>All coins and notes, also those that wait to come.</summary>
    public IReadOnlyList<Trascinabile> Pieces => pieces;

    /// <summary>Counted from when a piece announces itself.</summary>
    public int moneteInGioco { get; private set; }
    public bool isSpawning { get; private set; }

    public Cassaforte Of(Giocatore side) => side == Giocatore.ROSSO ? cassaforteRossa : cassaforteBlu;

    public int PrendiRampiniMassimiCPU() => impostazioneDifficolta.Choose(rampiniMassimiEasyModeCPU, rampiniMassimiMediumModeCPU, rampiniMassimiHardModeCPU);

    /// <summary>
    /// X is the shortest and Y the longest wait; FingersCPU draws a random time between them for
    /// each piece it notices.
    /// </summary>
    public Vector2 PrendiIntervalloTempoReazioneCPU() =>
        impostazioneDifficolta.Choose(intervalloTempoReazioneEasyCPU, intervalloTempoReazioneMediumCPU, intervalloTempoReazioneHardCPU);

    public void Punto(Giocatore giocatore, int punti)
    {
        moneteInGioco--;
        // The callback shuts both mouths, so that a decided game takes in no more money.
        AumentaPunteggioGiocatore(giocatore, punti, tempoAttesaVittoria: VictoryWait, callbackVittoria: _ =>
        {
            cassaforteRossa.Chiudi();
            cassaforteBlu.Chiudi();
        });
    }

    /// <summary>A piece is lost to both.</summary>
    public void Lose()
    {
        moneteInGioco--;
        cassaforteRossa.TakeFright();
        cassaforteBlu.TakeFright();
    }

    public Trascinabile? Nearest(Vector2 posizione)
    {
        (Trascinabile? found, float least) = (null, float.PositiveInfinity);
        // Pieces waiting in a pool are in the list too, so IsFree has to sort them out. At equal
        // distance the earlier one wins, and coins stand before notes.
        foreach (Trascinabile each in pieces)
            if (each.IsFree && Vector2.Distance(each.Transform.Position2, posizione) is var distance && distance < least) (found, least) = (each, distance);
        return found;
    }

    /// <summary>
    /// Gives null when the pool hands out nothing, and callers have to check for it.
    /// </summary>
    public Trascinabile? Crea(bool banknote, Vector3 posizione) => (banknote ? poolBanconote : poolMonete).Istanzia(posizione)?.Need<Trascinabile>();

    protected override void Started()
    {
        base.Started();
        // Collected once, so a piece added to a pool afterwards would not be seen by Nearest.
        pieces = [.. poolMonete.oggettiPool.Concat(poolBanconote.oggettiPool).Select(each => each.Need<Trascinabile>())];
    }

    /// <summary>The first piece comes at once.</summary>
    protected override void Inizializza()
    {
        base.Inizializza();
        // The comparison in Frame is strict, so the first frame in which canTap holds lifts the
        // timer over the threshold.
        timerSpawn = sogliaSpawn;
    }

    protected override void Frame()
    {
        // The timer itself stands still here, so time before GO or with a full counter does not
        // bring the next piece closer.
        if (!canTap || moneteInGioco > MaxCoins) return;
        timerSpawn += World.Clock.DeltaTime;
        // The timer runs on during an announcement, but a second one has to wait until isSpawning
        // is cleared.
        if (timerSpawn <= sogliaSpawn || isSpawning) return;
        timerSpawn = 0;
        Run(SpawnaOggettoCoroutine());
    }

    private IEnumerator SpawnaOggettoCoroutine()
    {
        isSpawning = true;
        moneteInGioco++;
        // Place and kind are drawn before the wait, so the particles show exactly where the piece
        // will appear. One in five is a note on average.
        Vector3 place = new(World.Random.Between(latoSinistro.Position.X, latoDestro.Position.X), World.Random.Between(-SpawnHeight, SpawnHeight), 0);
        bool note = World.Random.NextSingle() < BanknoteProbability;
        particellaSpawn.Transform.Position = place;
        particellaSpawn.Play();
        yield return Wait.Seconds(AppearanceSeconds);
        Trascinabile? piece = Crea(note, place);
        Sounds.Pop.Play(volume: .8f);
        isSpawning = false;
        // Only tells the bot that the piece is there; its fingers wait for their reaction time and
        // then check again whether it is still free.
        if (CPU && piece is not null) fingers.Notice(piece);
    }
}
