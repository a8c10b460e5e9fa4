using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A shape that others bump into, or a trigger that notices them. It belongs to the nearest <see cref="Body2D"/> above it and moves with
/// that; without one it stands still, or goes where its object is put. Everything may be changed while playing.
/// </summary>
public abstract class Collider2D : Component
{
    private static readonly Piece[] nothing = [];
    private readonly List<Collider2D> exceptions = [];
    private Piece[] local = nothing, placed = nothing, fitted = nothing;
    private Matrix3x2 layout;
    private int placedAt = -1;
    private Vector2 offset;
    private bool isTrigger;
    private float bounciness, friction = .4f;

    public Vector2 Offset { get => offset; set { offset = value; Reshape(); } }

    /// <summary>Triggers let everything pass and only tell about it, to <see cref="ITriggers2D"/>.</summary>
    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            if (isTrigger == value) return;
            isTrigger = value;
            Renew();
            if (Solid is null) return;
            Fixtures2D.Refilter(this);
            Solid.Weigh();
        }
    }

    /// <summary>The part of the speed that a bounce gives back, 0 to 1. The larger value of the two that meet counts.</summary>
    public float Bounciness { get => bounciness; set { bounciness = value; Fixtures2D.Surface(this); } }
    public float Friction { get => friction; set { friction = value; Fixtures2D.Surface(this); } }

    /// <summary>Tells of contacts with whatever is not moved by forces either, such as a tweened ball with a tweened keeper.</summary>
    public bool ReportsKinematic { get; set; }

    /// <summary>The body that carries this collider, if any.</summary>
    public Body2D? Body => Solid is null ? GameObject?.GetInParents<Body2D>() : Solid.Owner;

    /// <summary>The upright box around the collider, in world units.</summary>
    public Bounds Bounds
    {
        get
        {
            CatchUp();
            return Extent;
        }
    }

    internal Bounds Extent
    {
        get
        {
            Bounds all = Bounds.Empty;
            foreach (Piece piece in Placed())
            {
                Bounds part = Bounds.Empty;
                foreach (Vector2 corner in piece.Corners) part = part.Include(corner);
                part = part.Grow(piece.Radius);
                all = all.Include(part.Min).Include(part.Max);
            }
            return all;
        }
    }

    internal int Id { get; set; }
    internal Solid? Solid { get; set; }
    internal List<RawFixture> Fixtures { get; } = [];
    internal int Layer { get; set; }
    internal int SeenVersion { get; set; }

    /// <summary>Half the width of the thinnest part, and how far corners are from the body's origin.</summary>
    internal float Thickness { get; private set; }
    internal float Reach { get; private set; }

    /// <summary>Counts up whenever touches with this collider have to begin anew.</summary>
    internal int Generation { get; private set; }

    /// <summary>Marks the last query that came across this collider.</summary>
    internal int Mark { get; set; }
    internal Listeners Ears { get; } = new();
    internal bool HearsContacts => Ears.Contacts.Length > 0 || Solid is { Ears.Contacts.Length: > 0 };
    internal bool HearsTriggers => Ears.Triggers.Length > 0 || Solid is { Ears.Triggers.Length: > 0 };

    internal bool FollowsContacts => Ears.FollowsContacts || Solid is { Ears.FollowsContacts: true };
    internal bool FollowsTriggers => Ears.FollowsTriggers || Solid is { Ears.FollowsTriggers: true };

    public bool Contains(Vector2 point) => Distance(point) <= 0;

    /// <summary>From the collider's edge to a point; negative inside.</summary>
    public float Distance(Vector2 point)
    {
        CatchUp();
        return To([point], 0).Distance;
    }

    /// <summary>Between the edges of both; negative where they overlap.</summary>
    public float Distance(Collider2D other)
    {
        CatchUp();
        other.CatchUp();
        float best = float.PositiveInfinity;
        foreach (Piece piece in other.Placed()) best = MathF.Min(best, To(piece.Corners, piece.Radius).Distance);
        return best;
    }

    /// <summary>Lets the two pass through each other, triggers included, or ends that.</summary>
    public void Ignore(Collider2D other, bool ignored = true)
    {
        exceptions.RemoveAll(e => e == other || !e.IsAlive);
        other.exceptions.Remove(this);
        if (ignored)
        {
            exceptions.Add(other);
            other.exceptions.Add(this);
        }
        Fixtures2D.Refilter(this);
    }

    internal bool Ignores(Collider2D other) => exceptions.Count > 0 && exceptions.Contains(other);

    /// <summary>The collider's parts in its object's own space.</summary>
    private protected abstract Piece[] MakePieces();

    /// <summary>To be called when a measure of the shape changed.</summary>
    private protected void Reshape()
    {
        local = nothing;
        if (Solid is null) return;
        Fit(true);
    }

    internal void Renew() => Generation++;

    /// <summary>Brings the shape in line with the object's place on its body and with its scale.</summary>
    internal void Fit(bool anyway = false)
    {
        if (Solid is null) return;
        Matrix3x2 now = Solid.SpaceOf(Transform);
        if (!anyway && Alike(now, layout)) return;
        layout = now;
        placedAt = -1;
        (Thickness, Reach) = (float.PositiveInfinity, 0);
        int solid = 0;
        Piece[] pieces = PiecesIn(now, ref fitted);
        for (int i = 0; i < pieces.Length; i++)
        {
            // Objects often appear by growing from nothing: parts too thin for the solver wait outside.
            if (!pieces[i].IsSolid) continue;
            Thickness = MathF.Min(Thickness, pieces[i].Thickness);
            foreach (Vector2 corner in pieces[i].Corners) Reach = MathF.Max(Reach, corner.Length());
            (pieces[solid], pieces[i]) = (pieces[i], pieces[solid]);
            solid++;
        }
        Fixtures2D.Fit(Solid, this, pieces.AsSpan(0, solid));
    }

    /// <summary>The parts in the world, as of the last physics step or the last deliberate move.</summary>
    internal Piece[] Placed()
    {
        if (Solid is null) return PiecesIn(Flat(Transform.Matrix), ref placed);
        if (placedAt == Solid.Moves) return placed;
        placedAt = Solid.Moves;
        return PiecesIn(layout * Solid.Place, ref placed);
    }

    internal Convex.Gap To(ReadOnlySpan<Vector2> corners, float radius, float reach = float.PositiveInfinity)
    {
        var best = new Convex.Gap(float.PositiveInfinity, default, default);
        foreach (Piece piece in Placed())
            if (Convex.Between(corners, radius, piece.Corners, piece.Radius, reach) is var gap && gap.Distance < best.Distance) best = gap;
        return best;
    }

    protected internal override void OnEnabled() => World.Physics2D.Add(this);
    protected internal override void OnDisabled() => World.Physics2D.Remove(this);

    internal static Matrix3x2 Flat(Matrix4x4 m) => new(m.M11, m.M12, m.M21, m.M22, m.M41, m.M42);

    /// <summary>Takes over what the game moved since the last look, so that an answer fits what it just did.</summary>
    private void CatchUp()
    {
        if (Solid is null) return;
        Solid.Observe(World.Clock);
        if (SeenVersion != Transform.Version) Fit();
    }

    private Piece[] PiecesIn(Matrix3x2 space, ref Piece[] memory)
    {
        if (local.Length == 0) local = MakePieces();
        if (memory.Length != local.Length) memory = new Piece[local.Length];
        for (int i = 0; i < local.Length; i++) memory[i] = local[i].Into(space, memory[i].Corners);
        return memory;
    }

    private static bool Alike(Matrix3x2 a, Matrix3x2 b)
    {
        Matrix3x2 d = a - b;
        return MathF.Abs(d.M11) + MathF.Abs(d.M12) + MathF.Abs(d.M21) + MathF.Abs(d.M22) + MathF.Abs(d.M31) + MathF.Abs(d.M32) < 1e-4f;
    }
}
