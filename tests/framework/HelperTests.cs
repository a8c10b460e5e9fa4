/*
 * Checks the helper methods for vectors, numbers, text, boxes, random choice, versions and delayed
 * actions. Most tests call a helper and compare the result, with cases chosen at ties, empty input
 * and the ends of ranges. Tests of random helpers either check a rule that holds for each draw or
 * count many draws and accept a band around the expected share. Only the delayed action needs the
 * world to be stepped.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class HelperTests
{
    private readonly World world = new(3);

    [Theory]
    [InlineData(Asse.X, 0, 2, 3)]
    [InlineData(Asse.Y, 1, 0, 3)]
    [InlineData(Asse.Z, 1, 2, 0)]
    public void An_axis_is_found_twice_in_optimised_code(Asse axis, float x, float y, float z) =>
        Assert.Equal((new Vector3(1, 2, 3) - new Vector3(x, y, z), new Vector3(x, y, z)), Split(new(1, 2, 3), axis));

    /// <summary>
    /// AggressiveOptimization has the JIT optimise this method on its first call instead of
    /// starting with quick, unoptimised code, so the two axis helpers are tested together in that
    /// form. Their results add up to the original place.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static (Vector3 Along, Vector3 Across) Split(Vector3 place, Asse axis)
    {
        Vector3 across = place.AzzeraAsse(axis), along = axis.ToVector3();
        return (along * place, across);
    }

    /// <summary>
    /// Halves go up, also below zero: 2.5 gives 3 and −2.5 gives −2. The sign of the size does not
    /// matter: 3 / 2 = 1.5 goes to 2, times 2 is 4. A size of 0 returns the number unchanged.
    /// </summary>
    [Theory]
    [InlineData(2.5f, 1, TipoSnap.Snap, 3)]
    [InlineData(-2.5f, 1, TipoSnap.Snap, -2)]
    [InlineData(-2.4f, 1, TipoSnap.Floor, -3)]
    [InlineData(2.1f, 1, TipoSnap.Ceil, 3)]
    [InlineData(3, -2, TipoSnap.Snap, 4)]
    [InlineData(4, 2, TipoSnap.Ceil, 4)]
    [InlineData(5, 0, TipoSnap.Snap, 5)]
    public void A_grid_takes_what_is_near(float place, float size, TipoSnap how, float expected) => Assert.Equal(expected, place.Snap(size, how));

    /// <summary>
    /// Clockwise is 360 minus the counterclockwise angle, so equal directions give 0 one way and
    /// 360 the other.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true, 90)]
    [InlineData(0, 1, false, 270)]
    [InlineData(0, -1, true, 270)]
    [InlineData(1, 0, true, 0)]
    [InlineData(1, 0, false, 360)]
    public void Whole_turns_are_measured_from_the_right(float x, float y, bool counterClockwise, float expected) =>
        Assert.Equal(expected, VelmaroFramework.Angle360(Vector3.UnitX, new(x, y, 0), Vector3.UnitZ, counterClockwise), 3);

    [Fact]
    public void Each_component_of_a_vector_is_changed_alone()
    {
        Vector3 v = new(1, 2, 3);
        Vector2 flat = new(1, 2);
        // The expected lists rely on GetValues yielding X, Y, Z in that order. A Vector2 has no Z,
        // so for that axis the tests below expect flat unchanged.
        Assert.Equal([new(-1, 2, 3), new(1, -2, 3), new(1, 2, -3)], Enum.GetValues<Asse>().Select(axis => v.InvertiComponente(axis)));
        Assert.Equal([v.InvertiX(), v.InvertiY(), v.InvertiZ()], Enum.GetValues<Asse>().Select(axis => v.InvertiComponente(axis)));
        Assert.Equal([new(-1, 2), new(1, -2), flat], Enum.GetValues<Asse>().Select(axis => flat.InvertiComponente(axis)));
        Assert.Equal([new(5, 2, 3), new(1, 6, 3), new(1, 2, 7)], Enum.GetValues<Asse>().Select(axis => v.Aggiungi(axis, 4)));
        Assert.Equal([new(5, 2), new(1, 6), flat], Enum.GetValues<Asse>().Select(axis => flat.Aggiungi(axis, 4)));
        Assert.Equal([new(9, 2), new(1, 9), flat], Enum.GetValues<Asse>().Select(axis => flat.Modifica(axis, 9)));
        // Limits one component to 1.5–2.5: x rises from 1 to 1.5, y = 2 already fits and leaves v
        // as it was, z falls from 3 to 2.5.
        Assert.Equal([new(1.5f, 2, 3), v, new(1, 2, 2.5f)], Enum.GetValues<Asse>().Select(axis => v.Limita(axis, 1.5f, 2.5f)));
        Assert.Equal(new(0, .5f, 1), new Vector3(-1, .5f, 2).ClampaComponenti());
        Assert.Equal((new(1, 2, 1), new Vector2(1, 1)), (v.ClampaZ(), flat.ClampaY()));
        Assert.Equal(new(-3, 8), new Vector2(3, -2).Moltiplica(new(-1, -4)));
    }

    [Fact]
    public void Of_two_places_equally_far_the_second_counts()
    {
        // Both have x = 1, so the X entries below show the tie, which goes to the second place for
        // the larger and for the smaller alike.
        Vector3 one = new(1, 2, 7), two = new(1, 5, 3);
        Assert.Equal([two, two, one], Enum.GetValues<Asse>().Select(axis => VelmaroFramework.PrendiPosizioneConCoordinataMaggiore(one, two, axis)));
        Assert.Equal([two, one, two], Enum.GetValues<Asse>().Select(axis => VelmaroFramework.PrendiPosizioneConCoordinataMinore(one, two, axis)));
        Assert.Equal([1, 5, 7], Enum.GetValues<Asse>().Select(axis => VelmaroFramework.PrendiCoordinataMaggiore(one, two, axis)));
        Assert.Equal([1, 2, 3], Enum.GetValues<Asse>().Select(axis => VelmaroFramework.PrendiCoordinataMinore(one, two, axis)));
        Assert.Equal(new(1, 3.5f, 5), one.PuntoMedio(two));
        // The means are (2 + 5 + 2) / 3 = 3 and (7 + 3 + 2) / 3 = 4. An empty array gives zero,
        // not a division by nothing.
        Assert.Equal((new(1, 3, 4), Vector3.Zero), (new[] { one, two, new(1, 2, 2) }.Centroide(), Array.Empty<Vector3>().Centroide()));
        Assert.Equal(5, new Linea(one, two).lunghezza);
    }

    [Fact]
    public void Numbers_are_told_apart()
    {
        // −7 leaves a remainder of −1 and Modulo returns its size, 1, not the floored 2. With
        // bounds the wrong way round, as in Limita(4, 3), the upper one wins.
        Assert.Equal((1, 3, 3), ((-7f).Modulo(3), 5f.Clamp(1, 3), 5f.Limita(4, 3)));
        // Zero counts as having the opposite sign to 3, and a negative odd number is still odd.
        Assert.Equal((true, false, true), (0f.HaSegnoOpposto(3), (-1f).HaSegnoOpposto(-7), (-3).IsDispari()));
        Vector3 place = new(1, 2, 3), near = new(1.05f, 2.05f, 3.2f);
        Assert.Equal((false, true), (place.IsUgualeApprossivamente(near), place.IsUgualeApprossivamente(near, .1f, .1f, .3f)));
        // The places are about .212 apart, between the two tolerances.
        Assert.Equal((true, false), (place.IsUgualeApprossivamente(near, .25f), place.IsUgualeApprossivamente(near, .2f)));
        // Each axis has its own grid size: rounding up gives (2, 4, 10), and UnitY takes 1 off the
        // middle.
        Assert.Equal(new(2, 3, 10), new Vector3(1.2f, 3.4f, 7).Snap(2, 1, 5, TipoSnap.Ceil) - Vector3.UnitY);
        Assert.Equal(Direzione.Right, Direzione.Left.Inverso());
        Assert.Equal(Direzione.Back, Direzione.Front.Inverso());
    }

    /// <summary>
    /// Separators at the end vanish instead of leaving a dash, and text made of nothing else
    /// becomes empty.
    /// </summary>
    [Theory]
    [InlineData("a,,b,", "a-b")]
    [InlineData(",,", "")]
    public void Runs_of_separators_become_one(string text, string expected) => Assert.Equal(expected, text.Replace([','], "-"));

    /// <summary>
    /// The ceiling of 3 is never reached: looping goes 2, 0, 2, while Clamp stays at 2.
    /// </summary>
    [Fact]
    public void Counters_stop_or_start_again_before_their_ceiling()
    {
        int looping = 2, clamped = 2;
        Assert.Equal(0, VelmaroFramework.Incrementa(ref looping, 3));
        Assert.Equal(2, VelmaroFramework.Decrementa(ref looping, 3));
        Assert.Equal(2, VelmaroFramework.Incrementa(ref clamped, 3, VelmaroFramework.TipoIncremento.Clamp));
    }

    [Fact]
    public void A_box_follows_its_marks_and_keeps_things_inside()
    {
        GameObject one = new("one"), two = new("two");
        var box = new Box(one.Transform, two.Transform);
        (one.Transform.Position, two.Transform.Position) = (new(3, 0, 5), new(1, 2, -1));
        box.Aggiorna();
        Assert.Equal(new Vector3(2, 1, 2), box.centro);
        Assert.Equal(new Vector3(3, 0, 5), new Vector3(9, -9, 9).ClampBox(box));
        Assert.False(box.IsPositionOutside(new(3, 2, 5)));
        Assert.True(box.IsPositionOutside(new(3.01f, 2, 5)));
    }

    [Fact]
    public void Random_places_keep_their_distances_or_stay_away()
    {
        Box small = new(0, 1, 0, 1), wide = new(0, 10, 0, 10);
        Vector3[] many = VelmaroFramework.RandomInsideBox(12, 2, wide);
        Assert.Equal(12, many.Length);
        for (int i = 0; i < many.Length; i++)
            for (int j = 0; j < i; j++) Assert.True(Vector3.Distance(many[i], many[j]) >= 2);
        // No two places in a unit box are 100 apart, so one comes back instead of the ten asked
        // for.
        Assert.Single(VelmaroFramework.RandomInsideBox(10, 100, small, 5));
        Vector3 free = VelmaroFramework.RandomInsideBox(new Vector3(5, 5, 0), 4, wide);
        Assert.True(Vector3.Distance(free, new(5, 5, 0)) > 4 && !wide.IsPositionOutside(free));
        // The farthest corner is about .71 from the middle, so a distance of 4 cannot be met, and
        // the answer is zero.
        Assert.Equal(Vector3.Zero, VelmaroFramework.RandomInsideBox(new Vector3(.5f, .5f, 0), 4, small));
    }

    [Fact]
    public void Places_are_spread_over_a_ball_and_over_its_surface()
    {
        Sfera ball = new(new(3, 0, 0), 2);
        float[] inside = [.. Enumerable.Range(0, 4000).Select(_ => Vector3.Distance(ball.origineSfera, VelmaroFramework.RandomInsideSphere(ball)))];
        Assert.True(inside.Max() <= 2.0001f);
        // Half as far from the middle there is an eighth of the room.
        Assert.InRange(inside.Count(distance => distance < 1), 420, 580);
        Vector3[] around = VelmaroFramework.RandomOnSphere(12, 1, ball);
        Assert.Equal(12, around.Length);
        Assert.All(around, place => Assert.Equal(2, Vector3.Distance(place, ball.origineSfera), 4));
        // A box mode with a ball for its region gives an empty result, not an exception.
        Assert.Empty(VelmaroFramework.GeneraPosizioniCasuali(3, 1, TipoPosizioneRandom.InsideBox, ball));
        // Here 5 comes back although it is the excluded number: the range leaves nothing else to
        // draw.
        Assert.Equal(5, VelmaroFramework.RandomEscludiNumero(5, 6, 5));
        Assert.DoesNotContain(6, Enumerable.Range(0, 100).Select(_ => VelmaroFramework.RandomEscludiNumero(5, 8, 6)));
    }

    /// <summary>
    /// The weights add up to 100, so 10,000 draws should give about 5000 and 2000; the bands are
    /// some four to five standard deviations wide on each side.
    /// </summary>
    [Fact]
    public void Weights_decide_how_often_a_value_is_drawn()
    {
        int[] counts = new int[3];
        for (int i = 0; i < 10_000; i++) counts[VelmaroFramework.ValoreCasuale([0, 1, 2], 50, 30, 20)]++;
        Assert.InRange(counts[0], 4800, 5200);
        Assert.InRange(counts[2], 1800, 2200);
    }

    [Fact]
    public void Every_order_of_a_shuffle_is_as_likely()
    {
        var orders = new Dictionary<string, int>();
        for (int i = 0; i < 6000; i++)
        {
            char[] letters = ['a', 'b', 'c'];
            letters.Mischia();
            string order = new(letters);
            orders[order] = orders.GetValueOrDefault(order) + 1;
        }
        Assert.Equal(6, orders.Count);
        // Each of the six orders is expected 1000 times, give or take about 29, so 120 is a little
        // over four standard deviations.
        Assert.All(orders.Values, n => Assert.InRange(n, 880, 1120));
    }

    /// <summary>
    /// The upper bound is exclusive, so a round is four draws from 5 to 8. The first draw of a
    /// round must also differ from the last of the round before; last starts at 0, outside the
    /// range, so the first round passes.
    /// </summary>
    [Fact]
    public void Each_number_comes_once_a_round_and_never_twice_in_a_row()
    {
        var numbers = new RandomizerNonRipete(5, 9);
        int last = 0;
        for (int round = 0; round < 200; round++)
        {
            int[] drawn = [numbers.Estrai(), numbers.Estrai(), numbers.Estrai(), numbers.Estrai()];
            Assert.NotEqual(last, drawn[0]);
            Assert.Equal([5, 6, 7, 8], drawn.Order());
            last = drawn[3];
        }
        var alone = new RandomizerNonRipete(0, 2);
        int first = alone.Estrai();
        // Marking the other number as drawn uses up the round and makes it the latest, so the next
        // draw must be first again. Marking it twice must change nothing.
        alone.SetNumeroComeGiaEstratto(1 - first);
        alone.SetNumeroComeGiaEstratto(1 - first);
        Assert.Equal(first, alone.Estrai());
    }

    /// <summary>
    /// Parts compare as numbers, so 10 beats 9 where text order would not. A missing part equals 0
    /// and outer spaces are ignored. In the last case x does not throw, and 3 against 4 decides.
    /// </summary>
    [Theory]
    [InlineData("2.10", "2.9.7", 1)]
    [InlineData("1.0", " 1.0.0 ", 0)]
    [InlineData("1.x.3", "1.0.4", -1)]
    public void Versions_are_compared_by_their_numbers(string one, string other, int expected) => Assert.Equal(expected, new Versione(one).CompareTo(new(other)));

    [Fact]
    public void An_action_for_the_next_frame_waits_for_it_and_ends_with_its_caller()
    {
        List<long> called = [];
        new GameObject("stays").Add(new Caller(called));
        Caller goes = new GameObject("goes").Add(new Caller(called));
        world.Step();
        Assert.Empty(called);
        // Destroyed between asking and the next frame, so its action must be dropped; the single 2
        // in the list comes from the object that stays.
        goes.GameObject.Destroy();
        world.Step();
        world.Step();
        Assert.Equal([2], called);
    }

    private sealed class Caller(List<long> called) : Component
    {
        protected override void Frame()
        {
            // The test on the frame count makes each caller ask just once, so the third step adds
            // nothing.
            if (World.Clock.FrameCount == 1) this.InvokeNextFrame(() => called.Add(World.Clock.FrameCount));
        }
    }
}
