/*
 * Reads the viewports of a whole and a half view before and after a footer takes 100 from the
 * screen: the first must shrink to the area above it, the second must keep the upper half.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

public sealed class GameCameraTests
{
    [Fact]
    public void A_banner_makes_whole_views_smaller_and_leaves_halves_alone()
    {
        var world = new World(1);
        Camera whole = GameCamera.Add(new("Game"), new(10, 20), Palette.Mint);
        HalfField half = HalfField.AddView(new("Place"), Giocatore.BLU, new(10, 10), Palette.Mint);
        HeadlessHost.Run(world, .1f);
        Assert.Equal(Vector2.One, whole.Viewport.Size);
        Assert.Equal(new(new(0, .5f), Vector2.One), half.View!.Viewport);
        world.Screen.Footer = 100;
        HeadlessHost.Run(world, .1f);
        Assert.Equal(world.Screen.AboveFooter, whole.Viewport);
        // Without this the line above would also hold if the footer had moved nothing.
        Assert.NotEqual(Vector2.Zero, whole.Viewport.Min);
        Assert.Equal(new(new(0, .5f), Vector2.One), half.View.Viewport);
    }
}
