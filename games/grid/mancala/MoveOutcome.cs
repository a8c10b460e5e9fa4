namespace Harrowmint.NPlayers.Mancala;

/// <summary>What follows once the last ball of a sowing has come to rest.</summary>
public enum MoveOutcome
{
    /// <summary>The last pit and the one facing it go to the mover's store; then the turn passes.</summary>
    Capture,
    GameOver,
    ExtraTurn,
    TurnPasses,
}
