
/*
 * Keeps the score of a tank duel as lives that count down. Started fills both scores from the
 * tanks' first lives, and each hit reported to Colpito takes from the tank that was struck.
 */
namespace Harrowmint.Doravix.Tank;

/// <summary>Two tanks in a sandpit, ten lives each. Whoever has none left has lost.</summary>
public sealed class ControllerTank : ControllerLivello
{
    private const float ShakeForce = .5f, ShakeSeconds = .2f, VictoryWait = 1.25f;

    public required Tank tankBlu { get; init; }
    public required Tank tankRosso { get; init; }
    public required Shaker telecamera { get; init; }

    public Tank Of(Giocatore side) => side == Giocatore.ROSSO ? tankRosso : tankBlu;

    public void Colpito(Tank tankColpito)
    {
        telecamera.OneShot(ShakeForce, ShakeSeconds);
        // A hit outside play still shakes the screen but costs nothing.
        if (!canTap) return;
        DiminuisciPunteggioGiocatore(
            tankColpito.giocatore, invertiCondizioneVittoria: true, tempoAttesaVittoria: VictoryWait, tipoCalcoloDifficolta: TipoCalcoloDifficolta.Nessuno, callbackVittoria: winner =>
            {
                // Runs only once the hit has decided the game, so the struck tank is the loser.
                Moment.Round(tankColpito.Transform.Position2, winner, Sounds.Explosion);
                tankColpito.LoseTurret();
            });
    }

    protected override void Started()
    {
        base.Started();
        (punteggioRosso, punteggioBlu) = (tankRosso.vitaIniziale, tankBlu.vitaIniziale);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, Of(side).vita, false);
        // Set before Inizializza, which is called only against the computer.
        tankBlu.CPU = CPU;
        if (CPU) tankBlu.Inizializza();
    }
}
