/*
 * Checks the rules of the figures first by themselves, through RPSRules, and then in matches
 * played on a MatchTable. The rule tests need no open game. The match tests follow canTap,
 * choosingAllowed and vinto, because a choice counts only while choosing is allowed.
 */
using Harrowmint.Doravix.RockPaperScissors;
using static Harrowmint.Doravix.RockPaperScissors.RPSType;

namespace Doravix.Games.Duels.Tests;

public sealed class RockPaperScissorsTests
{
    private readonly MatchTable table = new(RockPaperScissorsGame.Gioco);

    /// <summary>
    /// NONE loses to a figure from either side, and two equal choices draw, even NONE against NONE.
    /// </summary>
    [Theory]
    [InlineData(ROCK, SCISSOR, RPSResult.RED)]
    [InlineData(ROCK, PAPER, RPSResult.BLUE)]
    [InlineData(PAPER, SCISSOR, RPSResult.BLUE)]
    [InlineData(PAPER, PAPER, RPSResult.DRAW)]
    [InlineData(NONE, NONE, RPSResult.DRAW)]
    [InlineData(NONE, ROCK, RPSResult.BLUE)]
    [InlineData(SCISSOR, NONE, RPSResult.RED)]
    public void Each_figure_has_its_better(RPSType red, RPSType blue, RPSResult result) => Assert.Equal(result, RPSRules.Fight(red, blue));

    [Fact]
    public void The_bot_never_loses_a_right_guess_nor_wins_a_wrong_one()
    {
        var random = new Random(1);
        foreach (RPSType red in new[] { ROCK, PAPER, SCISSOR })
            for (int i = 0; i < 20; i++)
            {
                Assert.Equal(RPSResult.BLUE, RPSRules.Fight(red, RPSRules.Answer(red, true, random)));
                // A wrong guess may end in a draw as well as a loss, so only a win for blue is
                // ruled out.
                Assert.NotEqual(RPSResult.BLUE, RPSRules.Fight(red, RPSRules.Answer(red, false, random)));
            }
    }

    [Fact]
    public void The_last_press_before_the_reveal_counts()
    {
        RockPaperScissorsController game = table.Open<RockPaperScissorsController>();
        table.Until(() => game.canTap);
        game.Choose(Giocatore.ROSSO, SCISSOR);
        // canTap comes earlier than choosingAllowed; a choice made in between is dropped and the
        // hand stays at NONE.
        Assert.Equal(NONE, game.redHand.choice);
        table.Until(() => game.choosingAllowed);
        game.Choose(Giocatore.ROSSO, SCISSOR);
        game.Choose(Giocatore.ROSSO, PAPER);
        game.Choose(Giocatore.BLU, ROCK);
        table.Until(() => !game.choosingAllowed);
        // Too late to count: SCISSOR would beat red's PAPER and give blue the point that red gets
        // against ROCK.
        game.Choose(Giocatore.BLU, SCISSOR);
        table.Until(() => game.choosingAllowed);
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void Whoever_sleeps_loses_to_the_bot()
    {
        RockPaperScissorsController game = table.Open<RockPaperScissorsController>(Difficolta.Easy);
        table.Until(() => game.vinto);
        Assert.Equal((0, 3), (game.punteggioRosso, game.punteggioBlu));
    }
}
