using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using RawShape = nkast.Aether.Physics2D.Collision.Shapes.Shape;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Engine;

/// <summary>Turns a collider's pieces into the solver's shapes.</summary>
internal static class Fixtures2D
{
    /// <summary>Fits a collider's shapes to its pieces. Where their kinds stay the same touches go on through the change, and no memory is taken.</summary>
    public static void Fit(Solid solid, Collider2D collider, ReadOnlySpan<Piece> pieces)
    {
        List<RawFixture> fixtures = collider.Fixtures;
        if (Suit(fixtures, pieces))
        {
            for (int i = 0, at = 0; i < pieces.Length; i++)
                for (int part = 0; part < Kinds(pieces[i]).Length; part++) Form(fixtures[at++].Shape, pieces, i, part);
            solid.Resettle();
            solid.WakeAround();
        }
        else
        {
            Remove(solid, collider);
            for (int i = 0; i < pieces.Length; i++)
                for (int part = 0; part < Kinds(pieces[i]).Length; part++)
                {
                    RawShape shape = Blank(Kinds(pieces[i])[part]);
                    Form(shape, pieces, i, part);
                    var fixture = new RawFixture(shape) { Tag = collider, Friction = collider.Friction, Restitution = collider.Bounciness };
                    solid.Raw.Add(fixture);
                    fixtures.Add(fixture);
                }
        }
        solid.Weigh();
    }

    public static void Remove(Solid solid, Collider2D collider)
    {
        foreach (RawFixture fixture in collider.Fixtures)
        {
            solid.Raw.Remove(fixture);
            // The library's search tree remembers fixtures that are gone. They must not keep a closed game in memory.
            fixture.Tag = null;
        }
        collider.Fixtures.Clear();
    }

    /// <summary>Has the solver ask again who may touch the collider.</summary>
    public static void Refilter(Collider2D collider)
    {
        // The category itself means nothing here, but any change of it makes the library look at all pairs anew.
        foreach (RawFixture fixture in collider.Fixtures) fixture.CollisionCategories ^= Category.Cat1 | Category.Cat2;
    }

    /// <summary>Hands over friction and bounciness, also to touches that already last.</summary>
    public static void Surface(Collider2D collider)
    {
        foreach (RawFixture fixture in collider.Fixtures) (fixture.Friction, fixture.Restitution) = (collider.Friction, collider.Bounciness);
        for (ContactEdge? edge = collider.Solid?.Raw.ContactList; edge is not null; edge = edge.Next)
        {
            edge.Contact.ResetFriction();
            edge.Contact.ResetRestitution();
        }
    }

    /// <summary>Gives a body its mass, and the inertia that its solid colliders would have with it.</summary>
    public static void Weigh(RawBody raw, float mass, Vector2? center)
    {
        foreach (RawFixture fixture in raw.FixtureList)
            if (((Collider2D)fixture.Tag).IsTrigger == fixture.Shape.Density > 0) fixture.Shape.Density = ((Collider2D)fixture.Tag).IsTrigger ? 0 : 1;
        raw.ResetMassData();
        if (raw.BodyType != RawBodyType.Dynamic) return;
        float area = raw.Mass, inertia = raw.Inertia - area * raw.LocalCenter.LengthSquared();
        raw.Mass = mass;
        if (center is { } own) raw.LocalCenter = own.Raw();
        // A body without a solid collider turns like a disc of radius 1.
        raw.Inertia = (inertia > 0 ? inertia / area : .5f) * mass + mass * raw.LocalCenter.LengthSquared();
    }

    /// <summary>The shapes that make up a piece: a capsule is a box with a circle at each end.</summary>
    private static ReadOnlySpan<ShapeType> Kinds(in Piece piece) => (piece.Corners.Length, piece.Radius) switch
    {
        (1, _) => [ShapeType.Circle],
        (2, 0) => [ShapeType.Edge],
        (2, _) => [ShapeType.Polygon, ShapeType.Circle, ShapeType.Circle],
        _ => [ShapeType.Polygon],
    };

    private static bool Suit(List<RawFixture> fixtures, ReadOnlySpan<Piece> pieces)
    {
        int at = 0;
        foreach (ref readonly Piece piece in pieces)
            foreach (ShapeType kind in Kinds(piece))
                if (at == fixtures.Count || fixtures[at++].Shape.ShapeType != kind) return false;
        return at == fixtures.Count;
    }

    private static RawShape Blank(ShapeType kind) => kind switch
    {
        ShapeType.Circle => new CircleShape(1, 1),
        ShapeType.Edge => new EdgeShape(default, default),
        _ => new PolygonShape(1),
    };

    private static void Form(RawShape shape, ReadOnlySpan<Piece> pieces, int at, int part)
    {
        (Vector2[] corners, float radius) = pieces[at];
        switch (shape)
        {
            case CircleShape circle:
                circle.Position = corners[Math.Max(part - 1, 0)].Raw();
                circle.Radius = radius;
                break;
            case EdgeShape edge:
                Form(edge, pieces, at);
                break;
            case PolygonShape polygon when corners.Length > 2:
                Form(polygon, corners);
                break;
            case PolygonShape polygon:
                Vector2 along = corners[1] - corners[0], side = Vector2.Normalize(new(along.Y, -along.X)) * radius;
                Form(polygon, [corners[0] + side, corners[1] + side, corners[1] - side, corners[0] - side]);
                break;
        }
    }

    /// <summary>An edge that knows its neighbours in the chain lets things slide over the joint without a bump.</summary>
    private static void Form(EdgeShape edge, ReadOnlySpan<Piece> chain, int at)
    {
        (Vector2 from, Vector2 to) = (chain[at].Corners[0], chain[at].Corners[1]);
        edge.Set(from.Raw(), to.Raw());
        Vector2[] last = chain[at > 0 ? at - 1 : ^1].Corners, next = chain[at + 1 < chain.Length ? at + 1 : 0].Corners;
        if (last[1] == from && last[0] != to) (edge.HasVertex0, edge.Vertex0) = (true, last[0].Raw());
        if (next[0] == to && next[1] != from) (edge.HasVertex3, edge.Vertex3) = (true, next[1].Raw());
    }

    private static void Form(PolygonShape polygon, ReadOnlySpan<Vector2> corners)
    {
        Vertices known = polygon.Vertices, normals = polygon.Normals;
        if (known.Count != corners.Length)
        {
            var all = new Vertices(corners.Length);
            foreach (Vector2 corner in corners) all.Add(corner.Raw());
            polygon.Vertices = all;
            return;
        }
        // The library would make new lists. What it does itself is to begin with the rightmost corner.
        int first = corners.Length > 3 ? Rightmost(corners) : 0;
        for (int i = 0; i < corners.Length; i++) known[i] = corners[(first + i) % corners.Length].Raw();
        for (int i = 0; i < corners.Length; i++)
        {
            RawVector along = known[i + 1 < known.Count ? i + 1 : 0] - known[i], normal = new(along.Y, -along.X);
            normal.Normalize();
            normals[i] = normal;
        }
        // Has the library work out area and mass.
        float density = polygon.Density;
        polygon.Density = density;
    }

    private static int Rightmost(ReadOnlySpan<Vector2> corners)
    {
        int best = 0;
        for (int i = 1; i < corners.Length; i++)
            if (corners[i].X > corners[best].X || corners[i].X == corners[best].X && corners[i].Y < corners[best].Y) best = i;
        return best;
    }
}
