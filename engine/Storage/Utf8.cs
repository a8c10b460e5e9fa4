using System.Text;

namespace Doravix.Engine;

/// <summary>Text files. Some editors begin them with a mark of their encoding, which is no part of the text.</summary>
internal static class Utf8
{
    public static string Text(byte[] content) => Encoding.UTF8.GetString(WithoutMark(content).Span);
    public static ReadOnlyMemory<byte> WithoutMark(byte[] content) => content.AsMemory(content.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Encoding.UTF8.Preamble.Length : 0);
}
