using System.Diagnostics.CodeAnalysis;

namespace Doravix.Engine;

/// <summary>A destroyed thing is still a reference. These calls treat it as the nothing it has become.</summary>
public static class Alive
{
    public static bool Exists([NotNullWhen(true)] this GameObject? it) => it is { IsAlive: true };
    public static bool Exists([NotNullWhen(true)] this Component? it) => it is { IsAlive: true };
    public static T? OrNone<T>(this T? it) where T : Component => it is { IsAlive: true } ? it : null;
}
