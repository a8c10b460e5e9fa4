using Doravix.Engine;

namespace Doravix.Lab.Playing;

/// <summary>A game as the lab sees it.</summary>
public interface IPlayable
{
    /// <summary>The key that its records are kept under, such as "12_TICTACTOE".</summary>
    string Id { get; }
    string Title { get; }

    /// <summary>The name of its folder under games.</summary>
    string Family { get; }
    Gioco Descriptor { get; }
    IReadOnlyList<PlayMode> Modes { get; }

    /// <summary>How well the bot can be asked to play.</summary>
    IReadOnlyList<BotLevel> Levels { get; }

    /// <summary>Builds the match in a new world, which has its seed already, and lets it begin.</summary>
    IMatch Start(World world, PlayMode mode, BotLevel level);
}
