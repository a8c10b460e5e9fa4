/*
 * Plays five dice until both sheets are complete, then compares the totals. Each pass of the loop
 * is one whole turn, which ends with a category being chosen. The bot plans its turn in one go,
 * while the simple player rolls, holds and rolls again.
 */
using Harrowmint.NPlayers.FiveDice;

namespace Doravix.Bots.Arenas;

public sealed class FiveDiceArena : IArena
{
    /// <summary>What a turn usually brings in each category; a simple player writes where it beats that most.</summary>
    private static readonly int[] usualScores = [2, 5, 8, 11, 14, 17, 20, 12, 15, 12, 8];

    public string Name => "fivedice";

    public bool RedAlwaysOpens => false;

    public MatchResult Play(MatchSetup setup)
    {
        var match = new FiveDiceMatch([Player.RED, Player.BLUE], setup.Opening);
        var moves = 0;
        while (!match.Sheet.IsComplete)
        {
            if (setup[match.CurrentPlayer].Level is { } level) PlayBot(setup, match, level);
            else PlaySimply(match, setup.Random);

            match.ChangeTurn(match.CurrentPlayer.Invert());
            moves++;
        }

        return MatchResult.ByPoints(match.Sheet.GetTotal(Player.RED), match.Sheet.GetTotal(Player.BLUE), moves);
    }

    private static void PlayBot(MatchSetup setup, FiveDiceMatch match, Difficulty level)
    {
        // This is positive when the opponent is ahead: 120 points against the mover's 100 give 20.
        // It is reckoned before each turn, so the bot's strength can follow the score.
        var lead = match.Sheet.GetTotal(match.CurrentPlayer.Invert()) - match.Sheet.GetTotal(match.CurrentPlayer);
        var strength = FiveDiceTuning.StrengthCurve(new LevelStrength(level, setup.Random).Get(lead));
        var available = match.Sheet.GetAvailable(match.CurrentPlayer);
        var plan = setup.Clock.Measure(() => FiveDiceBot.PlanTurn(available, strength, setup.Random));
        // The plan already names the dice to end with, so they are shown and not rolled here.
        match.Turn.Show(plan.Target);
        match.Choose(plan.Category);
    }

    /// <summary>Keeps the face it has most of, then writes where the dice are better than usual.</summary>
    private static void PlaySimply(FiveDiceMatch match, Random random)
    {
        var turn = match.Turn;
        turn.Roll(random);
        while (turn.CanRoll)
        {
            // The higher face wins a tie: 2 2 5 5 6 keeps the fives, since (2, 5) beats (2, 2) and
            // (1, 6).
            var face = turn.Values.ToArray().GroupBy(value => value)
                .MaxBy(group => (group.Count(), group.Key))!.Key;
            for (var die = 0; die < DiceTurn.Dices; die++) turn.SetHeld(die, turn.Values[die] == face);
            // The holds have changed since the loop asked, so CanRoll must be asked again.
            if (turn.CanRoll) turn.Roll(random);
        }

        var scores = FiveDiceScoring.GetScores(turn.Values);
        // The category's number is the index into usualScores. A 4 where 2 is usual gains 2 and is
        // preferred to an 18 where 17 is usual, which gains 1.
        match.Choose(match.Sheet.GetAvailable(match.CurrentPlayer).MaxBy(score => scores[score] - usualScores[(int)score]));
    }
}
