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
    private const int PiecesOnPlate = 4, OnigiriPoints = 3;
    private const float WaitSeconds = .3f, StartUp = 1.5f, Braking = .6f, Refill = .7f, Tolerance = 1.1f, AppearSeconds = .25f;
    private readonly List<GameObject> pieces = [];
    private int piecesLeft;
    private bool isRefilling;
    private float sinceBlindPinch, blindPinchPause;
    private Vector3 rest;

    /// <summary>The plate's usual speed, in hundreds of degrees a second.</summary>
    public float velocitaRotazione { get; init; } = -6;

    /// <summary>Points that an empty pinch costs.</summary>
    public int puntiInMenoPerErrore { get; init; } = 2;

    /// <summary>Seconds from one blind pinch of the bot to the next.</summary>
    public required DifficultyValue sogliaErroreCPU { get; init; }
    public required IReadOnlyList<BacchetteSushi> players { get; init; }
    public required BacchetteSushi giocatoreBlu { get; init; }
    public required Rotazione scriptRotazione { get; init; }
    public required GameObject telecamera { get; init; }

    /// <summary>Places on the plate, and fills the object of the piece for each.</summary>
    public required IReadOnlyList<Transform> posizioniInizialiPezzi { get; init; }
    public required Action<GameObject, int> prefabSashimi { get; init; }

    /// <summary>The bot's chance to pinch when a piece comes by.</summary>
    public float difficoltaCPU { get; private set; } = .2f;

    /// <summary>Neither speeding up nor slowing down.</summary>
    public bool IsAtFullSpeed => MathF.Abs(Speed) > MathF.Abs(velocitaRotazione) - Tolerance;

    private float Speed { get => scriptRotazione.rotazione.Z; set => scriptRotazione.rotazione = new(0, 0, value); }

    /// <summary>A piece has reached a mouth.</summary>
    public void TogliPezzo(Player player, bool isOnigiri)
    {
        if (gameWon) return;
        piecesLeft--;
        IncreasePlayerScore(player, isOnigiri ? OnigiriPoints : 1, victoryScreenDelay: 0);
        if (piecesLeft == 0) PezziFiniti();
        Weigh();
        SushiSounds.Chomp.Play();
    }

    /// <summary>Chopsticks closed over nothing.</summary>
    public void Mancato(Player player)
    {
        VelmaroTween.Cancella(telecamera);
        VelmaroTween.Shake(telecamera, 1, .1f, .3f, posizioneLocaleIniziale: rest);
        DecreasePlayerScore(player, puntiInMenoPerErrore, callVictoryCallbackAutomatically: false, victoryScreenDelay: 0);
        Weigh();
        Sounds.Squeak.Play(1, .1f);
    }

    public void PezziFiniti()
    {
        if (!isRefilling) Run(PiecesGoneCo());
    }

    protected override void Started()
    {
        rest = telecamera.Transform.LocalPosition;
        base.Started();
        giocatoreBlu.CPU = isVsComputer;
        Run(Opening());
        CalculateDifficulty(DifficultyCalculationType.Variable);
        difficoltaCPU = difficultyCalculated;
        blindPinchPause = sogliaErroreCPU.GetValue(difficultySetting);
    }

    protected override void Frame()
    {
        if (!inited || !isVsComputer || (sinceBlindPinch += World.Clock.DeltaTime) < blindPinchPause) return;
        giocatoreBlu.Pizzica();
        sinceBlindPinch = 0;
    }

    private IEnumerator Opening()
    {
        yield return Wait.Seconds(WaitSeconds);
        Run(Fill());
        Accelerate(0, velocitaRotazione, StartUp);
    }

    private IEnumerator PiecesGoneCo()
    {
        isRefilling = true;
        Accelerate(Speed, 0, Braking);
        yield return Wait.Seconds(Braking);
        foreach (GameObject piece in pieces) piece.Destroy();
        pieces.Clear();
        yield return Fill();
        Speed = velocitaRotazione + World.Random.Between(-1, 1);
        isRefilling = false;
    }

    private IEnumerator Fill()
    {
        for (int i = 0; i < posizioniInizialiPezzi.Count; i++)
        {
            GameObject piece = scriptRotazione.GameObject.Child("Piece", active: false);
            piece.Transform.Position2 = posizioniInizialiPezzi[i].Position2;
            piece.Transform.Angle = posizioniInizialiPezzi[i].Angle;
            prefabSashimi(piece, i);
            pieces.Add(piece);
            piece.SetActive(true);
            VelmaroTween.Scala(piece, 1, AppearSeconds).SetFrom(.2f).SetCurvaAnimazione(CurvaAnimazione.BackOut());
        }
        piecesLeft = PiecesOnPlate;
        SushiSounds.Served.Play();
        yield return Wait.Seconds(Refill);
    }

    private void Weigh()
    {
        foreach (BacchetteSushi chopsticks in players) chopsticks.Fatten(MathF.Min((float)GetPlayerScore(chopsticks.player) / scoreToWin, 1));
    }

    private void Accelerate(float from, float to, float seconds) =>
        VelmaroTween.Valore(GameObject, from, to, seconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale()).SetOnUpdate((float speed) => Speed = speed);
}
