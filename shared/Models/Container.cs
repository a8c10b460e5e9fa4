using System.Reflection;
using Doravix.Engine;

namespace Harrowmint.Shared.Models;

/// <summary>The saved models of which there is one each: who asks for a kind gets the one that the program has registered for it.</summary>
public sealed class Container
{
    private readonly Dictionary<Type, object?> singletons = [];
    private readonly Dictionary<Type, Type> singletonInterfaces = [];

    public static Container instance => World.Nearest!.Service<Container>();

    /// <summary>Several kinds may be served by one implementation, and then share its object.</summary>
    public void RegisterSingleton<T_Interface, T_Implementation>() where T_Interface : class where T_Implementation : class, T_Interface
    {
        singletons.TryAdd(typeof(T_Implementation), null);
        singletonInterfaces.Add(typeof(T_Interface), typeof(T_Implementation));
    }

    /// <summary>Makes the object when it is first asked for. May be called from any thread.</summary>
    public T_Interface GetInstance<T_Interface>() where T_Interface : class
    {
        lock (singletons)
        {
            Type implementation = singletonInterfaces[typeof(T_Interface)];
            return (T_Interface)(singletons[implementation] ??= Create(implementation));
        }
    }

    private static object Create(Type type) =>
        Activator.CreateInstance(type, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DoNotWrapExceptions, null, [], null)!;
}
