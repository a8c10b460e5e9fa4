namespace Harrowmint.Doravix.RockPaperScissors;

public static class RPSRules
{
    /// <summary>Who has chosen nothing loses to everybody who has chosen.</summary>
    public static RPSResult Fight(RPSType red, RPSType blue)
    {
        if (red == blue) return RPSResult.DRAW;
        return blue == RPSType.NONE || red == Beating(blue) ? RPSResult.RED : RPSResult.BLUE;
    }

    /// <summary>What wins against a figure; nothing in particular against none.</summary>
    public static RPSType Beating(RPSType figure) => figure switch
    {
        RPSType.ROCK => RPSType.PAPER,
        RPSType.PAPER => RPSType.SCISSOR,
        RPSType.SCISSOR => RPSType.ROCK,
        _ => RPSType.NONE,
    };

    /// <summary>
    /// What the bot shows once the other's choice is known: the figure that beats it if it has guessed right, otherwise one of the other two.
    /// </summary>
    public static RPSType Answer(RPSType red, bool guessesRight, Random random)
    {
        if (red == RPSType.NONE) return (RPSType)random.Next(3);
        RPSType best = Beating(red);
        return guessesRight ? best : (RPSType)(((int)best + 1 + random.Next(2)) % 3);
    }
}
