/*
 * Plays by tapping, at most one tap per Act, and only in its own open turn while no dice roll.
 * After the first roll it sets the holds die by die until just the commonest face is held, then
 * rolls again; otherwise it taps the cell that Best picks.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>Keeps the face that lies there most often, and writes what is better than usual.</summary>
internal sealed class FiveDicePerson : ScriptedPerson
{
    /// <summary>
    /// Indexed by Score, so order and length must follow the enum. With 6 6 6 5 5, FULLHOUSE gains
    /// 25 - 16 = 9 and beats EQUAL3 with 28 - 20 = 8.
    /// </summary>
    private static readonly float[] usual = [2, 5, 8, 11, 14, 17, 20, 11, 16, 12, 6];
    private FiveDiceController game = null!;
    private float patience;

    protected override (float Low, float High) Pace => (.25f, .5f);

    protected override void Created()
    {
        game = GameObject.Need<FiveDiceController>();
        patience = Random.Between(.55f, 1);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player || game.rollingDice) return;
        DiceTurn turn = game.Match.Turn;
        if (!turn.HasRolled) Tap(game.rollButton.Transform.Position2);
        else if (turn.CanRoll && Random.NextSingle() < patience && Best().Value < 20)
        {
            int[] dice = turn.Values.ToArray();
            // Equal counts go to the higher face: 2 2 5 5 1 keeps the fives.
            int wanted = dice.GroupBy(face => face).OrderBy(group => (group.Count(), group.Key)).Last().Key;
            // The first die whose hold differs from the plan, or -1 when all agree and it is time
            // to roll.
            int wrong = Array.FindIndex([.. dice.Select((face, i) => turn.IsHeld(i) != (face == wanted))], isWrong => isWrong);
            Tap(wrong >= 0 ? game.places.InWorld((wrong, FiveDiceTemplate.DiceColumn)) : game.rollButton.Transform.Position2);
        }
        else Tap(game.places.InWorld(((int)Best().Category, Player == Player.RED ? 1 : 2)));
    }

    /// <summary>What is furthest above what it usually gives.</summary>
    private (Score Category, int Value) Best()
    {
        int[] dice = game.Match.Turn.Values.ToArray();
        return game.Match.Sheet.GetAvailable(Player).Select(score => (Category: score, Value: FiveDiceScoring.GetScoreValueForDices(score, dice)))
            .MaxBy(choice => choice.Value - usual[(int)choice.Category]);
    }
}
