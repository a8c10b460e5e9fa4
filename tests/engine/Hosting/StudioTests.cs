using System.Runtime.InteropServices;
using SkiaSharp;

namespace Doravix.Engine.Tests.Hosting;

/// <summary>What is hard to draw, on a real graphics device.</summary>
public sealed class StudioTests
{
    private const int Side = 64;

    [Fact]
    public void VastSpritesAndVastMeshesAreDrawnLikeAnyOther()
    {
        using var studio = new Studio();
        var world = new World();
        studio.Prepare(world, Side, Side);
        new GameObject("camera").Add(new Camera());
        GameObject ball = new("ball") { Transform = { LocalScale = new(1000) } };
        ball.Add(new SpriteRenderer { Picture = Picture.Figure("ball", k => k.Fill(Shape.Circle(0, 0, 40), Palette.Red)) });
        AssertFilled();
        ball.Destroy();
        for (int i = 0; i < 50; i++) new GameObject("tile").Add(new MeshRenderer { Mesh = Mesh.Sheet(new(1), 20, 20), Contour = .1f });
        new GameObject("lake").Add(new MeshRenderer { Mesh = Mesh.Sheet(new(100), 200, 200), Color = Palette.Red, IsLit = false });
        AssertFilled();
        world.Close();

        void AssertFilled()
        {
            world.Step();
            SKColor red = Palette.Red;
            foreach (int shade in MemoryMarshal.Cast<byte, int>(studio.Take(world, Side, Side))) Assert.Equal(red, new((byte)shade, (byte)(shade >> 8), (byte)(shade >> 16)));
        }
    }
}
