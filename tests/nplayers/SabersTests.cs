/*
 * Checks who gets the point in the saber duel, where items appear one after the other and two
 * sabers swing at them. The constructor opens a match and waits for canTap, after which tests call
 * TapInteraction on the sabers directly and follow the current item until it is gone. The delays
 * between swings decide the result, so they are part of what is tested. _firstSaberInteraction
 * holds the saber that swung first and is back at None before the next item is contested.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Duell;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class SabersTests
{
    private readonly MatchTable table = new(SabersGame.Gioco);
    private readonly DuellController game;

    public SabersTests()
    {
        game = table.Open<DuellController>();
        table.Until(() => game.canTap);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Only_the_first_swing_counts_and_only_at_fruit(bool redIsFirst, bool isFruit)
    {
        // The comparison with isFruit applies to the null check of the cuttable item, so with
        // false this waits for an item that is there but cannot be cut.
        table.Until(() => game._itemsController._currentItem is not null && game._itemsController._currentCuttableItem is not null == isFruit);
        (SaberController first, SaberController second) = redIsFirst ? (game._redSaber, game._blueSaber) : (game._blueSaber, game._redSaber);
        GameObject item = game._itemsController._currentItem!;
        first.TapInteraction();
        // Puts the two swings in different frames; in the same frame nobody would get the point.
        table.Wait(.05f);
        second.TapInteraction();
        // An item that cannot be cut has to tip by more than 30 degrees before it goes. If it
        // vanished without tipping, this wait would not be met.
        if (!isFruit) table.Until(() => item.Transform.LocalAngle > 30);
        table.Until(() => !item.IsAlive);
        int point = isFruit ? 1 : 0;
        Assert.Equal(redIsFirst ? (point, 0) : (0, point), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        // Without this reset the swing for the old item would block the next one.
        Assert.Equal(SaberType.None, game._firstSaberInteraction);
    }

    /// <summary>Both blades may then reach it in the same physics step, whose contacts come in any order.</summary>
    [Fact]
    public void Whoever_swings_a_single_frame_earlier_has_the_fruit()
    {
        // The two change places before each use, so blue swings first when way is 0, red when it
        // is 1, and so on.
        SaberController first = game._redSaber, second = game._blueSaber;
        // Frames meet the physics steps in six ways.
        for (int way = 0; way < 6; way++)
        {
            // Waits for a fruit at full size, in a frame that lies at the wanted sixth between two
            // physics steps. A fraction of .5 gives way 3; one that rounds up to 6 wraps to way 0.
            table.Until(() => game._itemsController.GetCurrentItemAsFruit()?.Transform.LocalScale == Vector3.One
                && MathF.Round(table.World.Clock.PhysicsFraction * 6) % 6 == way);
            (first, second) = (second, first);
            first.TapInteraction();
            // Exactly one step lies between the swings, the smallest lead possible.
            table.World.Step();
            second.TapInteraction();
            table.Until(() => game._firstSaberInteraction == SaberType.None);
            // Blue wins the even ways and red the odd ones. After way 2 red has 1 + 0 = 1 and blue
            // 1 + 1 = 2; after way 5 both have 3.
            Assert.Equal((way / 2 + way % 2, way / 2 + 1), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        }
    }

    [Fact]
    public void Two_who_swing_in_the_same_frame_cut_for_nobody_and_the_next_fruit_counts_again()
    {
        GameObject item = game._itemsController._currentItem!;
        game._redSaber.TapInteraction();
        game._blueSaber.TapInteraction();
        // The item still goes away, so a draw does not hold up the match.
        table.Until(() => !item.IsAlive);
        Assert.Equal((0, 0), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        table.Until(() => game._itemsController._currentCuttableItem is not null);
        // A single swing must score again, which shows that the draw left no first saber behind.
        game._blueSaber.TapInteraction();
        table.Until(() => game.GetPlayerScore(Player.BLUE) == 1);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void The_match_opens_with_a_fruit(int seed)
    {
        // Uses its own table because the one from the constructor has the default seed.
        var other = new MatchTable(SabersGame.Gioco, seed: seed);
        DuellController match = other.Open<DuellController>();
        other.Until(() => match.canTap);
        Assert.NotNull(match._itemsController._currentCuttableItem);
    }

    [Fact]
    public void What_nobody_wants_is_taken_away_and_something_else_comes()
    {
        GameObject item = game._itemsController._currentItem!;
        table.Until(() => !item.IsAlive);
        // The replacement is already there when the old item is gone, so the match never waits
        // with an empty place at this point.
        Assert.True(game._itemsController._currentItem!.IsAlive);
        Assert.Equal(0, game.GetDifferenceInScores());
    }

    [Fact]
    public void Whoever_hits_an_anvil_misses_what_comes_next()
    {
        // The match opens with a fruit, so some items pass untouched before an anvil comes.
        table.Until(() => game._itemsController._currentItem?.Get<IUncuttableItem>() is not null);
        GameObject anvil = game._itemsController._currentItem!;
        game._redSaber.TapInteraction();
        table.Until(() => !anvil.IsAlive);
        game._redSaber.TapInteraction();
        // Red's second tap is ignored as the price for the anvil, so first place is still free and
        // blue can take it.
        Assert.Equal(SaberType.None, game._firstSaberInteraction);
        game._blueSaber.TapInteraction();
        Assert.Equal(SaberType.BlueSaber, game._firstSaberInteraction);
    }

    [Fact]
    public void A_swing_that_comes_too_late_leaves_the_next_fruit_whole()
    {
        GameObject item = game._itemsController._currentItem!;
        table.Wait(.3f);
        game._redSaber.TapInteraction();
        table.Wait(.94f);
        // By now 1.24 seconds have passed since the start, and the first item has already been
        // swung at by red. Blue's swing must not carry over to the item that follows.
        game._blueSaber.TapInteraction();
        table.Until(() => !item.IsAlive);
        table.Wait(.25f);
        // The next item has to be a fruit here, as the call gives null for anything else. Its
        // whole part is still shown, so it was not cut.
        Assert.True(game._itemsController.GetCurrentItemAsFruit()!.whole.ActiveSelf);
    }
}
