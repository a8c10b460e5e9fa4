/*
 * Drives its object from one random point of a box to the next, and answers whether a place is
 * within its reach. Started runs the one coroutine, which does leg after leg without end. Reaches
 * measures from the present position, so its answer changes as the object moves.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>A hungry lawnmower that drives to and fro over its lawn.</summary>
public sealed class LawnMower : Component
{
    private const float TurnSeconds = .25f, MinStretch = 4;

    /// <summary>Where it drives.</summary>
    public required Box areaTagliaerba { get; init; }

    /// <summary>Seconds for each unit.</summary>
    public required float velocitaMovimentoTagliaerba { get; init; }
    public required float raggio { get; init; }

    public bool Reaches(Vector2 place) => Vector2.Distance(place, Transform.Position2) < raggio;

    protected override void Started() => Run(DriveCo());

    private IEnumerator DriveCo()
    {
        while (true)
        {
            Vector2 from = Transform.Position2, to = VelmaroFramework.RandomInsideBox(Transform.Position, MinStretch, areaTagliaerba).AsVector2(), way = to - from;
            float start = Transform.LocalAngle, seconds = way.Length() * velocitaMovimentoTagliaerba;
            // Turn and drive share t: the turn ends at .25 seconds, while the drive fills the leg,
            // so 6 units at .5 seconds each take 3 seconds.
            for (float t = 0; t < seconds; t += World.Clock.DeltaTime)
            {
                // Up is ahead.
                Transform.LocalAngle = Rotations.TurnTowards(start, way, MathF.Min(t / TurnSeconds, 1));
                Transform.Position2 = from + way * (t / seconds);
                yield return null;
            }
        }
    }
}
