using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Shared.Utils;

public static class ScreenUtil
{
    /// <summary>The part of the logical screen that nothing covers: all of it, in a window.</summary>
    public static Bounds safeArea => new(Vector2.Zero, World.Current.Screen.Size);
}
