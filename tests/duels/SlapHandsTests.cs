/*
 * Checks the slap game's judging first in SlapReview alone, with times given by hand, and then in
 * matches where GameAction acts for either player. Begin waits for canTap; who attacks first is
 * read from the game, not assumed. A test waits for canAttack before it strikes a second time.
 */
using Harrowmint.Doravix.RedHands;

namespace Doravix.Games.Duels.Tests;

public sealed class SlapHandsTests
{
    private readonly MatchTable table = new(SlapHandsGame.Gioco);

    /// <summary>
    /// A hit or a miss outweighs a flinch noted in the same review; a flinch counts only when
    /// neither happened.
    /// </summary>
    [Theory]
    [InlineData(true, false, true, SlapOutcome.Hit)]
    [InlineData(false, true, true, SlapOutcome.Miss)]
    [InlineData(false, true, false, SlapOutcome.Miss)]
    [InlineData(false, false, true, SlapOutcome.Flinch)]
    [InlineData(false, false, false, SlapOutcome.Nothing)]
    public void A_review_judges_once_when_all_is_over(bool hit, bool miss, bool flinch, SlapOutcome outcome)
    {
        var review = new SlapReview();
        review.Begin(1, 1);
        if (flinch) review.Flinch();
        // The second span reaches to 2.5 and keeps the review open: closing at 2.1 gives nothing,
        // 2.5 gives the outcome, and 2.6 finds it already judged.
        review.Begin(1.5, 1);
        if (hit) review.Hit();
        if (miss) review.Miss();
        Assert.Equal(SlapOutcome.Nothing, review.Close(2.1));
        Assert.Equal(outcome, review.Close(2.5));
        Assert.Equal(SlapOutcome.Nothing, review.Close(2.6));
    }

    [Fact]
    public void A_hit_keeps_the_attack_and_a_miss_passes_it_on()
    {
        ControllerRedHands game = Begin();
        (Giocatore first, Giocatore second) = (game.attacker, game.defender);
        game.GameAction(first);
        table.Until(() => game.GetPunteggioGiocatore(first) == 1);
        Assert.Equal(first, game.attacker);

        table.Until(() => game.canAttack);
        game.GameAction(first);
        // The defender moves a quarter of the way into the slap, early enough for it to miss.
        table.Wait(game.hitAnimationLength / 4);
        game.GameAction(second);
        table.Until(() => game.attacker == second);
        // A miss gives nobody a point; it only passes the attack on, and the new attacker cannot
        // strike at once.
        Assert.Equal((1, 0), (game.GetPunteggioGiocatore(first), game.GetPunteggioGiocatore(second)));
        Assert.False(game.canAttack);
    }

    [Fact]
    public void Flinching_at_nothing_costs_a_point()
    {
        ControllerRedHands game = Begin();
        Giocatore attacker = game.attacker;
        game.GameAction(game.defender);
        table.Until(() => game.GetPunteggioGiocatore(attacker) == 1);
        Assert.Equal(attacker, game.attacker);
    }

    [Fact]
    public void The_bot_goes_on_attacking_until_it_has_won()
    {
        ControllerRedHands game = Begin(Difficolta.Hard);
        // It gets the attack by dodging, if it does not begin.
        table.Until(() =>
        {
            // Red strikes whenever it has the attack, until the bot dodges once; after that red
            // does nothing.
            if (game.attacker == Giocatore.ROSSO) game.GameAction(Giocatore.ROSSO);
            return game.attacker == Giocatore.BLU;
        });
        table.Until(() => game.vinto);
        Assert.Equal(game.punteggioPerVincere, game.punteggioBlu);
    }

    private ControllerRedHands Begin(Difficolta? against = null)
    {
        ControllerRedHands game = table.Open<ControllerRedHands>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
