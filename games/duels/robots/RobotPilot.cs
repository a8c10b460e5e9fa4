using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>The bot at the wheel: to a place without a blade during a round, back to the middle after it. The stronger it is, the more often it looks.</summary>
internal sealed class RobotPilot(Robot robot)
{
    private const float StupidityRadius = 3, RandomRadius = 20, Arrived = .3f, SideStep = 2.5f, MaxInterval = 2.3f, GainInterval = 2.25f;
    private float timerAzioneCPU;
    private Vector2 direzioneCPU = -Vector2.UnitY;

    private ControllerRobotArena Arena => robot.controller;
    private Vector2 Here => robot.Transform.Position2;

    /// <summary>Away from a blade's middle, or sideways out of a beam, until the next look.</summary>
    public void Flee(Collider2D danger)
    {
        Vector2 way = Here - danger.Transform.Position2, side = danger.Transform.Right.AsVector2();
        direzioneCPU = danger is BoxCollider ? side * (Vector2.Dot(way, side) < 0 ? -SideStep : SideStep) : way;
    }

    public Vector2 Guida(float seconds)
    {
        timerAzioneCPU += seconds;
        float pause = MaxInterval - GainInterval * Math.Clamp(Arena.difficoltaCalcolata, 0, 1);
        if (timerAzioneCPU < pause) return direzioneCPU;
        Arena.CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        timerAzioneCPU %= pause;
        Vector2 way = ChooseTarget() - Here;
        return direzioneCPU = way.Length() < Arrived ? Vector2.Zero : way;
    }

    private Vector2 ChooseTarget()
    {
        if (!Arena.roundAttivo) return Vector2.Zero;
        if (TrovaSafeZonePiuVicina() is not { } zone) return Here;
        Vector2 chance = PointInSphere(Arena.World.Random);
        return Arena.impostazioneDifficolta == Difficolta.Easy ? chance * RandomRadius : zone + chance * (Arena.difficoltaCalcolataInversa * StupidityRadius);
    }

    /// <summary>Seen from above, so the middle is likelier than the edge.</summary>
    private static Vector2 PointInSphere(Random random) => (Chance.Direction(random) * MathF.Cbrt(random.NextSingle())).AsVector2();

    private Vector2? TrovaSafeZonePiuVicina()
    {
        Vector2? best = null;
        foreach (ControllerRobotArena.SafeZone zone in Arena.listaSafeZone)
        {
            Vector2 place = zone.posizione.Position2;
            if (zone.sicura && (best is not { } other || Vector2.Distance(place, Here) < Vector2.Distance(other, Here))) best = place;
        }
        return best;
    }
}
