/*
 * Plays the tile game at a fixed level and times its frames, first while the board is being mixed
 * and then in calm play. Measure waits until the level runs and takes input, mixes twice for the
 * remark and returns the median of 600 later frames. Time does the clocking for both.
 */
using System.Diagnostics;
using Doravix.Engine;
using Doravix.Lab.Playing;
using Harrowmint.NPlayers.Mahjong;
using Harrowmint.Shared.Models;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Shared.View;

namespace Doravix.Lab.Benches;

/// <summary>A frame of the tile game's fullest board. Mixing it must not hold up a single one.</summary>
internal sealed class MahjongBench : IBench
{
    private const int FullestLevel = 174, Width = 135, Height = 240, Warm = 240, Frames = 600;

    public string Name => "mahjong: milliseconds of work in a frame of the fullest board";
    public double Limit => 2;
    public bool OnlyOrders => true;
    public string Remark { get; private set; } = "";

    public double Measure()
    {
        using var studio = new Studio();
        var world = new World(1);
        studio.Prepare(world, Width, Height);
        // Has to come before Start, so that the game opens with this level.
        GameUser.FindOrInitialize(MahjongController.GAME_ID).levelNumber = FullestLevel;
        Playables.Find(MahjongController.GAME_ID).Start(world, PlayMode.Bot, BotLevel.Easy);
        HeadlessHost.Run(world, () => LevelView.instance is { levelRunning: true, levelViewInitialized: true, inputBlocked: false }, 30);
        studio.Take(world, Width, Height);
        // A sound card would have drawn them up ahead.
        foreach (Sound sound in MahjongSounds.All) _ = sound.Seconds;
        // Once for the compiler, once for the clock.
        for (int i = 0; i < 2; i++)
        {
            LevelView.instance!.Reshuffle();
            double[] mixing = Time(studio, world, Warm);
            // The second round overwrites the first. With 240 sorted times, ^12 is the one that 12
            // frames, or one in 20, reach or exceed.
            Remark = FormattableString.Invariant($"longest while mixing {mixing[^1]:0.0}, of 20 frames one over {mixing[^(Warm / 20)]:0.0}");
        }
        double[] times = Time(studio, world, Frames);
        world.Close();
        return times[Frames / 2];
    }

    /// <summary>
    /// Returns the times in rising order, not in order of frames: callers read the longest at the
    /// end and the median in the middle.
    /// </summary>
    private static double[] Time(Studio studio, World world, int frames)
    {
        var times = new double[frames];
        for (int i = 0; i < frames; i++)
        {
            long begin = Stopwatch.GetTimestamp();
            world.Step();
            studio.Draw(world, Width, Height);
            times[i] = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        }
        Array.Sort(times);
        return times;
    }
}
