using System.Numerics;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>
/// With a chance of <paramref name="strength"/> (0 to 1) looks a few moves ahead. Else it plays at random among what the
/// rules allow, but likes to keep its back row, and with the same chance sees a man that is one step from its crown.
/// </summary>
public sealed class DraughtsBot(float strength, Random random)
{
    /// <summary>The range of the bot's strength.</summary>
    public static Vector2 StrengthInterval(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => new(0.6f, 0.7f),
        Difficulty.Medium => new(0.76f, 0.84f),
        Difficulty.Online => new(0.6f, 0.9f),
        _ => new(0.87f, 0.95f),
    };

    /// <summary>The next move of the side to move, which must have one.</summary>
    public DraughtsMove ScegliMossa(DraughtsPosition position)
    {
        if (random.NextSingle() < strength)
            return DraughtsSearch.FindBest(position.Board, random);

        Cell piece = ChoosePiece(position, position.PrendiPezziEligible());
        List<Cell> targets = position.PrendiCaselleInCuiPuoMuoversi(piece);
        return new(piece, targets[random.Next(targets.Count)]);
    }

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
