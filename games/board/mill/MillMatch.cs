using System.Numerics;

namespace Harrowmint.NPlayers.Mill;

/// <summary>
/// A mill match step by step: a stone is placed or moved, a mill lets its owner take a stone, and the turn passes.
/// Steps that the rules forbid are refused and change nothing.
/// </summary>
public sealed class MillMatch(Player startingPlayer)
{
    private int redMills;
    private int blueMills;

    public MillPosition Position { get; private set; } = MillPosition.Start(startingPlayer);

    public Player CurrentPlayer => Position.CurrentPlayer;

    /// <summary>The current player has closed a mill and must take a stone.</summary>
    public bool RemoveMode { get; private set; }

    public bool IsFinished { get; private set; }

    /// <summary>The winner of a finished match; nobody when neither side could move.</summary>
    public Player? Winner { get; private set; }

    /// <summary>Mills closed so far, the score that is shown.</summary>
    public int MillsMade(Player player) => player == Player.RED ? redMills : blueMills;

    public bool Place(int to) =>
        !IsFinished && !RemoveMode && Position.InHand(CurrentPlayer) > 0 && IsIn(Position.EmptyPoints, to) && PutStone(new((sbyte)to));

    public bool Move(int from, int to) =>
        !IsFinished && !RemoveMode && !Position.IsPlacing && IsIn(Position.Stones(CurrentPlayer), from)
        && IsIn(Position.Targets(from, CurrentPlayer), to) && PutStone(new((sbyte)to, (sbyte)from));

    /// <summary>Takes an opposing stone that stands outside every mill.</summary>
    public bool Remove(int point)
    {
        Player opponent = CurrentPlayer.Invert();
        if (!RemoveMode || !IsIn(Position.RemovableStones(opponent), point))
            return false;

        uint stones = Position.Stones(opponent) & ~(1u << point);
        Position = opponent == Player.RED ? Position with { RedStones = stones } : Position with { BlueStones = stones };
        RemoveMode = false;
        EndTurn();
        return true;
    }

    /// <summary>Plays a whole turn.</summary>
    public bool Play(MillMove move) =>
        (move.From < 0 ? Place(move.To) : Move(move.From, move.To)) && (move.Remove < 0 || Remove(move.Remove));

    private static bool IsIn(uint points, int point) => point is >= 0 and < MillLayout.PointCount && (points & 1u << point) != 0;

    private bool PutStone(MillMove move)
    {
        // The turn passes only when a mill has had its effect.
        Player player = CurrentPlayer;
        Position = Position.After(move) with { CurrentPlayer = player };
        if (IsIn(MillLayout.StonesInMills(Position.Stones(player)), move.To))
        {
            if (player == Player.RED)
                redMills++;
            else
                blueMills++;
            RemoveMode = Position.RemovableStones(player.Invert()) != 0;
        }

        if (!RemoveMode)
            EndTurn();
        return true;
    }

    private void EndTurn()
    {
        CheckEndGame();
        if (!IsFinished)
            Position = Position with { CurrentPlayer = CurrentPlayer.Invert() };
    }

    /// <summary>Once all stones are placed, a player who cannot move has lost, also by a turn of their own.</summary>
    private void CheckEndGame()
    {
        bool redPlays = HasAvailableMoves(Player.RED), bluePlays = HasAvailableMoves(Player.BLUE);
        if (Position.IsPlacing || redPlays && bluePlays)
            return;

        IsFinished = true;
        Winner = redPlays ? Player.RED : bluePlays ? Player.BLUE : null;
    }

    private bool HasAvailableMoves(Player player) =>
        BitOperations.PopCount(Position.Stones(player)) >= MillPosition.FewestStones && Position.CanMoveStones(player);
}
