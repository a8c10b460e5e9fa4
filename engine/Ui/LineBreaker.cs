namespace Doravix.Engine;

/// <summary>One line: where its pieces end in the list of all, its width, and the size of its largest letters.</summary>
internal readonly record struct TextLine(int End, float Width, float Size);

/// <summary>Breaks runs of text into lines that are no wider than a limit.</summary>
internal sealed class LineBreaker(List<TextPiece> pieces, float limit)
{
    private readonly List<TextLine> lines = [];
    private float width, tallest;

    /// <param name="look">A piece without text, as the run's own pieces are to look.</param>
    public void Add(ReadOnlySpan<char> text, in TextPiece look)
    {
        int from = 0, at = 0;
        while (at < text.Length)
        {
            int end = WordEnd(text, at);
            // A word that is too long for any line stays whole.
            if (float.IsFinite(limit) && width + Measure(text[from..end].TrimEnd(' '), look) > limit && (width > 0 || at > from))
            {
                Place(text[from..at].TrimEnd(' '), look);
                EndLine();
                from = at;
            }
            at = end;
            if (at >= text.Length || text[at] != '\n') continue;
            Place(text[from..at], look);
            // An empty line is as high as its letters would be.
            tallest = MathF.Max(tallest, look.Size);
            EndLine();
            from = ++at;
        }
        Place(text[from..], look);
    }

    public List<TextLine> Finish()
    {
        if (width > 0) EndLine();
        return lines;
    }

    private static float Measure(ReadOnlySpan<char> text, in TextPiece look) => Lettering.Width(text, look.Style, look.Size);

    private void Place(ReadOnlySpan<char> text, in TextPiece look)
    {
        if (text.IsEmpty) return;
        TextPiece piece = look with { Text = text.ToString(), Width = Measure(text, look) };
        pieces.Add(piece);
        width += piece.Width;
        tallest = MathF.Max(tallest, piece.Size);
    }

    private void EndLine()
    {
        lines.Add(new(pieces.Count, width, tallest));
        (width, tallest) = (0, 0);
    }

    /// <summary>
    /// Behind the next word and the spaces that follow it, behind a hyphen in it, or at the next line break. Some languages put a space
    /// before these marks, which still belong to the word.
    /// </summary>
    private static int WordEnd(ReadOnlySpan<char> text, int from)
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
