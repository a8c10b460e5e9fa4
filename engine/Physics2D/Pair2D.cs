using System.Numerics;

namespace Doravix.Engine;

/// <summary>Two colliders that touch or overlap, and what was said about it.</summary>
internal sealed class Pair2D
{
    private int generations;

    public Collider2D A { get; private set; } = null!;
    public Collider2D B { get; private set; } = null!;

    /// <summary>Who carried them when they met: at the end one may have lost its body.</summary>
    public Solid SolidA { get; private set; } = null!;
    public Solid SolidB { get; private set; } = null!;
    public bool IsTrigger { get; private set; }

    /// <summary>How many of their parts touch at this moment.</summary>
    public int Touching { get; set; }

    /// <summary>They met since the last step, even if they parted again within it.</summary>
    public bool HasMet { get; set; }

    /// <summary>The beginning is on the list of news, or was.</summary>
    public bool IsAnnounced { get; private set; }

    /// <summary>Somebody was told of the beginning, so that the end is due.</summary>
    public bool IsTold { get; set; }

    /// <summary>The first touch, with the normal towards A and the velocity as A minus B.</summary>
    public Vector2 Point { get; private set; }
    public Vector2 Normal { get; private set; }
    public Vector2 Velocity { get; private set; }

    /// <summary>One of the two was switched off and on again, or changed its kind.</summary>
    public bool IsRenewed => generations != A.Generation + B.Generation;
    public bool IsHeard => IsTrigger ? A.HearsTriggers || B.HearsTriggers : A.HearsContacts || B.HearsContacts;

    public bool IsFollowed => IsTrigger ? A.FollowsTriggers || B.FollowsTriggers : A.FollowsContacts || B.FollowsContacts;

    public void Begin(Collider2D a, Collider2D b, bool isTrigger)
    {
        (A, B, SolidA, SolidB, IsTrigger) = (a, b, a.Solid!, b.Solid!, isTrigger);
        (Touching, HasMet, IsAnnounced, IsTold) = (0, false, false, false);
    }

    /// <summary>Lets go of both, which may be gone for good while this waits to be used again.</summary>
    public void Forget() => (A, B, SolidA, SolidB) = (null!, null!, null!, null!);

    /// <summary>Notes a touch. Of several within one step the first counts.</summary>
    public void Meet(Vector2 point, Vector2 normal, Vector2 velocity)
    {
        if (HasMet) return;
        (HasMet, Point, Normal, Velocity) = (true, point, normal, velocity);
    }

    public void Announce()
    {
        (IsAnnounced, generations) = (true, A.Generation + B.Generation);
        (SolidA, SolidB) = (A.Solid ?? SolidA, B.Solid ?? SolidB);
    }

    public void Retract() => IsAnnounced = false;
}
