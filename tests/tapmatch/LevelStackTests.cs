/*
 * Checks the order, matching and undoing of tiles in the stack without a board. Tests write icons
 * as letters: `Add` turns a letter into an icon number, and `Slots` turns the numbers back into
 * text to compare.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.Games.TapMatch.Tests;

public class LevelStackTests
{
    private readonly Level level = new();

    /// <summary>
    /// A new tile goes beside its equals, not to the end, and a third one solves the group. Solved
    /// tiles no longer fill the stack: `AABCDEA` holds seven tiles but only four unmatched ones. A
    /// fourth A starts a new group behind the solved three.
    /// </summary>
    [Theory]
    [InlineData("ABA", "AAB", false)]
    [InlineData("AABA", "aaaB", false)]
    [InlineData("AABCDEA", "aaaBCDE", false)]
    [InlineData("ABCDEFG", "ABCDEFG", true)]
    [InlineData("AAAAB", "aaaAB", false)]
    public void Equal_icons_gather_and_match_in_threes(string taps, string slots, bool full)
    {
        Add(taps);

        Assert.Equal(slots, Slots());
        Assert.Equal(full, level.stack.isFull);
    }

    [Fact]
    public void Only_a_power_may_overfill_the_stack()
    {
        Add("ABCDEFG");

        Assert.Equal("Stack is full!", Assert.Throws<InvalidOperationException>(() => Add("A")).Message);
        Add("A", allowOverProvision: true);
        // The first extra A makes eight unmatched tiles, the second completes the triple and
        // leaves six, so the stack is no longer full.
        Add("A", allowOverProvision: true);

        Assert.Equal("aaaBCDEFG", Slots());
        Assert.False(level.stack.isFull);
    }

    [Fact]
    public void The_tile_added_last_is_taken_back_first()
    {
        Add("ABA");
        level.stack.tiles.ElementAt(2).stacking = true;
        // After A, B, A the slots read AAB, so the tile added last lies in slot 1. B is marked as
        // stacking but was added earlier.
        var lastA = level.stack.tiles.ElementAt(1);

        Assert.Same(lastA, level.stack.RemoveLastEntry()?.tile);
        Assert.Equal("AB", Slots());

        Add("AA");
        Assert.Equal("aaaB", Slots());
        // The three As are solved and B is still marked as stacking, so there is nothing to take
        // back.
        Assert.Null(level.stack.RemoveLastEntry());
    }

    [Fact]
    public void The_stack_remembers_that_it_was_used()
    {
        Assert.True(level.stack.notYetUsed);

        Add("AAA");
        // `ToList` copies the tiles first, since `Remove` changes the collection being walked.
        level.stack.tiles.ToList().ForEach(level.stack.Remove);

        Assert.True(level.stack.isEmpty);
        Assert.False(level.stack.notYetUsed);
    }

    private void Add(string icons, bool allowOverProvision = false)
    {
        foreach (var icon in icons)
            level.stack.AddTileAndSolve(new(level) { iconNumber = icon }, 0, allowOverProvision);
    }

    /// <summary>The icons in slot order, matched ones in small letters.</summary>
    private string Slots() => string.Concat(level.stack.tiles.Select(tile =>
        tile.solved ? char.ToLowerInvariant((char)tile.iconNumber) : (char)tile.iconNumber));
}
