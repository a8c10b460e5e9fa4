/*
 * Plays draughts by tapping the board as a player would, at most one tap per Act. The first tap
 * goes to the piece of the move that Choose returned, which is kept in plan, and a later Act taps
 * the goal once that piece is the chosen one. If another cell is chosen, or none, it chooses
 * afresh.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Dama;

/// <summary>Takes a piece, then puts it where it may go. Some are more attentive than others.</summary>
internal sealed class DraughtsPerson : ScriptedPerson
{
    private ControllerDama game = null!;
    private float attention;
    private DraughtsMove? plan;

    protected override (float Low, float High) Pace => (.7f, 1.5f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerDama>();
        attention = Random.Between(.3f, 1.2f);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.Position.Turno != Player) return;
        if (game.ChosenCell is { } chosen && plan is { } move && move.From == chosen)
        {
            plan = null;
            Tap(game.squares.InWorld(move.To));
            return;
        }

        DraughtsMove next = Choose();
        plan = next;
        Tap(game.squares.InWorld(next.From));
    }

    /// <summary>Keeps out of danger, when attentive; the most attentive even look ahead at times.</summary>
    private DraughtsMove Choose()
    {
        // NextSingle is never below 0, so only an attention above .75 can look ahead by chance: at
        // 1.2 that is 45 choices in 100.
        if (Random.NextSingle() < attention - .75f || DraughtsBot.IsNearlyWon(game.Position.Board)) return new DraughtsBot(1, Random, game.Seen).ChooseMove(game.Position);
        DraughtsMove[] all = new DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        all = all[..game.Position.Board.GenerateMoves(all, out _)];
        DraughtsMove[] safe = Random.NextSingle() < attention ? [.. all.Where(move => !IsInDanger(game.Position.Board.After(move)))] : [];
        if (safe.Length > 0) all = safe;
        return all[Random.Next(all.Length)];
    }

    private static bool IsInDanger(DraughtsBoard next)
    {
        next.GenerateMoves(new DraughtsMove[DraughtsBoard.MaxNumberOfMoves], out bool areCaptures);
        // While Chaining is set the captures belong to the mover's own piece, so they are no
        // danger to it.
        return areCaptures && next.Chaining == 0;
    }
}
