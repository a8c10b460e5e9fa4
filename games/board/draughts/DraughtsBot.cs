using System.Numerics;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>
/// With a chance of <paramref name="strength"/> (0 to 1) looks a few moves ahead. Else it plays at random among what the
/// rules allow, but likes to keep its back row, and with the same chance sees a man that is one step from its crown.
/// A match that is as good as won it always brings to its end.
/// </summary>
/// <param name="seen">Boards of this match, which it does not return to while it leads.</param>
public sealed class DraughtsBot(float strength, Random random, IReadOnlySet<DraughtsBoard>? seen = null)
{
    private const int LastPieces = 3;

    /// <summary>The range of the bot's strength.</summary>
    public static Vector2 StrengthInterval(Difficulty difficulty) => difficulty.Choose<Vector2>(new(0.3f, 0.45f), new(0.55f, 0.7f), new(0.78f, 0.9f), new(0.5f, 0.85f));

    /// <summary>The next move of the side to move, which must have one.</summary>
    public DraughtsMove ChooseMove(DraughtsPosition position)
    {
        if (random.NextSingle() < strength || IsNearlyWon(position.Board))
            return DraughtsSearch.FindBest(position.Board, random, seen);

        Cell piece = ChoosePiece(position, position.GetEligiblePieces());
        List<Cell> targets = position.PrendiCaselleInCuiPuoMuoversi(piece);
        return new(piece, targets[random.Next(targets.Count)]);
    }

    /// <summary>The side to move leads, and the other has next to nothing left.</summary>
    public static bool IsNearlyWon(in DraughtsBoard board) =>
        BitOperations.PopCount(board.Opposing) <= LastPieces && BitOperations.PopCount(board.Own) > BitOperations.PopCount(board.Opposing);

    private Cell ChoosePiece(DraughtsPosition position, List<Cell> eligible)
    {
        (int backRow, int rowBeforeCrown) = position.Turno == Player.BLUE ? (7, 1) : (0, 6);
        Cell choice = eligible[random.Next(eligible.Count)];
        if (choice.Y == backRow)
            choice = eligible[random.Next(eligible.Count)];

        foreach (Cell piece in eligible)
            if (random.NextSingle() < strength && piece.Y == rowBeforeCrown && position[piece] is { IsKing: false })
                choice = piece;
        return choice;
    }
}
