using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>Measures of the table, in world units from its middle.</summary>
internal static class PoolTable
{
    /// <summary>To the edges of the cushions.</summary>
    public const float HalfWidth = 9.6f, HalfHeight = 17.8f;
    public const float Cushion = .75f, Frame = 1.3f, BallRadius = .98f, PocketRadius = 1.6f;

    /// <summary>From a corner to where its cushions begin, and half the mouth of a middle pocket.</summary>
    private const float Corner = 2.65f, Middle = 2.15f;

    /// <summary>Where the middle of a ball can lie.</summary>
    public static readonly Bounds Cloth = Bounds.Around(Vector2.Zero, new Vector2(HalfWidth - BallRadius, HalfHeight - BallRadius) * 2);

    public static IReadOnlyList<Vector2> Pockets { get; } =
    [
        new(HalfWidth + .3f, HalfHeight + .3f), new(HalfWidth + .55f, 0), new(HalfWidth + .3f, -HalfHeight - .3f),
        new(-HalfWidth - .3f, HalfHeight + .3f), new(-HalfWidth - .55f, 0), new(-HalfWidth - .3f, -HalfHeight - .3f),
    ];

    /// <summary>Six cushions, each from jaw to jaw.</summary>
    public static IReadOnlyList<Vector2[]> Cushions { get; } = [.. MakeCushions()];

    private static IEnumerable<Vector2[]> MakeCushions()
    {
        const float back = Cushion + .1f;
        foreach (int s in new[] { -1, 1 })
        {
            yield return [new(-HalfWidth + Corner - back, s * (HalfHeight + back)), new(-HalfWidth + Corner, s * HalfHeight),
                new(HalfWidth - Corner, s * HalfHeight), new(HalfWidth - Corner + back, s * (HalfHeight + back))];
            foreach (int t in new[] { -1, 1 })
                yield return [new(s * (HalfWidth + back), t * (Middle - .3f)), new(s * HalfWidth, t * Middle), new(s * HalfWidth, t * (HalfHeight - Corner)),
                    new(s * (HalfWidth + back), t * (HalfHeight - Corner + back))];
        }
    }
}
