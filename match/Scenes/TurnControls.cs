using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>
/// Lets the keys of only that side reach the game whose turn it is, so that nobody moves for the other. Put it beside the two controls of a
/// game of turns.
/// </summary>
public sealed class TurnControls : ScoreFollower
{
    public required SeatControl Red { get; init; }
    public required SeatControl Blue { get; init; }

    private protected override void TurnChanged(Giocatore? turn)
    {
        if (turn is not { } side) return;
        (Red.Enabled, Blue.Enabled) = (side == Giocatore.ROSSO, side == Giocatore.BLU);
    }
}
