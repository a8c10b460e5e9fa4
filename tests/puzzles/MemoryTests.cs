/*
 * Plays the memory game with taps and also tests the bot's memory by itself. The tests look up
 * partners with Matches, so they know the layout without turning cards, and then tap through
 * Press. After each pair or miss they have to wait for canTap, because the cards are still moving
 * until then. The bot test uses the cards of an open game but asks the bots directly, without
 * letting them take a turn.
 */
using System.Numerics;
using Harrowmint.Doravix.Memory;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Puzzles.Tests;

public sealed class MemoryTests
{
    private readonly MatchTable table = new(MemoryGame.Gioco);

    [Fact]
    public void A_pair_scores_and_plays_on_and_a_miss_turns_back_and_passes()
    {
        MemoryController game = Open();
        MemoryCard first = game.cards[0], partner = game.cards.Find(first.Matches)!;
        Player began = game.turn;

        // The first card is pressed twice. The second press must neither turn it back nor count as
        // half of a pair, so that the partner still completes it.
        Press(first, first, partner);
        table.Until(() => game.cards.Count == 14 && game.canTap);
        Assert.Equal((began, 1), (game.turn, game.GetPlayerScore(began)));

        first = game.cards[0];
        // A third finger comes too late.
        MemoryCard[] others = [.. game.cards.Where(card => card != first && !first.Matches(card)).Take(2)];
        Press(first, others[0], others[1]);
        // Two open cards already decide the turn, so the third one must stay face down.
        Assert.True(others[1].turnedBack);
        table.Until(() => game.canTap);
        Assert.Equal(began.Invert(), game.turn);
        Assert.All(game.cards, card => Assert.True(card.turnedBack));
        table.World.Close();
    }

    [Fact]
    public void As_many_pairs_for_each_are_a_draw()
    {
        MemoryController game = Open();
        while (game.cards.Count > 0)
        {
            MemoryCard first = game.cards[0], partner = game.cards.Find(first.Matches)!;
            int left = game.cards.Count;
            // The game starts with 16 cards, so at 8 the beginner has four pairs. One deliberate
            // miss passes the turn, and the other player takes the remaining four.
            if (left == 8)
            {
                Press(first, game.cards.Find(card => card != first && !first.Matches(card))!);
                table.Until(() => game.canTap);
            }
            Press(first, partner);
            // After the last pair there may be nothing left to tap, so an empty table ends the
            // wait as well.
            table.Until(() => game.cards.Count < left && (game.canTap || game.cards.Count == 0));
        }

        // While the last pair flies, nobody can leave.
        table.Wait(.05f);
        Assert.True(game.gameWon);
        table.Until(() => table.Match.outcome is not null);
        Assert.Null(table.Match.winner);
        table.World.Close();
    }

    [Fact]
    public void An_attentive_bot_finds_what_it_saw_long_ago_and_a_dreamer_looks_beside_it()
    {
        MemoryController game = Open();
        MemoryCard first = game.cards[0], partner = game.cards.Find(first.Matches)!;
        // Only one card of each other icon is added, which leaves first and partner as the only
        // complete pair the bots have seen.
        MemoryCard[] seen = [first, partner, .. game.cards.Where(card => card != first && card != partner).DistinctBy(card => card.GetIconName())];
        MemoryBot attentive = new(new Vector2(0, 1), new(1)), dreamer = new(new Vector2(2, 2), new(1));
        attentive.AddAllCards(seen);
        Assert.Equal([first, partner], attentive.GetBotCards(game.cards));
        attentive.RemoveAll([first, partner]);
        Assert.Empty(attentive.GetMemorizedPair());

        // The dreamer sees the same cards again in each round, yet over 30 rounds it must never
        // name the known pair in this order.
        for (int round = 0; round < 30; round++)
        {
            dreamer.AddAllCards(seen);
            List<MemoryCard> chosen = dreamer.GetBotCards(game.cards);
            Assert.NotEqual(chosen[0], chosen[1]);
            Assert.False(chosen[0] == first && chosen[1] == partner);
        }
        table.World.Close();
    }

    private MemoryController Open() =>
        table.Open<MemoryController>(game => game.canTap);

    private void Press(params MemoryCard[] cards)
    {
        foreach (MemoryCard card in cards)
        {
            table.Tap(card.originalPosition);
            // The short pause keeps the taps apart but is far too short for a miss to turn back.
            table.Wait(.05f);
        }
    }
}
