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
        var exponent = difficulty switch
        {
            Difficulty.Easy => 0.4f,
            Difficulty.Medium => 0.2f,
            Difficulty.Online => 0.15f,
            _ => 0.08f,
        };
        return draw => MathF.Pow(draw, exponent);
    }
}
