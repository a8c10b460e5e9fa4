using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Pool;

// The shot: pulled back from the cue ball by a person, or worked out by the bot.
public sealed partial class ControllerPool
{
    private const float CPUWait = 1;

    public required Slingshot slingshot { get; init; }

    /// <summary>Units a second for each unit of the pull.</summary>
    public required float potenzaLancio { get; init; }

    /// <summary>The longest pull that counts.</summary>
    public required float potenzaMassima { get; init; }

    /// <summary>How far off the weakest bot aims, in degrees, and which part of the force it may miss.</summary>
    public required float maxError { get; init; }
    public required float forceError { get; init; }

    /// <summary>A person may aim now.</summary>
    public bool CanShoot => canTap && !vinto && isAzioneFinita && !TurnoCPU;

    /// <summary>What the side at the table has to hit.</summary>
    public TipoPallaBiliardo Target => GetPunteggioGiocatore(turno) >= BallsEach ? TipoPallaBiliardo.NERA : turno.ToBall();

    public void LanciaPalla(Vector2 pull)
    {
        isAzioneFinita = biancaHaColpito = false;
        stillness.Restart();
        foreach (TagPallaBiliardo ball in listaPalle) ball.cushions = 0;
        pallaBiancaScript.primaPallaColpita = TipoPallaBiliardo.NESSUNA;
        VelmaroTween.Cancella(indicatorePallaFerma.GameObject);
        VelmaroTween.Scala(indicatorePallaFerma.GameObject, 0, .1f);
        pull = pull.Cap(potenzaMassima);
        WhiteBall.Velocity = pull * potenzaLancio;
        PoolSounds.Cue.Play(1, .05f, .3f + .7f * pull.Length() / potenzaMassima);
    }

    private void TiroCPU() => Run(TiroCPUCo());

    private IEnumerator TiroCPUCo()
    {
        double shoots = World.Clock.Time + CPUWait;
        var aim = new PoolAim(this);
        while (aim.Think() || World.Clock.Time < shoots) yield return null;
        if (vinto) yield break;
        CalcolaDifficolta(TipoCalcoloDifficolta.Elastico);
        float error = maxError * difficoltaCalcolataInversa * World.Random.Between(-1, 1), force = 1 + forceError * difficoltaCalcolataInversa * World.Random.Between(-1, 1);
        LanciaPalla(Rotations.Rotate(aim.Best, error) * force);
    }
}
