namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>A match in the steps in which it is shown: a line drawn by hand, then, when it took a box, the chain
/// behind it, one line at a time, for the same player.</summary>
public sealed class DotsBoxesMatch(Grid grid, Player startingPlayer)
{
    private readonly Dictionary<Box, Player> owners = [];
    private readonly List<Line> chain = [];
    private Line? lineByHand;

    public Grid Grid => grid;

    public Player CurrentPlayer { get; private set; } = startingPlayer;

    /// <summary>The player goes on only once the chain is completed.</summary>
    public bool IsCompletingChain => chain.Count > 0 && !IsOver;

    public bool IsOver => owners.Count == grid.Boxes.Count;

    /// <summary>The winner of a finished match; with an even number of boxes a level result goes to red.</summary>
    public Player Winner => BoxesOf(Player.RED) < BoxesOf(Player.BLUE) ? Player.BLUE : Player.RED;

    public int BoxesOf(Player player) => owners.Values.Count(owner => owner == player);

    /// <summary>Draws the line of the player in turn and returns the boxes it takes; without any the turn passes.</summary>
    public IReadOnlyList<Box> DrawByHand(Line line)
    {
        if (IsOver || IsCompletingChain || line.IsDrawn) throw new InvalidOperationException("This line cannot be drawn now!");

        lineByHand = line;
        return Draw(line);
    }

    /// <summary>Draws the next line of the chain, and looks for where the chain goes on.</summary>
    /// <returns>The line, none if that place of the chain was closed already, and the boxes it takes.</returns>
    public (Line? Line, IReadOnlyList<Box> Taken) CompleteNext()
    {
        if (!IsCompletingChain) throw new InvalidOperationException("There is no chain to complete!");

        Line line = chain[0];
        bool isOpen = !line.IsDrawn;
        List<Box> taken = isOpen ? Draw(line) : [];
        foreach (Line neighbour in line.Neighbours)
        {
            if (neighbour.IsDrawn || chain.Contains(neighbour)) continue;
            if (neighbour.Boxes.Any(box => box.NumberOfLinesCompleted == 3)) chain.Add(neighbour);
        }

        chain.RemoveAt(0);
        return (isOpen ? line : null, taken);
    }

    public void ChangeTurn() => CurrentPlayer = CurrentPlayer.Invert();

    private List<Box> Draw(Line line)
    {
        line.IsDrawn = true;
        List<Box> taken = line.Boxes.Where(box => box.IsCompleted).ToList();
        foreach (Box box in taken)
        {
            owners[box] = CurrentPlayer;
            chain.Add(lineByHand!);
        }

        return taken;
    }
}
