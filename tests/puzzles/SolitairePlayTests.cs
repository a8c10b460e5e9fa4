/*
 * Plays solitaire with taps, drags and keys on positions the tests lay out themselves. The
 * constructor opens a medium game and waits until the table has settled. Lay then replaces the
 * dealt columns and puts the remaining cards on the stock, and the tests find cards by their
 * CardInfo, which compares by value. After each input they wait before reading the piles, since
 * moves take time.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Solitaire;
using Harrowmint.Shared.NPlayers;
using Suit = Harrowmint.Doravix.Solitaire.Suit;

namespace Doravix.Games.Puzzles.Tests;

public sealed class SolitairePlayTests
{
    private readonly MatchTable table = new(SolitaireGame.Gioco);
    private readonly SolitaireController game;

    public SolitairePlayTests()
    {
        game = table.Open<SolitaireController>(game => game.canTap, Difficolta.Medium);
        table.Wait(2);
    }

    [Fact]
    public void When_nothing_is_hidden_the_cards_go_home_by_themselves()
    {
        // Each suit becomes one column from king down to ace, so the aces lie at the open ends and
        // the stock is left empty.
        Lay([.. Enum.GetValues<Suit>().Select(suit => Enumerable.Range(1, 13).Reverse().Select(number => new CardInfo(number, suit)).ToArray())]);

        Tap(new(1, Suit.HEARTS));

        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_WIN);
        // The total comes to ten points for each of the 52 cards.
        Assert.Equal(520, game.score);
        table.World.Close();
    }

    [Fact]
    public void The_stock_gives_as_many_cards_as_the_difficulty_asks()
    {
        table.Tap(game.table.PlaceOf(game.table.bigPile));
        table.Wait(.1f);

        Assert.Equal(2, game.table.bigPile.fan.Count);
        table.World.Close();
    }

    [Fact]
    public void A_card_that_is_dropped_nowhere_goes_back()
    {
        CardInfo queen = new(12, Suit.HEARTS);
        Lay([queen], [new(13, Suit.SPADES)]);
        // The king of spades would accept the queen, so a wrong drop would show up as a changed
        // position, pile end or score.
        Vector2 before = game.table[queen].Transform.Position2;

        // A thumb may rest on the screen.
        table.World.Input.Press(new(20, 600), FingerSource.Touch);
        table.Wait(.1f);
        Finger finger = table.Press(before);
        table.Wait(.1f);
        table.World.Input.Move(finger, table.World.Screen.Center);
        table.Wait(.3f);
        // The card must be in the hand although another finger was on the screen first.
        Assert.NotNull(game.Hand);
        table.World.Input.Release(finger);
        table.Wait(.5f);

        Assert.Equal((before, queen, 0), (game.table[queen].Transform.Position2, game.table.gamePiles[0].GetPileEnd(), game.score));
        table.World.Close();
    }

    [Fact]
    public void A_tapped_run_goes_to_a_column_and_turns_the_next_card()
    {
        CardInfo hidden = new(5, Suit.CLUBS), queen = new(12, Suit.HEARTS), jack = new(11, Suit.SPADES);
        Lay([], [new(13, Suit.SPADES)]);
        GamePile column = game.table.gamePiles[0];
        // Setup leaves the five face down under the queen, and Insert adds the jack on top. Lay
        // relies on the same difference when it uses Insert for open cards.
        column.Setup([hidden, queen]);
        column.Insert([jack]);
        game.table.Arrange(column);
        table.Wait(1);

        Tap(queen);
        table.Wait(1);

        // Only the queen was tapped, so finding the jack at the end of the other column shows that
        // the whole run moved.
        Assert.Equal(jack, game.table.gamePiles[1].GetPileEnd());
        Assert.True(game.table[hidden].IsRevealed);
        table.World.Close();
    }

    [Fact]
    public void A_double_tap_sends_one_card_away()
    {
        CardInfo nine = new(9, Suit.DIAMONDS), ace = new(1, Suit.HEARTS);
        Lay([nine, ace], [new(10, Suit.SPADES)]);
        Vector2 place = game.table[ace].Transform.Position2;

        table.Tap(place);
        table.Wait(.2f);
        // The second tap lands where the ace was, with the nine beneath it. The ten of spades
        // would accept the nine, so a tap that counted again would send it there.
        table.Tap(place);
        table.Wait(.5f);

        Assert.Equal((ace, nine), (game.table.targetPiles[0].GetPileEnd(), game.table.gamePiles[0].GetPileEnd()));
        table.World.Close();
    }

    [Fact]
    public void The_second_half_of_a_double_tap_does_not_turn_the_last_cards_back_unseen()
    {
        BigPile stock = game.table.bigPile;
        while (!stock.isEverythingDrawn) Tap();
        // This tap follows the last draw after only .2 seconds and must not turn the stock over.
        // After half a second more, the same tap does.
        Tap();
        Assert.True(stock.isEverythingDrawn);
        table.Wait(.5f);
        Tap();
        Assert.False(stock.isEverythingDrawn);
        table.World.Close();

        // Inside this test, this local method hides the one that taps a card.
        void Tap()
        {
            table.Tap(game.table.PlaceOf(stock));
            table.Wait(.2f);
        }
    }

    [Fact]
    public void Keys_carry_a_card_to_the_column_that_was_chosen()
    {
        CardInfo queen = new(12, Suit.HEARTS);
        Lay([queen], [new(13, Suit.SPADES)], [new(13, Suit.CLUBS)]);
        Strike(Key.Up); // only shows the pointer
        Strike(Key.Up);
        table.World.Input.Press(Key.Space);
        table.Wait(.3f);
        Assert.Equal(queen, game.Hand?.First);
        // Two steps carry the queen past column 1, whose king would take her as well, so the end
        // of column 2 proves the choice was kept.
        Strike(Key.Right);
        Strike(Key.Right);
        table.Wait(.3f);
        table.World.Input.Release(Key.Space);
        table.Wait(.5f);

        Assert.Equal(queen, game.table.gamePiles[2].GetPileEnd());
        table.World.Close();
    }

    /// <summary>Puts these columns on the table, face up, and the other cards on the stock.</summary>
    private void Lay(params CardInfo[][] columns)
    {
        foreach ((int i, GamePile pile) in game.table.gamePiles.Index())
        {
            // All columns are emptied first, so those without given cards stay empty.
            pile.Setup([]);
            if (i < columns.Length) pile.Insert(columns[i]);
        }
        // The stock gets what is left after the given columns are taken out, so that no card lies
        // in two places.
        game.table.bigPile.Setup(game.table.Cards.Select(card => card.Info).Except(columns.SelectMany(column => column)));
        // The piles were changed without moving the cards on screen, so each pile is arranged
        // before a test reads positions or taps.
        foreach (Pile pile in game.table.Piles) game.table.Arrange(pile);
        table.Wait(1);
    }

    private void Tap(CardInfo card)
    {
        // The press is 80 away from the card's own position, so that a card partly covered by the
        // next one in a run can still be hit.
        Finger finger = table.Press(game.table[card].Transform.Position2 + new Vector2(0, 80));
        // One step passes between press and release, so the game sees the finger down before it is
        // gone.
        table.World.Step();
        table.World.Input.Release(finger);
        table.World.Step();
    }

    private void Strike(Key key) => table.World.Strike(key, .05f);
}
