/*
 * Plays a bot's turn as a coroutine: RunAI sorts the unspent bubbles into runs by length, then
 * MakeATurn waits, chooses by the easy or the hard way, pops through the controller and passes.
 * The lists are taken once, before the first pop, and serve for the whole turn.
 */
using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

/// <summary>Plays blue: blindly on easy, on hard with an eye on who will be left with the last bubble.</summary>
public sealed class PopitGameAI : Component
{
    private List<List<PopItButton>> longRuns = [], pairs = [];
    private List<PopItButton> singles = [];

    public required PopItGameController game { get; init; }

    /// <summary>Seconds that it takes to pop a long stretch.</summary>
    public required float ButtonPressTime { get; init; }

    public void RunAI()
    {
        CheckLists();
        Run(MakeATurn());
    }

    private void CheckLists()
    {
        List<PopItButton>[] runs = [.. game.lines.SelectMany(line => line.Runs())];
        longRuns = [.. runs.Where(run => run.Count >= 3)];
        pairs = [.. runs.Where(run => run.Count == 2)];
        singles = [.. runs.Where(run => run.Count == 1).Select(run => run[0])];
    }

    private IEnumerator MakeATurn()
    {
        yield return Wait.Seconds(game.TimeToStartPopping);
        bool isClever = game.impostazioneDifficolta switch
        {
            Difficolta.Easy => false,
            Difficolta.Hard => true,
            _ => World.Random.Next(200) >= 100,
        };
        yield return isClever ? PlayHard() : PlayEasy();
        game.NewTurn();
    }

    private IEnumerator PlayEasy()
    {
        if (longRuns.Count > 0)
        {
            List<PopItButton> run = Any(longRuns);
            // The start is at least 1, so the leftmost bubble of the run stays. In a run of 5 a
            // start of 3 pops the last two, .8 seconds each at a ButtonPressTime of 1.6.
            int start = World.Random.Next(1, run.Count);
            return Pop(run.Skip(start), ButtonPressTime / (run.Count - start));
        }
        // The last of several pairs is overlooked.
        if (pairs.Count > 0) return Pop(pairs[World.Random.Next(Math.Max(1, pairs.Count - 1))].Skip(World.Random.Next(2)), ButtonPressTime / 2);
        return Pop([Any(singles)], ButtonPressTime / 2);
    }

    /// <summary>
    /// With one pair and otherwise only singles, all bubbles together are even exactly when the
    /// singles are. At 4 left it pops one of the pair, at 5 both; either way 3 singles remain for
    /// the other player.
    /// </summary>
    private IEnumerator PlayHard()
    {
        if (longRuns.Count > 0)
        {
            List<PopItButton> run = Any(longRuns);
            // The upper bound is exclusive: a run of 5 gives a length of 2 to 4, never the whole
            // run. A run of 3 can draw 0, which Max lifts to 1.
            int length = Math.Max(1, World.Random.Next(run.Count - 3, run.Count)), first = World.Random.Next(length);
            return Pop(run.Skip(first).Take(length), ButtonPressTime / length);
        }
        // Whoever meets an odd number of single bubbles gets the last one.
        if (pairs.Count == 1) return Pop(pairs[0].Take(game.remainingButtons % 2 == 0 ? 1 : 2), ButtonPressTime / 2);
        if (singles.Count > 0) return Pop([Any(singles)], ButtonPressTime / 2);
        return Pop([Any(Any(pairs))], ButtonPressTime / 2);
    }

    /// <summary>
    /// The bubbles must come as neighbours and in order, since the controller refuses one that does
    /// not touch this turn's stretch.
    /// </summary>
    private IEnumerator Pop(IEnumerable<PopItButton> buttons, float pause)
    {
        foreach (PopItButton button in buttons)
        {
            game.Pop(button);
            yield return Wait.Seconds(pause);
        }
    }

    private T Any<T>(List<T> choices) => choices[World.Random.Next(choices.Count)];
}
