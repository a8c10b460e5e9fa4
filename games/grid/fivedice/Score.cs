namespace Harrowmint.NPlayers.FiveDice;

/// <summary>The categories of the score sheet, one row each.</summary>
public enum Score
{
    ONES = 0,
    TWOS = 1,
    THREES = 2,
    FOURS = 3,
    FIVES = 4,
    SIXES = 5,

    /// <summary>Three equal dice: the sum of all.</summary>
    EQUAL3 = 6,

    /// <summary>Four equal dice: the sum of all.</summary>
    EQUAL4 = 7,

    /// <summary>Three and two equal dice; five equal ones do not count.</summary>
    FULLHOUSE = 8,

    /// <summary>Five faces in a row.</summary>
    STRAIGHT = 9,
    FIVEDICE = 10,
}
