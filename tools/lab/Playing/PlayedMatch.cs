using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>How a match of the bot against a scripted person ended. It repeats exactly from its seed.</summary>
/// <param name="NextDraw">The next draw of the world's chance, which depends on each one before it.</param>
internal readonly record struct PlayedMatch(Seat Winner, int Red, int Blue, MatchEnd End, double Seconds, long Frames, int NextDraw)
{
    /// <param name="longest">Game seconds after which nobody waits for its end any more.</param>
    public static PlayedMatch Play(IPlayable game, BotLevel level, int seed, double longest)
    {
        var world = new World(seed);
        IMatch match = game.Start(world, PlayMode.Bot, level);
        match.Seat(Seat.Red, seed);
        HeadlessHost.Run(world, () => match.IsOver, longest);
        var played = new PlayedMatch(
            match.Winner, match.PointsOf(Seat.Red), match.PointsOf(Seat.Blue), match.End, world.Clock.UnscaledTime, world.Clock.FrameCount, world.Random.Next());
        world.Close();
        return played;
    }
}
