using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.TapMatch.Tests;

public sealed class PlayTests
{
    /// <summary>Taps follow each other faster than tiles fly; not one may be lost.</summary>
    [Fact]
    public void Fifty_levels_of_all_chapters_can_be_played_to_the_end() => Parallel.For(0, 50, i =>
    {
        int number = 3 + i * 10;
        LevelTable table = new LevelTable(number, seed: i).Begin();
        foreach (Tile tile in table.Solution)
        {
            table.Tap(tile);
            Assert.True(tile.removed, $"Level {number}: {tile} was tapped in vain");
        }
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal((GameFinishedState.SINGLE_WIN, number + 1), (table.Match.outcome!.Value, TapMatchUser.instance.currentLevelNumberUncapped));
        table.World.Close();
    });
}
