/*
 * Checks that a hold of .05 s stops Time completely, and that .1 s afterwards count double again,
 * giving .2.
 */
namespace Doravix.Engine.Tests;

public sealed class ClockHoldTests
{
    [Fact]
    public void A_held_moment_lasts_and_time_goes_on_as_before()
    {
        var world = new World(1);
        world.Clock.TimeScale = 2;
        world.Clock.Hold(.05f);
        HeadlessHost.Run(world, .05);
        Assert.Equal(0, world.Clock.Time);
        HeadlessHost.Run(world, .1);
        Assert.Equal(.2, world.Clock.Time, 3);
    }
}
