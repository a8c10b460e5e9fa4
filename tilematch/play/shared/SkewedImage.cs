using SkiaSharp;

namespace Quillster.Mahjong.Shared.View;

/// <summary>A triangle that stands on the lower edge of its box, such as the tail of a speech bubble. That edge has no contour.</summary>
internal sealed class SkewedImage : BaseView
{
    private const float Line = 6;

    /// <summary>The share of its height that lies inside what it belongs to.</summary>
    private const float Sunk = .28f;

    public required SKColor color { get; init; }

    /// <summary>How far to the right of the middle the point lies, in units of the box.</summary>
    public float skew
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (GameObject is not null) Draw();
        }
    }

    protected override void Created() => Draw();

    private void Draw()
    {
        (Vector2 half, float tip, SKColor fill) = (GameObject.Need<UiBox>().Extent / 2, skew, color);
        GameObject.Need<Image>().Picture = new(FormattableString.Invariant($"mahjong/tail {half.X}x{half.Y} {tip} {fill}"), 2 * half.X, 2 * half.Y, k =>
        {
            k.Stroke(Sides(half, tip, Sunk), Palette.Ink, 2 * Line);
            k.Fill(Sides(half, tip, 0), fill);
        }, MathF.Abs(tip) + 2 * Line);
    }

    private static SKPath Sides(Vector2 half, float tip, float from)
    {
        (Vector2 point, Vector2 left, Vector2 right) = (new(tip, -half.Y), new(-half.X, half.Y), half);
        (left, right) = (Vector2.Lerp(left, point, from), Vector2.Lerp(right, point, from));
        return Shape.Svg(FormattableString.Invariant($"M{left.X} {left.Y} L{point.X} {point.Y} L{right.X} {right.Y}"));
    }
}
