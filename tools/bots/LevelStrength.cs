using Harrowmint.NPlayers;

namespace Doravix.Bots;

/// <summary>The strength that a level gives its bot: it follows the score over the level's interval, and online it
/// stays near a value drawn at the start.</summary>
public sealed class LevelStrength(Difficulty level, Interval interval, Random random)
{
    private const int LeadForExtreme = 5;
    private const float OnlineVariation = 0.2f;

    private readonly float _start = interval.Draw(random);

    public static Interval DefaultInterval(Difficulty level) => level switch
    {
        Difficulty.Easy => new(0.1f, 0.4f),
        Difficulty.Medium => new(0.5f, 0.75f),
        Difficulty.Online => new(0.35f, 0.85f),
        _ => new(0.75f, 1),
    };

    /// <summary>The strength while the opponent leads by so many points.</summary>
    public float Get(int opponentsLead)
    {
        var lead = Math.Clamp(opponentsLead / (float)LeadForExtreme, -1, 1);
        return level == Difficulty.Online
            ? Math.Clamp(_start + OnlineVariation * lead, interval.Min, interval.Max)
            : interval.At((lead + 1) / 2);
    }
}
