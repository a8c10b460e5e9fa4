/*
 * Passes events of the Tracking hub on to the metrics address of the platform. Initialize
 * subscribes to the hub, so it should run once: a second call would send each event twice. The
 * level events go through TrackLevel, which gives them the same four fields.
 */
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Harrowmint.Doravix.Trackings;

/// <summary>Sends the program's own events to the server for figures, if there is one.</summary>
public sealed class DoravixLogstashTracking() : SharedLogstashTracking(World.Current.Service<Platform>().Addresses.Metrics)
{
    public override void Initialize()
    {
        base.Initialize();
        Tracking hub = Tracking.instance;
        // The hub names the level's number fourth, TrackLevel takes it second, so the order
        // changes on the way.
        hub.OnLevelBegin += (levelName, playType, difficulty, levelNumber, menuTime) =>
            TrackLevel("level_begin", levelName, levelNumber, playType, difficulty, ("menu_time", menuTime));
        hub.OnLevelQuit += (levelName, playType, difficulty, levelNumber, playTime) =>
            TrackLevel("level_quit", levelName, levelNumber, playType, difficulty, ("play_time", playTime));
        hub.OnLevelFinished += (levelName, playType, difficulty, levelNumber, playTime, winner) =>
            TrackLevel("level_finished", levelName, levelNumber, playType, difficulty, ("play_time", playTime), ("winner", winner));
        hub.OnChess2BotStats += (avgTime, avgDepth) => Track("chess2_bot_stats", ("avg_time", avgTime), ("avg_depth", avgDepth));
    }

    /// <summary>
    /// Puts the event's own fields after the shared ones.
    /// </summary>
    private void TrackLevel(string action, string levelName, int levelNumber, string playType, string difficulty, params ReadOnlySpan<(string, object?)> more) =>
        Track(action, [("level_name", levelName), ("level_number", levelNumber), ("play_type", playType), ("difficulty", difficulty), .. more]);
}
