using Doravix.Engine;

/// <summary>A component that a scene places once and everybody can reach. It survives changes of scenes.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    public static bool IsCreato => World.Exists && World.Current.Service<Registered<T>>().Live is not null;

    /// <summary>The live one, or null with a warning.</summary>
    public static T? Instance
    {
        get
        {
            T? live = World.Current.Service<Registered<T>>().Live;
            if (live is null) EngineLog.Warning("Singleton not found! I'm continuing anyway.");
            return live;
        }
    }

    protected override void Created() => Registered<T>.Register((T)this);
}
