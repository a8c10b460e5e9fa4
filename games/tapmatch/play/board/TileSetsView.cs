using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Harrowmint.Doravix.TapMatch.Levels.View;

/// <summary>The tile sets by name: one for each chapter, such as "Chapter03", and perhaps some for single levels, such as "Chapter03-Level07".</summary>
public sealed class TileSetsView(IReadOnlyDictionary<string, TileSetView> tileSetViewsByLevelPosition)
{
    /// <summary>The sets of the thirteen chapters.</summary>
    public static TileSetsView Default { get; } = new(IconSets.TapMatch
        .Select((icons, index) => new TileSetView(NameOf(index + 1), icons)).ToDictionary(set => set.ToString()));

    public TileSetView GetTileSetView(string levelPath)
    {
        (int chapter, int position) = LevelLoader.levelConfigs.GetLevelConfig(levelPath) is { } config ? (config.chapterNumber, config.position) : (1, 0);
        return tileSetViewsByLevelPosition.GetValueOrDefault(Invariant($"{NameOf(chapter)}-Level{position:00}")) ?? tileSetViewsByLevelPosition[NameOf(chapter)];
    }

    public TileSetView GetFirstChapterTileSetView() => tileSetViewsByLevelPosition[NameOf(1)];
    public TileSetView GetLastChapterTileSetView() => tileSetViewsByLevelPosition[NameOf(Chapter.CHAPTERS_COUNT)];

    private static string NameOf(int chapter) => Invariant($"Chapter{chapter:00}");
    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
