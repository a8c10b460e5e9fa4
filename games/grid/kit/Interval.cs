namespace Harrowmint.NPlayers;

/// <summary>A range from which a bot draws its strength, or over which it drifts.</summary>
public readonly record struct Interval(float Min, float Max)
{
    public float At(float progress) => Min + (Max - Min) * Math.Clamp(progress, 0, 1);

    public float Draw(Random random) => At(random.NextSingle());
}
