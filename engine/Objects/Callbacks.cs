using System.Collections.Concurrent;
using System.Reflection;

namespace Doravix.Engine;

/// <summary>Which per-frame callbacks a component type really has, found out once, so that empty ones are never called.</summary>
[Flags]
internal enum Callbacks { None = 0, Frame = 1, LateFrame = 2, PhysicsStep = 4 }

internal static class CallbackTable
{
    private static readonly ConcurrentDictionary<Type, Callbacks> known = new();

    public static Callbacks Of(Type type) => known.GetOrAdd(type, static t =>
        Has(t, nameof(Component.Frame), Callbacks.Frame) | Has(t, nameof(Component.LateFrame), Callbacks.LateFrame) | Has(t, nameof(Component.PhysicsStep), Callbacks.PhysicsStep));

    private static Callbacks Has(Type type, string method, Callbacks flag) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])!.DeclaringType == typeof(Component) ? Callbacks.None : flag;
}
