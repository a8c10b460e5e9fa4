using System.Numerics;

namespace Doravix.Engine;

/// <summary>Turns in degrees. Euler angles are applied around z first, then x, then y.</summary>
public static class Rotations
{
    private const float Degrees = 180 / MathF.PI;

    public static Quaternion Turn(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees / Degrees / 2);
        return new(0, 0, sin, cos);
    }

    /// <summary>The turn around z, 0 to 360, of a rotation that stays in the plane.</summary>
    public static float AngleOf(Quaternion q)
    {
        float angle = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * Degrees;
        return angle < 0 ? angle + 360 : angle;
    }

    /// <summary>The angle at which a thing that points up points in a direction. All angles in the plane are measured so.</summary>
    public static float AngleOf(Vector2 direction) => MathF.Atan2(-direction.X, direction.Y) * Degrees;

    /// <summary>Where a thing that points up points at an angle: what <see cref="AngleOf(Vector2)"/> undoes.</summary>
    public static Vector2 DirectionOf(float angle)
    {
        (float sin, float cos) = MathF.SinCos(angle / Degrees);
        return new(-sin, cos);
    }

    /// <summary>Another direction, this much further counter-clockwise.</summary>
    public static Vector2 Rotate(Vector2 direction, float degrees) => Vector2.Transform(direction, Matrix3x2.CreateRotation(degrees * (MathF.PI / 180)));

    /// <summary>Turns a share of the shorter way towards a direction. Without a direction the angle stays.</summary>
    public static float TurnTowards(float angle, Vector2 direction, float share) =>
        direction == Vector2.Zero ? angle : angle + MathF.IEEERemainder(AngleOf(direction) - angle, 360) * share;

    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y / Degrees, degrees.X / Degrees, degrees.Z / Degrees);

    public static Vector3 ToEuler(Quaternion q)
    {
        float sin = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        Vector3 angles = MathF.Abs(sin) > .99999f
            ? new(MathF.CopySign(90, sin), MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * Degrees, 0)
            : new(MathF.Asin(sin) * Degrees, MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * Degrees,
                MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * Degrees);
        return new(Positive(angles.X), Positive(angles.Y), Positive(angles.Z));

        static float Positive(float a) => a < 0 ? a + 360 : a;
    }

    /// <summary>The shortest turn that brings one direction onto another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        float dot = Vector3.Dot(from, to);
        if (!float.IsFinite(dot)) return Quaternion.Identity;
        // Opposite directions leave the axis open: flat scenes want z.
        if (dot < -.99999f) return MathF.Abs(from.Z) < .9f ? new(0, 0, 1, 0) : new(1, 0, 0, 0);
        return Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + dot));
    }

    /// <summary>The turn from one rotation to another by the shorter way; factors outside 0 to 1 go beyond the ends.</summary>
    public static Quaternion SlerpUnclamped(Quaternion from, Quaternion to, float f)
    {
        float dot = Quaternion.Dot(from, to);
        if (dot < 0) (to, dot) = (-to, -dot);
        if (dot > .9995f) return Quaternion.Normalize(from + (to - from) * f);
        float angle = MathF.Acos(dot), sin = MathF.Sin(angle);
        return from * (MathF.Sin((1 - f) * angle) / sin) + to * (MathF.Sin(f * angle) / sin);
    }

    /// <summary>Looks along a direction with the head towards <paramref name="up"/>. A zero direction changes nothing.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f) return Quaternion.Identity;
        Vector3 z = Vector3.Normalize(forward), x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-8f) return FromTo(Vector3.UnitZ, z);
        x = Vector3.Normalize(x);
        Vector3 y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }
}
