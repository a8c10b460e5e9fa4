namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>A group of levels that share a look. Chapters with equal numbers are equal.</summary>
public sealed record Chapter(int number)
{
    public const int CHAPTERS_COUNT = 13;

    /// <summary>Levels of all chapters together.</summary>
    public static int totalLevelsCount { get; } =
        Enumerable.Range(1, CHAPTERS_COUNT).Sum(number => FindByNumber(number).levelsCount);

    public int levelsCount => Math.Min(100, (5 * number) + 5);

    public int totalStarsAmount => 3 * levelsCount;

    /// <summary>Level number of the chapter's first level.</summary>
    public int firstLevelNumber => 1 + Enumerable.Range(1, number - 1).Sum(lower => FindByNumber(lower).levelsCount);

    public static Chapter FindByNumber(int number) => new(number);
}
