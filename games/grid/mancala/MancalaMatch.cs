namespace Harrowmint.NPlayers.Mancala;

/// <summary>A match in the steps in which it is shown: sow, apply the rule, capture, pass the turn or sweep up.</summary>
public sealed class MancalaMatch(int ballsPerPit, Player startingPlayer)
{
    private Board board = Board.Start(ballsPerPit);

    public Board Board => board;

    public Player CurrentPlayer { get; private set; } = startingPlayer;

    public bool IsGameOver { get; private set; }

    public int ScoreOf(Player player) => board[Board.StoreOf(player)];

    public bool CanPlay(int pit) => !IsGameOver && Board.InSameSide(pit, CurrentPlayer) && board[pit] > 0;

    /// <summary>Sows a pit of the player in turn and returns the hole of the last ball.</summary>
    public int Sow(int pit)
    {
        if (!CanPlay(pit)) throw new InvalidOperationException($"{CurrentPlayer} cannot play pit {pit}!");

        return board.Sow(pit, CurrentPlayer);
    }

    public MoveOutcome GetRuleAfterMove(int lastHole)
    {
        if (board.Captures(lastHole, CurrentPlayer)) return MoveOutcome.Capture;
        if (board.IsGameOver()) return MoveOutcome.GameOver;
        return lastHole == Board.StoreOf(CurrentPlayer) ? MoveOutcome.ExtraTurn : MoveOutcome.TurnPasses;
    }

    /// <summary>Takes the captured balls; the match is over or the turn passes, never an extra turn.</summary>
    public MoveOutcome Capture(int lastHole)
    {
        board.Capture(lastHole, CurrentPlayer);
        return board.IsGameOver() ? MoveOutcome.GameOver : MoveOutcome.TurnPasses;
    }

    public void ChangeTurn() => CurrentPlayer = CurrentPlayer.Invert();

    public void GameOver()
    {
        IsGameOver = true;
        board.Sweep();
    }

    /// <summary>A whole move at once, from the pit to the next player's turn.</summary>
    public void Play(int pit)
    {
        int lastHole = Sow(pit);
        MoveOutcome outcome = GetRuleAfterMove(lastHole);
        if (outcome == MoveOutcome.Capture) outcome = Capture(lastHole);
        if (outcome == MoveOutcome.GameOver) GameOver();
        if (outcome == MoveOutcome.TurnPasses) ChangeTurn();
    }
}
