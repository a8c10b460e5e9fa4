/*
 * Tests the sliding board without a game around it: what one tap moves, and whether a shuffle can
 * be undone. Both tests read the tiles, the move count and isSolved after driving the board
 * through Tap or ShuffleStep.
 */
using Harrowmint.Doravix.SlidingPuzzle;

namespace Doravix.Games.Puzzles.Tests;

public class SlidingBoardTests
{
    // The empty cell of the solved 3 × 3 board is cell 8.
    [Theory]
    [InlineData(7, "012345687", 1)]
    [InlineData(5, "012348675", 1)]
    [InlineData(6, "012345867", 1)]
    [InlineData(2, "018342675", 1)]
    [InlineData(4, "012345678", 0)]
    [InlineData(8, "012345678", 0)]
    public void A_tap_slides_the_whole_line(int cell, string cells, int moves)
    {
        SlidingBoard board = new(3);

        var slides = board.Tap(cell);

        // Tapping 6 shifts tiles 6 and 7 to the right, giving "012345867", and counts as one move
        // although two tiles slid.
        Assert.Equal((cells, moves), (string.Concat(Enumerable.Range(0, 9).Select(i => board[i])), board.movesCount));
        Assert.All(slides, slide => Assert.Equal(slide.tile, board[slide.to]));
        Assert.Equal(moves == 0, board.isSolved);
    }

    [Fact]
    public void A_shuffled_board_is_solved_by_the_way_back()
    {
        SlidingBoard board = new(4);
        Random random = new(1);

        var slides = Enumerable.Range(0, 300).Select(_ => board.ShuffleStep(random)).ToList();

        Assert.False(board.isSolved);
        Assert.Equal(0, board.movesCount);
        Assert.InRange(slides.Zip(slides.Skip(1)).Count(pair => pair.First.tile == pair.Second.tile), 0, 15);
        slides.Reverse();
        // Each slide is undone by tapping the cell it ended in, which only works from the last
        // slide to the first.
        slides.ForEach(slide => board.Tap(slide.to));
        Assert.True(board.isSolved);
    }
}
