using System.Numerics;

namespace Doravix.Engine;

/// <summary>A solid in the house's light, which comes from above, with an ink contour if wanted.</summary>
public sealed class MeshRenderer : Visual
{
    // Shadows are violet in this world.
    private static readonly Vector3 shadow = new(.52f, .44f, .66f);
    private readonly PictureUse art = new();
    private const ushort Unused = ushort.MaxValue;
    private Vector3[] places = [];

    // The part of the mesh that is drawn: its points, triangles that count those, and for each point of the mesh its place among them.
    private ushort[] points = [], triangles = [], slots = [];
    private int pointCount, cornerCount;

    // For each triangle of the mesh, whether it faces the camera.
    private bool[] faces = [];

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

    internal override bool IsSolid => true;

    internal override void Draw(Painter painter)
    {
        if (Mesh is not { } mesh) return;
        PictureImage? image = null;
        if (Picture is { } picture && (image = Wrapping(painter, mesh, picture)) is null) return;
        if (places.Length < mesh.Points.Length) (places, points, slots) = (new Vector3[mesh.Points.Length], new ushort[mesh.Points.Length], new ushort[mesh.Points.Length]);
        if (triangles.Length < mesh.Triangles.Length) (triangles, faces) = (new ushort[mesh.Triangles.Length], new bool[mesh.Triangles.Length / 3]);
        if (!painter.Sight.Sees(Transform.Position, Place(mesh.Points) + Contour)) return;
        Choose(painter.Sight, mesh.Triangles);
        if (pointCount == 0) return;
        Quaternion turn = Transform.Rotation;
        DrawSurface(painter, mesh, turn, image);
        if (Contour > 0) DrawContour(painter, mesh, turn);
    }

    /// <summary>Puts all points where they are in the world, and returns how far they reach.</summary>
    private float Place(ReadOnlySpan<MeshPoint> all)
    {
        Matrix4x4 m = Transform.Matrix;
        Vector3 middle = m.Translation;
        float reach = 0;
        for (int i = 0; i < all.Length; i++)
        {
            places[i] = Vector3.Transform(all[i].Position, m);
            reach = MathF.Max(reach, Vector3.DistanceSquared(places[i], middle));
        }
        return MathF.Sqrt(reach);
    }

    /// <summary>Chooses the triangles that face the camera, with the points that they need.</summary>
    private void Choose(in Sight sight, ReadOnlySpan<ushort> all)
    {
        (pointCount, cornerCount) = (0, 0);
        slots.AsSpan().Fill(Unused);
        for (int i = 0; i < all.Length; i += 3)
        {
            Vector3 a = places[all[i]], b = places[all[i + 1]], c = places[all[i + 2]];
            if (!(faces[i / 3] = sight.SeesFront(a, Vector3.Cross(b - a, c - a)))) continue;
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
    }

    private void DrawSurface(Painter painter, Mesh mesh, Quaternion turn, PictureImage? image)
    {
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

    /// <summary>A band of ink along the edges where the near side ends and the far side begins, with fading ones on both sides that smooth it.</summary>
    private void DrawContour(Painter painter, Mesh mesh, Quaternion turn)
    {
        Sight sight = painter.Sight;
        float pixel = 1 / sight.ScaleAt(Transform.Position), width = MathF.Max(Contour - pixel / 2, 0);
        Color ink = Palette.Ink;
        uint full = ink.Pack(painter.Alpha * Color.A), none = ink.Pack(0);
        ReadOnlySpan<Vector3> outwards = mesh.Outwards;
        foreach (MeshEdge edge in mesh.Edges)
        {
            if (edge.Other == MeshEdge.None ? !faces[edge.Triangle] : faces[edge.Triangle] == faces[edge.Other]) continue;
            Vector3 from = places[edge.From], to = places[edge.To];
            Vector3 fromOut = Vector3.Transform(outwards[edge.From], turn), toOut = Vector3.Transform(outwards[edge.To], turn);
            AtlasPage page = painter.Plain;
            Span<Vertex> band = painter.Quad(page);
            (band[0], band[1]) = (new(from, full, page.White), new(to, full, page.White));
            (band[2], band[3]) = (new(to + toOut * width, full, page.White), new(from + fromOut * width, full, page.White));
            Fade(from + fromOut * width, to + toOut * width, fromOut * pixel, toOut * pixel);
            // What curves away behind its own edge would hide the inner one.
            Vector3 lift = sight.Towards(from) * Contour * 2;
            Fade(from + lift, to + lift, fromOut * -pixel, toOut * -pixel);
        }

        void Fade(Vector3 from, Vector3 to, Vector3 fromWay, Vector3 toWay)
        {
            Vector2 white = painter.Soft.White;
            Span<Vertex> band = painter.SoftQuad();
            (band[0], band[1]) = (new(from, full, white), new(to, full, white));
            (band[2], band[3]) = (new(to + toWay, none, white), new(from + fromWay, none, white));
        }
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
