namespace Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

/// <summary>The level index file.</summary>
public sealed class LevelsJson
{
    public LevelsLevelJson[] levels { get; set; } = [];
}
