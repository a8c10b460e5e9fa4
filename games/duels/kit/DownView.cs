using System.Numerics;

namespace Harrowmint.Doravix;

/// <summary>The view of games whose way runs along +x in the world, and down on the upright screen.</summary>
internal static class DownView
{
    /// <summary>The angle of the camera, and of everything that is to be seen upright.</summary>
    public const float Upright = 90;

    /// <summary>A way on the screen as one in the world.</summary>
    public static Vector2 ToField(Vector2 screen) => new(-screen.Y, screen.X);

    /// <summary>A way in the world as one on the screen.</summary>
    public static Vector2 ToScreen(Vector2 field) => new(field.Y, -field.X);
}
