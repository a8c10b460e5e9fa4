/*
 * Loads scenes that are registered as templates and checks which root objects live and which are
 * active. The asynchronous way builds the scene switched off and waits for AttivaScena, while
 * CaricaScena has it active within the call. Removal shows after the next step.
 */
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class SceneTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_scene_is_held_back_until_it_may_join_or_replace_the_others(bool joins)
    {
        var world = new World();
        world.Templates.Register("Gioco", root => root.Child("part"));
        GameObject old = new("old") { Scene = "Loader" }, lasting = new("lasting");
        CaricatoreSceneAsync loader = VelmaroFramework.CaricaScenaAsync("Gioco", old.Add(new SortingGroup()), additiva: joins);
        bool refused = false;
        loader.AttivaScena(callbackFallimento: () => refused = true);
        // Asking before the scene is loaded calls the failure callback at once and does not spoil
        // the later activation.
        Assert.True(refused);
        world.Step();
        world.Step();
        GameObject scene = world.Roots.Single(r => r.Name == "Gioco");
        Assert.Equal((true, false, true), (loader.ScenaCaricata, scene.IsActive, old.IsAlive));
        loader.AttivaScena();
        world.Step();
        // Replacing removes old, which belongs to the scene Loader; lasting was given no scene and
        // survives both ways.
        Assert.Equal((true, joins, true, "Gioco"), (scene.IsActive, old.IsAlive, lasting.IsAlive, scene.Scene));
    }

    [Fact]
    public void A_scene_can_come_and_go_at_once()
    {
        var world = new World();
        world.Templates.Register("Gioco", root => root.Child("part"));
        VelmaroFramework.CaricaScena("Gioco", additiva: true);
        Assert.True(world.Roots.Single().IsActive);
        // Unloading a scene that is not there leaves the others alone.
        VelmaroFramework.UnloadScena("Menu");
        world.Step();
        Assert.Single(world.Roots);
        VelmaroFramework.UnloadScena("Gioco");
        world.Step();
        Assert.Empty(world.Roots);
    }
}
