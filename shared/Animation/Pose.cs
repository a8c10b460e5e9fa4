/*
 * Holds a part's offsets as a clip's setters write them, and blends two such poses channel by
 * channel.
 */
using System.Numerics;

namespace Harrowmint.Shared.Animation;

/// <summary>How far a part is from where its template put it.</summary>
internal struct Pose
{
    /// <summary>
    /// A default Pose has size and opacity 0, so a neutral one starts from here.
    /// </summary>
    public static readonly Pose Rest = new() { Scale = Vector2.One, Alpha = 1 };

    public Vector3 Move;
    public float Turn;
    public Vector2 Scale;
    public float Alpha;

    public static Pose Lerp(in Pose a, in Pose b, float share) => new()
    {
        Move = Vector3.Lerp(a.Move, b.Move, share),
        Turn = float.Lerp(a.Turn, b.Turn, share),
        Scale = Vector2.Lerp(a.Scale, b.Scale, share),
        Alpha = float.Lerp(a.Alpha, b.Alpha, share),
    };
}
