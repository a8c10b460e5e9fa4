/*
 * Draws a world into its area of the window, directly at a render scale of 1 or more. Below that,
 * everything is drawn into a smaller target, which is then stretched over the whole back buffer.
 * Either way the local Draw sets the viewport, notes the frame's measures in a field and hands the
 * renderer a callback that reads them to fill the space beside the screen.
 */
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Doravix.Engine;

/// <summary>Brings the logical screen into its part of the window and fills the rest, drawn with fewer pixels and enlarged if the world asks for that.</summary>
internal sealed class ScreenView(GraphicsDevice device) : IDisposable
{
    private RenderTarget2D? coarse;
    private SpriteBatch? batch;
    private readonly Backdrop backdrop = new(device);
    // What the present frame has beside its screen, and one delegate for all frames.
    private (int Width, int Height, ScreenArea Screen) whole;
    /// <summary>
    /// Made once and reused; it captures no frame's values, which is why they travel through the
    /// field above.
    /// </summary>
    private Action? fillBeside;

    public void Draw(World world, Renderer renderer, ScreenArea area)
    {
        PresentationParameters window = device.PresentationParameters;
        int width = window.BackBufferWidth, height = window.BackBufferHeight;
        if (world.Screen.RenderScale >= 1)
        {
            Draw(area);
            return;
        }
        (int Width, int Height) size = (Share(width), Share(height));
        // Made anew only when the window's size or the render scale changes the rounded size.
        if (coarse is null || (coarse.Width, coarse.Height) != size)
        {
            coarse?.Dispose();
            coarse = new(device, size.Width, size.Height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0, RenderTargetUsage.PreserveContents);
        }
        // From here the sizes are those of the small target, and the local Draw, which shares
        // these variables, passes them on to the backdrop.
        device.SetRenderTarget(coarse);
        (width, height) = size;
        Draw(new(Share(area.X), Share(area.Y), Share(area.Width), Share(area.Height)));
        device.SetRenderTarget(null);
        batch ??= new(device);
        batch.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.LinearClamp);
        batch.Draw(coarse, new Rectangle(0, 0, window.BackBufferWidth, window.BackBufferHeight), Microsoft.Xna.Framework.Color.White);
        batch.End();

        // At a render scale of 0.5 a window of 1280 by 720 gives a target of 640 by 360.
        int Share(int pixels) => Math.Max(0, (int)MathF.Round(pixels * world.Screen.RenderScale));

        void Draw(ScreenArea screen)
        {
            device.Viewport = new(screen.X, screen.Y, screen.Width, screen.Height);
            whole = (width, height, screen);
            renderer.Draw(world, fillBeside ??= FillBeside);
        }
    }

    private void FillBeside() => backdrop.Draw(whole.Width, whole.Height, whole.Screen);

    public void Dispose()
    {
        coarse?.Dispose();
        batch?.Dispose();
        backdrop.Dispose();
    }
}
