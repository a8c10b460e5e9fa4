/*
 * Capitalises a string's first letter and renders nested dictionaries as indented text by
 * recursing with a growing depth.
 */
using System.Collections;
using System.Text;

namespace Quillster.Mahjong.Shared.Model;

public static class StringUtil
{
    public static string UpperCaseFirst(string s) => s.Length == 0 ? s : char.ToUpperInvariant(s[0]) + s[1..];

    /// <summary>Nested dictionaries as lines of text.</summary>
    public static string PrettyPrint(object? o)
    {
        var text = new StringBuilder();
        Print(text, o, 0);
        return text.ToString();
    }

    private static void Print(StringBuilder text, object? o, int depth)
    {
        if (o is not IDictionary entries)
        {
            text.Append(o ?? "[null]").Append('\n');
            return;
        }
        text.Append("{\n");
        foreach (DictionaryEntry entry in entries)
        {
            // The value follows on the same line, so a nested dictionary opens its brace right
            // after the key; its own entries, at depth 1, start with two spaces.
            text.Append(' ', depth + 1).Append(entry.Key).Append(": ");
            Print(text, entry.Value, depth + 1);
        }
        text.Append(' ', depth).Append("}\n");
    }
}
