/*
 * Turns marked text into runs, each with one complete look, which TextFlow later breaks into
 * lines. Parse walks from one angle bracket to the next, and Apply decides whether what stands
 * between the brackets is a mark, changing the current look if so. A stack shared by the two
 * remembers the look before each open mark.
 */
using System.Globalization;

namespace Doravix.Engine;

/// <summary>A stretch of text in one look. A null colour is the label's own.</summary>
internal readonly record struct TextRun(string Text, bool IsBold, float Size, Color? Color, string? Link);

/// <summary>
/// Reads text with marks: &lt;b&gt;, &lt;color=#rrggbb&gt;, &lt;size=50&gt; or &lt;size=150%&gt;, &lt;link=id&gt;, each closed by its
/// &lt;/name&gt;, and &lt;br&gt;. Anything else in angle brackets is text.
/// </summary>
internal static class RichText
{
    public static void Parse(string text, float size, List<TextRun> into)
    {
        into.Clear();
        var open = new Stack<(string Name, TextRun Before)>();
        var look = new TextRun("", false, size, null, null);
        int from = 0;
        for (int at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            int end = text.IndexOf('>', at);
            if (end < 0) break;
            string tag = text[(at + 1)..end];
            TextRun before = look;
            // A refused tag leaves the start of the pending run alone, so its brackets come out as
            // text. The search goes on just behind its '<', which still finds the mark in "1 < 2
            // <b>x".
            if (tag is not "br" && !Apply(tag, size, ref look, open)) continue;
            // Apply has already changed the look, but the text in front of the mark belongs to the
            // one before. The "\n" is what LineBreaker ends a line at.
            Add(text[from..at] + (tag == "br" ? "\n" : ""), before);
            from = end + 1;
            at = end;
        }
        // Marks that were not closed hold to the end of the text.
        Add(text[from..], look);

        void Add(string part, in TextRun style)
        {
            if (part != "") into.Add(style with { Text = part });
        }
    }

    private static bool Apply(string tag, float normal, ref TextRun look, Stack<(string Name, TextRun Before)> open)
    {
        if (tag.StartsWith('/'))
        {
            // Only the innermost open mark can be closed: in "<b><link=a>x</b>" the last tag is
            // refused and shown.
            if (!open.TryPeek(out (string Name, TextRun Before) last) || last.Name != tag[1..]) return false;
            look = open.Pop().Before;
            return true;
        }
        int split = tag.IndexOf('=');
        (string name, string value) = split < 0 ? (tag, "") : (tag[..split], tag[(split + 1)..].Trim('"'));
        TextRun? changed = name switch
        {
            "b" => look with { IsBold = true },
            "color" when Colour(value) is { } color => look with { Color = color },
            "size" when Length(value, normal) is { } size => look with { Size = size },
            "link" => look with { Link = value },
            _ => null,
        };
        if (changed is not { } next) return false;
        open.Push((name, look));
        look = next;
        return true;
    }

    /// <summary>
    /// Six digits get full opacity: "#FF8000" becomes FF8000FF. Eight bring their own alpha in the
    /// last two.
    /// </summary>
    private static Color? Colour(string value) =>
        value.Length is 7 or 9 && value[0] == '#' && uint.TryParse(value.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint hex)
            ? Unpack(value.Length == 7 ? hex << 8 | 255 : hex)
            : null;

    private static Color Unpack(uint rgba) => new((rgba >> 24) / 255f, (rgba >> 16 & 255) / 255f, (rgba >> 8 & 255) / 255f, (rgba & 255) / 255f);

    private static float? Length(string value, float normal)
    {
        bool isPercent = value.EndsWith('%');
        // The range check also refuses NaN. A percentage counts from the label's size, not from an
        // enclosing size mark: 150% of 40 is 60.
        if (!float.TryParse(isPercent ? value[..^1] : value, CultureInfo.InvariantCulture, out float number) || number is not (> 0 and < 10000)) return null;
        return isPercent ? number / 100 * normal : number;
    }
}
