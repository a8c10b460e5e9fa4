using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>Triangles with one texture that go to the graphics card in one call.</summary>
internal sealed class Batch
{
    private const int MostVertices = 4 * 4096, MostIndices = 6 * 4096;
    private Vertex[] vertices = new Vertex[MostVertices];
    private short[] indices = new short[MostIndices];
    private int vertexCount, indexCount;

    public Texture2D? Texture { get; set; }
    public bool IsEmpty => vertexCount == 0;

    public bool HasRoom(int corners, int places) => vertexCount + corners <= MostVertices && indexCount + places <= MostIndices;

    /// <summary>Room for the four corners of a quad, in order around it.</summary>
    public Span<Vertex> AddQuad()
    {
        int first = vertexCount;
        Span<short> corners = indices.AsSpan(indexCount, 6);
        corners[5] = (short)(first + 3);
        corners[4] = corners[2] = (short)(first + 2);
        corners[1] = (short)(first + 1);
        corners[3] = corners[0] = (short)first;
        indexCount += 6;
        vertexCount += 4;
        return vertices.AsSpan(first, 4);
    }

    /// <summary>Room for the corners of triangles. The numbers in <paramref name="triangles"/> count from the first corner.</summary>
    public Span<Vertex> Add(int corners, ReadOnlySpan<ushort> triangles)
    {
        int first = vertexCount;
        // A single mesh may be larger than what is usually collected.
        if (first + corners > vertices.Length) Array.Resize(ref vertices, first + corners);
        if (indexCount + triangles.Length > indices.Length) Array.Resize(ref indices, indexCount + triangles.Length);
        Span<short> to = indices.AsSpan(indexCount, triangles.Length);
        for (int i = 0; i < to.Length; i++) to[i] = (short)(first + triangles[i]);
        indexCount += to.Length;
        vertexCount += corners;
        return vertices.AsSpan(first, corners);
    }

    public void Draw(GraphicsDevice device, BasicEffect effect)
    {
        // A mesh may have corners but turn no triangle this way.
        if (indexCount > 0)
        {
            effect.Texture = Texture;
            effect.CurrentTechnique.Passes[0].Apply();
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, vertexCount, indices, 0, indexCount / 3);
        }
        Clear();
    }

    public void Clear() => (vertexCount, indexCount) = (0, 0);
}
