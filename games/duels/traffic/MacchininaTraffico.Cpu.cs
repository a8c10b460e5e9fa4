using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

// The bot: it flees from what comes too near, and otherwise drifts back to the middle.
public sealed partial class MacchininaTraffico
{
    private const float Guardia = 5, Foresight = .3f, Decision = 1.3f, AheadX = 3;
    private float timerCPU;
    private Vector2 direzione;

    /// <summary>How far ahead the bot looks for a free lane.</summary>
    public required float sight { get; init; }
    public float frequenzaCPUMinima { get; init; } = 2;
    public float frequenzaCPU { get; private set; } = .5f;

    private void Think(float seconds)
    {
        Vector2 here = Transform.Position2, way = here - Nearest(here);
        if (MathF.Abs(way.X) < Guardia && MathF.Abs(way.Y) < Guardia) direzione = Vector2.Lerp(Vector2.Normalize(way), Dodge(here), controller.difficoltaCalcolata);
        else if (timerCPU > frequenzaCPU)
        {
            timerCPU = 0;
            direzione = Vector2.Normalize(-here);
            return;
        }
        else timerCPU += seconds;
        ApplicaMovimento(direzione);
    }

    /// <summary>Fleeing alone ends in the sea: the better the bot, the more it makes for the freest lane instead.</summary>
    private Vector2 Dodge(Vector2 here)
    {
        Vector2 next = here + myRigid.Velocity * Foresight;
        return (new Vector2(AheadX - next.X, controller.FreeLane(here, sight) - next.Y) * Decision).Cap(1);
    }
}
