namespace Harrowmint.Doravix.Lumberjack;

/// <summary>
/// The branches from the ground up: -1 on the left, 1 on the right, 0 for none. It never ends, and both trees grow from the same one.
/// </summary>
public sealed class ChopSequence
{
    // Branches of so many pieces are weighed against each other, so that they do not pile up on one side.
    private const int Window = 6;
    private readonly Random random;
    private readonly List<int> pieces;

    public ChopSequence(Random random)
    {
        this.random = random;
        pieces = [0, 0, 0, random.Next(2) * 2 - 1, 0, random.Next(3) - 1];
    }

    public int this[int index]
    {
        get
        {
            while (pieces.Count <= index) pieces.Add(Next());
            return pieces[index];
        }
    }

    /// <summary>What comes of a chop from one side: a branch there stops the axe, and one above comes down on the head.</summary>
    public ChopOutcome Chop(int index, bool left)
    {
        int side = left ? -1 : 1;
        if (this[index] == side) return ChopOutcome.Blocked;
        return this[index] == 0 && this[index + 1] == side ? ChopOutcome.Struck : ChopOutcome.Clean;
    }

    private int Next()
    {
        if (pieces.Count % 2 == 0) return 0;
        int sum = pieces.TakeLast(Window).Sum();
        bool first = random.Next(2) == 0;
        return sum switch
        {
            < -1 => first ? 0 : 1,
            > 1 => first ? 0 : -1,
            _ => first ? 1 : -1,
        };
    }
}
