namespace Doravix.Engine;

public static class TextStyles
{
    /// <summary>Whether it has several colours, and so has to be drawn anew for each.</summary>
    public static bool HasOwnColors(this TextStyle style) => style is TextStyle.Title or TextStyle.Painted;
}
