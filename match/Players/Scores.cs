namespace Harrowmint.Shared.NPlayers;

/// <summary>The points of all seats. They never fall below zero.</summary>
public sealed class Scores
{
    private readonly Dictionary<Player, double> scoresByPlayer = [];

    public Scores() => Reset();

    public void Reset()
    {
        foreach (Player player in Enum.GetValues<Player>()) scoresByPlayer[player] = 0;
    }

    public long Increase(Player player, long amount) => (long)Increase(player, (double)amount);
    public double Increase(Player player, double amount)
    {
        Set(player, scoresByPlayer[player] + amount);
        return scoresByPlayer[player];
    }

    public long Decrease(Player player, long amount) => (long)Decrease(player, (double)amount);
    public double Decrease(Player player, double amount) => Increase(player, -amount);

    public void Set(Player player, long score) => Set(player, (double)score);
    public void Set(Player player, double score) => scoresByPlayer[player] = Math.Max(0, score);

    public long Get(Player player) => (long)scoresByPlayer[player];
    public double GetAsDouble(Player player) => scoresByPlayer[player];

    /// <summary>The points of some seats, in the order given or from the most points to the fewest.</summary>
    public OrderedDictionary<Player, long> GetPlayersScore(List<Player> playersSelection, bool ordered)
    {
        var scores = new OrderedDictionary<Player, long>();
        foreach (Player player in ordered ? playersSelection.OrderByDescending(GetAsDouble) : playersSelection.AsEnumerable()) scores.Add(player, Get(player));
        return scores;
    }

    /// <summary>The places of some seats. Equal points share a place, and the next one follows without a gap.</summary>
    public OrderedDictionary<Player, int> GetPlayersWithPosition(List<Player> playersSelection, bool ordered)
    {
        var places = new OrderedDictionary<Player, int>();
        foreach (Player player in GetPlayersScore(playersSelection, ordered).Keys)
            places.Add(player, 1 + playersSelection.Select(GetAsDouble).Where(score => score > GetAsDouble(player)).Distinct().Count());
        return places;
    }
}
