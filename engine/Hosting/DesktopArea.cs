namespace Doravix.Engine;

/// <summary>A window or a display, in pixels of the desktop, where y counts downwards.</summary>
public readonly record struct DesktopArea(int X, int Y, int Width, int Height)
{
    // As much of a window must lie on some display, so that it can be grasped.
    private const int Grip = 80;

    // Room for the bar that people take hold of. Some desktops count it to the window, others put it above.
    private const int TitleBar = 40;

    /// <summary>Where a window with this remembered place opens: made smaller and moved if it is larger than its display. Null if it lies on none.</summary>
    public DesktopArea? FitInto(IEnumerable<DesktopArea> displays)
    {
        DesktopArea window = this, display = displays.DefaultIfEmpty().MaxBy(one => one.SharedWidth(window) * one.SharedHeight(window));
        if (display.SharedWidth(window) < Grip || display.SharedHeight(window) < Grip) return null;
        if (Width <= display.Width && Height <= display.Height && Y >= display.Y) return this;
        (int top, int room) = (display.Y + TitleBar, display.Height - TitleBar);
        (int w, int h) = (Math.Min(Width, display.Width), Math.Min(Height, room));
        return new(Math.Clamp(X, display.X, display.X + display.Width - w), Math.Clamp(Y, top, top + room - h), w, h);
    }

    private long SharedWidth(DesktopArea other) => Shared(X, Width, other.X, other.Width);
    private long SharedHeight(DesktopArea other) => Shared(Y, Height, other.Y, other.Height);

    /// <summary>Remembered numbers may be anything, so that their sums need room.</summary>
    private static long Shared(int from, int length, int otherFrom, int otherLength) =>
        Math.Max(0, Math.Min((long)from + length, (long)otherFrom + otherLength) - Math.Max(from, otherFrom));
}
