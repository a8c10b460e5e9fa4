namespace Harrowmint.NPlayers;

/// <summary>A seat at the table, numbered as everywhere in the collection.</summary>
public enum Player
{
    RED = 1,
    BLUE = 2,
    GREEN = 3,
    YELLOW = 4,
}
