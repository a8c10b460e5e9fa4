using System.Numerics;
using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>The whole hub with its menus, and a finger to press them.</summary>
internal static class Hub
{
    public static Controller Open(World world, IReadOnlyList<Gioco>? games = null)
    {
        ThreadUtil.Initialize();
        HubModels.Register(Container.instance);
        SharedTracking.Initialize(static () => new SessionTracking());
        new GameObject("Options").Add(new OpzioniManager());
        Controller hub = HubTemplate.Create();
        HubMenusTemplate.Create(hub, games ?? GameCollection.All);
        hub.Run(hub.InitializeCo());
        HeadlessHost.Run(world, 1);
        return hub;
    }

    /// <summary>Taps the control with this caption and waits for what it opens.</summary>
    public static void Tap(World world, string caption)
    {
        Component control = world.FindAll<IPointerTarget>().Cast<Component>().Last(c => c.Name.Equals(caption, StringComparison.OrdinalIgnoreCase));
        Tap(world, control.Get<UiBox>()!.ToScreen(Vector2.Zero));
    }

    public static void Tap(World world, Vector2 place)
    {
        Finger finger = world.Input.Press(place, FingerSource.Touch);
        HeadlessHost.Run(world, .05);
        world.Input.Release(finger);
        HeadlessHost.Run(world, .5);
    }
}
