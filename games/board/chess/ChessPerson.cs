/*
 * Plays chess by tapping cells, one tap per call of Act: first the piece to move, then its goal,
 * which is remembered in between. It acts only while turns are open and it is this player's turn.
 */
using Doravix.Engine;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Chess2;

/// <summary>Looks ahead like the bot, but is careless at times, some more than others.</summary>
internal sealed class ChessPerson : ScriptedPerson
{
    private readonly Patience patience = new(50);
    private ControllerChess2 game = null!;
    private float carelessness;
    private Cell? goal;

    protected override (float Low, float High) Pace => (.7f, 1.4f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerChess2>();
        // Drawn once per person; each move then scales it by a fresh random number, so .1 gives
        // Suggest a value from 0 to just under .1.
        carelessness = Random.Between(0, .17f);
    }

    protected override void Act()
    {
        if (!game.table.Turns.IsOpen || game.player != Player) return;
        if (game.table.Selected is not null && goal is { } to)
        {
            // Cleared before the tap, so a goal is tried once and the next move needs a new
            // suggestion.
            goal = null;
            Tap(game.table.Cells.InWorld(to));
            return;
        }

        // Patience is judged by the pieces of both sides together.
        int pieces = game.GetPiecesOfPlayer(Player.RED).Count() + game.GetPiecesOfPlayer(Player.BLUE).Count();
        if (patience.EndsAt(pieces))
        {
            GiveUp();
            return;
        }

        (Cell from, goal) = game.Suggest(Random.NextSingle() * carelessness);
        Tap(game.table.Cells.InWorld(from));
    }
}
