using System.Globalization;

namespace Doravix.Engine;

/// <summary>Names a rasterised picture. It changes with the picture's name and size, and with every build that changed the code that draws it.</summary>
public static class RasterKey
{
    public static string Of(Picture picture, float scale, float pixelScale) => string.Create(
        CultureInfo.InvariantCulture,
        $"{picture.Name}|{picture.Width:R}|{picture.Height:R}|{picture.Overhang:R}|"
        + $"{scale:R}|{pixelScale:R}|{CodeVersion.Of(picture.Draw)}|{CodeVersion.Of(picture.Art)}|{picture.Art.Method.MetadataToken}");
}
