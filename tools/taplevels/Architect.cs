using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>
/// Draws drafts at random: one or two styles stacked on a figure, sometimes with an emblem on top or with fans of tiles
/// at the edge.
/// </summary>
internal sealed class Architect(IReadOnlyList<Figure> figures, Random random)
{
    private const double FanChance = 0.2;
    private const int FanLength = 7;

    /// <summary>Half-cells from a fan up to the figure.</summary>
    private const int FanDistance = 3;

    private const double EmblemChance = 0.3;
    private const int MaxEmblemTiles = 20;

    private readonly Figure[] emblems = [.. figures.Where(figure => figure.Spots.Count <= MaxEmblemTiles)];

    /// <summary>About <paramref name="tilesCount"/> tiles; none when the figure cannot carry a second storey.</summary>
    public Draft? TryDraw(Figure figure, int tilesCount, int maxStoreys, int iconsCount)
    {
        List<List<Spot>> storeys = [[.. figure.Spots]];
        var hasFan = random.NextDouble() < FanChance && HasRoomForFan(figure);
        var fanLength = hasFan ? Math.Min(FanLength, maxStoreys) : 0;
        var name = Stack(storeys, tilesCount - (2 * fanLength), maxStoreys);
        if (random.NextDouble() < EmblemChance && storeys.Count < maxStoreys)
            name += AddEmblem(storeys, figure.Symmetry);
        if (hasFan)
        {
            AddFan(storeys, figure.Symmetry, fanLength);
            name += " fan";
        }

        return storeys.Count > 1 && Trim(storeys, figure.Symmetry) ? new(figure, name, storeys, iconsCount) : null;
    }

    private static bool HasRoomForFan(Figure figure) =>
        figure.Spots.Min(spot => Math.Min(spot.Y, spot.MirroredTopBottom.Y)) >= FanDistance;

    /// <summary>Two rows of tiles, each half on the last one: only the end of a fan is free.</summary>
    private static void AddFan(List<List<Spot>> storeys, Func<Spot, Spot> symmetry, int length)
    {
        // Below the figure's edge, and clear of the twin that comes from the other side.
        var x = Math.Clamp(storeys[0].Min(spot => spot.X) - Level.TILE_SIZE, 0, Level.WIDTH - Level.TILE_SIZE + 1 - length);
        var y = storeys[0].Min(spot => spot.Y) - FanDistance;
        for (var i = 0; i < length; i++)
        {
            if (i == storeys.Count)
                storeys.Add([]);
            Spot spot = new(x + i, y);
            storeys[i].Add(spot);
            storeys[i].Add(symmetry(spot));
        }
    }

    private string Stack(List<List<Spot>> storeys, int tilesCount, int maxStoreys)
    {
        var first = Style.All[random.Next(Style.All.Length)];
        var second = Style.All[random.Next(Style.All.Length)];
        var firstCount = random.Next(1, maxStoreys);
        while (storeys.Count < maxStoreys && storeys.Sum(storey => storey.Count) < tilesCount)
        {
            var style = storeys.Count <= firstCount ? first : second;
            var storey = style.Build(storeys[^1], storeys.Count - 1);
            if (storey.Count < 2)
                break;
            storeys.Add(storey);
        }

        return storeys.Count > firstCount + 1 && first != second ? $"{first.Name} {second.Name}" : first.Name;
    }

    /// <summary>A small figure on the top storey, when that carries it whole.</summary>
    private string AddEmblem(List<List<Spot>> storeys, Func<Spot, Spot> symmetry)
    {
        var emblem = emblems[random.Next(emblems.Length)];
        if (!emblem.Spots.All(spot => emblem.Spots.Contains(symmetry(spot)) && Storey.Carries(storeys[^1], spot)))
            return "";
        storeys.Add([.. emblem.Spots]);
        return " " + emblem.Name;
    }

    /// <summary>Takes tiles off the top, without breaking the symmetry, until the rest can be matched in threes.</summary>
    private bool Trim(List<List<Spot>> storeys, Func<Spot, Spot> symmetry)
    {
        var surplus = storeys.Sum(storey => storey.Count) % 3;
        for (var i = storeys.Count - 1; i >= 0 && surplus > 0; i--)
        {
            var storey = storeys[i];
            var order = storey.ToArray();
            random.Shuffle(order);
            foreach (var spot in order)
            {
                var twin = symmetry(spot);
                var count = spot == twin ? 1 : 2;
                // With one tile too many and no single one to take, two pairs do the same.
                if (surplus == 0 || !storey.Contains(spot) || storey.Count <= count || (count == 1 && surplus == 2))
                    continue;
                storey.Remove(spot);
                storey.Remove(twin);
                surplus = (surplus - count + 3) % 3;
            }
        }

        return surplus == 0;
    }
}
