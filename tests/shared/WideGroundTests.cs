/*
 * Checks that a ground picture drawn for a narrow window stays up while the one for a wider window
 * is still being drawn. The `mayDraw` gate holds the drawing back: open for the first picture,
 * shut while the list returns, then opened to let the swap happen. Everything runs through
 * `StudioThread`.
 */
using Doravix.Engine;
using Doravix.Engine.Tests.Hosting;
using Harrowmint.Shared.Views;

namespace Doravix.Shared.Tests;

public sealed class WideGroundTests(StudioThread thread) : IClassFixture<StudioThread>
{
    private const int Narrow = 90, Wide = 320, Height = 160;

    [Fact]
    public void A_list_that_comes_back_into_a_wider_window_is_never_without_its_ground() => thread.Run(studio =>
    {
        using var mayDraw = new ManualResetEventSlim(true);
        var world = new World();
        studio.Prepare(world, Narrow, Height);
        Canvas list = new GameObject("list").Add(new Canvas { Spreads = true });
        Image ground = WideGround.Add(list, Ground).GameObject.Need<Image>();
        world.Step();
        studio.Take(world, Narrow, Height);
        // The name contains the width, so a changed name means that the wider picture has arrived.
        string before = ground.Picture!.Name;

        list.GameObject.SetActive(false);
        world.Step();
        mayDraw.Reset();
        studio.Prepare(world, Wide, Height);
        list.GameObject.SetActive(true);
        // The wide drawing is stuck at the gate while these frames run, so it must happen on
        // another thread; on this one the call would hang.
        studio.Run(world, 5, Wide, Height);
        Assert.True(world.Pictures.IsReady);

        mayDraw.Set();
        // The drawing finishes in its own time, so this polls, for about five seconds at most.
        for (int i = 0; i < 1000 && ground.Picture.Name == before; i++)
        {
            Thread.Sleep(5);
            world.Step();
        }
        Assert.NotEqual(before, ground.Picture.Name);
        world.Close();

        Picture Ground(float width) => new(FormattableString.Invariant($"test/ground {width}"), width, Screen.MaxHeight, k =>
        {
            mayDraw.Wait();
            k.Fill(Shape.Box(0, 0, width, Screen.MaxHeight, 0), Palette.Red);
        });
    });
}
