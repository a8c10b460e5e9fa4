using System.Globalization;
using System.Text;
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>A level before it has its number: a silhouette with layers built on it, and the settings that make it hard or easy.</summary>
internal sealed record LevelDesign(Silhouette Silhouette, string Recipe, IReadOnlyList<IReadOnlyList<TileSpot>> Layers, LevelSettings Settings)
{
    private const int StarsPercent = 70;

    public Bubbles? Bubbles { get; init; }

    public int TilesCount => Layers.Sum(layer => layer.Count);

    /// <summary>None when the recipe finds no room on the silhouette.</summary>
    public static LevelDesign? Create(Silhouette silhouette, string recipe, LevelSettings settings)
    {
        List<List<TileSpot>>? layers = Relief.Build(silhouette.Tiles, recipe);
        return layers is not null && MakeEven(silhouette, layers) ? new(silhouette, recipe, layers, settings) : null;
    }

    public bool HasBoardOf(LevelDesign other) =>
        Layers.Count == other.Layers.Count && Layers.Zip(other.Layers).All(pair => pair.First.ToHashSet().SetEquals(pair.Second));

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
        text.Append("  \"layers\": [\n");
        if (Bubbles is null)
            text.Append("    { \"rows\": [] }");
        else
            AppendLayer(text, [.. Bubbles.Sleepers.Select(spot => (spot, 'g')), .. Bubbles.Stars.Select(spot => (spot, 'F'))]);
        foreach (IReadOnlyList<TileSpot> layer in Layers)
            AppendLayer(text.Append(",\n"), [.. layer.Select(spot => (spot, 's'))]);
        return text.Append("\n  ],\n  \"goals\": [").AppendJoin(", ", GoalsOf(collectsStars)).Append("]\n}\n").ToString();
    }

    /// <summary>Without any, a level asks for all tiles.</summary>
    private IEnumerable<string> GoalsOf(bool collectsStars)
    {
        if (Bubbles is not null)
            yield return """{ "name": "clear", "number": 1, "requiredCount": -1 }""";
        if (collectsStars)
            yield return FormattableString.Invariant($"{{ \"name\": \"clear\", \"requiredCount\": {Layers[0].Count * StarsPercent / 100} }}");
        else if (Bubbles is not null)
            yield return """{ "name": "tiles", "requiredCount": -1 }""";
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
            List<TileSpot> candidates = layer.FindAll(spot => silhouette.IsOnAxis(spot) && !above.Exists(spot.Overlaps));
            if (candidates.Count == 0)
                continue;
            // A tile that stands alone in its row leaves no gap.
            layer.Remove(candidates.MinBy(spot => layer.Count(other => other.Y == spot.Y)));
            return layer.Count > 0;
        }
        return false;
    }

    private static void AppendLayer(StringBuilder text, IReadOnlyList<(TileSpot Spot, char Letter)> layer) =>
        text.Append("    {\n      \"rows\": [\n").AppendJoin(",\n", RowsOf(layer).Select(row => $"        \"{row}\"")).Append("\n      ]\n    }");

    /// <summary>One token per tile slot: "_" for none, or the letter of what lies there, with its shift in half tiles before it.</summary>
    private static IEnumerable<string> RowsOf(IReadOnlyList<(TileSpot Spot, char Letter)> layer)
    {
        for (int row = 0; row <= layer.Max(tile => tile.Spot.Y) / Level.TILE_SIZE; row++)
        {
            string[] tokens = [.. Enumerable.Repeat("  _", Level.WIDTH)];
            foreach ((TileSpot spot, char letter) in layer.Where(tile => tile.Spot.Y / Level.TILE_SIZE == row))
            {
                (int right, int down) = (spot.X % Level.TILE_SIZE, spot.Y % Level.TILE_SIZE);
                tokens[spot.X / Level.TILE_SIZE] = right + down == 0 ? $"  {letter}" : string.Create(CultureInfo.InvariantCulture, $"{right}{down}{letter}");
            }
            yield return string.Join(' ', tokens);
        }
    }

    private static void AppendSetting(StringBuilder text, string key, int value) =>
        AppendSetting(text, key, value.ToString(CultureInfo.InvariantCulture));

    private static void AppendSetting(StringBuilder text, string key, string value) => text.Append($"  \"{key}\": {value},\n");
}
