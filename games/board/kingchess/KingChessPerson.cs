/*
 * Plays the king-taking chess by taps, two for a move: one on the piece, then one on the goal once
 * something is selected. The moves come from a KingChessBot whose strength is attention, drawn
 * once in Created. It gives up when patience ends or when the bot has no move.
 */
using Doravix.Engine;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>Plays by the bot's rules of thumb, some better than others, and grows tired of a match in which nothing happens.</summary>
internal sealed class KingChessPerson : ScriptedPerson
{
    private readonly Patience patience = new(50);
    private readonly KingHunt hunt = new();
    private ControllerScacchi game = null!;
    private float attention;
    private Cell? goal;

    protected override (float Low, float High) Pace => (.7f, 1.4f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerScacchi>();
        attention = Random.Between(.2f, .9f);
    }

    protected override void Act()
    {
        if (!game.table.Turns.IsOpen || game.table.Turns.Current != Player) return;
        if (game.table.Selected is not null && goal is { } to)
        {
            goal = null;
            Tap(game.table.Cells.InWorld(to));
            return;
        }

        // The total falls only with a capture, so an unchanged one shows that nothing was taken.
        int pieces = Enum.GetValues<Giocatore>().Sum(side => game.Position.PrendiPezziViviGiocatore(side).Count);
        if (patience.EndsAt(pieces) || new KingChessBot(attention, Random, hunt).ChooseMove(game.Position, game.turno) is not { } move)
        {
            GiveUp();
            return;
        }

        goal = move.Destination;
        Tap(game.table.Cells.InWorld(move.Piece.Casella));
    }
}
