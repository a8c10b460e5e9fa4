using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>
/// Two people bowl in turns, up to two throws each. The lane is turned to whoever bowls. After enough frames the one with more points wins;
/// as long as both have as many, they go on.
/// </summary>
public sealed partial class ControllerBowling : ControllerLivello
{
    private const float SecondiVista = .5f, SecondiPalla = 1, SecondiRaddrizza = .2f, AttesaCPU = 1.1f, SecondiUmore = 1.6f;

    /// <summary>Units of the logical screen that 100 art units of a pin take.</summary>
    private const float GrandezzaBirilli = 140;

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
    public required Materiale materialeStrisciaBirilli { get; init; }

    /// <summary>Carries the view, and takes the place and the turn of one of two marks.</summary>
    public required Transform pernoRotazione { get; init; }
    public required Transform rotazioneRossa { get; init; }
    public required Transform rotazioneBlu { get; init; }
    public required Shout annuncio { get; init; }
    public required Lampade lampade { get; init; }
    public required ParticleEmitter coriandoli { get; init; }
    public required Schianto schianto { get; init; }

    private bool TurnoCPU => IsBots(turno);
    private Transform Vista => turno == Giocatore.BLU ? rotazioneBlu : rotazioneRossa;

    protected override void Started()
    {
        base.Started();
        // Against the bot the person always begins.
        turno = CPU ? Giocatore.ROSSO : controller.GetNextStartingPlayer();
        materialeStrisciaBirilli.Color = controller.PrendiColoreGiocatore(turno);
        (pernoRotazione.Position, pernoRotazione.Rotation) = (Vista.Position, Vista.Rotation);
        controller.Turno(turno);
        pallaRigid.Kind = BodyKind.Kinematic;
        // Whether there is a window to draw for shows with the first frame.
        this.InvokeNextFrame(() => World.Pictures.Warm(BowlingArt.PinSkins, GrandezzaBirilli));
    }

    /// <summary>Waits for the ball to be through, and sees what is left.</summary>
    private IEnumerator CoroutinePostLancio()
    {
        int prima = NumeroBirilliInPiedi();
        double limite = World.Clock.Time + secondiMassimiLancio;
        while (pallaRigid.Position.Z < lineaFineLancio.Position.Z && World.Clock.Time < limite) yield return null;
        List<Birillo> inPiedi = PrendiBirilliInPiedi();
        if (inPiedi.Count == 0) Annuncia(tiro == 0 ? "strike" : "spare");
        else
        {
            if (inPiedi.Count == prima) lampade.occhi.Feel(Mood.Joy, SecondiUmore);
            foreach (Birillo birillo in inPiedi) birillo.Raddrizza(SecondiRaddrizza);
            yield return Wait.Seconds(SecondiRaddrizza);
            foreach (Birillo birillo in inPiedi) birillo.Libera();
        }
        yield return inPiedi.Count == 0 || tiro == 1 ? CambiaRoundCoroutine() : NuovoTiroCoroutine();
    }

    private IEnumerator NuovoTiroCoroutine()
    {
        List<Birillo> caduti = RimuoviBirilliCaduti();
        RiportaPalla();
        yield return Wait.Seconds(SecondiPalla);
        foreach (Birillo birillo in caduti) birillo.GameObject.SetActive(false);
        Tira(1);
    }

    private IEnumerator CambiaRoundCoroutine()
    {
        yield return Wait.Seconds(1);
        int inPiedi = NumeroBirilliInPiedi();
        int punti = inPiedi > 0 ? birilli.Count - inPiedi : tiro == 0 ? punteggioStrike : punteggioSpare;
        AumentaPunteggioGiocatore(turno, punti, chiamaCallbackVittoriaAutomatica: false);
        lampade.Accendi(match++, turno);
        // Both must have bowled equally often, whoever began.
        if (match >= matchNecessari && match % 2 == 0 && GetDifferenzaPunteggi() != 0) Vittoria(GetGiocatoreConPunteggioMaggiore());
        if (vinto) yield break;

        turno = turno.Inverso();
        controller.Turno(turno);
        VelmaroTween.Muovi(pernoRotazione.GameObject, Vista.Position, SecondiVista).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Ruota(pernoRotazione.GameObject, Vista.Rotation, SecondiVista).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        VelmaroTween.Colore(materialeStrisciaBirilli, controller.PrendiColoreGiocatore(turno), SecondiVista);
        RiportaPalla();
        yield return RimettiTuttiBirilli();
        round++;
        Tira(0);
    }

    private void Annuncia(string testo)
    {
        annuncio.Say(BowlingGame.Gioco.Testo(testo));
        Sounds.Cheer.Play();
        coriandoli.Play();
        // That was a mouthful.
        lampade.occhi.Feel(Mood.Dizzy, SecondiUmore);
    }

    /// <summary>The next throw is free.</summary>
    private void Tira(int numero)
    {
        VelmaroTween.Cancella(pallaRigid.GameObject);
        pallaRigid.Position = posizionePallaIniziale.Position;
        (canTap, pallaLanciata, tiro) = (true, false, numero);
        trigger.SetActive(!TurnoCPU);
        if (TurnoCPU) VelmaroTween.DelayedCall(GameObject, () => LanciaCPU(numero == 0 ? miraCorrettaCPU.Position : PrimoInPiedi().Transform.Position), AttesaCPU);
    }
}
