/*
 * Shakes an object with Shaker and measures how far it strays from its resting place, which should
 * equal the current intensity. Intensity comes from single hits, from a constant value or from
 * VolumeShaker objects in reach. Volumes become known through a search or by announcing
 * themselves, and the tests go through these ways and the moments of joining and leaving. A step
 * of the world applies one frame of shaking.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class ShakerTests
{
    private readonly World world = new();
    private readonly GameObject thing = new("thing");

    private Vector3 Place => thing.Transform.LocalPosition;

    [Fact]
    public void Hits_add_up_fade_and_leave_the_object_where_it_was()
    {
        thing.Transform.Position = Vector3.One;
        Shaker shaker = thing.Add(new Shaker());
        world.Step();
        Assert.Equal(Vector3.One, Place);
        shaker.OneShot(.8f, .15f);
        shaker.OneShot(.8f, .05f);
        world.Step();
        // The two hits of .8 add up to 1.6 but are capped at 1.
        Assert.Equal(1, shaker.intensita);
        Assert.Equal(1, Vector3.Distance(Vector3.One, Place), 3);
        Steps(5);
        // Six frames are .1 s: the hit of .05 s is over and the one of .15 s is still fading.
        Assert.InRange(shaker.intensita, .01f, .7f);
        Assert.Equal(shaker.intensita, Vector3.Distance(Vector3.One, Place), 3);
        Steps(10);
        Assert.Equal(Vector3.One, Place);
    }

    [Fact]
    public void Follows_who_moves_the_object_and_stops_at_its_place()
    {
        Shaker shaker = thing.Add(new Shaker { usaCostante = true, intensitaCostante = .5f });
        Steps(3);
        thing.Transform.Position = new(10, 0, 0);
        Steps(3);
        // The move made from outside becomes the new resting place, and the shake of .5 is
        // measured from there.
        Assert.Equal(.5f, Vector3.Distance(new(10, 0, 0), Place), 3);
        shaker.Disattiva();
        // A hit on a switched-off shaker must leave no trace.
        shaker.OneShot(1, 1);
        Steps(3);
        Assert.Equal(new(10, 0, 0), Place);
        shaker.Attiva();
        Steps(3);
        thing.SetActive(false);
        // Switching the object off puts it back at once, with no step in between; otherwise it
        // would stay frozen off its place.
        Assert.Equal(new(10, 0, 0), Place);
    }

    [Fact]
    public void Feels_the_volumes_that_reach_it()
    {
        Shaker shaker = thing.Add(new Shaker { usaVolumi = true, metodoRicercaVolumi = Shaker.TipoRicercaVolumi.Observer });
        GameObject near = new("near"), far = new("far");
        near.Add(new VolumeShaker { mandaEventiObserver = true, raggio = 2, curvaFalloff = CurvaAnimazione.LineareInversa() }).Transform.Position = new(1, 0, 0);
        far.Add(new VolumeShaker { mandaEventiObserver = true, raggio = 2 }).Transform.Position = new(3, 0, 0);
        world.Step();
        // A volume gives .5 at its centre; at distance 1 of a radius of 2 the falling line halves
        // that to .25. The far one, at 3, lies out of reach.
        Assert.Equal(.25f, shaker.intensita, 3);
        near.SetActive(false);
        world.Step();
        Assert.Equal(0, shaker.intensita);
    }

    [Theory]
    [InlineData(Shaker.TipoRicercaVolumi.Manuale, 0, 0)]
    [InlineData(Shaker.TipoRicercaVolumi.Continua, 0, .5f)]
    [InlineData(Shaker.TipoRicercaVolumi.Observer, .5f, .5f)]
    public void A_volume_that_comes_later_is_heard_of_or_looked_for(Shaker.TipoRicercaVolumi how, float atOnce, float later)
    {
        Shaker shaker = thing.Add(new Shaker { usaVolumi = true, metodoRicercaVolumi = how, modificatoreIntensita = Vector3.Zero });
        world.Step();
        VolumeShaker volume = new GameObject("volume").Add(new VolumeShaker { mandaEventiObserver = true });
        world.Step();
        Assert.Equal(atOnce, shaker.intensita, 3);
        // 61 steps are just over a second, time enough for the continuous search to look again;
        // the manual one still knows nothing until CercaVolumi is called.
        Steps(61);
        Assert.Equal(later, shaker.intensita, 3);
        shaker.CercaVolumi();
        world.Step();
        Assert.Equal(.5f, shaker.intensita, 3);
        volume.attivo = false;
        world.Step();
        Assert.Equal(0, shaker.intensita);
    }

    [Theory]
    [InlineData(VolumeShaker.TipoNotificaRegister.Started, VolumeShaker.TipoNotificaUnregister.Destroyed, "110")]
    [InlineData(VolumeShaker.TipoNotificaRegister.Enabled, VolumeShaker.TipoNotificaUnregister.Disabled, "100")]
    [InlineData(VolumeShaker.TipoNotificaRegister.Manuale, VolumeShaker.TipoNotificaUnregister.Manuale, "000")]
    public void A_volume_tells_of_itself_when_it_is_asked_to(VolumeShaker.TipoNotificaRegister comes, VolumeShaker.TipoNotificaUnregister goes, string expected)
    {
        Shaker shaker = thing.Add(new Shaker { metodoRicercaVolumi = Shaker.TipoRicercaVolumi.Observer });
        VolumeShaker volume = new GameObject("volume").Add(new VolumeShaker { mandaEventiObserver = true, notificaRegister = comes, notificaUnregister = goes });
        world.Step();
        string known = $"{shaker.listaVolumi.Count}";
        volume.GameObject.SetActive(false);
        known += shaker.listaVolumi.Count;
        volume.GameObject.SetActive(true);
        volume.GameObject.Destroy();
        world.Step();
        Assert.Equal(expected, known + shaker.listaVolumi.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_good_hit_moves_the_picture_by_at_most_ten_units_of_the_screen(bool flat)
    {
        thing.Tag = Camera.MainTag;
        thing.Transform.Position = new(0, 0, -20);
        Camera camera = thing.Add(new Camera { Orthographic = flat, HalfHeight = 30 });
        Shaker shaker = thing.Add(Shaker.OnScreen());
        shaker.usaCostante = true;
        shaker.intensitaCostante = .5f;
        // Taken before the first step, so it is the picture at rest that later frames are compared
        // with.
        Vector2 rest = camera.ToScreen(Vector3.Zero);
        float furthest = 0;
        for (int i = 0; i < 60; i++)
        {
            world.Step();
            furthest = MathF.Max(furthest, Vector2.Distance(rest, camera.ToScreen(Vector3.Zero)));
        }
        // The camera itself shakes, so the world's origin wanders on the screen. The same limits
        // must hold for a flat camera and for one with perspective 20 units away.
        Assert.InRange(furthest, 8, 10.1f);
    }

    private void Steps(int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }
}
