using System.Numerics;

namespace Doravix.Engine;

/// <summary>A solid in the house's light, which comes from above, with an ink contour if wanted.</summary>
public sealed class MeshRenderer : Visual
{
    // Shadows are violet in this world.
    private static readonly Vector3 shadow = new(.52f, .44f, .66f);
    private readonly PictureUse art = new();
    private const ushort Unused = ushort.MaxValue;
    private Vector3[] places = [], outwards = [];

    // The part of the mesh that is drawn: its points, triangles that count those, and for each point of the mesh its place among them.
    private ushort[] points = [], triangles = [], slots = [];
    private int pointCount, cornerCount;

    public Mesh? Mesh { get; set; }

    /// <summary>Wrapped around the mesh by its texture coordinates. It should have no overhang.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Width of the contour in world units.</summary>
    public float Contour { get; set; }

    /// <summary>Without light the colour is the same on all sides.</summary>
    public bool IsLit { get; set; } = true;

    /// <summary>Where the light comes from: y for scenes seen from the side, -z or y for scenes seen from above.</summary>
    public Vector3 LightFrom { get; set; } = Vector3.Normalize(new(0, 1, -.6f));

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

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        art.Release();
    }

    internal override void Draw(Painter painter)
    {
        if (Mesh is not { } mesh) return;
        PictureImage? image = null;
        if (Picture is { } picture && (image = Wrapping(painter, mesh, picture)) is null) return;
        if (places.Length < mesh.Points.Length) (places, points, slots) = (new Vector3[mesh.Points.Length], new ushort[mesh.Points.Length], new ushort[mesh.Points.Length]);
        if (triangles.Length < mesh.Triangles.Length) triangles = new ushort[mesh.Triangles.Length];
        Matrix4x4 m = Transform.Matrix;
        for (int i = 0; i < mesh.Points.Length; i++) places[i] = Vector3.Transform(mesh.Points[i].Position, m);
        Quaternion turn = Transform.Rotation;
        if (Contour > 0) DrawContour(painter, mesh, turn);
        painter.Use(DepthMode.Solid);
        DrawSurface(painter, mesh, turn, image);
        painter.Use(DepthMode.Flat);
    }

    private void DrawSurface(Painter painter, Mesh mesh, Quaternion turn, PictureImage? image)
    {
        Choose(painter.Sight, mesh, front: true);
        AtlasPage page = image?.Page ?? painter.Plain;
        Span<Vertex> corners = painter.Triangles(page, pointCount, triangles.AsSpan(0, cornerCount));
        for (int i = 0; i < corners.Length; i++)
        {
            ref readonly MeshPoint p = ref mesh.Points[points[i]];
            Color color = IsLit ? Lit(Vector3.Transform(p.Normal, turn), image is null) : Color;
            Vector2 texture = image is null ? page.White : image.Texture.Min + p.Texture * image.Texture.Size;
            corners[i] = new(places[points[i]], color.Pack(painter.Alpha), texture);
        }
    }

    /// <summary>
    /// The far side of a slightly larger mesh: what peeps out behind the near side is the contour. Fainter ones around it smooth its edge.
    /// </summary>
    private void DrawContour(Painter painter, Mesh mesh, Quaternion turn)
    {
        ReadOnlySpan<Vector3> spread = mesh.Outwards;
        if (outwards.Length < spread.Length) outwards = new Vector3[spread.Length];
        for (int i = 0; i < spread.Length; i++) outwards[i] = Vector3.Transform(spread[i], turn);
        Choose(painter.Sight, mesh, front: false, Contour);
        float pixel = 1 / painter.Sight.ScaleAt(Transform.Position);
        painter.Use(DepthMode.Shell);
        DrawHull(painter, Contour + pixel * .35f, .5f);
        painter.Use(DepthMode.Solid);
        DrawHull(painter, Contour - pixel * .2f, 1);
    }

    private void DrawHull(Painter painter, float grown, float strength)
    {
        AtlasPage page = painter.Plain;
        uint ink = ((Color)Palette.Ink).Pack(painter.Alpha * Color.A * strength);
        Span<Vertex> corners = painter.Triangles(page, pointCount, triangles.AsSpan(0, cornerCount));
        for (int i = 0; i < corners.Length; i++) corners[i] = new(places[points[i]] + outwards[points[i]] * grown, ink, page.White);
    }

    /// <summary>Chooses the triangles that face the camera, or those that turn away from it, with the points that they need.</summary>
    private void Choose(in Sight sight, Mesh mesh, bool front, float grown = 0)
    {
        (pointCount, cornerCount) = (0, 0);
        slots.AsSpan(0, mesh.Points.Length).Fill(Unused);
        ReadOnlySpan<ushort> all = mesh.Triangles;
        for (int i = 0; i < all.Length; i += 3)
        {
            Vector3 a = At(all[i]), b = At(all[i + 1]), c = At(all[i + 2]);
            if (sight.SeesFront(a, Vector3.Cross(b - a, c - a)) != front) continue;
            foreach (ushort point in all.Slice(i, 3))
            {
                ref ushort slot = ref slots[point];
                if (slot == Unused)
                {
                    slot = (ushort)pointCount;
                    points[pointCount++] = point;
                }
                triangles[cornerCount++] = slot;
            }
        }

        Vector3 At(int point) => grown == 0 ? places[point] : places[point] + outwards[point] * grown;
    }

    private Color Lit(Vector3 normal, bool isPlain)
    {
        float towards = Vector3.Dot(normal, LightFrom), shine = isPlain ? MathF.Pow(MathF.Max(towards, 0), 3) * .3f : 0;
        Vector3 tone = Vector3.Lerp(shadow, Vector3.One, Math.Clamp(.62f + towards * .6f, 0, 1)) * new Vector3(Color.R, Color.G, Color.B);
        tone += (Vector3.One - tone) * shine;
        return new(tone.X, tone.Y, tone.Z, Color.A);
    }

    private PictureImage? Wrapping(Painter painter, Mesh mesh, Picture picture)
    {
        // The picture is drawn as large as if the mesh were spread out flat.
        float unit = mesh.PictureWidth * Transform.WorldScale.X / picture.Width;
        var spread = new ArtPlace(Transform.Position, new(unit, 0, 0), new(0, -unit, 0), default, 0);
        return art.Get(painter, picture, spread, Transform);
    }
}
