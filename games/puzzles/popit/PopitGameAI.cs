using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

/// <summary>Plays blue: blindly on easy, on hard with an eye on who will be left with the last bubble.</summary>
public sealed class PopitGameAI : Component
{
    private List<List<PopItButton>> MoreThanThreeButtonsInARow = [], TwoButtonsInARow = [];
    private List<PopItButton> OneButtonInARow = [];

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
        MoreThanThreeButtonsInARow = [.. runs.Where(run => run.Count >= 3)];
        TwoButtonsInARow = [.. runs.Where(run => run.Count == 2)];
        OneButtonInARow = [.. runs.Where(run => run.Count == 1).Select(run => run[0])];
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
        if (MoreThanThreeButtonsInARow.Count > 0)
        {
            List<PopItButton> run = Any(MoreThanThreeButtonsInARow);
            int start = World.Random.Next(1, run.Count);
            return Pop(run.Skip(start), ButtonPressTime / (run.Count - start));
        }
        // The last of several pairs is overlooked.
        if (TwoButtonsInARow.Count > 0) return Pop(TwoButtonsInARow[World.Random.Next(Math.Max(1, TwoButtonsInARow.Count - 1))].Skip(World.Random.Next(2)), ButtonPressTime / 2);
        return Pop([Any(OneButtonInARow)], ButtonPressTime / 2);
    }

    private IEnumerator PlayHard()
    {
        if (MoreThanThreeButtonsInARow.Count > 0)
        {
            List<PopItButton> run = Any(MoreThanThreeButtonsInARow);
            int length = Math.Max(1, World.Random.Next(run.Count - 3, run.Count)), first = World.Random.Next(length);
            return Pop(run.Skip(first).Take(length), ButtonPressTime / length);
        }
        // Whoever meets an odd number of single bubbles gets the last one.
        if (TwoButtonsInARow.Count == 1) return Pop(TwoButtonsInARow[0].Take(game.remainingButtons % 2 == 0 ? 1 : 2), ButtonPressTime / 2);
        if (OneButtonInARow.Count > 0) return Pop([Any(OneButtonInARow)], ButtonPressTime / 2);
        return Pop([Any(Any(TwoButtonsInARow))], ButtonPressTime / 2);
    }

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
