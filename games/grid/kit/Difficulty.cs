namespace Harrowmint.NPlayers;

/// <summary>How strong an opponent the person asked for, numbered as everywhere in the collection.</summary>
public enum Difficulty
{
    Easy = 0,
    Medium = 1,
    Hard = 2,
    Online = 3,
    ExtraHard = 4,
}
