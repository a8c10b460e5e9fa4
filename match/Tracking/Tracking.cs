using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;

namespace Harrowmint.Doravix.Trackings;

/// <summary>Where matches and games tell what is worth counting. Times are seconds.</summary>
public sealed class Tracking : TrackingBase, IMatchTracking
{
    private int levelNumber;

    public event Action<string, string, string, int, float>? OnLevelBegin;
    public event Action<string, string, string, int, float>? OnLevelQuit;
    public event Action<string, string, string, int, float, string>? OnLevelFinished;
    public event Action<float, float>? OnChess2BotStats;

    public static Tracking instance => World.Nearest!.Service<Tracking>();

    public void TrackLevelBegin(string levelName, string playType, string difficulty, float menuTime)
    {
        // A won level counts up the record before its end is told.
        levelNumber = GameUser.FindOrInitialize(levelName).levelNumber;
        Track(OnLevelBegin, call => call(levelName, playType, difficulty, levelNumber, menuTime));
    }

    public void TrackLevelQuit(string levelName, string playType, string difficulty, float playTime) =>
        Track(OnLevelQuit, call => call(levelName, playType, difficulty, levelNumber, playTime));

    public void TrackLevelFinished(string levelName, string playType, string difficulty, float playTime, string winner) =>
        Track(OnLevelFinished, call => call(levelName, playType, difficulty, levelNumber, playTime, winner));

    /// <param name="avgTime">Milliseconds that the bot thought about a move.</param>
    /// <param name="avgDepth">Moves that it looked ahead.</param>
    public void TrackChess2BotStats(float avgTime, float avgDepth) => Track(OnChess2BotStats, call => call(avgTime, avgDepth));
}
