using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>
/// Lets the whole program stand still: nothing of it is seen, heard or pressed, and its time stops. What was off before stays off afterwards.
/// </summary>
internal sealed class GameFreeze
{
    private readonly World world = World.Current;
    private readonly List<Component> stopped = [];
    private readonly float timeScale;
    private readonly bool wasSilent;
    private readonly IDisposable input;

    public GameFreeze()
    {
        (timeScale, wasSilent) = (world.Clock.TimeScale, world.Audio.Paused);
        // The hub keeps people's hands off while it changes scenes, but what is shown now has to be closed.
        input = world.Input.Lend();
        Stop<Camera>();
        Stop<Canvas>();
        (world.Clock.TimeScale, world.Audio.Paused) = (0, true);
    }

    public void Thaw()
    {
        (world.Clock.TimeScale, world.Audio.Paused) = (timeScale, wasSilent);
        input.Dispose();
        foreach (Component component in stopped)
            if (component.IsAlive) component.Enabled = true;
    }

    private void Stop<T>() where T : Component
    {
        foreach (T component in world.FindAll<T>())
        {
            if (!component.Enabled) continue;
            component.Enabled = false;
            stopped.Add(component);
        }
    }
}
