using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A finger as one kind of consumer has seen it so far. A frame may hold no physics step or several, so frames and steps each keep their
/// own sight and meet every beginning and every end exactly once, even when both fell between two looks.
/// </summary>
internal struct FingerSight(Vector2 start)
{
    public Vector2 Position = start, Delta;
    public FingerPhase Phase;

    public bool HasBegun { get; private set; }
    public bool IsOver { get; private set; }

    /// <summary>Looks again. False when there is nothing (more) to see.</summary>
    public bool Look(Vector2 now, FingerPhase? end)
    {
        if (Phase >= FingerPhase.Ended || (!HasBegun && end == FingerPhase.Cancelled)) IsOver = true;
        if (IsOver) return false;
        if (!HasBegun)
        {
            HasBegun = true;
            return true;
        }
        (Delta, Position) = (now - Position, now);
        Phase = end ?? (Delta == Vector2.Zero ? FingerPhase.Held : FingerPhase.Moved);
        return true;
    }

    /// <summary>Forgets a touch that came and went while this consumer stood still.</summary>
    public void SkipIfUnseen() => IsOver |= !HasBegun;
}
