using Doravix.Engine;
using SkiaSharp;

/// <summary>One colour of paint on a floor: how it looks, and how many of the floor's cells it covers.</summary>
internal sealed class PaintColor(Color colore, byte numero) : IDisposable
{
    /// <summary>How far, in pixels, the paint's lower edge shows.</summary>
    public const float Thickness = 5;
    private const float Tile = 190;

    private readonly SKPaint coat = Line(Coat(colore.ToSkia()), SKBlendMode.SrcOver);

    // Lies under all paint, so it only ever shows on bare floor.
    private readonly SKPaint edge = Line(SKShader.CreateColor(colore.ToSkia().Shade(.35f)), SKBlendMode.DstOver);

    public Color Colore => colore;
    public byte Number => numero;
    public int Cells { get; set; }

    public void Trace(SKCanvas canvas, SKPoint from, SKPoint to, float width)
    {
        const float Half = Thickness / 2;
        // Coat and edge together cover as much as a stroke of this width.
        coat.StrokeWidth = edge.StrokeWidth = width - Half;
        canvas.DrawLine(from.X, from.Y - Half, to.X, to.Y - Half, coat);
        canvas.DrawLine(from.X, from.Y + Half, to.X, to.Y + Half, edge);
    }

    public void Dispose()
    {
        coat.Dispose();
        edge.Dispose();
    }

    private static SKPaint Line(SKShader shader, SKBlendMode mode) =>
        new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, Shader = shader, BlendMode = mode };

    /// <summary>The marks of the paint lie still on the floor, so that strokes over each other melt into one.</summary>
    private static SKShader Coat(SKColor color)
    {
        using var recorder = new SKPictureRecorder();
        var kit = new ArtKit(recorder.BeginRecording(new(0, 0, Tile, Tile)));
        kit.Fill(Shape.Box(Tile / 2, Tile / 2, Tile + 2, Tile + 2, 0), color);
        kit.Stroke(Shape.Svg("M20 38 q26 -14 58 -4 M112 92 q22 12 46 4 M34 132 q12 -6 26 -2 M150 26 q8 4 18 2"), color.Tint(.22f), 7);
        kit.Stroke(Shape.Svg("M96 40 q5 2 9 2 M84 96 q6 -3 10 -2 M76 166 q22 8 44 0"), color.Tint(.12f), 6);
        using SKPicture tile = recorder.EndRecording();
        return SKShader.CreatePicture(tile, SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKRect(0, 0, Tile, Tile));
    }
}
