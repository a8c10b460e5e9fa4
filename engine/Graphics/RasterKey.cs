using System.Globalization;

namespace Doravix.Engine;

/// <summary>
/// Names the file that keeps a rasterised picture. It changes with the picture's name and size, and with every build that changed the code
/// that draws it.
/// </summary>
public static class RasterKey
{
    // Of the 128 bit hash by Fowler, Noll and Vo.
    private static readonly UInt128 basis = new(0x6c62272e07bb0142, 0x62b821756295c58d), prime = new(0x0000000001000000, 0x000000000000013b);

    public static string Of(Picture picture, float scale, float pixelScale)
    {
        string all = string.Create(
            CultureInfo.InvariantCulture, $"{picture.Name}|{picture.Width:R}|{picture.Height:R}|{picture.Overhang:R}|{scale:R}|{pixelScale:R}|{CodeVersion.Of(picture.Draw)}|{CodeVersion.Of(picture.Art)}|{picture.Art.Method.MetadataToken}");
        // Hashes that withstand forgers need a library that takes longer to load than the picture.
        UInt128 hash = basis;
        foreach (char letter in all) hash = (hash ^ letter) * prime;
        return hash.ToString("x32", CultureInfo.InvariantCulture);
    }
}
