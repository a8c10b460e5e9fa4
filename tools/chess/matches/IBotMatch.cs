using Doravix.Games.Board;

namespace Doravix.ChessTool.Matches;

/// <summary>A game whose bot can be measured.</summary>
public interface IBotMatch
{
    string Name { get; }

    /// <summary>
    /// Plays one match of the bot, on blue's side as in the program, and returns who won; nobody when it was broken
    /// off as endless.
    /// </summary>
    /// <param name="level">The bot's difficulty.</param>
    /// <param name="opponent">The difficulty of the same bot on the other side, or none for a simple player.</param>
    /// <param name="seed">Of everything random in the match.</param>
    Seat Play(BotLevel level, BotLevel? opponent, int seed);
}
