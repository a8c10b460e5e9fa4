using Microsoft.Xna.Framework;

namespace Doravix.Engine;

/// <summary>Where the window stands and how large it is, remembered from one start to the next.</summary>
internal sealed class WindowPlace(Preferences preferences)
{
    private const string X = "window.x", Y = "window.y", Width = "window.width", Height = "window.height", Full = "window.full", Maximized = "window.maximized";
    private const int LeastWidth = 270, LeastHeight = 360;

    // Part of the display's height that the window takes at the first start.
    private const float FirstHeight = .86f;

    public bool IsFull { get => preferences.GetInt(Full) != 0; set => preferences.SetInt(Full, value ? 1 : 0); }

    /// <summary>It then keeps the place to which it shrinks again.</summary>
    public bool IsMaximized { get => preferences.GetInt(Maximized) != 0; set => preferences.SetInt(Maximized, value ? 1 : 0); }

    /// <summary>The remembered place as far as a display has room for it, else the middle of the first one.</summary>
    public Rectangle Find()
    {
        Rectangle[] displays = SdlLibrary.Displays();
        var last = new DesktopArea(preferences.GetInt(X), preferences.GetInt(Y), preferences.GetInt(Width), preferences.GetInt(Height));
        if (last is { Width: >= LeastWidth, Height: >= LeastHeight } && last.FitInto(displays.Select(static d => new DesktopArea(d.X, d.Y, d.Width, d.Height))) is { } found)
            return new(found.X, found.Y, found.Width, found.Height);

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
