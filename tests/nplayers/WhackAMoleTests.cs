/*
 * Checks scoring, keyboard play and the rising pace of the mole game. Open waits until all moles
 * are hidden and then switches the controller off, so that tests bring moles out themselves with
 * EsciTalpa. Hit sends a tap for a given seat at the place of a hole on the screen, and the scores
 * are read afterwards.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.WhackAMole;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class WhackAMoleTests
{
    private readonly MatchTable table = new(WhackAMoleGame.Gioco);
    private ControllerWhackAMole game = null!;

    [Theory]
    [InlineData(Seat.Red)]
    [InlineData(Seat.Blue)]
    public void The_point_goes_to_the_moles_colour_whoever_hits_it(Seat seat)
    {
        Open();
        foreach (Player color in new[] { Player.RED, Player.BLUE })
        {
            // Taken anew for each colour, because the hole used before still has its stunned mole
            // and is not hidden.
            BucaTalpa hole = game.listaTalpeNascoste[0];
            hole.EsciTalpa(color);
            Hit(hole, seat);
            Assert.Equal(0, game.scores.Get(color)); // still on its way out
            table.Until(hole.IsFuori);
            Hit(hole, seat);
            // The second hit finds the mole stunned and must not count again, so the score stays
            // at 1.
            Hit(hole, seat);
            Assert.Equal((PosizioneTalpa.Stordita, 1), (hole.posizioneTalpa, game.scores.Get(color)));
        }
    }

    [Fact]
    public void Keys_choose_a_hole_and_hit_it()
    {
        Open();
        BucaTalpa[] holes = [.. game.buche];
        // A mole in every hole makes the test independent of where the hammer starts.
        foreach (BucaTalpa hole in holes) hole.EsciTalpa(Player.RED);
        table.Until(holes[0].IsFuori);
        // The first key only shows where the hammer is.
        foreach (Key key in new[] { Key.W, Key.Space }) table.World.Strike(key, then: .05f);
        Assert.Equal(1, game.scores.Get(Player.RED));
    }

    [Fact]
    public void Half_of_the_blue_moles_bring_half_the_pace()
    {
        Open();
        for (int i = 0; i < game.difficoltaMassima && game.difficolta < .5f; i++)
        {
            game.EsciTalpa();
            // Sends the moles back at once, so that hidden ones remain for the next round of the
            // loop.
            foreach (BucaTalpa hole in game.buche) hole.Ritorna();
        }
        // Difficulty is the share of blue moles that have come out: with a maximum of 20, the
        // tenth gives .5. Red ones do not add to it.
        Assert.Equal((game.difficoltaMassima / 2, .5f), (game.talpeBluUscite, game.difficolta));
        // At .5 the upper end of the interval lies midway between its easy and its hard value.
        Assert.Equal((game.intervalloTempoFacile.Y + game.intervalloTempoDifficile.Y) / 2, game.intervalloTempo.Y, .001f);
    }

    /// <summary>Starts a match in which moles come out only when the test says so.</summary>
    private void Open()
    {
        game = table.Open<ControllerWhackAMole>();
        table.Until(() => game.canTap && game.listaTalpeNascoste.Count == game.buche.Count);
        game.Enabled = false;
    }

    private void Hit(BucaTalpa hole, Seat seat)
    {
        Vector2 place = Camera.Main(table.World)!.ToScreen(hole.Transform.Position2);
        // The seat is given with the press, so either player can hit any hole wherever it lies on
        // the screen.
        table.World.Input.Release(table.World.Input.Press(place, FingerSource.Bot, seat));
        table.Wait(.04f);
    }
}
