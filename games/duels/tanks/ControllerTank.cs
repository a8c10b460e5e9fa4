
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
        if (tankColpito.vita <= 0 || !canTap) return;
        tankColpito.vita--;
        Show(tankColpito);
        if (tankColpito.vita > 0) return;
        Giocatore winner = tankColpito.giocatore.Inverso();
        Moment.Round(tankColpito.Transform.Position2, winner, Sounds.Explosion);
        tankColpito.LoseTurret();
        Vittoria(winner, VictoryWait);
    }

    protected override void Started()
    {
        base.Started();
        Show(tankRosso);
        Show(tankBlu);
        tankBlu.CPU = CPU;
        if (CPU) tankBlu.Inizializza();
    }

    private void Show(Tank tank)
    {
        if (tank.giocatore == Giocatore.ROSSO) punteggioRosso = tank.vita;
        else punteggioBlu = tank.vita;
        controller.Punto(tank.giocatore, tank.vita, inizializzato);
    }
}
