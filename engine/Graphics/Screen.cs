using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// The one logical, upright screen that interface, pointers and thresholds use: always 1080 units wide, about 1920 high, origin at the
/// lower left. The host keeps it in line with the window.
/// </summary>
public sealed class Screen
{
    public const float Width = 1080;
    public const float MinHeight = Width * 4 / 3, MaxHeight = Width * 21 / 9;

    private const float MinRenderScale = .25f, LeastDragDistance = 14, UsualDotsPerInch = 160, FillsFromEdge = Width / 4;

    public float Height { get; private set; } = 1920;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => Size / 2;

    /// <summary>Pixels drawn for one logical unit.</summary>
    public float PixelScale { get; private set; } = .5f;

    /// <summary>Units at the lower edge that something covers for a while, such as a banner. Games and their seats stay above it.</summary>
    public float Footer
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Version++;
        }
    }

    /// <summary>The part above the footer, from 0,0 at the lower left to 1,1.</summary>
    public Bounds AboveFooter => new(new(0, Footer / Height), Vector2.One);

    /// <summary>Units that a wide window has on each side of the screen, for canvases that spread over all of it.</summary>
    public float Beside { get; private set; }

    /// <summary>All of the window, where 0,0 is the lower left of the screen and 1,1 its upper right.</summary>
    public Bounds WholeWindow => new(new(-Beside / Width, 0), new(1 + Beside / Width, 1));

    /// <summary>
    /// For a place beside the screen, the nearest one on its edge and one further in. A press there counts for what reaches from one to the
    /// other, such as half a field that is one large button, and never for a button at the edge. Null for places on the screen.
    /// </summary>
    public (Vector2 Edge, Vector2 Inside)? FindEdge(Vector2 place)
    {
        Vector2 edge = Vector2.Clamp(place, Vector2.One, Size - Vector2.One);
        if (Vector2.DistanceSquared(edge, place) <= 2) return null;
        return (edge, Vector2.Clamp(place, new(FillsFromEdge), Size - new Vector2(FillsFromEdge)));
    }

    /// <summary>Pictures a second that the monitor can show.</summary>
    public float RefreshRate { get; set; } = 60;

    /// <summary>Pictures a second that a window shows at most. The game's own frames do not depend on it.</summary>
    public float MaxFrameRate { get; set; } = 60;

    /// <summary>Pixels of the monitor in an inch; 0 if it does not tell.</summary>
    public float DotsPerInch { get; set; }

    /// <summary>Units by which a finger may tremble without dragging. Where more of them lie in an inch, it trembles by more.</summary>
    public float DragDistance => LeastDragDistance * MathF.Max(1, DotsPerInch * RenderScale / PixelScale / UsualDotsPerInch);

    /// <summary>Share of the window's pixels, along each side, that is really drawn: less is faster and softer.</summary>
    public float RenderScale { get; set => field = Math.Clamp(value, MinRenderScale, 1); } = 1;

    /// <summary>Counts changes, for layouts that depend on the size.</summary>
    public int Version { get; private set; }

    public void Resize(float height, float pixelScale, float beside = 0)
    {
        height = Math.Clamp(height, MinHeight, MaxHeight);
        if (height == Height && pixelScale == PixelScale && beside == Beside) return;
        (Height, PixelScale, Beside) = (height, pixelScale, beside);
        Version++;
    }
}
