using System.Numerics;

namespace Doravix.Engine;

/// <summary>One or more lines of text. The object stands at the middle of the capitals, or at their left or right end.</summary>
public class TextRenderer : Visual
{
    public string Text { get; set; } = "";

    /// <summary>Font size in units of the object's space; capitals are .73 of it high.</summary>
    public float Size { get; set; } = 1;
    public TextStyle Style { get; set; } = TextStyle.Running;
    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Longer text is made smaller until it fits.</summary>
    public float MaxWidth { get; set; } = float.PositiveInfinity;

    /// <summary>Height of the hill that the letters of a title stand on.</summary>
    public float Arch { get; set; }

    /// <summary>Width and height of the text in units of the object's space.</summary>
    public Vector2 LocalSize => Lettering.Measure(Text, Style, Size, MaxWidth);

    public override Bounds Bounds
    {
        get
        {
            Vector2 size = LocalSize;
            float left = Align switch { TextAlign.Left => 0, TextAlign.Right => -size.X, _ => -size.X / 2 };
            Vector2 low = new(left, -size.Y / 2);
            return new Bounds(low, low + size).Under(Transform.Matrix);
        }
    }

    internal override void Draw(Painter painter) { }
}
