namespace Doravix.Bots;

/// <summary>Plays whole matches of one game. The game itself throws at an illegal move.</summary>
public interface IArena
{
    string Name { get; }

    /// <summary>In some games the person always opens against the bot; in the others the sides take turns.</summary>
    bool RedAlwaysOpens { get; }

    MatchResult Play(MatchSetup setup);
}
