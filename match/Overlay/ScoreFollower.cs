using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Hears of points and turns as long as it is active. Without a match there is nothing to hear.</summary>
public abstract class ScoreFollower : Component
{
    private protected ScoreBoard? Board { get; private set; }

    protected override void OnEnabled()
    {
        Board = MatchController.Instance?.Overlay.Points;
        if (Board is null) return;
        Board.Changed += PointsChanged;
        Board.GoalChanged += GoalChanged;
        Board.TurnChanged += TurnChanged;
    }

    protected override void OnDisabled()
    {
        if (Board is null) return;
        Board.Changed -= PointsChanged;
        Board.GoalChanged -= GoalChanged;
        Board.TurnChanged -= TurnChanged;
        Board = null;
    }

    /// <inheritdoc cref="ScoreBoard.Changed"/>
    private protected virtual void PointsChanged(Giocatore? side, bool pulses) { }

    private protected virtual void GoalChanged() { }

    /// <param name="turn">Whose turn it is now; nobody's when there are no turns any more.</param>
    private protected virtual void TurnChanged(Giocatore? turn) { }
}
