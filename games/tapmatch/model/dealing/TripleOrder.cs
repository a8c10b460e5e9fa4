using System.Runtime.InteropServices;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>Which icons a level gets, how many triples of each, and in which order the triples are dealt.</summary>
internal sealed class TripleOrder(TileSet tileSet, Random random)
{
    public const int TRIPLE = 3;

    private readonly HashSet<int> singleIconNumbers = [];

    /// <summary>One entry for each triple.</summary>
    private readonly List<int> placeOrder = [];
    private int nextIndex;

    public int remainingCount => placeOrder.Count - nextIndex;

    public int TakeNext() => placeOrder[nextIndex++];

    public void Append(int iconNumber) => placeOrder.Add(iconNumber);

    /// <summary>The icon was dealt exactly one triple.</summary>
    public bool IsSingle(int iconNumber) => singleIconNumbers.Contains(iconNumber);

    /// <summary>
    /// One triple for each of the level's icons; the triples left over go in turn to the second half of the icons, so
    /// that the others stay rare.
    /// </summary>
    public void Draw(IReadOnlyCollection<Tile> tiles, int iconsCount)
    {
        var icons = DrawIcons(tiles, iconsCount);
        var firstRepeated = Math.Max(0, (icons.Count / 2) - 1);
        singleIconNumbers.Clear();
        singleIconNumbers.UnionWith(icons.Take(firstRepeated));

        Clear();
        for (var i = 0; icons.Count > 0 && placeOrder.Count < tiles.Count / TRIPLE; i++)
        {
            if (i == icons.Count)
                i = firstRepeated;
            placeOrder.Add(icons[i]);
        }

        Shuffle();
    }

    /// <summary>Keeps the icons that the tiles have, as far as they make whole triples.</summary>
    public void Regroup(IEnumerable<Tile> tiles)
    {
        Clear();
        foreach (var group in tiles.GroupBy(tile => tile.iconNumber))
            placeOrder.AddRange(Enumerable.Repeat(group.Key, group.Count() / TRIPLE));
        Shuffle();
    }

    /// <summary>Mandatory icons first, then as many others as there are triples for.</summary>
    private List<int> DrawIcons(IReadOnlyCollection<Tile> tiles, int iconsCount)
    {
        List<int> icons = [];
        List<int> pool = [.. tileSet.mandatoryIconNumbers];
        var wanted = iconsCount - RemoveFixedIcons(tiles, pool);
        while (pool.Count > 0 && icons.Count < wanted)
            icons.Add(RemoveRandomItem(pool));

        pool.AddRange(tileSet.otherIconNumbers);
        wanted -= RemoveFixedIcons(tiles, pool);
        var limit = Math.Min(wanted, tiles.Count / TRIPLE);
        while (icons.Count < limit)
        {
            if (pool.Count == 0)
            {
                throw new InvalidOperationException($"Not enougth icons in tile set! Want: {wanted} has: "
                    + $"{tileSet.mandatoryIconNumbers.Length}+{tileSet.otherIconNumbers.Length}");
            }

            icons.Insert(0, RemoveRandomItem(pool));
        }

        return icons;
    }

    /// <summary>Icons that the level file fixed are not dealt again.</summary>
    private static int RemoveFixedIcons(IEnumerable<Tile> tiles, List<int> pool) =>
        tiles.Count(tile => tile.iconNumber > 0 && pool.Remove(tile.iconNumber));

    private void Clear()
    {
        placeOrder.Clear();
        nextIndex = 0;
    }

    private void Shuffle() => random.Shuffle(CollectionsMarshal.AsSpan(placeOrder));

    private int RemoveRandomItem(List<int> items)
    {
        var index = random.Next(items.Count);
        var item = items[index];
        items.RemoveAt(index);
        return item;
    }
}
