using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.Sushi;

/// <summary>
/// Two cats, one plate that turns. Whoever closes the chopsticks at the right moment eats; whoever closes them over nothing pays with points.
/// An empty plate comes back full, and with another speed.
/// </summary>
public sealed class ControllerSushi : LevelController
{
    private const int PezziSulPiatto = 4, PuntiOnigiri = 3;
    private const float Attesa = .3f, Avvio = 1.5f, Frenata = .6f, Riempimento = .7f, Tolleranza = 1.1f, ComparsaSecondi = .25f;
    private readonly List<GameObject> pezziInCampo = [];
    private int numeroPezziInGioco;
    private bool isCreatingPezzi;
    private float timerErroreCPU, sogliaErroreCPURicavata;
    private Vector3 riposo;

    /// <summary>The plate's usual speed, in hundreds of degrees a second.</summary>
    public float velocitaRotazione { get; init; } = -6;

    /// <summary>Points that an empty pinch costs.</summary>
    public int puntiInMenoPerErrore { get; init; } = 2;

    /// <summary>Seconds from one blind pinch of the bot to the next.</summary>
    public required DifficultyValue sogliaErroreCPU { get; init; }
    public required IReadOnlyList<BacchetteSushi> giocatori { get; init; }
    public required BacchetteSushi giocatoreBlu { get; init; }
    public required Rotazione scriptRotazione { get; init; }
    public required GameObject telecamera { get; init; }

    /// <summary>Places on the plate, and fills the object of the piece for each.</summary>
    public required IReadOnlyList<Transform> posizioniInizialiPezzi { get; init; }
    public required Action<GameObject, int> prefabSashimi { get; init; }

    /// <summary>The bot's chance to pinch when a piece comes by.</summary>
    public float difficoltaCPU { get; private set; } = .2f;

    /// <summary>Neither speeding up nor slowing down.</summary>
    public bool IsAVelocitaPiena => MathF.Abs(Velocita) > MathF.Abs(velocitaRotazione) - Tolleranza;

    private float Velocita { get => scriptRotazione.rotazione.Z; set => scriptRotazione.rotazione = new(0, 0, value); }

    /// <summary>A piece has reached a mouth.</summary>
    public void TogliPezzo(Player player, bool isOnigiri)
    {
        if (gameWon) return;
        numeroPezziInGioco--;
        if (IncreasePlayerScore(player, isOnigiri ? PuntiOnigiri : 1, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0)) GameFinished(0);
        else if (numeroPezziInGioco == 0) PezziFiniti();
        Pesa();
        SushiSounds.Chomp.Play();
    }

    /// <summary>Chopsticks closed over nothing.</summary>
    public void Mancato(Player player)
    {
        VelmaroTween.Cancella(telecamera);
        VelmaroTween.Shake(telecamera, 1, .1f, .3f, posizioneLocaleIniziale: riposo);
        DecreasePlayerScore(player, puntiInMenoPerErrore, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
        Pesa();
        Sounds.Squeak.Play(1, .1f);
    }

    public void PezziFiniti()
    {
        if (!isCreatingPezzi) Run(PezziFinitiCo());
    }

    protected override void Started()
    {
        riposo = telecamera.Transform.LocalPosition;
        base.Started();
        giocatoreBlu.CPU = isVsComputer;
        Run(Apertura());
        CalculateDifficulty(DifficultyCalculationType.Variable);
        difficoltaCPU = difficultyCalculated;
        sogliaErroreCPURicavata = sogliaErroreCPU.GetValue(difficultySetting);
    }

    protected override void Frame()
    {
        if (!inited || !isVsComputer || (timerErroreCPU += World.Clock.DeltaTime) < sogliaErroreCPURicavata) return;
        giocatoreBlu.Pizzica();
        timerErroreCPU = 0;
    }

    private IEnumerator Apertura()
    {
        yield return Wait.Seconds(Attesa);
        Run(Riempi());
        Accelera(0, velocitaRotazione, Avvio);
    }

    private IEnumerator PezziFinitiCo()
    {
        isCreatingPezzi = true;
        Accelera(Velocita, 0, Frenata);
        yield return Wait.Seconds(Frenata);
        foreach (GameObject pezzo in pezziInCampo) pezzo.Destroy();
        pezziInCampo.Clear();
        yield return Riempi();
        Velocita = velocitaRotazione + World.Random.Between(-1, 1);
        isCreatingPezzi = false;
    }

    private IEnumerator Riempi()
    {
        for (int i = 0; i < posizioniInizialiPezzi.Count; i++)
        {
            GameObject pezzo = scriptRotazione.GameObject.Child("Pezzo", active: false);
            pezzo.Transform.Position2 = posizioniInizialiPezzi[i].Position2;
            pezzo.Transform.Angle = posizioniInizialiPezzi[i].Angle;
            prefabSashimi(pezzo, i);
            pezziInCampo.Add(pezzo);
            pezzo.SetActive(true);
            VelmaroTween.Scala(pezzo, 1, ComparsaSecondi).SetFrom(.2f).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }
        numeroPezziInGioco = PezziSulPiatto;
        SushiSounds.Servito.Play();
        yield return Wait.Seconds(Riempimento);
    }

    private void Pesa()
    {
        foreach (BacchetteSushi bacchette in giocatori) bacchette.Ingrassa(MathF.Min((float)GetPlayerScore(bacchette.player) / scoreToWin, 1));
    }

    private void Accelera(float da, float a, float secondi) =>
        VelmaroTween.Valore(GameObject, da, a, secondi).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnUpdate((float valore) => Velocita = valore);
}
