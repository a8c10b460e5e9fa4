/*
 * Follows the score board's turn changes while enabled, showing its sign when its side comes on
 * and hiding it for any other turn, null included. Frame hides it early if a time limit was given.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix;

/// <summary>Shows an object while it is its side's turn.</summary>
internal sealed class TurnSign : Component
{
    private ScoreBoard? board;
    /// <summary>
    /// Infinity means that no departure is due.
    /// </summary>
    private double leavesAt = double.PositiveInfinity;

    public required Giocatore Side { get; init; }
    public required GameObject Sign { get; init; }

    /// <summary>Seconds until it leaves by itself.</summary>
    public float Seconds { get; init; } = float.PositiveInfinity;

    protected override void OnEnabled()
    {
        board = Controller.Instance?.Overlay.Points;
        if (board is not null) board.TurnChanged += Follow;
    }

    protected override void OnDisabled()
    {
        // Uses the board kept from OnEnabled, so the handler leaves the same one it joined.
        if (board is not null) board.TurnChanged -= Follow;
    }

    protected override void Frame()
    {
        if (World.Clock.UnscaledTime < leavesAt) return;
        leavesAt = double.PositiveInfinity;
        Sign.Scompari();
    }

    private void Follow(Giocatore? turn)
    {
        if (turn != Side)
        {
            Sign.Scompari();
            return;
        }
        // With Seconds 3, a turn at 10 ends the sign at 13; infinite Seconds never let Frame hide
        // it.
        leavesAt = World.Clock.UnscaledTime + Seconds;
        Sign.Appari();
    }
}
