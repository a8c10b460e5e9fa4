namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The highscore that a game tries to beat next.</summary>
public enum ScoreType
{
    DAILY = 0,
    WEEKLY = 1,
    MONTHLY = 2,
    ALLTIME = 3,

    /// <summary>All of them are beaten; the score itself is the highscore.</summary>
    NEWRECORD = 4,
}
