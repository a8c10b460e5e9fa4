using System.Numerics;
using Harrowmint.Doravix;

namespace Doravix.Bots;

/// <summary>The strength that a level gives its bot, reckoned as in a match.</summary>
public sealed class LevelStrength
{
    private readonly BotStrength _strength = new();
    private readonly Difficulty _level;
    private readonly Vector2 _interval;
    private readonly Random _random;

    public LevelStrength(Difficulty level, Vector2 interval, Random random)
    {
        (_level, _interval, _random) = (level, interval, random);
        _strength.Begin(interval, random);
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
        _strength.Update(DifficultyCalculationType.Variable, _interval, opponentsLead, _random);
        return _level == Difficulty.Online ? _strength.Drifting : _strength.Value;
    }
}
