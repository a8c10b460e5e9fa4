/*
 * Checks that the prepared stretches of the underwater race can be swum, and that damage, ties,
 * the moving view and the bot behave. One test measures the stretches' geometry from their pooled
 * objects without playing; the others run a match and read the scores, which here hold the lives
 * left. Begin serves the tests that use the shared table, while the bot test opens a table of its
 * own for each seed.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Sottacqua;

namespace Doravix.Games.Duels.Tests;

public sealed class UnderwaterTests
{
    private readonly MatchTable table = new(UnderwaterGame.Gioco);

    /// <summary>The way from gate to gate touches no coral, and is short enough for a fish to keep up with the fastest view.</summary>
    [Fact]
    public void Every_stretch_can_be_passed_at_top_speed()
    {
        ControllerSottacqua game = Begin();
        // This is how many times faster the fish can swim than the view at its quickest. A way
        // through the gates may be longer than the stretch by less than this factor; at 1.5, a
        // stretch of 20 allows a way just under 30.
        float fastest = game.pesceRosso.velocitaMassima / game.intervalloVelocitaCamera.Y;
        PoolSystem[] all = [.. game.prefabBlocchiFacili, .. game.prefabBlocchiMedi, .. game.prefabBlocchiDifficili];
        Assert.True(all.Length >= 12);
        foreach (PoolSystem pool in all)
        {
            // The first pooled object stands for the whole pool, so the pools have to be filled,
            // which opening the match does.
            Transform stretch = pool.oggettiPool[0].Transform;
            GameObject[] things = [.. Enumerable.Range(0, stretch.ChildCount).Select(i => stretch.Child(i).GameObject)];
            // Gates are joined in the order of the children, so that order is the route a fish is
            // meant to take.
            Vector2[] gates = [.. Places(things, PesceSottacqua.Goal)], corals = [.. Places(things, PesceSottacqua.Corallo)];
            Assert.True(gates.Length >= 2 && corals.Length > 0);
            float way = 0;
            for (int i = 1; i < gates.Length; i++)
            {
                way += Vector2.Distance(gates[i - 1], gates[i]);
                // The distance is measured from the coral's centre to the straight line between
                // two gates, so .97 has to cover the sizes of both coral and fish.
                Assert.All(corals, coral => Assert.True(Distance(coral, gates[i - 1], gates[i]) > .97f, $"{coral} bars the way to {gates[i]}."));
            }
            Assert.True(way / game.distanzaBlocchi < fastest);
        }
    }

    [Fact]
    public void Corals_and_piranhas_take_lives_once_until_the_protection_ends()
    {
        ControllerSottacqua game = Begin();
        PesceSottacqua red = game.pesceRosso;
        red.PrendiDanno(red.dannoPirana, default, default, TipoDanno.Pirana);
        // This hit falls into the protection started by the piranha, so only dannoPirana may be
        // missing from the lives.
        red.PrendiDanno(red.dannoCorallo, default, default, TipoDanno.Corallo);
        Assert.Equal(game.vitaMassima - red.dannoPirana, game.punteggioRosso);
        table.Until(() => !red.isPrendendoDanno);
        red.PrendiDanno(red.dannoCorallo, default, default, TipoDanno.Corallo);
        Assert.Equal(game.vitaMassima - red.dannoPirana - red.dannoCorallo, game.punteggioRosso);
    }

    [Fact]
    public void Two_that_lose_their_last_life_together_swim_on()
    {
        ControllerSottacqua game = Begin();
        (game.punteggioRosso, game.punteggioBlu) = (1, 1);
        // Both fish lose their last life before time runs on, so the game sees a tie: it sets both
        // back to 1 and nobody wins.
        foreach (PesceSottacqua fish in new[] { game.pesceRosso, game.pesceBlu }) fish.PrendiDanno(fish.dannoCorallo, default, default, TipoDanno.Corallo);
        table.Wait(.1f);
        Assert.Equal((false, 1, 1), (game.vinto, game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void A_fish_that_stays_behind_is_carried_along_and_the_way_goes_on()
    {
        ControllerSottacqua game = Begin();
        // Nobody steers, so after 12 seconds only the push of the left border can have kept the
        // fish in view.
        table.Wait(12);
        Assert.True(game.pesceRosso.Transform.Position.X >= game.posizioneBordoSinistro.Position.X + 1.8f);
        // The stretches made so far must reach more than one full stretch beyond the view.
        Assert.True(game.blocchiCreati * game.distanzaBlocchi > game.containerCamera.Position.X + game.distanzaBlocchi);
    }

    /// <summary>One that only heads for the gates loses eleven lives in these matches.</summary>
    [Fact]
    public void A_good_bot_drifts_into_little()
    {
        int lost = 0;
        // Fixed seeds make the six matches repeatable, and the limit applies to their sum, so one
        // unlucky match does not fail the test.
        for (int seed = 1; seed <= 6; seed++)
        {
            var own = new MatchTable(UnderwaterGame.Gioco, seed);
            ControllerSottacqua game = own.Open<ControllerSottacqua>(level => level.canTap, Difficolta.Hard);
            own.Wait(40);
            lost += game.vitaMassima - game.punteggioBlu;
        }
        Assert.InRange(lost, 0, 7);
    }

    private static IEnumerable<Vector2> Places(GameObject[] things, string tag) => things.Where(each => each.Tag == tag).Select(each => each.Transform.LocalPosition.AsVector2());

    /// <summary>
    /// Projects the point onto the line and clamps the result to the segment's ends. For (1, 2) and
    /// a segment from (0, 0) to (4, 0) the share is 4 / 16 = .25, the nearest point (1, 0) and the
    /// distance 2. The two ends must differ, as the squared length is the divisor.
    /// </summary>
    private static float Distance(Vector2 point, Vector2 from, Vector2 to) =>
        Vector2.Distance(point, Vector2.Lerp(from, to, Math.Clamp(Vector2.Dot(point - from, to - from) / (to - from).LengthSquared(), 0, 1)));

    private ControllerSottacqua Begin()
    {
        ControllerSottacqua game = table.Open<ControllerSottacqua>();
        table.Until(() => game.canTap);
        return game;
    }
}
