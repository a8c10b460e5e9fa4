using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>
/// Plays at random among what the rules allow, but likes to keep its back row, and with a chance of
/// <paramref name="strength"/> (0 to 1) sees a man that is one step from its crown.
/// </summary>
public sealed class DraughtsBot(float strength, Random random)
{
    /// <summary>The strength changes little, so the difficulties use the whole of its range.</summary>
    public static readonly BotTuning Tuning = new(new(0, 0.1f), new(0.45f, 0.55f), new(0.95f, 1), new(0.35f, 0.85f));

    /// <summary>The next step of the side to move, which must have one.</summary>
    public (Cell From, Cell To) ScegliMossa(DraughtsPosition position)
    {
        List<Cell> eligible = position.PrendiPezziEligible();
        Cell piece = ChoosePiece(position, eligible);
        List<Cell> targets = position.PrendiCaselleInCuiPuoMuoversi(piece);
        return (piece, targets[random.Next(targets.Count)]);
    }

    private Cell ChoosePiece(DraughtsPosition position, List<Cell> eligible)
    {
        (int backRow, int rowBeforeCrown) = position.Turno == Seat.Blue ? (7, 1) : (0, 6);
        Cell choice = eligible[random.Next(eligible.Count)];
        if (choice.Y == backRow)
            choice = eligible[random.Next(eligible.Count)];

        foreach (Cell piece in eligible)
            if (random.NextSingle() < strength && piece.Y == rowBeforeCrown && !position[piece].IsKing)
                choice = piece;
        return choice;
    }
}
