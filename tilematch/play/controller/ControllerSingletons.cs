namespace Quillster.Mahjong.Game.Controller;

/// <summary>Finds the controllers of the running game.</summary>
public static class ControllerSingletons
{
    private static ControllerRegistry Registry => World.Current.Service<ControllerRegistry>();

    public static T Instance<T>() where T : BaseController => (T)(Registry.Find(typeof(T).Name) ?? throw new InvalidOperationException($"Missing {typeof(T).FullName}"));

    /// <summary>The controller of a kind of bomb or booster tile. All booster tiles share one.</summary>
    public static BaseController Instance(string typeName)
    {
        string kind = typeName.EndsWith(BoosterTile.TYPE_SUFFIX, StringComparison.Ordinal) ? nameof(BoosterTile) : typeName;
        return Registry.Find(kind + "Controller") ?? throw new InvalidOperationException($"Cannot get controller for {typeName}");
    }
}
