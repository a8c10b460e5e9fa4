using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>
/// Finds the edges of what is solid in a picture. It looks at a coarse grid of pixels, and then exactly where between two of them the solid
/// part ends; so the outline is smooth without many points.
/// </summary>
internal sealed class Outline
{
    private const int Step = 10, None = -1;
    private const byte Solid = 128;
    private readonly PaintedTexture picture;
    private readonly int columns, rows;
    private readonly bool[] nodes;

    // Each border between two neighbouring nodes can carry one point of the outline, which has two neighbours at most.
    private readonly int[] first, second;
    private readonly List<int> crossings = [];

    public Outline(PaintedTexture picture)
    {
        this.picture = picture;
        (columns, rows) = ((picture.Width - 1) / Step + 1, (picture.Height - 1) / Step + 1);
        nodes = new bool[columns * rows];
        (first, second) = (new int[nodes.Length * 2], new int[nodes.Length * 2]);
    }

    public static bool IsSolid(PaintedTexture picture, int x, int y) => picture.AlphaAt(x, y) >= Solid;

    /// <summary>The outlines in the space of the picture's object, those that run to its border open.</summary>
    /// <param name="precision">How far, in that space, a point may lie aside before it is kept.</param>
    public List<Vector2[]> Trace(float precision)
    {
        Array.Fill(first, None);
        Array.Fill(second, None);
        crossings.Clear();
        for (int i = 0; i < nodes.Length; i++) nodes[i] = IsSolid(picture, i % columns * Step, i / columns * Step);
        for (int y = 0; y < rows - 1; y++)
            for (int x = 0; x < columns - 1; x++) JoinCell(y * columns + x);
        var outlines = new List<Vector2[]>();
        // What has an open end begins there; closed rings are left over.
        foreach (int start in crossings)
            if (first[start] != None && second[start] == None) outlines.Add(Walk(start, precision));
        foreach (int start in crossings)
            if (first[start] != None) outlines.Add(Walk(start, precision));
        return outlines;
    }

    private void JoinCell(int at)
    {
        (bool a, bool b, bool c, bool d) = (nodes[at], nodes[at + 1], nodes[at + columns + 1], nodes[at + columns]);
        if (a == b && b == c && c == d) return;
        int top = at * 2, left = top + 1, right = left + 2, bottom = top + columns * 2;
        // Two corners that only meet across the cell stay apart.
        if (a == c && b == d)
        {
            Join(top, a ? left : right);
            Join(bottom, a ? right : left);
            return;
        }
        int from = None;
        foreach ((int border, bool crossed) in (ReadOnlySpan<(int, bool)>)[(top, a != b), (right, b != c), (bottom, c != d), (left, d != a)])
            if (crossed)
            {
                if (from != None) Join(from, border);
                from = border;
            }
    }

    private void Join(int a, int b)
    {
        Add(a, b);
        Add(b, a);

        void Add(int one, int other)
        {
            if (first[one] != None)
            {
                second[one] = other;
                return;
            }
            first[one] = other;
            crossings.Add(one);
        }
    }

    private Vector2[] Walk(int start, float precision)
    {
        var points = new List<Vector2>();
        for ((int at, int before) = (start, None); at != None;)
        {
            points.Add(PointOn(at));
            int next = first[at] == before ? second[at] : first[at];
            first[at] = second[at] = None;
            if (next != None && first[next] == None)
            {
                // The ring is closed.
                points.Add(points[0]);
                break;
            }
            (before, at) = (at, next);
        }
        return Simplify(points, precision);
    }

    private Vector2 PointOn(int border)
    {
        int node = border / 2, x = node % columns * Step, y = node / columns * Step, solid = 0, open = Step;
        (int goX, int goY) = border % 2 == 0 ? (1, 0) : (0, 1);
        if (!nodes[node]) (solid, open) = (open, solid);
        while (Math.Abs(solid - open) > 1)
        {
            int middle = (solid + open) / 2;
            if (IsSolid(picture, x + goX * middle, y + goY * middle)) solid = middle;
            else open = middle;
        }
        float at = (solid + open + 1) / 2f;
        return new Vector2((x + (goX > 0 ? at : .5f)) / picture.Width - .5f, .5f - (y + (goY > 0 ? at : .5f)) / picture.Height) * picture.Area;
    }

    /// <summary>Leaves out points that lie on the way between their neighbours.</summary>
    private static Vector2[] Simplify(List<Vector2> points, float precision)
    {
        var kept = new bool[points.Count];
        kept[0] = kept[^1] = true;
        // A ring has to keep a third point, or it would be a line.
        int half = points.Count / 2;
        kept[half] = true;
        Split(0, half);
        Split(half, points.Count - 1);
        return [.. points.Where((_, i) => kept[i])];

        void Split(int from, int to)
        {
            (int furthest, float most) = (None, precision);
            for (int i = from + 1; i < to; i++)
                if (Aside(points[i], points[from], points[to]) is var aside && aside > most) (furthest, most) = (i, aside);
            if (furthest == None) return;
            kept[furthest] = true;
            Split(from, furthest);
            Split(furthest, to);
        }
    }

    private static float Aside(Vector2 point, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        float length = way.LengthSquared(), along = length == 0 ? 0 : Math.Clamp(Vector2.Dot(point - from, way) / length, 0, 1);
        return Vector2.Distance(point, from + way * along);
    }
}
