namespace Doravix.Games.Board;

/// <summary>The range that a bot's strength is drawn from, between 0 and 1.</summary>
public readonly record struct StrengthInterval(float Weakest, float Strongest)
{
    public float Draw(Random random) => Weakest + (Strongest - Weakest) * random.NextSingle();
}
