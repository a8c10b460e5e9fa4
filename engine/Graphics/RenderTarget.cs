namespace Doravix.Engine;

/// <summary>A picture that a camera draws into instead of the screen. Size in real pixels.</summary>
public sealed class RenderTarget(int width, int height)
{
    public int Width => width;
    public int Height => height;
}
