/*
 * Turns dice into points without keeping any state. GetScoreValueForDices counts the faces once
 * and reads each category from those counts; GetScores and GetBiggestScore call it per category.
 * FiveDiceMatch writes its result to the sheet, and FiveDicePerson weighs choices with it.
 */
namespace Harrowmint.NPlayers.FiveDice;

/// <summary>What five dice are worth.</summary>
public static class FiveDiceScoring
{
    private const int Faces = 6;
    private const int FullHouseScore = 25;
    private const int StraightScore = 40;
    private const int FiveDiceScore = 50;

    public static IReadOnlyList<Score> Categories { get; } = Enum.GetValues<Score>();

    public static int GetScoreValueForDices(Score score, ReadOnlySpan<int> dices)
    {
        // Indexed by the face itself, so slot 0 stays empty for faces 1 to 6; a larger face would
        // throw.
        Span<int> counts = stackalloc int[Faces + 1];
        int sum = 0;
        foreach (int face in dices)
        {
            counts[face]++;
            sum += face;
        }

        // A straight needs faces 2 to 5, which both possible runs share, and no face twice: 2 3 4
        // 5 6 gives 40, 2 2 3 4 5 gives 0.
        return score switch
        {
            >= Score.ONES and <= Score.SIXES => ((int)score + 1) * counts[(int)score + 1],
            Score.EQUAL3 => counts.ContainsAnyInRange(3, 5) ? sum : 0,
            Score.EQUAL4 => counts.ContainsAnyInRange(4, 5) ? sum : 0,
            Score.FULLHOUSE => counts.Contains(3) && counts.Contains(2) ? FullHouseScore : 0,
            Score.STRAIGHT => !counts[2..Faces].Contains(0) && !counts.ContainsAnyInRange(2, 5) ? StraightScore : 0,
            Score.FIVEDICE => counts.Contains(5) ? FiveDiceScore : 0,
            _ => throw new ArgumentOutOfRangeException(nameof(score), $"Unsupported score: {score}"),
        };
    }

    /// <summary>Every category with its score for these dice.</summary>
    public static IReadOnlyDictionary<Score, int> GetScores(ReadOnlySpan<int> dices)
    {
        var scores = new Dictionary<Score, int>(Categories.Count);
        foreach (Score score in Categories) scores[score] = GetScoreValueForDices(score, dices);
        return scores;
    }

    /// <summary>The category worth most; of equal ones the last in the list.</summary>
    public static (Score Category, int Value) GetBiggestScore(IReadOnlyList<Score> availableScores, ReadOnlySpan<int> dices)
    {
        (Score Category, int Value) best = (Category: availableScores[0], Value: 0);
        // The list must not be empty, since its first entry is the starting choice. When
        // everything gives 0, the last category is returned.
        foreach (Score score in availableScores)
        {
            int value = GetScoreValueForDices(score, dices);
            if (value >= best.Value) best = (score, value);
        }

        return best;
    }
}
