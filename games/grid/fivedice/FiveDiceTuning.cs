namespace Harrowmint.NPlayers.FiveDice;

/// <summary>What makes the opponent easier or harder.</summary>
public static class FiveDiceTuning
{
    private static readonly Interval Strength = new(0.88f, 0.98f);

    /// <summary>From the level's strength to a place among the bot's outcomes. Since these are ordered by category first,
    /// a higher place means more points only in this range.</summary>
    public static float StrengthCurve(float strength) => Strength.At(strength);
}
