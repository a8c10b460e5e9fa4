/*
 * Draws the light of a torch as a fan of triangles whose outer points are pulled in wherever an
 * obstacle stops a ray. Created attaches the mesh, and LateFrame reshapes it in each frame. Hits
 * and IsInShadow put the same geometry to a single place: Hits checks only angle and range, so
 * whoever asks whether a place is lit needs both.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>The light of a torch, with the shadows of all that stands in it. It leaves its object upwards.</summary>
public sealed class FascioTorcia : Component
{
    private const int Rays = 56;
    private readonly Mesh mesh;

    /// <param name="opening">Half of its angle, in degrees.</param>
    public FascioTorcia(float opening, float lunghezza)
    {
        (this.opening, this.lunghezza) = (opening * MathF.PI / 180, lunghezza);
        var triangles = new ushort[Rays * 3];
        // Triangle i joins the tip, point 0, with two neighbours on the rim. The last one, 55,
        // uses points 56 and 57, which is why the mesh has Rays + 2 points.
        for (int i = 0; i < Rays; i++) (triangles[i * 3], triangles[i * 3 + 1], triangles[i * 3 + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        mesh = new(new MeshPoint[Rays + 2], triangles, larghezza);
    }

    private readonly float opening, lunghezza;

    public required IReadOnlyList<Obstacle> ostacoli { get; init; }
    public required Picture luce { get; init; }
    public required int order { get; init; }
    private float larghezza => 2 * lunghezza * MathF.Sin(opening);

    /// <summary>Whether the torch is turned to a place, and near enough.</summary>
    public bool Hits(Vector2 target)
    {
        Vector2 way = target - Transform.Position2;
        float distance = way.Length();
        // Comparing with distance times cosine spares normalising the way. A target exactly on the
        // torch gives 0 > 0 and is not hit.
        return GameObject.IsActive && distance < lunghezza && Vector2.Dot(way, Transform.Up.AsVector2()) > distance * MathF.Cos(opening);
    }

    /// <summary>Whether something stands between the torch and a place.</summary>
    public bool IsInShadow(Vector2 target)
    {
        Vector2 way = target - Transform.Position2;
        float distance = way.Length();
        return Reach(Transform.Position2, way / distance, distance) < distance;
    }

    protected override void Created()
    {
        GameObject.Add(new MeshRenderer { Mesh = mesh, Picture = luce, IsLit = false, Order = order });
        LightUp();
    }

    protected override void LateFrame() => LightUp();

    private void LightUp()
    {
        Span<MeshPoint> points = mesh.Points;
        Vector2 here = Transform.Position2;
        // Points are stored relative to the torch, but obstacles lie in the world, so each ray is
        // needed in both. Turned by 90 degrees, the middle ray is (0, 1) here and (-1, 0) there.
        float turn = Transform.Angle * MathF.PI / 180;
        points[0] = Punto(Vector2.Zero);
        for (int i = 0; i <= Rays; i++)
        {
            float angle = opening * (2f * i / Rays - 1);
            (float sin, float cos) = MathF.SinCos(angle);
            (float worldSin, float worldCos) = MathF.SinCos(angle - turn);
            points[i + 1] = Punto(new Vector2(sin, cos) * Reach(here, new(worldSin, worldCos), lunghezza));
        }
    }

    /// <summary>
    /// Maps the fan onto the picture: the tip lies at the middle of one edge (.5, 1), and full
    /// length reaches the opposite edge at 0.
    /// </summary>
    private MeshPoint Punto(Vector2 place) => new(new(place, 0), -Vector3.UnitZ, new(place.X / larghezza + .5f, 1 - place.Y / lunghezza));

    /// <summary>How far a ray gets.</summary>
    private float Reach(Vector2 from, Vector2 way, float most)
    {
        for (int i = 0; i < ostacoli.Count; i++)
        {
            Obstacle thing = ostacoli[i];
            Vector2 to = thing.Place - from;
            // Needs a way of length one. An obstacle of radius 1 lying 5 straight ahead gives
            // along 5, aside 0 and inside 1, so the ray stops at 4. Those behind the torch are
            // skipped, and a torch inside an obstacle gets 0 instead of a negative length.
            float along = Vector2.Dot(to, way), aside = to.LengthSquared() - along * along, inside = thing.Radius * thing.Radius - aside;
            if (along > 0 && inside > 0) most = MathF.Min(most, MathF.Max(along - MathF.Sqrt(inside), 0));
        }
        return most;
    }
}
