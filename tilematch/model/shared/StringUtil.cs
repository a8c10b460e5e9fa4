namespace Quillster.Mahjong.Shared.Model;

public static class StringUtil
{
    public static string UpperCaseFirst(string s) => s.Length == 0 ? s : char.ToUpperInvariant(s[0]) + s[1..];
}
