using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Moves the highscores of early versions to the keys that all games share.</summary>
public static class OldHighscores
{
    /// <summary>Easy, medium and hard have highscores of their own.</summary>
    private const int Difficulties = 3;

    /// <summary>Must run before the game's highscores are first read.</summary>
    public static void Migrate(Preferences preferences)
    {
        try
        {
            bool moved = false;
            for (int difficulty = 0; difficulty < Difficulties; difficulty++)
            {
                // The "$" is a slip of the early versions: their keys do contain it.
                string oldPrefix = string.Create(CultureInfo.InvariantCulture, $"TemporalHighscores.blockpuzzle.${difficulty}.");
                string newPrefix = string.Create(CultureInfo.InvariantCulture, $"TemporalHighscores.62_BLOCKPUZZLE.{difficulty}.");
                moved |= Move("dailyScores", (from, to) => preferences.SetString(to, preferences.GetString(from)));
                moved |= Move("allTimeHighscore", (from, to) => preferences.SetInt(to, preferences.GetInt(from)));
                moved |= Move("dateOfLastDailyScore", (from, to) => preferences.SetString(to, preferences.GetString(from)));

                bool Move(string field, Action<string, string> copy)
                {
                    if (!preferences.Has(oldPrefix + field)) return false;
                    copy(oldPrefix + field, newPrefix + field);
                    preferences.Delete(oldPrefix + field);
                    return true;
                }
            }
            if (moved) preferences.Flush();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }
}
