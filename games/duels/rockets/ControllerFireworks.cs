using Doravix.Engine;

namespace Harrowmint.Doravix.Fireworks;

/// <summary>
/// A wheel at each end spins with a rocket on it; a tap sends it off wherever it points. Each that reaches the houses at the other end wakes
/// somebody up there. Points are neighbours who still sleep.
/// </summary>
public sealed class ControllerFireworks : ControllerLivello
{
    private const float LaunchSeconds = 2, ChangeSeconds = 1, WakeSeconds = .9f;
    private float timerVelocita, timerPowerUp;

    public required int viteIniziali { get; init; }

    /// <summary>Speed of both wheels, in degrees a second.</summary>
    public float velocitaGirandole { get; private set; }

    /// <summary>What they spin up to at first, and the speeds that follow by chance.</summary>
    public required float velocitaIniziale { get; init; }
    public required float[] velocitaCasualiGirandole { get; init; }

    /// <summary>Seconds between two changes of speed, and without a power-up until the next one comes.</summary>
    public float sogliaCambioVelocita { get; init; } = 5;
    public float sogliaPowerUp { get; init; } = 10;
    public required FireworkPowerUp powerUp { get; init; }
    public required GirandolaRazzi girandolaRossa { get; init; }
    public required GirandolaRazzi girandolaBlu { get; init; }

    /// <summary>Opens its eyes at every bang.</summary>
    public required Figure luna { get; init; }

    /// <summary>Rockets that get so far to a side are lost.</summary>
    public required float bordo { get; init; }

    public GirandolaRazzi Of(Giocatore side) => side == Giocatore.ROSSO ? girandolaRossa : girandolaBlu;

    /// <summary>A rocket came down on the houses of this side.</summary>
    public void MuroColpito(GirandolaRazzi struck, float x)
    {
        if (vinto) return;
        Giocatore side = struck.giocatore;
        DiminuisciPunteggioGiocatore(side, invertiCondizioneVittoria: true);
        luna.Feel(Mood.Angry, WakeSeconds);
        struck.muro.Wake(x, GetPunteggioGiocatore(side) <= 0);
    }

    /// <summary>The last one of each street has only dreamt it.</summary>
    protected override void Tie()
    {
        base.Tie();
        girandolaRossa.muro.Calm();
        girandolaBlu.muro.Calm();
    }

    protected override void Started()
    {
        base.Started();
        (punteggioRosso, punteggioBlu) = (viteIniziali, viteIniziali);
        foreach (Giocatore side in Enum.GetValues<Giocatore>()) controller.Punto(side, viteIniziali, false);
        girandolaBlu.cpu = CPU;
        Accelerate(velocitaIniziale, LaunchSeconds);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        timerVelocita += seconds;
        if (!powerUp.isAttivo) timerPowerUp += seconds;
        if (timerPowerUp >= sogliaPowerUp)
        {
            powerUp.Attiva();
            timerPowerUp = 0;
        }
        if (timerVelocita < sogliaCambioVelocita) return;
        timerVelocita %= sogliaCambioVelocita;
        Accelerate(velocitaCasualiGirandole.RandomElemento(), ChangeSeconds);
    }

    private void Accelerate(float velocita, float duration) =>
        VelmaroTween.Valore(GameObject, velocitaGirandole, velocita, duration).SetOnUpdate((float now) => velocitaGirandole = now);
}
