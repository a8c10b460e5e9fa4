/*
 * Plays the duel of two birds, in which red falls down and blue, as its mirror image, falls up,
 * and each flap drives a bird the other way. Tests begin once taps are accepted, step the game
 * until a bird falls, turns or dies, and compare heights, deaths and points. The spikes are tried
 * on their own, with a controller built by hand.
 */
using Doravix.Engine;
using Harrowmint.Doravix.HappyBirds;

namespace Doravix.Games.Duels.Tests;

public sealed class BirdsTests
{
    private readonly MatchTable table = new(BirdsGame.Gioco);

    [Fact]
    public void Red_falls_down_and_blue_up_until_they_flap()
    {
        HappyBirdsController game = Begin();
        float red = Height(game.redBird), blue = Height(game.blueBird);
        Assert.Equal(-red, blue);
        table.Wait(.2f);
        // Every round begins with one flap of each.
        Assert.True(Height(game.redBird) > red && Height(game.blueBird) < blue);
        // The opening flaps have to be over first, or a bird's movement wouldn't tell whether it
        // was tapped.
        table.Until(() => game.redBird.isFalling && game.blueBird.isFalling);
        (red, blue) = (Height(game.redBird), Height(game.blueBird));
        // The upper half of the screen is blue's.
        table.World.Input.Release(table.Press(new(3, 4)));
        table.Wait(.1f);
        // Both heights get smaller for opposite reasons: red is still falling, while blue's flap
        // pushes it down from the top.
        Assert.True(Height(game.redBird) < red && Height(game.blueBird) < blue);
    }

    [Fact]
    public void Whose_bird_sinks_first_loses_the_round_and_both_begin_anew()
    {
        HappyBirdsController game = Begin();
        float start = Height(game.redBird);
        // The condition also plays: red flaps whenever it falls below its starting height, while
        // blue is left alone and sinks out.
        table.Until(() =>
        {
            if (game.redBird.isFalling && Height(game.redBird) < start) game.Jump(Giocatore.ROSSO);
            return game.roundOver;
        });
        Assert.Equal((false, true), (game.redBird.isDead, game.blueBird.isDead));
        table.Until(() => game.canTap);
        Assert.Equal((1, 0, false, start), (game.punteggioRosso, game.punteggioBlu, game.blueBird.isDead, Height(game.redBird)));
    }

    [Fact]
    public void Birds_turn_at_the_edge_of_the_window_also_when_that_has_changed()
    {
        // The window is changed once before the game opens and once after, so a turning point
        // computed only at the start would be wrong.
        table.World.Screen.Resize(Screen.MinHeight, 1);
        HappyBirdsController game = Begin();
        table.World.Screen.Resize(1920, 1);
        float furthest = 0;
        // The maximum is updated before the comparison, so this first becomes true when the bird
        // has moved back from its furthest point.
        table.Until(() =>
        {
            float x = game.redBird.Transform.LocalPosition.X;
            furthest = MathF.Max(furthest, x);
            return x < furthest;
        });
        Assert.True(furthest < game.cam.HalfSize.X - game.thickness);
    }

    [Fact]
    public void Other_spikes_come_out_at_a_turn_and_leave_the_gap_that_is_aimed_at()
    {
        const int Count = 11, Wall = 5;
        GameObject thing = new("spikes");
        // Eleven pairs stand at heights -5 to 5, one unit apart. All marks start at x = 0, so
        // those that are out can be told by their place at the wall.
        SpikeController spikes = thing.Add(new SpikeController
        {
            spikes = [.. Enumerable.Range(0, Count).Select(i => (thing.Mark("left", new(0, i - 5, 0)), thing.Mark("right", new(0, i - 5, 0))))],
            length = 1,
            halfHeight = .4f,
            delayBeforeNextSpike = .1f,
            slideSeconds = .1f,
            wall = Wall,
        });
        spikes.ResetSpikes();
        for (int i = 0; i < 30; i++)
        {
            spikes.TurnOn(5);
            // Longer than the delay and the slide together, .1 each, so the spikes have come to
            // rest.
            table.Wait(.3f);
            Assert.Equal(5, spikes.spikes.Count(pair => pair.Right.LocalPosition.X == Wall && pair.Left.LocalPosition.X == -Wall));
            Assert.Equal(5, spikes.spikes.Count(pair => spikes.DepthOf(Wall, pair.Left.LocalPosition.Y, .1f) > .4f));
            // The index runs through all eleven heights more than twice; wherever the aim is, the
            // place returned must be free of spikes.
            Assert.True(spikes.DepthOf(Wall, spikes.GetTargetPosition(i % Count - 5), .1f) <= 0);
        }
    }

    private static float Height(Bird bird) => bird.Transform.LocalPosition.Y;

    /// <summary>
    /// Taps are accepted at the beginning of a round, with the birds still at their starting
    /// heights.
    /// </summary>
    private HappyBirdsController Begin()
    {
        HappyBirdsController game = table.Open<HappyBirdsController>();
        table.Until(() => game.canTap);
        return game;
    }
}
