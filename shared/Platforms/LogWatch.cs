using Doravix.Engine;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Platforms;

/// <summary>Passes on what is logged in its world, on the main thread, for as long as the world lives.</summary>
internal sealed class LogWatch(Action<LogLine> heard) : Component
{
    private bool isPassingOn;

    public static void Start(string name, Action<LogLine> heard) => new GameObject(name) { Scene = "" }.Add(new LogWatch(heard));

    protected override void Created() => EngineLog.Heard += Hear;
    protected override void Destroyed() => EngineLog.Heard -= Hear;

    private void Hear(LogLine line)
    {
        if (World.Nearest == World) ThreadUtil.RunOnMainThread(() => PassOn(line));
    }

    private void PassOn(LogLine line)
    {
        // A listener that fails is logged, which must not reach it again.
        if (isPassingOn) return;
        isPassingOn = true;
        try { heard(line); }
        catch (Exception fault) { Log.Exception(fault); }
        finally { isPassingOn = false; }
    }
}
