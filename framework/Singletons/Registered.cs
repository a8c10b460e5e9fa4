using Doravix.Engine;

/// <summary>Where a world keeps its one live component of a type.</summary>
public sealed class Registered<T> where T : Component
{
    private T? component;

    public T? Live { get => component.OrNone(); set => component = value; }

    /// <summary>Registers the first of its kind. A second one ends, together with its whole object.</summary>
    internal static void Register(T candidate)
    {
        Registered<T> place = candidate.World.Service<Registered<T>>();
        if (place.Live is { } first && first != candidate)
        {
            candidate.GameObject.Destroy();
            return;
        }
        place.Live = candidate;
        GameObject survivor = candidate.GameObject.Parent ?? candidate.GameObject;
        survivor.Scene = "";
    }
}
