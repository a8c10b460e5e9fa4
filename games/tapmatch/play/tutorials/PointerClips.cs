using Doravix.Engine;
using Harrowmint.Shared.Animation;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>What the hand of a lesson shows: a tap, or a pull to one side.</summary>
public static class PointerClips
{
    public const string
        Point = "PointerPointing", DragUp = "PointerDragging_Up", DragDown = "PointerDragging_Down", DragLeft = "PointerDragging_Left", DragRight = "PointerDragging_Right";
    private const float Way = 220;

    internal static Clip[] All { get; } =
    [
        new Clip(Point, .9f, loops: true).Scale("", Curve.Through((0, 1), (.35f, 1.14f), (.6f, .94f), (1, 1))),
        Drag(DragUp, 0, Way),
        Drag(DragDown, 0, -Way),
        Drag(DragLeft, -Way, 0),
        Drag(DragRight, Way, 0),
    ];

    /// <summary>Comes down, pulls, and is gone before it begins anew.</summary>
    private static Clip Drag(string name, float x, float y) => new Clip(name, 1.3f, loops: true)
        .Move("", x: Curve.Through((0, 0), (.25f, 0), (.75f, x), (1, x)), y: Curve.Through((0, 0), (.25f, 0), (.75f, y), (1, y)))
        .Scale("", Curve.Through((0, 1.15f), (.2f, 1), (.8f, 1), (1, 1.15f)))
        .Fade("", Curve.Through((0, 0), (.15f, 1), (.85f, 1), (1, 0)));
}
