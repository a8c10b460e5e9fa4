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
        var lines = new List<(int End, float Width, float Size)>();
        float widest, height, tallest, scale = 1;
        while (true)
        {
            pieces.Clear();
            lines.Clear();
            Break(runs, pieces, lines, frame, scale);
            widest = height = tallest = 0;
            foreach ((_, float width, float size) in lines) (widest, height, tallest) = (MathF.Max(widest, width), height + size * Lettering.LineHeight, MathF.Max(tallest, size));
            if (!frame.Wraps || frame.Height == 1 || scale <= Smallest || IsInside(frame.Area)) break;
            scale -= Shrink;
        }
        // Without wrapping, one factor for all keeps the lines in proportion.
        float fit = !frame.Wraps && widest > frame.Area.Width && frame.Area.Width > 0 ? frame.Area.Width / widest : 1;
        float top = frame.Area.Min.Y + frame.Area.Height * frame.Height + height * fit * (1 - frame.Height);
        int at = 0;
        foreach ((int end, float width, float size) in lines)
        {
            float x = frame.Align switch { TextAlign.Left => frame.Area.Min.X, TextAlign.Right => frame.Area.Max.X - width * fit, _ => frame.Area.Center.X - width * fit / 2 };
            float baseline = top - size * fit * (Lettering.LineHeight + Lettering.CapitalHeight) / 2;
            for (; at < end; at++)
            {
                TextPiece p = pieces[at];
                (p.Size, p.Width) = (p.Size * fit, p.Width * fit);
                p.Middle = new(x + p.Width / 2, baseline + p.Size * Lettering.CapitalHeight / 2);
                x += p.Width;
                pieces[at] = p;
            }
            top -= size * fit * Lettering.LineHeight;
        }
        return new Vector2(widest, height) * fit;

        bool IsInside(Bounds area) => area.Width <= 0 || area.Height <= 0 || (widest <= area.Width && height <= area.Height + Air * tallest);
    }

    private static void Break(List<TextRun> runs, List<TextPiece> pieces, List<(int, float, float)> lines, in TextFrame frame, float scale)
    {
        float limit = frame.Wraps ? frame.Area.Width : float.PositiveInfinity, x = 0, tallest = 0;
        foreach (TextRun run in runs)
        {
            TextStyle style = run.IsBold && frame.Style == TextStyle.Running ? TextStyle.Bold : frame.Style;
            float size = run.Size * scale;
            int from = 0, at = 0;
            while (at < run.Text.Length)
            {
                int end = WordEnd(run.Text, at);
                // A word that is too long for any line stays whole.
                if (limit < float.PositiveInfinity && x + Width(from, Trimmed(from, end)) > limit && (x > 0 || at > from))
                {
                    Add(from, Trimmed(from, at));
                    EndLine();
                    from = at;
                }
                at = end;
                if (at >= run.Text.Length || run.Text[at] != '\n') continue;
                Add(from, at);
                tallest = MathF.Max(tallest, size);
                EndLine();
                from = ++at;
            }
            Add(from, at);

            float Width(int start, int stop) => Lettering.Width(run.Text.AsSpan(start, stop - start), style, size);

            int Trimmed(int start, int stop) => start + run.Text.AsSpan(start, stop - start).TrimEnd(' ').Length;

            void Add(int start, int stop)
            {
                if (stop <= start) return;
                float width = Width(start, stop);
                pieces.Add(new(run.Text[start..stop], style, size, run.Color, run.Link, width, default));
                x += width;
                tallest = MathF.Max(tallest, size);
            }
        }
        if (x > 0) EndLine();

        void EndLine()
        {
            lines.Add((pieces.Count, x, tallest));
            (x, tallest) = (0, 0);
        }
    }

    /// <summary>
    /// Behind the next word and the spaces that follow it, behind a hyphen in it, or at the next line break. Some languages put a space
    /// before these marks, which still belong to the word.
    /// </summary>
    private static int WordEnd(string text, int from)
    {
        int at = from;
        do
        {
            while (at < text.Length && text[at] is not (' ' or '\n'))
                if (text[at++] == '-' && at < text.Length && char.IsLetter(text[at])) return at;
            while (at < text.Length && text[at] == ' ') at++;
        }
        while (at < text.Length && text[at] is '?' or '!' or ':' or ';' or '»');
        return at;
    }
}
