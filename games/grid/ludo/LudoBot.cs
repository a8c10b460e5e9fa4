namespace Harrowmint.NPlayers.Ludo;

/// <summary>An opponent with loaded dice: it picks its throw and its pawn together, by its strength.</summary>
public sealed class LudoBot(LudoBoard board, Player player, float chanceOf6WithAllLocked, Random random)
{
    /// <summary>The curve maps a uniform draw to a place among the options, 0 the worst, 1 the best.</summary>
    public BotOption ChooseMove(Func<float, float> strengthCurve)
    {
        IReadOnlyList<BotOption> options = GetOptions();
        int index = (int)MathF.Floor((1 - strengthCurve(random.NextSingle())) * options.Count);
        return options[Math.Clamp(index, 0, options.Count - 1)];
    }

    /// <summary>What the bot may throw and play, the best first.</summary>
    public IReadOnlyList<BotOption> GetOptions()
    {
        IReadOnlyList<Pawn> pawns = board.GetPawns(player);
        if (board.AreAllLocked(player))
        {
            return random.NextSingle() <= chanceOf6WithAllLocked
                ? [new(6, random.Element(pawns))]
                : [.. Enumerable.Range(1, 5).Select(dice => new BotOption(dice, null))];
        }

        return [.. from dice in Enumerable.Range(1, 6)
                   from pawn in pawns
                   let destination = board.GetSquareAfterMove(pawn, dice)
                   where destination is not null
                   orderby GetMoveValue(pawn, dice, destination)
                   select new BotOption(dice, pawn)];
    }

    /// <summary>The lower, the better.</summary>
    private static int GetMoveValue(Pawn pawn, int dice, Square destination)
    {
        if (destination.IsFinal) return 0;
        if (!destination.IsSafePlace && destination.Pawns.Any(other => other.Player != pawn.Player)) return 1;
        if (dice == 6) return pawn.IsLocked ? 3 : 2;
        return destination.IsSafePlace ? 4 : 5;
    }
}
