using System.Numerics;
using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix.Loader;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>The whole program after its start, and a finger to press it.</summary>
internal static class Hub
{
    public static Controller Open(World world, IReadOnlyList<Gioco>? games = null)
    {
        // Whoever has started it before is not asked anything.
        world.Preferences.SetInt(Controller.STARTS_PREF, 1);
        // The tests press what they read, whatever the machine speaks.
        world.Service<SimulaLinguaggio>().lingua = SystemLanguage.English;
        LoaderTemplate.Start(world, () => games ?? GameCollection.All);
        Assert.True(HeadlessHost.Run(world, static () => Controller.IsCreato && !LoaderView.instance!.loaderCover.IsActive, 5));
        HeadlessHost.Run(world, 1);
        return Controller.Instance!;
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
