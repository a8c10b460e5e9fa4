/*
 * Holds a designed level and turns it into the text rows of a level file. ToJson and Shape both go
 * through ToRows, so two drafts have the same shape when their files would have the same rows. The
 * number of icons is not part of the shape, which lets a draft be copied with another number and
 * still count as the same one.
 */
using System.Globalization;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Doravix.TapLevels;

/// <summary>A level on the drawing board: its storeys, lowest first, and the number of icons.</summary>
internal sealed record Draft(Figure Figure, string Style, IReadOnlyList<List<Spot>> Storeys, int IconsCount)
{
    /// <summary>Icons that the file fixes instead of leaving them to the dealer.</summary>
    public IReadOnlyDictionary<(int Storey, Spot Spot), int> FixedIcons { get; init; } =
        new Dictionary<(int, Spot), int>();

    public int TilesCount => Storeys.Sum(storey => storey.Count);

    /// <summary>Equal for drafts with the same tiles.</summary>
    public string Shape => string.Join('\n', Storeys.SelectMany(ToRows));

    public LevelJson ToJson() => new()
    {
        iconsCount = IconsCount,
        layers = [.. Storeys.Select((storey, i) => new LayerJson { rows = ToRows(storey, i) })],
    };

    private string[] ToRows(List<Spot> storey, int index)
    {
        // A cell holds one tile, so two spots of a storey must not share both column and row.
        var cells = new string[Level.HEIGHT, Level.WIDTH];
        foreach (var spot in storey)
        {
            var (column, shiftX) = Math.DivRem(spot.X, Level.TILE_SIZE);
            var (row, shiftY) = Math.DivRem(spot.Y, Level.TILE_SIZE);
            // A tile right on the grid needs no shift. The sum is a valid test because spots are
            // not negative: remainders 1 and 0 give "10", and with fixed icon 1 the cell reads
            // "10t1".
            var shift = shiftX + shiftY == 0 ? "" : string.Create(CultureInfo.InvariantCulture, $"{shiftX}{shiftY}");
            var icon = FixedIcons.TryGetValue((index, spot), out var fixedIcon)
                ? fixedIcon.ToString(CultureInfo.InvariantCulture)
                : "";
            // The file lists the top row first, while y counts from the bottom.
            cells[Level.HEIGHT - 1 - row, column] = $"{shift}t{icon}";
        }

        var rows = new string[Level.HEIGHT];
        for (var row = 0; row < rows.Length; row++)
            rows[row] = string.Join(' ', Enumerable.Range(0, Level.WIDTH).Select(column => cells[row, column] ?? "_"));
        return rows;
    }
}
