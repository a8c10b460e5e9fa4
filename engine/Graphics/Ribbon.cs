using System.Numerics;
using System.Runtime.InteropServices;

namespace Doravix.Engine;

/// <summary>
/// Makes triangles of a line: round joints and ends, and edges that fade over one pixel, which is what smooths them. In space it faces the
/// camera. One is shared by all lines and trails of a painter.
/// </summary>
internal sealed class Ribbon
{
    private const int MostSections = 200;
    private const float StepAngle = MathF.PI / 16, Straight = .985f, Nearest = .01f;
    private static readonly ushort[] strip = Strip();
    private readonly List<RibbonPoint> points = [];
    private readonly List<Section> sections = [];
    private Sight sight;

    public void Begin(in Sight sight)
    {
        this.sight = sight;
        points.Clear();
    }

    /// <summary>Points that lie on the one before, or behind the camera, are left out.</summary>
    /// <param name="width">In units of the world.</param>
    public void Add(Vector3 place, float width, Color color)
    {
        Vector3 seen = sight.ToView(place);
        if (!sight.IsFlat && seen.Z < Nearest) return;
        var point = new RibbonPoint(seen.AsVector2(), seen.Z, sight.IsFlat ? width : width / seen.Z, color);
        if (points.Count == 0 || Vector2.DistanceSquared(points[^1].Place, point.Place) > 1e-10f) points.Add(point);
    }

    public void Draw(Painter painter, bool loop = false)
    {
        if (points.Count == 0) return;
        float pixel = sight.Pixel;
        sections.Clear();
        if (points.Count == 1) points.Add(points[0] with { Place = points[0].Place + new Vector2(pixel * .01f, 0) });
        loop &= points.Count > 2;
        int last = points.Count - 1;
        if (!loop) End(points[0], Direction(0, 1), atStart: true);
        for (int i = loop ? 0 : 1; i < (loop ? points.Count : last); i++)
            Joint(points[i], Direction(i == 0 ? last : i - 1, i), Direction(i, i == last ? 0 : i + 1), Reach(i));
        if (loop) sections.Add(sections[0]);
        else End(points[last], Direction(last - 1, last), atStart: false);
        Emit(painter, pixel / 2);
    }

    private Vector2 Direction(int from, int to) => Vector2.Normalize(points[to].Place - points[from].Place);

    /// <summary>How far the inner side of a bend may reach back without leaving the ribbon.</summary>
    private float Reach(int i)
    {
        Vector2 here = points[i].Place, before = points[i == 0 ? ^1 : i - 1].Place, after = points[(i + 1) % points.Count].Place;
        return MathF.Min(Vector2.Distance(here, before), Vector2.Distance(here, after));
    }

    private void Joint(in RibbonPoint p, Vector2 way, Vector2 next, float reach)
    {
        float half = p.Width / 2, cos = Vector2.Dot(way, next);
        Vector2 a = Left(way), b = Left(next), middle = a + b;
        middle = middle.LengthSquared() < 1e-6f ? a : Vector2.Normalize(middle);
        float slant = MathF.Max(Vector2.Dot(middle, a), .05f);
        if (cos > Straight)
        {
            Vector2 side = middle * (half / slant);
            sections.Add(new(p.Place + side, middle, p.Place - side, -middle, p.Away, p.Color));
            return;
        }
        // The outer side turns around the point, the inner side stays in its corner.
        bool leftTurn = way.X * next.Y - way.Y * next.X > 0;
        float angle = MathF.Acos(Math.Clamp(cos, -1, 1)), sign = leftTurn ? 1 : -1;
        Vector2 inside = middle * sign, corner = p.Place + inside * MathF.Min(half / slant, MathF.Max(reach, half));
        int steps = (int)MathF.Ceiling(angle / StepAngle);
        for (int i = 0; i <= steps; i++)
        {
            Vector2 outwards = Vector2.Transform(-a * sign, Matrix3x2.CreateRotation(sign * angle * i / steps));
            Vector2 edge = p.Place + outwards * half;
            sections.Add(leftTurn ? new(corner, inside, edge, outwards, p.Away, p.Color) : new(edge, outwards, corner, inside, p.Away, p.Color));
        }
    }

    private void End(in RibbonPoint p, Vector2 way, bool atStart)
    {
        int steps = (int)(MathF.PI / 2 / StepAngle);
        for (int i = 0; i <= steps; i++)
        {
            float angle = (atStart ? steps - i : i) * MathF.PI / 2 / steps;
            (float sin, float cos) = MathF.SinCos(angle);
            Vector2 along = way * (atStart ? -sin : sin), side = Left(way) * cos;
            sections.Add(new(p.Place + (along + side) * (p.Width / 2), along + side, p.Place + (along - side) * (p.Width / 2), along - side, p.Away, p.Color));
        }
    }

    private void Emit(Painter painter, float soft)
    {
        ReadOnlySpan<Section> all = CollectionsMarshal.AsSpan(sections);
        for (int from = 0; from < all.Length - 1; from += MostSections - 1)
        {
            ReadOnlySpan<Section> part = all.Slice(from, Math.Min(MostSections, all.Length - from));
            AtlasPage page = painter.Plain;
            Span<Vertex> corners = painter.Triangles(page, part.Length * 4, strip.AsSpan(0, (part.Length - 1) * 18));
            for (int i = 0; i < part.Length; i++)
            {
                Section s = part[i];
                // What is thinner than a pixel gets fainter instead.
                float thickness = Vector2.Distance(s.Left, s.Right), faint = Math.Clamp(thickness / (2 * soft), 0, 1), inset = MathF.Min(soft, thickness / 2);
                uint color = s.Color.Pack(painter.Alpha * faint);
                corners[i * 4] = new(sight.FromView(s.Left + s.LeftOut * soft, s.Away), 0, page.White);
                corners[i * 4 + 1] = new(sight.FromView(s.Left - s.LeftOut * inset, s.Away), color, page.White);
                corners[i * 4 + 2] = new(sight.FromView(s.Right - s.RightOut * inset, s.Away), color, page.White);
                corners[i * 4 + 3] = new(sight.FromView(s.Right + s.RightOut * soft, s.Away), 0, page.White);
            }
        }
    }

    private static Vector2 Left(Vector2 way) => new(-way.Y, way.X);

    /// <summary>Three quads between each section and the next: fading edge, body, fading edge.</summary>
    private static ushort[] Strip()
    {
        var all = new List<ushort>();
        for (int section = 0; section < MostSections - 1; section++)
            for (int band = 0; band < 3; band++)
            {
                int a = section * 4 + band, b = a + 4;
                foreach (int corner in (ReadOnlySpan<int>)[a, a + 1, b + 1, a, b + 1, b]) all.Add((ushort)corner);
            }
        return [.. all];
    }

    /// <summary>A cut through the ribbon: its two edges, and which way is out.</summary>
    private readonly record struct Section(Vector2 Left, Vector2 LeftOut, Vector2 Right, Vector2 RightOut, float Away, Color Color);
}
