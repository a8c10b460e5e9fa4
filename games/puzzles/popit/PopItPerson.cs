using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

/// <summary>Pops what it likes, and begins to count near the end, if it can count.</summary>
internal sealed class PopItPerson : ScriptedPerson
{
    private readonly Queue<PopItButton> plan = [];
    private PopItGameController game = null!;
    private float cleverness;
    private int plannedTurn;

    protected override (float Low, float High) Pace => (.3f, .7f);

    protected override void Created()
    {
        game = GameObject.Need<PopItGameController>();
        cleverness = Random.Between(.1f, .9f);
    }

    protected override void Act()
    {
        if (!game.turns.IsOpen || game.turns.Current != Player) return;
        // A finger may have been taken away before it popped anything.
        if (plannedTurn != game.currentTurn || (plan.Count == 0 && !game.CanPass)) Decide();
        if (plan.TryDequeue(out PopItButton? next)) Tap(next.Transform.Position2);
        else if (game.CanPass) Tap(game.CurrentPassButton.Transform.Position2);
    }

    private void Decide()
    {
        plannedTurn = game.currentTurn;
        plan.Clear();
        List<PopItButton>[] runs = [.. game.lines.SelectMany(line => line.Runs())], longer = [.. runs.Where(run => run.Count > 1)];
        List<PopItButton> run = runs[Random.Next(runs.Length)];
        int length = Random.Next(1, run.Count + 1), start = Random.Next(run.Count - length + 1);
        // With one stretch left among single bubbles, it leaves an odd number of those.
        if (longer.Length == 1 && Random.NextSingle() < cleverness)
        {
            run = longer[0];
            (start, length) = (0, runs.Length % 2 == 0 ? run.Count : run.Count - 1);
        }
        foreach (PopItButton button in run.Skip(start).Take(length)) plan.Enqueue(button);
    }
}
