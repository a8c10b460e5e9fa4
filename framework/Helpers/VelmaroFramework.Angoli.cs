using System.Numerics;

public static partial class VelmaroFramework
{
    private const float Degrees = 180 / MathF.PI;

    /// <summary>
    /// The turn from one direction to another around an axis, in degrees. Counter-clockwise it is 0 up to 360, clockwise it is above 0 up to 360:
    /// for equal directions the clockwise way is a whole turn.
    /// </summary>
    public static float Angle360(Vector3 from, Vector3 to, Vector3 axis, bool antiorario = false)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        float angle = lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * Degrees;
        if (angle > 0 && Vector3.Dot(axis, Vector3.Cross(from, to)) < 0) angle = 360 - angle;
        return antiorario ? angle : 360 - angle;
    }

    /// <summary>From 0..360 to -180..180.</summary>
    public static float Angolo360ToSigned(float angolo) => angolo > 180 ? angolo - 360 : angolo;

    /// <summary>From -180..180 to 0..360.</summary>
    public static float AngoloSignedTo360(float angolo) => angolo < 0 ? angolo + 360 : angolo;
}
