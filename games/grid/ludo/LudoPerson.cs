/*
 * Plays a seat by tapping the same places as a finger, and only while its own turn is open: the
 * tray when a throw is due, otherwise the pawn it ranks highest.
 */
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>Throws at once, loves to send others to bed, and otherwise moves whoever is furthest.</summary>
internal sealed class LudoPerson : ScriptedPerson
{
    private LudoController game = null!;

    protected override (float Low, float High) Pace => (.4f, .9f);

    protected override void Created() => game = GameObject.Need<LudoController>();

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        if (game.AwaitsThrow)
        {
            Tap(game.places.InWorld(LudoTemplate.Tray(Player)));
            return;
        }
        LudoBoard board = game.Match.Board;
        // Tuples compare in order, so captures outweigh any distance.
        Pawn pawn = board.GetPawns(Player).Where(game.Match.CanPlay)
            .MaxBy(pawn => (board.GetKilledPawns(pawn, game.dice.Value).Count, pawn.IsLocked ? 0 : StepsFromStart(board, pawn)))!;
        Tap(game.places.InWorld(LudoTemplate.Number(board, pawn)));
    }

    /// <summary>
    /// Loop squares give 0 to 51 and home squares 52 upwards. Blue starts at 26, so loop square 10
    /// gives (10 - 26 + 52) % 52 = 36.
    /// </summary>
    private static int StepsFromStart(LudoBoard board, Pawn pawn)
    {
        int index = pawn.Square!.Index;
        return board.Loop.Contains(pawn.Square) ? (index - board.GetStart(pawn.Player).Index + LudoBoard.LoopLength) % LudoBoard.LoopLength : LudoBoard.LoopLength + index;
    }
}
