/*
 * Checks that camera views and the ground behind them fit the screen after a banner appears or the
 * window changes. Each test changes the screen and runs a few frames before it measures.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

public sealed class GameCameraTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    public void Views_take_their_part_of_what_a_banner_leaves(float banner)
    {
        var world = new World(1);
        Camera whole = GameCamera.Add(new("Game"), new(10, 20), Palette.Mint);
        Camera red = HalfField.AddView(new("Red"), Giocatore.ROSSO, new(10, 10), Palette.Mint).View!;
        Camera blue = HalfField.AddView(new("Blue"), Giocatore.BLU, new(10, 10), Palette.Mint).View!;
        world.Screen.Footer = banner;
        HeadlessHost.Run(world, .1f);

        // A banner of a tenth of the height gives an edge of .1 and a middle of .55: red gets .1
        // to .55, blue .55 to 1.
        float edge = banner / world.Screen.Height, middle = (1 + edge) / 2;
        Assert.Equal(new(new(0, edge), Vector2.One), whole.Viewport);
        Assert.Equal((edge, middle), (red.Viewport.Min.Y, red.Viewport.Max.Y));
        Assert.Equal((middle, 1), (blue.Viewport.Min.Y, blue.Viewport.Max.Y));
    }

    /// <summary>A field that only its height limits keeps its scale while the window gets wider.</summary>
    [Fact]
    public void The_ground_reaches_both_edges_of_a_window_that_was_pulled()
    {
        var world = new World(1);
        world.Screen.Resize(Screen.MaxHeight, 1);
        Camera view = GameCamera.Add(new("Game"), new(5, 20), Palette.Mint);
        SpriteRenderer ground = GameGround.Add(view, Pattern.Dots);
        // The ground must have been fitted to the first window, or the second size would prove
        // nothing about following a change.
        HeadlessHost.Run(world, .1f);
        world.Screen.Resize(Screen.MinHeight, 1);
        HeadlessHost.Run(world, .1f);
        Assert.Equal(view.HalfSize.X * 2, ground.Bounds.Width, 3);
    }
}
