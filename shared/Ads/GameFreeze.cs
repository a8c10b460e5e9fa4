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

    public GameFreeze()
    {
        (timeScale, wasSilent) = (world.Clock.TimeScale, world.Audio.Paused);
        // Keys reach the game through its controls. Without them they would press what is shown instead.
        Stop<SeatControl>();
        Stop<Camera>();
        Stop<Canvas>();
        (world.Clock.TimeScale, world.Audio.Paused) = (0, true);
    }

    public void Thaw()
    {
        (world.Clock.TimeScale, world.Audio.Paused) = (timeScale, wasSilent);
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
