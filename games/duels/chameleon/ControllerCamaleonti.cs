using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Camaleonti;

/// <summary>
/// One side's chameleon shoots its tongue where that side points; the other side steers a dragonfly out of the way. A catch or a few misses swap
/// the roles, and each miss costs a life. Whoever has none left loses, but only at the end of blue's turn, so that both had equally many.
/// </summary>
public sealed class ControllerCamaleonti : ControllerLivello
{
    private const float LeaveSeconds = .3f, TurnSeconds = .5f, ReturnSeconds = .3f, HeadStart = 1.5f, EnterSeconds = .5f, LastMissSeconds = 1;

    /// <summary>After some rounds the dragonfly grows quicker with each: two who always catch it would play for ever.</summary>
    private const float Quicker = 1.15f;
    private const int UsualRounds = 4;

    /// <summary>Misses after which the roles swap; also the lives that both get when both have run out.</summary>
    public required int tentativiMassimi { get; init; }
    public required int vitaIniziale { get; init; }

    // All three from the weakest bot to the strongest: seconds between its shots, seconds until its dragonfly turns, and how far it aims beside.
    public required Vector2 intervalloFrequenzaCPU { get; init; }
    public required Vector2 intervalloFrequenzaCPULibellula { get; init; }
    public required Vector2 intervalloPrecisioneCPU { get; init; }

    public required Camaleonte camaleonte { get; init; }
    public required LibellulaCamaleonte libellulaCamaleonte { get; init; }
    public required Transform telecamera { get; init; }

    /// <summary>What the lives are written on.</summary>
    public required IReadOnlyList<Transform> plates { get; init; }
    public required JoystickMobile joystickRosso { get; init; }
    public required JoystickMobile joystickBlu { get; init; }

    private bool hasChanged;
    private int rounds;

    /// <summary>0 while red is the chameleon, 1 while blue is.</summary>
    public int turno { get; private set; }
    public Giocatore turnoCamaleonte { get; private set; } = Giocatore.ROSSO;
    public bool isCambiandoTurno { get; private set; }

    /// <summary>The stick of the dragonfly's side.</summary>
    public JoystickMobile PrendiJoystick() => turnoCamaleonte == Giocatore.ROSSO ? joystickBlu : joystickRosso;

    /// <summary>A way on the screen as the world sees it, which is turned while the chameleon's owner sits at the upper edge.</summary>
    public Vector2 FromView(Vector2 direzione) => turnoCamaleonte.ToReadingAngle() == 0 ? direzione : -direzione;

    /// <summary>Only where nobody aims it would be a tie for ever. Those who do hit in the end.</summary>
    public void SomebodyAims() => Ties = 0;

    /// <summary>True if that ended the match.</summary>
    public bool PrendiLibellula(float secondsToSwallow)
    {
        libellulaCamaleonte.Finish();
        if (turno == 1 && punteggioRosso == 0) Vittoria(Giocatore.BLU, secondsToSwallow);
        return vinto;
    }

    public void ColpoMancato()
    {
        DiminuisciPunteggioGiocatore(turnoCamaleonte, chiamaCallbackVittoriaAutomatica: false);
        if (GetPunteggioGiocatore(turnoCamaleonte) > 0) return;
        if (turno == 1)
        {
            if (punteggioRosso > 0)
            {
                Vittoria(Giocatore.ROSSO, LastMissSeconds);
                return;
            }
            if (TieEndsMatch(LastMissSeconds)) return;
            GiveLives(tentativiMassimi);
            foreach (Transform plate in plates) Moment.Round(plate.Position2, null, Sounds.Star);
        }
        CambiaTurno();
    }

    /// <param name="wait">Seconds that the chameleon stays before it leaves.</param>
    public void CambiaTurno(float wait = 0)
    {
        if (!isCambiandoTurno && !vinto) Run(ChangeTurnCo(wait));
    }

    protected override void Started()
    {
        base.Started();
        // In the middle it would lie over the air, and a dragonfly under it.
        controller.MettiUIEsciInBasso();
        GiveLives(vitaIniziale);
        joystickRosso.DisattivaCompletamente();
        if (CPU) joystickBlu.DisattivaCompletamente();
        camaleonte.Colora(turnoCamaleonte);
        libellulaCamaleonte.Colora(turnoCamaleonte.Inverso());
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Run(AppearCo(HeadStart));
    }

    private void GiveLives(int vite)
    {
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) AumentaPunteggioGiocatore(side, vite, chiamaCallbackVittoriaAutomatica: false);
    }

    private IEnumerator AppearCo(float wait)
    {
        yield return Wait.Seconds(wait);
        camaleonte.Entra();
        yield return Wait.Seconds(EnterSeconds);
        camaleonte.canLick = !vinto;
    }

    private IEnumerator ChangeTurnCo(float wait)
    {
        (isCambiandoTurno, canTap, camaleonte.canLick) = (true, false, false);
        if (wait > 0) yield return Wait.Seconds(wait);
        PrendiJoystick().DisattivaCompletamente();
        float turned = turnoCamaleonte.ToReadingAngle();
        turno = 1 - turno;
        if (turno == 0 && ++rounds >= UsualRounds) libellulaCamaleonte.velocita *= Quicker;
        turnoCamaleonte = turnoCamaleonte.Inverso();
        camaleonte.HandOverControls(turnoCamaleonte);
        // Whoever puts the thumb down too early steers as soon as the dragonfly flies.
        if (!CPU || turnoCamaleonte == Giocatore.BLU) PrendiJoystick().AttivaCompletamente();
        camaleonte.Esci();
        // The first time, everybody needs to be told the other role's keys.
        if (!hasChanged) ShowKeys(true);
        yield return Wait.Seconds(LeaveSeconds);

        camaleonte.Colora(turnoCamaleonte);
        camaleonte.Peek();
        if (turnoCamaleonte.ToReadingAngle() != turned)
            VelmaroTween.Valore(telecamera.GameObject, turned, turned + 180, TurnSeconds)
                .SetCurvaAnimazione(CurvaAnimazione.Smooth()).SetOnUpdate(angle => telecamera.LocalAngle = angle);
        Sounds.Turn.Play();
        yield return Wait.Seconds(TurnSeconds);

        libellulaCamaleonte.Colora(turnoCamaleonte.Inverso());
        libellulaCamaleonte.TornaAlCentro(ReturnSeconds);
        yield return Wait.Seconds(ReturnSeconds);

        canTap = true;
        yield return AppearCo(HeadStart);
        isCambiandoTurno = false;
        if (!hasChanged) ShowKeys(false);
        hasChanged = true;
    }

    private void ShowKeys(bool visible)
    {
        foreach (SeatControl control in GameObject.AllInChildren<SeatControl>(includeInactive: true)) control.ShowKeys = visible;
    }
}
