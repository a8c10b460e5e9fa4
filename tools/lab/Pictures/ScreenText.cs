using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Pictures;

internal static class ScreenText
{
    /// <summary>Where a text is on the screen; of several equal ones the last drawn, which lies in front. Controls are known by their captions.</summary>
    public static Vector2? Find(World world, string text)
    {
        Vector2? found = null;
        foreach (Component part in world.FindAll<Component>())
        {
            string? words = part switch { TextRenderer { Enabled: true } shown => shown.Text, IPointerTarget when part.Enabled => part.Name, _ => null };
            if (words is null || !words.Equals(text, StringComparison.OrdinalIgnoreCase)) continue;
            if ((part.GameObject.GetInParents<Canvas>()?.View ?? Camera.Main(world)) is not { } eye) continue;
            Vector2 place = eye.ToScreen(part.Transform.Position);
            if (place.X >= -world.Screen.Beside && place.X <= Screen.Width + world.Screen.Beside && place.Y >= 0 && place.Y <= world.Screen.Height) found = place;
        }
        return found;
    }
}
