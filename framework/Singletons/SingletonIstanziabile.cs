using Doravix.Engine;

/// <summary>A service component that comes into being when it is first asked for.</summary>
public abstract class SingletonIstanziabile<T> : Component where T : SingletonIstanziabile<T>, new()
{
    public static bool IsCreato => World.Exists && World.Current.Service<Registered<T>>().Live is not null;

    public static T Instance
    {
        get
        {
            Registered<T> place = World.Current.Service<Registered<T>>();
            return place.Live ??= World.Current.FindAll<T>().FirstOrDefault() ?? new GameObject(typeof(T).Name) { Scene = "" }.Add<T>();
        }
    }

    protected override void Created() => Registered<T>.Register((T)this);
}
