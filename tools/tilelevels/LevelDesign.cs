using System.Globalization;
using System.Text;
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>A level before it has its number: a silhouette with layers built on it, and the settings that make it hard or easy.</summary>
internal sealed record LevelDesign(Silhouette Silhouette, string Recipe, IReadOnlyList<IReadOnlyList<TileSpot>> Layers, LevelSettings Settings)
{
    private const int StarsPercent = 70;

    public int TilesCount => Layers.Sum(layer => layer.Count);

    /// <summary>None when the recipe finds no room on the silhouette.</summary>
    public static LevelDesign? Create(Silhouette silhouette, string recipe, LevelSettings settings)
    {
        List<List<TileSpot>>? layers = Relief.Build(silhouette.Tiles, recipe);
        return layers is not null && MakeEven(silhouette, layers) ? new(silhouette, recipe, layers, settings) : null;
    }

    /// <summary>The level file's text.</summary>
    /// <param name="collectsStars">Most of the stars below the lowest layer are the goal, instead of all tiles.</param>
    public string ToJson(BoosterName booster, bool hard, bool collectsStars = false)
    {
        var text = new StringBuilder("{\n");
        AppendSetting(text, "name", $"\"{Silhouette.Name}\"");
        if (hard)
            AppendSetting(text, "hard", "true");
        if (booster != BoosterName.None)
            AppendSetting(text, "boosterName", $"\"{booster}\"");
        AppendSetting(text, "iconsCount", Settings.Icons);
        if (Settings.ViralPercent > 0)
            AppendSetting(text, "viralSpawnTilesPercent", Settings.ViralPercent);
        AppendSetting(text, "iconShuffleIntervalStart", Settings.ShuffleInterval);
        AppendSetting(text, "iconShuffleIntervalEnd", Settings.ShuffleInterval);
        AppendSetting(text, "bottomShuffleCount", Settings.BottomShuffles);
        text.Append("  \"layers\": [\n    { \"rows\": [] }");
        foreach (IReadOnlyList<TileSpot> layer in Layers)
            text.Append(",\n    {\n      \"rows\": [\n").AppendJoin(",\n", RowsOf(layer).Select(row => $"        \"{row}\"")).Append("\n      ]\n    }");
        string goal = collectsStars ? FormattableString.Invariant($"{{ \"name\": \"clear\", \"requiredCount\": {Layers[0].Count * StarsPercent / 100} }}") : "";
        return text.Append("\n  ],\n  \"goals\": [").Append(goal).Append("]\n}\n").ToString();
    }

    /// <summary>
    /// Takes a tile off the axis of symmetry when their number is odd: one that carries nothing, from the top down.
    /// The lowest layer stays whole, since it is what makes the silhouette.
    /// </summary>
    private static bool MakeEven(Silhouette silhouette, List<List<TileSpot>> layers)
    {
        if (layers.Sum(layer => layer.Count) % 2 == 0)
            return true;
        for (int i = layers.Count - 1; i > 0; i--)
        {
            List<TileSpot> layer = layers[i];
            List<TileSpot> above = i + 1 < layers.Count ? layers[i + 1] : [];
            List<TileSpot> candidates = layer.FindAll(spot => silhouette.IsOnAxis(spot) && !above.Exists(upper => Overlap(upper, spot)));
            if (candidates.Count == 0)
                continue;
            // A tile that stands alone in its row leaves no gap.
            layer.Remove(candidates.MinBy(spot => layer.Count(other => other.Y == spot.Y)));
            return layer.Count > 0;
        }
        return false;
    }

    private static bool Overlap(TileSpot a, TileSpot b) => Math.Abs(a.X - b.X) < Level.TILE_SIZE && Math.Abs(a.Y - b.Y) < Level.TILE_SIZE;

    /// <summary>One token per tile slot: "_" for none, "s" for a tile, with its shift in half tiles before it.</summary>
    private static IEnumerable<string> RowsOf(IReadOnlyList<TileSpot> layer)
    {
        for (int row = 0; row <= layer.Max(spot => spot.Y) / Level.TILE_SIZE; row++)
        {
            string[] tokens = [.. Enumerable.Repeat("  _", Level.WIDTH)];
            foreach (TileSpot spot in layer.Where(spot => spot.Y / Level.TILE_SIZE == row))
            {
                (int right, int down) = (spot.X % Level.TILE_SIZE, spot.Y % Level.TILE_SIZE);
                tokens[spot.X / Level.TILE_SIZE] = right + down == 0 ? "  s" : string.Create(CultureInfo.InvariantCulture, $"{right}{down}s");
            }
            yield return string.Join(' ', tokens);
        }
    }

    private static void AppendSetting(StringBuilder text, string key, int value) =>
        AppendSetting(text, key, value.ToString(CultureInfo.InvariantCulture));

    private static void AppendSetting(StringBuilder text, string key, string value) => text.Append($"  \"{key}\": {value},\n");
}
