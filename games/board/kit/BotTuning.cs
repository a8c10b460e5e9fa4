namespace Doravix.Games.Board;

/// <summary>How strong a game's bot plays at each difficulty, set so that each is clearly harder than the one before.</summary>
public sealed record BotTuning(StrengthInterval Easy, StrengthInterval Medium, StrengthInterval Hard, StrengthInterval Online)
{
    /// <summary>Intervals that serve where a game needs none of its own.</summary>
    public static readonly BotTuning Default = new(new(0.1f, 0.4f), new(0.5f, 0.75f), new(0.75f, 1), new(0.35f, 0.85f));

    public StrengthInterval this[BotLevel level] => level switch
    {
        BotLevel.Easy => Easy,
        BotLevel.Medium => Medium,
        BotLevel.Online => Online,
        _ => Hard,
    };
}
