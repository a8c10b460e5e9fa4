using Microsoft.Xna.Framework;

namespace Doravix.Engine;

/// <summary>Where the window stands and how large it is, remembered from one start to the next.</summary>
internal sealed class WindowPlace(Preferences preferences)
{
    private const string X = "window.x", Y = "window.y", Width = "window.width", Height = "window.height", Full = "window.full";
    private const int LeastWidth = 270, LeastHeight = 360;

    // Part of the display's height that the window takes at the first start.
    private const float FirstHeight = .86f;

    // As much of the window must lie on some display, so that it can be grasped.
    private const int Grip = 80;

    public bool IsFull { get => preferences.GetInt(Full) != 0; set => preferences.SetInt(Full, value ? 1 : 0); }

    /// <summary>The remembered place if it is still on a display, else the middle of the first one.</summary>
    public Rectangle Find()
    {
        Rectangle[] displays = SdlLibrary.Displays();
        var last = new Rectangle(preferences.GetInt(X), preferences.GetInt(Y), preferences.GetInt(Width), preferences.GetInt(Height));
        foreach (Rectangle display in displays)
            if (last.Width >= LeastWidth && last.Height >= LeastHeight && Rectangle.Intersect(display, last) is { Width: >= Grip, Height: >= Grip }) return last;

        Rectangle home = displays is [{ IsEmpty: false } first, ..] ? first : new(0, 0, 1280, 1024);
        int height = (int)(home.Height * FirstHeight), width = Math.Min(height * 9 / 16, home.Width);
        return new(home.X + (home.Width - width) / 2, home.Y + (home.Height - height) / 2, width, height);
    }

    public void Remember(Rectangle place)
    {
        if (place.Width < LeastWidth || place.Height < LeastHeight) return;
        preferences.SetInt(X, place.X);
        preferences.SetInt(Y, place.Y);
        preferences.SetInt(Width, place.Width);
        preferences.SetInt(Height, place.Height);
    }

    public static void Limit(nint window) => SdlLibrary.SetLeastSize(window, LeastWidth, LeastHeight);
}
