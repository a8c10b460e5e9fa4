using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Doravix.Lab.Playing;

internal static class Opening
{
    /// <summary>A match of two scripted people in a world that is only measured.</summary>
    public static void StartForTwo(this IPlayable game, World world)
    {
        IMatch match = game.Start(world, PlayMode.Two, BotLevel.Medium);
        match.Seat(Seat.Red, 1);
        match.Seat(Seat.Blue, 2);
    }

    /// <summary>
    /// A match in the mode, at the level and with the seed that were asked for, with scripted people at the seats. Games with levels begin where
    /// they are told to.
    /// </summary>
    public static IMatch Start(this IPlayable game, World world, Arguments arguments)
    {
        PlayMode mode = arguments.Choice("mode", game.Modes[0]);
        int seed = arguments.Number("seed", 1);
        if (arguments.Has("level")) GameUser.FindOrInitialize(game.Id).levelNumber = arguments.Number("level", 1);
        IMatch match = game.Start(world, mode, arguments.Choice("difficulty", BotLevel.Medium));
        match.Seat(Seat.Red, seed);
        if (mode == PlayMode.Two) match.Seat(Seat.Blue, seed + 1);
        return match;
    }
}
