namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>A named movement of a tile on its place. It takes a share of its length, from 0 to 1.</summary>
public sealed record Clip(string Name, float Seconds, Func<float, Pose> At, bool Loops = false)
{
    public static readonly Clip
        StandardTileIdle = new(nameof(StandardTileIdle), 0, static _ => new(Height: 1)),
        StandardTileSelect = new(nameof(StandardTileSelect), .26f, static t => Squash(.13f * Ring(t, 1))),
        StandardTileSelectBlocked = new(nameof(StandardTileSelectBlocked), .36f, static t => new(Ring(t, 3) * 8, 0, Ring(t, 3) * -3)),
        StandardTileAffected = new(nameof(StandardTileAffected), .7f, static t => new(0, 0, 2.4f * MathF.Sin(t * MathF.Tau), 1.02f, 1.02f), Loops: true),
        StandardTileHint = new(nameof(StandardTileHint), .7f, static t => new(0, 16 * MathF.Abs(MathF.Sin(t * MathF.Tau)) * (1 - t), 5 * Ring(t, 2))),
        StandardTileSelectSolve = new(nameof(StandardTileSelectSolve), .2f, static t => new(0, 0, 0, 1 - t * t, 1 - t * t));

    private static Pose Squash(float by) => new(0, 0, 0, 1 + by, 1 - by);

    /// <summary>Swings to and fro a few times, ever less.</summary>
    private static float Ring(float t, int times) => MathF.Sin(t * MathF.Tau * times) * (1 - t);
}
