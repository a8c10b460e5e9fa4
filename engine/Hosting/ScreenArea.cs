using System.Numerics;

namespace Doravix.Engine;

/// <summary>The part of a window, in pixels from its upper left, that shows the logical screen.</summary>
public readonly record struct ScreenArea(int X, int Y, int Width, int Height)
{
    private const float DesignShape = 9f / 16;

    /// <summary>Real pixels in one logical unit.</summary>
    public float Scale => Width / Screen.Width;
    public float LogicalHeight => Height / Scale;

    /// <summary>
    /// An upright window is filled as far as the screen's limits allow; in a window wider than that the screen keeps the shape that the
    /// games were designed for.
    /// </summary>
    public static ScreenArea Fit(int windowWidth, int windowHeight)
    {
        float width = Math.Max(windowWidth, 1), height = Math.Max(windowHeight, 1);
        float shape = width / height;
        if (shape > Screen.Width / Screen.MinHeight) shape = DesignShape;
        shape = MathF.Max(shape, Screen.Width / Screen.MaxHeight);
        int w = Math.Max(1, (int)MathF.Round(MathF.Min(width, height * shape)));
        int h = Math.Max(1, (int)MathF.Round(MathF.Min(height, width / shape)));
        // Both sides get the same, to the pixel.
        w += ((int)width - w) % 2;
        return new(((int)width - w) / 2, ((int)height - h) / 2, w, h);
    }

    /// <summary>From pixels of the window to logical units; y turns upwards.</summary>
    public Vector2 ToLogical(Vector2 pixel) => new((pixel.X - X) / Scale, (Y + Height - pixel.Y) / Scale);
    public Vector2 ToPixel(Vector2 logical) => new(X + logical.X * Scale, Y + Height - logical.Y * Scale);

    internal void ApplyTo(Screen screen) => screen.Resize(LogicalHeight, Scale * screen.RenderScale, X / Scale);
}
