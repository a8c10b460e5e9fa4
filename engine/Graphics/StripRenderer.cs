using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Plain surfaces made of many level strips, such as a road that runs to the horizon. Fill <see cref="Strips"/> anew in every frame if you
/// like: that costs next to nothing.
/// </summary>
public sealed class StripRenderer : Visual
{
    /// <summary>In the object's space, from back to front.</summary>
    public List<Strip> Strips { get; } = [];

    public override Bounds Bounds
    {
        get
        {
            Bounds all = Bounds.Empty;
            foreach (Strip strip in Strips)
                foreach (StripEnd end in (ReadOnlySpan<StripEnd>)[strip.From, strip.To])
                    all = all.Include(new(end.Left, end.Height)).Include(new(end.Right, end.Height));
            return all.Under(Transform.Matrix);
        }
    }

    internal override void Draw(Painter painter)
    {
        Matrix4x4 m = Transform.Matrix;
        float pixel = 1 / (painter.Sight.ScaleAt(Transform.Position) * MathF.Abs(Transform.WorldScale.X));
        AtlasPage page = painter.Plain;
        foreach (Strip strip in Strips)
        {
            (StripEnd from, StripEnd to, uint color) = (strip.From, strip.To, (strip.Color * Color).Pack(painter.Alpha));
            float left = Softness(to.Left - from.Left), right = Softness(to.Right - from.Right);
            Side(from.Left - left, to.Left - left, 0, from.Left + left, to.Left + left, color);
            Side(from.Left + left, to.Left + left, color, from.Right - right, to.Right - right, color);
            Side(from.Right - right, to.Right - right, color, from.Right + right, to.Right + right, 0);

            // Half a pixel across the edge, which is more along the row the flatter the edge is.
            float Softness(float lean)
            {
                float slope = lean / MathF.Max(MathF.Abs(to.Height - from.Height), 1e-6f);
                float most = MathF.Min(from.Right - from.Left, to.Right - to.Left) / 2;
                return MathF.Min(pixel / 2 * MathF.Sqrt(1 + slope * slope), MathF.Max(most, 0));
            }

            void Side(float lowLeft, float highLeft, uint leftColor, float lowRight, float highRight, uint rightColor)
            {
                Span<Vertex> corners = painter.Quad(page);
                corners[0] = new(At(highLeft, to.Height), leftColor, page.White);
                corners[1] = new(At(highRight, to.Height), rightColor, page.White);
                corners[2] = new(At(lowRight, from.Height), rightColor, page.White);
                corners[3] = new(At(lowLeft, from.Height), leftColor, page.White);
            }
        }

        Vector3 At(float x, float y) => Vector3.Transform(new(x, y, 0), m);
    }
}
