using System.Numerics;

namespace Doravix.Engine;

/// <summary>A picture at one size: asked for, drawn in the background, then placed on a page.</summary>
internal sealed class PictureImage(Picture picture, float scale)
{
    private readonly TaskCompletionSource drawn = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Picture Picture => picture;

    /// <summary>Pixels in one art unit.</summary>
    public float Scale => scale;

    /// <summary>How many renderers hold on to it.</summary>
    public int Users { get; set; }

    /// <summary>Prepared for something that is yet to come.</summary>
    public bool IsKept { get; set; }

    /// <summary>Pixels of the screen in one logical unit at that time.</summary>
    public float PreparedFor { get; set; }

    /// <summary>Ends when the pixels exist; they reach the page with the next frame.</summary>
    public Task Drawn => drawn.Task;

    public AtlasPage? Page { get; private set; }
    public bool IsReady => Page is not null;

    /// <summary>The part of the art that the pixels cover, in art units, y down.</summary>
    public Bounds Frame { get; private set; }

    /// <summary>The same part on the page, in texture coordinates.</summary>
    public Bounds Texture { get; private set; }
    public (int X, int Y) Place { get; private set; }

    /// <summary>Whether its pixels meet those of the screen one to one.</summary>
    public bool IsSharpAt(float wanted) => MathF.Abs(scale / wanted - 1) < .004f;

    public void FinishDrawing() => drawn.TrySetResult();

    public void Settle(AtlasPage page, int x, int y, Raster raster)
    {
        Vector2 whole = new(page.Texture.Width, page.Texture.Height);
        (Page, Place, Frame) = (page, (x, y), raster.Frame);
        Texture = new(new Vector2(x, y) / whole, new Vector2(x + raster.Width, y + raster.Height) / whole);
    }

    /// <summary>Where a point of the art lies on the page.</summary>
    public Vector2 ToTexture(Vector2 art) => Texture.Min + (art - Frame.Min) / Frame.Size * Texture.Size;
}
