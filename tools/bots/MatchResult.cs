
namespace Doravix.Bots;

/// <summary>How a match ended; no winner means a draw.</summary>
public readonly record struct MatchResult(Player? Winner, int Moves)
{
    public static MatchResult ByPoints(int red, int blue, int moves) =>
        new(red == blue ? null : red > blue ? Player.RED : Player.BLUE, moves);
}
