using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class FollowingTests
{
    private readonly World world = new();
    private readonly GameObject leader = new("leader"), thing = new("thing");

    [Fact]
    public void The_body_of_a_snake_goes_the_same_way_a_fixed_time_later()
    {
        var way = new List<Vector3>();
        thing.Add(new SeguiCatenaFisso { target = leader.Transform, frameDiDistacco = 5 });
        for (int i = 0; i < 20; i++)
        {
            leader.Transform.Position = new(i * i, -i, 0);
            way.Add(leader.Transform.Position);
            world.Step();
            // Five physics steps are six frames.
            Assert.Equal(i < 6 ? Vector3.Zero : way[i - 6], thing.Transform.Position);
        }
        thing.Get<SeguiCatenaFisso>()!.SvuotaLista();
        leader.Transform.Position = new(-50, 0, 0);
        Vector3 before = thing.Transform.Position;
        Steps(5);
        Assert.Equal(before, thing.Transform.Position);
    }

    [Fact]
    public void A_shadow_stays_below_and_upright_hides_with_its_target_and_ends_with_it()
    {
        thing.Transform.SetParent(leader.Transform);
        thing.Transform.Position = new(0, -1, 0);
        SpriteRenderer look = thing.Add(new SpriteRenderer());
        var other = new GameObject("other shadow");
        other.Add(new Segui { target = leader.Transform, isShadow = true });
        other.Add(new SpriteRenderer());
        thing.Add(new Segui { isShadow = true });
        world.Step();
        leader.Transform.Angle = 90;
        leader.Transform.Position = new(3, 3, 0);
        world.Step();
        Assert.True(Vector3.Distance(new(3, 2, 0), thing.Transform.Position) < 1e-4f);
        Assert.Equal(0, thing.Transform.Angle, 3);
        leader.SetActive(false);
        world.Step();
        Assert.False(other.Need<SpriteRenderer>().Enabled);
        leader.SetActive(true);
        world.Step();
        Assert.True(other.Need<SpriteRenderer>().Enabled && look.Enabled);
        leader.Destroy();
        Steps(2);
        Assert.False(other.IsAlive);
    }

    [Theory]
    [InlineData(Asse.X, false, -1, 0)]
    [InlineData(Asse.Y, true, 1, 0)]
    [InlineData(Asse.Z, true, 1, 0)]
    public void Turns_an_axis_towards_its_target_or_away_from_it(Asse axis, bool towards, float x, float y)
    {
        leader.Transform.Position = new(5, 0, 0);
        thing.Add(new LookAt { target = leader.Transform, asseLocalUp = axis, invertiAsse = towards });
        world.Step();
        Transform t = thing.Transform;
        Vector3 turned = axis switch { Asse.X => t.Right, Asse.Y => t.Up, _ => t.Forward };
        Assert.True(Vector3.Distance(new(x, y, 0), turned) < 1e-4f);
    }

    [Theory]
    [InlineData(5, 1.5f)]
    [InlineData(10, 2)]
    [InlineData(12, 1)]
    public void Its_size_depends_on_its_height(float height, float size)
    {
        thing.Add<ScalaInBaseAdAltezza>();
        thing.Transform.Position = new(0, height, 0);
        world.Step();
        Assert.Equal(new Vector3(size), thing.Transform.LocalScale);
    }

    [Fact]
    public void A_board_fits_every_screen_and_things_stay_at_its_edges()
    {
        GameObject eye = new("eye") { Tag = Camera.MainTag };
        Camera camera = eye.Add<Camera>();
        eye.Add(new AspectRatioFitter3D { quadratoDaTenereNellaVista = thing.Add(new SpriteRenderer { Area = new(10, 10) }) });
        leader.Transform.Position = new(0, 2, 0);
        leader.Add(new AncoraAiBordi { right = true, offset = new(-1, 0, 0), StartOrder = 1 });
        foreach (float height in new[] { 1920f, 1440 })
        {
            world.Screen.Resize(height, 1);
            Steps(2);
            Assert.Equal(5 * height / Screen.Width, camera.HalfHeight, 3);
            Assert.True(Vector3.Distance(new(4, 2, 0), leader.Transform.Position) < 1e-3f);
        }
    }

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
