using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// Two people bowl in turns, up to two throws each. The lane is turned to whoever bowls. After enough frames the one with more points wins;
/// as long as both have as many, they go on.
/// </summary>
public sealed partial class ControllerBowling : ControllerLivello
{
    private const float ViewSeconds = .5f, BallSeconds = 1, StraightenSeconds = .2f, CPUWait = 1.1f, MoodSeconds = 1.6f;

    /// <summary>Units of the logical screen that 100 art units of a pin take.</summary>
    private const float PinSize = 140;

    /// <summary>Frames of both sides together before the match can end.</summary>
    public int matchNecessari { get; init; } = 10;
    public int punteggioStrike { get; init; } = 14;
    public int punteggioSpare { get; init; } = 12;

    /// <summary>Who bowls.</summary>
    public Giocatore turno { get; private set; }

    /// <summary>Frames that both sides have finished.</summary>
    public int match { get; private set; }

    /// <summary>Frames begun after the first.</summary>
    public int round { get; private set; }

    /// <summary>The throw of the frame, 0 or 1.</summary>
    public int tiro { get; private set; }

    /// <summary>Where people touch the lane. Gone while the bot bowls.</summary>
    public required GameObject trigger { get; init; }

    /// <summary>The paint of the stripes around the pins.</summary>
    public required SharedPaint materialeStrisciaBirilli { get; init; }

    /// <summary>Carries the view, and takes the place and the turn of one of two marks.</summary>
    public required Transform pernoRotazione { get; init; }
    public required Transform rotazioneRossa { get; init; }
    public required Transform rotazioneBlu { get; init; }
    public required Shout shout { get; init; }
    public required Lamps lamps { get; init; }
    public required ParticleEmitter confetti { get; init; }
    public required Crash crash { get; init; }

    private bool TurnoCPU => IsBots(turno);
    private Transform ViewOfTurn => turno == Giocatore.BLU ? rotazioneBlu : rotazioneRossa;

    protected override void Started()
    {
        base.Started();
        // Against the bot the person always begins.
        turno = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        materialeStrisciaBirilli.Color = controller.PrendiColoreGiocatore(turno);
        (pernoRotazione.Position, pernoRotazione.Rotation) = (ViewOfTurn.Position, ViewOfTurn.Rotation);
        controller.Turno(turno);
        pallaRigid.Kind = BodyKind.Kinematic;
        // Whether there is a window to draw for shows with the first frame.
        this.InvokeNextFrame(() => World.Pictures.Warm(BowlingArt.PinSkins, PinSize));
    }

    /// <summary>Waits for the ball to be through, and sees what is left.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        int before = NumeroBirilliInPiedi();
        double limit = World.Clock.Time + maxThrowSeconds;
        while (pallaRigid.Position.Z < lineaFineLancio.Position.Z && World.Clock.Time < limit) yield return null;
        List<BowlingPin> standing = PrendiBirilliInPiedi();
        if (standing.Count == 0) Announce(tiro == 0 ? "strike" : "spare");
        else
        {
            if (standing.Count == before) lamps.eyes.Feel(Mood.Joy, MoodSeconds);
            foreach (BowlingPin pin in standing) pin.Straighten(StraightenSeconds);
            yield return Wait.Seconds(StraightenSeconds);
            foreach (BowlingPin pin in standing) pin.Release();
        }
        yield return standing.Count == 0 || tiro == 1 ? CambiaRoundCoroutine(isCleared: standing.Count == 0) : NuovoTiroCoroutine();
    }

    private IEnumerator NuovoTiroCoroutine()
    {
        List<BowlingPin> fallen = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(BallSeconds);
        foreach (BowlingPin pin in fallen) pin.GameObject.SetActive(false);
        Tira(1);
    }

    /// <param name="isCleared">None stood when the ball was through. That counts, even if a pin rocks back up.</param>
    private IEnumerator CambiaRoundCoroutine(bool isCleared)
    {
        yield return Wait.Seconds(1);
        int standing = isCleared ? 0 : NumeroBirilliInPiedi();
        int punti = standing > 0 ? birilli.Count - standing : tiro == 0 ? punteggioStrike : punteggioSpare;
        AumentaPunteggioGiocatore(turno, punti, chiamaCallbackVittoriaAutomatica: false);
        lamps.Accendi(match++, turno);
        // Both must have bowled equally often, whoever began.
        if (match >= matchNecessari && match % 2 == 0 && GetDifferenzaPunteggi() != 0) Vittoria(GetGiocatoreConPunteggioMaggiore());
        if (vinto) yield break;

        turno = turno.Inverso();
        trigger.SetActive(!TurnoCPU);
        controller.Turno(turno);
        VelmaroTween.Muovi(pernoRotazione.GameObject, ViewOfTurn.Position, ViewSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Ruota(pernoRotazione.GameObject, ViewOfTurn.Rotation, ViewSeconds).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), ViewSeconds);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        round++;
        Tira(0);
    }

    private void Announce(string testo)
    {
        shout.Say(BowlingGame.Gioco.TextOf(testo));
        Sounds.Cheer.Play();
        confetti.Play();
        // That was a mouthful.
        lamps.eyes.Feel(Mood.Dizzy, MoodSeconds);
    }

    /// <summary>The next throw is free.</summary>
    private void Tira(int numero)
    {
        VelmaroTween.Cancella(pallaRigid.GameObject);
        pallaRigid.Position = posizionePallaIniziale.Position;
        (canTap, pallaLanciata, tiro) = (true, false, numero);
        // The view has turned: keys that are held already lead the ball from where it lies now.
        foreach (SeatControl keys in GameObject.AllInChildren<SeatControl>()) keys.LetGo();
        if (TurnoCPU) VelmaroTween.DelayedCall(GameObject, () => LanciaCPU(numero == 0 ? miraCorrettaCPU.Position : FirstStanding().Transform.Position), CPUWait);
    }
}
