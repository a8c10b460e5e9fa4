/*
 * Reads the figures that levels are built on from a text embedded in the program. LoadAll cuts the
 * text at the name lines, Parse turns the rows of each drawing into centred spots, and the
 * constructor finds the symmetry, which is kept for later building steps. A drawing without any
 * known symmetry stops the loading with an exception.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>The outline of a level: the tiles of its lowest storey, in the middle of the playfield.</summary>
internal sealed class Figure
{
    private Figure(string name, Spot[] spots)
    {
        Name = name;
        Spots = spots;
        Symmetry = FindSymmetry(spots) ?? throw new InvalidDataException($"Figure {name} is not symmetric");
    }

    public string Name { get; }

    public IReadOnlyList<Spot> Spots { get; }

    public Func<Spot, Spot> Symmetry { get; }

    /// <summary>
    /// Reads the drawings: a name, then rows in which two brackets are a tile and a blank is a gap of half a tile.
    /// </summary>
    public static IReadOnlyList<Figure> LoadAll()
    {
        using var stream = typeof(Figure).Assembly.GetManifestResourceStream("Figures.txt")!;
        using StreamReader reader = new(stream);
        List<Figure> figures = [];
        List<string> rows = [];
        var name = "";
        while (reader.ReadLine() is { } line)
        {
            // Only a line that starts with a letter is a name; empty lines and rows of the drawing
            // are collected.
            if (line.Length == 0 || !char.IsLetter(line[0]))
            {
                rows.Add(line);
                continue;
            }

            // Before the first name there is no figure to finish.
            if (rows.Count > 0)
                figures.Add(Parse(name, rows));
            name = line;
            rows.Clear();
        }

        // No further name follows the last drawing, so it is finished here.
        figures.Add(Parse(name, rows));
        return figures;
    }

    private static Figure Parse(string name, List<string> rows)
    {
        // Empty lines at the end do not count, but those inside a drawing stay as gaps.
        var height = rows.FindLastIndex(row => row.Length > 0) + 1;
        var indent = rows.Take(height).Where(row => row.Length > 0).Min(row => row.IndexOf('['));
        var width = rows.Max(row => row.Length) - indent;
        // Takes off the indent and shares the free width between both sides: a drawing 4 wide
        // starts 2 left of the middle, however far it is indented in the text.
        var left = (((Level.WIDTH * Level.TILE_SIZE) - width) / 2) - indent;
        List<Spot> spots = [];
        for (var row = 0; row < height; row++)
        {
            // The first row gets the highest y, and each further row lies one tile lower.
            for (var x = rows[row].IndexOf('['); x >= 0; x = rows[row].IndexOf('[', x + 1))
                spots.Add(new(left + x, Level.HEIGHT + height - (Level.TILE_SIZE * (row + 1))));
        }

        return new(name, [.. spots]);
    }

    private static Func<Spot, Spot>? FindSymmetry(Spot[] spots)
    {
        HashSet<Spot> all = [.. spots];
        // The first match wins, so a figure with several symmetries is treated as mirrored left to
        // right whenever that fits. The whole set of spots must map onto itself.
        Func<Spot, Spot>[] symmetries = [s => s.MirroredLeftRight, s => s.TurnedHalf, s => s.MirroredTopBottom];
        return Array.Find(symmetries, symmetry => all.SetEquals(spots.Select(symmetry)));
    }
}
