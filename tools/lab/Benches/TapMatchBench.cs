/*
 * Times the frames of one fixed level of the tile matching game while a bot plays. Measure sets
 * the level before it starts the match, warms up, then times 900 frames and compares the number of
 * tiles before and after, to be sure that there was play to measure.
 */
using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Shared.Models;

namespace Doravix.Lab.Benches;

/// <summary>A frame of the fullest level of three of a kind, while somebody plays it.</summary>
internal sealed class TapMatchBench : IBench
{
    private const int FullestLevel = 517, Width = 135, Height = 240, WarmUp = 360, Frames = 900;

    public string Name => "tap match: milliseconds of work in a frame of the fullest board";
    public double Limit => 2;
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        GameUser.FindOrInitialize(TapMatchUser.GAME_ID).levelNumber = FullestLevel;
        IMatch match = Playables.Find(TapMatchUser.GAME_ID).Start(world, PlayMode.Bot, BotLevel.Easy);
        match.Seat(Seat.Red, 1);
        studio.Measure(world, WarmUp, Width, Height);
        // Looked up after the warm-up, when the scene is active and its level is there; a missing
        // one ends the bench with an exception.
        Level level = Controller.Instance!.scenaAttiva!.GetInChildren<LevelView>()!.level!;
        int before = level.allTiles.Count;
        double seconds = studio.Measure(world, Frames, Width, Height);
        // An unchanged count means that no tile was taken, and the time of an idle board would
        // look too good.
        if (level.allTiles.Count == before) throw new InvalidOperationException("Nobody played, so nothing was measured.");
        Remark = FormattableString.Invariant($"from {before} tiles to {level.allTiles.Count}");
        world.Close();
        return seconds * 1000;
    }
}
