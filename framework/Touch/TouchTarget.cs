using System.Numerics;
using Doravix.Engine;

/// <summary>Tells whether a touch meets the object that follows it.</summary>
internal static class TouchTarget
{
    /// <summary>
    /// The point of the object that the finger is on, or null. Beside the screen it is also on what fills the screen.
    /// </summary>
    /// <param name="isNew">It comes down now: nobody presses things that they cannot see there.</param>
    public static Vector3? Find(Tocco tocco, Camera camera, bool isNew = false)
    {
        Vector2 pixel = tocco.posizionePixel.AsVector2();
        if (!tocco.isByHand || camera.World.Screen.FindEdge(pixel) is not { } near) return Find(tocco, camera, pixel);
        Vector3? filled = Find(tocco, camera, near.Inside) is null ? null : Find(tocco, camera, near.Edge);
        return isNew && filled is null ? null : Find(tocco, camera, pixel) ?? filled;
    }

    private static Vector3? Find(Tocco tocco, Camera camera, Vector2 pixel)
    {
        GameObject oggetto = tocco.oggetto;
        float z = oggetto.Transform.Position.Z;
        Vector2? point = null;
        for (int i = 0; i < oggetto.Components.Count; i++)
        {
            if (oggetto.Components[i] is not Collider2D collider) continue;
            point ??= camera.ToWorld(pixel, z).AsVector2();
            if (!collider.IsRunning || (tocco.manager.layerMask >> oggetto.Layer & 1) == 0 || !collider.Contains(point.Value)) continue;
            return oggetto.World.Service<FrontFigure>().Is(tocco.manager, point.Value) ? new(point.Value, z) : null;
        }
        return point is null ? FindBody(tocco, camera, pixel) : null;
    }

    /// <summary>Where the finger is beside the object, as far away from the camera as this.</summary>
    public static Vector3 PointOnPlane(Tocco tocco, Camera camera)
    {
        Ray ray = camera.RayThrough(tocco.posizionePixel.AsVector2());
        return ray.At(ray.To(tocco.oggetto.Transform.Position, camera.Transform.Forward) ?? 0);
    }

    /// <summary>Solid objects are hidden by whatever stands before them, the interface included.</summary>
    private static Vector3? FindBody(Tocco tocco, Camera camera, Vector2 pixel)
    {
        Touchable own = tocco.manager;
        if (own.Get<Collider3D>() is null || (!own.canPassThroughUI && tocco.isOverUI)) return null;
        RayHit3D? hit = own.World.Physics3D.Raycast(camera.RayThrough(pixel), own.lunghezzaRaycast, own.layerMask);
        if (hit?.Collider.GameObject != own.GameObject) return null;
        tocco.informazioniRaycast = hit;
        return hit.Value.Point;
    }
}
