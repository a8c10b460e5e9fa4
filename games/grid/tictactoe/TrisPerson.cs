/*
 * Drives one seat by script: it takes its colour from the seat, then on its own turn completes a
 * line if it can, blocks the rival about half the time, or else taps a random empty cell.
 */
using Harrowmint.Doravix;
using Seat = Doravix.Engine.Seat;

namespace Harrowmint.NPlayers.Tris;

/// <summary>Completes its lines, but overlooks every other threat.</summary>
internal sealed class TrisPerson : ScriptedPerson
{
    private const float Attention = .5f;
    private ControllerTris game = null!;

    protected override (float Low, float High) Pace => (1.6f, 3.2f);

    protected override void Created() => game = GameObject.Need<ControllerTris>();

    protected override void Act()
    {
        Player own = Seat == Seat.Red ? Player.RED : Player.BLUE;
        if (!game.canTap || game.CurrentPlayer != own) return;
        (TipoTris mark, TipoTris other) = own == Player.RED ? (TipoTris.X, TipoTris.O) : (TipoTris.O, TipoTris.X);
        int cell = game.Griglia.CellThatCompletes(mark);
        // The random number is drawn only when no line of its own can be completed, which a cell
        // below 0 tells.
        if (cell < 0 && Random.NextSingle() < Attention) cell = game.Griglia.CellThatCompletes(other);
        if (cell < 0) cell = game.Griglia.RandomEmptyCell(Random);
        Tap(game.posizioniGriglia[cell].Position2);
    }
}
