using Doravix.Engine;

namespace Harrowmint.Doravix.PopIt;

/// <summary>One line of bubbles. In a turn only one stretch of one line may be popped.</summary>
public sealed class PopItLine
{
    public required Color Color { get; init; }

    /// <summary>From left to right.</summary>
    public required IReadOnlyList<PopItButton> buttons { get; init; }

    /// <summary>Those popped in this turn.</summary>
    public List<PopItButton> poppedButtons { get; } = [];

    /// <summary>Somebody pops another line: nothing here can be pressed.</summary>
    public bool IsBarred
    {
        get;
        set
        {
            field = value;
            foreach (PopItButton button in buttons) button.Dim(value);
        }
    }

    /// <summary>Whether a press on a bubble changes it: it lengthens this turn's stretch, or takes back an end of it.</summary>
    public bool Allows(PopItButton button)
    {
        if (IsBarred || button.IsSpent) return false;
        int near = poppedButtons.Count(other => Math.Abs(other.index - button.index) == 1);
        return button.IsPopped ? near < 2 : poppedButtons.Count == 0 || near > 0;
    }

    /// <summary>What was popped stays so. Tells how many that were.</summary>
    public int OnChangeTurn()
    {
        int count = poppedButtons.Count;
        foreach (PopItButton button in poppedButtons) button.Spend();
        poppedButtons.Clear();
        return count;
    }

    /// <summary>Neighbours that nobody has popped for good.</summary>
    public IEnumerable<List<PopItButton>> Runs()
    {
        List<PopItButton> run = [];
        foreach (PopItButton button in buttons)
        {
            if (!button.IsSpent) run.Add(button);
            else if (run.Count > 0)
            {
                yield return run;
                run = [];
            }
        }
        if (run.Count > 0) yield return run;
    }
}
