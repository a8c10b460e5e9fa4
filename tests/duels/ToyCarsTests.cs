/*
 * Checks how laps are counted, how the race ends and that the bot can complete laps. Drive sets
 * the red car's body on one numbered line after another, so the tests need no steering, and the
 * score shows what was counted.
 */
using Harrowmint.Doravix.Macchinina;

namespace Doravix.Games.Duels.Tests;

public sealed class ToyCarsTests
{
    private readonly MatchTable table = new(ToyCarsGame.Gioco);

    [Theory]
    [InlineData(1, "1 2 3 4 5 6 7 8 9 0")]
    [InlineData(0, "1 2 3 5 6 7 8 9 0")]
    [InlineData(1, "1 2 3 5 6 7 8 9 0 4 5 6 7 8 9 0")]
    [InlineData(0, "9 8 7 6 5 4 3 2 1 0")]
    [InlineData(0, "1 0 1 0")]
    public void A_lap_counts_when_all_lines_were_crossed_in_order(int laps, string lines)
    {
        ControllerMacchinine game = Begin(null);
        Drive(game, lines);
        Assert.Equal(laps, game.punteggioRosso);
    }

    [Fact]
    public void The_last_lap_ends_the_race_for_both()
    {
        ControllerMacchinine game = Begin(null);
        game.punteggioRosso = game.punteggioPerVincere - 1;
        Drive(game, "1 2 3 4 5 6 7 8 9 0");
        Assert.True(game.vinto);
        Assert.False(game.canTap);
    }

    [Theory]
    [InlineData(Difficolta.Easy)]
    [InlineData(Difficolta.Hard)]
    [InlineData(Difficolta.Online)]
    public void The_bot_drives_laps_by_itself(Difficolta level)
    {
        ControllerMacchinine game = Begin(level);
        table.Until(() => game.punteggioBlu == 2);
    }

    private void Drive(ControllerMacchinine game, string lines)
    {
        foreach (char line in lines.Where(char.IsDigit))
        {
            // A digit's character minus '0' is its number. Single throws if no line or more than
            // one has that number.
            game.macchininaRossa.myRigid.Position = game.GameObject.AllInChildren<CheckpointMacchinina>().Single(each => each.numeroCheckPoint == line - '0').Transform.Position2;
            // The wait gives the game time to notice this line before the car is moved to the
            // next.
            table.Wait(.06f);
        }
    }

    private ControllerMacchinine Begin(Difficolta? against)
    {
        ControllerMacchinine game = table.Open<ControllerMacchinine>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
