using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix;

/// <summary>
/// How strongly the bot plays, from 0 to 1, within the interval of the chosen difficulty. It follows the points, so that nobody runs away:
/// usually over the whole interval, online only a little around a strength drawn at the start.
/// </summary>
public sealed class BotStrength
{
    public Vector2 Easy { get; set; } = new(.1f, .4f);
    public Vector2 Medium { get; set; } = new(.5f, .75f);
    public Vector2 Hard { get; set; } = new(.75f, 1);
    public Vector2 Online { get; set; }

    /// <summary>The lead at which the strength reaches an end of its interval.</summary>
    public int Extreme { get; set; } = 5;

    /// <summary>The bot's own lead at which it is weakest on Easy, if that comes sooner: beginners soon score, and others notice little.</summary>
    public int? Mercy { get; set; }

    /// <summary>How far the strength may drift online.</summary>
    public float Drift { get; set; } = .2f;

    public float Value { get; set; }
    public float Drifting { get; private set; }
    public float Start { get; private set; }

    public Vector2 IntervalOf(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => Easy,
        Difficulty.Medium => Medium,
        Difficulty.Hard => Hard,
        Difficulty.Online => Online,
        _ => Vector2.Zero,
    };

    public void Begin(Vector2 interval, Random random) => Start = random.Between(interval.X, interval.Y);

    /// <param name="lead">Points that the person is ahead.</param>
    public void Update(DifficultyCalculationType type, Difficulty difficulty, Vector2 interval, long lead, Random random)
    {
        if (type == DifficultyCalculationType.None) return;
        bool followsPoints = type == DifficultyCalculationType.Variable;
        int extreme = difficulty == Difficulty.Easy && lead < 0 ? Mercy ?? Extreme : Extreme;
        float c = followsPoints ? Math.Clamp(lead, -extreme, extreme) / (float)extreme : random.Between(-1, 1);
        Drifting = Math.Clamp(Start + Drift * c, interval.X, interval.Y);
        Value = followsPoints ? float.Lerp(interval.X, interval.Y, Math.Clamp((c + 1) / 2, 0, 1)) : random.Between(interval.X, interval.Y);
    }
}
