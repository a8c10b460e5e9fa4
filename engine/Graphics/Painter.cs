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
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    private readonly GraphicsDevice device;
    private readonly BasicEffect effect;

    // Soft edges wait until the solids before them are drawn: many solids in a row need few calls, and the edges blend with what lies behind.
    private readonly Batch batch = new(), edges = new();
    private AtlasPage? page;
    private bool isSolid, depthIsFresh;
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
        (batch.Texture, page) = (null, null);
        Matrix4x4 m = sight.Projection;
        effect.Projection = new(
            m.M11, m.M12, m.M13, m.M14, m.M21, m.M22, m.M23, m.M24, m.M31, m.M32, m.M33, m.M34, m.M41, m.M42, m.M43, m.M44);
        device.BlendState = BlendState.AlphaBlend;
        device.RasterizerState = clipped;
        device.SamplerStates[0] = SamplerState.LinearClamp;
        device.DepthStencilState = DepthStencilState.None;
        isSolid = depthIsFresh = false;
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

    /// <summary>Flat things cover what was drawn before. Solids hide each other as they lie in space.</summary>
    public void Expect(bool solids)
    {
        if (isSolid == solids) return;
        Flush();
        isSolid = solids;
        device.DepthStencilState = solids ? DepthStencilState.Default : DepthStencilState.None;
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
        Reserve(from, 4, 6);
        return batch.AddQuad();
    }

    /// <summary>Room for the corners of triangles. The numbers in <paramref name="triangles"/> count from the first corner.</summary>
    public Span<Vertex> Triangles(AtlasPage from, int corners, ReadOnlySpan<ushort> triangles)
    {
        Reserve(from.Texture, corners, triangles.Length);
        page = from;
        return batch.Add(corners, triangles);
    }

    /// <summary>Room for a part of a soft edge around solids: hidden by them, but hiding nothing. It has the colour of <see cref="Soft"/>.</summary>
    public Span<Vertex> SoftQuad()
    {
        if (!edges.HasRoom(4, 6)) Flush();
        edges.Texture = Soft.Texture;
        return edges.AddQuad();
    }

    /// <summary>The page whose white spot plain shapes should use: the present one if it has any.</summary>
    public AtlasPage Plain => page is { HasWhite: true } ? page : Pictures.Plain;

    /// <summary>The page whose white spot soft edges use.</summary>
    public AtlasPage Soft => Pictures.Plain;

    /// <summary>Sends all that waits to the graphics card.</summary>
    public void Flush()
    {
        Send(batch);
        if (edges.IsEmpty) return;
        device.DepthStencilState = DepthStencilState.DepthRead;
        Send(edges);
        device.DepthStencilState = DepthStencilState.Default;
    }

    private void Send(Batch full)
    {
        if (IsIdle) full.Clear();
        else full.Draw(device, effect);
    }

    private void Reserve(Texture2D from, int corners, int places)
    {
        if (from == batch.Texture && batch.HasRoom(corners, places)) return;
        Send(batch);
        if (from != batch.Texture) (batch.Texture, page) = (from, null);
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
