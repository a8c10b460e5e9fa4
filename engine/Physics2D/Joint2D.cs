using System.Numerics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Doravix.Engine;

/// <summary>
/// Ties the body on or above this object to another one, or to a place of the world. It begins as soon as both take part in physics and
/// ends with either of them.
/// </summary>
public abstract class Joint2D : Component
{
    private Body2D? connected;
    private Joint? raw;

    /// <summary>Null ties the body to the world.</summary>
    public Body2D? Connected { get => connected; set { connected = value; Release(); } }

    /// <summary>Where the joint holds the own body, in this object's space.</summary>
    public Vector2 Anchor { get; set { field = value; Release(); } }

    /// <summary>
    /// Where it holds the other, in that object's or the world's space. Null: the other's middle for joints that keep a distance, the
    /// place of the own anchor for those that do not.
    /// </summary>
    public Vector2? ConnectedAnchor { get; set { field = value; Release(); } }

    /// <summary>Whether the two bodies bump into each other all the same.</summary>
    public bool CollideConnected { get; set { field = value; Release(); } }

    private protected virtual bool KeepsDistance => false;
    private protected abstract Joint Make(RawBody other, RawBody own, RawVector otherAnchor, RawVector ownAnchor);

    /// <summary>Hands over what may change while playing.</summary>
    private protected abstract void Tune(Joint joint);

    protected internal override void OnEnabled() => World.Physics2D.Joints.Add(this);
    protected internal override void OnDisabled()
    {
        World.Physics2D.Joints.Remove(this);
        Release();
    }

    /// <summary>Before each step: begins what is due.</summary>
    internal void Prepare(RawWorld world, RawBody ground)
    {
        if (raw?.World is null)
        {
            if (GameObject.GetInParents<Body2D>()?.Solid is not { } own || connected is not null && connected.Solid is null) return;
            RawBody other = connected?.Raw ?? ground;
            RawVector at = ToWorld(Transform, Anchor), otherAt = at;
            if ((ConnectedAnchor ?? (KeepsDistance && connected is not null ? Vector2.Zero : null)) is { } place)
                otherAt = connected is null ? place.Raw() : ToWorld(connected.Transform, place);
            raw = Make(other, own.Raw, other.GetLocalPoint(otherAt), own.Raw.GetLocalPoint(at));
            raw.CollideConnected = CollideConnected;
            world.Add(raw);
        }
        Tune(raw);
    }

    private void Release()
    {
        if (raw?.World is { } world) world.Remove(raw);
        raw = null;
    }

    private static RawVector ToWorld(Transform from, Vector2 point) => Vector2.Transform(point, Collider2D.Flat(from.Matrix)).Raw();
}
