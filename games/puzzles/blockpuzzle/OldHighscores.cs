using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Moves the highscores of early versions to the keys that all games share.</summary>
public static class OldHighscores
{
    /// <summary>Easy, medium and hard have highscores of their own.</summary>
    private const int DIFFICULTIES = 3;

    /// <summary>Must run before the game's highscores are first read.</summary>
    public static void Migrate(Preferences preferences)
    {
        try
        {
            var moved = false;
            for (var difficulty = 0; difficulty < DIFFICULTIES; difficulty++)
            {
                // The "$" is a slip of the early versions: their keys do contain it.
                var oldPrefix = string.Create(CultureInfo.InvariantCulture, $"TemporalHighscores.blockpuzzle.${difficulty}.");
                var newPrefix = string.Create(CultureInfo.InvariantCulture, $"TemporalHighscores.62_BLOCKPUZZLE.{difficulty}.");
                moved |= Move("dailyScores", (from, to) => preferences.SetString(to, preferences.GetString(from)));
                moved |= Move("allTimeHighscore", (from, to) => preferences.SetInt(to, preferences.GetInt(from)));
                moved |= Move("dateOfLastDailyScore", (from, to) => preferences.SetString(to, preferences.GetString(from)));

                bool Move(string field, Action<string, string> copy)
                {
                    if (!preferences.Has(oldPrefix + field))
                        return false;
                    copy(oldPrefix + field, newPrefix + field);
                    preferences.Delete(oldPrefix + field);
                    return true;
                }
            }

            if (moved)
                preferences.Flush();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }
}
