using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;
using Harrowmint.TileMatch;

namespace Doravix.TapLevels;

/// <summary>How hard a level is: the share of games that an ordinary player loses.</summary>
internal static class Measure
{
    private const int GamesPerDeal = 4;

    /// <summary>As many icons as the smallest tile set of the game has at least.</summary>
    public static TileSet TileSet { get; } = new([], [.. Enumerable.Range(1, Level.ICON_NUMBERS_COUNT)]);

    public static double LossRate(LevelJson json, int deals)
    {
        var lost = 0;
        for (var seed = 0; seed < deals; seed++)
        {
            Random random = new(seed);
            Player player = new(LevelLoader.LoadLevel(json, new GameLevelInitializer(TileSet, random)), random);
            for (var game = 0; game < GamesPerDeal; game++)
                lost += player.Wins() ? 0 : 1;
        }

        return lost / (double)(deals * GamesPerDeal);
    }
}
