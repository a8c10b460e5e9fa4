using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>Lets a simple player loose on a level, many times.</summary>
internal static class LevelMeter
{
    /// <summary>Plays the level <paramref name="games"/> times: the same games whenever the level is the same.</summary>
    /// <param name="resources">The resources root, which levels with a booster need.</param>
    public static Measurement Measure(string levelText, int number, int games, string? resources = null)
    {
        int wins = 0;
        int reshuffles = 0;
        double looks = 0;
        for (int game = 0; game < games; game++)
        {
            using var host = SilentServices.CreateHost(game, resources);
            var level = new Level(Level.MAP_GROUP, number, levelText);
            CourseBooster.Grow(level);
            SimplePlayer.GameResult result = new SimplePlayer(level, new Random(game)).Play();
            wins += result.Won ? 1 : 0;
            reshuffles += result.Reshuffles;
            looks += result.Looks;
        }
        return new((double)wins / games, (double)reshuffles / games, looks / games);
    }
}
