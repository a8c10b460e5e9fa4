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

    /// <summary>The value that a game has for this level. Online plays by that of medium unless it has its own, the strongest by that of hard.</summary>
    public static T Choose<T>(this Difficulty difficulty, T easy, T medium, T hard) => difficulty.Choose(easy, medium, hard, medium);

    /// <inheritdoc cref="Choose{T}(Difficulty, T, T, T)"/>
    public static T Choose<T>(this Difficulty difficulty, T easy, T medium, T hard, T online) =>
        difficulty == Difficulty.Online ? online : difficulty.ToRow() switch { 0 => easy, 1 => medium, _ => hard };

    /// <inheritdoc cref="Choose{T}(Difficulty, T, T, T)"/>
    public static T Choose<T>(this Difficolta difficulty, T easy, T medium, T hard) => ((Difficulty)difficulty).Choose(easy, medium, hard);

    /// <inheritdoc cref="Choose{T}(Difficulty, T, T, T)"/>
    public static T Choose<T>(this Difficolta difficulty, T easy, T medium, T hard, T online) => ((Difficulty)difficulty).Choose(easy, medium, hard, online);
}
