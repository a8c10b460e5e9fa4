namespace Harrowmint.Doravix;

/// <summary>Points and turns as they are told to the players. Displays follow it, over a game and on its own ground.</summary>
internal sealed class ScoreBoard
{
    private readonly long[] points = new long[3];

    /// <summary>A side's points changed, or those of somebody who plays alone; and whether this is worth a look.</summary>
    public event Action<Giocatore?, bool>? Changed;

    /// <summary>Points that win the match; 0 if that is not how it is won.</summary>
    public int Goal
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            GoalChanged?.Invoke();
        }
    }

    public event Action? GoalChanged;

    /// <summary>Whose turn it is, in games that have turns.</summary>
    public Giocatore? Turn
    {
        get;
        set
        {
            field = value;
            TurnChanged?.Invoke(value);
        }
    }

    public event Action<Giocatore?>? TurnChanged;

    public long this[Giocatore? side] => points[Place(side)];

    public void Show(Giocatore? side, long value, bool pulses)
    {
        points[Place(side)] = value;
        Changed?.Invoke(side, pulses);
    }

    public void Reset()
    {
        Array.Clear(points);
        (Goal, Turn) = (0, null);
    }

    private static int Place(Giocatore? side) => side is { } one ? (int)one : 2;
}
