using System.Numerics;

namespace Doravix.Engine;

/// <summary>A solid made of triangles, clockwise as seen from outside. Its points may be moved while it is shown.</summary>
/// <param name="pictureWidth">Units that a picture's width covers where it is wrapped around the mesh: it is drawn as sharp as that needs.</param>
public sealed class Mesh(MeshPoint[] points, ushort[] triangles, float pictureWidth)
{
    /// <summary>Columns and rows of the picture that wraps a box: one cell for each side.</summary>
    public const int BoxColumns = 3, BoxRows = 2;
    private const int RoundSteps = 3, UsualSides = 32;
    private readonly Vector3[] outwards = new Vector3[points.Length];
    private bool isSpread;
    private MeshEdge[]? edges;
    private int[]? places;

    public float PictureWidth => pictureWidth;
    public Span<MeshPoint> Points => points;
    public ReadOnlySpan<ushort> Triangles => triangles;

    /// <summary>For each point the way in which a contour grows: points at one place stay together, even at sharp edges.</summary>
    internal ReadOnlySpan<Vector3> Outwards => isSpread ? outwards : Spread();

    /// <summary>Where the contour may run. Moving points keeps them.</summary>
    internal ReadOnlySpan<MeshEdge> Edges => edges ??= MeshEdge.Of(Places, triangles);

    /// <summary>
    /// A box with rounded edges. Its picture has a cell for each side: right, up and back in the upper row, left, down and front below.
    /// </summary>
    public static Mesh Box(Vector3 size, float corner = 0)
    {
        int steps = corner > 0 ? RoundSteps * 2 + 1 : 1;
        var points = new List<MeshPoint>();
        var triangles = new List<ushort>();
        ReadOnlySpan<(Vector3 Out, Vector3 Right)> sides =
        [
            (Vector3.UnitX, Vector3.UnitZ), (Vector3.UnitY, Vector3.UnitX), (Vector3.UnitZ, -Vector3.UnitX),
            (-Vector3.UnitX, -Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitX), (-Vector3.UnitZ, Vector3.UnitX),
        ];
        Vector3 core = size / 2 - new Vector3(corner);
        for (int side = 0; side < sides.Length; side++)
        {
            (Vector3 outwards, Vector3 right) = sides[side];
            Vector3 down = Vector3.Cross(outwards, right);
            int first = points.Count;
            for (int row = 0; row <= steps; row++)
                for (int column = 0; column <= steps; column++)
                {
                    float u = Place(column, Extent(right)), v = Place(row, Extent(down));
                    Vector3 onBox = (outwards + right * (u * 2 - 1) + down * (v * 2 - 1)) * size / 2, inner = Vector3.Clamp(onBox, -core, core);
                    Vector3 normal = corner > 0 ? Vector3.Normalize(onBox - inner) : outwards;
                    Vector2 cell = new(side % BoxColumns, side / BoxColumns);
                    points.Add(new(inner + normal * corner, normal, (cell + new Vector2(u, v)) / new Vector2(BoxColumns, BoxRows)));
                }
            AddGrid(triangles, first, steps, steps);
        }
        return new([.. points], [.. triangles], MathF.Max(size.X, size.Z) * BoxColumns);

        float Extent(Vector3 direction) => MathF.Abs(Vector3.Dot(direction, size));

        // Many steps lie in the rounded edges, none between them.
        float Place(int step, float length)
        {
            if (corner <= 0) return step;
            float edge = corner / length;
            return step <= RoundSteps ? edge * step / RoundSteps : 1 - edge * (steps - step) / RoundSteps;
        }
    }

    public static Mesh Sphere(float radius, int rows = 16)
    {
        var outline = new Vector2[rows + 1];
        for (int i = 0; i <= rows; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * i / rows);
            outline[i] = new Vector2(sin, cos) * radius;
        }
        return Turned(outline);
    }

    /// <summary>Stands upright along y.</summary>
    public static Mesh Cylinder(float radius, float height)
    {
        Vector2 top = new(radius, height / 2), bottom = new(radius, -height / 2);
        return Turned(new(0, height / 2), top, top, bottom, bottom, new(0, -height / 2));
    }

    /// <summary>
    /// What a lathe makes of an outline (distance from the axis, height), given from top to bottom: balls, pins, cups. A point given twice is
    /// a sharp edge. A picture wraps around it from top to bottom without being stretched.
    /// </summary>
    public static Mesh Turned(params ReadOnlySpan<Vector2> outline) => Turned(outline, UsualSides);

    /// <param name="sides">How many flat sides stand for the roundness: fewer for what is small and many.</param>
    public static Mesh Turned(ReadOnlySpan<Vector2> outline, int sides)
    {
        (float widest, float length, float way) = (0, 0, 0);
        for (int row = 1; row < outline.Length; row++) length += Vector2.Distance(outline[row - 1], outline[row]);
        var points = new List<MeshPoint>();
        var triangles = new List<ushort>();
        for (int row = 0; row < outline.Length; row++)
        {
            Vector2 before = row > 0 ? outline[row] - outline[row - 1] : default, after = row < outline.Length - 1 ? outline[row + 1] - outline[row] : default;
            Vector2 along = Unit(before) + Unit(after), outwards = Unit(new(-along.Y, along.X));
            (widest, way) = (MathF.Max(widest, outline[row].X), way + before.Length());
            for (int i = 0; i <= sides; i++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / sides);
                points.Add(new(
                    new(outline[row].X * sin, outline[row].Y, outline[row].X * -cos), new(outwards.X * sin, outwards.Y, outwards.X * -cos),
                    new((float)i / sides, way / length)));
            }
        }
        AddGrid(triangles, 0, sides, outline.Length - 1);
        return new([.. points], [.. triangles], MathF.Tau * widest);

        static Vector2 Unit(Vector2 v) => v == default ? default : Vector2.Normalize(v);
    }

    /// <summary>A flat sheet in the plane of the screen, fine enough to be bent.</summary>
    public static Mesh Sheet(Vector2 size, int columns = 1, int rows = 1)
    {
        var points = new List<MeshPoint>();
        var triangles = new List<ushort>();
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                Vector2 at = new((float)column / columns, (float)row / rows);
                points.Add(new(new((at.X - .5f) * size.X, (.5f - at.Y) * size.Y, 0), -Vector3.UnitZ, at));
            }
        AddGrid(triangles, 0, columns, rows);
        return new([.. points], [.. triangles], size.X);
    }

    /// <summary>Works out the normals anew, after points were moved.</summary>
    public void Smooth()
    {
        isSpread = false;
        for (int i = 0; i < points.Length; i++) points[i] = points[i] with { Normal = default };
        for (int i = 0; i < triangles.Length; i += 3)
        {
            (int a, int b, int c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            Vector3 normal = Vector3.Cross(points[b].Position - points[a].Position, points[c].Position - points[a].Position);
            foreach (int corner in (ReadOnlySpan<int>)[a, b, c]) points[corner] = points[corner] with { Normal = points[corner].Normal + normal };
        }
        for (int i = 0; i < points.Length; i++)
            if (points[i].Normal != default) points[i] = points[i] with { Normal = Vector3.Normalize(points[i].Normal) };
    }

    private int[] Places => places ??= MeshEdge.Places(points);

    private Vector3[] Spread()
    {
        Array.Clear(outwards);
        for (int i = 0; i < points.Length; i++) outwards[Places[i]] += points[i].Normal;
        // A point's place is never behind the point, so from the end on each sum is still whole when it is read.
        for (int i = points.Length - 1; i >= 0; i--)
            outwards[i] = outwards[Places[i]] is var sum && sum.LengthSquared() > 1e-6f ? Vector3.Normalize(sum) : points[i].Normal;
        isSpread = true;
        return outwards;
    }

    private static void AddGrid(List<ushort> triangles, int first, int columns, int rows)
    {
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int a = first + row * (columns + 1) + column, b = a + columns + 1;
                foreach (int corner in (ReadOnlySpan<int>)[a, a + 1, b + 1, a, b + 1, b]) triangles.Add((ushort)corner);
            }
    }
}
