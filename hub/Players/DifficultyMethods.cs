namespace Harrowmint.Shared.NPlayers;

public static class DifficultyMethods
{
    /// <summary>The row in a game's table for easy, medium and hard: 0 to 2. Online takes that of medium, the strongest that of hard.</summary>
    public static int ToRow(this Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => 0,
        Difficulty.Hard or Difficulty.ExtraHard => 2,
        _ => 1,
    };
}
