/*
 * Holds one chapter position and its level path; LevelConfigs alters both and keeps its path
 * lookup in step.
 */
using System.Globalization;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>One slot of the level index.</summary>
public sealed class LevelConfig(int chapterNumber, int position)
{
    public int chapterNumber { get; } = chapterNumber;

    /// <summary>Place in the chapter, counted from 1.</summary>
    public int position { get; internal set; } = position;

    /// <summary>
    /// Change it through LevelConfigs.SetPath, or the lookup by path goes stale.
    /// </summary>
    public string? path { get; internal set; }

    public bool isEmpty => string.IsNullOrEmpty(path);

    /// <summary>
    /// Chapter 3, position 7 gives "03-07".
    /// </summary>
    public string trackingId => string.Create(CultureInfo.InvariantCulture, $"{chapterNumber:00}-{position:00}");

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"LevelConfig {chapterNumber}/{position} {path}");
}
