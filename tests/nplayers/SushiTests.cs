/*
 * Checks eating, empty pinches and refilling in the sushi game. The constructor waits for a full
 * plate of four and stops its rotation, so that Bring can put a piece under red's chopsticks and
 * it stays there until OnPress.
 */
using Harrowmint.NPlayers.Sushi;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class SushiTests
{
    private readonly MatchTable table = new(SushiGame.Gioco);
    private readonly ControllerSushi game;

    public SushiTests()
    {
        game = table.Open<ControllerSushi>();
        table.Until(() => game.canTap && Pieces.Count == 4);
        // The test turns the plate itself.
        game.scriptRotazione.Enabled = false;
    }

    /// <summary>
    /// Searched anew at each use, because eaten pieces drop out and a refill brings others. Keep
    /// the result in a local to compare with an earlier state.
    /// </summary>
    private List<Sashimi> Pieces => game.GameObject.AllInChildren<Sashimi>();

    [Fact]
    public void A_piece_under_the_chopsticks_is_eaten_and_an_onigiri_counts_three()
    {
        Sashimi piece = Bring();
        game.players[0].OnPress();
        table.Until(() => !piece.GameObject.ActiveSelf);
        Assert.Equal(piece.isOnigiri ? 3 : 1, game.GetPlayerScore(Player.RED));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 4)]
    public void An_empty_pinch_costs_points_but_never_more_than_there_are(int before, int after)
    {
        game.UpdatePlayerScore(Player.RED, before);
        // Pieces without an active area cannot be caught, so the pinch is sure to be empty.
        foreach (Sashimi piece in Pieces) piece.area.Enabled = false;
        game.players[0].OnPress();
        // The second press comes while the first pinch is still under way and costs nothing more:
        // 5 becomes 4 and not 3. From 0 the score stays at 0.
        game.players[0].OnPress();
        table.Wait(1);
        Assert.Equal(after, game.GetPlayerScore(Player.RED));
    }

    [Fact]
    public void An_empty_plate_comes_back_full()
    {
        while (Pieces is { Count: > 0 } left)
        {
            Bring();
            game.players[0].OnPress();
            table.Until(() => Pieces.Count < left.Count);
            // Gives the chopsticks time to be ready for the next press; after the last piece there
            // is none.
            if (left.Count > 1) table.Wait(.7f);
        }
        table.Until(() => Pieces.Count == 4);
    }

    private Sashimi Bring()
    {
        // Needs at least one piece left on the plate.
        Sashimi piece = Pieces[0];
        piece.Transform.Position2 = game.players[0].posizioneSushi.Position2;
        return piece;
    }
}
