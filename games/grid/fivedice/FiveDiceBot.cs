namespace Harrowmint.NPlayers.FiveDice;

/// <summary>An opponent that rolls all its dice ahead and picks, by its strength, among everything that holding dice
/// could make of them.</summary>
public static class FiveDiceBot
{
    /// <summary>Plans a turn. The strength, 0 to 1, is a place among the outcomes ordered by category, then by score.</summary>
    public static BotPlan PlanTurn(IReadOnlyList<Score> available, float strength, Random random)
    {
        var rolls = new int[DiceTurn.MaxRolls, DiceTurn.Dices];
        for (var roll = 0; roll < DiceTurn.MaxRolls; roll++)
        {
            for (var die = 0; die < DiceTurn.Dices; die++) rolls[roll, die] = random.Die();
        }

        var outcomes = GetCombinations(rolls)
            .Select(faces => (Faces: faces, Best: FiveDiceScoring.GetBiggestScore(available, faces)))
            .OrderBy(outcome => outcome.Best)
            .ToList();
        var index = (int)MathF.Ceiling(strength * outcomes.Count);
        var (target, best) = outcomes[Math.Clamp(index, 0, outcomes.Count - 1)];
        return new(target, GetRollsNeeded(rolls, target), best.Category);
    }

    /// <summary>Every way of taking each die from one of the rolls; the last die varies fastest.</summary>
    private static IEnumerable<int[]> GetCombinations(int[,] rolls)
    {
        var count = (int)Math.Pow(DiceTurn.MaxRolls, DiceTurn.Dices);
        for (var combination = 0; combination < count; combination++)
        {
            var faces = new int[DiceTurn.Dices];
            var rest = combination;
            for (var die = DiceTurn.Dices - 1; die >= 0; die--)
            {
                faces[die] = rolls[rest % DiceTurn.MaxRolls, die];
                rest /= DiceTurn.MaxRolls;
            }

            yield return faces;
        }
    }

    private static int[] GetRollsNeeded(int[,] rolls, int[] target)
    {
        var needed = new int[DiceTurn.Dices];
        for (var die = 0; die < DiceTurn.Dices; die++)
        {
            while (rolls[needed[die], die] != target[die]) needed[die]++;
            needed[die]++;
        }

        return needed;
    }
}
