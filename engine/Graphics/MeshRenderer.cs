using System.Numerics;

namespace Doravix.Engine;

/// <summary>A solid in the house's light: from above, with an ink contour if wanted.</summary>
public sealed class MeshRenderer : Visual
{
    public Mesh? Mesh { get; set; }

    /// <summary>Wrapped around the mesh by its texture coordinates.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Width of the contour in world units.</summary>
    public float Contour { get; set; }

    /// <summary>Without light the colour is the same on all sides.</summary>
    public bool IsLit { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            Bounds all = Bounds.Empty;
            Matrix4x4 m = Transform.Matrix;
            if (Mesh is not null)
                foreach (MeshPoint p in Mesh.Points)
                {
                    Vector3 place = Vector3.Transform(p.Position, m);
                    all = all.Include(new(place.X, place.Y));
                }
            return all;
        }
    }

    internal override void Draw(Painter painter) { }
}
