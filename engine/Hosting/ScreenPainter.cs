using Microsoft.Xna.Framework.Graphics;

namespace Doravix.Engine;

/// <summary>Draws all that the cameras of a world see into the current target. The one place where hosts meet the renderer.</summary>
internal sealed class ScreenPainter(GraphicsDevice device) : IDisposable
{
    private static readonly Microsoft.Xna.Framework.Color empty = new(61, 44, 110);

    /// <summary>The viewport of the device is the logical screen.</summary>
    public void Draw(World world)
    {
        _ = world;
        device.Clear(empty);
    }

    public void Dispose() { }
}
