namespace Doravix.Engine;

/// <summary>A line between two points of a mesh, with the triangles on its sides.</summary>
/// <param name="Other"><see cref="None"/> where the mesh is open.</param>
internal readonly record struct MeshEdge(ushort From, ushort To, int Triangle, int Other = MeshEdge.None)
{
    public const int None = -1;

    /// <summary>Finds all edges. Points at one place count as one; triangles without an area are left out.</summary>
    /// <param name="places">What <see cref="Places"/> tells of the points.</param>
    public static MeshEdge[] Of(int[] places, ReadOnlySpan<ushort> triangles)
    {
        var edges = new Dictionary<(int, int), MeshEdge>();
        for (int i = 0; i < triangles.Length; i += 3)
        {
            (ushort a, ushort b, ushort c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            if (places[a] == places[b] || places[b] == places[c] || places[c] == places[a]) continue;
            Add(a, b, i / 3);
            Add(b, c, i / 3);
            Add(c, a, i / 3);
        }
        return [.. edges.Values];

        void Add(ushort from, ushort to, int triangle)
        {
            (int, int) key = (Math.Min(places[from], places[to]), Math.Max(places[from], places[to]));
            edges[key] = edges.TryGetValue(key, out MeshEdge known) ? known with { Other = triangle } : new((ushort)places[from], (ushort)places[to], triangle);
        }
    }

    /// <summary>For each point the first one at its place: seams, poles and sharp edges have several there.</summary>
    public static int[] Places(ReadOnlySpan<MeshPoint> points)
    {
        const float Same = 1e-5f;
        int[] places = new int[points.Length];
        for (int i = 0; i < points.Length; i++)
            while ((points[places[i]].Position - points[i].Position).LengthSquared() > Same * Same) places[i]++;
        return places;
    }
}
