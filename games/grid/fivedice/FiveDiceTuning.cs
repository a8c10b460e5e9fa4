namespace Harrowmint.NPlayers.FiveDice;

/// <summary>What makes the opponent easier or harder.</summary>
public static class FiveDiceTuning
{
    private const float Weakest = 0.8f;
    private const float Strongest = 0.965f;

    /// <summary>From the level's strength to a place among the bot's outcomes. Since these are ordered by category first,
    /// a higher place means more points only in this range.</summary>
    public static float StrengthCurve(float strength) => float.Lerp(Weakest, Strongest, Math.Clamp(strength, 0, 1));
}
