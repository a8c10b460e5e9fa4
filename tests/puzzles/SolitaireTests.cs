/*
 * Checks the solitaire piles and the score rules on their own, with no game running. Every test
 * builds fresh piles, fills them through Setup or Insert, and compares what CanPlaceHere, Grab,
 * TryRevealPileEnd or the score rules return. The stock test instead replays a string of
 * one-letter actions and then looks at the window, the fan and the cards. The shared spades array
 * is sorted by number, so index i holds the card numbered i + 1.
 */
using Harrowmint.Doravix.Solitaire;
using Suit = Harrowmint.Doravix.Solitaire.Suit;

namespace Doravix.Games.Puzzles.Tests;

public class SolitaireTests
{
    private static readonly CardInfo[] spades = [.. Enumerable.Range(1, 13).Select(number => new CardInfo(number, Suit.SPADES))];

    [Theory]
    [InlineData(null, 13, Suit.HEARTS, true)]
    [InlineData(null, 12, Suit.HEARTS, false)]
    [InlineData(Suit.CLUBS, 12, Suit.HEARTS, true)]
    [InlineData(Suit.DIAMONDS, 12, Suit.HEARTS, false)]
    [InlineData(Suit.CLUBS, 11, Suit.HEARTS, false)]
    public void Columns_go_down_in_changing_colours(Suit? king, int number, Suit suit, bool accepted)
    {
        GamePile pile = new();
        if (king is { } kingSuit)
            pile.Insert([new(13, kingSuit)]);

        // With no king the column is empty and takes a 13 but not a 12. On a 13 of clubs the 12 of
        // hearts fits, being one lower and of the other colour.
        Assert.Equal(accepted, pile.CanPlaceHere(new(number, suit)));
    }

    [Theory]
    [InlineData(0, 1, Suit.SPADES, true)]
    [InlineData(0, 2, Suit.SPADES, false)]
    [InlineData(0, 1, Suit.CLUBS, false)]
    [InlineData(2, 3, Suit.SPADES, true)]
    [InlineData(2, 3, Suit.HEARTS, false)]
    [InlineData(2, 4, Suit.SPADES, false)]
    public void Foundations_go_up_in_one_suit(int lying, int number, Suit suit, bool accepted)
    {
        TargetPile pile = new(Suit.SPADES);
        pile.Insert(spades.Take(lying));

        Assert.Equal(accepted, pile.CanPlaceHere(new(number, suit)));
    }

    [Fact]
    public void A_column_gives_up_runs_but_no_hidden_card()
    {
        GamePile pile = new();
        pile.Setup(spades[..3]);

        // Setup leaves just the last card face up, so the middle one cannot be grabbed and there
        // is nothing to reveal yet.
        Assert.Empty(pile.Grab(spades[1]));
        Assert.Null(pile.TryRevealPileEnd());
        // These are the 6 and 7 of spades laid on a 3 of spades: Insert does not ask CanPlaceHere,
        // so callers must check first.
        pile.Insert(spades[5..7]);
        Assert.Equal([spades[2], spades[5], spades[6]], pile.Grab(spades[2]));
        // Grab has removed the run, which puts the hidden 2 at the end; revealing it is a separate
        // step, and after that it can be grabbed.
        Assert.Equal(spades[1], pile.TryRevealPileEnd());
        Assert.Equal([spades[1]], pile.Grab(spades[1]));
    }

    // d draws, t takes the top card away for good, r takes it and puts it back, c recycles.
    [Theory]
    [InlineData(1, "d", 0, 0)]
    [InlineData(1, "ddddddd", 4, 6)]
    [InlineData(2, "d", 0, 1)]
    [InlineData(2, "dd", 1, 3)]
    [InlineData(3, "d", 0, 2)]
    [InlineData(3, "ddddd", 10, 12)]
    [InlineData(1, "ddddt", 0, 2)]
    [InlineData(1, "dddddt", 1, 3)]
    [InlineData(1, "dt", 0, -1)]
    [InlineData(1, "dtd", 0, 0)]
    [InlineData(3, "ddr", 3, 5)]
    [InlineData(3, "dttt", 0, -1)]
    [InlineData(3, "dddddc", -1, -1)]
    [InlineData(3, "dddddcd", 0, 2)]
    public void The_fan_shows_the_last_three_drawn_cards(int count, string actions, int first, int last)
    {
        BigPile pile = new();
        pile.Setup(spades);

        foreach (var action in actions)
            Act(action);

        // Both ends are inclusive indices into cards. Five draws of 3 stop at the thirteenth card,
        // giving 10 to 12; taking the top card after four single draws moves 1 to 3 back to 0 to
        // 2.
        Assert.Equal((first, last), pile.window);
        // After recycling the window is (-1, -1), for which last - first + 1 would wrongly give 1.
        Assert.Equal(last < 0 ? 0 : last - first + 1, pile.fan.Count);
        Assert.Equal(pile.cards.Order(Comparer<CardInfo>.Create((a, b) => a.number - b.number)), pile.cards);

        void Act(char action)
        {
            switch (action)
            {
                case 'd':
                    pile.Draw(count);
                    break;
                case 't':
                    Assert.Single(pile.Grab(pile.fan[^1]));
                    // Removal for good takes two steps, Grab and then this call. The r action
                    // leaves it out because Insert returns the card.
                    pile.UpdateAfterRemoval();
                    break;
                case 'r':
                    pile.Insert(pile.Grab(pile.fan[^1]));
                    break;
                default:
                    Assert.True(pile.isEverythingDrawn);
                    pile.Recycle();
                    break;
            }
        }
    }

    [Fact]
    public void Moves_are_worth_what_the_rules_say()
    {
        ScoreRules rules = new(reachGamePile: 5, reachTargetPile: 10, revealCard: 1, resetBigPile: -20);
        (BigPile stock, GamePile column, TargetPile foundation) = (new(), new(), new(Suit.CLUBS));

        Assert.Equal(105, rules.AfterMove(100, stock, column));
        Assert.Equal(110, rules.AfterMove(100, stock, foundation));
        Assert.Equal(110, rules.AfterMove(100, column, foundation));
        // Going back costs the 10 once earned, and the column's 5 is not paid on top.
        Assert.Equal(90, rules.AfterMove(100, foundation, column));
        Assert.Equal(100, rules.AfterMove(100, column, new GamePile()));
        Assert.Equal(100, rules.AfterMove(100, foundation, foundation));
        // 4 - 10 would be negative, so the score stops at 0.
        Assert.Equal(0, rules.AfterMove(4, foundation, column));
        // The loss is 17, which is the 20 for a reset less the 3 passed in.
        Assert.Equal(83, rules.AfterRecycle(100, 3));
    }
}
