using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Extensions;

public static class CameraExtensions
{
    /// <summary>Width and height of what a camera without depth shows of the world.</summary>
    public static Vector2 OrthographicWorldSpaceSize(this Camera camera) => 2 * camera.HalfSize;
}
