namespace Quillster.Mahjong.Shared.View;

/// <summary>The easing curves of this game's flights that the collection's set lacks.</summary>
internal static class Ease
{
    public static readonly Curve In = new(new(0, 0), new(1, 1, 3, 3)), Out = CurvaAnimazione.CubicaOut(), InOut = CurvaAnimazione.CubicaInOut();

    /// <summary>Swings back three times, ever less.</summary>
    public static readonly Curve Spring = Curve.Through((0, 0), (.3f, 1.18f), (.55f, .92f), (.78f, 1.03f), (1, 1));

    /// <summary>Shoots past its goal and returns.</summary>
    public static Curve OutBack(float overshoot) => new(new(0, 0, overshoot + 3, overshoot + 3), new(1, 1));
}
