using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>
/// Two wrestlers shove each other along the ring. Whoever is driven past the limit behind them loses the bout, and the first with enough
/// bouts wins. The bot pushes in a rhythm: faster the further it has been driven back, and never quite evenly.
/// </summary>
public sealed class ControllerSumo : ControllerLivello
{
    private const float SecondsToReset = 1, Fear = .7f, SandSuddenness = 8;
    private float timerCPU, timerCambioRitmo, modificatoreDifficolta;
    private double boutStart;

    public required Sumoka sumokaRosso { get; init; }
    public required Sumoka sumokaBlu { get; init; }

    public required Transform limiteNord { get; init; }
    public required Transform limiteSud { get; init; }

    /// <summary>Lights up when the wrestlers are put back.</summary>
    public required GameObject flash { get; init; }

    /// <summary>Seconds between two changes of the bot's rhythm.</summary>
    public float sogliaCambioRitmo { get; init; } = 3;

    /// <summary>
    /// Seconds after which the sand holds half as well as at first; soon it hardly holds at all. So the stronger one needs some time to win,
    /// and between two equals a single push more decides.
    /// </summary>
    public required float sandSeconds { get; init; }

    /// <summary>How strongly the bot pushes now, 0 to 1: it waits for what is missing to a second.</summary>
    public float difficolta { get; private set; } = 1;

    private float DistanceBetweenLimits => limiteNord.Position.Y - limiteSud.Position.Y;

    protected override void Started()
    {
        base.Started();
        controller.MettiUIEsciInAlto();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        boutStart = World.Clock.Time;
        // Between two bouts the base counts the match as decided.
        vinto = false;
    }

    protected override void Frame()
    {
        if (CPU) MoveCPU();
        if (vinto || !inizializzato) return;
        // Whoever feels the rope under the heels looks like it.
        sumokaRosso.Feel(-sumokaRosso.pivot.Position.Y > Fear * -limiteSud.Position.Y ? Mood.Shocked : Mood.Angry);
        sumokaBlu.Feel(sumokaBlu.pivot.Position.Y > Fear * limiteNord.Position.Y ? Mood.Shocked : Mood.Angry);
        float presa = 1 / (1 + MathF.Pow((float)(World.Clock.Time - boutStart) / sandSeconds, SandSuddenness));
        sumokaRosso.Slide(presa);
        sumokaBlu.Slide(presa);
        if (sumokaBlu.pivot.Position.Y > limiteNord.Position.Y) Punto(Giocatore.ROSSO);
        else if (sumokaRosso.pivot.Position.Y < limiteSud.Position.Y) Punto(Giocatore.BLU);
    }

    private void Punto(Giocatore giocatore)
    {
        bool decides = AumentaPunteggioGiocatore(giocatore, chiamaCallbackVittoriaAutomatica: false, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno);
        (vinto, canTap) = (true, false);
        (Sumoka winner, Sumoka loser) = giocatore == Giocatore.ROSSO ? (sumokaRosso, sumokaBlu) : (sumokaBlu, sumokaRosso);
        winner.Cheer();
        loser.Cadi();
        Moment.Round(loser.pivot.Position2, giocatore, Sounds.Whistle);
        if (decides) VittoriaSumo(giocatore);
        else VelmaroTween.DelayedCall(GameObject, Resetta, SecondsToReset);
    }

    private void VittoriaSumo(Giocatore giocatore)
    {
        vinto = false;
        Vittoria(giocatore);
    }

    private void Resetta()
    {
        flash.Appari();
        sumokaBlu.Resetta();
        sumokaRosso.Resetta();
        controller.AttivaCoolDown(0, Inizializza);
    }

    private void MoveCPU()
    {
        timerCambioRitmo += World.Clock.DeltaTime;
        if (timerCambioRitmo > sogliaCambioRitmo) (timerCambioRitmo, modificatoreDifficolta) = (0, World.Random.Between(-.3f, .15f));

        timerCPU += World.Clock.DeltaTime;
        Vector2 intervallo = PrendiIntervalloDifficolta();
        float driven = Vector2.Distance(sumokaBlu.pivot.Position2, limiteSud.Position2) / DistanceBetweenLimits;
        difficolta = Math.Clamp(modificatoreDifficolta + intervallo.X + driven * (intervallo.Y - intervallo.X), intervallo.X, intervallo.Y);
        if (timerCPU <= 1 - difficolta) return;
        timerCPU = 0;
        sumokaBlu.AvanzaCPU();
    }
}
