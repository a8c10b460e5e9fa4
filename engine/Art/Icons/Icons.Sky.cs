/*
 * Draws the star, with eyes and mouth laid over the finished body in the same mood.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Star(ArtKit k)
    {
        k.Body(Shape.Star(0, 5, 55, .57f, 5, 7), Sun, 6);
        k.Eyes(0, 0, 25, Mood.Happy, lid: Sun);
        k.Mouth(0, 15, 12, Mood.Happy);
    }
}
