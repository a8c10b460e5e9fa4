namespace Harrowmint.Shared.NPlayers;

/// <summary>One quantity of a game, tuned for each difficulty. The strongest takes the value of hard.</summary>
public readonly record struct DifficultyValue(float easy, float medium, float hard, float online)
{
    public float GetValue(Difficulty difficulty) => difficulty.Choose(easy, medium, hard, online);
}
