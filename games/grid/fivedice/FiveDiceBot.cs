namespace Harrowmint.NPlayers.FiveDice;

/// <summary>An opponent that rolls all its dice ahead and picks, by its strength, among everything that holding dice
/// could make of them.</summary>
public static class FiveDiceBot
{
    /// <summary>Plans a turn. The strength, 0 to 1, is a place among the outcomes ordered by category, then by score.</summary>
    public static BotPlan PlanTurn(IReadOnlyList<Score> available, float strength, Random random)
    {
        int[,] rolls = new int[DiceTurn.MaxRolls, DiceTurn.Dices];
        for (int roll = 0; roll < DiceTurn.MaxRolls; roll++)
        {
            for (int die = 0; die < DiceTurn.Dices; die++) rolls[roll, die] = random.Die();
        }

        List<(int[] Faces, (Score Category, int Value) Best)> outcomes = GetCombinations(rolls)
            .Select(faces => (Faces: faces, Best: FiveDiceScoring.GetBiggestScore(available, faces)))
            .OrderBy(outcome => outcome.Best)
            .ToList();
        int index = (int)MathF.Ceiling(strength * outcomes.Count);
        (int[] target, (Score Category, int Value) best) = outcomes[Math.Clamp(index, 0, outcomes.Count - 1)];
        return new(target, GetRollsNeeded(rolls, target), best.Category);
    }

    /// <summary>Every way of taking each die from one of the rolls; the last die varies fastest.</summary>
    private static IEnumerable<int[]> GetCombinations(int[,] rolls)
    {
        int count = (int)Math.Pow(DiceTurn.MaxRolls, DiceTurn.Dices);
        for (int combination = 0; combination < count; combination++)
        {
            int[] faces = new int[DiceTurn.Dices];
            int rest = combination;
            for (int die = DiceTurn.Dices - 1; die >= 0; die--)
            {
                faces[die] = rolls[rest % DiceTurn.MaxRolls, die];
                rest /= DiceTurn.MaxRolls;
            }

            yield return faces;
        }
    }

    private static int[] GetRollsNeeded(int[,] rolls, int[] target)
    {
        int[] needed = new int[DiceTurn.Dices];
        for (int die = 0; die < DiceTurn.Dices; die++)
        {
            while (rolls[needed[die], die] != target[die]) needed[die]++;
            needed[die]++;
        }

        return needed;
    }
}
