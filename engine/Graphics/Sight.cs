using System.Numerics;

namespace Doravix.Engine;

/// <summary>What a camera's settings come to for one frame, worked out once for all visuals.</summary>
internal readonly struct Sight
{
    private readonly Vector3 place, right, up, forward;
    private readonly Vector2 half, pixels;
    private readonly float pixelsPerUnit, depth;

    /// <param name="width">Pixels of the area that the camera draws on.</param>
    public Sight(Camera camera, int width, int height)
    {
        Quaternion turn = camera.Transform.Rotation;
        place = camera.Transform.Position;
        (right, up, forward) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));
        (half, pixels) = (camera.HalfSize, new(width, height));
        pixelsPerUnit = height / (2 * half.Y);
        IsFlat = camera.Orthographic;
        Matrix4x4 view = Matrix4x4.CreateTranslation(-place) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(turn));
        float near = MathF.Max(camera.Near, camera.Far / 10000);
        depth = IsFlat ? (camera.Near + camera.Far) / 2 : 2 * near;
        Projection = view * (IsFlat
            ? Matrix4x4.CreateOrthographicLeftHanded(2 * half.X, 2 * half.Y, camera.Near, camera.Far)
            : Matrix4x4.CreatePerspectiveLeftHanded(2 * half.X * near, 2 * half.Y * near, near, camera.Far));
    }

    public Matrix4x4 Projection { get; }

    /// <summary>Distance does not make things smaller.</summary>
    public bool IsFlat { get; }

    /// <summary>A place that is seen at this point of the view, from -1,-1 at its lower left to 1,1.</summary>
    public Vector3 At(Vector2 view)
    {
        Vector2 side = view * half * (IsFlat ? 1 : depth);
        return place + forward * depth + right * side.X + up * side.Y;
    }

    /// <summary>The length of a pixel in the space of <see cref="ToView"/>.</summary>
    public float Pixel => 1 / pixelsPerUnit;

    /// <summary>A place as the camera sees it: to the right and up at distance 1, and how far away it is.</summary>
    public Vector3 ToView(Vector3 at)
    {
        Vector3 way = at - place;
        float away = Vector3.Dot(way, forward), closer = IsFlat ? 1 : 1 / away;
        return new(Vector3.Dot(way, right) * closer, Vector3.Dot(way, up) * closer, away);
    }

    public Vector3 FromView(Vector2 view, float away)
    {
        if (!IsFlat) view *= away;
        return place + right * view.X + up * view.Y + forward * away;
    }

    /// <summary>The directions of a flat thing that has no turn of its own: in the plane of a flat scene, or towards the camera.</summary>
    public (Vector3 Right, Vector3 Up) Facing => IsFlat ? (Vector3.UnitX, Vector3.UnitY) : (right, up);

    /// <summary>The camera has not moved since the last frame.</summary>
    public bool IsStill { get; init; }

    /// <summary>Pixels that one world unit takes at a place.</summary>
    public float ScaleAt(Vector3 at) => IsFlat ? pixelsPerUnit : pixelsPerUnit / MathF.Max(Vector3.Dot(at - place, forward), .01f);

    /// <summary>Whether any of a ball can be visible.</summary>
    public bool Sees(Vector3 center, float radius)
    {
        Vector3 way = center - place;
        if (IsFlat) return MathF.Abs(Vector3.Dot(way, right)) <= half.X + radius && MathF.Abs(Vector3.Dot(way, up)) <= half.Y + radius;
        float depth = Vector3.Dot(way, forward);
        if (depth < -radius) return false;
        // The sides lean outwards, so a ball reaches over them a little further than its radius.
        float reach = radius * (1 + MathF.Max(half.X, half.Y));
        return MathF.Abs(Vector3.Dot(way, right)) <= half.X * depth + reach && MathF.Abs(Vector3.Dot(way, up)) <= half.Y * depth + reach;
    }

    /// <summary>Whether the side of a plane to which the normal points is turned towards the camera.</summary>
    public bool SeesFront(Vector3 point, Vector3 normal) => Vector3.Dot(normal, IsFlat ? forward : point - place) < 0;

    /// <summary>The way from a point to the camera, of length 1.</summary>
    public Vector3 Towards(Vector3 point) => IsFlat ? -forward : Vector3.Normalize(place - point);

    /// <summary>The smallest step that puts a point of a flat scene between two pixels, where pictures are sharpest.</summary>
    public Vector3 ToPixelEdge(Vector3 at)
    {
        Vector3 way = at - place;
        float x = Vector3.Dot(way, right) * pixelsPerUnit + pixels.X / 2, y = Vector3.Dot(way, up) * pixelsPerUnit + pixels.Y / 2;
        return (right * (MathF.Round(x) - x) + up * (MathF.Round(y) - y)) / pixelsPerUnit;
    }

    /// <summary>Whether things that rest, and whose rows run in this direction, may be moved onto the pixels.</summary>
    public bool CanAlign(Vector3 direction) => IsFlat && IsStill && IsUpright(direction);

    /// <summary>Whether a direction runs along the rows or columns of pixels.</summary>
    public bool IsUpright(Vector3 direction)
    {
        float x = MathF.Abs(Vector3.Dot(direction, right)), y = MathF.Abs(Vector3.Dot(direction, up));
        return MathF.Min(x, y) < MathF.Max(x, y) * .0005f;
    }
}
