using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>The bot at the wheel: to a place without a blade during a round, back to the middle after it. The stronger it is, the more often it looks.</summary>
internal sealed class PilotaRobot(Robot robot)
{
    private const float RaggioStupidita = 3, RaggioACaso = 20, Arrivato = .3f, IntervalloMassimo = 2.3f, IntervalloGuadagno = 2.25f;
    private float timerAzioneCPU;
    private Vector2 direzioneCPU = -Vector2.UnitY;

    private ControllerRobotArena Arena => robot.controller;
    private Vector2 Qui => robot.Transform.Position2;

    /// <summary>Away from what hurts, until the next look.</summary>
    public void Fuggi(Vector2 pericolo) => direzioneCPU = Qui - pericolo;

    public Vector2 Guida(float secondi)
    {
        timerAzioneCPU += secondi;
        float pause = IntervalloMassimo - IntervalloGuadagno * Math.Clamp(Arena.difficoltaCalcolata, 0, 1);
        if (timerAzioneCPU < pause) return direzioneCPU;
        Arena.CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        timerAzioneCPU %= pause;
        Vector2 way = ScegliTarget() - Qui;
        return direzioneCPU = way.Length() < Arrivato ? Vector2.Zero : way;
    }

    private Vector2 ScegliTarget()
    {
        if (!Arena.roundAttivo) return Vector2.Zero;
        if (TrovaSafeZonePiuVicina() is not { } zone) return Qui;
        Vector2 chance = PuntoNellaSfera(Arena.World.Random);
        return Arena.impostazioneDifficolta == Difficolta.Easy ? chance * RaggioACaso : zone + chance * (Arena.difficoltaCalcolataInversa * RaggioStupidita);
    }

    /// <summary>Seen from above, so the middle is likelier than the edge.</summary>
    private static Vector2 PuntoNellaSfera(Random random) => (Chance.Direction(random) * MathF.Cbrt(random.NextSingle())).AsVector2();

    private Vector2? TrovaSafeZonePiuVicina()
    {
        Vector2? best = null;
        foreach (ControllerRobotArena.SafeZone zone in Arena.listaSafeZone)
        {
            Vector2 place = zone.posizione.Position2;
            if (zone.sicura && (best is not { } other || Vector2.Distance(place, Qui) < Vector2.Distance(other, Qui))) best = place;
        }
        return best;
    }
}
