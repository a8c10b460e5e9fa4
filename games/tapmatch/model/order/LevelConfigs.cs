using System.Globalization;
using System.Text.RegularExpressions;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>
/// The level index: which level file fills which slot of which chapter, and the order in which they are played.
/// A slot with position p is always element p - 1 of its chapter's list.
/// </summary>
public sealed partial class LevelConfigs
{
    public const string LEVELS_JSON_FILENAME = "Levels.json";

    /// <summary>After the last level the game goes on from here; the levels before are too easy to meet again.</summary>
    private const int FIRST_REPEATED_LEVEL_NUMBER = 51;

    /// <summary>No chapter comes near this; a larger position is a damaged entry.</summary>
    private const int MAX_POSITION = 1000;

    private readonly Dictionary<Chapter, List<LevelConfig>> levelConfigsByChapter = [];
    private readonly Dictionary<string, LevelConfig> levelConfigsByPath = [];
    private LevelOrder? linearOrder;

    public LevelConfigs(LevelsJson? levelsJson)
    {
        if (levelsJson == null)
        {
            EngineLog.Warning("No Levels.json!");
            return;
        }

        for (var i = 0; i < levelsJson.levels.Length; i++)
        {
            var entry = levelsJson.levels[i] ?? throw new FormatException($"Missing entry levels[{i}]");
            if (ChapterName().Match(entry.chapter) is not { Success: true } match)
                continue;
            if (entry.position is < 1 or > MAX_POSITION)
                throw new FormatException($"Invalid position {entry.position} in levels[{i}]");
            SetPath(FindOrInitialize(int.Parse(match.Groups[1].ValueSpan, CultureInfo.InvariantCulture), entry.position), entry.path);
        }
    }

    /// <summary>The entry with this path changed its place.</summary>
    public event Action<string> OnChanged = delegate { };

    /// <summary>The level that is played for an ever-growing level number.</summary>
    public static int GetCappedLevelNumber(int uncappedLevelNumber)
    {
        var number = Math.Max(uncappedLevelNumber, 1);
        if (number <= Chapter.totalLevelsCount)
            return number;
        var repeatedCount = Chapter.totalLevelsCount - FIRST_REPEATED_LEVEL_NUMBER + 1;
        return FIRST_REPEATED_LEVEL_NUMBER + ((number - FIRST_REPEATED_LEVEL_NUMBER) % repeatedCount);
    }

    public LevelConfig FindOrInitialize(int chapterNumber, int position)
    {
        var slots = FindAllByChapter(chapterNumber);
        while (slots.Count < position)
            slots.Add(new(chapterNumber, slots.Count + 1));
        return slots[position - 1];
    }

    public List<LevelConfig> GetLevelConfigsByChapter(Chapter chapter)
    {
        if (!levelConfigsByChapter.TryGetValue(chapter, out var slots))
            levelConfigsByChapter[chapter] = slots = [];
        return slots;
    }

    public List<LevelConfig> FindAllByChapter(int chapterNumber) =>
        GetLevelConfigsByChapter(Chapter.FindByNumber(chapterNumber));

    public LevelConfig? GetLevelConfig(string? path) => path == null ? null : levelConfigsByPath.GetValueOrDefault(path);

    /// <summary>0 when no slot holds the path.</summary>
    public int GetChapterNumber(string? path) => GetLevelConfig(path)?.chapterNumber ?? 0;

    public string GetTrackingName(string? path) => GetLevelConfig(path)?.trackingId ?? "N/A";

    /// <summary>Counted from 1; 0, with a warning, when the path is not played.</summary>
    public int GetLevelNumber(string? path)
    {
        if (path != null && GetLinearOrder().numbers.TryGetValue(path, out var number))
            return number;
        EngineLog.Warning(path + " is not part of linear levels.");
        return 0;
    }

    public string GetLevelPath(int levelNumber)
    {
        var paths = GetLinearOrder().paths;
        if (levelNumber < 1 || levelNumber > paths.Count)
            throw new ArgumentOutOfRangeException(null, $"Invalid level number: {levelNumber}");
        return paths[levelNumber - 1];
    }

    /// <summary>All filled slots, chapter by chapter in the order in which the index named the chapters.</summary>
    public IEnumerable<LevelConfig> GetAllSorted() =>
        levelConfigsByChapter.Values.SelectMany(slots => slots).Where(slot => !slot.isEmpty);

    public void Remove(string path)
    {
        if (!levelConfigsByPath.Remove(path, out var slot))
            return;
        FindAllByChapter(slot.chapterNumber).Remove(slot);
        FixPositions(Chapter.FindByNumber(slot.chapterNumber));
        OnChanged(path);
    }

    public void FixPositions(Chapter chapter)
    {
        var slots = GetLevelConfigsByChapter(chapter);
        for (var i = 0; i < slots.Count; i++)
        {
            if (slots[i].position == i + 1)
                continue;
            slots[i].position = i + 1;
            if (!slots[i].isEmpty)
                OnChanged(slots[i].path!);
        }
    }

    public void ReplaceAtPosition(int chapterNumber, int position, string path)
    {
        var slot = FindOrInitialize(chapterNumber, position);
        if (slot.path == path)
            return;

        Remove(path);
        var oldPath = slot.path;
        SetPath(slot, path);
        if (!string.IsNullOrEmpty(oldPath))
            OnChanged(oldPath);
        if (!slot.isEmpty)
            OnChanged(path);
    }

    public void InsertAtPosition(int chapterNumber, int position, string path)
    {
        // The old slot vanishes below the new one, which then moves down by one.
        if (GetLevelConfig(path) is { } old && old.chapterNumber == chapterNumber && old.position < position)
            position++;

        var slots = FindAllByChapter(chapterNumber);
        if (position <= slots.Count)
            slots.Insert(position - 1, new(chapterNumber, position));
        else
            FindOrInitialize(chapterNumber, position);
        FixPositions(Chapter.FindByNumber(chapterNumber));
        ReplaceAtPosition(chapterNumber, position, path);
    }

    /// <summary>The first slot without a level in a chapter that still has room.</summary>
    public LevelConfig? FindOrInitializeFirstAvailable()
    {
        foreach (var (chapter, slots) in levelConfigsByChapter)
        {
            if (slots.Count == chapter.levelsCount)
                continue;
            for (var position = 1; position <= chapter.levelsCount; position++)
            {
                if (FindOrInitialize(chapter.number, position) is { isEmpty: true } slot)
                    return slot;
            }
        }

        return null;
    }

    public LevelsJson ToJson() => new()
    {
        levels = [.. levelConfigsByChapter.OrderBy(pair => pair.Key.number).SelectMany(pair => ToEntries(pair.Key, pair.Value))],
    };

    private static IEnumerable<LevelsLevelJson> ToEntries(Chapter chapter, List<LevelConfig> slots) =>
        slots.Where(slot => !slot.isEmpty).Select((slot, i) => new LevelsLevelJson
        {
            chapter = string.Create(CultureInfo.InvariantCulture, $"Chapter{chapter.number:00}"),
            position = i + 1,
            path = slot.path!,
        });

    [GeneratedRegex(@"^Chapter([0-9]{2})\z")]
    private static partial Regex ChapterName();

    private void SetPath(LevelConfig slot, string path)
    {
        if (GetLevelConfig(slot.path) == slot)
            levelConfigsByPath.Remove(slot.path!);
        slot.path = path;
        if (!slot.isEmpty)
            levelConfigsByPath[path] = slot;
    }

    /// <summary>Built once: later edits do not change the numbers of a running game.</summary>
    private LevelOrder GetLinearOrder()
    {
        if (linearOrder != null)
            return linearOrder;

        List<string> paths = [];
        for (var number = 1; number <= Chapter.CHAPTERS_COUNT; number++)
        {
            var chapter = Chapter.FindByNumber(number);
            if (levelConfigsByChapter.TryGetValue(chapter, out var slots))
                paths.AddRange(slots.Where(slot => !slot.isEmpty).Take(chapter.levelsCount).Select(slot => slot.path!));
        }

        Dictionary<string, int> numbers = [];
        foreach (var path in paths)
        {
            if (!numbers.TryAdd(path, numbers.Count + 1))
                throw new FormatException($"{LEVELS_JSON_FILENAME} lists {path} twice");
        }

        return linearOrder = new(paths, numbers);
    }

    private sealed record LevelOrder(List<string> paths, Dictionary<string, int> numbers);
}
