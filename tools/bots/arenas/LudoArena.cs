/*
 * Plays a ludo match between red and blue until one of them has won, and reports the winner with
 * the number of throws. Play asks ChooseMove for a die and perhaps a pawn, throws the die, moves a
 * pawn if the match wants one, and hands the turn on where the outcome demands it. Sides without a
 * level move by ChooseSimply.
 */
using Harrowmint.NPlayers.Ludo;

namespace Doravix.Bots.Arenas;

public sealed class LudoArena : IArena
{
    public string Name => "ludo";

    public bool RedAlwaysOpens => false;

    public MatchResult Play(MatchSetup setup)
    {
        var match = new LudoMatch(new(Player.RED, Player.BLUE), setup.Opening);
        var throws = 0;
        while (match.Winner is null)
        {
            var (dice, pawn) = ChooseMove(setup, match);
            var outcome = match.Throw(dice);
            // ChooseMove names no pawn for a side without a level, so one is picked here once the
            // die is known. The new outcome replaces the throw's, because the next line must judge
            // the finished move.
            if (outcome == TurnOutcome.ChoosePawn) outcome = match.Play(pawn ?? ChooseSimply(match, dice)).Outcome;
            if (outcome is TurnOutcome.TurnPasses or TurnOutcome.ThirdSix) match.ChangeTurn(match.CurrentPlayer.Invert());
            throws++;
        }

        return new(match.Winner, throws);
    }

    private static BotOption ChooseMove(MatchSetup setup, LudoMatch match)
    {
        if (setup[match.CurrentPlayer].Level is not { } level)
        {
            return new(match.DrawThrow(LudoTuning.ChanceOf6WithAllLocked, setup.Random), null);
        }

        var bot = new LudoBot(match.Board, match.CurrentPlayer, LudoTuning.ChanceOf6WithAllLocked, setup.Random);
        return setup.Clock.Measure(() => bot.ChooseMove(LudoTuning.StrengthCurve(level)));
    }

    /// <summary>Captures when it can, else runs with the pawn that is furthest.</summary>
    private static Pawn ChooseSimply(LudoMatch match, int dice) =>
        match.Board.GetPawns(match.CurrentPlayer).Where(match.CanPlay)
            .OrderByDescending(pawn => match.Board.GetKilledPawns(pawn, dice).Count > 0)
            .ThenByDescending(pawn => GetProgress(match.Board, pawn))
            .First();

    private static int GetProgress(LudoBoard board, Pawn pawn)
    {
        if (pawn.Square is not { } square) return -1;
        if (board.GetHome(pawn.Player).Contains(square)) return LudoBoard.LoopLength + square.Index;
        // Adding the loop before the remainder keeps the distance from going negative: on a loop
        // of 40, start 30 and square 5 give 15.
        return (square.Index - board.GetStart(pawn.Player).Index + LudoBoard.LoopLength) % LudoBoard.LoopLength;
    }
}
