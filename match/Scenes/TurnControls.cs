using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// Lets the keys of only that side reach the game whose turn it is, so that nobody moves for the other. Put it beside the two controls of a
/// game of turns.
/// </summary>
public sealed class TurnControls : Component
{
    private ScoreBoard? board;

    public required SeatControl Red { get; init; }
    public required SeatControl Blue { get; init; }

    protected override void OnEnabled()
    {
        board = MatchController.Instance?.Overlay.Points;
        if (board is not null) board.TurnChanged += Follow;
    }

    protected override void OnDisabled()
    {
        if (board is not null) board.TurnChanged -= Follow;
    }

    private void Follow(Giocatore? turn)
    {
        if (turn is not { } side) return;
        (Red.Enabled, Blue.Enabled) = (side == Giocatore.ROSSO, side == Giocatore.BLU);
    }
}
