/*
 * Loads the levels that ship with the game and proves that they can be won. The dealer remembers
 * the order in which it dealt tiles, and playing that order backwards must clear the board through
 * TestLevels.AssertCleared. Further tests compare the level index with the chapters and look at
 * the first lesson.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.Games.TapMatch.Tests;

public class ShippedLevelsTests
{
    public static TheoryData<int> Chapters => [.. Enumerable.Range(1, Chapter.CHAPTERS_COUNT)];

    [Theory]
    [MemberData(nameof(Chapters))]
    public void Every_deal_can_be_cleared_in_reverse(int chapterNumber)
    {
        var chapter = Chapter.FindByNumber(chapterNumber);
        for (var number = chapter.firstLevelNumber; number < chapter.firstLevelNumber + chapter.levelsCount; number++)
        {
            for (var seed = 1; seed <= 3; seed++)
            {
                var dealer = TestLevels.Dealer(seed);
                var level = LevelLoader.LoadLevel(number, dealer);
                // Tiles the dealer did not deal are tapped first. The list must be made now,
                // because each tap removes a tile from allTiles while the sequence is being
                // walked.
                var fixedTiles = level.allTiles.Except(dealer.dealtTiles).ToList();
                level.AssertCleared(fixedTiles.Concat(dealer.dealtTiles.Reverse()));
            }
        }
    }

    [Fact]
    public void The_index_fills_every_slot()
    {
        Assert.Equal(520, Chapter.totalLevelsCount);
        Assert.All(Enumerable.Range(1, Chapter.CHAPTERS_COUNT), number => Assert.Equal(
            Chapter.FindByNumber(number).levelsCount,
            LevelLoader.levelConfigs.FindAllByChapter(number).Count(slot => !slot.isEmpty)));
    }

    [Fact]
    public void The_first_lesson_finds_three_free_tiles()
    {
        var level = LevelLoader.LoadLevel(1, TestLevels.Dealer(1));

        var lesson = level.allTiles.Where(tile => tile.iconNumber == 1).ToList();

        Assert.Equal(3, lesson.Count);
        Assert.All(lesson, tile => Assert.True(tile.isAccessible));
    }
}
