namespace Harrowmint.NPlayers.Ludo;

/// <summary>What makes the opponent easier or harder.</summary>
public static class LudoTuning
{
    /// <summary>Keeps a player without any pawn on the track from waiting too long.</summary>
    public const float ChanceOf6WithAllLocked = 0.3f;

    /// <summary>From a uniform draw to a place among the bot's throws, 0 the worst, 1 the best.</summary>
    public static Func<float, float> StrengthCurve(Difficulty difficulty)
    {
        float exponent = difficulty.Choose(0.35f, 0.27f, 0.2f, 0.24f);
        return draw => MathF.Pow(draw, exponent);
    }
}
