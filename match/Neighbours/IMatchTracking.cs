namespace Harrowmint.Doravix;

/// <summary>Hears how matches begin and end. Times are seconds. The number of the level is in the game's own record.</summary>
public interface IMatchTracking
{
    void TrackLevelBegin(string levelName, string playType, string difficulty, float menuTime);
    void TrackLevelQuit(string levelName, string playType, string difficulty, float playTime);
    void TrackLevelFinished(string levelName, string playType, string difficulty, float playTime, string winner);
}
