using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Doravix.Engine;

/// <summary>
/// Takes triangles from the visuals, for one camera at a time, and hands them to the graphics card in as few calls as their textures allow.
/// </summary>
internal sealed class Painter : IDisposable
{
    /// <summary>What has not moved for so many frames stands still.</summary>
    public const int RestFrames = 2;
    private const int MostVertices = 4 * 4096, MostIndices = 6 * 4096;
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    private readonly GraphicsDevice device;
    private readonly BasicEffect effect;
    private Vertex[] vertices = new Vertex[MostVertices];
    private short[] indices = new short[MostIndices];
    private int vertexCount, indexCount;
    private Texture2D? texture;
    private AtlasPage? page;
    private DepthMode depth;
    private bool depthIsFresh;
    private Sight sight;

    public Painter(GraphicsDevice device)
    {
        this.device = device;
        effect = new(device) { TextureEnabled = true, VertexColorEnabled = true };
    }

    public Pictures Pictures { get; private set; } = null!;
    public ref readonly Sight Sight => ref sight;
    public Ribbon Ribbon { get; } = new();

    /// <summary>Takes everything and draws nothing.</summary>
    public bool IsIdle { get; set; }

    /// <summary>What the groups above a visual leave of it, from 0 to 1.</summary>
    public float Alpha { get; set; } = 1;

    public void Begin(Pictures pictures, in Sight seen)
    {
        (Pictures, sight, Alpha) = (pictures, seen, 1);
        // The page that was used last may be gone since.
        (texture, page) = (null, null);
        Matrix4x4 m = sight.Projection;
        effect.Projection = new(
            m.M11, m.M12, m.M13, m.M14, m.M21, m.M22, m.M23, m.M24, m.M31, m.M32, m.M33, m.M34, m.M41, m.M42, m.M43, m.M44);
        device.BlendState = BlendState.AlphaBlend;
        device.RasterizerState = clipped;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.DepthStencilState = DepthStencilState.None;
        (depth, depthIsFresh) = (DepthMode.Flat, false);
    }

    /// <summary>Gives the whole target one colour, whatever part of it the camera has. Much cheaper than <see cref="Cover"/>.</summary>
    public void Wipe(Color color)
    {
        if (!IsIdle) device.Clear(ClearOptions.Target, new Microsoft.Xna.Framework.Color { PackedValue = color.Pack() }, 1, 0);
    }

    /// <summary>Paints over all that the camera can see.</summary>
    public void Cover(Color color)
    {
        AtlasPage plain = Plain;
        Span<Vertex> corners = Quad(plain);
        corners[0] = new(Sight.At(new(-1, 1)), color.Pack(), plain.White);
        corners[1] = new(Sight.At(new(1, 1)), color.Pack(), plain.White);
        corners[2] = new(Sight.At(new(1, -1)), color.Pack(), plain.White);
        corners[3] = new(Sight.At(new(-1, -1)), color.Pack(), plain.White);
    }

    /// <summary>Only this part of the target is drawn on, in pixels from its upper left.</summary>
    public void Clip(Rectangle area)
    {
        if (device.ScissorRectangle == area) return;
        Flush();
        device.ScissorRectangle = area;
    }

    public void Use(DepthMode mode)
    {
        if (depth == mode) return;
        Flush();
        depth = mode;
        device.DepthStencilState = mode switch
        {
            DepthMode.Solid => DepthStencilState.Default,
            DepthMode.Shell => DepthStencilState.DepthRead,
            _ => DepthStencilState.None,
        };
        if (depthIsFresh) return;
        device.Clear(ClearOptions.DepthBuffer, default(Microsoft.Xna.Framework.Color), 1, 0);
        depthIsFresh = true;
    }

    /// <summary>Room for the four corners of a quad, in order around it.</summary>
    public Span<Vertex> Quad(AtlasPage from)
    {
        Span<Vertex> corners = Quad(from.Texture);
        page = from;
        return corners;
    }

    public Span<Vertex> Quad(Texture2D from)
    {
        int first = Reserve(from, 4, 6);
        Span<short> corners = indices.AsSpan(indexCount, 6);
        corners[5] = (short)(first + 3);
        corners[4] = corners[2] = (short)(first + 2);
        corners[1] = (short)(first + 1);
        corners[3] = corners[0] = (short)first;
        indexCount += 6;
        return vertices.AsSpan(first, 4);
    }

    /// <summary>Room for the corners of triangles. The numbers in <paramref name="triangles"/> count from the first corner.</summary>
    public Span<Vertex> Triangles(AtlasPage from, int corners, ReadOnlySpan<ushort> triangles)
    {
        int first = Reserve(from.Texture, corners, triangles.Length);
        page = from;
        Span<short> to = indices.AsSpan(indexCount, triangles.Length);
        for (int i = 0; i < to.Length; i++) to[i] = (short)(first + triangles[i]);
        indexCount += to.Length;
        return vertices.AsSpan(first, corners);
    }

    /// <summary>The page whose white spot plain shapes should use: the present one if it has any.</summary>
    public AtlasPage Plain => page is { HasWhite: true } ? page : Pictures.Plain;

    public void Flush()
    {
        // A mesh may have corners but turn no triangle this way.
        if (IsIdle || indexCount == 0)
        {
            (vertexCount, indexCount) = (0, 0);
            return;
        }
        effect.Texture = texture;
        effect.CurrentTechnique.Passes[0].Apply();
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, vertexCount, indices, 0, indexCount / 3);
        (vertexCount, indexCount) = (0, 0);
    }

    private int Reserve(Texture2D from, int corners, int places)
    {
        if (from != texture || vertexCount + corners > MostVertices || indexCount + places > MostIndices)
        {
            Flush();
            if (from != texture) (texture, page) = (from, null);
            // A single mesh may be larger than what is usually collected.
            if (corners > vertices.Length) Array.Resize(ref vertices, corners);
            if (places > indices.Length) Array.Resize(ref indices, places);
        }
        int first = vertexCount;
        vertexCount += corners;
        return first;
    }

    public Texture2D NewTexture(int width, int height)
    {
        var made = new Texture2D(device, width, height, false, SurfaceFormat.Color);
        // It is bound behind the device's back now, which would draw what still waits with it.
        device.Textures[0] = null;
        return made;
    }

    public void Dispose() => effect.Dispose();
}
