using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>A corner as the graphics card takes it. The colour is premultiplied, alpha in the highest byte.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex(Vector3 position, uint color, Vector2 texture) : IVertexType
{
    private static readonly VertexDeclaration layout = new(
        new VertexElement(0, VertexElementFormat.Vector3, VertexElementUsage.Position, 0),
        new VertexElement(12, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(16, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0));

    public Vector3 Position = position;
    public uint Color = color;
    public Vector2 Texture = texture;

    readonly VertexDeclaration IVertexType.VertexDeclaration => layout;
}
