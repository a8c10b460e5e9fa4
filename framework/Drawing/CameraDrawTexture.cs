using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

/// <summary>
/// A floor that keeps the paint of whoever moves over it, and knows whose colour covers how much of it. The eye sees a fine picture; the
/// rules count coarse cells that the same strokes fill, so a match goes the same way without a window.
/// </summary>
public sealed class CameraDrawTexture : Component
{
    private const int Celle = 160, PixelPerUnita = 50, Nessuno = 0;
    private readonly List<Vernice> vernici = [];
    private PaintedTexture tela = null!;
    private byte[] celle = [];
    private int colonne, righe;

    /// <summary>Width and height in units of the object's space; the object stands in the middle.</summary>
    public Vector2 dimensione { get; init; } = new(10);
    public int ordine { get; init; }

    /// <summary>Removes all paint.</summary>
    public void Resetta()
    {
        Array.Clear(celle);
        foreach (Vernice paint in vernici) paint.Celle = 0;
        tela.Paint(static k => k.Canvas.Clear());
    }

    /// <summary>A stroke with round ends. All measures are the world's.</summary>
    public void Dipingi(Vector2 da, Vector2 a, float larghezza, Color colore)
    {
        Vernice paint = Trova(colore);
        Vector2 from = InTela(da), to = InTela(a);
        float radius = larghezza / 2 / Transform.WorldScale.X;
        Riempi(from, to, radius, paint);
        float reach = radius * PixelPerUnita;
        // A line without a length would lose its pattern.
        SKPoint start = new(from.X * PixelPerUnita, from.Y * PixelPerUnita), end = new(to.X * PixelPerUnita + .01f, to.Y * PixelPerUnita);
        var touched = new SKRect(MathF.Min(start.X, end.X), MathF.Min(start.Y, end.Y), MathF.Max(start.X, end.X), MathF.Max(start.Y, end.Y));
        tela.Paint(k => paint.Traccia(k.Canvas, start, end, reach * 2), SKRectI.Ceiling(SKRect.Inflate(touched, reach + Vernice.Spessore, reach + Vernice.Spessore), true));
    }

    /// <summary>A splash: a blot with drops around it, never the same twice.</summary>
    public void Schizza(Vector2 centro, float raggio, Color colore)
    {
        const int Lobes = 11;
        Dipingi(centro, centro, raggio * 1.1f, colore);
        for (int i = 0; i < Lobes; i++)
        {
            float angle = (i + World.Random.Between(-.4f, .4f)) * MathF.Tau / Lobes, width = raggio * World.Random.Between(.3f, .7f);
            Vector2 way = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * raggio;
            Dipingi(centro + way * .3f, centro + way * .5f, width, colore);
            Vector2 drop = centro + way * World.Random.Between(.85f, 1.25f);
            Dipingi(drop, drop, width * .35f, colore);
        }
    }

    /// <summary>The part of the floor, 0 to 1, that is covered by this colour, or by others that differ by no more than the tolerance.</summary>
    public float PercentualeColore(Color colore, float tolleranza = .1f)
    {
        int sum = 0;
        foreach (Vernice paint in vernici)
            if (paint.Colore.IsUguale(colore, tolleranza)) sum += paint.Celle;
        return sum / (float)celle.Length;
    }

    /// <summary>The paint at a place in the world, or null.</summary>
    public Color? ColoreIn(Vector2 posizione)
    {
        Vector2 cell = InTela(posizione) / dimensione * new Vector2(colonne, righe);
        if (cell.X < 0 || cell.Y < 0 || cell.X >= colonne || cell.Y >= righe) return null;
        int whose = celle[(int)cell.Y * colonne + (int)cell.X];
        return whose == Nessuno ? null : vernici[whose - 1].Colore;
    }

    protected override void Created()
    {
        float unit = Celle / MathF.Max(dimensione.X, dimensione.Y);
        (colonne, righe) = ((int)MathF.Ceiling(dimensione.X * unit), (int)MathF.Ceiling(dimensione.Y * unit));
        celle = new byte[colonne * righe];
        tela = GameObject.Add(new PaintedTexture((int)(dimensione.X * PixelPerUnita), (int)(dimensione.Y * PixelPerUnita)) { Area = dimensione, Order = ordine });
    }

    protected override void Destroyed()
    {
        foreach (Vernice paint in vernici) paint.Dispose();
    }

    /// <summary>In the object's units, from the upper left corner, y down.</summary>
    private Vector2 InTela(Vector2 world)
    {
        Vector3 local = Transform.ToLocal(new(world, Transform.Position.Z));
        return new(local.X + dimensione.X / 2, dimensione.Y / 2 - local.Y);
    }

    private Vernice Trova(Color colore)
    {
        if (vernici.Find(paint => paint.Colore == colore) is { } known) return known;
        vernici.Add(new(colore, (byte)(vernici.Count + 1)));
        return vernici[^1];
    }

    private void Riempi(Vector2 from, Vector2 to, float radius, Vernice paint)
    {
        Vector2 cell = dimensione / new Vector2(colonne, righe), way = to - from;
        Vector2 low = (Vector2.Min(from, to) - new Vector2(radius)) / cell, high = (Vector2.Max(from, to) + new Vector2(radius)) / cell;
        float length = way.LengthSquared();
        for (int y = Math.Max((int)low.Y, 0); y < MathF.Min(high.Y, righe); y++)
            for (int x = Math.Max((int)low.X, 0); x < MathF.Min(high.X, colonne); x++)
            {
                Vector2 middle = new Vector2(x + .5f, y + .5f) * cell;
                float share = length > 0 ? Math.Clamp(Vector2.Dot(middle - from, way) / length, 0, 1) : 0;
                if (Vector2.DistanceSquared(middle, from + way * share) > radius * radius) continue;
                ref byte whose = ref celle[y * colonne + x];
                if (whose != Nessuno) vernici[whose - 1].Celle--;
                whose = paint.Numero;
                paint.Celle++;
            }
    }
}
