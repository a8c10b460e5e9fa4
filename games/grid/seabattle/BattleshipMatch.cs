namespace Harrowmint.NPlayers.Battleship;

/// <summary>The battle once both fleets lie: a hit lets the shooter fire again, a miss passes the turn.</summary>
public sealed class BattleshipMatch(BattleshipGrid redGrid, BattleshipGrid blueGrid, Player startingPlayer)
{
    public const int HitScore = 1;
    public const int ShipScore = 3;

    private int redScore;
    private int blueScore;

    public Player CurrentPlayer { get; private set; } = startingPlayer;

    /// <summary>The waters of the side that does not shoot.</summary>
    public BattleshipGrid GridUnderFire => CurrentPlayer == Player.RED ? blueGrid : redGrid;

    public bool IsOver => redGrid.IsFleetDestroyed || blueGrid.IsFleetDestroyed;

    public int ScoreOf(Player player) => player == Player.RED ? redScore : blueScore;

    public ShotResult Shoot(GridVector cell)
    {
        if (IsOver) throw new InvalidOperationException("The battle is over!");

        ShotResult result = GridUnderFire.Shoot(cell);
        int points = result switch
        {
            ShotResult.Miss => 0,
            ShotResult.Hit => HitScore,
            _ => HitScore + ShipScore,
        };
        if (CurrentPlayer == Player.RED) redScore += points;
        else blueScore += points;
        return result;
    }

    public void ChangeTurn() => CurrentPlayer = CurrentPlayer.Invert();
}
