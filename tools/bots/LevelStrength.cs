using System.Numerics;
using Harrowmint.Doravix;

namespace Doravix.Bots;

/// <summary>The strength that a level gives its bot, reckoned as in a match.</summary>
public sealed class LevelStrength
{
    private readonly BotStrength strength = new();
    private readonly Difficulty level;
    private readonly Vector2 interval;
    private readonly Random random;

    public LevelStrength(Difficulty level, Vector2 interval, Random random)
    {
        (this.level, this.interval, this.random) = (level, interval, random);
        strength.Begin(interval, random);
    }

    /// <summary>For games that have no interval of their own.</summary>
    public LevelStrength(Difficulty level, Random random)
        : this(level, DefaultInterval(level), random)
    {
    }

    public static Vector2 DefaultInterval(Difficulty level) =>
        new BotStrength { Online = new(0.35f, 0.85f) }.IntervalOf(level == Difficulty.ExtraHard ? Difficulty.Hard : level);

    /// <summary>The strength while the opponent leads by so many points.</summary>
    public float Get(int opponentsLead)
    {
        strength.Update(DifficultyCalculationType.Variable, level, interval, opponentsLead, random);
        return level == Difficulty.Online ? strength.Drifting : strength.Value;
    }
}
