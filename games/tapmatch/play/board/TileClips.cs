using Doravix.Engine;
using Harrowmint.Shared.Animation;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>How a tile moves in itself, wherever it is.</summary>
internal static class TileClips
{
    public const string Active = "Tile_Active", Inactive = "Tile_Inactive", Fly = "Tile_Fly", Solve = "Tile_Solve";
    private const string Idle = "Tile_Idle";

    /// <summary>The neighbours of a triple come from the left and from the right.</summary>
    private static readonly string[] solve = [Solve + "_Left", Solve, Solve + "_Right"];

    public static Clip[] All { get; } =
    [
        new(Idle, 1),
        new Clip(Active, .08f).Scale("", Curve.Through((0, 1), (1, 1.14f))).Move("", y: Curve.Through((0, 0), (1, .1f))),
        new Clip(Inactive, .14f).Scale("", Curve.Through((0, 1.14f), (1, 1))).Move("", y: Curve.Through((0, .1f), (1, 0))),
        new Clip(Fly, .3f).Scale("", Curve.Through((0, 1.14f), (.4f, 1.2f), (1, 1))),
        .. solve.Select((name, place) => MakeSolve(name, 1 - place)),
    ];

    /// <param name="place">0 to 2, from the left.</param>
    public static string SolveOf(int place) => solve[place];

    /// <summary>A hop back, then all three clash in the middle and are gone.</summary>
    private static Clip MakeSolve(string name, float way) => new Clip(name, .32f)
        .Move("", x: Curve.Through((0, 0), (.35f, -.12f * way), (.75f, .62f * way), (1, .75f * way)), y: Curve.Through((0, 0), (.35f, .22f), (.75f, .3f), (1, .3f)))
        .Scale("", Curve.Through((0, 1), (.35f, 1.1f), (.7f, .95f), (.8f, 1.15f), (1, 0)));
}
