namespace Doravix.Games.Board;

/// <summary>A side of a board game. The values are those of the seats that the rest of the program knows.</summary>
public enum Seat
{
    None = 0,
    Red = 1,
    Blue = 2,
}
