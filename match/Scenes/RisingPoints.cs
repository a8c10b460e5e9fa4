using System.Globalization;
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>A number that rises where points were made, upright for whoever looks.</summary>
public static class RisingPoints
{
    /// <param name="size">Width of the number in world units.</param>
    public static Particles Of(int points, float size) => new()
    {
        Pictures = [Picture.Text(points.ToString("+0;-0", CultureInfo.InvariantCulture), TextStyle.Title, Palette.Sun)],
        Burst = 1,
        Life = .9f,
        Size = size,
        EndSize = .85f,
        Speed = size * 2.2f,
        Spread = 0,
        Drag = 3,
        FadeFrom = .7f,
    };
}
