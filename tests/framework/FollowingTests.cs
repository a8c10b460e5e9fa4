/*
 * Tests components that place, turn, scale, hide or create objects in relation to others, to the
 * camera, the screen or the platform. Most tests attach one to thing, use leader as its target,
 * parent or camera, move something and step the world, because the components act during steps.
 * Both objects start at the origin, and each test case gets its own world. Where a test counts
 * steps, it checks when something happens as well as what.
 */
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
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
            // The square makes each frame's place and stride different, so a delay that is one
            // frame off shows up.
            leader.Transform.Position = new(i * i, -i, 0);
            way.Add(leader.Transform.Position);
            world.Step();
            // Five physics steps are six frames.
            Assert.Equal(i < 6 ? Vector3.Zero : way[i - 6], thing.Transform.Position);
        }
        thing.Get<SeguiCatenaFisso>()!.SvuotaLista();
        leader.Transform.Position = new(-50, 0, 0);
        Vector3 before = thing.Transform.Position;
        // Fewer steps than the delay of six frames: with its list emptied, the follower has to
        // wait where it is, whatever places were queued before.
        Steps(5);
        Assert.Equal(before, thing.Transform.Position);
    }

    [Fact]
    public void A_shadow_stays_below_and_upright_hides_with_its_target_and_ends_with_it()
    {
        // As a child, thing would swing round its parent: after a turn of 90 degrees its offset
        // (0, −1) would become (1, 0) and put it at (4, 3). The test wants (3, 2) and an angle of
        // 0.
        thing.Transform.SetParent(leader.Transform);
        thing.Transform.Position = new(0, -1, 0);
        SpriteRenderer look = thing.Add(new SpriteRenderer());
        var other = new GameObject("other shadow");
        other.Add(new Segui { target = leader.Transform, isShadow = true });
        // This renderer joins after Segui, the one on thing before it, so both orders have to
        // work.
        other.Add(new SpriteRenderer());
        // No target is given here, and thing still has to follow its parent.
        thing.Add(new Segui { isShadow = true });
        world.Step();
        leader.Transform.Angle = 90;
        leader.Transform.Position = new(3, 3, 0);
        world.Step();
        Assert.True(Vector3.Distance(new(3, 2, 0), thing.Transform.Position) < 1e-4f);
        Assert.Equal(0, thing.Transform.Angle, 3);
        leader.SetActive(false);
        world.Step();
        // The other shadow is no child of the leader, so hiding with it has to come from the
        // component, which switches the renderer off. For the same reason it must be destroyed
        // explicitly when the leader goes.
        Assert.False(other.Need<SpriteRenderer>().Enabled);
        leader.SetActive(true);
        world.Step();
        Assert.True(other.Need<SpriteRenderer>().Enabled && look.Enabled);
        leader.Destroy();
        Steps(2);
        Assert.False(other.IsAlive);
    }

    /// <summary>
    /// The target lies along +X. Despite its name, invertiAsse = true points the axis at the
    /// target, and false points it away, giving −1.
    /// </summary>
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

    /// <summary>
    /// With default settings, height 5 gives 1.5 and height 10 gives 2. Beyond that the size is not
    /// held at 2 but drops to 1, as 12 shows.
    /// </summary>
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
            // The board is 10 wide, so half the view's width is 5, and the half height follows
            // from the screen's proportions.
            Assert.Equal(5 * height / Screen.Width, camera.HalfHeight, 3);
            // The right edge stays at x = 5 for both heights and the offset takes 1 off, hence 4;
            // y keeps its own value of 2.
            Assert.True(Vector3.Distance(new(4, 2, 0), leader.Transform.Position) < 1e-3f);
        }
    }

    /// <summary>
    /// The first three modes bring x from 5 down to the limit of 1. Nessuno never applies it, so 5
    /// remains.
    /// </summary>
    [Theory]
    [InlineData(TipoUpdate.Frame, 1)]
    [InlineData(TipoUpdate.LateFrame, 1)]
    [InlineData(TipoUpdate.PhysicsStep, 1)]
    [InlineData(TipoUpdate.Nessuno, 5)]
    public void A_limit_holds_when_it_is_wanted(TipoUpdate when, float expected)
    {
        LimitaPosizione limit = thing.Add(new LimitaPosizione { maxLimit = Vector3.One, tipoUpdate = when });
        thing.Transform.Position = new(5, 0, 0);
        Steps(3);
        Assert.Equal(expected, thing.Transform.Position.X);
        // Switching the limit off must free the object in each mode, so 7 stays as set.
        limit.isAttivo = false;
        thing.Transform.Position = new(7, 0, 0);
        Steps(3);
        Assert.Equal(7, thing.Transform.Position.X);
    }

    [Fact]
    public void A_ruler_writes_its_measure_in_the_present_language()
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        // The first ruler has no ends and shows its default length with two decimals. The second
        // measures 3 between its objects, times 2, with one decimal: "6,0" with the German comma.
        Righello own = thing.Add(new Righello()), given = thing.Add(new Righello { uno = leader.Transform, due = thing.Transform, modificatore = 2, cifreDecimali = 1 });
        leader.Transform.Position = new(0, 3, 0);
        Steps(1);
        Assert.Equal(("2,00", "6,0"), (own.testoMisura, given.testoMisura));
        CultureInfo.CurrentCulture = before;
    }

    [Fact]
    public void Objects_come_and_go_by_platform_and_on_demand()
    {
        GameObject here = new("here"), elsewhere = new("elsewhere"), phone = new("phone");
        // Picks whichever of the three systems the test runs on, so the object must stay active;
        // First throws on any other system.
        here.Add(new AttivaSePlatform { attivaSe = new[] { OSPlatform.Linux, OSPlatform.Windows, OSPlatform.OSX }.First(RuntimeInformation.IsOSPlatform) });
        elsewhere.Add(new AttivaSePlatform { attivaSe = OSPlatform.FreeBSD });
        phone.Add(new DisattivaSePlatform());
        world.Templates.Register("star", _ => { });
        IstanziaRisorsa maker = thing.Add(new IstanziaRisorsa { nomeRisorsa = "star" });
        world.Screen.MaxFrameRate = 30;
        thing.Add(new SbloccaFPS { maxFPS = 45 });
        maker.Istanzia();
        Steps(3);
        // SbloccaFPS does not act at once: after three steps the rate is still 30, and the check
        // ten steps later finds 45.
        Assert.Equal((true, false, true, 30), (here.IsActive, elsewhere.IsActive, phone.IsActive, world.Screen.MaxFrameRate));
        Assert.True(maker.oggettoIstanziato!.IsAlive);
        maker.Distruggi();
        Steps(10);
        Assert.Equal((false, 45), (world.Roots.Exists(root => root.Name == "star"), world.Screen.MaxFrameRate));
    }

    [Fact]
    public void A_veil_fills_the_view_just_in_front_of_the_camera()
    {
        leader.Add(new Camera { Orthographic = false, FieldOfView = 60, Near = .3f });
        thing.Transform.SetParent(leader.Transform);
        thing.Add<AspectRatioScala>();
        world.Step();
        Assert.Equal(.301f, thing.Transform.LocalPosition.Z, 4);
        // Half the view's height at depth .301 is .301 × tan 30° = .1738; the width multiplies
        // that by the screen's proportions. The depth is .001 beyond the near plane, so the veil
        // is not clipped.
        float high = .1738f, wide = high * Screen.Width / world.Screen.Height;
        Assert.True(Vector3.Distance(new(wide, high, high), thing.Transform.LocalScale) < 1e-3f);
    }

    [Fact]
    public void A_thing_is_visible_as_long_as_one_camera_that_draws_it_sees_it()
    {
        var told = new List<string>();
        thing.Add(new SpriteRenderer { Area = Vector2.One });
        VisibileCallback sight = thing.Add(new VisibileCallback());
        sight.eventoOnVisible.Wire(() => told.Add("in"));
        sight.eventoOnInvisible.Wire(() => told.Add("out"));
        leader.Add(new Camera());
        GameObject other = new("other eye") { Transform = { Position = new(20, 0, 0) } }, page = new("page");
        other.Add(new Camera());
        // It looks there, but draws nothing else than its page.
        page.Add(new Camera { Scope = page, HalfHeight = 1000 });
        // At 0 the first camera sees it: "in". At 20 the other one does, so nothing is told. At 10
        // neither does: "out". Back at 20: "in". The page's huge view must not count, or "out"
        // would never come.
        foreach (float x in new[] { 0, 20, 10, 20 })
        {
            thing.Transform.Position = new(x, 0, 0);
            world.Step();
        }
        Assert.Equal(["in", "out", "in"], told);
    }

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
