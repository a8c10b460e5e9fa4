using System.Numerics;

namespace Doravix.Engine;

/// <summary>The ways to show a picture: as it is, stretched between its borders, or only in part.</summary>
internal static class SpriteShapes
{
    // Four inner corners and four outer ones.
    private static readonly ushort[] frame = [0, 1, 2, 0, 2, 3, 4, 5, 1, 4, 1, 0, 5, 6, 2, 5, 2, 1, 6, 7, 3, 6, 3, 2, 7, 4, 0, 7, 0, 3];

    // Up to seven corners around a middle: a full turn passes all four corners of the box.
    private static readonly ushort[] fan = [0, 1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 5, 0, 5, 6];

    /// <param name="scale">Pixels that an art unit takes on the screen.</param>
    /// <param name="rests">The picture stands still, so it may be moved by less than a pixel to where it is sharpest.</param>
    public static void Whole(Painter painter, PictureImage image, in ArtPlace place, float scale, bool rests, uint color)
    {
        (Bounds frame, Bounds texture) = (image.Frame, image.Texture);
        Vector3 left = place.Middle + place.Right * frame.Min.X, right = place.Middle + place.Right * frame.Max.X;
        Vector3 top = place.Down * frame.Min.Y, bottom = place.Down * frame.Max.Y;
        // Tiles are left alone, or gaps would open between them.
        if (rests && place.Overhang > 0 && image.IsSharpAt(scale) && painter.Sight.CanAlign(place.Right))
        {
            Vector3 step = painter.Sight.ToPixelEdge(left + top);
            (left, right) = (left + step, right + step);
        }
        Span<Vertex> corners = painter.Quad(image.Page!);
        corners[0] = new(left + top, color, texture.Min);
        corners[1] = new(right + top, color, new(texture.Max.X, texture.Min.Y));
        corners[2] = new(right + bottom, color, texture.Max);
        corners[3] = new(left + bottom, color, new(texture.Min.X, texture.Max.Y));
    }

    /// <summary>The whole box with one part of a texture.</summary>
    public static void Plate(Span<Vertex> corners, in ArtPlace place, uint color, in Bounds texture)
    {
        Vector2 half = place.Half;
        corners[0] = new(place.At(-half), color, texture.Min);
        corners[1] = new(place.At(new(half.X, -half.Y)), color, new(texture.Max.X, texture.Min.Y));
        corners[2] = new(place.At(half), color, texture.Max);
        corners[3] = new(place.At(new(-half.X, half.Y)), color, new(texture.Min.X, texture.Max.Y));
    }

    /// <summary>A plain box whose edges fade over one pixel, which is what smooths them when it is turned.</summary>
    public static void SoftPlate(Painter painter, in ArtPlace place, uint color)
    {
        float pixel = 1 / painter.Sight.ScaleAt(place.Middle);
        Vector2 soft = new Vector2(pixel / place.Right.Length(), pixel / place.Down.Length()) / 2;
        AtlasPage page = painter.Plain;
        Span<Vertex> corners = painter.Triangles(page, 8, frame);
        for (int i = 0; i < 4; i++)
        {
            Vector2 way = new(i is 1 or 2 ? 1 : -1, i >= 2 ? 1 : -1);
            corners[i] = new(place.At((place.Half - soft) * way), color, page.White);
            corners[i + 4] = new(place.At((place.Half + soft) * way), 0, page.White);
        }
    }

    /// <summary>Keeps the borders' width and stretches what lies between them.</summary>
    /// <param name="size">Width and height of the whole, in art units.</param>
    public static void Sliced(Painter painter, PictureImage image, in ArtPlace place, float border, Vector2 size, uint color)
    {
        Vector2 half = new Vector2(image.Picture.Width, image.Picture.Height) / 2, grown = size / 2 - half;
        border = MathF.Min(border, MathF.Min(half.X, half.Y));
        Bounds frame = image.Frame;
        Span<Vector2> from = [frame.Min, new Vector2(border) - half, half - new Vector2(border), frame.Max];
        Span<Vector2> to = [from[0] - grown, from[1] - grown, from[2] + grown, from[3] + grown];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                Span<Vertex> corners = painter.Quad(image.Page!);
                for (int i = 0; i < 4; i++)
                {
                    int x = column + (i is 1 or 2 ? 1 : 0), y = row + i / 2;
                    corners[i] = new(place.At(new(to[x].X, to[y].Y)), color, image.ToTexture(new(from[x].X, from[y].Y)));
                }
            }
    }

    public static void Filled(Painter painter, PictureImage image, in ArtPlace place, float fill, FillMode mode, bool backwards, uint color)
    {
        Span<Vector2> outline = stackalloc Vector2[7];
        outline = outline[..Cut(outline, image.Frame, place.Half, fill, mode, backwards)];
        Span<Vertex> corners = painter.Triangles(image.Page!, outline.Length, fan.AsSpan(0, (outline.Length - 2) * 3));
        for (int i = 0; i < outline.Length; i++) corners[i] = new(place.At(outline[i]), color, image.ToTexture(outline[i]));
    }

    public static void Filled(Painter painter, AtlasPage page, in ArtPlace place, float fill, FillMode mode, bool backwards, uint color)
    {
        Span<Vector2> outline = stackalloc Vector2[7];
        outline = outline[..Cut(outline, new(-place.Half, place.Half), place.Half, fill, mode, backwards)];
        Span<Vertex> corners = painter.Triangles(page, outline.Length, fan.AsSpan(0, (outline.Length - 2) * 3));
        for (int i = 0; i < outline.Length; i++) corners[i] = new(place.At(outline[i]), color, page.White);
    }

    /// <summary>Writes the outline of the part that is filled, beginning with a point from which all of it can be seen. Returns its length.</summary>
    private static int Cut(Span<Vector2> outline, Bounds frame, Vector2 half, float fill, FillMode mode, bool backwards)
    {
        if (mode == FillMode.Radial) return Sector(outline, frame, fill, backwards);
        float reach = fill * 2 - 1;
        Bounds part = (mode, backwards) switch
        {
            (FillMode.Horizontal, false) => frame with { Max = frame.Max with { X = half.X * reach } },
            (FillMode.Horizontal, true) => frame with { Min = frame.Min with { X = -half.X * reach } },
            (_, false) => frame with { Min = frame.Min with { Y = -half.Y * reach } },
            (_, true) => frame with { Max = frame.Max with { Y = half.Y * reach } },
        };
        (outline[0], outline[1], outline[2], outline[3]) = (part.Min, new(part.Max.X, part.Min.Y), part.Max, new(part.Min.X, part.Max.Y));
        return 4;
    }

    /// <summary>A clock's hand sweeps from the top; y points down.</summary>
    private static int Sector(Span<Vector2> outline, in Bounds frame, float fill, bool backwards)
    {
        int count = 0;
        outline[count++] = Vector2.Zero;
        outline[count++] = OnFrame(0, frame);
        // The corners lie at other angles in boxes that are not square, so each is compared by its real one.
        ReadOnlySpan<Vector2> corners = [new(frame.Max.X, frame.Min.Y), frame.Max, new(frame.Min.X, frame.Max.Y), frame.Min];
        for (int i = 0; i < 4; i++)
        {
            Vector2 corner = corners[backwards ? 3 - i : i];
            if (Turn(corner, backwards) < fill) outline[count++] = corner;
        }
        outline[count++] = OnFrame(backwards ? -fill : fill, frame);
        return count;
    }

    /// <summary>The part of a full turn at which the hand passes a point.</summary>
    private static float Turn(Vector2 to, bool backwards)
    {
        float turn = MathF.Atan2(to.X, -to.Y) / MathF.Tau;
        if (backwards) turn = -turn;
        return turn < 0 ? turn + 1 : turn;
    }

    private static Vector2 OnFrame(float turn, in Bounds frame)
    {
        (float x, float y) = MathF.SinCos(turn * MathF.Tau);
        y = -y;
        float toSide = x == 0 ? float.PositiveInfinity : (x > 0 ? frame.Max.X : frame.Min.X) / x;
        float toEnd = y == 0 ? float.PositiveInfinity : (y > 0 ? frame.Max.Y : frame.Min.Y) / y;
        return new Vector2(x, y) * MathF.Min(toSide, toEnd);
    }
}
