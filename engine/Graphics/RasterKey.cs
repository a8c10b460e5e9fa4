using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Doravix.Engine;

/// <summary>
/// Names the file that keeps a rasterised picture. It changes with the picture's name and size, and with every build that changed the code
/// of the kit or of the art.
/// </summary>
public static class RasterKey
{
    private static readonly Guid kit = typeof(ArtKit).Module.ModuleVersionId;

    public static string Of(Picture picture, float scale, float pixelScale)
    {
        Guid art = picture.Draw.Method.Module.ModuleVersionId;
        string all = string.Create(
            CultureInfo.InvariantCulture, $"{picture.Name}|{picture.Width:R}|{picture.Height:R}|{picture.Overhang:R}|{scale:R}|{pixelScale:R}|{kit}|{art}");
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(all)), 0, 16);
    }
}
