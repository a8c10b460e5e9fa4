/*
 * Plays levels of the mahjong game with a scripted player at Red and counts how many are won, or
 * photographs one level with --at. Both ways go through Start, which sets the level, starts the
 * match, seats the player and fills the booster. The exit code for playing is 0 only if all levels
 * were won without a counted error.
 */
using System.Globalization;
using Doravix.Engine;
using Doravix.Lab.Pictures;
using Doravix.Lab.Playing;
using Harrowmint.NPlayers.Mahjong;
using Harrowmint.Shared.Models;
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.Lab.Commands;

/// <summary>Plays levels of the mahjong map through real touches, or takes pictures of one.</summary>
internal sealed class MahjongCommand : ICommand
{
    private const double LongestLevel = 900;

    public string Name => "mahjong";
    public string Usage => "mahjong [--level N | --count 40] [--at 4,8 --size 360x640 --out DIR] [--seed N]";
    public string Summary => "plays levels spread over the whole map to their end; with --at takes pictures of one";

    public int Run(Arguments arguments)
    {
        int seed = arguments.Number("seed", 1), only = arguments.Number("level", 0), count = arguments.Number("count", 40);
        if (arguments.Has("at")) return TakePictures(arguments, Math.Max(1, only), seed);
        // Spreads the levels evenly from 1 to 180: with 40 of them the first are 1, 5 and 10, the
        // last is 180. The inner Max keeps a count of 1 from dividing by zero.
        int[] levels = only > 0 ? [only] : [.. Enumerable.Range(0, count).Select(i => 1 + i * 179 / Math.Max(1, count - 1))];
        using var faults = new FaultCount();
        int won = levels.AsParallel().WithDegreeOfParallelism(2).Count(level => Play(level, seed));
        Console.WriteLine($"{won} of {levels.Length} levels won, {faults.Errors} errors");
        return won == levels.Length && faults.Errors == 0 ? 0 : 1;
    }

    /// <summary>A match of the game at a given place of the map.</summary>
    private static IMatch Start(World world, int level, int seed)
    {
        // The call that starts the match carries no level, so the level is saved in the user's
        // record beforehand.
        GameUser user = GameUser.FindOrInitialize(MahjongController.GAME_ID);
        user.levelNumber = level;
        user.Save();
        IMatch match = Playables.Find(MahjongController.GAME_ID).Start(world, PlayMode.Bot, BotLevel.Easy);
        match.Seat(Seat.Red, seed);
        // The level is not there at once. If it does not appear within 5 seconds, the match is
        // returned without cards for the booster.
        HeadlessHost.Run(world, static () => MahjongController.instance?.level is not null, 5);
        if (MahjongController.instance?.level is { } played) Grow(played);
        return match;
    }

    /// <summary>Whoever gets here has won all levels before, and with them cards for this one's booster.</summary>
    private static void Grow(Level played)
    {
        if (played.booster is not { } booster) return;
        // For level 12 this goes through levels 1 to 11 and collects once for each that has the
        // same booster.
        for (int earlier = 1; earlier < played.number; earlier++)
            if (new Level(Level.MAP_GROUP, earlier).boosterName == booster.name) booster.CollectCardsForWin();
    }

    private static bool Play(int level, int seed)
    {
        var world = new World(seed + level);
        IMatch match = Start(world, level, seed);
        // A match that ends without Red as winner is reported as stuck too, not only one that runs
        // past 900 seconds.
        bool isWon = HeadlessHost.Run(world, () => match.IsOver, LongestLevel) && match.Winner == Seat.Red;
        // Put together before the world closes, because it reads the world's clock.
        string line = string.Create(CultureInfo.InvariantCulture, $"level {level}: {(isWon ? "won" : "STUCK")} after {world.Clock.UnscaledTime:0} s");
        world.Close();
        Console.WriteLine(line);
        return isWon;
    }

    private static int TakePictures(Arguments arguments, int level, int seed)
    {
        using var photographer = new Photographer(arguments, arguments.Size("size", 360, 640));
        // Seed and level are added as in Play, so the pictures start from the same seed as the
        // played level.
        World world = photographer.Open(seed + level);
        // Start runs while the arguments are worked out, so the match is set up and its player
        // seated before the first picture.
        photographer.Take(world, Moment.Parse(arguments, usual: "4"), match: Start(world, level, seed));
        photographer.Save(FormattableString.Invariant($"mahjong-{level}"));
        world.Close();
        return photographer.ExitCode;
    }
}
