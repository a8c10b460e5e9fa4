namespace Harrowmint.NPlayers.Mancala;

/// <summary>What makes the opponent easier or harder.</summary>
public static class MancalaTuning
{
    /// <summary>Moves searched, the bot's own included.</summary>
    public const int MaxDepth = 5;

    /// <summary>Easy matches are shorter, with fewer balls to count.</summary>
    public static int BallsPerPit(Difficulty difficulty) => difficulty == Difficulty.Easy ? 3 : 4;

    /// <summary>From a uniform draw to a place in the bot's ranked moves, 0 the worst, 1 the best.</summary>
    public static Func<float, float> StrengthCurve(Difficulty difficulty)
    {
        float exponent = difficulty.Choose(0.62f, 0.31f, 0.13f, 0.25f);
        return draw => MathF.Pow(draw, exponent);
    }
}
