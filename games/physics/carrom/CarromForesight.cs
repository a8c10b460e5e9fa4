/*
 * Improves an intended shot by trial. A caller repeats Think with the same shot until it returns
 * false, then reads Best; each call simulates one variation from ideas and lets Judge price what
 * it sinks. Spreading the tries over calls keeps each one short.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Carrom;

/// <summary>Plays shots near the intended one on a copy of the board, and keeps the one that brings most.</summary>
internal sealed class CarromForesight(CarromStriker striker, IReadOnlyList<CarromPuck> pucks, IReadOnlyList<CarromPocket> pockets)
{
    private const float UsualDrag = 1.4f, Foul = -3, Queen = .6f;
    /// <summary>
    /// The first idea is the intended shot unchanged; the others turn it to either side or add a
    /// fifth to its force.
    /// </summary>
    private static readonly (float Turn, float Force)[] ideas = [(0, 1), (1.2f, 1), (-1.2f, 1), (2.5f, 1), (-2.5f, 1), (0, 1.2f), (1.2f, 1.2f), (-1.2f, 1.2f)];
    /// <summary>
    /// Needs at least one puck, whose layer it reads. A single drag stands for the curves of the
    /// real board.
    /// </summary>
    private readonly Trial trial = new()
    {
        Physics = striker.World.Physics2D,
        Mask = 1 << pucks[0].GameObject.Layer | 1 << striker.GameObject.Layer,
        Bodies = [striker.strikerRigidbody, .. pucks.Select(puck => puck.puckRigidbody)],
        Holes = [.. pockets.Select(pocket => pocket.Transform.Position2)],
        HoleRadius = CarromBoard.PocketRadius,
        Drag = static (_, _) => UsualDrag,
    };
    private int tried;
    /// <summary>
    /// Any first result beats this, so Best is set after one call.
    /// </summary>
    private float best = float.NegativeInfinity;

    public (Vector2 Direction, float Power) Best { get; private set; }

    /// <summary>Tries one more shot. False when there is nothing left to find out.</summary>
    public bool Think((Vector2 Direction, float Power) intended)
    {
        if (tried == ideas.Length) return false;
        (float turn, float force) = ideas[tried++];
        (Vector2 Direction, float Power) shot = (Rotations.Rotate(intended.Direction, turn), intended.Power * force);
        float worth = Judge(trial.Shoot(striker.strikerRigidbody, Vector2.Normalize(shot.Direction) * shot.Power));
        // A tie keeps the earlier idea, which favours the unchanged shot.
        if (worth > best) (best, Best) = (worth, shot);
        return true;
    }

    /// <summary>
    /// An own puck and one of the other side cancel out to 0. Sinking the last own puck together
    /// with the queen brings 1.6, but without her the whole shot is a foul at -3.
    /// </summary>
    private float Judge(in Trial.Outcome end)
    {
        if (end.Rest is null) return Foul;
        PuckType own = striker.giocatore == Giocatore.ROSSO ? PuckType.RED_PUCK : PuckType.BLUE_PUCK;
        int left = pucks.Count(puck => puck.Type == own && !puck.IsPocketed);
        bool isQueenLeft = pucks.Any(static puck => puck is { Type: PuckType.QUEEN_PUCK, IsPocketed: false });
        float worth = 0;
        foreach (Body2D sunk in end.Sunk)
        {
            PuckType type = sunk.GameObject.Need<CarromPuck>().Type;
            if (type == own) left--;
            isQueenLeft &= type != PuckType.QUEEN_PUCK;
            worth += type == own ? 1 : type == PuckType.QUEEN_PUCK ? Queen : -1;
        }
        // The last puck may not go before the queen.
        return left == 0 && isQueenLeft ? Foul : worth;
    }
}
