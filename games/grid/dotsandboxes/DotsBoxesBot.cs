namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>An opponent that looks at one box at a time: a side it draws may well give away the box behind it.</summary>
public static class DotsBoxesBot
{
    private const float ChanceOfOneLiner = 0.5f;

    public static Line ChooseLine(Grid grid, DotsBoxesChances chances, Random random)
    {
        bool findsThree = random.NextSingle() <= chances.FindThreeLiner;
        bool drawsThird = random.NextSingle() > chances.AvoidTwoLiner;
        bool drawsSecond = random.NextSingle() <= ChanceOfOneLiner;

        Box box = (findsThree ? FindBox(grid, 3, random) : null)
            ?? (drawsThird ? FindBox(grid, 2, random) : null)
            ?? (drawsSecond ? FindBox(grid, 1, random) : null)
            ?? FindBox(grid, 0, random)
            ?? random.Element([.. grid.Boxes.Where(open => !open.IsCompleted)]);
        return random.Element([.. box.Sides.Where(side => !side.IsDrawn)]);
    }

    private static Box? FindBox(Grid grid, int numberOfLines, Random random)
    {
        Box[] boxes = [.. grid.Boxes.Where(box => box.NumberOfLinesCompleted == numberOfLines)];
        return boxes.Length == 0 ? null : random.Element(boxes);
    }
}
