using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>The light of a torch, with the shadows of all that stands in it. It leaves its object upwards.</summary>
public sealed class FascioTorcia : Component
{
    private const int Raggi = 56;
    private readonly Mesh mesh;

    /// <param name="apertura">Half of its angle, in degrees.</param>
    public FascioTorcia(float apertura, float lunghezza)
    {
        (this.apertura, this.lunghezza) = (apertura * MathF.PI / 180, lunghezza);
        var triangles = new ushort[Raggi * 3];
        for (int i = 0; i < Raggi; i++) (triangles[i * 3], triangles[i * 3 + 1], triangles[i * 3 + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        mesh = new(new MeshPoint[Raggi + 2], triangles, larghezza);
    }

    private readonly float apertura, lunghezza;

    public required IReadOnlyList<Ostacolo> ostacoli { get; init; }
    public required Picture luce { get; init; }
    public required int order { get; init; }
    private float larghezza => 2 * lunghezza * MathF.Sin(apertura);

    /// <summary>Whether the torch is turned to a place, and near enough.</summary>
    public bool Colpisce(Vector2 posto)
    {
        Vector2 way = posto - Transform.Position2;
        float distance = way.Length();
        return GameObject.IsActive && distance < lunghezza && Vector2.Dot(way, Transform.Up.AsVector2()) > distance * MathF.Cos(apertura);
    }

    /// <summary>Whether something stands between the torch and a place.</summary>
    public bool IsInOmbra(Vector2 posto)
    {
        Vector2 way = posto - Transform.Position2;
        float distance = way.Length();
        return Fino(Transform.Position2, way / distance, distance) < distance;
    }

    protected override void Created()
    {
        GameObject.Add(new MeshRenderer { Mesh = mesh, Picture = luce, IsLit = false, Order = order });
        Illumina();
    }

    protected override void LateFrame() => Illumina();

    private void Illumina()
    {
        Span<MeshPoint> points = mesh.Points;
        Vector2 here = Transform.Position2;
        float turn = Transform.Angle * MathF.PI / 180;
        points[0] = Punto(Vector2.Zero);
        for (int i = 0; i <= Raggi; i++)
        {
            float angle = apertura * (2f * i / Raggi - 1);
            (float sin, float cos) = MathF.SinCos(angle);
            (float worldSin, float worldCos) = MathF.SinCos(angle - turn);
            points[i + 1] = Punto(new Vector2(sin, cos) * Fino(here, new(worldSin, worldCos), lunghezza));
        }
    }

    private MeshPoint Punto(Vector2 place) => new(new(place, 0), -Vector3.UnitZ, new(place.X / larghezza + .5f, 1 - place.Y / lunghezza));

    /// <summary>How far a ray gets.</summary>
    private float Fino(Vector2 from, Vector2 way, float most)
    {
        for (int i = 0; i < ostacoli.Count; i++)
        {
            Ostacolo thing = ostacoli[i];
            Vector2 to = thing.Posto - from;
            float along = Vector2.Dot(to, way), aside = to.LengthSquared() - along * along, inside = thing.Raggio * thing.Raggio - aside;
            if (along > 0 && inside > 0) most = MathF.Min(most, MathF.Max(along - MathF.Sqrt(inside), 0));
        }
        return most;
    }
}
