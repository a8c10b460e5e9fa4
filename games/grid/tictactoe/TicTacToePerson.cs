/*
 * Plays one seat by script: Created fetches the match from the same object, and Act, while it is
 * this player's turn, picks one cell and taps its place.
 */
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Tris;

/// <summary>Completes its lines, but overlooks every other threat.</summary>
internal sealed class TicTacToePerson : ScriptedPerson
{
    private const float Attention = .5f;
    private ControllerTris game = null!;

    protected override (float Low, float High) Pace => (1.6f, 3.2f);

    protected override void Created() => game = GameObject.Need<ControllerTris>();

    protected override void Act()
    {
        if (!game.canTap || game.CurrentPlayer != Player) return;
        (TipoTris mark, TipoTris other) = Player == Player.RED ? (TipoTris.X, TipoTris.O) : (TipoTris.O, TipoTris.X);
        int cell = game.Grid.CellThatCompletes(mark);
        // A negative cell means that no line can be completed. NextSingle is spread evenly from 0
        // to 1, so the rival's line is looked for in about half of such turns.
        if (cell < 0 && Random.NextSingle() < Attention) cell = game.Grid.CellThatCompletes(other);
        if (cell < 0) cell = game.Grid.RandomEmptyCell(Random);
        Tap(game.posizioniGriglia[cell].Position2);
    }
}
