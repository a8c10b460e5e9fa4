namespace Harrowmint.NPlayers.FiveDice;

/// <summary>The scores written so far, a column for each player.</summary>
public sealed class ScoreSheet(IReadOnlyList<Player> players)
{
    private readonly Dictionary<(Player Player, Score Score), int> written = [];

    public bool IsComplete => players.All(IsColumnComplete);

    public bool IsUsed(Player player, Score score) => written.ContainsKey((player, score));

    public IReadOnlyList<Score> GetAvailable(Player player) =>
        [.. FiveDiceScoring.Categories.Where(score => !IsUsed(player, score))];

    public bool IsColumnComplete(Player player) => FiveDiceScoring.Categories.All(score => IsUsed(player, score));

    public int GetTotal(Player player) => written.Where(cell => cell.Key.Player == player).Sum(cell => cell.Value);

    /// <summary>Writes a score for good; a category may be struck with 0.</summary>
    public void Write(Player player, Score score, int value)
    {
        if (!written.TryAdd((player, score), value)) throw new InvalidOperationException($"{score} is already written!");
    }
}
