namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Where the bot notices the ball, and how soon it can jump again.</summary>
internal static class BotTable
{
    public static IReadOnlyList<BotSetting> Rows { get; } =
    [
        new(Difficulty.Easy, [new(.8f, new(.3f, .2f))], 2.2f),
        new(Difficulty.Medium, [new(1.1f, new(.5f, .2f)), new(.8f, new(0, 3.3f))], 2.2f),
        new(Difficulty.Hard, [new(1.55f, new(.65f, .2f)), new(1.35f, new(.1f, 3.3f))], .1f),
        new(Difficulty.Online, [new(1.2f, new(.5f, .2f)), new(.9f, new(0, 3.3f))], 1.7f),
    ];
}
