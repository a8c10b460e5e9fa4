using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>How a period's highscore is shown.</summary>
/// <param name="title">Over the highscore while it is the next to beat.</param>
/// <param name="enterStateAudio">Played when it becomes that.</param>
/// <param name="highscoreBeatenText">The praise for a record of this period.</param>
public sealed record ScoreSettings(ScoreType scoreType, StringaTradotta title, Color backgroundColor, Sound enterStateAudio, StringaTradotta highscoreBeatenText)
{
    /// <summary>By their type.</summary>
    public static readonly IReadOnlyList<ScoreSettings> All =
    [
        Of(ScoreType.DAILY, "day", Palette.Aqua, Sounds.Coin),
        Of(ScoreType.WEEKLY, "week", Palette.Green, Sounds.Coin),
        Of(ScoreType.MONTHLY, "month", Palette.Orange, Sounds.Coin),
        Of(ScoreType.ALLTIME, "ever", Palette.Grape, Sounds.Coin),
        Of(ScoreType.NEWRECORD, "new", Palette.Pink, Sounds.Crown),
    ];

    private static ScoreSettings Of(ScoreType type, string name, Color color, Sound sound) =>
        new(type, BlockPuzzleGame.Gioco.TextOf(name), color, sound, BlockPuzzleGame.Gioco.TextOf(name + "beaten"));
}
