namespace Harrowmint.NPlayers.FiveDice;

/// <summary>Turns on a common score sheet until every column is full.</summary>
public sealed class FiveDiceMatch(IReadOnlyList<Player> players, Player startingPlayer)
{
    public ScoreSheet Sheet { get; } = new(players);

    public DiceTurn Turn { get; private set; } = new();

    public Player CurrentPlayer { get; private set; } = startingPlayer;

    public bool CanChoose(Score score) => Turn.CanChoose && !Sheet.IsUsed(CurrentPlayer, score);

    /// <summary>Writes the dice into a category of the player in turn and returns its score.</summary>
    public int Choose(Score score)
    {
        if (!CanChoose(score)) throw new InvalidOperationException($"{CurrentPlayer} cannot choose {score} now!");

        int value = FiveDiceScoring.GetScoreValueForDices(score, Turn.Values);
        Turn.Finish();
        Sheet.Write(CurrentPlayer, score, value);
        return value;
    }

    public void ChangeTurn(Player next)
    {
        CurrentPlayer = next;
        Turn = new();
    }
}
