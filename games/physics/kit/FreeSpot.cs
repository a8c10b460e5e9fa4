using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>Finds room on a table for something that comes back, so that it does not burst its neighbours apart.</summary>
public static class FreeSpot
{
    private const int Rings = 12, Directions = 12;

    /// <summary>The place itself or, if somebody lies there, the nearest one around it that is free; the place itself if there is none.</summary>
    /// <param name="mask">The layers that need room, a bit for each.</param>
    /// <param name="within">Where the thing's middle may lie.</param>
    public static Vector2 Near(PhysicsWorld2D physics, Vector2 place, float radius, int mask, Bounds within)
    {
        for (int ring = 0; ring <= Rings; ring++)
        {
            for (int i = 0; i < (ring == 0 ? 1 : Directions); i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Directions);
                Vector2 spot = place + new Vector2(cos, sin) * (ring * radius / 2);
                if (Vector2.Clamp(spot, within.Min, within.Max) == spot && physics.OverlapCircle(spot, radius, mask) is null) return spot;
            }
        }
        return place;
    }
}
