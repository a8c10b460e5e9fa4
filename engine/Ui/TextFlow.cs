using System.Numerics;

namespace Doravix.Engine;

/// <summary>A part of a line in one look; <see cref="Middle"/> is the middle of its capitals.</summary>
internal record struct TextPiece(string Text, TextStyle Style, float Size, Color? Color, string? Link, float Width, Vector2 Middle);

internal readonly record struct TextFrame(Bounds Area, TextStyle Style, TextAlign Align, float Height, bool Wraps);

/// <summary>Breaks runs of text into lines and gives every piece its place.</summary>
internal static class TextFlow
{
    /// <summary>Least share of its size to which text that wraps shrinks for its box, and the way there.</summary>
    private const float Smallest = .6f, Shrink = .04f;

    /// <summary>Share of a line by which text may be higher than its box: that much of it is air.</summary>
    private const float Air = .3f;

    /// <summary>Fills the list with placed pieces and returns the size of the whole.</summary>
    public static Vector2 Arrange(List<TextRun> runs, List<TextPiece> pieces, in TextFrame frame)
    {
        float scale = 1;
        List<TextLine> lines = Break(runs, pieces, frame, scale);
        while (scale > Smallest && !Fits(lines, frame)) lines = Break(runs, pieces, frame, scale -= Shrink);
        Vector2 size = SizeOf(lines);
        // Without wrapping, one factor for all keeps the lines in proportion.
        float fit = !frame.Wraps && size.X > frame.Area.Width && frame.Area.Width > 0 ? frame.Area.Width / size.X : 1;
        Place(lines, pieces, frame, size.Y, fit);
        return size * fit;
    }

    private static List<TextLine> Break(List<TextRun> runs, List<TextPiece> pieces, in TextFrame frame, float scale)
    {
        pieces.Clear();
        var breaker = new LineBreaker(pieces, frame.Wraps ? frame.Area.Width : float.PositiveInfinity);
        foreach (TextRun run in runs)
        {
            TextStyle style = run.IsBold && frame.Style == TextStyle.Running ? TextStyle.Bold : frame.Style;
            breaker.Add(run.Text, new("", style, run.Size * scale, run.Color, run.Link, 0, default));
        }
        return breaker.Finish();
    }

    /// <summary>Only text that wraps has to, and only in a box that does not grow with it.</summary>
    private static bool Fits(List<TextLine> lines, in TextFrame frame)
    {
        Bounds area = frame.Area;
        if (!frame.Wraps || frame.Height == 1 || area.Width <= 0 || area.Height <= 0) return true;
        (Vector2 size, float tallest) = (SizeOf(lines), 0);
        foreach (TextLine line in lines) tallest = MathF.Max(tallest, line.Size);
        return size.X <= area.Width && size.Y <= area.Height + Air * tallest;
    }

    private static Vector2 SizeOf(List<TextLine> lines)
    {
        Vector2 size = default;
        foreach (TextLine line in lines) size = new(MathF.Max(size.X, line.Width), size.Y + line.Size * Lettering.LineHeight);
        return size;
    }

    private static void Place(List<TextLine> lines, List<TextPiece> pieces, in TextFrame frame, float height, float fit)
    {
        Bounds area = frame.Area;
        float top = area.Min.Y + area.Height * frame.Height + height * fit * (1 - frame.Height);
        int at = 0;
        foreach (TextLine line in lines)
        {
            float x = frame.Align switch { TextAlign.Left => area.Min.X, TextAlign.Right => area.Max.X - line.Width * fit, _ => area.Center.X - line.Width * fit / 2 };
            float baseline = top - line.Size * fit * (Lettering.LineHeight + Lettering.CapitalHeight) / 2;
            for (; at < line.End; at++)
            {
                TextPiece p = pieces[at];
                (p.Size, p.Width) = (p.Size * fit, p.Width * fit);
                p.Middle = new(x + p.Width / 2, baseline + p.Size * Lettering.CapitalHeight / 2);
                x += p.Width;
                pieces[at] = p;
            }
            top -= line.Size * fit * Lettering.LineHeight;
        }
    }
}
