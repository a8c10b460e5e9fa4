using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

/// <summary>
/// A floor that keeps the paint of whoever moves over it, and knows whose colour covers how much of it. The eye sees a fine picture; the
/// rules count coarse cells that the same strokes fill, so a match goes the same way without a window.
/// </summary>
public sealed class CameraDrawTexture : Component
{
    private const int Cells = 160, PixelsPerUnit = 50, Nessuno = 0;
    private readonly List<PaintColor> paints = [];
    private PaintedTexture canvas = null!;
    private byte[] celle = [];
    private int columns, rows;

    /// <summary>Width and height in units of the object's space; the object stands in the middle.</summary>
    public Vector2 dimensione { get; init; } = new(10);
    public int order { get; init; }

    /// <summary>Removes all paint.</summary>
    public void Resetta()
    {
        Array.Clear(celle);
        foreach (PaintColor paint in paints) paint.Cells = 0;
        canvas.Paint(static k => k.Canvas.Clear());
    }

    /// <summary>A stroke with round ends. All measures are the world's.</summary>
    public void Paint(Vector2 da, Vector2 a, float larghezza, Color colore)
    {
        PaintColor paint = Find(colore);
        Vector2 from = ToCanvas(da), to = ToCanvas(a);
        float radius = larghezza / 2 / Transform.WorldScale.X;
        Fill(from, to, radius, paint);
        float reach = radius * PixelsPerUnit;
        // A line without a length would lose its pattern.
        SKPoint start = new(from.X * PixelsPerUnit, from.Y * PixelsPerUnit), end = new(to.X * PixelsPerUnit + .01f, to.Y * PixelsPerUnit);
        var touched = new SKRect(MathF.Min(start.X, end.X), MathF.Min(start.Y, end.Y), MathF.Max(start.X, end.X), MathF.Max(start.Y, end.Y));
        canvas.Paint(k => paint.Trace(k.Canvas, start, end, reach * 2),
            SKRectI.Ceiling(SKRect.Inflate(touched, reach + PaintColor.Thickness, reach + PaintColor.Thickness), true));
    }

    /// <summary>A splash: a blot with drops around it, never the same twice.</summary>
    public void Splash(Vector2 centro, float raggio, Color colore)
    {
        const int Lobes = 11;
        Paint(centro, centro, raggio * 1.1f, colore);
        for (int i = 0; i < Lobes; i++)
        {
            float angle = (i + World.Random.Between(-.4f, .4f)) * MathF.Tau / Lobes, width = raggio * World.Random.Between(.3f, .7f);
            Vector2 way = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * raggio;
            Paint(centro + way * .3f, centro + way * .5f, width, colore);
            Vector2 drop = centro + way * World.Random.Between(.85f, 1.25f);
            Paint(drop, drop, width * .35f, colore);
        }
    }

    /// <summary>The part of the floor, 0 to 1, that is covered by this colour, or by others that differ by no more than the tolerance.</summary>
    public float PercentualeColore(Color colore, float tolleranza = .1f)
    {
        int sum = 0;
        foreach (PaintColor paint in paints)
            if (paint.Colore.IsUguale(colore, tolleranza)) sum += paint.Cells;
        return sum / (float)celle.Length;
    }

    /// <summary>The mean colour of the whole floor. Where it is bare it counts as nothing, not even black.</summary>
    public Color PercentualeCanaleRGBA() => Color.From(paints.Aggregate(Vector4.Zero, (sum, paint) => sum + paint.Colore.Vector * paint.Cells) / celle.Length);

    /// <summary>How bright the floor is, from 0 (black or bare) to 1 (white).</summary>
    public float PercentualeNero() => PercentualeCanaleRGBA() is var mean ? (mean.R + mean.G + mean.B) / 3 : 0;

    /// <summary>The paint at a place in the world, or null.</summary>
    public Color? ColorAt(Vector2 posizione)
    {
        Vector2 cell = ToCanvas(posizione) / dimensione * new Vector2(columns, rows);
        if (cell.X < 0 || cell.Y < 0 || cell.X >= columns || cell.Y >= rows) return null;
        int whose = celle[(int)cell.Y * columns + (int)cell.X];
        return whose == Nessuno ? null : paints[whose - 1].Colore;
    }

    protected override void Created()
    {
        float unit = Cells / MathF.Max(dimensione.X, dimensione.Y);
        (columns, rows) = ((int)MathF.Ceiling(dimensione.X * unit), (int)MathF.Ceiling(dimensione.Y * unit));
        celle = new byte[columns * rows];
        canvas = GameObject.Add(new PaintedTexture((int)(dimensione.X * PixelsPerUnit), (int)(dimensione.Y * PixelsPerUnit)) { Area = dimensione, Order = order });
    }

    protected override void Destroyed()
    {
        foreach (PaintColor paint in paints) paint.Dispose();
    }

    /// <summary>In the object's units, from the upper left corner, y down.</summary>
    private Vector2 ToCanvas(Vector2 world)
    {
        Vector3 local = Transform.ToLocal(new(world, Transform.Position.Z));
        return new(local.X + dimensione.X / 2, dimensione.Y / 2 - local.Y);
    }

    private PaintColor Find(Color colore)
    {
        if (paints.Find(paint => paint.Colore == colore) is { } known) return known;
        paints.Add(new(colore, (byte)(paints.Count + 1)));
        return paints[^1];
    }

    private void Fill(Vector2 from, Vector2 to, float radius, PaintColor paint)
    {
        Vector2 cell = dimensione / new Vector2(columns, rows), way = to - from;
        Vector2 low = (Vector2.Min(from, to) - new Vector2(radius)) / cell, high = (Vector2.Max(from, to) + new Vector2(radius)) / cell;
        float length = way.LengthSquared();
        for (int y = Math.Max((int)low.Y, 0); y < MathF.Min(high.Y, rows); y++)
            for (int x = Math.Max((int)low.X, 0); x < MathF.Min(high.X, columns); x++)
            {
                Vector2 middle = new Vector2(x + .5f, y + .5f) * cell;
                float share = length > 0 ? Math.Clamp(Vector2.Dot(middle - from, way) / length, 0, 1) : 0;
                if (Vector2.DistanceSquared(middle, from + way * share) > radius * radius) continue;
                ref byte whose = ref celle[y * columns + x];
                if (whose != Nessuno) paints[whose - 1].Cells--;
                whose = paint.Number;
                paint.Cells++;
            }
    }
}
