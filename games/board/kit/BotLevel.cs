namespace Doravix.Games.Board;

/// <summary>A chosen difficulty. The values are those of the difficulties that the rest of the program knows.</summary>
public enum BotLevel
{
    Easy = 0,
    Medium = 1,
    Hard = 2,
    Online = 3,
    ExtraHard = 4,
}
