namespace Doravix.TapLevels;

/// <summary>How storeys follow each other: the shifts taken in turn, and which tiles of a full storey are kept.</summary>
internal sealed record Style(string Name, (int Up, int Inset)[] Shifts, Func<Spot, HashSet<Spot>, bool> Keep)
{
    private const int Step = 2;

    public static readonly Style[] All =
    [
        new("Pyramid", [(1, 1)], Everything),
        new("Terraces", [(0, 1), (1, 0)], Everything),
        new("Bricks", [(0, 1)], Everything),
        new("Stairs", [(1, 0)], Everything),
        new("Steps", [(1, 2), (1, 1)], Everything),
        new("Rim", [(1, 1), (0, 1)], (spot, storey) => !IsEnclosed(spot, storey)),
        new("Core", [(0, 1), (1, 0)], IsEnclosed),
        new("Stripes", [(1, 0)], (spot, _) => spot.AcrossFromMiddle / Step % 2 == 0),
        new("Beams", [(0, 1)], (spot, _) => spot.UpFromMiddle / Step % 2 == 0),
        new("Chequers", [(1, 1), (0, 1)], (spot, _) => (spot.AcrossFromMiddle + spot.UpFromMiddle) / Step % 2 == 0),
        new("Spine", [(1, 0), (0, 1)], (spot, _) => spot.AcrossFromMiddle <= Step),
        new("Wings", [(1, 0), (0, 1)], (spot, _) => spot.AcrossFromMiddle > Step),
        new("Belt", [(0, 1), (1, 0)], (spot, _) => spot.UpFromMiddle <= Step),
        new("Caps", [(0, 1), (1, 0)], (spot, _) => spot.UpFromMiddle > 2 * Step),
    ];

    /// <summary>
    /// The next storey on <paramref name="below"/>; <paramref name="turn"/> counts the storeys. Every shift moves the
    /// tiles by half a tile: one that lies exactly on another hides it without a trace. A shift that leaves no room,
    /// as sideways on a single column, makes way for the next one.
    /// </summary>
    public List<Spot> Build(List<Spot> below, int turn)
    {
        foreach (var (up, inset) in Shifts.Skip(turn % Shifts.Length).Concat(Shifts))
        {
            var storey = Storey.Pack(below, up, inset);
            HashSet<Spot> all = [.. storey];
            storey.RemoveAll(spot => below.Contains(spot) || !Keep(spot, all));
            if (storey.Count > 0)
                return storey;
        }

        return [];
    }

    private static bool Everything(Spot spot, HashSet<Spot> storey) => true;

    /// <summary>The tile has neighbours on all sides; rows may be staggered.</summary>
    private static bool IsEnclosed(Spot spot, HashSet<Spot> storey) =>
        storey.Contains(spot with { X = spot.X - Step })
        && storey.Contains(spot with { X = spot.X + Step })
        && HasNeighbour(spot.X, spot.Y - Step, storey)
        && HasNeighbour(spot.X, spot.Y + Step, storey);

    private static bool HasNeighbour(int x, int y, HashSet<Spot> storey) =>
        storey.Contains(new(x, y)) || (storey.Contains(new(x - 1, y)) && storey.Contains(new(x + 1, y)));
}
