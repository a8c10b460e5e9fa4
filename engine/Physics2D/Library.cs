global using RawBody = nkast.Aether.Physics2D.Dynamics.Body;
global using RawBodyType = nkast.Aether.Physics2D.Dynamics.BodyType;
global using RawContact = nkast.Aether.Physics2D.Dynamics.Contacts.Contact;
global using RawFixture = nkast.Aether.Physics2D.Dynamics.Fixture;
global using RawVector = nkast.Aether.Physics2D.Common.Vector2;
global using RawWorld = nkast.Aether.Physics2D.Dynamics.World;
using System.Numerics;

namespace Doravix.Engine;

/// <summary>Between the library's types, which are called Raw here, and ours.</summary>
internal static class Library
{
    public const float Degrees = 180 / MathF.PI;

    public static RawVector Raw(this Vector2 v) => new(v.X, v.Y);
    /// <summary>One body whose figures are none would take all others along: the solver works out everything together.</summary>
    public static bool IsFinite(this Vector2 v) => float.IsFinite(v.X) && float.IsFinite(v.Y);

    public static Vector2 Ours(this RawVector v) => new(v.X, v.Y);
}
