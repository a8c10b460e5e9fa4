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
    /// <summary>Fits a collider's shapes to its pieces. Where their kinds stay the same touches go on through the change.</summary>
    public static void Fit(Solid solid, Collider2D collider, Piece[] pieces)
    {
        List<RawShape> shapes = Shapes(pieces);
        List<RawFixture> fixtures = collider.Fixtures;
        if (fixtures.Select(f => f.Shape.ShapeType).SequenceEqual(shapes.Select(s => s.ShapeType)))
        {
            for (int i = 0; i < shapes.Count; i++) Copy(shapes[i], fixtures[i].Shape);
            solid.Resettle();
            solid.WakeAround();
        }
        else
        {
            Remove(solid, collider);
            foreach (RawShape shape in shapes)
            {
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

    private static List<RawShape> Shapes(Piece[] pieces)
    {
        var shapes = new List<RawShape>(pieces.Length);
        for (int i = 0; i < pieces.Length; i++)
        {
            (Vector2[] corners, float radius) = pieces[i];
            if (corners.Length == 1) shapes.Add(Circle(corners[0], radius));
            else if (corners.Length > 2) shapes.Add(Polygon(corners));
            else if (radius == 0) shapes.Add(Edge(pieces, i));
            else
            {
                Vector2 along = corners[1] - corners[0], side = Vector2.Normalize(new(along.Y, -along.X)) * radius;
                shapes.Add(Polygon([corners[0] + side, corners[1] + side, corners[1] - side, corners[0] - side]));
                shapes.Add(Circle(corners[0], radius));
                shapes.Add(Circle(corners[1], radius));
            }
        }
        return shapes;
    }

    private static CircleShape Circle(Vector2 center, float radius) => new(radius, 1) { Position = center.Raw() };
    private static PolygonShape Polygon(Vector2[] corners) => new(new Vertices(Array.ConvertAll(corners, Library.Raw)), 1);

    /// <summary>An edge that knows its neighbours in the chain lets things slide over the joint without a bump.</summary>
    private static EdgeShape Edge(Piece[] chain, int at)
    {
        (Vector2 from, Vector2 to) = (chain[at].Corners[0], chain[at].Corners[1]);
        var edge = new EdgeShape(from.Raw(), to.Raw());
        Vector2[] last = chain[at > 0 ? at - 1 : ^1].Corners, next = chain[at + 1 < chain.Length ? at + 1 : 0].Corners;
        if (last[1] == from && last[0] != to) (edge.HasVertex0, edge.Vertex0) = (true, last[0].Raw());
        if (next[0] == to && next[1] != from) (edge.HasVertex3, edge.Vertex3) = (true, next[1].Raw());
        return edge;
    }

    private static void Copy(RawShape from, RawShape to)
    {
        switch (from, to)
        {
            case (CircleShape a, CircleShape b):
                b.Position = a.Position;
                b.Radius = a.Radius;
                break;
            case (PolygonShape a, PolygonShape b):
                b.Vertices = a.Vertices;
                break;
            case (EdgeShape a, EdgeShape b):
                b.Set(a.Vertex1, a.Vertex2);
                (b.HasVertex0, b.Vertex0, b.HasVertex3, b.Vertex3) = (a.HasVertex0, a.Vertex0, a.HasVertex3, a.Vertex3);
                break;
        }
    }
}
